/*
 * Translates the labels of date and time pickers from the common namespace; those that depend on a
 * value are functions, called once it is known.
 */
import { useTranslation } from 'react-i18next'

/** The calendar's own words in the user's language. */
export const useCalendarTexts = () => {
  const { t } = useTranslation('common')
  return {
    cancelButtonLabel: t('cancel'),
    okButtonLabel: t('ok'),
    nextStepButtonLabel: t('continue'),
    datePickerToolbarTitle: t('calendar.selectDate'),
    timePickerToolbarTitle: t('calendar.selectTime'),
    previousMonth: t('calendar.previousMonth'),
    nextMonth: t('calendar.nextMonth'),
    year: t('calendar.year'),
    month: t('calendar.month'),
    day: t('calendar.day'),
    hours: t('calendar.hours'),
    minutes: t('calendar.minutes'),
    empty: t('calendar.empty'),
    // With no date chosen only the plain label remains, without a comma.
    openDatePickerDialogue: (date: string | null) => `${t('calendar.selectDate')}${date ? `, ${date}` : ''}`,
    openTimePickerDialogue: (time: string | null) => `${t('calendar.selectTime')}${time ? `, ${time}` : ''}`,
    calendarViewSwitchingButtonAriaLabel: () => t('calendar.chooseYear'),
    fieldDayPlaceholder: () => t('calendar.dayLetter').repeat(2),
    // The letter Y and four digits give "YYYY".
    fieldYearPlaceholder: ({ digitAmount }: { digitAmount: number }) => t('calendar.yearLetter').repeat(digitAmount),
  }
}
