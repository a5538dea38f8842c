import { apiService } from '#/api/apiService.ts'
import { useKeptRead } from '#/components/hooks/useKeptRead.ts'
import { useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { useHeldRecord } from '#/data/useHeldRecord.ts'
import type { Application } from '#/lib/records/assignment.ts'
import { saveRecord, whenSaved, without } from '#/store/knownRecords.ts'
import { application } from '#/store/slices/application.ts'
import { job } from '#/store/slices/job.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { store, useAppSelector } from '#/store/store.ts'

const name = 'applications'

export const sendApplication = async (tenantId: number, userId: string, jobId: string) => {
  await saveRecord(name, () => apiService.createApplication({ tenantId, userId, jobId }))
  store.dispatch(job.actions.setApplied(true))
}

/** Notes whether the user has applied for any job. */
export const checkHasApplied = async (tenantId: number, userId: string) => {
  const applications = await apiService.fetchApplications(tenantId, userId)
  store.dispatch(job.actions.setApplied(applications.length > 0))
}

/** The user's applications, which two lists show. Each visit asks for them, unless `load` knows better. */
export const useApplications = (load: typeof apiService.fetchApplications = apiService.fetchApplications) =>
  useKeptRead(load, name)

/** An application names its job, or only the job's id. */
const isFor = (jobId: string) => (one: Application) => one.job?.id === jobId || one.jobId === jobId

/** The user's application for a job, or null. One that is on its way is waited for, so that no second one goes out. */
export const useApplicationFor = (jobId: string) =>
  useOwnRead(async (tenantId, userId) => {
    await whenSaved(name).catch(() => undefined)
    const applications = await apiService.fetchApplications(tenantId, userId)
    return applications.find(isFor(jobId)) ?? null
  }, jobId)

/** Whoever opens an application from a list hands it over: its screens needn't ask for it. */
export const holdApplication = (opened: Application) => store.dispatch(application.actions.setApplication(opened))

export const useApplication = (id = '') =>
  useHeldRecord<Application>(
    name,
    id,
    useAppSelector((state) => state.application.currentApplication),
    (tenantId, userId) =>
      apiService.fetchApplication(
        tenantId,
        userId,
        id,
        storeUpdate(application.actions, 'fetchApplicationStatus', 'setApplication'),
      ),
  )

export const cancelApplication = async (record: Parameters<typeof apiService.deleteApplication>[0]) => {
  const { id } = record
  await saveRecord(name, () => apiService.deleteApplication(record), { id, changeAfter: without(id) })
  store.dispatch(application.actions.setApplication(undefined))
}
