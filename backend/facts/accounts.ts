import type { RoleName } from '#/lib/records/role.ts'
import type { User, UserProfile } from '#/lib/records/user.ts'
import { roleIds } from './roles.ts'

/** A person with an account: how they sign in, and the records that the backend keeps of them. */
export interface Account {
  id: string
  password: string
  isEmailConfirmed: boolean
  requirePasswordUpdate: boolean
  user: User
  profile: UserProfile
}

interface Person {
  id: string
  /** The part of the address before the "@": it says what the account is there for. */
  name: string
  role: RoleName
  firstName: string
  lastName: string
}

/** The password of every account of the stand-in backend. */
export const commonPassword = 'Welcome-2026'

export const makeAccount = (person: Person, more: Partial<Account> = {}): Account => {
  const { id, name, role, firstName, lastName } = person
  const tenantId = 100
  return {
    id,
    password: commonPassword,
    isEmailConfirmed: true,
    requirePasswordUpdate: false,
    user: {
      id,
      tenantId,
      email: `${name}@example.com`,
      roleId: roleIds[role],
      role: { name: role },
      clientTraceId: `CT-${id}`,
    },
    profile: { userId: id, tenantId, firstName, lastName, preferredLanguage: 'en-US', documents: [] },
    ...more,
  }
}

export const accounts: Account[] = [
  makeAccount({ id: 'u1', name: 'candidate', role: 'candidate', firstName: 'Casey', lastName: 'Moreau' }),
  makeAccount({ id: 'u2', name: 'associate', role: 'associate', firstName: 'Alex', lastName: 'Tremblay' }),
  makeAccount({ id: 'u3', name: 'linked', role: 'linkedAssociate', firstName: 'Lin', lastName: 'Okafor' }),
  makeAccount(
    { id: 'u4', name: 'unconfirmed', role: 'candidate', firstName: 'Noor', lastName: 'Haddad' },
    { isEmailConfirmed: false },
  ),
  makeAccount(
    { id: 'u5', name: 'newpassword', role: 'candidate', firstName: 'Pat', lastName: 'Singh' },
    { requirePasswordUpdate: true },
  ),
]
