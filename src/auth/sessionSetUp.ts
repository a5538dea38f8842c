import { apiService } from '#/api/apiService.ts'
import { trackErrorTrace } from '#/api/reports/errorReporting.ts'
import type { RefreshTokenState, StoredToken } from '#/lib/records/token.ts'
import type { User, UserProfile } from '#/lib/records/user.ts'
import { openSession } from '#/store/session.ts'
import { auth } from '#/store/slices/auth.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { getIdToken, setIdToken, setRefreshTokenState } from '#/store/tokens.ts'

const refuse = (message: string): never => {
  trackErrorTrace(message, 'AuthHelper')
  throw new Error(message)
}

/** The tokens are kept before the user is known: the requests for the user need them. */
const keepTokens = (token: StoredToken, refreshToken?: RefreshTokenState) => {
  if (!token.tenantId) refuse('Token does not have tenantId')
  setIdToken(token)
  if (refreshToken) setRefreshTokenState(refreshToken)
}

const open = (token: StoredToken, user?: User | null, userProfile?: UserProfile | null) => {
  if (!user || !userProfile) throw new Error('ErrorFetchingUserDataError')
  openSession({ token, user, userProfile })
  return { token, user, userProfile }
}

/** Loads the user of the stored token and signs them in. */
export const loadUserState = async () => {
  const token = getIdToken()
  if (!token?.tenantId) return refuse('Token does not have tenantId or empty')
  const { tenantId, sub } = token
  const [user, profile] = await Promise.all([
    apiService.fetchUser(tenantId, sub, storeUpdate(auth.actions, 'fetchUserStatus', 'noop')),
    apiService.fetchUserProfile(tenantId, sub, storeUpdate(auth.actions, 'fetchUserProfileStatus', 'noop')),
  ]).catch(() => [])
  // By now the user may have left, or another one signed in. A refresh has renewed the token of the same user.
  const current = getIdToken()
  return open(token, current?.sub === sub ? user : null, profile)
}

/** What every sign-in ends in: keeps the tokens, loads the user and opens the session. */
export const setTokenUpdateUserStateString = async (token: StoredToken, refreshToken?: RefreshTokenState) => {
  keepTokens(token, refreshToken)
  return loadUserState()
}

/** The same for callers that hold the user and the profile already. */
export const setTokenUpdateUserState = (
  token: StoredToken,
  refreshToken: RefreshTokenState | undefined,
  user?: User | null,
  userProfile?: UserProfile | null,
) => {
  keepTokens(token, refreshToken)
  return open(token, user, userProfile)
}
