/*
 * Serves jobs and what users do with them: search, favourites, alerts and applications. A
 * favourite stores only the job's id and is looked up on each read, while an application holds the
 * job itself. For alerts and applications the special routes come first and userRecords is then
 * given the same path and list. Hono tries routes in the order of registration, so that order
 * decides which handler answers.
 */
import { ApplicationStatus } from '../../src/lib/enumerations.ts'
import type { Application } from '#/lib/records/assignment.ts'
import type { JobAlert } from '#/lib/records/job.ts'
import { type Endpoints, find, matches, remove } from '../api.ts'
import { inDaysAt } from '../facts/dates.ts'
import type { Owned } from '../facts/owned.ts'
import { findJobs, type SearchedCriteria } from '../jobSearch.ts'
import { newId, resultPage, userRecords } from '../records.ts'

export const jobEndpoints: Endpoints = (api, facts) => {
  api.post('/tenant/:tenantId/job/search', async (c) => {
    const { found, filterData } = findJobs(facts.jobs, await c.req.json<SearchedCriteria>())
    return c.json({ ...resultPage(found, c.req.query('offset')), filterData })
  })
  api.get('/tenant/:tenantId/job/:id', (c) => c.json(find(facts.jobs, { id: c.req.param('id') })))
  // The first 25 jobs in stored order; the user plays no part in the choice.
  api.get('/v1/tenants/:tenantId/recommended-jobs', (c) => c.json(resultPage(facts.jobs.slice(0, 25), 0, 25)))

  const favorites = '/tenants/:tenantId/users/:userId/favorite-job'
  api.get(favorites, (c) => {
    const favorite = facts.favoriteJobs.filter((one) => matches(one, { userId: c.req.param('userId') }))
    const jobs = favorite.map(({ jobId }) => find(facts.jobs, { id: jobId }))
    // The page is as long as the list, so all favourites come at once.
    return c.json(resultPage(jobs, 0, jobs.length))
  })
  api.post(favorites, async (c) => {
    const { jobId } = await c.req.json<{ jobId: string }>()
    const favorite = { userId: c.req.param('userId'), jobId }
    // Marking a job twice keeps one entry, and the answer is the job in both cases.
    if (!facts.favoriteJobs.some((one) => matches(one, favorite))) facts.favoriteJobs.push(favorite)
    return c.json(find(facts.jobs, { id: jobId }))
  })
  api.delete(`${favorites}/:jobId`, (c) =>
    c.json(remove(facts.favoriteJobs, { userId: c.req.param('userId'), jobId: c.req.param('jobId') })),
  )

  // The same array as in facts, only typed with its owner, so alertsOf sees every change made to
  // it.
  const alerts: Owned<JobAlert>[] = facts.jobAlerts
  const alertsOf = (userId: string) => alerts.filter((alert) => matches(alert, { userId }))
  const alertPath = '/tenant/:tenantId/user/:userId/job-alert'
  // Has to stay ahead of userRecords, or a general route for one record could take "hasJobAlerts"
  // for an id.
  api.get(`${alertPath}/hasJobAlerts`, (c) => c.json(alertsOf(c.req.param('userId')).length > 0))
  api.get(alertPath, (c) =>
    c.json({
      jobAlerts: alertsOf(c.req.param('userId')),
      frequencies: [{ daily: 'frequency.daily' }, { weekly: 'frequency.weekly' }],
      alertTypes: [{ email: 'alertType.email' }, { push: 'alertType.push' }],
    }),
  )
  userRecords(api, alertPath, alerts)

  const applicationPath = '/tenant/:tenantId/user/:userId/application'
  api.post(applicationPath, async (c) => {
    const { jobId } = await c.req.json<{ jobId: string }>()
    const userId = c.req.param('userId')
    // One value for both uses below, so the history's first entry and the application date agree.
    const now = inDaysAt(0, '12:00')
    // The job is put in whole, so a reader of the application needs no second lookup.
    const application: Owned<Application> = {
      id: newId(),
      userId,
      jobId,
      job: find(facts.jobs, { id: jobId }),
      status: ApplicationStatus.submitted,
      history: [{ title: 'Application received', createdAt: now }],
      applicationDate: now,
    }
    facts.applications.push(application)
    return c.json(application)
  })
  userRecords(api, applicationPath, facts.applications)

  api.get('/tenants/:tenantId/city/search', (c) => {
    // Both sides are compared in lower case: "par" finds "Paris", with the id "place-Paris".
    // Without a term every place matches, as each contains the empty text.
    const term = (c.req.query('term') ?? '').toLowerCase()
    // The set leaves one entry for each place, however many jobs are there.
    const places = [...new Set(facts.jobs.map(({ location = '' }) => location))]
    return c.json(
      places
        .filter((place) => place.toLowerCase().includes(term))
        .map((description) => ({ place_id: `place-${description}`, description })),
    )
  })
}
