import Button from '@mui/material/Button'
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import { ArrowForwardIcon } from '#/components/icons/fixedIcons.tsx'
import { Column } from '#/components/page/Column.tsx'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { useJobSearchConfig } from '#/features/jobs/jobConfig.ts'
import { JobCardSkeletons } from '#/features/jobs/list/JobCardSkeleton.tsx'
import { PreviousJobSearchList } from '#/features/jobs/search/PreviousJobSearchList.tsx'
import { SearchForm } from '#/features/jobs/search/SearchForm.tsx'
import { repeatSearch, rerunIfChanged, searchAgain, startNewSearch } from '#/features/jobs/search/searchJobs.ts'
import { SearchResults } from '#/features/jobs/search/SearchResults.tsx'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { job } from '#/store/slices/job.ts'
import { store, useAppDispatch, useAppSelector } from '#/store/store.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'
import { imagesBasePath } from '#/lib/addresses.ts'

/** A place that has just been chosen on its own page is searched at once. */
const useSearchAfterChoice = () => {
  const dispatch = useAppDispatch()
  const hasChosen = useAppSelector((state) => state.job.fillInPageSearch)
  useEffect(() => {
    if (!hasChosen) return
    dispatch(job.actions.setFillInPageSearch(false))
    void (store.getState().job.currentSearch ? rerunIfChanged() : startNewSearch())
  }, [hasChosen, dispatch])
}

/** Looks for jobs by title and place, and shows what was found below the form. */
export function JobSearchScreen() {
  const { t } = useTranslation(['job-search', 'common'])
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const backPath = useBackPath('/home')
  const { backgroundColor, backgroundImage } = useBrandTheme().pages.jobSearch
  const look = backgroundImage
    ? { background: `url("${imagesBasePath}${backgroundImage}") top / cover no-repeat` }
    : { backgroundColor }
  const { showRecommendedJobs } = useJobSearchConfig()
  const user = useAppSelector((state) => state.auth.user)
  const { initialSearch, jobs, fetchJobsStatus, hasApplied } = useAppSelector((state) => state.job)
  const isShown = useIsShown()
  useSearchAfterChoice()

  useUserLoad(async (tenantId, userId) => {
    if (!store.getState().job.hasFilterOptionsChanged) return
    try {
      const applications = await apiService.fetchApplications(tenantId, userId)
      dispatch(job.actions.setApplied(applications.length > 0))
    } catch {
      if (isShown.current) void navigate(backPath, { replace: true })
    }
  })

  return (
    <PageLayout
      className="feature feature-job-search"
      style={look}
      sx={look}
      footer={initialSearch}
      header={{
        headerId: 'job-search',
        screenName: 'job-search',
        backBtn: true,
        backPath,
        notificationIcon: true,
        favoriteIcon: true,
      }}
    >
      <Column>
        <SearchForm />
        {user && hasApplied && showRecommendedJobs && (
          <Button
            variant="text"
            endIcon={<ArrowForwardIcon fillColor="currentColor" />}
            onClick={() => void navigate('/recommended-jobs')}
          >
            {t('common:header.recommended-jobs')}
          </Button>
        )}
        {initialSearch ? (
          <PreviousJobSearchList repeatPrevJobSearchClickHandler={(search) => void repeatSearch(search)} />
        ) : (
          <Loaded
            from={{
              data: fetchJobsStatus === RequestStatus.success ? jobs : undefined,
              status: fetchJobsStatus,
              reload: () => void searchAgain(),
            }}
            placeholder={<JobCardSkeletons />}
          >
            {(found) => <SearchResults jobs={found} />}
          </Loaded>
        )}
      </Column>
    </PageLayout>
  )
}
