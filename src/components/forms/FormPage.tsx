import Box from '@mui/material/Box'
import { type ComponentType, type ReactNode, useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import type { FormRecord, FormValues } from '#/components/forms/fieldDescription.ts'
import { FormBuilder, type FormBuilderProps } from '#/components/forms/FormBuilder.tsx'
import type { Way } from '#/components/forms/formEngine.ts'
import { type Sending, useIsSending, useVisitForm } from '#/components/forms/visitForm.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import { Column } from '#/components/page/Column.tsx'
import type { HeaderProps } from '#/components/page/headerProps.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import type { PromiseRequestScreenProps } from '#/components/results/PromiseRequestScreen.tsx'
import { type ResultOptions, useResultScreen } from '#/components/results/useResultScreen.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'

export interface FormPageProps<Values extends object> extends Omit<FormBuilderProps<Values>, 'onSubmit' | 'engine'> {
  /** Of the page. */
  className?: string
  header: HeaderProps
  /** Names the stored record that the form changes: what is sent here ends what older visits hold of it. */
  recordKey?: string
  /** What the form starts from, where that must be read first. */
  from?: Read<unknown>
  /** Says what the fields' asterisks mean. */
  isMarked?: boolean
  above?: ReactNode
  below?: ReactNode
  /** Sends the values, and answers where to go on. What it throws leaves the form as it was. */
  save: (values: Values, form: FormRecord<Values>) => Promise<Way | void>
  /** The result screen's texts, and with `next` where a success leads. Without them `save` runs behind the open form. */
  result?: ResultOptions | ((values: Values) => ResultOptions)
  /** The same for a result that only shows once `save` has ended behind the form. */
  confirmation?: ResultOptions
  /** In place of the usual result screen: `StopwatchPage`. */
  ResultPage?: ComponentType<PromiseRequestScreenProps>
}

/** A screen that is one form: header, fields, and the result screen while they are saved. It stays as it is for a visit. */
export function FormPage<Values extends object = FormValues>(props: FormPageProps<Values>) {
  return <VisitedForm key={useLocation().key} {...props} />
}

function VisitedForm<Values extends object>(props: FormPageProps<Values>) {
  const { className, header, recordKey, from, picked, isMarked, above, below, ...others } = props
  const { save, result, confirmation, ResultPage, ...form } = others
  const visit = useVisitForm(recordKey)
  const { state: handed } = useLocation()
  const [isPickNew] = useState(() => visit.isNew(handed))
  useEffect(() => visit.take(handed), [visit, handed])
  const isSubmitting = useIsSending()
  const { start, show } = useResultScreen(ResultPage)
  const isShown = useIsShown()
  const navigate = useNavigate()

  const follow = async ({ saved, result: shown }: Sending) => {
    const next = await saved
    if (!isShown.current) return
    if (next) await navigate(next.path, next)
    else if (shown) start(saved, shown)
  }
  // Whoever returns while the form is being sent finds it closed, and goes on as if they had stayed.
  const [sent] = useState(visit.sending)
  const [isClosed, setClosed] = useState(Boolean(sent))
  useOnce(() => {
    const open = () => setClosed(false)
    if (sent) follow(sent).then(open, open)
  })

  const submit: FormBuilderProps<Values>['onSubmit'] = (values, record) => {
    const saved = save(values, record)
    const shown = result instanceof Function ? result(values) : result
    const sending = { saved, result: shown ?? confirmation }
    visit.send(sending)
    if (shown) start(saved, shown)
    else follow(sending).catch(() => undefined)
    return saved
  }
  const isBusy = isClosed || (confirmation && isSubmitting)
  const content = () => (
    <>
      {above}
      {isMarked && <MandatoryLine />}
      <FormBuilder {...form} picked={isPickNew ? picked : undefined} engine={visit.engine} onSubmit={submit} />
      {below}
    </>
  )
  return show(
    <PageLayout className={className} header={header}>
      {isBusy && <LoadingIndicator />}
      <Column inert={isClosed} sx={{ opacity: isBusy ? 0.3 : 1 }}>
        {from ? <Loaded from={from}>{content}</Loaded> : content()}
      </Column>
    </PageLayout>,
  )
}

export function MandatoryLine({ text }: { text?: string }) {
  const { t } = useTranslation('common')
  return (
    <AppTypography variant="body2" component="p" sx={{ color: 'error.dark' }}>
      {text ?? t('mandatory')}
      <Box component="span" aria-hidden>
        {' *'}
      </Box>
    </AppTypography>
  )
}
