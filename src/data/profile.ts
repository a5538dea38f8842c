import { apiService } from '#/api/apiService.ts'
import { trackErrorTrace } from '#/api/reports/errorReporting.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import { type Read, useOwnRead } from '#/components/hooks/useOwnRead.ts'
import type { UserProfile } from '#/lib/records/user.ts'
import { auth } from '#/store/slices/auth.ts'
import { type StoreUpdate, storeUpdate } from '#/store/storeUpdate.ts'
import { store, useAppSelector } from '#/store/store.ts'

let last: Promise<unknown> = Promise.resolve()

/** One request after the other. Whoever has left by their turn saves nothing under the next user's name. */
const inTurn = <Result>(act: () => Promise<Result>): Promise<Result> => {
  const asker = store.getState().auth.userId
  const turn = last.then(() => {
    if (!asker || store.getState().auth.userId !== asker) throw new Error('The user has left')
    return act()
  })
  last = turn.catch(() => undefined)
  return turn
}

const intoStore: StoreUpdate = {
  ...storeUpdate(auth.actions, 'updateUserProfileStatus', 'updateUserProfile'),
  // Documents are saved by themselves: one may have come or gone since this save went out.
  dataUpdateAction: (reply: UserProfile | null) =>
    auth.actions.updateUserProfile(reply && { ...reply, documents: store.getState().auth.userProfile?.documents }),
}

type ProfileChange = Partial<UserProfile> & Pick<UserProfile, 'tenantId' | 'userId'>

/**
 * Saves what `change` makes of the profile. Many saves send it whole: each is made of the newest one when its turn comes,
 * so that none undoes another.
 */
export const saveProfile = (
  change: (newest: UserProfile) => ProfileChange,
  send: (profile: ProfileChange, update: StoreUpdate) => Promise<unknown> = apiService.upsertUserProfile,
) =>
  inTurn(async () => {
    const { userProfile } = store.getState().auth
    if (!userProfile) throw new Error('There is no profile to save')
    return send(change(userProfile), intoStore)
  })

/** For what changes the profile at the backend by another way, such as a signed paper. */
export const refreshProfile = () =>
  inTurn(() => {
    const { tenant, auth: session } = store.getState()
    const update = storeUpdate(auth.actions, 'fetchUserProfileStatus', 'updateUserProfile')
    return apiService.fetchUserProfile(tenant.tenantId!, session.userId!, update)
  })

/** The profile that the store holds since the sign-in, with all saves since. Should it be missing there, it is asked for. */
export const useStoredProfile = (): Read<UserProfile> => {
  const { userProfile: data, fetchUserProfileStatus: status } = useAppSelector((state) => state.auth)
  const reload = useUserLoad(async () => {
    if (store.getState().auth.userProfile) return
    const found: unknown = await refreshProfile()
    if (!found) trackErrorTrace('No user profile found!')
  })
  return { data, status, reload }
}

let shared: { user: string; profile: Promise<UserProfile> } | undefined

/** Pieces of the profile that are asked for at the same moment, as a screen opens, come with one request. */
export const readProfile = (tenantId: number, userId: string) => {
  const user = `${tenantId} ${userId}`
  if (shared?.user !== user) {
    const profile = apiService.fetchUserProfile(tenantId, userId).then((found) => {
      if (!found) throw new Error('No user profile found!')
      return found
    })
    shared = { user, profile }
    // A moment later the profile may have changed.
    setTimeout(() => (shared = undefined))
  }
  return shared.profile
}

/** The profile as the backend has it now. The store holds it as it was at the sign-in, with all saves since. */
export const useUserProfile = () => useOwnRead(readProfile)
