import { useTranslation } from 'react-i18next'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { Column } from '#/components/page/Column.tsx'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { FoundJobs } from '#/features/jobs/search/FoundJobs.tsx'
import { PreviousJobSearchList } from '#/features/jobs/search/PreviousJobSearchList.tsx'
import { RecommendedJobsLink } from '#/features/jobs/search/RecommendedJobsLink.tsx'
import { SearchForm } from '#/features/jobs/search/SearchForm.tsx'
import { repeatSearch, rerunIfChanged, startNewSearch } from '#/data/jobSearch.ts'
import { imagesBasePath } from '#/lib/addresses.ts'
import { job } from '#/store/slices/job.ts'
import { store, useAppSelector } from '#/store/store.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/** Whoever comes back finds the jobs that the form describes: a place may have been chosen, or a title typed, since. */
const useSearchOnReturn = () =>
  useOnce(() => {
    const { fillInPageSearch: hasChosen, currentSearch, newestSearch } = store.getState().job
    store.dispatch(job.actions.setFillInPageSearch(false))
    if (hasChosen && !currentSearch) void startNewSearch()
    else if (newestSearch) void rerunIfChanged()
  })

/** Looks for jobs by title and place, and shows what was found below the form. */
export function JobSearchScreen() {
  // The texts of the job cards too: any that are still to come take the whole screen away, and the focus with it.
  useTranslation(['job-search', 'job-application', 'favorite-jobs', 'common'])
  const backPath = useBackPath('/home')
  const { backgroundColor, backgroundImage } = useBrandTheme().pages.jobSearch
  const initialSearch = useAppSelector((state) => state.job.initialSearch)
  useSearchOnReturn()
  const look = backgroundImage
    ? { background: `url("${imagesBasePath}${backgroundImage}") top / cover no-repeat` }
    : { backgroundColor }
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
        <RecommendedJobsLink backPath={backPath} />
        {initialSearch ? (
          <PreviousJobSearchList repeatPrevJobSearchClickHandler={(search) => void repeatSearch(search)} />
        ) : (
          <FoundJobs />
        )}
      </Column>
    </PageLayout>
  )
}
