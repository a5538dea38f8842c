import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { IconKey } from '#/components/icons/iconKey.ts'
import { hasIcon, resolveIcon } from '#/components/icons/resolveIcon.ts'
import { TenantIcon } from '#/components/icons/TenantIcon.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useHomeConfig } from '#/features/home/homeConfig.ts'
import { homeCard } from '#/features/home/page/homeCard.ts'
import { nextClocking } from '#/features/home/page/nextClocking.ts'
import { useAssignmentActions } from '#/features/home/page/useAssignmentActions.ts'
import { formatDate } from '#/i18n/dates.ts'
import type { Assignment } from '#/lib/records/assignment.ts'
import type { TimesheetDetail } from '#/lib/records/timesheet.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

const mostActions = 4

/** A current assignment: its next check-in or check-out, its days, and what can be done about it. */
export function AssignmentCard({ assignment, detail }: { assignment: Assignment; detail?: TimesheetDetail }) {
  const { t } = useTranslation(['home', 'common'])
  const { homePage, showNextCheckInOut, showEndDate } = useHomeConfig()
  const card = homeCard(useBrandTheme().pages.homePage)
  const actions = useAssignmentActions(assignment)
  const next = showNextCheckInOut && nextClocking(assignment, detail)
  const offered = homePage?.included?.filter((name) => name !== 'readyToWorkCard').slice(0, mostActions) ?? []
  const days = [
    { label: t('common:startDate'), date: formatDate(assignment.checkIn) },
    { label: t('common:endDate'), date: showEndDate && formatDate(assignment.checkOut) },
  ]

  return (
    <Box component="article" sx={{ margin: '0.25rem 0 0.5rem', ...card }}>
      <ButtonBase
        onClick={actions.details?.run}
        sx={{
          width: '100%',
          padding: '1rem',
          display: 'grid',
          justifyContent: 'start',
          textAlign: 'left',
          gap: '0.25rem',
        }}
      >
        {next && <AppTypography variant="caption">{t(next.key, { date: next.date })}</AppTypography>}
        <AppTypography component="h2" variant="h2">
          {assignment.job?.title}
        </AppTypography>
        {days.map(
          ({ label, date }) =>
            date && (
              <AppTypography key={label} variant="caption" color="textSecondary">
                {`${label} - ${date}`}
              </AppTypography>
            ),
        )}
      </ButtonBase>
      {offered.length > 0 && (
        <Box
          sx={{
            display: 'grid',
            gridTemplateColumns: '1fr 1fr',
            '&& > *': { borderTop: '1px solid #e4e6eb' },
            '&& > :nth-of-type(even)': { borderLeft: '1px solid #e4e6eb' },
          }}
        >
          {offered.map((name) => (
            <ActionTile key={name} label={t(`home.actions.${name}`)} {...actions[name]} />
          ))}
        </Box>
      )}
    </Box>
  )
}

const drawingSize = { width: '28px', height: '28px' }
/** The animations are larger than what they show. */
const animationSize = { width: '120px', height: '48px' }

/** An action by its picture, or by its name where the brand has none. */
function ActionTile({ label, icon, run }: { label: string; icon?: IconKey; run?: () => unknown }) {
  const [isTapped, setTapped] = useState(false)
  const finish = () => {
    setTapped(false)
    run?.()
  }
  return (
    <ButtonBase
      aria-label={label}
      disabled={!run}
      onClick={() => setTapped(true)}
      sx={{
        minHeight: 64,
        '& path': { stroke: 'currentColor', fill: 'currentColor' },
        // The hands of the clock.
        '& rect': { fill: 'currentColor' },
        '&.Mui-disabled': { opacity: 0.4 },
      }}
    >
      {!hasIcon(icon) && (
        <AppTypography variant="body2" sx={{ padding: '0.5rem' }}>
          {label}
        </AppTypography>
      )}
      <TenantIcon
        tenantVectorName={icon}
        styleProps={resolveIcon(icon).drawing ? drawingSize : animationSize}
        wrapperClicked={isTapped}
        wrapperCallback={finish}
      />
    </ButtonBase>
  )
}
