import { RoleName } from '#/lib/records/role.ts'
import type { Session } from '#/store/slices/auth.ts'

/** The session of a signed-in candidate. */
export const sessionOf = (id: string): Session => ({
  token: { token: 'Bearer one', sub: id, tenantId: 100, exp: 0, iss: '', scopes: [], requirePasswordUpdate: false },
  user: { id, tenantId: 100, email: '', roleId: 3, role: { name: RoleName.Candidate } },
  userProfile: { userId: id, tenantId: 100, firstName: '', lastName: '' },
})
