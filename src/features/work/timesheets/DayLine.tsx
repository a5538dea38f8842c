/*
 * Draws one row of a timesheet's day list in three equal columns: date, time worked and standing.
 * The standing comes from a refused save first, then from the day's status, and otherwise the last
 * column hints that the day can be edited. The caller decides whether the row is a button by
 * passing onOpen or leaving it out.
 */
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import Divider from '@mui/material/Divider'
import { useTranslation } from 'react-i18next'
import { BrandArrow } from '#/components/icons/BrandArrow.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { calculateWorkingHours, shortWorkingTime } from '#/features/work/workTime.ts'
import { calendarDay, formatDate } from '#/i18n/dates.ts'
import { StatusType } from '#/lib/enumerations.ts'
import type { TimesheetDetail } from '#/lib/records/timesheet.ts'

/**
 * States without an entry show no decision. Submitted has no colour of its own, so its text
 * inherits the surrounding one.
 */
const decisions: Partial<Record<StatusType, { text: string; color?: string }>> = {
  [StatusType.Aproved]: { text: 'approved', color: '#070' },
  [StatusType.Rejected]: { text: 'rejected', color: 'error.dark' },
  [StatusType.Submitted]: { text: 'submitted' },
}

const notSaved = { text: 'notSaved', color: 'error.dark' }

interface DayLineProps {
  day: TimesheetDetail
  /** Its hours couldn't be saved. */
  isRefused: boolean
  /** Missing where its hours can't be changed. */
  onOpen?: () => void
}

/** A day of a timesheet: its date, the time worked, and how it stands. */
export function DayLine({ day, isRefused, onOpen }: DayLineProps) {
  const { t } = useTranslation('timesheet-details')
  const total = calculateWorkingHours(day)
  // A refused save wins over the status: an approved day whose new hours failed reads as not
  // saved.
  const decision = isRefused ? notSaved : day.status && decisions[day.status]
  const line = {
    display: 'grid',
    gridTemplateColumns: '1fr 1fr 1fr',
    alignItems: 'center',
    gap: '0.5rem',
    width: '100%',
    minHeight: '3.5rem',
    textAlign: 'left',
  }
  // The last column has three forms for a day that can be opened: a decision with an arrow, the
  // edit text without an arrow when there is a start time, or the arrow alone when there is none.
  // A total of 0 still reaches shortWorkingTime, because just undefined is left out.
  const content = (
    <>
      <AppTypography component="span" variant="body2" sx={{ whiteSpace: 'nowrap' }}>
        {formatDate(calendarDay(day.weekDay), 'ddd DD MMM')}
      </AppTypography>
      <AppTypography component="span" variant="body2">
        {total !== undefined && shortWorkingTime(total)}
      </AppTypography>
      <AppTypography
        component="span"
        variant="body2"
        sx={{
          display: 'flex',
          alignItems: 'center',
          justifyContent: 'end',
          gap: '0.25rem',
          color: decision ? decision.color : 'primary.main',
        }}
      >
        {decision ? t(decision.text) : onOpen && day.startTime && t('editButtonTitle')}
        {onOpen && (decision || !day.startTime) && <BrandArrow />}
      </AppTypography>
    </>
  )
  return (
    <li>
      {onOpen ? (
        <ButtonBase onClick={onOpen} sx={line}>
          {content}
        </ButtonBase>
      ) : (
        <Box sx={line}>{content}</Box>
      )}
      <Divider aria-hidden />
    </li>
  )
}
