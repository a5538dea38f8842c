import { apiService } from '#/api/apiService.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import type { JobAlert, JobAlertList } from '#/lib/records/job.ts'
import { jobAlerts } from '#/store/slices/jobAlerts.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { store, useAppSelector } from '#/store/store.ts'

export const fetchJobAlerts = (tenantId: number, userId: string) =>
  apiService.fetchAllJobAlerts(tenantId, userId, storeUpdate(jobAlerts.actions, 'getAllJobAlerts', 'setAllJobAlerts'))

/** For the form, which needs only the answers that it offers: they don't change. */
export const fetchMissingChoices = async (tenantId: number, userId: string) => {
  if (!store.getState().jobAlerts.allJobAlerts.frequencies) await fetchJobAlerts(tenantId, userId)
}

/** The user's alerts, with the answers that their form offers. Each visit asks for them, unless `load` knows better. */
export const useJobAlerts = (
  load: (tenantId: number, userId: string) => Promise<unknown> = fetchJobAlerts,
): Read<JobAlertList> => {
  const { allJobAlerts: data, getAllJobAlerts: status } = useAppSelector((state) => state.jobAlerts)
  return { data, status, reload: useUserLoad(load) }
}

/** The list chooses the alert that the form edits. */
export const chooseJobAlert = (alert: Partial<JobAlert>) => store.dispatch(jobAlerts.actions.setEditJobAlert(alert))

/** The alert chosen in the list, else the one created last. */
export const findChosenJobAlert = () => {
  const { editJobAlert, addJobAlert } = store.getState().jobAlerts
  return [editJobAlert, addJobAlert].find((alert): alert is JobAlert => alert?.id !== undefined)
}

type NewAlert = Parameters<typeof apiService.addJobAlert>[2]

export const saveJobAlert = (tenantId: number, userId: string, alert: NewAlert, id?: JobAlert['id']) => {
  const intoStore = (dataAction: 'noop' | 'setAddJobAlert') =>
    storeUpdate(jobAlerts.actions, 'updateJobAlerts', dataAction)
  return id === undefined
    ? apiService.addJobAlert(tenantId, userId, alert, intoStore('setAddJobAlert'))
    : apiService.updateJobAlert(tenantId, userId, { ...alert, id }, intoStore('noop'))
}

export const deleteJobAlert = async (tenantId: number, userId: string, id: JobAlert['id']) => {
  await apiService.deleteJobAlert(tenantId, userId, id)
  chooseJobAlert({})
}
