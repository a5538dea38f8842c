import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { ArrowForwardIcon } from '#/components/icons/fixedIcons.tsx'
import { useJobSearchConfig } from '#/features/jobs/jobConfig.ts'
import type { JobAlert, JobSearchCriteria } from '#/lib/records/job.ts'
import { useAppSelector } from '#/store/store.ts'

/** An alert matches the search from which it was made, whatever the case of its texts. */
const matches = (search: JobSearchCriteria, { filterMetadata }: JobAlert) => {
  try {
    const criteria = JSON.stringify(JSON.parse(filterMetadata ?? ''))
    return criteria.toLowerCase() === JSON.stringify(search).toLowerCase()
  } catch {
    return false
  }
}

/** Leads to the user's job alerts, or to the form for the first one. */
export function JobAlertButton() {
  const { t } = useTranslation('job-search')
  const navigate = useNavigate()
  const { showJobAlerts } = useJobSearchConfig()
  const user = useAppSelector((state) => state.auth.user)
  const jobAlerts = useAppSelector((state) => state.jobAlerts.allJobAlerts.jobAlerts) ?? []
  const currentSearch = useAppSelector((state) => state.job.currentSearch)
  if (!user || !showJobAlerts) return null
  const hasMatch = currentSearch && jobAlerts.some((alert) => matches(currentSearch, alert))
  return (
    <Button
      variant="outlined"
      size="large"
      endIcon={<ArrowForwardIcon fillColor="currentColor" />}
      onClick={() => void navigate(jobAlerts.length > 0 ? '/job-alerts' : '/job-alerts/add')}
    >
      {t(hasMatch ? 'job-search.editJobAlerts' : 'job-search.createJobAlert')}
    </Button>
  )
}
