import i18next from 'i18next'
import * as yup from 'yup'
import type { FormFieldDescription, FormValues } from '#/components/forms/fieldDescription.ts'
import { removeEmptyValues } from '#/components/forms/fields.ts'

/** A message in the language of the moment at which it shows. */
export const validationText =
  (key: string) =>
  (values: object): string =>
    i18next.t(`validation:${key}`, { ...values })

yup.setLocale({
  mixed: {
    required: validationText('mixed.required'),
    // Of any other kind, what can't be read counts as nothing.
    notType: ({ type }) => validationText(type === 'number' ? 'mustBeNumber' : 'mixed.required')({}),
  },
  number: {
    min: ({ min }) => validationText('greaterOrEqualThan')({ x: min }),
    max: ({ max }) => validationText('lessOrEqualThan')({ x: max }),
  },
  string: {
    email: validationText('string.email'),
    max: validationText('string.max'),
    min: validationText('string.min'),
  },
})

/** The schema kinds that descriptions may name. */
const kinds: Partial<Record<string, () => yup.AnySchema>> = {
  string: yup.string,
  number: yup.number,
  mixed: yup.mixed,
  boolean: yup.boolean,
  date: yup.date,
  array: yup.array,
}

export type Shape = Record<string, yup.AnySchema>

/** Calls the schema's method of that name. What the library doesn't know or can't read is skipped. */
const addRule = (schema: yup.AnySchema, type: string, params: unknown[]): yup.AnySchema => {
  const method = schema[type as keyof yup.AnySchema] as unknown
  if (typeof method !== 'function') return schema
  const [pattern, ...others] = params
  try {
    const ruled: unknown = method.apply(
      schema,
      type === 'matches' ? [new RegExp(pattern as string), ...others] : params,
    )
    return yup.isSchema(ruled) ? (ruled as yup.AnySchema) : schema
  } catch (error) {
    console.warn(`The rule ${type} can't be applied`, error)
    return schema
  }
}

/** Adds the rules of one field; a field of an unknown kind has none. */
const addFieldValidation = (shape: Shape, field: FormFieldDescription): Shape => {
  const { name, label, validationType = '', validations = [], textOf } = field
  const kind = Object.hasOwn(kinds, validationType) && kinds[validationType]?.().label(label || name)
  if (!kind) return shape
  // A text is judged as its user sees it.
  const shown = textOf && validationType === 'string' ? kind.transform(textOf) : kind
  return {
    ...shape,
    [name]: validations.reduce((schema, { type, params = [] }) => addRule(schema, type, params), shown),
  }
}

export const schemaOf = (fields: FormFieldDescription[]) => yup.object(fields.reduce(addFieldValidation, {}))

/** What a rule hears of the moment, as its `options.context`. */
export interface RuleContext {
  /** Something is being typed, in this field or another. */
  isTyping?: boolean
}

/** The first broken rule of each field. A text without a letter is no value: an optional field may be left empty. */
export const findErrors = async (schema: yup.AnySchema, values: FormValues, context: RuleContext = {}) => {
  const errors: Partial<Record<string, string>> = {}
  try {
    await schema.validate(removeEmptyValues(values), { abortEarly: false, context })
  } catch (error) {
    if (!(error instanceof yup.ValidationError)) throw error
    for (const { path, message } of error.inner) if (path) errors[path] ??= message
  }
  return errors
}

/**
 * For a rule that asks the backend: it asks once for each value, although every change of the form applies all rules.
 * A question that failed has no answer, and is asked again: once a field is left or the form is sent, not with every letter
 * that is typed meanwhile.
 */
export const askOnce = <Answer>(ask: (value: string) => Promise<Answer>) => {
  let last: { value: string; answer: Promise<Answer>; hasFailed?: true } | undefined
  return (value: string, { isTyping }: RuleContext = {}) => {
    if (last?.value === value && (isTyping || !last.hasFailed)) return last.answer
    const asked: typeof last = { value, answer: ask(value) }
    last = asked
    asked.answer.catch(() => {
      asked.hasFailed = true
    })
    return asked.answer
  }
}
