import type { FormValues } from '#/components/forms/fieldDescription.ts'

/** All that a form knows of its fields. */
export interface FormState {
  values: FormValues
  /** The message of each field that breaks a rule. */
  errors: Partial<Record<string, string>>
  /** The backend's refusals of values that keep to the rules. They may be sent again: it can have been a bad moment. */
  refusals: Partial<Record<string, string>>
  /** The messages of inputs that hold no possible value, such as half a date. */
  unusable: Partial<Record<string, string>>
  touched: Partial<Record<string, boolean>>
  /** The rules have been applied to the present values. */
  isJudged: boolean
  isSubmitting: boolean
}

/** A value as a text that tells it from others. A file has none by itself. */
export const jsonOf = (value: unknown) =>
  JSON.stringify(value, (_name, part: unknown) =>
    part instanceof File ? [part.name, part.size, part.lastModified] : part,
  )

/** The same text for the same values, whatever their order. */
export const contentOf = (values: FormValues) =>
  jsonOf(
    Object.entries(values)
      .filter(([, value]) => value !== undefined)
      .sort(([one], [other]) => (one < other ? -1 : 1)),
  )

/** Keeps the state outside the fields, so that each redraws for its own alone. */
export const makeFormState = () => {
  let state: FormState = {
    values: {},
    errors: {},
    refusals: {},
    unusable: {},
    touched: {},
    isJudged: false,
    isSubmitting: false,
  }
  const listeners = new Set<() => void>()
  const put = (change: Partial<FormState>) => {
    state = { ...state, ...change }
  }
  return {
    get: () => state,
    /** For a page that is being drawn: nobody is told. */
    put,
    set: (change: Partial<FormState>) => {
      put(change)
      for (const listener of listeners) listener()
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
  }
}
