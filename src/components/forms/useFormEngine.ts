import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { FormValues } from '#/components/forms/fieldDescription.ts'
import { type FormEngine, type FormEngineOptions, makeFormEngine } from '#/components/forms/formEngine.ts'
import { contentOf } from '#/components/forms/formState.ts'

const noValues: FormValues = {}

/** The engine of a form on show: a new one, or the one that its page keeps for the visit. */
export const useFormEngine = (options: FormEngineOptions, kept?: FormEngine) => {
  const { fields, formValidationSchema, initialValues = noValues } = options

  const [engine] = useState(() => {
    const opened = kept ?? makeFormEngine()
    opened.open(options)
    return opened
  })
  useEffect(() => engine.setOptions(options))
  useEffect(() => engine.close, [engine])

  const rules = JSON.stringify(
    fields.map(({ name, validationType, validations, textOf }) => [
      name,
      validationType,
      validations,
      // A text is judged as it shows, which can change without its value.
      textOf?.(engine.state.get().values[name]),
    ]),
  )
  // The messages are in the language of the last judgement.
  const { t } = useTranslation('validation')
  useEffect(() => void engine.judge(), [engine, rules, formValidationSchema, t])

  const takeInitialValues = useEffectEvent(() => engine.takeInitialValues(initialValues))
  const initialContent = contentOf(initialValues)
  useEffect(() => takeInitialValues(), [initialContent])

  return engine
}
