import type { Job } from '#/lib/records/job.ts'
import { type Endpoints, find, matches, remove } from '../api.ts'
import { type Owned, resultPage, userRecords } from '../records.ts'

const holds = (text: string | undefined, part: string) => (text ?? '').toLowerCase().includes(part.trim().toLowerCase())

interface Criteria {
  title?: string
  location?: string
  salary?: number
}

const isWanted = (job: Job, { title = '', location = '', salary = 0 }: Criteria) =>
  [job.title, job.category, job.company].some((text) => holds(text, title)) &&
  location.split(', ').some((place) => holds(job.location, place)) &&
  (job.maxSalary ?? 0) >= salary

export const jobEndpoints: Endpoints = (api, facts) => {
  api.post('/tenant/:tenantId/job/search', async (c) => {
    const criteria = await c.req.json<Criteria>()
    const found = facts.jobs.filter((job) => isWanted(job, criteria))
    return c.json(resultPage(found, c.req.query('offset')))
  })
  api.get('/tenant/:tenantId/job/:id', (c) => c.json(find(facts.jobs, { id: c.req.param('id') })))
  api.get('/v1/tenants/:tenantId/recommended-jobs', (c) => c.json(resultPage(facts.jobs.slice(0, 12), 0, 12)))

  const favorites = '/tenants/:tenantId/users/:userId/favorite-job'
  api.get(favorites, (c) => {
    const favorite = facts.favoriteJobs.filter((one) => matches(one, { userId: c.req.param('userId') }))
    const jobs = favorite.map(({ jobId }) => find(facts.jobs, { id: jobId }))
    return c.json(resultPage(jobs, 0, jobs.length))
  })
  api.post(favorites, async (c) => {
    const { jobId } = await c.req.json<{ jobId: string }>()
    const favorite = { userId: c.req.param('userId'), jobId }
    if (!facts.favoriteJobs.some((one) => matches(one, favorite))) facts.favoriteJobs.push(favorite)
    return c.json(find(facts.jobs, { id: jobId }))
  })
  api.delete(`${favorites}/:jobId`, (c) =>
    c.json(remove(facts.favoriteJobs, { userId: c.req.param('userId'), jobId: c.req.param('jobId') })),
  )

  const alerts: Owned<object>[] = facts.jobAlerts
  api.get('/tenant/:tenantId/user/:userId/job-alert/hasJobAlerts', (c) =>
    c.json(alerts.some((alert) => matches(alert, { userId: c.req.param('userId') }))),
  )
  userRecords(api, '/tenant/:tenantId/user/:userId/job-alert', alerts)
  userRecords(api, '/tenant/:tenantId/user/:userId/application', facts.applications)
  api.get('/tenants/:tenantId/city/search', (c) =>
    c.json(facts.cities.filter(({ name }) => holds(name, c.req.query('term') ?? ''))),
  )
}
