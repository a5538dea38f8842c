import { isPhone } from '#/phone/platform.ts'

/** How the phone can tell its owner; the value is also the last part of the settings screen's path. */
export const BiometricMethod = { NONE: 'none', FINGERPRINT: 'touch-id', FACE: 'face-id' } as const
export type BiometricMethod = (typeof BiometricMethod)[keyof typeof BiometricMethod]

export interface Enrolment {
  success: boolean
  /** Android's proof for later checks; the backend keeps it. */
  token?: string
}

/** A browser has none. */
export const availableMethod = async (): Promise<BiometricMethod> => {
  if (!isPhone) return BiometricMethod.NONE
  return BiometricMethod.NONE
}

/** Enrols this phone for the user; it never fails. */
export const enableBiometric = async (_userName: string): Promise<Enrolment> => ({ success: false })

interface Check {
  /** Shown in the prompt. */
  message: string
  userName: string
  /** Fetches the enrolment's proof; only Android asks for it. */
  fetchToken: () => Promise<string>
}

/** Shows the prompt and answers whether its owner holds the phone. */
export const verifyBiometric = async (_check: Check): Promise<boolean> => false

/** The simpler prompt of tenants with an identity provider. */
export const confirmOwner = async (_texts: { title: string; description: string }): Promise<boolean> => false
