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

/** Keeps the state outside the fields, so that each redraws for its own alone. */
export const makeFormState = (values: FormValues) => {
  let state: FormState = {
    values,
    errors: {},
    refusals: {},
    unusable: {},
    touched: {},
    isJudged: false,
    isSubmitting: false,
  }
  const listeners = new Set<() => void>()
  return {
    get: () => state,
    set: (change: Partial<FormState>) => {
      state = { ...state, ...change }
      for (const listener of listeners) listener()
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
  }
}
