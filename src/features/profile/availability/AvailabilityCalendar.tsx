/*
 * Shows a month in which single days are tapped on and off, next to days that were declared
 * earlier. The parent owns the selection: each tap produces a new list and hands it up, and the
 * new props come back as marks. Those marks reach the day cells through a context, because the
 * calendar kit creates the cells itself. Clearing and saving are offered only while something is
 * selected.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { DateCalendar } from '@mui/x-date-pickers/DateCalendar'
import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider'
import dayjs, { type Dayjs } from 'dayjs'
import { useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { CalendarDates } from '#/components/controls/calendarDates.ts'
import { useCalendarTexts } from '#/components/controls/useCalendarTexts.ts'
import { useSwipe } from '#/components/hooks/useSwipe.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { AvailabilityDay, DayMarks, daySize, keyOfDay } from '#/features/profile/availability/AvailabilityDay.tsx'
import { readDay } from '#/i18n/dates.ts'
import type { UnavailabilityEntry } from '#/lib/records/availability.ts'

/**
 * Selected and declared days are separate lists; a declared day can't be tapped into the
 * selection.
 */
interface AvailabilityCalendarProps {
  /** The days on which the user has said that they can't work. */
  declaredDays: UnavailabilityEntry[]
  /**
   * In the order of tapping, not of the calendar.
   */
  selectedDays: Dayjs[]
  /**
   * Bars the days before today. Today isn't barred by this, but a tap on it is ignored all the
   * same.
   */
  disablePast?: boolean
  disableWeekends?: boolean
  showOutsideDays?: boolean
  /**
   * Gets the whole new list, which is empty after clearing.
   */
  onSelectedChange: (days: Dayjs[]) => void
  /** Missing while it isn't known which days have been declared. */
  onSave?: () => void
}

/** As wide as the phone: the kit's own calendar is too wide for a small one, and its days are too small for a finger. */
const roomy = {
  width: '100%',
  maxWidth: '24rem',
  '& .MuiPickersCalendarHeader-root': { padding: 0 },
  '& .MuiDayCalendar-header, & .MuiDayCalendar-weekContainer': { justifyContent: 'space-between' },
  '& .MuiDayCalendar-weekDayLabel': { flex: '1 1 0', maxWidth: daySize, margin: 0 },
  '& .MuiPickersSlideTransition-root': { minHeight: `calc(6 * (${daySize}px + 4px))` },
}

/**
 * Day.js counts from Sunday as 0 to Saturday as 6.
 */
const isWeekend = (day: Dayjs) => [0, 6].includes(day.day())

/** A month on which days are chosen, one tap each; a swipe turns to the next or the one before. */
export function AvailabilityCalendar(props: AvailabilityCalendarProps) {
  const { declaredDays, selectedDays, disablePast, disableWeekends, showOutsideDays, onSelectedChange } = props
  const { t } = useTranslation('availability')
  const localeText = useCalendarTexts()
  // The kit's own arrow buttons, caught through slotProps so that a swipe can press them.
  const [previous, next] = [useRef<HTMLButtonElement>(null), useRef<HTMLButtonElement>(null)]
  // Pressing the real button leaves the month to the kit, and a disabled button ignores the click,
  // so a swipe can't pass a limit that the arrows keep.
  const swipe = useSwipe((step) => (step === 1 ? next : previous).current?.click())

  // Days are looked up by their text key, since two Dayjs objects for the same day are not equal
  // in a Set or a Map.
  const marks = {
    chosen: new Set(selectedDays.map(keyOfDay)),
    declared: new Map(
      declaredDays.flatMap(({ date, reason }) => {
        // A date that can't be read is left out instead of breaking the calendar.
        const day = readDay(date)
        return day ? [[keyOfDay(day), reason] as const] : []
      }),
    ),
  }
  // Switches one day. With the 3rd and 5th selected, a tap on the 5th leaves one other day, fewer
  // than two, so the 3rd alone is handed up; a tap on the 8th removes nothing and adds it as the
  // third.
  const tap = (day: Dayjs) => {
    // These cells are not disabled for the kit, only marked with aria-disabled, so their taps
    // still arrive and must be dropped here.
    if (marks.declared.has(keyOfDay(day)) || day.isSame(dayjs(), 'day')) return
    const others = selectedDays.filter((selected) => !selected.isSame(day, 'day'))
    onSelectedChange(others.length < selectedDays.length ? others : [...selectedDays, day])
  }
  // The translation holds a list, which returnObjects hands over whole. It is indexed by day(), so
  // it has to begin with Sunday.
  const weekdays = t('weekdaysShort', { returnObjects: true }) as unknown as string[]

  return (
    <>
      <Box {...swipe}>
        <LocalizationProvider dateAdapter={CalendarDates} adapterLocale={dayjs.locale()} localeText={localeText}>
          <DayMarks value={marks}>
            <DateCalendar
              // A calendar without a value reports each tap.
              value={null}
              views={['day']}
              onChange={(day: Dayjs | null) => day && tap(day)}
              shouldDisableDate={(day: Dayjs) =>
                Boolean((disablePast && day.isBefore(dayjs(), 'day')) || (disableWeekends && isWeekend(day)))
              }
              showDaysOutsideCurrentMonth={showOutsideDays}
              dayOfWeekFormatter={(day: Dayjs) => weekdays[day.day()] ?? ''}
              sx={roomy}
              slots={{ day: AvailabilityDay }}
              slotProps={{ previousIconButton: { ref: previous }, nextIconButton: { ref: next } }}
            />
          </DayMarks>
        </LocalizationProvider>
      </Box>
      <Box sx={{ display: 'flex', alignItems: 'center', justifyContent: 'space-between', gap: '1rem', minHeight: 44 }}>
        <AppTypography variant="body2">{t('subtitleText')}</AppTypography>
        {selectedDays.length > 0 && (
          <Button variant="text" fullWidth={false} onClick={() => onSelectedChange([])} sx={{ flexShrink: 0 }}>
            {t('clear')}
          </Button>
        )}
      </Box>
      {selectedDays.length > 0 && (
        <Button variant="contained" size="large" onClick={props.onSave} disabled={!props.onSave}>
          {t('notAvailable')}
        </Button>
      )}
    </>
  )
}
