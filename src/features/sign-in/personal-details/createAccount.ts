import { orOnceMore } from '#/api/apiError.ts'
import { apiService } from '#/api/apiService.ts'
import { asGuest, quiet } from '#/api/verbs.ts'
import type { FormValues } from '#/components/forms/fieldDescription.ts'
import { removeEmptyValues } from '#/components/forms/fields.ts'
import { withoutMasks } from '#/components/forms/masks.ts'
import { formatFullName } from '#/lib/people.ts'
import { store } from '#/store/store.ts'

const trimmed = (value: unknown) => (typeof value === 'string' ? value.trim() : value)

/** The form's values as the backend takes them, without the blanks that keyboards add to a word. */
const prepare = (values: FormValues, smsPreferences: unknown): FormValues => {
  const texts = Object.fromEntries(
    Object.entries(removeEmptyValues(values)).map(([name, value]) => [name, trimmed(value)]),
  )
  const { industries, ...others } = withoutMasks(texts)
  return { ...others, smsPreferences, ...(industries ? { industries: (industries as string).split(',') } : {}) }
}

const make = async (values: FormValues, preferredLanguage: string) => {
  const { tenant, accountCreate } = store.getState()
  const { emailAddress, password, smsPreferences } = accountCreate.signUp
  const details = prepare(values, smsPreferences)
  const { firstName, lastName } = details as Record<string, string>
  const user = await apiService.createUser(tenant.tenantId!, {
    tenantId: tenant.tenantId,
    email: emailAddress,
    passwordPlain: password,
    name: formatFullName(firstName, lastName),
    preferredLanguage,
    ...details,
  })
  const profile = { tenantId: user.tenantId, userId: user.id, preferredLanguage, documents: [], ...details }
  return { profileRequest: orOnceMore(() => apiService.upsertUserProfile(profile, { ...asGuest, ...quiet })) }
}

let creation: ReturnType<typeof make> | undefined

/** The account that is being made, or whose user hasn't been told of it yet. */
export const lastCreation = () => creation
export const forgetCreation = () => (creation = undefined)

/** Makes the account, then starts to save its profile and answers that request in a record: it isn't waited for. */
export const createAccount = (values: FormValues, preferredLanguage: string) => {
  creation = make(values, preferredLanguage)
  creation.catch(forgetCreation)
  return creation
}
