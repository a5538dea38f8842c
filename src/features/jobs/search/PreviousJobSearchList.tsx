/*
 * Lists earlier searches as rows that repeat them, followed by a button to the job alerts. The
 * config switches the two parts separately, and the button also needs at least one alert. A tapped
 * row hands its search to the parent, which does the searching.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { BrandArrow } from '#/components/icons/BrandArrow.tsx'
import { ArrowForwardIcon } from '#/components/icons/fixedIcons.tsx'
import { NavigationListRow } from '#/components/lists/NavigationListRow.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useJobAlerts } from '#/data/jobAlerts.ts'
import { useJobSearchConfig } from '#/features/jobs/jobConfig.ts'
import { previousSearches } from '#/data/previousSearches.ts'
import type { PreviousJobSearch } from '#/lib/records/job.ts'
import { useAppSelector } from '#/store/store.ts'

interface PreviousJobSearchListProps {
  /**
   * Gets the search object of the tapped row as it is.
   */
  repeatPrevJobSearchClickHandler: (search: PreviousJobSearch) => void
}

/**
 * Picks the translation for a row: title and location together, location alone, or all jobs when
 * neither is set. A title alone would end up as all jobs too, so the caller has to catch that case
 * first; the list below shows the bare title then.
 */
const textOf = ({ title, location }: PreviousJobSearch) => {
  // An empty text counts as missing here, just as undefined does.
  if (title && location) return 'prevJobSearches.searchByTitleLocation'
  return location ? 'prevJobSearches.searchByLocation' : 'allJobs'
}

/** What was searched on this phone before, and the way to the user's job alerts. Guests see neither. */
export function PreviousJobSearchList({ repeatPrevJobSearchClickHandler }: PreviousJobSearchListProps) {
  const { t } = useTranslation('job-search')
  const navigate = useNavigate()
  const { showPreviousJobSearches, showJobAlerts } = useJobSearchConfig()
  const user = useAppSelector((state) => state.auth.user)
  // Stays undefined while no alerts are loaded, which keeps the button away instead of showing it
  // too early.
  const alerts = useJobAlerts(showJobAlerts).data?.jobAlerts
  // With the setting off the stored searches are not even read, and the empty list hides the
  // heading along with the rows.
  const searches = showPreviousJobSearches ? previousSearches() : []
  // Comes after the hooks, so that signing in or out doesn't change how many of them run.
  if (!user) return null
  return (
    <>
      {searches.length > 0 && (
        <Box component="section">
          <AppTypography component="h2" variant="subtitle2">
            {t('job-search.previousJobSearches')} ({searches.length})
          </AppTypography>
          {searches.map((search) => (
            <NavigationListRow
              key={JSON.stringify([search.title, search.location])}
              subTitleVariant="body2"
              subtitle={
                search.title && !search.location ? search.title : t(`job-search.${textOf(search)}`, { ...search })
              }
              minHeight="3.5rem"
              rightIcon={<BrandArrow />}
              padding="0.5rem 0"
              onClickHandler={() => repeatPrevJobSearchClickHandler(search)}
            />
          ))}
        </Box>
      )}
      {showJobAlerts && Boolean(alerts?.length) && (
        <Button
          variant="outlined"
          size="large"
          className="feature-job-search__btn-with-image"
          endIcon={<ArrowForwardIcon />}
          onClick={() => void navigate('/job-alerts')}
        >
          {t('job-search.editJobAlerts')}
        </Button>
      )}
    </>
  )
}
