import Button, { type ButtonProps } from '@mui/material/Button'
import Grid, { type GridProps } from '@mui/material/Grid'
import { type FormEvent, type ReactNode, useEffect, useEffectEvent, useSyncExternalStore } from 'react'
import { useFormState, useWatch } from 'react-hook-form'
import { BoundField } from '#/components/forms/BoundField.tsx'
import type { FormRecord } from '#/components/forms/fieldDescription.ts'
import { type FormEngine, type FormEngineOptions, useFormEngine } from '#/components/forms/useFormEngine.ts'
import { useComponentsVersion } from '#/components/hooks/useComponentsVersion.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { getTextFieldVariant } from '#/lib/componentsVersion.ts'

interface FormBuilderProps extends FormEngineOptions {
  /** Another key is another form: it starts anew. */
  formKey?: string | number
  /** Twelfths of the width, for fields that don't name their own and for the submit button. */
  fieldOuterGridSize?: number
  /** Shown below the fields while the form is valid. */
  formCompletionMessage?: string
  submitButton?: Omit<ButtonProps, 'children'> & { buttonText: string; buttonIconColor?: string }
  formGridProps?: GridProps
  buttonOuterGridClassName?: string
  showSubmitButton?: boolean
  customSubmitButton?: (form: FormRecord) => ReactNode
  onStateUpdate?: (form: FormRecord) => void
  /** Only a changed form can be sent. */
  isDirty?: boolean
  children?: ReactNode
}

/** A form made of field descriptions, with its rules and its submit button. */
export function FormBuilder({ formKey, ...props }: FormBuilderProps) {
  return <BuiltForm key={formKey} {...props} />
}

function BuiltForm(props: Omit<FormBuilderProps, 'formKey'>) {
  const { fields, fieldOuterGridSize = 12, formGridProps, formCompletionMessage, children } = props
  const { showSubmitButton = true, customSubmitButton, onStateUpdate } = props
  const [version] = useComponentsVersion(1)
  const engine = useFormEngine(props)
  const submit = (event: FormEvent) => {
    event.preventDefault()
    void engine.submitForm()
  }
  return (
    <form noValidate onSubmit={submit}>
      <Grid container spacing={2} {...formGridProps}>
        {fields.map((description) => (
          <BoundField
            key={description.name}
            description={description}
            engine={engine}
            gridSize={fieldOuterGridSize}
            variant={getTextFieldVariant(version)}
          />
        ))}
        {children}
        {formCompletionMessage && (
          <FormObserver engine={engine}>
            {({ isValid }) => (
              <Grid size={fieldOuterGridSize}>
                {isValid && (
                  <AppTypography variant="subtitle2" align="center">
                    {formCompletionMessage}
                  </AppTypography>
                )}
              </Grid>
            )}
          </FormObserver>
        )}
        {showSubmitButton && props.submitButton && (
          <FormObserver engine={engine}>{(form) => <SubmitCell {...props} form={form} />}</FormObserver>
        )}
        {onStateUpdate && (
          <FormObserver engine={engine}>{(form) => <Report form={form} to={onStateUpdate} />}</FormObserver>
        )}
        {customSubmitButton && (
          <FormObserver engine={engine}>
            {(form) => <Grid size={fieldOuterGridSize}>{customSubmitButton(form)}</Grid>}
          </FormObserver>
        )}
      </Grid>
    </form>
  )
}

/** Draws what follows the whole form; the fields don't. */
function FormObserver({ engine, children }: { engine: FormEngine; children: (form: FormRecord) => ReactNode }) {
  const { control, marks, recordOf } = engine
  useWatch({ control })
  useSyncExternalStore(marks.subscribe, marks.get)
  const { isDirty } = useFormState({ control })
  return children({ ...recordOf(), dirty: isDirty })
}

function SubmitCell({
  form,
  submitButton,
  isDirty = true,
  ...props
}: Omit<FormBuilderProps, 'formKey'> & { form: FormRecord }) {
  const { buttonText, buttonIconColor, ...buttonProps } = submitButton!
  const button = (
    <Button
      variant="contained"
      color="primary"
      size="large"
      sx={buttonIconColor ? { '& path': { stroke: buttonIconColor } } : undefined}
      {...buttonProps}
      type="submit"
      disabled={(isDirty && !form.dirty) || !form.isValid || form.isSubmitting}
    >
      {buttonText}
    </Button>
  )
  const className = props.buttonOuterGridClassName
  return className ? (
    <div className={className}>{button}</div>
  ) : (
    <Grid size={props.fieldOuterGridSize ?? 12}>{button}</Grid>
  )
}

function Report({ form, to }: { form: FormRecord; to: (form: FormRecord) => void }) {
  const report = useEffectEvent(() => to(form))
  const content = JSON.stringify([form.values, form.errors, form.touched, form.isValid, form.dirty, form.isSubmitting])
  useEffect(() => report(), [content])
  return null
}
