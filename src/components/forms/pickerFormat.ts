import type { FormFieldProps } from '#/components/forms/fieldDescription.ts'
import { getDateFormat } from '#/i18n/dates.ts'

/** How a field writes its date or time. Configurations have letters that stand for themselves in single quotes: "H'h' mm'm'". */
export const pickerFormat = ({ inputType, datePickerOptions, timePickerOptions }: FormFieldProps) => {
  const pattern =
    inputType === 'date' ? (datePickerOptions?.format ?? getDateFormat()) : (timePickerOptions?.format ?? 'HH:mm')
  return pattern.replace(/'([^']*)'/g, '[$1]')
}
