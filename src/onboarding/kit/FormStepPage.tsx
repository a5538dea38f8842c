import { type ReactNode, useState } from 'react'
import type { FormRecord } from '#/components/forms/fieldDescription.ts'
import { FormBuilder, type FormBuilderProps } from '#/components/forms/FormBuilder.tsx'
import { StepPage, type StepPageProps } from '#/onboarding/kit/StepPage.tsx'

interface FormStepPageProps<Values extends object> extends Omit<StepPageProps, 'onNext' | 'isDisabled' | 'children'> {
  form: Pick<FormBuilderProps<Values>, 'fields' | 'formValidationSchema' | 'initialValues' | 'onStateUpdate'>
  /** Gets the values once they are right, and signed where the page has a sheet. */
  onSubmit: (values: Values) => void
  /** Stands above the form. */
  children?: ReactNode
}

/** A page of the onboarding whose questions come from the tenant's configuration; its footer sends the form. */
export function FormStepPage<Values extends object>({ form, onSubmit, children, ...page }: FormStepPageProps<Values>) {
  const [record, setRecord] = useState<FormRecord<Values>>()
  const follow = (next: FormRecord<Values>) => {
    setRecord(next)
    form.onStateUpdate?.(next)
  }
  return (
    <StepPage {...page} isDisabled={!record?.isValid} onNext={() => void record?.submitForm()}>
      {children}
      <FormBuilder {...form} onStateUpdate={follow} onSubmit={onSubmit} />
    </StepPage>
  )
}
