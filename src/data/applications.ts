import { apiService } from '#/api/apiService.ts'
import { useOwnRead } from '#/components/hooks/useOwnRead.ts'
import type { Application } from '#/lib/records/assignment.ts'
import { job } from '#/store/slices/job.ts'
import { store } from '#/store/store.ts'

const onTheirWay = new Map<string, Promise<unknown>>()

export const sendApplication = async (tenantId: number, userId: string, jobId: string) => {
  const sending = apiService.createApplication({ tenantId, userId, jobId })
  onTheirWay.set(`${userId} ${jobId}`, sending)
  await sending
  store.dispatch(job.actions.setApplied(true))
}

/** Some name their job, some only its id. */
const isFor = (jobId: string) => (application: Application) =>
  application.job?.id === jobId || application.jobId === jobId

/** The user's application for a job, or null. One that is on its way is waited for, so that no second one goes out. */
export const useApplicationFor = (jobId: string) =>
  useOwnRead(async (tenantId, userId) => {
    await onTheirWay.get(`${userId} ${jobId}`)?.catch(() => undefined)
    const applications = await apiService.fetchApplications(tenantId, userId)
    return applications.find(isFor(jobId)) ?? null
  }, jobId)
