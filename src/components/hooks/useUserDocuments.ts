import { useRef, useState } from 'react'
import { apiService } from '#/api/apiService.ts'
import { useLoad } from '#/components/hooks/useLoad.ts'
import type { UserDocument } from '#/lib/records/user.ts'
import { useSession } from '#/store/session.ts'

/** Holds what `choose` makes of the signed-in user's documents; null until the profile is there. */
const useProfileDocuments = <Chosen>(choose: (documents: UserDocument[]) => Chosen, type = '') => {
  const [tenantId, userId] = useSession()
  const cause = `${tenantId} ${userId} ${type}`
  const [held, hold] = useState<{ cause: string; chosen: Chosen }>()
  const lastAsked = useRef(cause)

  useLoad(async () => {
    lastAsked.current = cause
    if (!tenantId || !userId) return
    const profile = await apiService.fetchUserProfile(tenantId, userId)
    // By now another user may have signed in.
    if (lastAsked.current !== cause) return
    if (profile) hold({ cause, chosen: choose(profile.documents ?? []) })
    else console.error('No user profile found!')
  }, cause)

  const chosen = held?.cause === cause ? held.chosen : null
  return [chosen, (next: Chosen) => hold({ cause, chosen: next })] as const
}

/** The user's documents of the given types, or all of them, and a setter for a screen that has just changed them. */
export const useUserDocuments = (types?: string[]) =>
  useProfileDocuments((documents) => (types ? documents.filter(({ type }) => types.includes(type)) : documents))

/** The one document of a type. Where there are several, none is the one. */
export const useUserDocument = (type: string) =>
  useProfileDocuments<UserDocument | null>((documents) => {
    const [document, another] = documents.filter((one) => one.type === type)
    if (!another) return document ?? null
    console.error(`Single document fetch has been called, but multiple documents are found of type: ${type}`)
    return null
  }, type)
