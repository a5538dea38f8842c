import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react'
import { useForm } from 'react-hook-form'
import type { AnySchema } from 'yup'
import type { FieldState, FormFieldDescription, FormRecord, FormValues } from '#/components/forms/fieldDescription.ts'
import { makeFormMarks } from '#/components/forms/formMarks.ts'
import { findErrors, schemaOf } from '#/components/forms/schema.ts'

export interface FormEngineOptions {
  fields: FormFieldDescription[]
  /** Rules of the screen's own, in place of those of the fields. */
  formValidationSchema?: AnySchema | null
  initialValues?: FormValues
  onSubmit?: (values: FormValues, form: FormRecord) => unknown
}

const noValues: FormValues = {}

const contentOf = (value: unknown) => JSON.stringify(value)

/** A form's values, rules and marks, bound to the contract on which the fields' callbacks rely. */
export const useFormEngine = (options: FormEngineOptions) => {
  const { fields, formValidationSchema, initialValues = noValues } = options
  const { control, getValues, setValue, reset, formState } = useForm<FormValues>({ defaultValues: initialValues })
  const [marks] = useState(makeFormMarks)
  const latest = useRef(options)
  const judgement = useRef(0)

  const engine = useMemo(() => {
    /** Applies every rule: a change may mend or break another field's. A later judgement wins over an earlier one. */
    const judge = async () => {
      const { formValidationSchema: given, fields: present } = latest.current
      const own = ++judgement.current
      const errors = await findErrors(given ?? schemaOf(present), getValues())
      if (own === judgement.current) marks.set({ errors, isJudged: true })
      return Object.keys(errors).length === 0
    }

    const touch = (names: string[], isTouched = true) =>
      marks.set({ touched: { ...marks.get().touched, ...Object.fromEntries(names.map((name) => [name, isTouched])) } })

    const setFieldValue = (name: string, value: unknown) => {
      setValue(name, value, { shouldDirty: true })
      void judge()
    }

    const submitForm = async () => {
      touch(latest.current.fields.map(({ name }) => name))
      if (!(await judge())) return
      marks.set({ isSubmitting: true })
      try {
        await latest.current.onSubmit?.({ ...getValues() }, recordOf())
      } finally {
        marks.set({ isSubmitting: false })
      }
    }

    const startOver = (values: FormValues) => {
      reset(values)
      marks.set({ touched: {} })
      void judge()
    }

    const recordOf = (): FormRecord => {
      const { errors, touched, isJudged, isSubmitting } = marks.get()
      return {
        values: { ...getValues() },
        errors,
        touched,
        isValid: isJudged && Object.keys(errors).length === 0,
        dirty: control._formState.isDirty,
        isSubmitting,
        setFieldValue,
        setFieldError: (name, message) => marks.set({ errors: { ...marks.get().errors, [name]: message } }),
        setFieldTouched: (name, isTouched) => touch([name], isTouched),
        setSubmitting: (isRunning) => marks.set({ isSubmitting: isRunning }),
        submitForm,
        resetForm: () => startOver(latest.current.initialValues ?? noValues),
      }
    }

    const fieldStateOf = (name: string): FieldState => {
      const form = recordOf()
      return {
        field: { name, value: form.values[name] },
        form,
        meta: { touched: Boolean(form.touched[name]), error: form.errors[name] },
      }
    }

    return { control, marks, judge, touch, startOver, recordOf, fieldStateOf, setFieldValue, submitForm }
  }, [control, getValues, marks, reset, setValue])

  // Callbacks and submissions see the newest options, and so do the rules.
  useEffect(() => {
    latest.current = options
  })
  const rules = contentOf(fields.map(({ name, validationType, validations }) => [name, validationType, validations]))
  useEffect(() => void engine.judge(), [engine, rules, formValidationSchema])

  // A screen that stores each change reads back what the form holds: then its touched marks stay.
  const takeInitialValues = useEffectEvent(() => {
    if (contentOf(initialValues) !== contentOf(getValues())) engine.startOver(initialValues)
    else reset(initialValues)
  })
  const initialContent = contentOf(initialValues)
  const taken = useRef(initialContent)
  useEffect(() => {
    if (taken.current === initialContent) return
    taken.current = initialContent
    takeInitialValues()
  }, [initialContent])

  return { ...engine, isDirty: formState.isDirty }
}

export type FormEngine = Omit<ReturnType<typeof useFormEngine>, 'isDirty'>
