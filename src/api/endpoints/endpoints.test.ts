/*
 * Calls the endpoints through apiService with only `sendHttp` replaced, so paths, client, verbs
 * and store work together as in the app. `answer` and `refuse` set what the transport replies,
 * `last` and `parts` show what reached it. The tests look at the address, the body, the value for
 * the caller, and the store with its toasts.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import type { HttpRequest } from '#/phone/http.ts'
import { stubStorage } from '../../../tests/helpers/storage.ts'

// Storage and `window` have to exist before the app's modules load, which is why those are
// imported dynamically below.
stubStorage()
vi.stubGlobal('window', {})
/**
 * Vitest moves `vi.mock` above the other statements. Without `vi.hoisted` its factory could meet
 * `sent` before it has a value.
 */
const sent = vi.hoisted(() => vi.fn())
vi.mock('#/phone/http.ts', () => ({ sendHttp: sent }))

const { apiService } = await import('#/api/apiService.ts')
const { store } = await import('#/store/store.ts')
const { toastr } = await import('#/store/slices/toastr.ts')
const { job } = await import('#/store/slices/job.ts')
const { storeUpdate } = await import('#/store/storeUpdate.ts')

/**
 * `data` is the raw text of the reply; the client does the parsing.
 */
const answer = (data: unknown) => sent.mockResolvedValue({ data, headers: {}, status: 200 })
/**
 * A refusal rejects, with its body as JSON text in `error` and not in `data`.
 */
const refuse = (body: object, status = 400) =>
  sent.mockRejectedValue({ error: JSON.stringify(body), headers: {}, status })
/**
 * Throws if nothing has been sent since the last reset or clear, because there is no call to take
 * apart.
 */
const last = () => {
  const [address, request] = sent.mock.lastCall as [string, HttpRequest]
  return { address: address.replace('/rwmBackend/', ''), ...request }
}
/**
 * The form's parts in the order they were added, with each file reduced to its name so that
 * toEqual can compare them.
 */
const parts = () =>
  [...(last().data as FormData)].map(([name, value]) => [name, value instanceof File ? value.name : value])

beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {})
  // The reset also drops the prepared reply, so `answer` has to follow it. The toasts are cleared
  // because the tests share one store.
  sent.mockReset()
  answer('{}')
  store.dispatch(toastr.actions.clear())
})

test('no id leads to another endpoint', async () => {
  await apiService.fetchAssignment(100, 'u 1', '../../7?x=1#')
  // Slashes, "?" and "#" are escaped, so the id stays one segment of the path.
  expect(last().address).toBe('tenant/100/user/u%201/assignment/..%2F..%2F7%3Fx%3D1%23')
  await apiService.fetchSkillCategoryList(100, 'R&D +')
  expect(last().address).toBe('tenants/100/skills?q=R%26D%20%2B')
  // Forgets the calls above but keeps the reply, so that the last check counts only what follows.
  sent.mockClear()
  // ".." has nothing to escape and would still climb a level, and an empty id would leave the
  // address of the collection. Both are refused before anything is sent.
  await expect(apiService.fetchAssignment(100, 'u1', '..')).rejects.toThrow('no part of a path')
  await expect(apiService.fetchUser(100, '')).rejects.toThrow('no part of a path')
  expect(sent).not.toHaveBeenCalled()
})

test('an empty reply to a list is an empty list', async () => {
  answer('')
  await expect(apiService.fetchApplications(100, 'u1')).resolves.toEqual([])
  const noSkills = { userSkills: [], categories: {}, levels: {}, languageLevels: {} }
  // An empty body, a missing list and a null list all have to give the same empty result.
  for (const reply of ['', '{}', '{"userSkills": null}']) {
    answer(reply)
    await expect(apiService.fetchUserSkills(100, 'u1')).resolves.toEqual(noSkills)
  }
})

test('a confirmation code goes out as its link has it', async () => {
  await apiService.confirmCreatedAccount(100, 'a%2Bb==&tenantId=7#x')
  // "%2B" doesn't become "%252B", and "==" stays. Only "&" and "#" are escaped, which would
  // otherwise start a parameter or a fragment.
  expect(last().address).toBe('tenant/100/user/confirm-email?code=a%2Bb==%26tenantId=7%23x')
})

