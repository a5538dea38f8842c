/*
 * Draws a date input by handing its props to `FormField` in the shape that takes: the short names
 * for required, disabled, format and limits become the longer ones or move into nested option
 * objects.
 */
import type { FormFieldProps } from '#/components/forms/fieldDescription.ts'
import { FormField } from '#/components/forms/FormField.tsx'

type DateOptions = NonNullable<FormFieldProps['datePickerOptions']>

interface OutlinedFieldFrameProps extends Omit<FormFieldProps, 'inputType'> {
  format?: string
  minDate?: DateOptions['minDate']
  maxDate?: DateOptions['maxDate']
  borderColor?: string
  backgroundColor?: string
}

/** A date field outside a built form. */
export function OutlinedFieldFrame(props: OutlinedFieldFrameProps) {
  // Whatever stays in `field` is spread after `variant`, `isRequired` and `isDisabled` and so wins
  // over them.
  const { format, minDate, maxDate, borderColor, backgroundColor, required, disabled, ...field } = props
  return (
    <FormField
      variant={field.className?.includes('light-refresh') ? 'outlined' : 'standard'}
      isRequired={required}
      isDisabled={disabled}
      {...field}
      inputType="date"
      datePickerOptions={{ ...field.datePickerOptions, format, minDate, maxDate }}
      dateTimePickerStyleProps={{ borderColor, backgroundColor }}
    />
  )
}
