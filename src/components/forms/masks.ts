import type { FieldState, FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import { specialCharactersPattern } from '#/lib/addresses.ts'

/** The pattern of a tenant's configuration, or nothing when it has none that can be used. */
const patternOf = (source?: string) => {
  try {
    return source ? new RegExp(source) : undefined
  } catch {
    return undefined
  }
}

/** Keeps a field's characters to those that belong there, and writes them as the tenant does: "418-555-0142". */
const masked = (strange: RegExp, format: string | undefined, replacement: string, isCapital = false) => {
  const pattern = patternOf(format)
  return (text: string) => {
    const kept = (isCapital ? text.toUpperCase() : text).replace(strange, '')
    return pattern ? kept.replace(pattern, replacement) : kept
  }
}

/** Judges what has been typed by the text itself: phone keyboards report no keys, and pasting has none. */
const maskedField = (mask: (text: string) => string): Partial<FormFieldDescription> => ({
  onChangeCallback: (_event, { field, form }: FieldState) => {
    const text = (field.value as string | undefined) ?? ''
    const right = mask(text)
    if (right !== text) form.setFieldValue(field.name, right)
  },
})

export const phoneField = (phoneFormat?: string) => ({
  ...maskedField(masked(/\D/g, phoneFormat, '$1-$2-$3')),
  inputProps: { inputMode: 'tel' as const },
})

export const postCodeField = (postalCodeFormat?: string) =>
  maskedField(masked(/[^a-z0-9]/gi, postalCodeFormat, '$1-$2', true))

/** What the backend gets: letters and digits alone. */
export const withoutSeparators = (text: string) => text.replace(specialCharactersPattern, '')
