/*
 * Draws a form field as a group of radio buttons, one for each select option. The field's value
 * decides which one is checked, and a choice goes back to the form as the change event itself.
 */
import FormControl from '@mui/material/FormControl'
import FormControlLabel from '@mui/material/FormControlLabel'
import FormLabel from '@mui/material/FormLabel'
import RadioGroup from '@mui/material/RadioGroup'
import { RoundRadio } from '#/components/controls/RoundRadio.tsx'
import type { FormFieldProps } from '#/components/forms/fieldDescription.ts'

/** A question with a few answers, all in view. */
export function RadioField({
  id,
  name,
  label,
  value,
  onChange,
  isDisabled,
  isRequired,
  inputProps,
  selectOptions = [],
}: FormFieldProps) {
  // The radios take `disabled` from the form control around them. A missing value becomes an empty
  // text, which keeps the group controlled from the start: with undefined, it would hold a choice
  // of its own.
  return (
    <FormControl component="fieldset" disabled={isDisabled} required={isRequired}>
      {label && (
        <FormLabel component="legend" sx={{ '&.Mui-focused:not(.Mui-error)': { color: 'text.secondary' } }}>
          {label}
        </FormLabel>
      )}
      <RadioGroup
        aria-label={inputProps?.['aria-label']}
        id={id}
        name={name}
        value={value ?? ''}
        onChange={(event) => onChange?.(event)}
      >
        {selectOptions.map((option) => (
          <FormControlLabel
            key={option.value}
            value={option.value}
            label={option.label}
            control={<RoundRadio id={option.id} />}
          />
        ))}
      </RadioGroup>
    </FormControl>
  )
}
