/*
 * Runs real saves of job alerts and the profile through the store against a fake `sendHttp`, and
 * checks when a save counts as arrived, as failed, or must not be sent again. Each test sets
 * faults on `network`, which the fake reads at every request, while `backend` keeps what has
 * arrived. `beforeEach` puts both back and forgets the known records, so no doubt about a lost
 * save passes from one test to the next.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import type { HttpFailure, HttpRequest } from '#/phone/http.ts'
import { later } from '../../tests/helpers/later.ts'
import { enterAs } from '../../tests/helpers/session.ts'
import { stubStorage } from '../../tests/helpers/storage.ts'

// Static imports run before any statement here, so the modules under test are fetched by `await
// import` further down, once these globals stand.
stubStorage()
stubStorage('sessionStorage')
vi.stubGlobal('window', {})
/**
 * `vi.mock` is moved above ordinary constants; only a hoisted one exists when its factory runs.
 */
const answer = vi.hoisted(() => vi.fn())
vi.mock('#/phone/http.ts', () => ({ sendHttp: answer }))

const { addJobAlert } = await import('#/data/jobAlerts.ts')
const { saveProfile } = await import('#/data/profile.ts')
const { forgetRecords, lastReplies, nextMoment } = await import('#/store/knownRecords.ts')
const { store } = await import('#/store/store.ts')
const { tenant } = await import('#/store/slices/tenant.ts')
const { toastr } = await import('#/store/slices/toastr.ts')

const reply = (data: unknown) => ({ data: JSON.stringify(data), headers: {}, status: 200 })
const failure = (status: number): HttpFailure => ({ error: '{}', headers: {}, status })
const shownError = () => store.getState().toastr.error.title

/** A backend that knows job alerts and a profile, on a network that can lose what is sent and what is answered. */
const backend = { alerts: [] as { id: number; name: string }[], profile: {}, sent: 0 }
/**
 * The state without faults, also used to heal the network in mid-test. Status 0 stands for no
 * answer at all, so a lost save is looked for unless a case names another status.
 */
const working = {
  status: 0,
  losesSave: false,
  losesAnswer: false,
  breaksDown: false,
  isDown: false,
  fallsSilent: false,
  isSilent: false,
  holds: undefined as Promise<void> | undefined,
}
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
      // These two faults touch reading only: a save still gets through while the list can't be
      // read.
      if (network.isDown) throw failure(0)
      if (network.isSilent) return new Promise(() => undefined)
      return reply(isProfile ? backend.profile : { jobAlerts: backend.alerts })
    }
    // Counts what was sent, even if it is lost below. The count also serves as the id of a new
    // alert.
    backend.sent += 1
    // A request waits for the promise that it finds here on its arrival; a later change of `holds`
    // concerns the next ones. The faults below are read after the wait, so a test can still set
    // them for a held request.
    await network.holds
    if (!network.losesSave) {
      if (isProfile) Object.assign(backend.profile, data)
      else backend.alerts = [...backend.alerts, { id: backend.sent, ...(data as { name: string }) }]
    }
    // Reading breaks only after a save, so the look before it works and the look after it doesn't.
    // With both faults unset, a save also ends an `isDown` or `isSilent` that a test has set
    // itself.
    network.isDown = network.breaksDown
    network.isSilent = network.fallsSilent
    if (network.losesSave || network.losesAnswer) throw failure(network.status)
    return reply({})
  })
})

const add = (name: string, frequencyId?: string) =>
  addJobAlert(100, 'u1', { name, frequencyId } as Parameters<typeof addJobAlert>[2])

// Where only the answer is lost, the alert is in the list each time, and the status decides: 0 and
// 504 count as unanswered, so it is found and the save succeeds. With 409 or 503 the failure is
// believed, though an equal alert is there.
test.each([
  { what: 'has arrived without an answer', losesAnswer: true, isSaved: true },
  { what: 'has not arrived', losesSave: true, isSaved: false },
  { what: 'has not arrived, but is there from before', known: 'Desks', losesSave: true, isSaved: false },
  { what: 'has been refused, and another one came', losesAnswer: true, status: 409, isSaved: false },
  { what: 'has failed by the answer, and another one came', losesAnswer: true, status: 503, isSaved: false },
  { what: 'has arrived behind a gateway that got no answer', losesAnswer: true, status: 504, isSaved: true },
])('a new record that $what: saved $isSaved', async ({ known, isSaved, ...faults }) => {
  // This one is in the list that is read before the second save, so finding it afterwards proves
  // nothing.
  if (known) await add(known)
  Object.assign(network, faults)
  const saving = add('Desks')
  await (isSaved ? saving : expect(saving).rejects.toThrow())
  expect(shownError()).toBe(isSaved ? '' : 'Network error')
})

