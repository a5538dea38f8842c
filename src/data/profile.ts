import { useMemo } from 'react'
import { apiService } from '#/api/apiService.ts'
import { trackErrorTrace } from '#/api/reports/errorReporting.ts'
import type { Extras } from '#/api/verbs.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import { type Read, useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { useSaves } from '#/components/hooks/useSaves.ts'
import { sendOnce } from '#/data/sendOnce.ts'
import type { UserProfile } from '#/lib/records/user.ts'
import { lastEndOf, nextMoment, saveRecord, savesOf, withSaves } from '#/store/knownRecords.ts'
import { auth } from '#/store/slices/auth.ts'
import { type StoreUpdate, storeUpdate } from '#/store/storeUpdate.ts'
import { store, useAppSelector } from '#/store/store.ts'

const name = 'profile'

const storedProfile = () => store.getState().auth.userProfile

/** For a request that starts now: saves that end before its answer comes may be unknown to that. */
const intoStore = (statusName: 'fetchUserProfileStatus' | 'updateUserProfileStatus'): StoreUpdate => {
  const askedAt = nextMoment()
  return {
    ...storeUpdate(auth.actions, statusName, 'updateUserProfile'),
    dataUpdateAction: (reply: UserProfile | null) => {
      const ended = savesOf(name).filter(({ endedAt }) => endedAt < Infinity)
      return auth.actions.updateUserProfile(withSaves({ data: reply, askedAt }, ended) ?? null)
    },
  }
}

/** With what is still being saved. */
const withRunningSaves = (profile: UserProfile, saves = savesOf(name)) =>
  withSaves({ data: profile, askedAt: lastEndOf(saves) }, saves) ?? profile

/** For what changes the profile at the backend by another way, such as a signed paper. */
export const refreshProfile = () => {
  const { tenant, auth: session } = store.getState()
  return apiService.fetchUserProfile(tenant.tenantId!, session.userId!, intoStore('fetchUserProfileStatus'))
}

type ProfileChange = Partial<UserProfile> & Pick<UserProfile, 'tenantId' | 'userId'>

/** What a change says that the profile doesn't. */
const newsOf = (change: object, profile: object) =>
  Object.fromEntries(
    Object.entries(change).filter(
      ([member, value]) => JSON.stringify(value) !== JSON.stringify((profile as Record<string, unknown>)[member]),
    ),
  )

const isNone = (news: object) => Object.keys(news).length === 0

interface Sending {
  send?: (profile: ProfileChange, extras: Extras) => Promise<unknown>
  /** Sends this member alone. */
  member?: keyof UserProfile
}

/**
 * Saves what `change` makes of the profile. Many saves send it whole: they go out one after the other, and each is made of
 * what the backend has by then, with all that is still on its way, so that none undoes another, nor what was changed
 * elsewhere. Should that be out of reach, nothing is sent.
 */
export const saveProfile = async (
  change: (newest: UserProfile) => ProfileChange,
  { send = apiService.upsertUserProfile, member }: Sending = {},
) => {
  const before = storedProfile()
  if (!before) throw new Error('There is no profile to save')
  const news = newsOf(change(before), before)
  const shown = (known: UserProfile) => ({ ...known, ...news })
  /** `change` itself adds what is being saved here. */
  const readNewest = async () => {
    const askedAt = nextMoment()
    const data = await readProfile(before.tenantId, before.userId)
    const others = savesOf(name).filter((save) => save.change !== shown)
    return withSaves({ data, askedAt }, others)!
  }
  const sendNewest = async (stay: () => void) => {
    const newest = member ? before : await readNewest()
    const sent = change(newest)
    // The answer can leave out what was sent, such as the branch. Documents are saved by themselves: one may come or go.
    const dataTransform = [(reply: unknown) => reply && { ...sent, ...reply, documents: storedProfile()?.documents }]
    const intoProfile = { storeUpdate: intoStore('updateUserProfileStatus'), hooks: { dataTransform } }
    return sendOnce<unknown, UserProfile>(name, stay, (extras) => send(sent, { ...intoProfile, ...extras }), {
      load: refreshProfile,
      before: newest,
      // Nothing to compare is no proof that it has arrived.
      find: (now) => (isNone(news) || !isNone(newsOf(news, now)) ? undefined : now),
    })
  }
  // A profile that is on its way whole bears the member as it was.
  await saveRecord(name, sendNewest, { id: member ?? 'whole', after: 'whole', change: shown })
}

/** The profile that the store holds since the sign-in, with all saves since. Should it be missing there, it is asked for. */
export const useStoredProfile = (): Read<UserProfile> => {
  const { userProfile, fetchUserProfileStatus: status } = useAppSelector((state) => state.auth)
  const [saves] = useSaves(name)
  const data = useMemo(() => userProfile && withRunningSaves(userProfile, saves), [userProfile, saves])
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
export const useUserProfile = () => useOwnRead(readProfile, '', { record: name })
