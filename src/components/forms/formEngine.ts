import type { AnySchema } from 'yup'
import { errorNameOf } from '#/api/apiError.ts'
import type { FieldState, FormFieldDescription, FormRecord, FormValues } from '#/components/forms/fieldDescription.ts'
import { contentOf, jsonOf, makeFormState } from '#/components/forms/formState.ts'
import { findErrors, type RuleContext, schemaOf } from '#/components/forms/schema.ts'
import { isLeaving } from '#/store/pageHistory.ts'

/** Where a submission leads. */
export interface Way {
  path: string
  state?: unknown
  replace?: boolean
}

export interface FormEngineOptions {
  fields: FormFieldDescription[]
  /** Rules of the screen's own, in place of those of the fields. */
  formValidationSchema?: AnySchema | null
  initialValues?: FormValues
  /** The rules hold for what its user types: a value that was stored and is left alone never closes the form. */
  sparesStored?: boolean
  /** What was chosen on another page, since the form was last open: a change like a typed one. */
  picked?: FormValues
  /** When false, the rules don't hold an unchanged form back. */
  validateOnMount?: boolean
  /** Can answer with the `Way` on. */
  onSubmit?: (values: FormValues, form: FormRecord) => unknown
}

/** Nothing is saved yet where the next step lies above this one: whoever comes back finds what they have chosen. */
const hasNextStep = (answer: unknown) => {
  const way = answer as Way | undefined
  return Boolean(way?.path) && !way!.replace
}

const noValues: FormValues = {}

const pick = <Value>(record: Partial<Record<string, Value>>, isWanted: (name: string) => boolean) =>
  Object.fromEntries(Object.entries(record).filter(([name]) => isWanted(name)))

/** A form's state and rules, bound to the contract on which the fields' callbacks rely. It can outlive its page. */
export const makeFormEngine = () => {
  const state = makeFormState()
  let options: FormEngineOptions = { fields: [] }
  let judgements = 0
  /** The record as the form knows it, with what has been saved since. */
  let start = noValues
  let startContent = contentOf(start)
  /** What the user has changed and sent. Should that be refused, the record shows its former values again. */
  let sent: string[] = []
  let hasSent = false

  const isStored = (name: string, values = state.get().values) => jsonOf(values[name]) === jsonOf(start[name])

  /** The user's own values: news of the record don't touch them. */
  const isTyped = (name: string, values = state.get().values) => sent.includes(name) || !isStored(name, values)

  const changes = (values = state.get().values) => pick(values, (name) => isTyped(name, values))

  const isSpared = (name: string) => options.sparesStored && Boolean(state.get().values[name]) && isStored(name)

  const isSecret = (name: string) =>
    options.fields.some((field) => field.name === name && field.inputType === 'password')
  const withoutSecrets = (values: FormValues) => pick(values, (name) => !isSecret(name))

  /** Applies every rule: a change may mend or break another field's. A later judgement wins over an earlier one. */
  const judge = async (context?: RuleContext) => {
    const own = ++judgements
    const rules = options.formValidationSchema ?? schemaOf(options.fields)
    const errors = pick(await findErrors(rules, state.get().values, context), (name) => !isSpared(name))
    // The field looks empty to its rules: what the input says of its content goes before them.
    Object.assign(errors, state.get().unusable)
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
    void judge({ isTyping: true })
  }

  const setUnusable = (name: string, message?: string) => {
    const { [name]: _former, ...others } = state.get().unusable
    state.set({ unusable: message === undefined ? others : { ...others, [name]: message } })
    void judge({ isTyping: true })
  }

  /** A refused submission leaves the form as it was; the backend's client has told the user. */
  const submitForm = async () => {
    // What was sent may have led on already, to a page that is still on its way.
    if (state.get().isSubmitting || (hasSent && isLeaving())) return
    touch(options.fields.map(({ name }) => name))
    state.set({ isSubmitting: true, refusals: {} })
    // A rule can ask the backend: what is typed meanwhile isn't sent.
    const { values } = state.get()
    try {
      if (!(await judge())) return
      const saved = changes(values)
      sent = Object.keys(saved)
      const answer = await options.onSubmit?.(values, recordOf())
      hasSent = true
      if (hasNextStep(answer) || Object.values(state.get().refusals).some(Boolean)) return
      sent = []
      start = { ...start, ...withoutSecrets(saved) }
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
    sent = []
    state.set({ values, touched: {}, refusals: {} })
    void judge()
  }

  /** News of the record can come into an open form: what the user has typed meanwhile is the user's. */
  const follow = (record: FormValues) => {
    const { values: held, touched } = state.get()
    const values = { ...record, ...changes() }
    // A screen that stores each change reads back what the form holds: then its touched marks stay.
    const news =
      contentOf(values) === contentOf(held)
        ? undefined
        : { values, touched: pick(touched, (name) => isTyped(name)), refusals: {} }
    startFrom(record)
    return news
  }

  const takeInitialValues = (record: FormValues) => {
    const news = follow(record)
    // Whether the form differs from its record can have changed all the same.
    state.set(news ?? {})
    if (news) void judge()
  }

  /** Counts as typed, also before the form opens: what was chosen for it on another page. */
  const bring = (values: FormValues) => state.put({ values: { ...state.get().values, ...values } })

  /** Its page is being drawn. */
  const open = (first: FormEngineOptions) => {
    options = first
    if (first.picked) bring(first.picked)
    // What was refused while its user was elsewhere is still to be read.
    state.put({ ...follow(first.initialValues ?? noValues), refusals: state.get().refusals })
  }

  /** Its page has gone. Whoever returns finds all that they have typed but a password. */
  const close = () => {
    start = withoutSecrets(start)
    sent = sent.filter((name) => !isSecret(name))
    state.set({ values: withoutSecrets(state.get().values) })
  }

  const recordOf = (): FormRecord => {
    const { values, errors, touched, isJudged, isSubmitting } = state.get()
    const dirty = contentOf(values) !== startContent
    const isSpared = options.validateOnMount === false && !dirty
    return {
      values,
      errors,
      touched,
      isValid: isSpared || (isJudged && Object.values(errors).every((message) => message === undefined)),
      dirty,
      isSubmitting,
      changes: () => changes(),
      setFieldValue,
      setFieldError,
      setFieldTouched: (name, isTouched) => touch([name], isTouched),
      setSubmitting: (isRunning) => state.set({ isSubmitting: isRunning }),
      submitForm,
      resetForm: (next) => startOver(next?.values ?? options.initialValues ?? noValues),
    }
  }

  const fieldStateOf = (name: string): FieldState => {
    const form = recordOf()
    const { [name]: value } = form.values
    return { field: { name, value }, form, meta: { touched: Boolean(form.touched[name]), error: form.errors[name] } }
  }

  return {
    state,
    /** Callbacks and submissions see the newest options, and so do the rules. */
    setOptions: (next: FormEngineOptions) => {
      options = next
    },
    judge,
    touch,
    open,
    close,
    bring,
    takeInitialValues,
    startOver,
    recordOf,
    fieldStateOf,
    setFieldValue,
    setFieldError,
    setUnusable,
    submitForm,
  }
}

export type FormEngine = ReturnType<typeof makeFormEngine>
