import { expect, test, vi } from 'vitest'
import { RoleName } from '#/lib/records/role.ts'
import type { Session } from '#/store/slices/auth.ts'

const stored = new Map<string, string>()
vi.stubGlobal('localStorage', {
  getItem: (key: string) => stored.get(key) ?? null,
  setItem: (key: string, value: string) => stored.set(key, value),
  removeItem: (key: string) => stored.delete(key),
})
const { closeSession, openSession } = await import('#/store/session.ts')

const session = (id: string): Session => ({
  token: { token: 't', sub: id, tenantId: 100, exp: 0, iss: '', scopes: [], requirePasswordUpdate: false },
  user: { id, tenantId: 100, email: '', roleId: 3, role: { name: RoleName.Candidate } },
  userProfile: { userId: id, tenantId: 100, firstName: '', lastName: '' },
})

test('half-written personal details are for nobody else', () => {
  const isKeptAfter = (change: () => void) => {
    openSession(session('u1'))
    stored.set('profileDetailsForm', '{"phone":"4165550100"}')
    change()
    return stored.has('profileDetailsForm')
  }
  expect(isKeptAfter(() => openSession(session('u1')))).toBe(true)
  expect(isKeptAfter(() => openSession(session('u2')))).toBe(false)
  expect(isKeptAfter(closeSession)).toBe(false)
})
