import type { FormRecord, FormValues } from '#/components/forms/fieldDescription.ts'
import { FormPage, type FormPageProps } from '#/components/forms/FormPage.tsx'
import type { Way } from '#/components/forms/formEngine.ts'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'

interface SettingsStepProps<Values extends object> extends Omit<
  FormPageProps<Values>,
  'above' | 'buttonOuterGridClassName' | 'save' | 'result'
> {
  /** What the step is about. */
  title?: string
  text?: string
  /** Answers where to go on. What the backend refuses, it tells with `form.setFieldError`. */
  save: (values: Values, form: FormRecord<Values>) => Promise<Way | void> | Way
}

/** A step of the account's settings: a short form whose button stands at the foot of the page. */
export function SettingsStep<Values extends object = FormValues>(props: SettingsStepProps<Values>) {
  const { title, text, save, ...form } = props
  return (
    <FormPage
      {...form}
      save={async (values, record) => save(values, record)}
      above={<ShadedBox title={title} text={text} />}
      buttonOuterGridClassName="fixed-button"
    />
  )
}
