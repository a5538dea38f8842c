import type { ChangeEvent } from 'react'
import { flushSync } from 'react-dom'
import type { FieldState, FormFieldDescription, FormValues } from '#/components/forms/fieldDescription.ts'
import { joinDigits, specialCharactersPattern, withoutBlanks } from '#/lib/fields.ts'

/** The pattern of a tenant's configuration, or nothing when it has none that can be used. */
const patternOf = (source?: string) => {
  try {
    return source ? new RegExp(source) : undefined
  } catch {
    return undefined
  }
}

interface Mask {
  /** Takes out what has no place in the field. */
  clean: (text: string, form: FormValues) => string
  /** How the tenant groups the rest: "418-555-0142". */
  format?: string
  replacement?: string
}

const grouping = ({ format, replacement = '' }: Pick<Mask, 'format' | 'replacement'>) => {
  const pattern = patternOf(format)
  // A separator with nothing behind it could never be deleted: it would come back at once.
  return (text: string) => (pattern ? text.replace(pattern, replacement).replace(/-+$/, '') : text)
}

/** Judges what has been typed by the text itself: phone keyboards report no keys, and pasting has none. */
const maskedField = ({ clean: cleanIn, ...groups }: Mask): Partial<FormFieldDescription> => {
  const write = grouping(groups)

  return {
    onChangeCallback: (event, { field, form }: FieldState) => {
      const clean = (text: string) => cleanIn(text, form.values)
      const typed = (field.value as string | undefined) ?? ''
      const right = write(clean(typed))
      if (right === typed) return
      const { target } = event as ChangeEvent<HTMLInputElement>
      const before = clean(typed.slice(0, target.selectionStart ?? typed.length)).length
      // The next key may come at once: it must meet the new text, with the caret in its place.
      flushSync(() => form.setFieldValue(field.name, right))
      keepCaret(target, right, before, clean)
    },
  }
}

/**
 * The caret stays behind the same character; the browser would send it to the end of the rewritten text. An input whose
 * keyboard is still composing hasn't been rewritten.
 */
export const keepCaret = (input: HTMLInputElement, text: string, before: number, clean: (text: string) => string) => {
  if (input.selectionStart === null || input.value !== text) return
  let place = 0
  while (place < text.length && clean(text.slice(0, place)).length < before) place++
  input.setSelectionRange(place, place)
}

/** Letters and digits alone. */
export const withoutSeparators = (text: string) => text.replace(specialCharactersPattern, '')

/**
 * A phone number without separators. The calling code stands in a field of its own, such as "CA +1"; that of another country
 * belongs to the number.
 */
const barePhone = (text: string, { callingCode, callingCodeCountryId }: FormValues) => {
  const [, code] = /\+(\d+)/.exec(String(callingCode ?? callingCodeCountryId)) ?? []
  const phone = text
    // "+44 (0)20 …": the 0 is for callers without the code.
    .replace(/(\d\W*)\(0\)/, '$1')
    .replace(/[^a-z\d+]/gi, '')
    // Before fewer digits it is what a correction has left of a number: "800 555 0142" without its 8.
    .replace(/^00(?=\d{9})/, '+')
    .replace(/(?!^)\+/g, '')
  return code ? phone.replace(new RegExp(String.raw`^\+${code}`), '') : phone
}

const cleanPhone = (text: string, form: FormValues) => barePhone(text.replace(/[a-z]/gi, ''), form)

const phoneGroups = '$1-$2-$3'

/** A stored phone number as the tenant writes it. */
export const formatPhone = (phone: string, phoneFormat?: string) =>
  grouping({ format: phoneFormat, replacement: phoneGroups })(phone)

/** The same beside a calling code, for a number that comes from elsewhere or whose country was chosen after it. */
export const formatPhoneIn = (form: FormValues, phone: string, phoneFormat?: string) =>
  formatPhone(barePhone(phone, form), phoneFormat)

/** The calling code of the chosen country stands beside it; should another be chosen, it is the number's again. */
export const phoneField = (phoneFormat?: string, callingCode?: unknown) => ({
  ...maskedField({ clean: cleanPhone, format: phoneFormat, replacement: phoneGroups }),
  textOf: (phone: unknown) => formatPhoneIn({ callingCode }, (phone as string | undefined) ?? '', phoneFormat),
  inputProps: { inputMode: 'tel' as const },
})

export const postCodeField = (postalCodeFormat?: string) =>
  maskedField({
    clean: (text) => text.toUpperCase().replace(/[^A-Z0-9]/g, ''),
    format: postalCodeFormat,
    replacement: '$1-$2',
  })

export const digitsField = () => maskedField({ clean: joinDigits })

export const codeField = () => maskedField({ clean: (text) => withoutBlanks(text).toUpperCase() })

/** Phones type a typographic apostrophe, which the rules and the records of names don't know. */
export const nameField = () => maskedField({ clean: (text) => text.replace(/[‘’]/g, "'") })

/** For names that are new: the blank that keyboards add to a word goes when the field is left. */
export const newNameField = (): Partial<FormFieldDescription> => ({
  ...nameField(),
  onBlurCallback: (_event, { field, form }) => {
    const typed = (field.value as string | undefined) ?? ''
    if (typed !== typed.trim()) form.setFieldValue(field.name, typed.trim())
  },
})

/**
 * A copy whose phone number and post code are as the backend takes them: letters and digits alone, but for the "+" of a
 * number with a calling code of its own.
 */
export const withoutMasks = (values: FormValues): FormValues => ({
  ...values,
  ...(values.phone ? { phone: barePhone(values.phone as string, values) } : {}),
  ...(values.postCode ? { postCode: withoutSeparators(values.postCode as string).toUpperCase() } : {}),
})
