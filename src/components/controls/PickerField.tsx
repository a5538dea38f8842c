import { AdapterDayjs } from '@mui/x-date-pickers/AdapterDayjs'
import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider'
import dayjs, { type ConfigType, type Dayjs } from 'dayjs'
import { lazy, useState } from 'react'
import { useCalendarTexts } from '#/components/controls/useCalendarTexts.ts'
import type { FormFieldProps } from '#/components/forms/fieldDescription.ts'
import { getDateFormat } from '#/i18n/dates.ts'

// Few forms need both.
const DatePicker = lazy(() => import('@mui/x-date-pickers/DatePicker').then((file) => ({ default: file.DatePicker })))
const TimePicker = lazy(() => import('@mui/x-date-pickers/TimePicker').then((file) => ({ default: file.TimePicker })))

/** Configurations write letters that stand for themselves in single quotes: "H'h' mm'm'". */
const toFormat = (pattern: string) => pattern.replace(/'([^']*)'/g, '[$1]')

/** Date and time fields, in a bundle of their own: the pickers are heavy. */
export default function PickerField(props: FormFieldProps) {
  const { inputType, value, onChange, isDisabled, label, error, helperText, datePickerOptions = {} } = props
  const { borderColor = '#c4c4c4', backgroundColor = '#fff' } = props.dateTimePickerStyleProps ?? {}
  const localeText = useCalendarTexts()
  const [unfinished, setUnfinished] = useState<Dayjs | null>(null)

  const isDate = inputType === 'date'
  const Picker = isDate ? DatePicker : TimePicker
  const { format, minDate, maxDate, ...options } = isDate ? datePickerOptions : (props.timePickerOptions ?? {})
  const displayFormat = toFormat(format ?? (isDate ? getDateFormat() : 'HH:mm'))
  const limits = { ...(minDate && { minDate: dayjs(minDate) }), ...(maxDate && { maxDate: dayjs(maxDate) }) }

  // A date of which a part is missing, or that the limits forbid, stays in view but is none to the form.
  const report = (picked: Dayjs | null, { validationError }: { validationError: string | null }) => {
    const isWhole = picked !== null && !validationError
    setUnfinished(isWhole ? null : picked)
    onChange?.(isWhole ? picked : null, isWhole ? picked.format(displayFormat) : '')
  }

  return (
    <LocalizationProvider dateAdapter={AdapterDayjs} adapterLocale={dayjs.locale()} localeText={localeText}>
      <Picker
        {...(!isDate && { ampm: /a/i.test(displayFormat) })}
        {...options}
        {...limits}
        format={displayFormat}
        label={label}
        value={value ? dayjs(value as ConfigType) : unfinished}
        onChange={report}
        disabled={isDisabled}
        slotProps={{
          textField: {
            id: props.id,
            name: props.name,
            helperText,
            required: props.isRequired,
            fullWidth: true,
            variant: props.variant,
            onBlur: props.onBlur as () => void,
            // Without a message of the form the picker marks what it can't read itself.
            ...(error && { error }),
            sx: {
              '& fieldset': { borderColor },
              '& .MuiPickersOutlinedInput-root': { backgroundColor },
              '& .MuiPickersInputBase-root': { fontSize: 16 },
            },
          },
        }}
      />
    </LocalizationProvider>
  )
}
