import Box from '@mui/material/Box'
import { useTranslation } from 'react-i18next'
import { Loaded } from '#/components/results/Loaded.tsx'
import { JobCardSkeletons } from '#/features/jobs/list/JobCardSkeleton.tsx'
import { searchAgain } from '#/features/jobs/search/searchJobs.ts'
import { SearchResults } from '#/features/jobs/search/SearchResults.tsx'
import { totalOf } from '#/lib/records/page.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { useAppSelector } from '#/store/store.ts'

const onlyRead = { position: 'absolute', width: '1px', height: '1px', overflow: 'hidden', clipPath: 'inset(50%)' }

/** What the newest search has brought. The jobs of a former one would belie the form above. */
export function FoundJobs() {
  const { t } = useTranslation('job-search')
  const jobs = useAppSelector((state) => state.job.jobs)
  const status = useAppSelector((state) => state.job.fetchJobsStatus)
  const read = {
    data: status === RequestStatus.success ? jobs : undefined,
    status,
    reload: () => void searchAgain(),
  }
  return (
    <>
      {/* Only what is there before its text is read out. */}
      <Box component="output" sx={onlyRead}>
        {read.data && `${t('job-search-results.searchResults')} ${totalOf(read.data)}`}
      </Box>
      <Loaded from={read} placeholder={<JobCardSkeletons />}>
        {(found) => <SearchResults jobs={found} />}
      </Loaded>
    </>
  )
}
