/*
 * Checks in which order favourite changes and the list request go out, with spies in place of the
 * three endpoints. Promises that a test settles by hand hold a request open, so that it can tap
 * again or switch the user meanwhile.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { apiService } from '#/api/apiService.ts'
import { loadFavoriteJobs, sendFavorite } from '#/data/favoriteJobs.ts'
import { auth } from '#/store/slices/auth.ts'
import { store } from '#/store/store.ts'
import { later } from '../../tests/helpers/later.ts'
import { sessionOf } from '../../tests/helpers/session.ts'

const create = vi.spyOn(apiService, 'createFavoriteJob')
const remove = vi.spyOn(apiService, 'deleteFavoriteJob')
const fetchAll = vi.spyOn(apiService, 'fetchFavoriteJobs')

const like = (jobId: string, isDelete = false) => sendFavorite(isDelete, { tenantId: 100, userId: 'u1', jobId })
/**
 * A timer fires only after the promise callbacks already queued, so a settled request has had its
 * effects before the calls are counted.
 */
const aMoment = () => new Promise((resolve) => setTimeout(resolve, 0))

beforeEach(() => {
  // Clears call counts and unused one-time answers, which would otherwise reach into the next
  // test.
  vi.resetAllMocks()
  store.dispatch(auth.actions.auth(sessionOf('u1')))
})

test('changes go out one at a time, in the order of the taps, also past one that fails', async () => {
  const [first, second] = [later<object>(), later<object>()]
  create.mockReturnValueOnce(first.promise).mockResolvedValue({})
  remove.mockReturnValueOnce(second.promise)
  like('a')
  like('a', true)
  like('a')
  // Creates first, then deletes. Like, unlike, like thus moves from [1, 0] over [1, 1] to [2, 1],
  // one step for each request that settles.
  const sent = () => [create.mock.calls.length, remove.mock.calls.length]
  await aMoment()
  expect(sent()).toEqual([1, 0])
  first.reject(new Error())
  await aMoment()
  expect(sent()).toEqual([1, 1])
  second.resolve({})
  await aMoment()
  expect(sent()).toEqual([2, 1])
})

test('the list is asked for once all taps have arrived, and again when there was one meanwhile', async () => {
  const [sending, answering] = [later<object>(), later<never>()]
  create.mockReturnValueOnce(sending.promise).mockResolvedValue({})
  fetchAll.mockReturnValueOnce(answering.promise).mockResolvedValue({} as never)
  like('a')
  const loading = loadFavoriteJobs(100, 'u1')
  await aMoment()
  expect(fetchAll).not.toHaveBeenCalled()
  sending.resolve({})
  await aMoment()
  expect(fetchAll).toHaveBeenCalledOnce()
  // Tapped while the first list request is still open, so its answer may lack this job and a
  // second request is expected.
  like('b')
  answering.resolve({} as never)
  await loading
  expect(fetchAll).toHaveBeenCalledTimes(2)
})

test('what a user has tapped isn’t sent for the next one', async () => {
  const { promise, resolve } = later<object>()
  create.mockReturnValueOnce(promise)
  like('a')
  like('b')
  // Lets the request for `a` start under `u1` while `b` still waits behind it. The one call
  // expected at the end is that for `a`.
  await aMoment()
  store.dispatch(auth.actions.auth(sessionOf('u2')))
  resolve({})
  await aMoment()
  expect(create).toHaveBeenCalledOnce()
})
