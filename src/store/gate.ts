import type { RoleName } from '#/lib/records/role.ts'
import { readJson } from '#/store/storage.ts'
import type { RootState } from '#/store/store.ts'

/** Read afresh on every call; a stored null is a guest's too. */
export const storedRole = () => readJson<RoleName | null>('role')

/** The phone knows its user, who needn't be let in: the app may just be starting, or locked. */
export const isUserKnown = () => Boolean(storedRole())

/**
 * The one place that tells who is locked out: the route on which a known user must prove who they are before any other
 * opens. There is none for guests, and for those who are in.
 */
export const closedGate = ({ auth }: RootState) => (isUserKnown() && (!auth.userId || auth.isLocked) ? '/' : undefined)
