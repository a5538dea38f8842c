import type { RoleName } from '#/lib/records/role.ts'
import type { User, UserProfile } from '#/lib/records/user.ts'
import { documentsOf } from './documents.ts'
import { emailOf, type Hire, hires, phoneOf } from './hires.ts'
import { profileDetails } from './profiles.ts'
import { roleIds } from './roles.ts'

/** A person with an account: how they sign in, and the records that the backend keeps of them. */
export interface Account {
  id: string
  /** What the account is there to show, told to whoever starts the app. The many new hires are told of together. */
  purpose: string
  password: string
  isEmailConfirmed: boolean
  /** Wrong passwords since the last sign-in; the sixth locks the account. */
  wrongPasswords: number
  requirePasswordUpdate: boolean
  /** A changed address that waits for its confirmation. */
  newEmail?: string
  /** The user doesn't want to be written to, for a time or for good. */
  deactivation?: Deactivation
  user: User
  profile: UserProfile
}

export interface Deactivation {
  endDate: string | null
  reason: string
  temporary: boolean
}

interface Person {
  id: string
  email: string
  role: RoleName
  firstName: string
  lastName: string
  tenantId?: number
  phone?: string
  state?: string
}

/** The password of every account of the stand-in backend. */
export const commonPassword = 'Welcome-2026'

export const makeAccount = (person: Person, more: Partial<Account> = {}): Account => {
  const { id, email, role, firstName, lastName, tenantId = 100, phone, state } = person
  return {
    id,
    purpose: '',
    password: commonPassword,
    isEmailConfirmed: true,
    wrongPasswords: 0,
    requirePasswordUpdate: false,
    user: {
      id,
      tenantId,
      email,
      roleId: roleIds[role],
      role: { name: role },
      clientTraceId: `CT-${id}`,
      namCandidateId: role === 'associate' || role === 'linkedAssociate' ? `N-${id}` : null,
      availableForWork: role === 'associate' ? { isAvailable: true } : null,
    },
    profile: {
      userId: id,
      tenantId,
      firstName,
      lastName,
      preferredLanguage: 'en-US',
      phone,
      state,
      documents: documentsOf(id, tenantId),
      ...profileDetails[id],
    },
    ...more,
  }
}

const purposeOf = (hire: Hire) => {
  if (hire.isExempt) return 'a new hire (United States) who is exempt from state tax'
  return hire === hires[0] ? `a new hire (United States) in ${hire.state} for ${hire.client}` : ''
}

export const accounts: Account[] = [
  makeAccount(
    { id: 'u1', email: 'candidate@example.com', role: 'candidate', firstName: 'Casey', lastName: 'Moreau' },
    { purpose: 'a candidate with applications and favourite jobs' },
  ),
  makeAccount(
    { id: 'u2', email: 'associate@example.com', role: 'associate', firstName: 'Alex', lastName: 'Tremblay' },
    { purpose: 'an associate with assignments and timesheets' },
  ),
  makeAccount(
    { id: 'u3', email: 'linked@example.com', role: 'linkedAssociate', firstName: 'Lin', lastName: 'Okafor' },
    { purpose: 'a candidate account linked to an associate' },
  ),
  makeAccount(
    { id: 'u4', email: 'unconfirmed@example.com', role: 'candidate', firstName: 'Noor', lastName: 'Haddad' },
    { purpose: 'an account whose address is not confirmed yet', isEmailConfirmed: false },
  ),
  makeAccount(
    { id: 'u5', email: 'newpassword@example.com', role: 'candidate', firstName: 'Pat', lastName: 'Singh' },
    { purpose: 'an account that must choose a new password', requirePasswordUpdate: true },
  ),
  makeAccount(
    { id: 'u6', email: 'newassociate@example.com', role: 'associate', firstName: 'Mika', lastName: 'Laurent' },
    { purpose: 'an associate who has no assignment yet' },
  ),
  ...hires.map((hire, index) => {
    const [firstName = '', lastName = ''] = hire.name.split(' ')
    return makeAccount(
      {
        id: `h${index + 1}`,
        email: emailOf(hire),
        role: 'candidate',
        firstName,
        lastName,
        tenantId: 101,
        phone: phoneOf(hire, index),
        state: hire.state,
      },
      { purpose: purposeOf(hire) },
    )
  }),
]

export const findByEmail = (accounts: Account[], email = '') =>
  accounts.find(({ user }) => user.email.toLowerCase() === email.trim().toLowerCase())

/** The backend's name for the first rule that a new password breaks. */
export const passwordFault = (password: string) =>
  [
    { rule: /.{8}/, fault: 'PasswordMinimumLengthError' },
    { rule: /[A-Z]/, fault: 'PasswordRequiresUppercaseError' },
    { rule: /[a-z]/, fault: 'PasswordRequiresLowercaseError' },
    { rule: /\d/, fault: 'PasswordRequiresNumberError' },
    { rule: /[^\w\s]/, fault: 'PasswordRequiresSymbolError' },
  ].find(({ rule }) => !rule.test(password))?.fault