test('what nobody could ask about is looked for before it goes out again, and an equal one can follow', async () => {
  // The alert arrives, but neither the answer nor the look after it gets through. The next try
  // finds it, sends nothing and settles the doubt, so the third is sent as a new one.
  Object.assign(network, { losesAnswer: true, breaksDown: true })
  await expect(add('Desks')).rejects.toThrow()
  Object.assign(network, working)
  await add('Desks')
  expect(backend.sent).toBe(1)
  await add('Desks')
  expect(backend.alerts).toHaveLength(2)
})

test('an equal one from elsewhere, newer than the last visit of the list, is not taken for what was lost', async () => {
  // The kept reply is empty although the backend has alert 77. Compared with that reply, 77 would
  // look new and the lost save would seem to have arrived.
  lastReplies.set('job-alerts', { data: { jobAlerts: [] }, askedAt: nextMoment() })
  backend.alerts = [{ id: 77, name: 'Desks' }]
  network.losesSave = true
  await expect(add('Desks')).rejects.toThrow()
})

// After 1 second the second save still waits for the first, and then reads a list that has the
// first one's alert. After 11 it has gone ahead of the first, which can arrive at any time, so
// nothing found could be proof.
test.each([
  { when: 'before the next goes out', seconds: 1 },
  { when: 'when the next has gone ahead', seconds: 11 },
])('an equal one that arrives $when is not taken for that', async ({ seconds }) => {
  vi.useFakeTimers()
  const [arrival, loss] = [later<void>(), later<void>()]
  network.holds = arrival.promise
  const first = add('Desks')
  // Lets the first save read the list and reach its hold before `holds` is replaced for the
  // second.
  await vi.advanceTimersByTimeAsync(0)
  network.holds = loss.promise
  const second = expect(add('Desks')).rejects.toThrow()
  await vi.advanceTimersByTimeAsync(seconds * 1000)
  vi.useRealTimers()
  arrival.resolve()
  await first
  network.losesSave = true
  loss.resolve()
  await second
  expect(backend.alerts).toHaveLength(1)
})

test('a list that cannot be read, or stays silent, keeps nobody from sending, and nobody hears of it', async () => {
  network.isDown = true
  await add('Desks')
  expect(shownError()).toBe('')
  vi.useFakeTimers()
  network.isSilent = true
  const saving = add('Chairs')
  // Just beyond the 10 seconds after which `sendOnce` stops waiting for the list and sends.
  await vi.advanceTimersByTimeAsync(10_100)
  vi.useRealTimers()
  await saving
  expect(backend.alerts).toHaveLength(2)
})

// The user changes after 5 seconds, and the silent look is given up after 10. In the first case
// this comes before sending, in the second before the error toast.
test.each([
  { what: 'before it goes out, is not sent for', isSilent: true, sent: 0 },
  { what: 'after its answer was lost, troubles not', losesAnswer: true, fallsSilent: true, sent: 1 },
])('a save that looks at the list $what the next user', async ({ sent, ...faults }) => {
  Object.assign(network, faults)
  vi.useFakeTimers()
  const left = expect(add('Desks')).rejects.toThrow('The user has left')
  await vi.advanceTimersByTimeAsync(5_000)
  await enterAs('u2')
  await vi.advanceTimersByTimeAsync(5_100)
  vi.useRealTimers()
  await left
  expect(backend.sent).toBe(sent)
  expect(shownError()).toBe('')
})

test('what was lost can be sent also after another of its name was saved', async () => {
  Object.assign(network, { losesSave: true })
  await expect(add('Desks')).rejects.toThrow()
  Object.assign(network, working)
  // A save that succeeds drops all doubts of its record name, so the daily alert isn't taken for
  // the lost one.
  await add('Desks', 'daily')
  await add('Desks')
  expect(backend.alerts).toHaveLength(2)
})

test('a refused save of the profile that only leaves something out is a failure', async () => {
  network.losesSave = true
  // Both ids equal those of the stored profile, so there is no news to look for, and a profile
  // that can be read is no proof of arrival.
  const saving = saveProfile(({ tenantId, userId }) => ({ tenantId, userId }))
  await expect(saving).rejects.toThrow()
  expect(shownError()).toBe('Network error')
})
