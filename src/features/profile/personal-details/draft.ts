import type { Dayjs } from 'dayjs'
import type { FormFieldDescription, FormValues } from '#/components/forms/fieldDescription.ts'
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

/** Keeps what the fields on show hold, while a choice is made on another page. */
export const keepDraft = (values: FormValues, fields: FormFieldDescription[]) => {
  const shown = Object.fromEntries(fields.map(({ name }) => [name, values[name]]))
  const day = shown.dateOfBirth as Dayjs | null | undefined
  writeJson(key, { ...shown, ...(day && { dateOfBirth: day.format('YYYY-MM-DD') }) })
}

export const forgetDraft = () => removeStored(key)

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
