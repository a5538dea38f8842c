import { removeOpenedFiles } from '#/phone/files.ts'
import { noteActivity } from '#/store/activity.ts'
import { isPhone } from '#/phone/platform.ts'
import { completedSteps } from '#/store/completedSteps.ts'
import { forgetRecords } from '#/store/knownRecords.ts'
import { PendingPhoto } from '#/store/pendingPhoto.ts'
import { setStoredRole } from '#/store/roles.ts'
import { auth, type Session } from '#/store/slices/auth.ts'
import { removeStored } from '#/store/storage.ts'
import { store, useAppSelector } from '#/store/store.ts'
import { clearIdToken, clearTokens, letIdTokenRest } from '#/store/tokens.ts'
import { visitStates } from '#/store/visits.ts'

/** The store forgets by itself what belonged to a user who has left. */
const forgetDrafts = () => {
  removeStored('profileDetailsBackButton')
  removeStored('keptToast')
  PendingPhoto.clear()
  forgetRecords()
  visitStates.clear()
  completedSteps.clear()
  void removeOpenedFiles()
}

/** Signs the user of the kept token in: role and store change together, here and in `closeSession` only. */
export const openSession = (session: Session) => {
  const former = store.getState().auth.userId
  if (former && former !== session.user.id) forgetDrafts()
  setStoredRole(session.user.role.name)
  noteActivity()
  store.dispatch(auth.actions.auth(session))
}

/** For what changes the signed-in user, such as the role: whoever is locked or has left by then doesn't get in by it. */
export const renewSession = (session: Session) => {
  const { userId, isLocked } = store.getState().auth
  if (userId === session.user.id) openSession({ ...session, isLocked })
}

/** What becomes of the token of a user who leaves. */
const partings = {
  /** On a phone the refresh token stays: it lets the same user return after a biometric check. */
  forget: isPhone ? clearIdToken : clearTokens,
  forgetWithRefreshToken: clearTokens,
  /** The phone keeps it, unused, until its user can return. */
  rest: letIdTokenRest,
}

interface Leaving {
  token?: keyof typeof partings
  /** A session locked after idle time keeps its role. */
  keepsRole?: boolean
}

/** Makes the user a guest again, at once; resolves when the phone has forgotten the token too. */
export const closeSession = async ({ token = 'forget', keepsRole }: Leaving = {}) => {
  const forgotten = partings[token]()
  if (!keepsRole) removeStored('role')
  forgetDrafts()
  store.dispatch(auth.actions.auth(null))
  await forgotten
}

/** The ids that most requests need: those of the running tenant and of the signed-in user, or null. */
export const useSession = () =>
  [useAppSelector((state) => state.tenant.tenantId), useAppSelector((state) => state.auth.userId)] as const
