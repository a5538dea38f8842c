import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { Settled } from '#/components/controls/Settled.tsx'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import { ArrowForwardIcon } from '#/components/icons/fixedIcons.tsx'
import { checkHasApplied } from '#/data/applications.ts'
import { useJobSearchConfig } from '#/features/jobs/jobConfig.ts'
import { store, useAppSelector } from '#/store/store.ts'

/** For those who have applied before. A screen that can't tell whether they have leads back. */
export function RecommendedJobsLink({ backPath }: { backPath: string }) {
  const { t } = useTranslation('common')
  const navigate = useNavigate()
  const isShown = useIsShown()
  const { showRecommendedJobs } = useJobSearchConfig()
  const user = useAppSelector((state) => state.auth.user)
  const { hasApplied, initialSearch } = useAppSelector((state) => state.job)

  useUserLoad(async (tenantId, userId) => {
    const { hasFilterOptionsChanged: isDue, hasApplied: known } = store.getState().job
    if (!isDue && known !== undefined) return
    try {
      await checkHasApplied(tenantId, userId)
    } catch {
      // Whoever returns from the filter stays with the jobs found.
      if (isDue && isShown.current) void navigate(backPath, { replace: true })
    }
  })

  if (!user || !hasApplied || !showRecommendedJobs) return null
  return (
    // With the first search this button moves to where the search button was.
    <Settled key={String(initialSearch)}>
      <Button variant="text" endIcon={<ArrowForwardIcon />} onClick={() => void navigate('/recommended-jobs')}>
        {t('header.recommended-jobs')}
      </Button>
    </Settled>
  )
}
