import { Loaded } from '#/components/results/Loaded.tsx'
import { JobCardSkeletons } from '#/features/jobs/list/JobCardSkeleton.tsx'
import { searchAgain } from '#/features/jobs/search/searchJobs.ts'
import { SearchResults } from '#/features/jobs/search/SearchResults.tsx'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { useAppSelector } from '#/store/store.ts'

/** What the newest search has brought. The jobs of a former one would belie the form above. */
export function FoundJobs() {
  const jobs = useAppSelector((state) => state.job.jobs)
  const status = useAppSelector((state) => state.job.fetchJobsStatus)
  const read = {
    data: status === RequestStatus.success ? jobs : undefined,
    status,
    reload: () => void searchAgain(),
  }
  return (
    <Loaded from={read} placeholder={<JobCardSkeletons />}>
      {(found) => <SearchResults jobs={found} />}
    </Loaded>
  )
}
