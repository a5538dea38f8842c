/*
 * Checks how job searches behave when answers come late, out of order or not at all, against the
 * real store with a mocked request and stubbed storage. A test types into the form through store
 * actions, starts searches without awaiting them, then settles the held answers in the order it
 * wants to prove. What counts is read back from the store as form, jobs, criteria and status. The
 * store is shared by the tests, so it is reset before each one.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { apiService } from '#/api/apiService.ts'
import { loadMoreJobs, repeatSearch, rerunIfChanged, searchInFilter, startNewSearch } from '#/data/jobSearch.ts'
import type { JobFilter, JobPage } from '#/lib/records/job.ts'
import { job } from '#/store/slices/job.ts'
import { tenant } from '#/store/slices/tenant.ts'
import { store } from '#/store/store.ts'
import { later } from '../../tests/helpers/later.ts'
import { stubStorage } from '../../tests/helpers/storage.ts'

const stored = stubStorage()
const fetchJobs = vi.spyOn(apiService, 'fetchJobs')
const { setCurrentJobTitle, setLocations, resetJobsState } = job.actions

/**
 * Titles are split at spaces and serve as ids too, so 'A B' and 'B C' have the job B in common.
 */
const page = (titles: string, more: Partial<JobPage> = {}): JobPage => ({
  result: titles.split(' ').map((title) => ({ id: title, title })),
  total: 9,
  hasMore: true,
  nextIndex: 2,
  ...more,
})

/** Answers each search when the test wants to, in any order. */
const hold = () => {
  // Answers are bound to requests by the order of the calls: the first search gets the first
  // promise, whenever that is settled. The reset also sets the call count back, which some tests
  // check.
  const answers = Array.from({ length: 3 }, () => later<JobPage>())
  fetchJobs.mockReset()
  for (const { promise } of answers) fetchJobs.mockReturnValueOnce(promise)
  return answers as [(typeof answers)[0], (typeof answers)[0], (typeof answers)[0]]
}

/**
 * Changes the form's title alone; no search starts from it.
 */
const type = (title: string) => store.dispatch(setCurrentJobTitle(title))

/** What the user sees: the form's texts, the jobs below it, what they were searched with, and the state of the search. */
const shown = () => {
  const { jobTitle, locations, jobs, currentSearch, fetchJobsStatus } = store.getState().job
  return {
    form: [jobTitle, ...locations.map(({ name }) => name)].join(' in '),
    jobs: jobs.result.map(({ title }) => title).join(' '),
    search: currentSearch?.title,
    status: fetchJobsStatus,
  }
}

// Without the reset, the newest search of one test would decide whether the next one searches at
// all, and which sort order it takes over.
beforeEach(() => {
  stored.clear()
  store.dispatch(tenant.actions.setTenant({ tenantId: 100, tenantAlias: '', tenantName: '' }))
  store.dispatch(resetJobsState())
})

test('a search that another one has overtaken is dropped, whichever answers last', async () => {
  const [first, second] = hold()
  type('welder')
  const searches = [startNewSearch()]
  type('nurse')
  searches.push(startNewSearch())
  // The newer search answers first. When the older answer comes, its criteria are no longer the
  // newest in the store, so 'Welder' is not stored.
  second.resolve(page('Nurse'))
  first.resolve(page('Welder'))
  await Promise.all(searches)
  expect(shown()).toEqual({ form: 'nurse', jobs: 'Nurse', search: 'nurse', status: 'success' })
})

test('jobs that come when the user has left the search are dropped', async () => {
  const [first] = hold()
  const search = startNewSearch()
  // The reset takes away the newest search, so the answer finds nothing that it belongs to and the
  // status stays 'none'.
  store.dispatch(resetJobsState())
  first.resolve(page('Welder'))
  await search
  expect(shown()).toEqual({ form: '', jobs: '', search: undefined, status: 'none' })
})

test('the next page joins its own jobs only, brings none twice, and keeps their total', async () => {
  const [first, next, other] = hold()
  first.resolve(page('A B'))
  await startNewSearch()
  // B comes again, as if a job posted meanwhile had pushed it to the second page. It is filtered
  // out by its id, and the total stays 9 although this page says 3.
  next.resolve(page('B C', { total: 3, hasMore: false, nextIndex: 4 }))
  await loadMoreJobs()
  // The third argument is the nextIndex that the first page brought.
  expect(fetchJobs.mock.lastCall?.[2]).toBe(2)
  expect(shown().jobs).toBe('A B C')
  expect(store.getState().job.jobs).toMatchObject({ total: 9, hasMore: false, nextIndex: 4 })

  // Now a new search replaces the jobs while their next page is still on its way. The calls take
  // the promises in this order: loadMoreJobs gets the late one, the rerun the other. D is dropped
  // because the store no longer holds the jobs that it was meant to follow.
  const late = later<JobPage>()
  fetchJobs.mockReset().mockReturnValueOnce(late.promise).mockReturnValueOnce(other.promise)
  const more = loadMoreJobs()
  type('nurse')
  const search = rerunIfChanged()
  other.resolve(page('Nurse'))
  await search
  late.resolve(page('D'))
  await more
  expect(shown().jobs).toBe('Nurse')
})

test('a search that fails leaves no jobs under texts that they don’t fit, and can be tried again', async () => {
  const [first, second, third] = hold()
  type('welder')
  first.resolve(page('Welder'))
  await startNewSearch()
  type('nurse')
  second.reject(new Error())
  await rerunIfChanged()
  // The former jobs are still in the store with their own criteria; the status 'error' is what
  // keeps useFoundJobs from handing them out below the new text.
  expect(shown()).toEqual({ form: 'nurse', jobs: 'Welder', search: 'welder', status: 'error' })
  third.resolve(page('Nurse'))
  // The form equals the newest search by now, so only the failure lets this one through. After its
  // success the same call asks for nothing, which leaves three requests.
  await rerunIfChanged()
  expect(shown()).toMatchObject({ jobs: 'Nurse', search: 'nurse', status: 'success' })
  await rerunIfChanged()
  expect(fetchJobs).toHaveBeenCalledTimes(3)
})

