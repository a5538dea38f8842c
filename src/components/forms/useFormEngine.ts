import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { AnySchema } from 'yup'
import { errorNameOf } from '#/api/apiError.ts'
import type { FieldState, FormFieldDescription, FormRecord, FormValues } from '#/components/forms/fieldDescription.ts'
import { makeFormState } from '#/components/forms/formState.ts'
import { findErrors, schemaOf } from '#/components/forms/schema.ts'

export interface FormEngineOptions {
  fields: FormFieldDescription[]
  /** Rules of the screen's own, in place of those of the fields. */
  formValidationSchema?: AnySchema | null
  initialValues?: FormValues
  /** Lies over the initial values as if the user had just typed it: what a picker hands back, or an earlier visit left. */
  draft?: FormValues
  /** When false, the rules don't hold an unchanged form back. */
  validateOnMount?: boolean
  onSubmit?: (values: FormValues, form: FormRecord) => unknown
}

const noValues: FormValues = {}

/** The same text for the same values, whatever their order. */
const contentOf = (values: FormValues) =>
  JSON.stringify(
    Object.entries(values)
      .filter(([, value]) => value !== undefined)
      .sort(([one], [other]) => (one < other ? -1 : 1)),
  )

/** A form's state and rules, bound to the contract on which the fields' callbacks rely. */
export const useFormEngine = (options: FormEngineOptions) => {
  const { fields, formValidationSchema, initialValues = noValues, draft } = options
  const latest = useRef(options)

  const [engine] = useState(() => {
    const state = makeFormState({ ...initialValues, ...draft })
    let judgements = 0
    let start = initialValues
    let startContent = contentOf(start)
    /** What the fields held before the user changed them, or when they were last saved. */
    let before = state.get().values
    /** What the user has changed and sent. Should that be refused, the record shows its former values again. */
    let sent: string[] = []

    const differsFrom = (record: FormValues, name: string) =>
      JSON.stringify(state.get().values[name]) !== JSON.stringify(record[name])

    /** The user's own values: news of the record don't touch them. */
    const isTyped = (name: string) => sent.includes(name) || differsFrom(before, name)

    const changes = () =>
      Object.fromEntries(
        Object.entries(state.get().values).filter(([name]) => sent.includes(name) || differsFrom(start, name)),
      )

    /** Applies every rule: a change may mend or break another field's. A later judgement wins over an earlier one. */
    const judge = async () => {
      const own = ++judgements
      const errors = await findErrors(
        latest.current.formValidationSchema ?? schemaOf(latest.current.fields),
        state.get().values,
      )
      // The field looks empty to its rules: what the input says of its content goes before them.
      for (const [name, message] of Object.entries(state.get().unusable)) errors[name] = message || (errors[name] ?? '')
      if (own === judgements) state.set({ errors, isJudged: true })
      return Object.keys(errors).length === 0
    }

    const touch = (names: string[], isTouched = true) =>
      state.set({ touched: { ...state.get().touched, ...Object.fromEntries(names.map((name) => [name, isTouched])) } })

    const setFieldError = (name: string, message?: string) =>
      state.set({ refusals: { ...state.get().refusals, [name]: message } })

    const setFieldValue = (name: string, value: unknown) => {
      state.set({ values: { ...state.get().values, [name]: value } })
      setFieldError(name)
      void judge()
    }

    const setUnusable = (name: string, message?: string) => {
      const { [name]: _former, ...others } = state.get().unusable
      state.set({ unusable: message === undefined ? others : { ...others, [name]: message } })
      void judge()
    }

    /** A refused submission leaves the form as it was; the backend's client has told the user. */
    const submitForm = async () => {
      if (state.get().isSubmitting) return
      touch(latest.current.fields.map(({ name }) => name))
      state.set({ isSubmitting: true, refusals: {} })
      // A rule can ask the backend: what is typed meanwhile isn't sent.
      const { values } = state.get()
      try {
        if (!(await judge())) return
        sent = Object.keys(values).filter((name) => isTyped(name) || differsFrom(start, name))
        await latest.current.onSubmit?.(values, recordOf())
        sent = []
        start = before = values
      } catch (error) {
        // The error itself can hold what was sent, passwords included.
        console.error('Sending the form failed:', errorNameOf(error) ?? (error as Partial<Error> | undefined)?.name)
      } finally {
        state.set({ isSubmitting: false })
      }
    }

    const startFrom = (values: FormValues) => {
      start = values
      startContent = contentOf(values)
    }

    const startOver = (values: FormValues) => {
      startFrom(values)
      before = values
      sent = []
      state.set({ values, touched: {}, refusals: {} })
      void judge()
    }

    /** News of the record can come into an open form: what the user has typed meanwhile is the user's. */
    const takeInitialValues = (values: FormValues, draft?: FormValues) => {
      const { values: held, touched } = state.get()
      const typedOf = <Value>(record: Partial<Record<string, Value>>) =>
        Object.fromEntries(Object.entries(record).filter(([name]) => isTyped(name)))
      const next = { ...values, ...draft, ...typedOf(held) }
      // A screen that stores each change reads back what the form holds: then its touched marks stay.
      const isSame = contentOf(next) === contentOf(held)
      const news = isSame ? {} : { values: next, touched: typedOf(touched), refusals: {} }
      startFrom(values)
      before = { ...values, ...draft }
      state.set(news)
      if (!isSame) void judge()
    }

    const recordOf = (): FormRecord => {
      const { values, errors, touched, isJudged, isSubmitting } = state.get()
      const dirty = contentOf(values) !== startContent
      const isSpared = latest.current.validateOnMount === false && !dirty
      return {
        values,
        errors,
        touched,
        isValid: isSpared || (isJudged && Object.values(errors).every((message) => message === undefined)),
        dirty,
        isSubmitting,
        changes,
        setFieldValue,
        setFieldError,
        setFieldTouched: (name, isTouched) => touch([name], isTouched),
        setSubmitting: (isRunning) => state.set({ isSubmitting: isRunning }),
        submitForm,
        resetForm: (next) => startOver(next?.values ?? latest.current.initialValues ?? noValues),
      }
    }

    const fieldStateOf = (name: string): FieldState => {
      const form = recordOf()
      const { [name]: value } = form.values
      return { field: { name, value }, form, meta: { touched: Boolean(form.touched[name]), error: form.errors[name] } }
    }

    return {
      state,
      judge,
      touch,
      takeInitialValues,
      recordOf,
      fieldStateOf,
      setFieldValue,
      setUnusable,
      submitForm,
    }
  })

  // Callbacks and submissions see the newest options, and so do the rules.
  useEffect(() => {
    latest.current = options
  })
  const rules = JSON.stringify(
    fields.map(({ name, validationType, validations }) => [name, validationType, validations]),
  )
  // The messages are in the language of the last judgement.
  const { t } = useTranslation('validation')
  useEffect(() => void engine.judge(), [engine, rules, formValidationSchema, t])

  const takeInitialValues = useEffectEvent(() => engine.takeInitialValues(initialValues, draft))
  const initialContent = contentOf(initialValues) + contentOf(draft ?? noValues)
  useEffect(() => takeInitialValues(), [initialContent])

  return engine
}

export type FormEngine = ReturnType<typeof useFormEngine>
