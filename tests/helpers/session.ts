import { RoleName } from '#/lib/records/role.ts'
import type { StoredToken } from '#/lib/records/token.ts'
import type { Session } from '#/store/slices/auth.ts'

/** The session of a signed-in candidate. */
export const sessionOf = (id: string): Session => ({
  user: { id, tenantId: 100, email: '', roleId: 3, role: { name: RoleName.Candidate } },
  userProfile: { userId: id, tenantId: 100, firstName: '', lastName: '' },
})

export const tokenOf = (sub: string, token = 'Bearer one'): StoredToken => ({
  token,
  sub,
  tenantId: 100,
  exp: 0,
  iss: '',
  scopes: [],
  requirePasswordUpdate: false,
})

/** Signs somebody in without a backend. The app's own code is loaded late, when a test has mocked what lies below it. */
export const enterAs = async (id: string) => {
  const { openSession } = await import('#/store/session.ts')
  const { setIdToken } = await import('#/store/tokens.ts')
  setIdToken(tokenOf(id))
  openSession(sessionOf(id))
}
