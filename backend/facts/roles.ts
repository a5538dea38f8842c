import { namesOf } from '../../src/lib/constantTable.ts'
import { RoleId, RoleName } from '../../src/lib/records/role.ts'

/** The number of each role, by its stored name. */
export const roleIds = Object.fromEntries(
  namesOf(RoleName).map((member) => [RoleName[member], RoleId[member]]),
) as Record<RoleName, number>

export const roleNameOf = (id: number) => RoleName[RoleId[id] ?? 'Guest']
