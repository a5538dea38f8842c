import { beforeEach, expect, test, vi } from 'vitest'
import type { HttpFailure, HttpRequest } from '#/phone/http.ts'
import { enterAs } from '../../tests/helpers/session.ts'
import { stubStorage } from '../../tests/helpers/storage.ts'

stubStorage()
stubStorage('sessionStorage')
vi.stubGlobal('window', {})
const answer = vi.hoisted(() => vi.fn())
vi.mock('#/phone/http.ts', () => ({ sendHttp: answer }))

const { addJobAlert } = await import('#/data/jobAlerts.ts')
const { saveProfile } = await import('#/data/profile.ts')
const { forgetRecords } = await import('#/store/knownRecords.ts')
const { store } = await import('#/store/store.ts')
const { tenant } = await import('#/store/slices/tenant.ts')
const { toastr } = await import('#/store/slices/toastr.ts')

const reply = (data: unknown) => ({ data: JSON.stringify(data), headers: {}, status: 200 })
const failure = (status: number): HttpFailure => ({ error: '{}', headers: {}, status })
const shownError = () => store.getState().toastr.error.title

/** A backend that knows job alerts and a profile, on a network that can lose what is sent and what is answered. */
const backend = { alerts: [] as { id: number; name: string }[], profile: {}, sent: 0 }
const working = { status: 0, losesSave: false, losesAnswer: false, breaksDown: false, isDown: false }
const network = { ...working }

beforeEach(async () => {
  Object.assign(backend, { alerts: [], profile: { tenantId: 100, userId: 'u1', dateOfBirth: '2000-01-01' }, sent: 0 })
  Object.assign(network, working)
  forgetRecords()
  await enterAs('u1')
  store.dispatch(tenant.actions.setTenant({ tenantId: 100, tenantAlias: '', tenantName: '' }))
  store.dispatch(toastr.actions.clear())
  answer.mockImplementation(async (address: string, { method, data }: HttpRequest) => {
    const isProfile = address.includes('userProfile')
    if (method === 'GET') {
      if (network.isDown) throw failure(0)
      return reply(isProfile ? backend.profile : { jobAlerts: backend.alerts })
    }
    backend.sent += 1
    if (!network.losesSave) {
      if (isProfile) Object.assign(backend.profile, data)
      else backend.alerts = [...backend.alerts, { id: backend.sent, ...(data as { name: string }) }]
    }
    network.isDown = network.breaksDown
    if (network.losesSave || network.losesAnswer) throw failure(network.status)
    return reply({})
  })
})

const add = (name: string) => addJobAlert(100, 'u1', { name } as Parameters<typeof addJobAlert>[2])

test.each([
  { what: 'has arrived without an answer', losesAnswer: true, isSaved: true },
  { what: 'has not arrived', losesSave: true, isSaved: false },
  { what: 'has not arrived, but is there from before', known: 'Desks', losesSave: true, isSaved: false },
  { what: 'has been refused, and another one came', losesAnswer: true, status: 409, isSaved: false },
])('a new record that $what: saved $isSaved', async ({ known, isSaved, ...faults }) => {
  if (known) await add(known)
  Object.assign(network, faults)
  const saving = add('Desks')
  await (isSaved ? saving : expect(saving).rejects.toThrow())
  expect(shownError()).toBe(isSaved ? '' : 'Network error')
})

test('what nobody could ask about is looked for before it goes out again, and an equal one can follow', async () => {
  Object.assign(network, { losesAnswer: true, breaksDown: true })
  await expect(add('Desks')).rejects.toThrow()
  Object.assign(network, working)
  await add('Desks')
  expect(backend.sent).toBe(1)
  await add('Desks')
  expect(backend.alerts).toHaveLength(2)
})

test('a refused save of the profile that only leaves something out is a failure', async () => {
  network.losesSave = true
  const saving = saveProfile(({ tenantId, userId }) => ({ tenantId, userId }))
  await expect(saving).rejects.toThrow()
  expect(shownError()).toBe('Network error')
})
