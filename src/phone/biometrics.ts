import { registerPlugin } from '@capacitor/core'
import type { BiometryError } from '@aparajita/capacitor-biometric-auth'
import { randomString } from '#/lib/random.ts'
import { getAppInfo } from '#/phone/appInfo.ts'
import { isIphone, isPhone } from '#/phone/platform.ts'

/** How the phone can tell its owner; the value is also the last part of the settings screen's path. */
export const BiometricMethod = { NONE: 'none', FINGERPRINT: 'touch-id', FACE: 'face-id' } as const
export type BiometricMethod = (typeof BiometricMethod)[keyof typeof BiometricMethod]

interface KeyPlugin {
  /** Android: a new key that only a finger or face known now unlocks, and the text under it. */
  encrypt: (options: { keyName: string; text: string }) => Promise<{ token: string }>
  decrypt: (options: { keyName: string; token: string }) => Promise<void>
  /** Notes the fingers or face known now, and tells whether they are still the same. Asks for none. */
  remember: () => Promise<void>
  hasChanged: () => Promise<{ hasChanged: boolean }>
}

const key = registerPlugin<KeyPlugin>('BiometricKey')

/** The prompts' package is needed on phones only. */
const loadPrompts = () => import('@aparajita/capacitor-biometric-auth')

/** A browser has none. An Android phone names no single method: its prompt takes what the owner has set up. */
export const availableMethod = async (): Promise<BiometricMethod> => {
  if (!isPhone) return BiometricMethod.NONE
  const { BiometricAuth, BiometryType } = await loadPrompts()
  const { isAvailable, strongBiometryIsAvailable, biometryType } = await BiometricAuth.checkBiometry()
  if (!(isIphone() ? isAvailable : strongBiometryIsAvailable)) return BiometricMethod.NONE
  return isIphone() && biometryType === BiometryType.faceId ? BiometricMethod.FACE : BiometricMethod.FINGERPRINT
}

const keyNameOf = async (userName: string) => `${(await getAppInfo())?.packageName}/${userName}`

export interface Enrolment {
  success: boolean
  /** Android's proof for later checks; the backend keeps it. */
  token?: string
}

/** Enrols this phone for the user; it never fails. */
export const enableBiometric = async (userName: string): Promise<Enrolment> => {
  try {
    await key.remember()
    if (isIphone()) return { success: true }
    const { token } = await key.encrypt({ keyName: await keyNameOf(userName), text: randomString() })
    return { success: true, token }
  } catch (error) {
    console.error('Enrolling failed', error)
    return { success: false }
  }
}

/** A finger or face has been added since the last enrolment, or removed. */
export const haveBiometricsChanged = async () => (await key.hasChanged()).hasChanged

interface Check {
  /** Shown in the iPhone's prompt. */
  message: string
  userName: string
  /** Fetches the enrolment's proof; only Android asks for it. */
  fetchToken: () => Promise<string>
}

const isOwnerOfIphone = async (reason: string) => {
  if (await haveBiometricsChanged()) return false
  const { BiometricAuth, BiometryErrorType } = await loadPrompts()
  try {
    await BiometricAuth.authenticate({ reason })
  } catch (error) {
    // The user has asked for the other way of unlocking the phone.
    if ((error as BiometryError).code !== BiometryErrorType.userFallback) throw error
    await BiometricAuth.authenticate({ reason, allowDeviceCredential: true })
  }
  return true
}

const isOwnerOfAndroid = async (userName: string, token: string) => {
  if (!token) return false
  try {
    await key.decrypt({ keyName: await keyNameOf(userName), token })
    return true
  } catch (error) {
    if ((error as { code?: string }).code === 'CANCELLED') return false
    throw error
  }
}

/** A phone shows no prompt for an app in the background. */
const untilInFront = () =>
  new Promise<void>((resolve) => {
    const look = () => {
      if (document.hidden) return
      document.removeEventListener('visibilitychange', look)
      resolve()
    }
    document.addEventListener('visibilitychange', look)
    look()
  })

/** Whether the user for whom this phone was enrolled holds it. A finger or face added since then counts for nobody. */
export const verifyBiometric = async ({ message, userName, fetchToken }: Check) => {
  await untilInFront()
  return isIphone() ? isOwnerOfIphone(message) : isOwnerOfAndroid(userName, await fetchToken())
}

/** The simpler prompt of tenants with an identity provider. */
export const confirmOwner = async ({ title, description }: { title: string; description: string }) => {
  const { BiometricAuth } = await loadPrompts()
  const texts = { reason: description, androidTitle: title, androidConfirmationRequired: false }
  return BiometricAuth.authenticate({ ...texts, allowDeviceCredential: false }).then(
    () => true,
    () => false,
  )
}
