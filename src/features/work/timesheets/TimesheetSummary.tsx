/*
 * Draws the head of a timesheet: approver, status, extra hours of a rejected one, and the switch
 * for having had no work. It measures its own height to decide whether it may stick below the
 * header. The absence itself belongs to the caller, which gets the new value through onAbsent and
 * passes it back as isAbsent.
 */
import Box from '@mui/material/Box'
import Divider from '@mui/material/Divider'
import { type RefObject, useLayoutEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { FormField } from '#/components/forms/FormField.tsx'
import { stickyBelowHeader } from '#/components/page/headerProps.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { statusSigns } from '#/features/work/timesheets/TimesheetCard.tsx'
import { approverName, findExtraHours, isEditable } from '#/features/work/timesheets/timesheetFacts.ts'
import { useTimesheetsConfig } from '#/features/work/workConfig.ts'
import { StatusType } from '#/lib/enumerations.ts'
import type { Timesheet, TimesheetDetail } from '#/lib/records/timesheet.ts'

/**
 * A state without an entry gets no status line at all, and so no sign either.
 */
const statusTexts: Partial<Record<StatusType, string>> = {
  [StatusType.Submitted]: 'submittedTimesheet',
  [StatusType.Aproved]: 'approvedTimesheet',
  [StatusType.Rejected]: 'rejectedComment',
  [StatusType.Expired]: 'expiredTimesheet',
  [StatusType.Overdue]: 'overdueTimesheet',
}

interface TimesheetSummaryProps {
  timesheet: Timesheet
  days: TimesheetDetail[]
  isAbsent: boolean
  onAbsent: (isAbsent: boolean) => void
}

/** Tells whether it takes so much of the window that it would cover what scrolls below it. */
const useIsHigh = (box: RefObject<HTMLElement | null>) => {
  const [isHigh, setHigh] = useState(false)
  // A layout effect measures before the browser paints, so a box that is too high isn't first seen
  // sticking.
  useLayoutEffect(() => {
    // In a window 800 pixels high the limit is 240: a box of 241 counts as high, one of exactly
    // 240 doesn't.
    const measure = () => setHigh(box.current!.offsetHeight > window.innerHeight * 0.3)
    const watcher = new ResizeObserver(measure)
    // Catches growth of the box itself, such as a longer status text. The resize listener below is
    // needed too, since a change in window height can move the limit while the box keeps its size.
    watcher.observe(box.current!)
    window.addEventListener('resize', measure)
    // Both must be released, or measure could run after the box is gone and fail on the null ref.
    return () => {
      watcher.disconnect()
      window.removeEventListener('resize', measure)
    }
  }, [box])
  return isHigh
}

/** Who approves the timesheet, how it stands, and whether there was any work. It stays in sight above the days where they have room. */
export function TimesheetSummary({ timesheet, days, isAbsent, onAbsent }: TimesheetSummaryProps) {
  const { t } = useTranslation('timesheet-details')
  // hideAbsence removes more than the switch: the status text and the extra hours go with it.
  const { hideApprover, hideAbsence } = useTimesheetsConfig()
  const { status } = timesheet
  const summary = useRef<HTMLDivElement>(null)
  const isHigh = useIsHigh(summary)
  const Sign = statusSigns[status]
  const statusText = statusTexts[status]
  // Looked for just in a rejected timesheet with work, as the message names days and contracted
  // times. While undefined, the message is left out.
  const extra = status === StatusType.Rejected && !isAbsent ? findExtraHours(timesheet, days) : undefined
  return (
    <Box
      ref={summary}
      sx={{
        ...(!isAbsent && !isHigh && stickyBelowHeader),
        display: 'grid',
        gap: '0.75rem',
        paddingTop: '1rem',
        backgroundColor: '#fff',
      }}
    >
      {!hideApprover && (
        <>
          <AppTypography variant="body2" sx={{ overflowWrap: 'anywhere' }}>
            {`${t('approver')}: ${approverName(timesheet.assignment)}`}
          </AppTypography>
          <Divider aria-hidden sx={{ borderStyle: 'dotted' }} />
        </>
      )}
      {!hideAbsence && (
        <>
          {statusText && (
            <AppTypography
              variant="body2"
              sx={{ display: 'flex', alignItems: 'center', gap: '0.5rem', '& svg': { flexShrink: 0 } }}
            >
              {Sign && <Sign />}
              {t(statusText)}
            </AppTypography>
          )}
          {extra && (
            <AppTypography component="div" variant="body2">
              <div>{`${t('extraHoursMessage')} ${extra.weekdays.join(', ')}`}</div>
              <div>{`${t('contractedMessageTime')} ${extra.start} - ${extra.end}`}</div>
            </AppTypography>
          )}
          {isEditable(timesheet) && (
            <FormField
              inputType="switch"
              label={t('absentMessage')}
              value={isAbsent}
              onChange={() => onAbsent(!isAbsent)}
            />
          )}
          <Divider aria-hidden />
        </>
      )}
    </Box>
  )
}
