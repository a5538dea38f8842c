/*
 * Answers which role the present user has for the screens. Every question goes through
 * `currentRole`, which asks the gate and the stored role anew, so a lock counts at the next call.
 */
import { RoleName } from '#/lib/records/role.ts'
import { closedGate, storedRole } from '#/store/gate.ts'
import { writeJson } from '#/store/storage.ts'
import { store } from '#/store/store.ts'

/** Whoever is locked out is a guest to all screens. */
const currentRole = () => (closedGate(store.getState()) ? undefined : storedRole())

export const setStoredRole = (role: RoleName) => writeJson('role', role)

export const isGuest = () => !currentRole()
export const isLinkedAssociate = () => currentRole() === RoleName.LinkedAssociate
/**
 * True for linked associates too; `isLinkedAssociate` tells them apart.
 */
export const isAssociate = () => currentRole() === RoleName.Associate || isLinkedAssociate()
export const isAssociateOrLinked = isAssociate
export const isCandidate = () => currentRole() === RoleName.Candidate

export const getRole = () => {
  const role = currentRole()
  return role === undefined ? RoleName.Guest : role
}

/**
 * A role without an entry gives undefined.
 */
export const pickByRole = <T>(byRole: Partial<Record<RoleName, T>>) => {
  const role = getRole()
  return role ? byRole[role] : undefined
}
