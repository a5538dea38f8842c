/*
 * Fills `JobCardFrame` with the texts of one job and adds two separate buttons. The title's button
 * is stretched over the card by its `::after` and opens the job; the heart is its sibling, not
 * nested in it, so a tap on the heart doesn't open the job too. The card keeps no state: both
 * handlers get the job and the caller decides what follows.
 */
import ButtonBase from '@mui/material/ButtonBase'
import IconButton from '@mui/material/IconButton'
import { memo, type RefCallback } from 'react'
import { useTranslation } from 'react-i18next'
import { FavoriteIcon } from '#/components/icons/FavoriteIcon.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { actionName } from '#/components/text/actionName.ts'
import { JobCardFrame } from '#/features/jobs/list/JobCardFrame.tsx'
import { useSalaryText } from '#/features/jobs/salary.ts'
import { formatRelativeDate } from '#/i18n/dates.ts'
import { ContractType } from '#/lib/enumerations.ts'
import type { Job } from '#/lib/records/job.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

interface JobCardProps {
  job: Job
  /**
   * Also given back to `favClickHandler`, as the state before the tap.
   */
  isFavorite: boolean
  /**
   * Takes the job as an argument, so one function can serve a whole list. A new function on each
   * render would undo the `memo` around the card.
   */
  clickHandler: (job: Job) => void
  /** Without it the card has no heart. */
  favClickHandler?: (job: Job, isFavorite: boolean) => void
  /**
   * Handed on to the frame's outer element, so the caller gets the whole card and not the title's
   * button.
   */
  ref?: RefCallback<HTMLElement>
}

const { aJobId, aJobFavouriteIcon } = PageLocators.searchResultsPageLocators
const favoriteTexts = 'favorite-jobs:favoriteJobs'

/** A job in a list. The whole card opens it, but for its heart. */
export const JobCard = memo(function JobCard({ job, isFavorite, clickHandler, favClickHandler, ref }: JobCardProps) {
  const { t } = useTranslation(['job-search', 'favorite-jobs', 'job-application'])
  const look = useBrandTheme().designSystem.molecules.jobCard
  const salaryOf = useSalaryText()
  const { id, title, contractType, location, postedDate } = job
  // Compared with undefined and not just tested for truth, so that a contract type of 0 is still
  // looked up. Without a type this is false, and the frame leaves the row out.
  const contract = contractType !== undefined && ContractType[contractType]
  // Builds whole keys with their namespace, because `formatRelativeDate` gets keys together with
  // `t`, whose default namespace here is `job-search`.
  const dateKey = (name: string) => `${favoriteTexts}.loggedIn.${name}`
  // Given to the stretched `::after` as well, so that the focus outline follows the card's
  // corners.
  const { borderRadius } = look.jobCardWrapper
  const heart = look.heartWrapper

  return (
    <JobCardFrame
      ref={ref}
      title={
        <ButtonBase
          id={`${aJobId}_${id}`}
          onClick={() => clickHandler(job)}
          disableRipple
          sx={{
            font: 'inherit',
            display: 'block',
            maxWidth: '100%',
            overflow: 'hidden',
            textOverflow: 'inherit',
            // The title's button lies over the whole card.
            position: 'static',
            '&::after': { content: '""', position: 'absolute', inset: 0, borderRadius },
            '&:focus-visible': { outline: 'none' },
            '&.Mui-focusVisible::after': { outline: '3px solid #1a73e8', outlineOffset: '-3px' },
          }}
        >
          {title}
        </ButtonBase>
      }
      contract={contract && t(`job-search-results-filter.${contract}`)}
      salary={salaryOf(job)}
      location={location}
      posted={
        postedDate &&
        formatRelativeDate(postedDate, dateKey('addedDateLabel'), dateKey('todayLabel'), t, dateKey('yesterdayLabel'))
      }
    >
      {favClickHandler && (
        <IconButton
          id={`${aJobFavouriteIcon}_${id}`}
          aria-label={actionName(t(`${favoriteTexts}.a11y.favoriteIcon${isFavorite ? 'On' : 'Off'}`), title)}
          onClick={() => favClickHandler(job, isFavorite)}
          sx={{
            position: 'absolute',
            top: heart.top,
            right: heart.right,
            zIndex: heart.iconHeartZIndex,
            width: 44,
            height: 44,
            color: look.iconHeartColor,
            backgroundColor: heart.backgroundColor,
            '&:hover': { backgroundColor: heart.backgroundColorHover },
          }}
        >
          <FavoriteIcon isFilled={isFavorite} />
        </IconButton>
      )}
    </JobCardFrame>
  )
})
