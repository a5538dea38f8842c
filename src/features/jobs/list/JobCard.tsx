import PaymentsOutlined from '@mui/icons-material/PaymentsOutlined'
import PlaceOutlined from '@mui/icons-material/PlaceOutlined'
import WorkOutline from '@mui/icons-material/WorkOutlineOutlined'
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import Divider from '@mui/material/Divider'
import IconButton from '@mui/material/IconButton'
import { memo, type RefCallback } from 'react'
import { useTranslation } from 'react-i18next'
import { FavoriteIcon } from '#/components/icons/FavoriteIcon.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useSalaryText } from '#/features/jobs/salary.ts'
import { formatRelativeDate } from '#/i18n/dates.ts'
import { ContractType } from '#/lib/enumerations.ts'
import type { Job } from '#/lib/records/job.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

interface JobCardProps {
  job: Job
  isFavorite: boolean
  clickHandler: (job: Job) => void
  /** Without it the card has no heart. */
  favClickHandler?: (job: Job, isFavorite: boolean) => void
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
  const contract = contractType !== undefined && ContractType[contractType]
  const details = [
    { Icon: WorkOutline, text: contract && t(`job-search-results-filter.${contract}`) },
    { Icon: PaymentsOutlined, text: salaryOf(job), isCapitalized: true },
    { Icon: PlaceOutlined, text: location },
  ]
  const dateKey = (name: string) => `${favoriteTexts}.loggedIn.${name}`
  const { backgroundColor, backgroundColorHover, borderRadius } = look.jobCardWrapper
  const heart = look.heartWrapper

  return (
    <Box
      ref={ref}
      component="article"
      className="ga-scroll"
      sx={{
        position: 'relative',
        padding: look.headerPadding,
        borderRadius,
        backgroundColor,
        '&:hover': { backgroundColor: backgroundColorHover },
      }}
    >
      <AppTypography component="h2" variant="subtitle2" noWrap sx={{ paddingRight: '2.75rem', lineHeight: 1.75 }}>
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
            // It lies over the whole card.
            position: 'static',
            '&::after': { content: '""', position: 'absolute', inset: 0, borderRadius },
            '&.Mui-focusVisible::after': { outline: '3px solid #1a73e8', outlineOffset: '-3px' },
          }}
        >
          {title}
        </ButtonBase>
      </AppTypography>
      <Divider sx={{ display: look.displayHeaderDivider, margin: '0.5rem 0' }} />
      {details.map(
        ({ Icon, text, isCapitalized }, index) =>
          text && (
            <Box key={index} sx={{ display: 'flex', gap: '0.5rem', paddingTop: '0.25rem' }}>
              <Icon sx={{ fontSize: '1.25rem', color: look.iconJobDetailColor }} />
              <AppTypography variant="caption" sx={{ textTransform: isCapitalized ? 'capitalize' : undefined }}>
                {text}
              </AppTypography>
            </Box>
          ),
      )}
      {postedDate && (
        <>
          <Divider sx={{ display: look.displayFooterDivider, margin: '0.75rem 0 0.5rem' }} />
          <AppTypography variant="caption" color="textSecondary">
            {formatRelativeDate(
              postedDate,
              dateKey('addedDateLabel'),
              dateKey('todayLabel'),
              t,
              dateKey('yesterdayLabel'),
            )}
          </AppTypography>
        </>
      )}
      {favClickHandler && (
        <IconButton
          id={`${aJobFavouriteIcon}_${id}`}
          aria-label={t(`${favoriteTexts}.a11y.favoriteIcon${isFavorite ? 'On' : 'Off'}`)}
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
    </Box>
  )
})