test('an unconfirmed address is no sign-in', async () => {
  // This text isn't JSON and reaches the caller unchanged, as the token.
  answer('token.text')
  await expect(apiService.loginNam('a@b.c', 'p')).resolves.toBe('token.text')
  answer('{"email": "a@b.c", "isEmailConfirmed": false}')
  await expect(apiService.loginNam('a@b.c', 'p')).rejects.toMatchObject({
    message: 'EMAIL_NOT_CONFIRMED',
    response: { data: { email: 'a@b.c' } },
  })
})

test.each([
  ['userVerifyEmail', { errorName: 'DataValidationError' }, false],
  ['userVerifyEmail', { errorName: 'OtherError' }, true],
  ['deleteUser', { errorName: 'BadCredentialsError', passwordPlain: 'wrong' }, false],
  ['deleteUser', { errorName: 'BadCredentialsError' }, true],
] as const)('%s refused with %o shows a toast: %s', async (method, body, isShown) => {
  refuse(body)
  const call =
    method === 'deleteUser'
      ? apiService.deleteUser({ tenantId: 100, userId: 'u1' })
      : apiService.userVerifyEmail(100, 'a+b@c.d')
  await expect(call).rejects.toThrow()
  // The title is an empty text as long as no error toast is up.
  expect(Boolean(store.getState().toastr.error.title)).toBe(isShown)
})

test('a deletion keeps the ids for the store', async () => {
  answer('{"id": 1, "done": true}')
  // The id asked for replaces the 1 of the reply, and `done` is kept. The check below shows that
  // the ids aren't sent as a body.
  await expect(apiService.deleteTenant({ id: 7 })).resolves.toEqual({ id: 7, done: true })
  expect(last()).toMatchObject({ method: 'DELETE', data: undefined })
})

test('what is gone already counts as deleted', async () => {
  refuse({ errorName: 'NotFoundError' }, 404)
  // This would throw and fail the test if the 404 rejected.
  await apiService.deleteDocumentUrl(100, 'u1', 'file1')
  expect(store.getState().toastr.error.title).toBe('')
  refuse({ errorName: 'ForbiddenError' }, 403)
  await expect(apiService.deleteDocumentUrl(100, 'u1', 'file1')).rejects.toThrow()
})

test('uploads skip what is empty', async () => {
  const files = [new File(['x'], 'cv.pdf'), new File(['y'], 'photo.jpg')]
  await apiService.createDocument(100, 'u1', files, 'cv', '', '', 'hello')
  expect(parts()).toEqual([
    ['file', 'cv.pdf'],
    ['file', 'photo.jpg'],
    ['documentType', 'cv'],
    ['comment', 'hello'],
  ])
  // Number, expiration and comment aren't given, so the form has no part for them and the stored
  // values stay.
  const record = { tenantId: 100, userId: 'u1', id: 'd1', type: 'id', name: 'Passport' }
  await apiService.updateDocument(record, [{ id: 4 }, { id: 9 }])
  expect(parts()).toEqual([
    ['type', 'id'],
    ['name', 'Passport'],
    ['urlsToRemove', '4,9'],
  ])
  // An empty list still makes the part, with an empty text; left out altogether, there would be
  // none.
  await apiService.updateDocument(record, [])
  expect(parts().at(-1)).toEqual(['urlsToRemove', ''])
})

test('an empty search reply is an empty result, for the caller and in the store', async () => {
  answer('')
  const page = await apiService.fetchJobs(
    100,
    { title: 'cook' },
    0,
    storeUpdate(job.actions, 'fetchJobsStatus', 'setJobs'),
  )
  // The empty body is made into a complete page before the store gets it, so neither side has to
  // handle a missing list.
  expect(page).toEqual({ hasMore: false, nextIndex: 0, result: [], total: 0 })
  expect(store.getState().job.jobs).toEqual(page)
})

test('a branch filter becomes the query, and nobody else hears of it', async () => {
  // A fresh list, so that only the events of this one call are compared.
  window.dataLayer = []
  await apiService.fetchBranches(100, { address: 'Main St & 1st', latitude: undefined })
  // A filter without a value goes out as the text "null" and isn't dropped.
  expect(last().address).toBe('tenant/100/branch?address=Main%20St%20%26%201st&latitude=null')
  // Exactly one event is recorded, and it has no `eventLabel` that could carry the address
  // searched for.
  expect(window.dataLayer).toEqual([expect.not.objectContaining({ eventLabel: expect.anything() })])
})
