/*
 * Reads, adds, changes and deletes a user's job alerts. Reads and saves share one record name,
 * which ties each save to the list that was read. That record is an object with the alerts inside
 * it, so changes written for a plain list go through a small helper.
 */
import { apiService } from '#/api/apiService.ts'
import type { Extras } from '#/api/verbs.ts'
import { useKeptRead } from '#/components/hooks/useKeptRead.ts'
import { newEntry, saveNew } from '#/data/sendOnce.ts'
import type { JobAlert, JobAlertList } from '#/lib/records/job.ts'
import { changed, saveRecord, without } from '#/store/knownRecords.ts'

const name = 'job-alerts'

/** The user's alerts, with the answers that their form offers. */
export const useJobAlerts = (isWanted = true) => useKeptRead(isWanted && apiService.fetchAllJobAlerts, name)

type AlertValues = Omit<JobAlert, 'id'>

/**
 * The values sent have no id yet, so the new alert is looked for by its name.
 */
export const addJobAlert = (tenantId: number, userId: string, alert: AlertValues) =>
  saveNew(name, (extras) => apiService.addJobAlert(tenantId, userId, alert, extras), {
    sent: alert,
    load: (extras: Extras) => apiService.fetchAllJobAlerts(tenantId, userId, extras),
    find: newEntry(
      ({ jobAlerts }) => jobAlerts,
      (one) => one.name === alert.name,
    ),
  })

/**
 * Lifts a list change to the whole record: its other members stay, and a missing list counts as
 * empty.
 */
const inAlerts = (change: (alerts: JobAlert[]) => unknown) => (known: JobAlertList) => ({
  ...known,
  jobAlerts: change(known.jobAlerts ?? []),
})

export const updateJobAlert = (tenantId: number, userId: string, alert: JobAlert) => {
  const { id } = alert
  const change = inAlerts(changed(id, alert))
  return saveRecord(name, () => apiService.updateJobAlert(tenantId, userId, alert), { id, change })
}

export const deleteJobAlert = (tenantId: number, userId: string, id: JobAlert['id']) =>
  saveRecord(name, () => apiService.deleteJobAlert(tenantId, userId, id), { id, changeAfter: inAlerts(without(id)) })
