import { useMemo, useSyncExternalStore } from 'react'
import { useLocation } from 'react-router'
import { makeFormEngine, type Way } from '#/components/forms/formEngine.ts'
import type { FormState } from '#/components/forms/formState.ts'
import type { ResultOptions } from '#/components/results/useResultScreen.tsx'
import { visitStates } from '#/store/visits.ts'

/** What is on its way to the backend, and what its end shows. */
export interface Sending {
  saved: Promise<Way | void>
  result?: ResultOptions
}

/** The form of a page for one visit, whatever its user looks at meanwhile. */
const makeVisitForm = () => {
  let sending: Sending | undefined
  let taken: unknown
  const visit = {
    engine: makeFormEngine(),
    /** The stored record that it changes. */
    record: undefined as string | undefined,
    /** What this visit sends of its record is newer than all that others hold of it. */
    endOthers: () => {
      for (const other of visitForms.values())
        if (visit.record && other.record === visit.record && other !== visit) other.engine.startOver({})
    },
    sending: () => sending,
    send: (next: Sending) => {
      sending = next
      visit.endOthers()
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
  return visit
}

type VisitForm = ReturnType<typeof makeVisitForm>

const visitForms = visitStates as Map<string, VisitForm>

export const visitForm = (key: string) => {
  const known = visitForms.get(key)
  if (known) return known
  const visit = makeVisitForm()
  visitForms.set(key, visit)
  return visit
}

export const hasVisitForm = (key: string) => visitForms.has(key)

/** The form of the page on show, which says what stored record it changes. */
export const useVisitForm = (record?: string) => {
  const { key } = useLocation()
  return useMemo(() => {
    const visit = visitForm(key)
    visit.record = record ?? visit.record
    return visit
  }, [key, record])
}

/** What its page shows of it beside the fields. Until it is drawn, it holds only what was typed or picked before. */
export const useFormState = <Part>(choose: (form: FormState) => Part) => {
  const { state } = useVisitForm().engine
  return useSyncExternalStore(state.subscribe, () => choose(state.get()))
}

export const useIsSending = () => useFormState(({ isSubmitting }) => isSubmitting)

export const useFormValues = <Values extends object>() => useFormState(({ values }) => values) as Partial<Values>

/**
 * `useState` for what is chosen on a page that leads on to others: it is still there when the user returns, and a new visit
 * begins anew. A page has one.
 */
export const useVisitState = <Value>(initial: Value) => {
  const { engine } = useVisitForm()
  const { chosen = initial } = useFormValues<{ chosen: Value }>()
  return [chosen, (next: Value) => engine.setFieldValue('chosen', next)] as const
}
