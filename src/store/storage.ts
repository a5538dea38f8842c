import dayjs, { type ManipulateType } from 'dayjs'
import { parseJson } from '#/lib/json.ts'
import type { LanguageOption } from '#/lib/records/featureConfig.ts'

/** What the app remembers between starts, as texts under fixed keys of the web view's local storage. */
export type StorageKey =
  | 'tenantId'
  | 'tenantAlias'
  | 'selectedTenantId'
  | 'role'
  | 'emailAddress'
  | 'touchIdEnabled'
  | 'touchIdOwner'
  | 'hasEnrolledBiometrics'
  | 'pushNotificationToken'
  | 'pushTokenOwner'
  | 'i18nConfig'
  | 'idpLocalization'
  | 'hasAccountDeletedMessage'
  | 'keptToast'
  | 'splashCardShown'
  | 'attemptedPath'
  | 'b2c_consent_data'
  | 'applyForJob'
  | 'JOB_DESCRIPTION_BACK_PATH'
  | 'previousJobSearches'
  | 'profileDetailsBackButton'
  | 'splashNews'
  | 'hasOnboardingCard'
  | 'myAssignmentsApi'
  | 'notificationCooldown'
  | 'lastActivity'
  | 'tenantRecord'
  | 'guestFeatures'
  | 'cookieOwner'

export const readText = (key: StorageKey) => localStorage.getItem(key) ?? undefined
export const writeText = (key: StorageKey, value: string) => localStorage.setItem(key, value)
export const removeStored = (key: StorageKey) => localStorage.removeItem(key)

export const readJson = <T>(key: StorageKey) => parseJson<T>(readText(key))
export const writeJson = (key: StorageKey, value: unknown) => writeText(key, JSON.stringify(value))

/** Reads a value and removes it. */
export const takeText = (key: StorageKey) => {
  const text = readText(key)
  removeStored(key)
  return text
}
export const takeJson = <T>(key: StorageKey) => parseJson<T>(takeText(key))

export const getStoredTenantId = () => readText('tenantId')
export const setStoredTenantId = (tenantId: string | number) => writeText('tenantId', String(tenantId))
export const getStoredTenantAlias = () => readText('tenantAlias')
export const setStoredTenantAlias = (alias: string) => writeText('tenantAlias', alias)
/** Absent before the first start, the empty text for the build's default tenant. */
export const getSelectedTenantId = () => readText('selectedTenantId')
export const setSelectedTenantId = (tenantId: string | number) => writeText('selectedTenantId', String(tenantId))
export const getStoredEmailAddress = () => readText('emailAddress')
export const setStoredEmailAddress = (address: string) => writeText('emailAddress', address)
export const isTouchIdEnabled = () => readText('touchIdEnabled') === 'true'
/** The user has decided either way. */
export const hasTouchIdPreference = () => Boolean(readText('touchIdEnabled'))
export const setTouchIdEnabled = (isEnabled: boolean) => {
  writeText('touchIdEnabled', String(isEnabled))
  writeText('hasEnrolledBiometrics', String(isEnabled))
}
/** Outlives a sign-out, as the token does with which a finger or face lets the same user return. */
export const hasEnrolledBiometrics = () => readText('hasEnrolledBiometrics') === 'true'
export const setAccountDeletedMessage = (message: string) => writeText('hasAccountDeletedMessage', message)
export const getIdpLocalization = () => readJson<object>('idpLocalization')
export const setIdpLocalization = (localization: object) => writeJson('idpLocalization', localization)
const splashCardShownValue = 'shown'
export const getSplashCardShown = () => readText('splashCardShown')
export const setSplashCardShown = () => writeText('splashCardShown', splashCardShownValue)

export interface I18nConfig {
  featureConfigLanguages?: LanguageOption[]
  language?: string
}
export const getI18nConfig = () => readJson<I18nConfig>('i18nConfig')
export const setI18nConfig = (config: I18nConfig) => writeJson('i18nConfig', config)

export const storeTimestamp = (key: StorageKey) => writeJson(key, new Date())

/** Whether that many whole units have passed since the time stamp; true when there is none. */
export const hasIntervalElapsed = (key: StorageKey, unit: ManipulateType = 'minutes', amount = 0) => {
  const stamp = readJson<string>(key)
  return !stamp || dayjs().diff(stamp, unit) >= amount
}
