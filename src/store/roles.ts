import { RoleName } from '#/lib/records/role.ts'
import { readJson, writeJson } from '#/store/storage.ts'

/** The stored role, read afresh on every call; a stored null is a guest's too. */
const storedRole = () => readJson<RoleName | null>('role')

export const setStoredRole = (role: RoleName) => writeJson('role', role)

export const isGuest = () => !storedRole()
export const isLinkedAssociate = () => storedRole() === RoleName.LinkedAssociate
export const isAssociate = () => storedRole() === RoleName.Associate || isLinkedAssociate()
export const isAssociateOrLinked = isAssociate
export const isCandidate = () => storedRole() === RoleName.Candidate

export const getRole = () => {
  const role = storedRole()
  return role === undefined ? RoleName.Guest : role
}

export const pickByRole = <T>(byRole: Partial<Record<RoleName, T>>) => {
  const role = getRole()
  return role ? byRole[role] : undefined
}
