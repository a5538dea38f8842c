import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import { makeIdPrefixer } from '#/lib/fields.ts'

type Overrides = Partial<Record<string, Partial<FormFieldDescription>>>

/** Lays what a screen says about its fields over their descriptions, field by field. */
export const mergeFieldOverrides = (fields: FormFieldDescription[], overrides: Overrides, idPrefix?: string) =>
  fields.map((field): FormFieldDescription => {
    const override = overrides[field.name]
    const id = idPrefix && { id: makeIdPrefixer(idPrefix)(field.name) }
    // This switch has labels from the configuration and its state from the screen.
    const switchProps = field.name === 'staffingAgency' &&
      override && { switchProps: { ...field.switchProps, ...override.switchProps } }
    return { ...field, ...id, ...override, ...switchProps }
  })

const mark = 'translate__'

/** Replaces every text that begins with "translate__" by the translation of the rest. */
export const translateFieldDescriptions = (fields: FormFieldDescription[], translate: (key: string) => string) => {
  const text = <Value>(value: Value) =>
    typeof value === 'string' && value.startsWith(mark) ? (translate(value.slice(mark.length)) as Value) : value
  return fields.map((field): FormFieldDescription => ({
    ...field,
    label: text(field.label),
    validations: field.validations?.map(({ type, params = [] }) => ({ type, params: params.map(text) })),
    ...(field.placeholder && { placeholder: text(field.placeholder) }),
    ...(field.switchProps && {
      switchProps: {
        ...field.switchProps,
        switchOnLabel: text(field.switchProps.switchOnLabel),
        switchOffLabel: text(field.switchProps.switchOffLabel),
      },
    }),
  }))
}

export const enableAllFields = (fields: FormFieldDescription[]) =>
  fields.map((field) => ({ ...field, isDisabled: false }))

/** A copy without the members that are null or say nothing: a text of blanks is no name. */
export const removeEmptyValues = <Values extends object>(values: Values) => {
  const isEmpty = (value: unknown) => value === null || (typeof value === 'string' && !value.trim())
  return Object.fromEntries(Object.entries(values).filter(([, value]) => !isEmpty(value))) as Partial<Values>
}