test('asking twice for the same is one search', async () => {
  const [first] = hold()
  type('nurse')
  // The first call sets the pending status and the newest search before it waits for anything, so
  // the other two already find the same search running.
  const searches = [startNewSearch(), startNewSearch(), rerunIfChanged()]
  first.resolve(page('Nurse'))
  await Promise.all(searches)
  expect(fetchJobs).toHaveBeenCalledOnce()
})

const filter = (enabled: boolean): JobFilter => ({ category: [{ id: 1, name: 'Trades', enabled }] })

test('a saved filter stays as the user has set it; any other comes with the jobs', async () => {
  const customFilter = () => store.getState().job.currentSearch?.customFilter
  const [first, saved, reset] = hold()
  first.resolve(page('A', { filterData: filter(false) }))
  await startNewSearch()
  expect(customFilter()).toEqual(filter(false))
  saved.resolve(page('B', { filterData: filter(false) }))
  // With true as second argument the user's filter outlives the one in the answer, which has the
  // category switched off.
  await searchInFilter({ title: '', location: '', customFilter: filter(true) }, true)
  expect(customFilter()).toEqual(filter(true))
  reset.resolve(page('C', { filterData: filter(false) }))
  // Without that argument the filter of the answer is taken over.
  await searchInFilter({ title: '', location: '' })
  expect(customFilter()).toEqual(filter(false))
})

test('what was typed since the filter was saved stays, and the filter counts for the next search', async () => {
  const [first, saved, next] = hold()
  type('welder')
  first.resolve(page('Welder'))
  await startNewSearch()
  const customFilter = filter(true)
  // The form said 'welder' when saving began. It says 'nurse' when the answer comes, so the empty
  // title of the criteria isn't written into it.
  const saving = searchInFilter({ title: '', location: '', customFilter }, true)
  type('nurse')
  saved.resolve(page('Cook'))
  await saving
  expect(shown()).toMatchObject({ form: 'nurse', jobs: 'Cook', search: '' })

  // The rerun starts from the newest search, not from the one whose jobs are shown. So the filter
  // and the sort order of a search that is still unanswered go along with the new place.
  const again = searchInFilter({ title: 'nurse', location: '', customFilter, orderBy: 1 }, true)
  store.dispatch(setLocations([{ id: 7, name: 'Ottawa' }]))
  next.resolve(page('Nurse'))
  await rerunIfChanged()
  await again
  expect(fetchJobs.mock.lastCall?.[1]).toEqual({ title: 'nurse', location: 'Ottawa', customFilter, orderBy: 1 })
})

test('a place chosen right after a new title leaves the former filter off', async () => {
  const [first, , last] = hold()
  first.resolve(page('A', { filterData: filter(true) }))
  await startNewSearch()
  type('nurse')
  // Left unanswered on purpose. Its criteria hold no filter, and the rerun builds on them rather
  // than on those of the first search, which had received one.
  void startNewSearch()
  store.dispatch(setLocations([{ id: 7, name: 'Ottawa' }]))
  last.resolve(page('Nurse'))
  await rerunIfChanged()
  expect(fetchJobs.mock.lastCall?.[1]).toEqual({ title: 'nurse', location: 'Ottawa', userId: '', orderBy: 0 })
  expect(shown()).toMatchObject({ form: 'nurse in Ottawa', jobs: 'Nurse' })
})

test('a filter that can’t be saved leaves jobs, criteria and form as they were', async () => {
  const [first, second] = hold()
  type('welder')
  first.resolve(page('Welder'))
  await startNewSearch()
  // Both the current and the newest search must be this one after the failure; otherwise a later
  // rerun would build on criteria that were never met with jobs.
  const before = store.getState().job.currentSearch
  second.reject(new Error())
  await expect(searchInFilter({ title: '', location: '' })).rejects.toThrow()
  expect(shown()).toEqual({ form: 'welder', jobs: 'Welder', search: 'welder', status: 'success' })
  expect(store.getState().job).toMatchObject({ currentSearch: before, newestSearch: before })
})

test('the phone remembers five different searches, newest first, and repeats one as the present user', async () => {
  const { resolve, promise } = later<JobPage>()
  fetchJobs.mockReset().mockReturnValue(promise)
  resolve(page('A'))
  // The second 'b' is known already and keeps its place. After 'e' the list is e d c b a, and 'f'
  // pushes out 'a' as the sixth.
  for (const title of ['a', 'b', 'c', 'd', 'e', 'b', 'f']) {
    type(title)
    await startNewSearch()
  }
  const previous = JSON.parse(stored.get('previousJobSearches')!) as { title: string }[]
  expect(previous.map(({ title }) => title)).toEqual(['f', 'e', 'd', 'c', 'b'])

  store.dispatch(setLocations([{ id: 7, name: 'Ottawa' }]))
  // The stored user gives way to the present one, here a guest with an empty id, and the place
  // replaces Ottawa in the form as a mere text.
  await repeatSearch({ title: 'cook', location: 'Québec, QC', userId: 'somebody else', orderBy: 1 })
  expect(fetchJobs.mock.lastCall?.[1]).toEqual({ title: 'cook', location: 'Québec, QC', userId: '', orderBy: 1 })
  expect(shown()).toMatchObject({ form: 'cook in Québec, QC', search: 'cook' })
})
