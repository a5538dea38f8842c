import { AdapterDayjs } from '@mui/x-date-pickers/AdapterDayjs'
import { DatePicker } from '@mui/x-date-pickers/DatePicker'
import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider'
import { TimePicker } from '@mui/x-date-pickers/TimePicker'
import dayjs, { type Dayjs } from 'dayjs'
import { useTranslation } from 'react-i18next'
import type { FormFieldProps } from '#/components/forms/fieldDescription.ts'

/** Date and time fields, in a bundle of their own: the pickers are heavy. */
export default function PickerField(props: FormFieldProps) {
  const { t, i18n } = useTranslation('common')
  const { inputType, value, onChange, onBlur, isDisabled, isRequired, label, name, id, error, helperText } = props
  const isDate = inputType === 'date'
  const Picker = isDate ? DatePicker : TimePicker
  const report = (picked: Dayjs | null) => onChange?.(picked, picked?.format())
  return (
    <LocalizationProvider
      dateAdapter={AdapterDayjs}
      adapterLocale={i18n.language.toLowerCase()}
      localeText={{
        cancelButtonLabel: t('cancel'),
        okButtonLabel: t('ok'),
        datePickerToolbarTitle: t('selectDate'),
        timePickerToolbarTitle: t('selectTime'),
      }}
    >
      <Picker
        {...(isDate ? props.datePickerOptions : props.timePickerOptions)}
        label={label}
        value={value ? dayjs(value as string) : null}
        onChange={report}
        disabled={isDisabled}
        slotProps={{
          textField: {
            id,
            name,
            error,
            helperText,
            required: isRequired,
            fullWidth: true,
            variant: props.variant,
            onBlur: onBlur as () => void,
          },
        }}
      />
    </LocalizationProvider>
  )
}
