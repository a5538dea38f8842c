import type { FormValues } from '#/components/forms/fieldDescription.ts'
import { FormPage, type FormPageProps } from '#/components/forms/FormPage.tsx'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'

interface SettingsStepProps<Values extends object> extends Omit<
  FormPageProps<Values>,
  'above' | 'buttonOuterGridClassName'
> {
  /** What the step is about. */
  title?: string
  text?: string
}

/**
 * A step of the account's settings: a short form whose button stands at the foot of the page. What the backend refuses,
 * `save` tells with `form.setFieldError`.
 */
export function SettingsStep<Values extends object = FormValues>({ title, text, ...form }: SettingsStepProps<Values>) {
  return <FormPage {...form} above={<ShadedBox title={title} text={text} />} buttonOuterGridClassName="fixed-button" />
}
