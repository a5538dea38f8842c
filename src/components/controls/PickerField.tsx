import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider'
import type { FieldRef } from '@mui/x-date-pickers/models'
import dayjs, { type ConfigType, type Dayjs } from 'dayjs'
import { type FocusEvent, lazy, useEffect, useEffectEvent, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { CalendarDates } from '#/components/controls/calendarDates.ts'
import { useCalendarTexts } from '#/components/controls/useCalendarTexts.ts'
import type { FormFieldProps } from '#/components/forms/fieldDescription.ts'
import { pickerFormat } from '#/components/forms/pickerFormat.ts'
import { CalendarIcon } from '#/components/icons/fixedIcons.tsx'
import { parseDay } from '#/i18n/dates.ts'
import { loadBundle } from '#/lib/loadBundle.ts'

// Few forms need both.
const DatePicker = lazy(async () => {
  const file = await loadBundle(() => import('@mui/x-date-pickers/DatePicker'))
  return { default: file.DatePicker }
})
const TimePicker = lazy(async () => {
  const file = await loadBundle(() => import('@mui/x-date-pickers/TimePicker'))
  return { default: file.TimePicker }
})

/** The icon gets none of the picker's properties. */
const calendar = { openPickerIcon: () => <CalendarIcon /> }

/** The picker's own limits. */
const earliest = '1900-01-01'
const latest = '2099-12-31'

/** Hours, colon and minutes on one line, large enough to be read at a glance. */
const clockDigits = {
  '& .MuiTimePickerToolbar-hourMinuteLabel': { alignItems: 'center' },
  '& .MuiPickersToolbarText-root': { fontSize: '2.5rem', lineHeight: 1.2 },
}

/** Typed text that can't be a value, with the picker's name of the reason. */
interface Unusable {
  typed: Dayjs | null
  reason: string
}

/** Date and time fields, in a bundle of their own: the pickers are heavy. */
export default function PickerField(props: FormFieldProps) {
  const { inputType, value, onChange, isDisabled, label, error, helperText, datePickerOptions = {} } = props
  const { borderColor = '#c4c4c4', backgroundColor = '#fff' } = props.dateTimePickerStyleProps ?? {}
  const localeText = useCalendarTexts()
  const { t } = useTranslation('validation')
  const [unusable, setUnusable] = useState<Unusable>()
  const field = useRef<FieldRef<Dayjs | null>>(null)
  const [isLeft, setLeft] = useState(false)

  const isDate = inputType === 'date'
  const Picker = isDate ? DatePicker : TimePicker
  const { minDate, maxDate, ...options } = isDate ? datePickerOptions : (props.timePickerOptions ?? {})
  const displayFormat = pickerFormat(props)
  const limits = { ...(minDate && { minDate: dayjs(minDate) }), ...(maxDate && { maxDate: dayjs(maxDate) }) }

  // A date of which a part is missing, or that the limits forbid, stays in view but is none to the form.
  const report = (picked: Dayjs | null, { validationError }: { validationError: string | null }) => {
    const isWhole = picked !== null && !validationError
    setUnusable(picked && validationError ? { typed: picked, reason: validationError } : undefined)
    onChange?.(isWhole ? picked : null, isWhole ? picked.format(displayFormat) : '')
  }

  /** Half a date isn't reported: the field itself must be asked. */
  const noticeUnfinished = () => {
    const sections = field.current?.getSections() ?? []
    const isEmpty = ({ value: text }: { value: string }) => text === ''
    if (sections.some(isEmpty)) setUnusable(sections.every(isEmpty) ? undefined : { typed: null, reason: 'unfinished' })
  }

  /** Of a year in two digits the nearest one is meant that the limits allow: a birth was, and what expires will be. */
  const completeYear = () => {
    const sections = field.current?.getSections() ?? []
    const year = sections.find(({ type, value: digits }) => type === 'year' && digits && Number(digits) < 100)
    if (!year) return
    const pattern = sections.map(({ format }) => format).join(' ')
    const dayIn = (century: number) => {
      const digits = String(century + Number(year.value))
      return parseDay(sections.map((section) => (section === year ? digits : section.value)).join(' '), pattern)
    }
    // Nobody means a year of a hundred years ago: where the nearer one is forbidden, they are told.
    const first = minDate ?? dayjs().subtract(options.disablePast ? 0 : 100, 'years')
    const last = maxDate ?? (options.disableFuture ? dayjs() : latest)
    const isAllowed = (day: Dayjs) => day.isValid() && !day.isBefore(first, 'day') && !day.isAfter(last, 'day')
    const [meant] = [1900, 2000]
      .map(dayIn)
      .filter(isAllowed)
      .toSorted((one, other) => Math.abs(one.diff()) - Math.abs(other.diff()))
    if (meant) report(meant, { validationError: null })
  }

  const problemOf = ({ reason }: Unusable) => {
    const write = (limit: ConfigType) => ({ x: dayjs(limit).format(displayFormat) })
    if (reason === 'minDate') return t('greaterOrEqualThan', write(minDate ?? earliest))
    if (reason === 'maxDate') return t('lessOrEqualThan', write(maxDate ?? latest))
    if (reason === 'disablePast') return t('greaterOrEqualThan', write(undefined))
    if (reason === 'disableFuture') return t('lessOrEqualThan', write(undefined))
    return t(reason === 'unfinished' ? 'special.missingMandatoryInformation' : 'notPossible')
  }
  // Of a closed field nothing is wanted.
  const problem = value || isDisabled || !unusable ? undefined : problemOf(unusable)
  const tell = useEffectEvent((message?: string) => props.onUnusable?.(message))
  useEffect(() => {
    if (problem === undefined) return
    tell(problem)
    return () => tell()
  }, [problem])

  return (
    <LocalizationProvider dateAdapter={CalendarDates} adapterLocale={dayjs.locale()} localeText={localeText}>
      <Picker
        {...(isDate ? { slots: calendar } : { ampm: /a/i.test(displayFormat) })}
        {...options}
        {...limits}
        format={displayFormat}
        label={label}
        value={value ? dayjs(value as ConfigType) : (unusable?.typed ?? null)}
        onChange={report}
        // Limits can follow from another field: what they forbade may be possible by now.
        onError={(reason, typed) => {
          if (unusable?.typed && !reason) report(typed, { validationError: null })
        }}
        disabled={isDisabled}
        disableOpenPicker={isDisabled}
        slotProps={{
          // A picker that closes by itself has no buttons otherwise.
          ...(options.closeOnSelect === true && { actionBar: { actions: ['cancel', 'accept'] } }),
          toolbar: { sx: clockDigits },
          openPickerButton: { color: 'primary' },
          field: { fieldRef: field, shouldRespectLeadingZeros: !isDate },
          textField: {
            id: props.id,
            name: props.name,
            helperText: (isLeft && problem) || helperText,
            required: props.isRequired,
            fullWidth: true,
            variant: props.variant,
            onFocus: () => setLeft(false),
            onKeyUp: noticeUnfinished,
            onBlur: (event) => {
              // Day, month and year each have the focus in turn.
              if (event.currentTarget.contains(event.relatedTarget)) return
              setLeft(true)
              noticeUnfinished()
              completeYear()
              props.onBlur?.(event as FocusEvent<HTMLInputElement>)
            },
            // The picker would mark a stored date that its limits forbid today, and not say why.
            error: error || (isLeft && problem !== undefined),
            sx: {
              '& fieldset': { borderColor },
              '& .MuiPickersOutlinedInput-root.Mui-focused:not(.Mui-error) fieldset': { borderColor: 'text.primary' },
              '& .MuiPickersOutlinedInput-root': { backgroundColor },
              '& .MuiPickersInputBase-root': { fontSize: 16 },
            },
          },
        }}
      />
    </LocalizationProvider>
  )
}
