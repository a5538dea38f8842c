/*
 * Draws three buttons that lead from a sent application to the profile, the applications and the
 * search. Each replaces the current history entry, so going back does not return to this screen.
 */
import Search from '@mui/icons-material/Search'
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

interface WaysOnConfig {
  /** The list of applications. */
  path: string
  showSalaryFor: string
}

/** Where the user goes from the application that has been sent. */
export function WaysOn({ jobId }: { jobId: string }) {
  const { t } = useTranslation('job-application')
  const navigate = useNavigate()
  const { path = '/job', showSalaryFor } = useFeatureConfig<WaysOnConfig>(FeatureName.JobDescription)
  const { buttonVariant, buttonColor } = useBrandTheme().designSystem.organisms.promiseRequestScreen
  // Each name is both the React key and the translation key of its button, and the order here is
  // the order shown. With the path '/job' and the jobId '42' the applications open at '/job/42',
  // for 'NAM' at '/job'.
  const ways = {
    updateProfile: '/profile',
    myApplications: showSalaryFor === 'NAM' ? path : `${path}/${jobId}`,
    backToSearch: '/search',
  }
  return Object.entries(ways).map(([name, to]) => (
    <Button
      key={name}
      endIcon={name === 'backToSearch' && <Search />}
      size="large"
      variant={buttonVariant as 'contained'}
      color={buttonColor as 'secondary'}
      onClick={() => void navigate(to, { replace: true })}
      sx={{ marginTop: '1rem' }}
    >
      {t(name)}
    </Button>
  ))
}
