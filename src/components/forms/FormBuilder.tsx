import Grid, { type GridProps } from '@mui/material/Grid'
import type { FormEvent, ReactNode, RefObject } from 'react'
import { BoundField } from '#/components/forms/BoundField.tsx'
import type { FormRecord, FormValues } from '#/components/forms/fieldDescription.ts'
import type { FormEngine, FormEngineOptions } from '#/components/forms/formEngine.ts'
import { FormFoot, type FormFootProps } from '#/components/forms/FormFoot.tsx'
import { useFormEngine } from '#/components/forms/useFormEngine.ts'

interface BuiltFormProps extends FormEngineOptions, FormFootProps {
  formGridProps?: GridProps
  /** Stands between the fields and the submit button. */
  children?: ReactNode
  /** Holds the form beyond its page: `FormPage` keeps it for the visit. */
  engine?: FormEngine
}

/** The props that speak of the form's values, in the screen's own type. */
interface TypedProps<Values extends object> {
  initialValues?: Values
  picked?: Partial<Values>
  onSubmit?: (values: Values, form: FormRecord<Values>) => unknown
  onStateUpdate?: (form: FormRecord<Values>) => void
  customSubmitButton?: (form: FormRecord<Values>) => ReactNode
  innerRef?: RefObject<FormRecord<Values> | null>
}

export interface FormBuilderProps<Values extends object>
  extends Omit<BuiltFormProps, keyof TypedProps<Values>>, TypedProps<Values> {
  /** Another key is another form: it starts anew. */
  formKey?: string | number
}

/** A form made of field descriptions, with its rules and its submit button. */
export function FormBuilder<Values extends object = FormValues>({ formKey, ...props }: FormBuilderProps<Values>) {
  return <BuiltForm key={formKey} {...(props as unknown as BuiltFormProps)} />
}

function BuiltForm({ formGridProps, children, engine: kept, ...props }: BuiltFormProps) {
  const engine = useFormEngine(props, kept)
  const submit = async (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault()
    const form = event.currentTarget
    await engine.submitForm()
    form.querySelector<HTMLElement>('[aria-invalid="true"]')?.focus()
  }
  return (
    <form noValidate onSubmit={(event) => void submit(event)}>
      <Grid container spacing={2} {...formGridProps}>
        {props.fields.map((description) => (
          <BoundField
            key={description.name}
            description={description}
            engine={engine}
            gridSize={props.fieldOuterGridSize ?? 12}
          />
        ))}
        {children}
        <FormFoot {...props} engine={engine} />
      </Grid>
    </form>
  )
}
