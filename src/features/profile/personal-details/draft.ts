import type { Dayjs } from 'dayjs'
import type { FormValues } from '#/components/forms/fieldDescription.ts'
import { readDay } from '#/i18n/dates.ts'
import type { Branch } from '#/lib/records/branch.ts'
import type { Industry } from '#/lib/records/user.ts'
import { readJson, removeStored, writeJson } from '#/store/storage.ts'

/** What the pickers hand back. */
export interface Picked {
  country?: string
  branch?: Partial<Branch>
  industries?: Industry[]
}

const key = 'profileDetailsForm'

const toStored = (changes: FormValues): FormValues => {
  const day = changes.dateOfBirth as Dayjs | null | undefined
  return { ...changes, ...(day && { dateOfBirth: day.format('YYYY-MM-DD') }) }
}

const store = (draft: FormValues) => (Object.keys(draft).length ? writeJson(key, draft) : removeStored(key))

/** Keeps what the user has changed, while a choice is made on another page. */
export const keepDraft = (changes: FormValues) => store(toStored(changes))

/** Those of the changes that aren't saved with the others. */
export const changesSince = (saved: FormValues, changes: FormValues): FormValues =>
  Object.fromEntries(
    Object.entries(changes).filter(([name, value]) => JSON.stringify(value) !== JSON.stringify(saved[name])),
  )

export const forgetSaved = (changes: FormValues) =>
  store(changesSince(toStored(changes), readJson<FormValues>(key) ?? {}))

/** What was typed before, with what has been picked since. */
export const readDraft = ({ country, branch, industries }: Picked): FormValues | undefined => {
  const stored = readJson<FormValues>(key)
  const draft = {
    ...stored,
    ...(stored?.dateOfBirth ? { dateOfBirth: readDay(stored.dateOfBirth as string) } : {}),
    ...(country && { countryId: country }),
    ...(branch && { branch }),
    ...(industries?.length && { industries }),
  }
  return Object.keys(draft).length ? draft : undefined
}
