import Button, { type ButtonProps } from '@mui/material/Button'
import Grid from '@mui/material/Grid'
import { type ReactNode, type RefObject, useEffect, useEffectEvent, useSyncExternalStore } from 'react'
import type { FormRecord } from '#/components/forms/fieldDescription.ts'
import type { FormEngine } from '#/components/forms/formEngine.ts'
import { useFocusReturn } from '#/components/hooks/useFocusReturn.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'

export interface FormFootProps {
  /** Twelfths of the width, for fields that don't name their own and for the submit button. */
  fieldOuterGridSize?: number
  /** Shown below the fields while the form is valid. */
  formCompletionMessage?: string
  submitButton?: Omit<ButtonProps, 'children'> & { buttonText: string; buttonIconColor?: string }
  buttonOuterGridClassName?: string
  showSubmitButton?: boolean
  customSubmitButton?: (form: FormRecord) => ReactNode
  onStateUpdate?: (form: FormRecord) => void
  /** Holds the form's present record. */
  innerRef?: RefObject<FormRecord | null>
  /** Only a changed form can be sent. */
  isDirty?: boolean
  onFormFieldRender?: () => void
}

/** What follows the whole form: its message, its buttons and its observers. The fields above don't. */
export function FormFoot({ engine, ...props }: FormFootProps & { engine: FormEngine }) {
  const { fieldOuterGridSize: size = 12, formCompletionMessage, customSubmitButton } = props
  useSyncExternalStore(engine.state.subscribe, engine.state.get)
  const form = engine.recordOf()
  useReport(form, props)
  return (
    <>
      {formCompletionMessage && form.isValid && (
        <Grid size={size}>
          <AppTypography variant="subtitle2" align="center" component="output" sx={{ display: 'block' }}>
            {formCompletionMessage}
          </AppTypography>
        </Grid>
      )}
      {props.submitButton && props.showSubmitButton !== false && <SubmitCell {...props} form={form} />}
      {customSubmitButton && <Grid size={size}>{customSubmitButton(form)}</Grid>}
    </>
  )
}

function SubmitCell({ form, ...props }: FormFootProps & { form: FormRecord }) {
  const { submitButton, isDirty = true, buttonOuterGridClassName, fieldOuterGridSize = 12, onFormFieldRender } = props
  const { buttonText, buttonIconColor, ...buttonProps } = submitButton!
  const keepFocus = useFocusReturn(form.isSubmitting)
  useEffect(() => onFormFieldRender?.())
  const button = (
    <Button
      variant="contained"
      size="large"
      onClick={keepFocus}
      sx={buttonIconColor ? { '& .MuiButton-icon': { color: buttonIconColor } } : undefined}
      {...buttonProps}
      type="submit"
      loading={form.isSubmitting}
      disabled={(isDirty && !form.dirty) || !form.isValid}
    >
      {buttonText}
    </Button>
  )
  return buttonOuterGridClassName ? (
    <div className={buttonOuterGridClassName} style={{ width: '100%' }}>
      {button}
    </div>
  ) : (
    <Grid size={fieldOuterGridSize}>{button}</Grid>
  )
}

/** Tells the screen of each change, and of none that isn't one: it may store the values and draw the form again. */
const useReport = (form: FormRecord, { onStateUpdate, innerRef }: FormFootProps) => {
  const report = useEffectEvent(() => {
    if (innerRef) innerRef.current = form
    onStateUpdate?.(form)
  })
  const content = JSON.stringify([form.values, form.errors, form.touched, form.isValid, form.dirty, form.isSubmitting])
  useEffect(() => report(), [content])
}
