import { apiService } from '#/api/apiService.ts'
import type { Extras } from '#/api/verbs.ts'
import { useKeptRead } from '#/components/hooks/useKeptRead.ts'
import { useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { holdRecord, useHeldRecord } from '#/data/useHeldRecord.ts'
import { newEntry, saveNew } from '#/data/sendOnce.ts'
import type { Application } from '#/lib/records/assignment.ts'
import { saveRecord, whenSaved, without } from '#/store/knownRecords.ts'
import { job } from '#/store/slices/job.ts'
import { store } from '#/store/store.ts'

const name = 'applications'

/** An application names its job, or only the job's id. */
const isFor = (jobId: string) => (one: Application) => one.job?.id === jobId || one.jobId === jobId

export const sendApplication = async (tenantId: number, userId: string, jobId: string) => {
  const search = {
    sent: jobId,
    load: (extras: Extras) => apiService.fetchApplications(tenantId, userId, extras),
    find: newEntry((all: Application[]) => all, isFor(jobId)),
  }
  const send = (extras: Extras) => apiService.createApplication({ tenantId, userId, jobId }, extras)
  await saveNew(name, send, search, { id: jobId })
  store.dispatch(job.actions.setApplied(true))
}

/** Notes whether the user has applied for any job. */
export const checkHasApplied = async (tenantId: number, userId: string) => {
  const applications = await apiService.fetchApplications(tenantId, userId)
  store.dispatch(job.actions.setApplied(applications.length > 0))
}

/** The user's applications, which two lists show. */
export const useApplications = () => useKeptRead(apiService.fetchApplications, name)

/** The user's application for a job, or null. One that is on its way is waited for, so that no second one goes out. */
export const useApplicationFor = (jobId: string) =>
  useOwnRead(async (tenantId, userId) => {
    await whenSaved(name, [jobId]).catch(() => undefined)
    const applications = await apiService.fetchApplications(tenantId, userId)
    return applications.find(isFor(jobId)) ?? null
  }, jobId)

export const holdApplication = (opened: Application) => holdRecord(name, opened)

export const useApplication = (id = '') =>
  useHeldRecord<Application>(name, id, (tenantId, userId) => apiService.fetchApplication(tenantId, userId, id))

export const cancelApplication = (record: Parameters<typeof apiService.deleteApplication>[0]) => {
  const { id } = record
  return saveRecord(name, () => apiService.deleteApplication(record), { id, changeAfter: without(id) })
}
