import Box from '@mui/material/Box'
import type { ComponentType, ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation } from 'react-router'
import type { FormRecord, FormValues } from '#/components/forms/fieldDescription.ts'
import { FormBuilder, type FormBuilderProps } from '#/components/forms/FormBuilder.tsx'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import { Column } from '#/components/page/Column.tsx'
import type { HeaderProps } from '#/components/page/headerProps.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import type { PromiseRequestScreenProps } from '#/components/results/PromiseRequestScreen.tsx'
import { type ResultOptions, useResultScreen } from '#/components/results/useResultScreen.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { visitSaves } from '#/store/visits.ts'

export interface FormPageProps<Values extends object> extends Omit<FormBuilderProps<Values>, 'onSubmit'> {
  /** Of the page. */
  className?: string
  header: HeaderProps
  /** What the form starts from, where that must be read first. */
  from?: Read<unknown>
  /** Says what the fields' asterisks mean. */
  isMarked?: boolean
  above?: ReactNode
  below?: ReactNode
  /** Sends the values. What it throws leaves the form as it was. */
  save: (values: Values, form: FormRecord<Values>) => Promise<unknown>
  /** The result screen's texts, and with `next` where a success leads. Without them `save` runs behind the open form. */
  result?: ResultOptions | ((values: Values) => ResultOptions)
  /** In place of the usual result screen: `StopwatchPage`. */
  ResultPage?: ComponentType<PromiseRequestScreenProps>
}

/** A screen that is one form: header, fields, and the result screen while they are saved. */
export function FormPage<Values extends object = FormValues>(props: FormPageProps<Values>) {
  const { className, header, from, isMarked, above, below, save, result, ResultPage, ...form } = props
  const { start, show } = useResultScreen(ResultPage)
  const { key } = useLocation()
  const submit: FormBuilderProps<Values>['onSubmit'] = (values, record) => {
    const saved = save(values, record)
    const forget = () => void visitSaves.delete(key)
    visitSaves.set(key, saved)
    saved.then(forget, forget)
    if (result) start(saved, result instanceof Function ? result(values) : result)
    return saved
  }
  const content = () => (
    <>
      {above}
      {isMarked && <MandatoryLine />}
      <FormBuilder {...form} onSubmit={submit} />
      {below}
    </>
  )
  return show(
    <PageLayout className={className} header={header}>
      <Column>{from ? <Loaded from={from}>{content}</Loaded> : content()}</Column>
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
