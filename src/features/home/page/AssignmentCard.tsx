/*
 * Draws a current assignment as a card whose upper part opens the details and whose lower part
 * holds a grid of action tiles. AssignmentCard prepares texts and actions, and its skeleton puts
 * grey bars in the same places; both leave the layout to CardFrame. CardFrame applies the tenant's
 * home configuration, so the loading card and the loaded one have the same rows and number of
 * tiles. It calls back for each tile by the action's name.
 */
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { IconKey } from '#/components/icons/iconKey.ts'
import { hasIcon, resolveIcon } from '#/components/icons/resolveIcon.ts'
import { TenantIcon } from '#/components/icons/TenantIcon.tsx'
import { usePlayedTap } from '#/components/icons/usePlayedTap.ts'
import { SkeletonBar } from '#/components/lists/SkeletonBar.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useHomeConfig } from '#/features/home/homeConfig.ts'
import { homeCard } from '#/features/home/page/homeCard.ts'
import { nextClocking } from '#/features/home/page/nextClocking.ts'
import { useAssignmentActions } from '#/features/home/page/useAssignmentActions.ts'
import { formatDate } from '#/i18n/dates.ts'
import type { Assignment } from '#/lib/records/assignment.ts'
import type { TimesheetDetail } from '#/lib/records/timesheet.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/**
 * Makes at most two rows in the grid of two columns.
 */
const mostActions = 4

/**
 * The three states of detail matter: undefined shows a bar, null shows no line, and an entry shows
 * the next clocking, if it has one.
 */
interface AssignmentCardProps {
  assignment: Assignment
  /** Today's entry in its timesheet; nothing while that is asked for, null when there is none. */
  detail?: TimesheetDetail | null
}

/** A current assignment: its next check-in or check-out, its days, and what can be done about it. */
export function AssignmentCard({ assignment, detail }: AssignmentCardProps) {
  const { t } = useTranslation(['home', 'common'])
  const actions = useAssignmentActions(assignment)
  const next = detail && nextClocking(assignment, detail)
  // Without a date the result is falsy, and CardFrame drops the line instead of showing a label
  // with nothing after it.
  const dayOf = (label: string, date?: string) => date && `${t(label)} - ${date}`
  // A configured name that has no action here spreads undefined, which is harmless: the tile shows
  // its label and, having nothing to run, is disabled. The card as a whole runs the action called
  // details.
  return (
    <CardFrame
      next={detail === undefined ? bar : next && t(next.key, { date: next.date })}
      title={assignment.job?.title}
      start={dayOf('common:startDate', formatDate(assignment.checkIn))}
      end={dayOf('common:endDate', formatDate(assignment.checkOut))}
      open={actions.details?.run}
      action={(name) => <ActionTile key={name} label={t(`home.actions.${name}`)} {...actions[name]} />}
    />
  )
}

/**
 * One element serves all places, as it has neither state nor props.
 */
const bar = <SkeletonBar />

/** Stands in for the assignments while they load. */
export function AssignmentCardSkeleton() {
  // Hidden from screen readers as a whole. Without an open function the upper part can't be
  // pressed, and the boxes are 64 high like the least height of a tile, so that the page hardly
  // moves when the real card comes.
  return (
    <Box aria-hidden>
      <CardFrame
        next={bar}
        title={bar}
        start={bar}
        end={bar}
        action={(name) => <Box key={name} sx={{ height: 64 }} />}
      />
    </Box>
  )
}

/**
 * Texts are nodes rather than strings, so that the skeleton can pass bars.
 */
interface CardFrameProps {
  /**
   * Left out when falsy, and also when the tenant doesn't want the next clocking shown.
   */
  next?: ReactNode
  title: ReactNode
  start: ReactNode
  end: ReactNode
  /**
   * Without it the upper part of the card is disabled.
   */
  open?: () => unknown
  /**
   * Its result is put straight into a list, so the element must bring its own key.
   */
  action: (name: string) => ReactNode
}

/** Shows of an assignment what the tenant wants. */
function CardFrame({ next, title, start, end, open, action }: CardFrameProps) {
  const { homePage, showNextCheckInOut, showEndDate } = useHomeConfig()
  // Spread after the frame's margin, so the brand's card style has the last word on it.
  const card = homeCard(useBrandTheme().pages.homePage)
  // The ready-to-work entry is a card of its own on the home page, not a tile. It is taken out
  // before the cut, so it uses up no place: of five names with it among them, four tiles remain.
  const offered = homePage?.included?.filter((name) => name !== 'readyToWorkCard').slice(0, mostActions) ?? []
  // Drops a missing day as well as an end date that the tenant doesn't want.
  const days = [start, showEndDate && end].filter(Boolean)
  return (
    <Box component="article" sx={{ marginTop: '0.25rem', ...card }}>
      <ButtonBase
        onClick={open}
        disabled={!open}
        sx={{
          width: '100%',
          padding: '1rem',
          display: 'grid',
          gridTemplateColumns: 'minmax(0, 1fr)',
          textAlign: 'left',
          gap: '0.25rem',
        }}
      >
        {showNextCheckInOut && next && <AppTypography variant="caption">{next}</AppTypography>}
        <AppTypography component="h2" variant="h2">
          {title}
        </AppTypography>
        {days.map((day, index) => (
          <AppTypography key={index} variant="caption" color="textSecondary">
            {day}
          </AppTypography>
        ))}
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
          {offered.map(action)}
        </Box>
      )}
    </Box>
  )
}

/**
 * For still drawings, which fill their own box.
 */
const drawingSize = { width: '28px', height: '28px' }
/** The animations are larger than what they show. */
const animationSize = { width: '120px', height: '48px' }

/** An action by its picture, or by its name where the brand has none. */
function ActionTile({ label, icon, run }: { label: string; icon?: IconKey; run?: () => unknown }) {
  // The click goes to tap, not straight to run: the hook holds run, and isTapped and finish
  // connect it with the icon, which reports back through its callback. The label is also the
  // aria-label, since a picture has no words to read out.
  const { isTapped, tap, finish } = usePlayedTap(run)
  return (
    <ButtonBase
      aria-label={label}
      disabled={!run}
      onClick={tap}
      sx={{
        minHeight: 64,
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
