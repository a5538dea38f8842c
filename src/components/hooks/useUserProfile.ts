import { apiService } from '#/api/apiService.ts'
import { useOwnRead } from '#/components/hooks/useOwnRead.ts'
import type { UserProfile } from '#/lib/records/user.ts'

let shared: { user: string; profile: Promise<UserProfile> } | undefined

/** Pieces of the profile that are asked for at the same moment, as a screen opens, come with one request. */
const readProfile = (tenantId: number, userId: string) => {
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

/** The user's documents of the given types, or all of them. */
export const useUserDocuments = (types?: string[]) =>
  useOwnRead(async (tenantId, userId) => {
    const { documents } = await readProfile(tenantId, userId)
    return (documents ?? []).filter(({ type }) => !types || types.includes(type))
  }, types?.join())

/** The one document of a type, or null. Where there are several, none is the one. */
export const useUserDocument = (wanted: string) =>
  useOwnRead(async (tenantId, userId) => {
    const { documents } = await readProfile(tenantId, userId)
    const [document, another] = (documents ?? []).filter(({ type }) => type === wanted)
    if (!another) return document ?? null
    console.error(`Single document fetch has been called, but multiple documents are found of type: ${wanted}`)
    return null
  }, wanted)
