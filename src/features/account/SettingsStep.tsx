import { useNavigate } from 'react-router'
import type { FormRecord, FormValues } from '#/components/forms/fieldDescription.ts'
import { FormPage, type FormPageProps } from '#/components/forms/FormPage.tsx'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'

interface Next {
  path: string
  /** What the next step needs of this one. */
  state?: unknown
  replace?: boolean
}

interface SettingsStepProps<Values extends object> extends Omit<
  FormPageProps<Values>,
  'above' | 'buttonOuterGridClassName' | 'save' | 'result'
> {
  /** What the step is about. */
  title?: string
  text?: string
  /** Answers where to go on. What the backend refuses, it tells with `form.setFieldError`. */
  save: (values: Values, form: FormRecord<Values>) => Promise<Next | void> | Next
}

/** A step of the account's settings: a short form whose button stands at the foot of the page. */
export function SettingsStep<Values extends object = FormValues>(props: SettingsStepProps<Values>) {
  const { title, text, save, ...form } = props
  const navigate = useNavigate()
  const isShown = useIsShown()
  const proceed = async (values: Values, record: FormRecord<Values>) => {
    const next = await save(values, record)
    // A slow answer fetches nobody back who has gone elsewhere.
    if (next && isShown.current) await navigate(next.path, { state: next.state, replace: next.replace })
  }
  return (
    <FormPage
      {...form}
      save={proceed}
      above={<ShadedBox title={title} text={text} />}
      buttonOuterGridClassName="fixed-button"
    />
  )
}
