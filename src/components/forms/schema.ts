import i18next from 'i18next'
import * as yup from 'yup'
import type { FormFieldDescription, FormValues } from '#/components/forms/fieldDescription.ts'

const text =
  (key: string) =>
  (values: object): string =>
    i18next.t(`validation:${key}`, { ...values })

yup.setLocale({
  mixed: { required: text('mixed.required') },
  string: { email: text('string.email'), max: text('string.max'), min: text('string.min') },
})

/** The schema kinds that descriptions may name. */
const kinds: Partial<Record<string, () => yup.AnySchema>> = {
  string: yup.string,
  number: yup.number,
  mixed: yup.mixed,
  boolean: yup.boolean,
  date: yup.date,
}

export type Shape = Record<string, yup.AnySchema>

const patternOf = (source: unknown) => {
  try {
    return new RegExp(source as string)
  } catch {
    return undefined
  }
}

const addRule = (schema: yup.AnySchema, type: string, [first, ...others]: unknown[] = []): yup.AnySchema => {
  const rule = (schema as unknown as Record<string, unknown>)[type]
  const argument = type === 'matches' ? patternOf(first) : first
  if (typeof rule !== 'function' || (type === 'matches' && !argument)) return schema
  const params = argument === undefined && others.length === 0 ? [] : [argument, ...others]
  const ruled = (rule as (...values: unknown[]) => unknown).apply(schema, params)
  return yup.isSchema(ruled) ? (ruled as yup.AnySchema) : schema
}

/** Adds the rules of one field; a field of an unknown kind has none. What the library doesn't know is skipped. */
export const addFieldValidation = (
  shape: Shape,
  { name, validationType = '', validations = [] }: FormFieldDescription,
) => {
  const kind = Object.hasOwn(kinds, validationType) && kinds[validationType]?.()
  if (!kind) return shape
  return { ...shape, [name]: validations.reduce((schema, { type, params }) => addRule(schema, type, params), kind) }
}

export const schemaOf = (fields: FormFieldDescription[]) => yup.object(fields.reduce(addFieldValidation, {}))

/** The first broken rule of each field. An empty text is no value: an optional field may be left empty. */
export const findErrors = async (schema: yup.AnySchema, values: FormValues) => {
  const judged = Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, value === '' ? undefined : value]),
  )
  const errors: Record<string, string> = {}
  try {
    await schema.validate(judged, { abortEarly: false })
  } catch (error) {
    if (!(error instanceof yup.ValidationError)) throw error
    for (const { path, message } of error.inner) if (path) errors[path] ??= message
  }
  return errors
}
