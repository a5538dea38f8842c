import { apiService } from '#/api/apiService.ts'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import { rememberSearch } from '#/data/previousSearches.ts'
import { defaultJobAlertCriteria, SortOrder } from '#/lib/enumerations.ts'
import { deepCopy } from '#/lib/objects.ts'
import type { JobPage, JobSearchCriteria, PreviousJobSearch, SelectedLocation } from '#/lib/records/job.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { job } from '#/store/slices/job.ts'
import { store, useAppSelector } from '#/store/store.ts'

const { setStatus, setJobs, setCurrentSearch, setNewestSearch, setInitialSearch, setLocations, setCurrentJobTitle } =
  job.actions

const stateOfJobs = () => store.getState().job

/** Guests search with an empty id. */
const presentUserId = () => store.getState().auth.user?.id ?? ''

export const locationText = (locations: SelectedLocation[]) => locations.map(({ name }) => name).join(', ')

export const textsOfForm = () => {
  const { jobTitle: title, locations } = stateOfJobs()
  return { title, location: locationText(locations) }
}

/**
 * The form says what its jobs were searched with, but for what its user has changed since the search began. A search that is
 * repeated knows its place as a text only.
 */
const showInForm = ({ title, location }: JobSearchCriteria, before = textsOfForm()) => {
  const now = textsOfForm()
  store.dispatch(setInitialSearch(false))
  if (now.title === before.title) store.dispatch(setCurrentJobTitle(title))
  if (now.location !== before.location || now.location === location) return
  store.dispatch(setLocations(location ? [{ id: location, name: location }] : []))
}

const report = (value: RequestStatus) => store.dispatch(setStatus({ name: 'fetchJobsStatus', value }))

const isNewest = (criteria: JobSearchCriteria) => stateOfJobs().newestSearch === criteria

/**
 * Asks for the first page, and keeps it together with its criteria, which it returns. When the user has gone on meanwhile, to
 * another search or away from all, it is dropped.
 */
const search = async (criteria: JobSearchCriteria, keepsFilter = false) => {
  const tenantId = store.getState().tenant.tenantId!
  store.dispatch(setNewestSearch(criteria))
  const page = await apiService.fetchJobs(tenantId, criteria)
  if (!page || !isNewest(criteria)) return undefined
  const { filterData } = page
  const customFilter = !keepsFilter && filterData
  const found = customFilter ? { ...criteria, customFilter } : criteria
  store.dispatch(setJobs(page))
  store.dispatch(setCurrentSearch(found))
  store.dispatch(setNewestSearch(found))
  report(RequestStatus.success)
  return found
}

/** For the form: the jobs are awaited below it. Asking twice for the same makes one search. */
const searchBelowForm = async (criteria: JobSearchCriteria) => {
  const { fetchJobsStatus, newestSearch } = stateOfJobs()
  const isRunning = fetchJobsStatus === RequestStatus.pending
  if (isRunning && JSON.stringify(newestSearch) === JSON.stringify(criteria)) return
  showInForm(criteria)
  report(RequestStatus.pending)
  await search(criteria).catch(() => isNewest(criteria) && report(RequestStatus.error))
}

/** For the filter: until the new jobs have come, the former ones and their form stay as they are. */
export const searchInFilter = async (criteria: JobSearchCriteria, keepsFilter?: boolean) => {
  const before = textsOfForm()
  try {
    const found = await search(criteria, keepsFilter)
    if (found) showInForm(criteria, before)
    return found
  } catch (error) {
    if (isNewest(criteria)) store.dispatch(setNewestSearch(stateOfJobs().currentSearch))
    throw error
  }
}

/** For the filter of a job alert, which needs the options alone: the user's own search stays as it is. */
export const findFilter = async (criteria: JobSearchCriteria): Promise<JobSearchCriteria> => {
  const { filterData } = await apiService.fetchJobs(store.getState().tenant.tenantId!, criteria)
  return { ...criteria, customFilter: filterData }
}

/** Adds the next page to the jobs, unless others have taken their place meanwhile. */
export const loadMoreJobs = async () => {
  const { currentSearch, jobs } = stateOfJobs()
  const tenantId = store.getState().tenant.tenantId!
  if (!currentSearch) return
  const page = await apiService.fetchJobs(tenantId, currentSearch, jobs.nextIndex)
  if (!page || stateOfJobs().jobs !== jobs) return
  // One that was posted meanwhile has moved the last of these to the next page.
  const known = new Set(jobs.result.map(({ id }) => id))
  const further = page.result.filter(({ id }) => !known.has(id))
  store.dispatch(setJobs({ ...page, result: [...jobs.result, ...further], total: jobs.total }))
}

/** After a failure. */
const searchAgain = async () => {
  const { newestSearch } = stateOfJobs()
  if (newestSearch) await searchBelowForm({ ...newestSearch })
}

/** What the newest search has brought. The jobs of a former one would belie the form above. */
export const useFoundJobs = (): Read<JobPage> => {
  const { jobs, fetchJobsStatus: status } = useAppSelector((state) => state.job)
  return { data: status === RequestStatus.success ? jobs : null, status, reload: () => void searchAgain() }
}

/** Searches with the form alone, and remembers that on this phone. */
export const startNewSearch = async () => {
  const { title, location } = textsOfForm()
  const orderBy = stateOfJobs().newestSearch?.orderBy ?? SortOrder.date
  const criteria = { location, title, userId: presentUserId(), orderBy }
  rememberSearch(criteria)
  await searchBelowForm(criteria)
}

export const repeatSearch = (previous: PreviousJobSearch) => searchBelowForm({ ...previous, userId: presentUserId() })

/** Searches anew, filter and all, when the form says something else than the newest search. */
export const rerunIfChanged = async () => {
  const { newestSearch, fetchJobsStatus } = stateOfJobs()
  const { title, location } = textsOfForm()
  const hasFailed = fetchJobsStatus === RequestStatus.error
  if (!hasFailed && newestSearch?.title === title && newestSearch.location === location) return
  await searchBelowForm({ ...(newestSearch ?? defaultCriteria()), title, location })
}

/** What a search starts from that no form has described. */
export const defaultCriteria = (): JobSearchCriteria => deepCopy(defaultJobAlertCriteria)
