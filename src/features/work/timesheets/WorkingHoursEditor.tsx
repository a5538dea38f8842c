/*
 * Edits the hours of one day as a draft in local state and hands a finished day to one of three
 * callbacks. The draft is read from the day once; each render then judges it anew, which gives the
 * total, the field to mark as wrong and whether the buttons work. Changes to the break or the
 * absence are also noted as the latest deduction, so that the blame falls first on what the user
 * has just touched.
 */
import Bedtime from '@mui/icons-material/BedtimeOutlined'
import Box from '@mui/material/Box'
import Button, { type ButtonProps } from '@mui/material/Button'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { FormField } from '#/components/forms/FormField.tsx'
import { Column } from '#/components/page/Column.tsx'
import { closableHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { EntryError } from '#/features/work/EntryError.tsx'
import { TimeField } from '#/features/work/TimeField.tsx'
import {
  type DayHours,
  type Deduction,
  isNightShift,
  judgeHours,
  readHours,
  writeHours,
} from '#/features/work/timesheets/dayHours.ts'
import { WorkedTime } from '#/features/work/WorkedTime.tsx'
import { useTimesheetsConfig } from '#/features/work/workConfig.ts'
import { calendarDay, formatDate } from '#/i18n/dates.ts'
import { AbsenceReason } from '#/lib/enumerations.ts'
import type { TimesheetDetail } from '#/lib/records/timesheet.ts'

type Save = (day: TimesheetDetail) => void

/**
 * `onDiscard` has a second effect: its presence also brings up the notice that the day wasn't
 * saved.
 */
interface WorkingHoursEditorProps {
  day: TimesheetDetail
  onClose: () => void
  /** Gives up hours that couldn't be saved. */
  onDiscard?: () => void
  submitAndReturn: Save
  saveAndReturn: Save
  saveAndGetNextDay: Save
}

/** The hours of one day. Each button hands over a new day that has them. */
export function WorkingHoursEditor({ day, onClose, onDiscard, ...actions }: WorkingHoursEditorProps) {
  const { t } = useTranslation(['timesheet-details', 'validation'])
  const { hideAbsence, hideNightShiftLabel } = useTimesheetsConfig()
  // The initializer runs at mounting only. If `day` changes in a later render, the typed hours
  // stay, so showing another day takes a fresh mount, for instance by a new `key`.
  const [hours, setHours] = useState(() => readHours(day))
  // Undefined until a deduction is touched; `judgeHours` then starts with the break.
  const [lastEdited, setLastEdited] = useState<Deduction>()
  // `total` is undefined while start or end is missing. From 08:00 to 16:00 with a break of 9
  // hours, the deduction exceeds the 480 minutes, so the total is 0, `blamed` is the break and the
  // buttons are disabled.
  const { total, blamed, canBeSaved } = judgeHours(day, hours, lastEdited)

  // The updater form merges into the latest draft, so several changes within one event don't
  // overwrite each other.
  const change = (changes: Partial<DayHours>) => setHours((held) => ({ ...held, ...changes }))
  // `name` serves as the key into the draft and as what `blamed` is compared with; `label` is a
  // translation key, not the text itself.
  const field = (name: 'start' | 'end' | Deduction, id: string, label: string) => (
    <TimeField
      id={id}
      label={t(label)}
      value={hours[name]}
      onChange={(entry) => {
        // Start and end aren't noted, because only a deduction can be blamed for a total of zero.
        if (name === 'breakTime' || name === 'absentTime') setLastEdited(name)
        change({ [name]: entry })
      }}
      format={name === 'breakTime' ? "H'h' mm'm'" : undefined}
      error={blamed === name}
    />
  )
  // `props` is spread before `disabled` and `onClick`, so a caller can restyle a button but can't
  // lift the check or swap the handler. The day is built at the click, from the draft of the
  // latest render.
  const button = (save: Save, label: string, props: ButtonProps = {}) => (
    <Button
      variant="contained"
      size="large"
      {...props}
      disabled={!canBeSaved}
      onClick={() => save(writeHours(day, hours))}
    >
      {t(label)}
    </Button>
  )
  return (
    <PageLayout
      header={closableHeader('workingHours', {
        customScreenName: formatDate(calendarDay(day.weekDay), 'dddd DD MMMM'),
        color: 'primary',
        closeClickHandler: onClose,
      })}
      buttons={
        <>
          {button(actions.submitAndReturn, 'submitDay')}
          {button(actions.saveAndReturn, 'saveReturnButtonLable', { variant: 'outlined' })}
          {button(actions.saveAndGetNextDay, 'saveNextDayButtonLable')}
        </>
      }
    >
      <Column>
        {onDiscard && (
          <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' }}>
            <EntryError text={t('notSaved')} />
            <Button variant="text" fullWidth={false} onClick={onDiscard}>
              {t('discard')}
            </Button>
          </Box>
        )}
        <Box sx={{ display: 'grid', gridTemplateColumns: 'repeat(2, minmax(0, 1fr))', gap: '1rem' }}>
          {field('start', 'start-time', 'startTimeLable')}
          {field('end', 'end-time', 'endTimeLable')}
        </Box>
        {field('breakTime', 'total-break-time', 'totalBreakTimeLable')}
        {blamed === 'breakTime' && <EntryError text={t('validation:timesheets.breakTimeShouldBeLesser')} />}
        {!hideAbsence && (
          <FormField
            inputType="switch"
            label={t('absentDayMessage')}
            value={hours.isAbsent}
            onChange={() => {
              // `hours.isAbsent` is still the value from before the toggle here. Switching the
              // absence on makes it the first to be blamed, and switching it off turns the blame
              // back to the break.
              setLastEdited(hours.isAbsent ? 'breakTime' : 'absentTime')
              // The reason and the absent time stay in the draft when the switch goes off, so they
              // reappear when it goes on again. `writeHours` sends no absent time while it is off.
              change({ isAbsent: !hours.isAbsent })
            }}
          />
        )}
        {!hideAbsence && hours.isAbsent && (
          <>
            <FormField
              isSelect
              label={t('reasonAbsence')}
              value={hours.reason}
              selectOptions={[
                { value: AbsenceReason.Sickness, label: t('absenceReason.sickness') },
                { value: AbsenceReason.Timeoff, label: t('absenceReason.timeoff') },
              ]}
              onChange={(event) =>
                change({ reason: Number((event as { target: { value: unknown } }).target.value) as AbsenceReason })
              }
            />
            {field('absentTime', 'absent-total-time', 'absentTotalTime')}
            {blamed === 'absentTime' && <EntryError text={t('validation:timesheets.absentTimeShouldBeLesser')} />}
          </>
        )}
        {total !== undefined && (
          <WorkedTime total={total}>
            {!hideNightShiftLabel && isNightShift(hours) && (
              <AppTypography
                component="p"
                variant="body2"
                sx={{ display: 'flex', alignItems: 'center', gap: '0.5rem', color: 'text.secondary' }}
              >
                <Bedtime fontSize="small" aria-hidden />
                {t('nightShift')}
              </AppTypography>
            )}
          </WorkedTime>
        )}
      </Column>
    </PageLayout>
  )
}
