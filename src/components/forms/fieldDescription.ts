import type { OutlinedInputProps } from '@mui/material/OutlinedInput'
import type { SelectProps } from '@mui/material/Select'
import type { TextFieldProps } from '@mui/material/TextField'
import type { ConfigType } from 'dayjs'
import type { FocusEvent, InputHTMLAttributes, ReactNode } from 'react'
import type { Tag } from '#/components/controls/TagChip.tsx'
import type { ThemedSwitchProps } from '#/components/controls/ThemedSwitch.tsx'
import type { ToggleButtonGroupProps } from '#/components/controls/ToggleButtonGroup.tsx'

export type FormValues = Record<string, unknown>

/** A form as its callbacks see it. */
export interface FormRecord<Values extends object = FormValues> {
  values: Values
  /** The message of each field that breaks a rule, touched or not. */
  errors: Partial<Record<string, string>>
  touched: Partial<Record<string, boolean>>
  isValid: boolean
  dirty: boolean
  isSubmitting: boolean
  /** What its user has changed and not saved yet. */
  changes: () => Partial<Values>
  setFieldValue: (name: string, value: unknown) => void
  /** Shows what the backend has refused. The message stays until the field changes or the form is sent again. */
  setFieldError: (name: string, message?: string) => void
  setFieldTouched: (name: string, isTouched?: boolean) => void
  setSubmitting: (isSubmitting: boolean) => void
  submitForm: () => Promise<void>
  resetForm: (next?: { values: Values }) => void
}

/** One field as its callbacks see it, with its form: the change that they tell of is in. */
export interface FieldState {
  field: { name: string; value: unknown }
  form: FormRecord
  meta: { touched: boolean; error?: string }
}

interface Validation {
  /** A method of the validation library, with its arguments. */
  type: string
  params?: unknown[]
}

/** What a configuration says of a date or time, and whatever else the picker knows. */
interface PickerOptions {
  format?: string
  minDate?: ConfigType
  maxDate?: ConfigType
  ampm?: boolean
  [option: string]: unknown
}

/** The input of a field. Everything here may come with a field's description, and wins over what the form gives. */
export interface FormFieldProps extends Omit<
  TextFieldProps,
  'variant' | 'onChange' | 'onBlur' | 'value' | 'slotProps' | 'color'
> {
  /** The kind of input; a text field takes it as its type. */
  inputType?: string
  value?: unknown
  /** Gets the event, or what a picker reports and its text. */
  onChange?: (valueOrEvent: unknown, extra?: unknown) => void
  onBlur?: (event: FocusEvent<HTMLInputElement>) => void
  /** Hears the message of content that can be no value, such as half a date, and nothing once that is gone. */
  onUnusable?: (message?: string) => void
  isDisabled?: boolean
  isRequired?: boolean
  /** Left out, the tenant's design decides. */
  variant?: 'standard' | 'outlined'
  isSelect?: boolean
  /** The answers of a select or a radio group. */
  selectOptions?: { value: string | number; label: string; id?: string }[]
  isMultiline?: boolean
  InputProps?: Partial<OutlinedInputProps>
  inputProps?: InputHTMLAttributes<HTMLInputElement>
  SelectProps?: Partial<SelectProps>
  datePickerOptions?: PickerOptions
  timePickerOptions?: PickerOptions
  /** The frame of a date or time. */
  dateTimePickerStyleProps?: { borderColor?: string; backgroundColor?: string }
  switchProps?: ThemedSwitchProps
  labelPlacement?: 'start' | 'end' | 'top' | 'bottom'
  toggleButtonOptions?: Pick<ToggleButtonGroupProps, 'buttonList' | 'cssProps'>
  /** Left out, the field's own value. */
  tagList?: Tag[]
  /** Opens the picker of a tag list, or takes the list from which a tag has been removed. */
  onContainerClick?: (tags: Tag[], isRemoval?: boolean) => void
  /** Opens the page on which the field is filled in. */
  onFillInFocus?: () => void
  fontWeight?: string | number
  /** The label's colour. */
  color?: string
  fieldWidth?: string
}

/** One field of a form. Much of it comes as plain data from a tenant's configuration; functions are the screen's. */
export interface FormFieldDescription extends FormFieldProps {
  name: string
  label?: string
  validationType?: string
  validations?: Validation[]
  /** Twelfths of the form's width. */
  fieldGridSize?: number
  onGridClick?: () => void
  onChangeCallback?: (valueOrEvent: unknown, state: FieldState, extra?: unknown) => void
  onBlurCallback?: (event: FocusEvent<HTMLInputElement>, state: FieldState) => void
  /** Repeats `onChangeCallback` after every change in the form. */
  isChanged?: boolean
  /** Writes the value where the input shows it otherwise than the form holds it. */
  textOf?: (value: unknown) => string
  /** Drawn above the input, from its present value. */
  subtitle?: (value: unknown) => ReactNode
  customLabel?: (value: unknown) => ReactNode
  fieldChildren?: ReactNode
}
