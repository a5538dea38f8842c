import Box from '@mui/material/Box'
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { FormFieldDescription, FormRecord } from '#/components/forms/fieldDescription.ts'
import { mergeFieldOverrides, translateFieldDescriptions } from '#/components/forms/fields.ts'
import { FormBuilder, type FormBuilderProps } from '#/components/forms/FormBuilder.tsx'
import type { FeatureName } from '#/lib/records/featureConfig.ts'
import { heading } from '#/onboarding/kit/blocks.tsx'
import { StepPage, type StepPageProps } from '#/onboarding/kit/StepPage.tsx'
import { stepTexts, StepTextsProvider } from '#/onboarding/kit/texts.tsx'
import { useFeatureConfig } from '#/store/featureConfig.ts'

interface FormStepPageProps<Values extends object> extends Omit<StepPageProps, 'onNext' | 'children'> {
  /** Where the page's texts lie: `.header` and `.buttonText` are its title and button, unless others are given. */
  keys?: string
  form: Pick<FormBuilderProps<Values>, 'fields' | 'formValidationSchema' | 'initialValues' | 'onStateUpdate'>
  /** Gets the values once they are right, and signed where the page has a sheet. */
  onSubmit: (values: Values) => void
  /** Stands above the form. */
  children?: ReactNode
}

/** A page of the onboarding whose questions come from the tenant's configuration; its footer sends the form. */
export function FormStepPage<Values extends object>(props: FormStepPageProps<Values>) {
  const { keys, form, onSubmit, children, ...page } = props
  const { t } = useTranslation(page.ns)
  const [record, setRecord] = useState<FormRecord<Values>>()
  // What another phone sends meanwhile must not take the place of what is typed here.
  const [initialValues] = useState(form.initialValues)
  const follow = (next: FormRecord<Values>) => {
    setRecord(next)
    form.onStateUpdate?.(next)
  }
  return (
    <StepTextsProvider value={stepTexts(t, keys)}>
      <StepPage
        {...(keys && { title: t(`${keys}.header`), buttonText: t(`${keys}.buttonText`) })}
        {...page}
        isDisabled={props.isDisabled || !record?.isValid}
        onNext={() => void record?.submitForm()}
      >
        {children}
        <FormBuilder
          {...form}
          initialValues={initialValues}
          onStateUpdate={follow}
          onSubmit={(values) => onSubmit(values)}
        />
      </StepPage>
    </StepTextsProvider>
  )
}

/** The fields that the tenant's configuration lists, with what only the page knows of them. */
export const useConfiguredFields = (
  ns: string[],
  name: FeatureName,
  overrides: Parameters<typeof mergeFieldOverrides>[1],
) => {
  const { t } = useTranslation(ns)
  const { formInputFields = [] } = useFeatureConfig<{ formInputFields: FormFieldDescription[] }>(name)
  return translateFieldDescriptions(mergeFieldOverrides(formInputFields, overrides), t)
}

/** Stands above a field and what follows it. */
export const fieldHeading = (text: string) => <Box sx={{ margin: '0.25rem 0 0.75rem' }}>{heading(text)}</Box>
