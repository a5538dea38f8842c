/*
 * Draws a page of found jobs with its total, a button to the filter screen, the button for a job
 * alert and the list itself. The jobs come in as a prop, while the tenant's switches, the theme
 * colour and the marked jobs are read through hooks. The list is handed what it needs to load
 * further pages, to report cards that are seen and to act on a tapped job.
 */
import ExpandMore from '@mui/icons-material/ExpandMore'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { Settled } from '#/components/controls/Settled.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useMarkedJobs } from '#/data/favoriteJobs.ts'
import { holdJob } from '#/data/jobs.ts'
import { JobResultsList } from '#/features/jobs/list/JobResultsList.tsx'
import { JobAlertButton } from '#/features/jobs/search/JobAlertButton.tsx'
import { loadMoreJobs } from '#/data/jobSearch.ts'
import { useScrollAnalytics } from '#/features/jobs/search/useScrollAnalytics.ts'
import type { JobPage } from '#/lib/records/job.ts'
import { totalOf } from '#/lib/records/page.ts'
import { useAppSelector } from '#/store/store.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/**
 * Both serve as element ids, one on the heading with the total and one on the filter button.
 */
const { aSearchResultNumber, aFilter } = PageLocators.searchResultsPageLocators

/** What the search has found, and the ways to narrow it down or to keep it. */
export function SearchResults({ jobs }: { jobs: JobPage }) {
  const { t } = useTranslation(['job-search', 'common'])
  const navigate = useNavigate()
  // Without a job search configuration both switches are undefined: the filter button is not
  // drawn, and a tapped job is held as it was found.
  const { useFilter, reloadJobDescription } = useAppSelector((state) => state.featureConfiguration.jobSearch) ?? {}
  const { expandMoreIconColor } = useBrandTheme().pages.jobSearch
  const favoriteJobs = useMarkedJobs()
  // The count of seen cards hangs on the first job object, so a longer list that still begins with
  // the same object goes on counting, while a new first job starts again at 1.
  const cardRef = useScrollAnalytics(jobs.result)
  return (
    // The results appear where a former search was tapped.
    <Settled sx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 'inherit' }}>
      <Box sx={{ display: 'flex', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 }}>
        <AppTypography component="h2" variant="subtitle2" id={aSearchResultNumber}>
          {`${t('job-search-results.searchResults')} (${totalOf(jobs)})`}
        </AppTypography>
        {useFilter && (
          <Button
            id={aFilter}
            variant="text"
            fullWidth={false}
            endIcon={<ExpandMore sx={{ color: expandMoreIconColor }} />}
            onClick={() => void navigate('/search/results/filter')}
          >
            {t('common:header.filter')}
          </Button>
        )}
      </Box>
      <JobAlertButton />
      <JobResultsList
        heightWithFilter
        cardRef={cardRef}
        jobs={jobs}
        loadMoreJobs={loadMoreJobs}
        favoriteJobs={favoriteJobs}
        noJobsFoundMessage={t('job-search-results.nullResult')}
        clickHandler={(found) => holdJob(reloadJobDescription ? undefined : found)}
      />
    </Settled>
  )
}
