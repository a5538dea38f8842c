import type { UnknownAction } from '@reduxjs/toolkit'
import { useLocation } from 'react-router'
import type { FormValues } from '#/components/forms/fieldDescription.ts'
import { hasVisitForm, visitForm } from '#/components/forms/visitForm.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { store } from '#/store/store.ts'

/** The form that waits behind the page where files, or an answer, are chosen for it. */
export interface WaitingForm {
  /** The visit of its page. */
  visit: string
  /** What its user has typed: a phone may end the app meanwhile. */
  typed: FormValues
  /** The names of the files that it has already: they themselves can't be kept. */
  files: string[]
  /** Brings back what else the form needs. */
  refill?: UnknownAction
}

/** What a form holds that takes files. */
export interface WithFiles {
  files?: File[]
}

export const waitingForm = (visit: string, refill?: UnknownAction): WaitingForm => {
  const { files = [], ...typed } = visitForm(visit).engine.recordOf().changes() as WithFiles
  // The navigation state takes no date objects.
  return { visit, typed: JSON.parse(JSON.stringify(typed)) as FormValues, files: files.map(({ name }) => name), refill }
}

/** On the page to which a form leads: fills the form again that a restart has emptied. Its files are lost. */
export const useWaitingForm = (tellOfLostFiles?: () => void) => {
  const { form } = (useLocation().state ?? {}) as { form?: WaitingForm }
  useOnce(() => {
    if (!form || hasVisitForm(form.visit)) return
    visitForm(form.visit).engine.bring(form.typed)
    if (form.refill) store.dispatch(form.refill)
    if (form.files.length) tellOfLostFiles?.()
  })
}

/** Adds files to those that the form will send, the newest `most`. One takes the place of another with the same name. */
export const handToForm = (form: WaitingForm | undefined, added: File[], most = Infinity) => {
  if (!form) throw new Error('No form waits for the files')
  const { engine } = visitForm(form.visit)
  const { files = [] } = engine.state.get().values as WithFiles
  const others = files.filter(({ name }) => !added.some((file) => file.name === name))
  engine.bring({ files: [...others, ...added].slice(-most) })
}
