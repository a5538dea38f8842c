import Box from '@mui/material/Box'
import FormControlLabel from '@mui/material/FormControlLabel'
import MenuItem from '@mui/material/MenuItem'
import TextField from '@mui/material/TextField'
import type { Dayjs } from 'dayjs'
import { lazy, type MouseEvent, Suspense } from 'react'
import { RadioField } from '#/components/controls/RadioField.tsx'
import { SelectArrowIcon } from '#/components/controls/SelectArrowIcon.tsx'
import type { Tag } from '#/components/controls/TagChip.tsx'
import { TagListField } from '#/components/controls/TagListField.tsx'
import { ThemedSwitch } from '#/components/controls/ThemedSwitch.tsx'
import { ToggleButtonGroup } from '#/components/controls/ToggleButtonGroup.tsx'
import { PasswordField } from '#/components/password/PasswordField.tsx'
import { useTextFieldVariant } from '#/components/hooks/useTextFieldVariant.ts'
import type { FormFieldProps } from '#/components/forms/fieldDescription.ts'
import { pickerFormat } from '#/components/forms/pickerFormat.ts'
import { useComposedText } from '#/components/forms/useComposedText.ts'
import { formatDate } from '#/i18n/dates.ts'
import { loadBundle } from '#/lib/loadBundle.ts'

const PickerField = lazy(() => loadBundle(() => import('#/components/controls/PickerField.tsx')))

/** One input of any kind. All kinds share value, change, state and message. */
export function FormField(props: FormFieldProps) {
  const { inputType, value, onChange, isDisabled, isRequired, fontWeight = 'normal', color, fieldWidth } = props
  if (inputType === 'toggleButton') {
    return (
      <ToggleButtonGroup
        {...props.toggleButtonOptions!}
        value={(value as string | undefined) ?? ''}
        isDisabled={isDisabled}
        onClick={(event: MouseEvent) => onChange?.(event)}
      />
    )
  }
  return (
    <Box
      className={frameClass(props)}
      sx={{
        '& > *': { width: fieldWidth },
        // Below one another, the arrows of all fields with a choice stand in line.
        '& .MuiOutlinedInput-root > .MuiSvgIcon-root': { right: 14 },
        '& .MuiOutlinedInput-root > .MuiSelect-select': { paddingRight: '42px !important' },
        // Nor does a long label lie under them, or under another button at the end.
        '& label:not(.MuiInputLabel-shrink):has(+ * > :is(.MuiSvgIcon-root, .MuiInputAdornment-positionEnd))': {
          maxWidth: 'calc(100% - 56px)',
        },
        // A field that can't be changed only informs, and shows no arrow.
        '& .MuiInputBase-root.Mui-disabled > .MuiSvgIcon-root': { display: 'none' },
        '& label, & .MuiFormControlLabel-label': {
          fontWeight,
          ...(color && !paletteColors.includes(color) && { color }),
        },
        ...((isRequired || inputType === 'multiSelect') && { '& .MuiFormLabel-asterisk': { color: '#d32f2f' } }),
      }}
    >
      {inputOf(props)}
    </Box>
  )
}

/** Configurations name these for the input; as a label's colour they mean nothing. */
const paletteColors = ['primary', 'secondary']

/** Dates and times have classes of their own, by which screens and tests know them. */
const frameClass = ({ inputType, className }: FormFieldProps) =>
  className && (inputType === 'date' || inputType === 'time')
    ? `${className} ${className}-${inputType} ${className}-date-time`
    : className

const inputOf = (props: FormFieldProps) => {
  const { inputType, label, value, tagList = (value ?? []) as Tag[], onContainerClick, isDisabled } = props
  if (inputType === 'date' || inputType === 'time') return <DateOrTimeField {...props} />
  if (inputType === 'switch') return <SwitchField {...props} />
  if (inputType === 'radio') return <RadioField {...props} />
  if (inputType !== 'multiSelect') return <PlainField {...props} />
  if (!onContainerClick) return null
  // Other tags from outside start the field anew; until then it keeps its own.
  const key = tagList.map(({ id }) => id).join()
  return (
    <TagListField
      key={key}
      id={props.id}
      label={label}
      data={tagList}
      onClickCallback={onContainerClick}
      disabled={isDisabled}
    />
  )
}

function DateOrTimeField(props: FormFieldProps) {
  const ofDesign = useTextFieldVariant()
  const { label, value, isRequired, variant = ofDesign } = props
  const written = formatDate(value as string | Dayjs | null, pickerFormat(props))
  return (
    <Suspense fallback={<TextField label={label} value={written} required={isRequired} variant={variant} disabled />}>
      <PickerField {...props} variant={variant} />
    </Suspense>
  )
}

function SwitchField({
  label,
  labelPlacement = 'start',
  value,
  onChange,
  isDisabled,
  name,
  id,
  switchProps,
}: FormFieldProps) {
  return (
    <FormControlLabel
      label={label}
      labelPlacement={labelPlacement}
      sx={{ width: '100%', justifyContent: 'space-between', margin: 0, gap: '1rem', minHeight: 44 }}
      control={
        <ThemedSwitch
          id={id}
          name={name}
          disabled={isDisabled}
          onChange={(event) => onChange?.(event)}
          {...switchProps}
          checked={(value as boolean | null | undefined) ?? switchProps?.checked ?? false}
        />
      }
    />
  )
}

/** Props for other kinds of input, or for the frame around them: they are no attributes of a text field. */
const notForText = new Set([
  'onUnusable',
  'datePickerOptions',
  'timePickerOptions',
  'switchProps',
  'toggleButtonOptions',
  'tagList',
  'onContainerClick',
  'labelPlacement',
  'dateTimePickerStyleProps',
  'fontWeight',
  'color',
  'fieldWidth',
  'className',
])

function PlainField(props: FormFieldProps) {
  const ofDesign = useTextFieldVariant()
  const { inputType, value, onChange, isDisabled, isRequired, isSelect, selectOptions, isMultiline, ...others } = props
  const { InputProps, inputProps, SelectProps, onFillInFocus, variant = ofDesign, ...kept } = others
  const rest = Object.fromEntries(Object.entries(kept).filter(([name]) => !notForText.has(name)))
  const Option = SelectProps?.native ? 'option' : MenuItem
  const Field = inputType === 'password' ? PasswordField : TextField
  const text = useComposedText(value ?? '', (event) => onChange?.(event))
  return (
    <Field
      {...rest}
      type={inputType}
      variant={variant}
      select={isSelect}
      multiline={isMultiline}
      {...text}
      disabled={isDisabled}
      required={isRequired}
      {...(inputType === 'fillIn' && onFillInFocus && { onFocus: () => onFillInFocus() })}
      slotProps={{
        input: InputProps,
        htmlInput: inputProps,
        select: { IconComponent: SelectArrowIcon, ...SelectProps },
      }}
    >
      {/* Without it the list would show its first entry as if it had been chosen. */}
      {isSelect && SelectProps?.native && <option value="" hidden aria-hidden />}
      {isSelect &&
        selectOptions?.map((option) => (
          <Option key={option.value} value={option.value}>
            {option.label}
          </Option>
        ))}
    </Field>
  )
}
