import type { RoleName } from '#/lib/records/role.ts'

/** The backend's number of each role. */
export const roleIds: Record<RoleName, number> = {
  admin: 1,
  associate: 2,
  candidate: 3,
  guest: 4,
  common: 5,
  linkedAssociate: 6,
}

export const roleNameOf = (id: number) =>
  (Object.keys(roleIds) as RoleName[]).find((name) => roleIds[name] === id) ?? 'guest'
