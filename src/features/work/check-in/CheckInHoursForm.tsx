/*
 * Lets the user enter today's check-in, check-out and break, and hands the finished day to save.
 * The times come in layers: what is recorded, then what withoutEarlyEnd makes of it, then the
 * user's own entries on top. From them the form decides which day the work belongs to, judges the
 * result and unlocks the button.
 */
import Box from '@mui/material/Box'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ActionButton } from '#/components/controls/ActionButton.tsx'
import { Column } from '#/components/page/Column.tsx'
import {
  type CheckInTimes,
  isDayBefore,
  isSettled,
  judgeTimes,
  readTimes,
  type Recording,
  withoutEarlyEnd,
  writeTimes,
} from '#/features/work/check-in/checkInHours.ts'
import { EntryError } from '#/features/work/EntryError.tsx'
import { TimeField } from '#/features/work/TimeField.tsx'
import { WorkedTime } from '#/features/work/WorkedTime.tsx'
import type { TimesheetDetail } from '#/lib/records/timesheet.ts'

interface CheckInHoursFormProps extends Recording {
  day: TimesheetDetail
  /** Takes the hours when they turn out to have begun the day before. */
  blankYesterday?: TimesheetDetail
  isClosed: boolean
  /** Gets a new day that has the times; nothing where there is no day for them. */
  save: (day?: TimesheetDetail) => Promise<void>
}

/** The times of today's work and break. What the user picks lies over the recorded day. */
export function CheckInHoursForm({ day, blankYesterday, isClosed, save, ...recording }: CheckInHoursFormProps) {
  const { t } = useTranslation(['check-in', 'common'])
  // What is left of the props is the Recording, which goes whole to readTimes and writeTimes.
  const { useTimeBreak, isBreak } = recording
  // Holds only the fields that the user has changed, so an untouched field keeps following the
  // recorded day.
  const [edits, setEdits] = useState<Partial<CheckInTimes>>({})
  const recorded = readTimes(day, recording)
  // A check-out that was only filled in says nothing of the day on which the work began.
  const said = { ...recorded, ...(!day.endTime && { checkOut: null }), ...edits }
  // Undefined when the work began the day before but no blank day was given. The fields then show
  // the recorded times, and save is called without a day.
  const target = isDayBefore(day, said, recording.now) ? blankYesterday : day
  // The default applies only to a check-in that wasn't touched; one that was cleared to null stays
  // null and keeps the button disabled.
  const { checkIn = recorded.checkIn } = edits
  const filledIn = target ? withoutEarlyEnd(target, { ...recorded, checkIn }, recording.now) : recorded
  // The user's entries come last: a check-out picked as 17:00 wins over one that was filled in.
  const times = { ...filledIn, ...edits }
  const { worked, isTooShort, rangeError } = judgeTimes(target ?? day, times, recording.now)
  // A recorded time is locked unless the assignment lets associates edit it, and a missing flag
  // locks it too. A time not yet recorded stays open.
  const isFixed = (time?: string | null) => Boolean(time) && !day.timesheet?.assignment?.associatesEditTimestamp

  const field = (name: keyof CheckInTimes, label: string, isDisabled = false) => (
    <TimeField
      label={t(label)}
      value={times[name]}
      onChange={(entry) => setEdits((former) => ({ ...former, [name]: entry }))}
      isDisabled={isDisabled}
      {...(name === 'breakTotal' && { format: "H'h' m'm'", error: isTooShort })}
    />
  )
  return (
    <Column>
      <Box sx={{ display: 'grid', gridTemplateColumns: 'repeat(2, minmax(0, 1fr))', gap: '1rem' }}>
        {field('checkIn', 'checkIn', isBreak || isFixed(day.startTime))}
        {field('checkOut', 'checkOut', isBreak)}
        {useTimeBreak ? (
          <>
            {field('breakStart', 'breakCheckIn', !isBreak || isFixed(day.breakStartTime))}
            {field('breakEnd', 'breakCheckOut', !isBreak)}
          </>
        ) : (
          field('breakTotal', 'totalBreakTime')
        )}
      </Box>
      {rangeError && <EntryError text={t(rangeError)} />}
      {!useTimeBreak && isTooShort && <EntryError text={t('breakTimeError')} />}
      {worked !== undefined && <WorkedTime total={worked} />}
      <ActionButton
        disabled={
          isClosed || times.checkIn === null || isTooShort || Boolean(rangeError) || !isSettled(edits, filledIn)
        }
        onClick={() => save(target && writeTimes(target, times, recording))}
      >
        {t('common:saveAndReturn')}
      </ActionButton>
    </Column>
  )
}
