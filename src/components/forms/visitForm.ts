import { useMemo, useSyncExternalStore } from 'react'
import { useLocation } from 'react-router'
import { makeFormEngine } from '#/components/forms/formEngine.ts'
import type { FormState } from '#/components/forms/formState.ts'
import type { ResultOptions } from '#/components/results/useResultScreen.tsx'
import { visitStates } from '#/store/visits.ts'

/** Where a save leads. */
export interface Way {
  path: string
  state?: unknown
  replace?: boolean
}

/** What is on its way to the backend, and what its end shows. */
export interface Sending {
  saved: Promise<Way | void>
  result?: ResultOptions
}

/** The form of a page for one visit, whatever its user looks at meanwhile. */
const makeVisitForm = () => {
  let sending: Sending | undefined
  let taken: unknown
  return {
    engine: makeFormEngine(),
    sending: () => sending,
    send: (next: Sending) => {
      sending = next
      const end = () => {
        sending = undefined
      }
      next.saved.then(end, end)
    },
    /** What the navigation state brings from a picker counts once: its user may have changed it since. */
    isNew: (state: unknown) => state !== taken,
    take: (state: unknown) => {
      taken = state
    },
  }
}

const keyOf = (visit: string) => `form ${visit}`

export const visitForm = (visit: string) => {
  const key = keyOf(visit)
  if (!visitStates.has(key)) visitStates.set(key, makeVisitForm())
  return visitStates.get(key) as ReturnType<typeof makeVisitForm>
}

export const hasVisitForm = (visit: string) => visitStates.has(keyOf(visit))

/** The form of the page on show. */
export const useVisitForm = () => {
  const { key } = useLocation()
  return useMemo(() => visitForm(key), [key])
}

/** What its page shows of it beside the fields. Until it is drawn, it holds only what was typed or picked before. */
export const useFormState = <Part>(choose: (form: FormState) => Part) => {
  const { state } = useVisitForm().engine
  return useSyncExternalStore(state.subscribe, () => choose(state.get()))
}

export const useIsSending = () => useFormState(({ isSubmitting }) => isSubmitting)

export const useFormValues = <Values extends object>() => useFormState(({ values }) => values) as Partial<Values>
