import type { ChangeEvent } from 'react'
import { flushSync } from 'react-dom'
import type { FieldState, FormFieldDescription, FormValues } from '#/components/forms/fieldDescription.ts'
import { specialCharactersPattern } from '#/lib/fields.ts'

/** The pattern of a tenant's configuration, or nothing when it has none that can be used. */
const patternOf = (source?: string) => {
  try {
    return source ? new RegExp(source) : undefined
  } catch {
    return undefined
  }
}

interface Mask {
  /** Characters that have no place in the field. */
  strange?: RegExp
  /** How the tenant groups the rest: "418-555-0142". */
  format?: string
  replacement?: string
  isCapital?: boolean
}

const grouping = ({ format, replacement = '' }: Pick<Mask, 'format' | 'replacement'>) => {
  const pattern = patternOf(format)
  // A separator with nothing behind it could never be deleted: it would come back at once.
  return (text: string) => (pattern ? text.replace(pattern, replacement).replace(/-+$/, '') : text)
}

/** Judges what has been typed by the text itself: phone keyboards report no keys, and pasting has none. */
const maskedField = ({ strange = /$^/g, isCapital, ...groups }: Mask): Partial<FormFieldDescription> => {
  const clean = (text: string) => (isCapital ? text.toUpperCase() : text).replace(strange, '')
  const write = grouping(groups)

  return {
    onChangeCallback: (event, { field, form }: FieldState) => {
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
  while (clean(text.slice(0, place)).length < before) place++
  input.setSelectionRange(place, place)
}

const phoneGroups = '$1-$2-$3'

/** A stored phone number as the tenant writes it. */
export const formatPhone = (phone: string, phoneFormat?: string) =>
  grouping({ format: phoneFormat, replacement: phoneGroups })(phone)

export const phoneField = (phoneFormat?: string) => ({
  ...maskedField({ strange: /\D/g, format: phoneFormat, replacement: phoneGroups }),
  inputProps: { inputMode: 'tel' as const },
})

export const postCodeField = (postalCodeFormat?: string) =>
  maskedField({ strange: /[^a-z0-9]/gi, format: postalCodeFormat, replacement: '$1-$2', isCapital: true })

export const capitalsField = () => maskedField({ isCapital: true })

const withoutSeparators = (text: unknown) => (text as string).replace(specialCharactersPattern, '')

/** A copy whose phone number and post code are as the backend takes them: letters and digits alone. */
export const withoutMasks = (values: FormValues): FormValues => ({
  ...values,
  ...(values.phone ? { phone: withoutSeparators(values.phone) } : {}),
  ...(values.postCode ? { postCode: withoutSeparators(values.postCode).toUpperCase() } : {}),
})
