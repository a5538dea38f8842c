/*
 * Shows the recommended jobs a portion at a time, cut from one loaded page. The store holds how
 * many cards may be drawn, and the button asks it for more, so the button itself sends no request.
 * The heading counts the total of the page and not the cards in sight. Where the config switches
 * recommendations off, the screen redirects instead.
 */
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { Navigate } from 'react-router'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { Column } from '#/components/page/Column.tsx'
import { EmptyListIcon } from '#/components/icons/fixedIcons.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { EmptyList } from '#/components/results/EmptyList.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useMarkedJobs } from '#/data/favoriteJobs.ts'
import { useRecommendedJobs } from '#/data/jobs.ts'
import { useJobSearchConfig } from '#/features/jobs/jobConfig.ts'
import { JobCardSkeletons } from '#/features/jobs/list/JobCardSkeleton.tsx'
import { JobResultsList } from '#/features/jobs/list/JobResultsList.tsx'
import { totalOf } from '#/lib/records/page.ts'
import { job } from '#/store/slices/job.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/** What the backend thinks that suits the user, ten at a time. */
export default function RecommendedJobsScreen() {
  // Keys without a prefix are looked up in the first namespace; the others need theirs, as in
  // common:loadMore.
  const { t } = useTranslation(['recommended-jobs', 'job-search', 'common'])
  // Serves both the header's way back and the redirect below.
  const backPath = useBackPath('/search')
  const dispatch = useAppDispatch()
  const { showRecommendedJobs } = useJobSearchConfig()
  const { backgroundColor } = useBrandTheme().pages.jobSearch
  const favoriteJobs = useMarkedJobs()
  // Lives in the store, so leaving the screen does not reset it by itself. With 10 shown of 25
  // loaded jobs, the slice gives the first 10 and the button stands, as 25 > 10; from 25 on the
  // slice gives them all and the button goes.
  const shown = useAppSelector((state) => state.job.shownRecommendedJobs)
  const jobs = useRecommendedJobs()

  const subtitle = (count: number) => (
    <AppTypography component="h2" variant="subtitle2">
      {t('recommendedJobs')} ({count})
    </AppTypography>
  )

  // Replaces the entry in the history; otherwise going back would land here and redirect once
  // more.
  if (!showRecommendedJobs) return <Navigate to={backPath} replace />
  return (
    <PageLayout
      className="feature feature-recommended-jobs"
      style={{ backgroundColor }}
      sx={{ backgroundColor }}
      footer
      header={imageHeader('recommended-jobs', { backPath })}
    >
      <Column className="feature-recommended-jobs__wrapper">
        <Loaded
          from={jobs}
          isEmpty={(page) => !totalOf(page)}
          placeholder={<JobCardSkeletons />}
          empty={
            <>
              {subtitle(0)}
              <EmptyList title={t('zeroStateMsg')} Icon={<EmptyListIcon />} />
            </>
          }
        >
          {(page) => (
            <>
              {subtitle(totalOf(page))}
              <JobResultsList
                jobs={{ result: page.result.slice(0, shown), hasMore: false }}
                favoriteJobs={favoriteJobs}
              />
              {page.result.length > shown && (
                <Button
                  variant="contained"
                  size="large"
                  onClick={() => dispatch(job.actions.showMoreRecommendedJobs())}
                >
                  {t('common:loadMore')}
                </Button>
              )}
            </>
          )}
        </Loaded>
      </Column>
    </PageLayout>
  )
}
