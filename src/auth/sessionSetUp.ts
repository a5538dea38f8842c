import { ApiError, orOnceMore } from '#/api/apiError.ts'
import { apiService } from '#/api/apiService.ts'
import { trackErrorTrace } from '#/api/reports/errorReporting.ts'
import { decide } from '#/auth/decisions.ts'
import { leaveAtOnce } from '#/auth/logout.ts'
import type { RefreshTokenState, StoredToken } from '#/lib/records/token.ts'
import { closeSession, openSession } from '#/store/session.ts'
import { auth } from '#/store/slices/auth.ts'
import { isTouchIdEnabled, removeStored } from '#/store/storage.ts'
import { store } from '#/store/store.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { getIdToken, setIdToken, setRefreshTokenState } from '#/store/tokens.ts'

const refuse = (message: string): never => {
  trackErrorTrace(message, 'AuthHelper')
  throw new Error(message)
}

const unknownUser = new ApiError({ data: {}, headers: {}, status: 404 })

/** Loads the user of the stored token and signs them in. The cause of a failure tells whether the backend refused them. */
export const loadUserState = async ({ isLocked = false, isAwaited = (): boolean => true } = {}) => {
  const token = getIdToken()
  if (!token?.tenantId) return refuse('Token does not have tenantId or empty')
  const { tenantId, sub } = token
  const [user, userProfile] = await Promise.all([
    apiService.fetchUser(tenantId, sub, storeUpdate(auth.actions, 'fetchUserStatus', 'noop')),
    apiService.fetchUserProfile(tenantId, sub, storeUpdate(auth.actions, 'fetchUserProfileStatus', 'noop')),
  ]).catch((cause: unknown) => {
    throw new Error('ErrorFetchingUserDataError', { cause })
  })
  // By now the user may have left, or another one signed in.
  const isStillHere = isAwaited() && getIdToken()?.sub === sub
  if (!isStillHere || !user || !userProfile) throw new Error('ErrorFetchingUserDataError', { cause: unknownUser })
  // Whoever has come in by themselves meanwhile isn't locked out.
  const isIn = store.getState().auth.userId === sub && !store.getState().auth.isLocked
  openSession({ user, userProfile, isLocked: isLocked && !isIn })
  return { user, userProfile }
}

/**
 * What every sign-in ends in: keeps the tokens, which the requests for the user need, and opens the session. One that isn't
 * awaited any more fails, and leaves nothing behind.
 */
export const setTokenUpdateUserStateString = async (
  token: StoredToken,
  refreshToken?: RefreshTokenState,
  isAwaited = decide(),
) => {
  if (!token.tenantId) refuse('Token does not have tenantId')
  if (!isAwaited()) throw new Error('The sign-in was given up')
  const former = store.getState().auth.userId
  // Also where this sign-in gets no further: a locked session has lost its token, and the finger that opens it.
  if (former && former !== token.sub) {
    void closeSession({ token: 'rest' })
    // The page to which a message of the former user has led is for nobody else.
    removeStored('attemptedPath')
  }
  setIdToken(token)
  if (refreshToken) {
    setRefreshTokenState(refreshToken)
    // Whoever has switched nothing on since may return by any finger that the phone knows.
    if (!isTouchIdEnabled()) removeStored('hasEnrolledBiometrics')
  }
  try {
    return await orOnceMore(() => loadUserState({ isAwaited }))
  } catch (error) {
    if (!isAwaited() && getIdToken() === token && !store.getState().auth.userId) await leaveAtOnce()
    throw error
  }
}
