import Box from '@mui/material/Box'
import { useTranslation } from 'react-i18next'
import { Loaded } from '#/components/results/Loaded.tsx'
import { JobCardSkeletons } from '#/features/jobs/list/JobCardSkeleton.tsx'
import { useFoundJobs } from '#/data/jobSearch.ts'
import { SearchResults } from '#/features/jobs/search/SearchResults.tsx'
import { totalOf } from '#/lib/records/page.ts'
import { outOfSight } from '#/phone/screenReader.ts'

/** What the newest search has brought, below its form. */
export function FoundJobs() {
  const { t } = useTranslation('job-search')
  const jobs = useFoundJobs()
  return (
    <>
      {/* Only what is there before its text is read out. */}
      <Box component="output" sx={outOfSight}>
        {jobs.data && `${t('job-search-results.searchResults')} ${totalOf(jobs.data)}`}
      </Box>
      <Loaded from={jobs} placeholder={<JobCardSkeletons />}>
        {(found) => <SearchResults jobs={found} />}
      </Loaded>
    </>
  )
}
