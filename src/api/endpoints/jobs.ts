/*
 * Turns calls about jobs, applications, favorites, alerts and branches into requests to the
 * backend. An address is built with the path template and goes to one of the helpers from
 * verbs.ts, together with the caller's store update or extras where the method takes them. Two
 * searches do more: the job search reports what was asked and what came back, and the branch
 * search reports only that it happened. No state is kept here between calls; noJobs is a shared
 * constant that marks an empty reply.
 */
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { trackJobImpressions } from '#/api/reports/jobImpressions.ts'
import { path, query } from '#/api/path.ts'
import { type Extras, get, getList, getPage, type Id, patch, post, remove, withResult } from '#/api/verbs.ts'
import type { Application } from '#/lib/records/assignment.ts'
import type { Branch } from '#/lib/records/branch.ts'
import type {
  FavoriteJobRequest,
  JobAlert,
  JobAlertList,
  JobDescription,
  JobPage,
  JobSearchCriteria,
  LocationSuggestion,
} from '#/lib/records/job.ts'
import { totalOf } from '#/lib/records/page.ts'
import type { StoreUpdate } from '#/store/storeUpdate.ts'

/**
 * Recognised by reference in fetchJobs, so it has to stay one shared object: a fresh copy per
 * reply would no longer match there.
 */
const noJobs: JobPage = { hasMore: false, nextIndex: 0, result: [], total: 0 }

const trackSearch = (action: string, label: string) => trackEvent(AnalyticsCategory.search, action, label)

export const jobEndpoints = {
  // The click is reported before the request goes out, so a search that fails still counts as a
  // click, while the rejection skips all reports on results.
  fetchJobs: async (t: Id, criteria: Partial<JobSearchCriteria>, offset = 0, storeUpdate?: StoreUpdate) => {
    const { title, location, contract = '', shift = '', days, salary = '' } = criteria
    // join writes undefined as empty text, so a missing title or day leaves its place blank: a
    // search for title "Driver" alone gives "Driver" followed by five separators.
    const label = [title, location, contract, shift, days, salary].join(' - ')
    // Offset 0 means a new search; any other offset is a further page of the same one.
    trackSearch(offset ? AnalyticsAction.clickOnJobSearchNextPage : AnalyticsAction.clickOnJobSearch, label)
    const page = await post<JobPage>(path`tenant/${t}/job/search?offset=${offset}`, criteria, {
      storeUpdate,
      hooks: { dataTransform: [(reply) => (reply ? withResult(reply) : noJobs)] },
    })
    // An empty reply ends here with no report on results. A page that did arrive but lists no jobs
    // goes on, and is reported as noResults.
    if (page === noJobs) return page
    if (page.result.length === 0) trackSearch(AnalyticsAction.noResults, label)
    trackJobImpressions(page.result, offset)
    // Only the first page reports the total, so that paging to offset 20 doesn't count the same
    // search again.
    if (!offset) trackSearch(AnalyticsAction.jobResultsCount, `${totalOf(page)} - ${label}`)
    return page
  },
  fetchJob: (t: Id, id: Id, s?: StoreUpdate) => get<JobDescription>(path`tenant/${t}/job/${id}`, s),
  fetchRecommendedJobs: (t: Id) => getPage<JobPage>(path`v1/tenants/${t}/recommended-jobs`),
  fetchApplications: (t: Id, u: Id, s?: Extras) => getList<Application>(path`tenant/${t}/user/${u}/application`, s),
  fetchApplication: (t: Id, u: Id, id: Id, s?: StoreUpdate) =>
    get<Application>(path`tenant/${t}/user/${u}/application/${id}`, s),
  // The tenant and user of the record choose the address, and the whole record is sent as the body
  // too.
  createApplication: (record: { tenantId: Id; userId: Id; jobId: Id }, s?: Extras) =>
    post<Application>(path`tenant/${record.tenantId}/user/${record.userId}/application`, record, s),
  deleteApplication: ({ id, tenantId, userId }: { id: Id; tenantId: Id; userId: Id }, s?: StoreUpdate) =>
    remove(path`tenant/${tenantId}/user/${userId}/application/${id}`, s, { id, tenantId, userId }),

  fetchFavoriteJobs: (t: Id, u: Id, s?: StoreUpdate) => getPage<JobPage>(path`tenants/${t}/users/${u}/favorite-job`, s),
  // Only the job's id travels in the body; the tenant and the user are in the address.
  createFavoriteJob: ({ tenantId, userId, jobId }: FavoriteJobRequest) =>
    post(path`tenants/${tenantId}/users/${userId}/favorite-job`, { jobId }),
  deleteFavoriteJob: ({ tenantId, userId, jobId }: FavoriteJobRequest) =>
    remove(path`tenants/${tenantId}/users/${userId}/favorite-job/${jobId}`),

  fetchAllJobAlerts: (t: Id, u: Id, s?: Extras) => get<JobAlertList>(path`tenant/${t}/user/${u}/job-alert`, s),
  fetchHasJobAlerts: (t: Id, u: Id, s?: StoreUpdate) => get(path`tenant/${t}/user/${u}/job-alert/hasJobAlerts`, s),
  addJobAlert: (t: Id, u: Id, alert: Omit<JobAlert, 'id'>, s?: Extras) =>
    post<JobAlert>(path`tenant/${t}/user/${u}/job-alert`, alert, s),
  // The alert's own id picks the address, so it must be the id of a stored alert. New ones go
  // through addJobAlert, whose type leaves the id out.
  updateJobAlert: (t: Id, u: Id, alert: JobAlert, s?: StoreUpdate) =>
    patch(path`tenant/${t}/user/${u}/job-alert/${alert.id}`, alert, s),
  deleteJobAlert: (t: Id, u: Id, id: Id, s?: StoreUpdate) => remove(path`tenant/${t}/user/${u}/job-alert/${id}`, s),

  fetchBranches: (t: Id, filter: { address?: string; latitude?: Id; longitude?: Id } = {}, s?: StoreUpdate) => {
    // Where the user is, or asks about, stays between them and the backend.
    trackEvent(AnalyticsCategory.search, AnalyticsAction.clickOnBranchSearch)
    // The filter is joined on outside the path template, because query has already built that part
    // as text.
    return getList<Branch>(`${path`tenant/${t}/branch`}?${query(filter)}`, s)
  },
  fetchBranch: (t: Id, id: Id, s?: StoreUpdate) => get<Branch>(path`tenant/${t}/branch/${id}`, s),
  fetchIndustries: (t: Id, name: string, s?: StoreUpdate) =>
    getList<{ id: Id; name: string }>(path`tenants/${t}/industries?name=${name}`, s),
  searchForLocations: (t: Id, term = '', s?: StoreUpdate) =>
    getList<LocationSuggestion>(path`tenants/${t}/city/search?term=${term}`, s),
}
