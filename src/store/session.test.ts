import { expect, test } from 'vitest'
import { stubStorage } from '../../tests/storage.ts'
import { sessionOf } from '../../tests/session.ts'

const stored = stubStorage()
const { closeSession, openSession } = await import('#/store/session.ts')

test('half-written personal details are for nobody else', () => {
  const isKeptAfter = (change: () => void) => {
    openSession(sessionOf('u1'))
    stored.set('profileDetailsForm', '{"phone":"4165550100"}')
    change()
    return stored.has('profileDetailsForm')
  }
  expect(isKeptAfter(() => openSession(sessionOf('u1')))).toBe(true)
  expect(isKeptAfter(() => openSession(sessionOf('u2')))).toBe(false)
  expect(isKeptAfter(closeSession)).toBe(false)
})
