import { RoleName } from '#/lib/records/role.ts'
import { readJson, writeJson } from '#/store/storage.ts'
import { store } from '#/store/store.ts'

/** Read afresh on every call; a stored null is a guest's too. */
const storedRole = () => readJson<RoleName | null>('role')

/** The phone knows its user, who needn't be signed in: the app may just be starting, or locked. */
export const isUserKnown = () => Boolean(storedRole())

const currentRole = () => (store.getState().auth.userId ? storedRole() : undefined)

export const setStoredRole = (role: RoleName) => writeJson('role', role)

export const isGuest = () => !currentRole()
export const isLinkedAssociate = () => currentRole() === RoleName.LinkedAssociate
export const isAssociate = () => currentRole() === RoleName.Associate || isLinkedAssociate()
export const isAssociateOrLinked = isAssociate
export const isCandidate = () => currentRole() === RoleName.Candidate

export const getRole = () => {
  const role = currentRole()
  return role === undefined ? RoleName.Guest : role
}

export const pickByRole = <T>(byRole: Partial<Record<RoleName, T>>) => {
  const role = getRole()
  return role ? byRole[role] : undefined
}
