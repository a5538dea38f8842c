import { ApiError, errorNameOf, isOutage } from '#/api/apiError.ts'
import { apiService } from '#/api/apiService.ts'
import { Environment } from '#/lib/environment.ts'
import { loadBundle } from '#/lib/loadBundle.ts'
import type { StoredToken } from '#/lib/records/token.ts'
import { setTokenUpdateUserStateString } from '#/auth/sessionSetUp.ts'

/**
 * The name of what went wrong as the message of a fresh error that carries nothing else. A backend that can't be reached,
 * is busy or fails itself, has not judged the password.
 */
const signInError = (error: unknown) => {
  const isRefusal = error instanceof ApiError && !isOutage(error)
  return new Error(errorNameOf(error) ?? (isRefusal ? 'InvalidLoginError' : 'SystemError'))
}

/** The claims of a token that the backend has signed; anything else fails with "Invalid key". */
export const verifyAndDecodeToken = async (token: string) => {
  const { importSPKI, jwtVerify } = await loadBundle(() => import('jose'))
  try {
    const key = await importSPKI(Environment.getCandidateBackendKey(), 'RS256')
    const { payload } = await jwtVerify(token.replace(/^Bearer /, ''), key, {
      algorithms: ['RS256'],
      issuer: 'rwmbackend',
      clockTolerance: 300,
    })
    return payload as unknown as Omit<StoredToken, 'token'>
  } catch {
    throw new Error('Invalid key')
  }
}

export const updateAuthFromTokenString = async (token: string, isAwaited?: () => boolean) => {
  const { sub, tenantId, exp, scopes, iss, requirePasswordUpdate } = await verifyAndDecodeToken(token)
  const stored = { token, sub, tenantId, exp, scopes, iss, requirePasswordUpdate }
  return setTokenUpdateUserStateString(stored, undefined, isAwaited)
}

/** Signs in with the backend's own account; fails with an error whose message is an error name. */
export const login = async (email: string, password: string, isAwaited: () => boolean) => {
  const token = await apiService.login(email, password, isAwaited).catch((error: unknown) => {
    throw signInError(error)
  })
  return updateAuthFromTokenString(token, isAwaited)
}

/** The same for accounts whose address must be confirmed: that refusal keeps the reply for the resend view. */
export const loginNam = async (email: string, password: string, isAwaited: () => boolean) => {
  const token = await apiService.loginNam(email, password, isAwaited).catch((error: Error) => {
    throw error.message === 'EMAIL_NOT_CONFIRMED' ? error : signInError(error)
  })
  return updateAuthFromTokenString(token, isAwaited)
}

export const resendEmail = (email: string, language: string) =>
  apiService.generateConfirmationEmail(email, language).catch((error: unknown) => {
    throw signInError(error)
  })
