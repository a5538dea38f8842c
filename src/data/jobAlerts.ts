import { apiService } from '#/api/apiService.ts'
import { useKeptRead } from '#/components/hooks/useKeptRead.ts'
import { useSaves } from '#/components/hooks/useSaves.ts'
import type { JobAlert, JobAlertList, JobSearchCriteria } from '#/lib/records/job.ts'
import { changed, saveRecord, withSaves, without } from '#/store/knownRecords.ts'
import { jobAlerts } from '#/store/slices/jobAlerts.ts'
import { store } from '#/store/store.ts'

const name = 'job-alerts'

/** The user's alerts, with the answers that their form offers. */
export const useJobAlerts = (isWanted = true) => useKeptRead(isWanted && apiService.fetchAllJobAlerts, name)

/** The list chooses the alert that the form edits. */
export const chooseJobAlert = (alert: Partial<JobAlert>) => store.dispatch(jobAlerts.actions.setEditJobAlert(alert))

/** The alert chosen in the list, else the one created last. */
export const findChosenJobAlert = () => {
  const { editJobAlert, addJobAlert } = store.getState().jobAlerts
  return [editJobAlert, addJobAlert].find((alert): alert is JobAlert => alert?.id !== undefined)
}

/** The user has changed what the chosen alert looks for: its form, which saves it, lies below. */
export const changeChosenSearch = (criteria: JobSearchCriteria) =>
  chooseJobAlert({ ...findChosenJobAlert(), filterMetadata: JSON.stringify(criteria) })

/** Whether an alert has been deleted since its form was opened. */
export const useIsDeleted = (opened?: JobAlert) => {
  const [saves] = useSaves(name)
  return opened && !withSaves<JobAlertList>({ data: { jobAlerts: [opened] }, askedAt: 0 }, saves)?.jobAlerts?.length
}

type AlertValues = Omit<JobAlert, 'id'>

export const addJobAlert = async (tenantId: number, userId: string, alert: AlertValues) => {
  const added = await saveRecord(name, () => apiService.addJobAlert(tenantId, userId, alert))
  store.dispatch(jobAlerts.actions.setAddJobAlert(added))
}

const inAlerts = (change: (alerts: JobAlert[]) => unknown) => (known: JobAlertList) => ({
  ...known,
  jobAlerts: change(known.jobAlerts ?? []),
})

export const updateJobAlert = (tenantId: number, userId: string, alert: JobAlert) => {
  const { id } = alert
  const change = inAlerts(changed(id, alert))
  return saveRecord(name, () => apiService.updateJobAlert(tenantId, userId, alert), { id, change })
}

export const deleteJobAlert = async (tenantId: number, userId: string, id: JobAlert['id']) => {
  const changeAfter = inAlerts(without(id))
  await saveRecord(name, () => apiService.deleteJobAlert(tenantId, userId, id), { id, changeAfter })
  if (findChosenJobAlert()?.id === id) chooseJobAlert({})
}
