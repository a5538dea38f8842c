import { apiService } from '#/api/apiService.ts'
import { useKeptRead } from '#/components/hooks/useKeptRead.ts'
import { useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { fetchAssignments } from '#/data/assignments.ts'
import type { Timesheet } from '#/lib/records/timesheet.ts'
import { saveRecord } from '#/store/knownRecords.ts'

/** Who has no assignment has no timesheet either. A tenant with an outside service answers with its address. */
const fetchTimesheets = async (tenantId: number, userId: string): Promise<Timesheet[]> => {
  const assignments = await fetchAssignments(tenantId, userId)
  const timesheets = assignments?.length ? await apiService.fetchTimesheets(tenantId, userId) : []
  return Array.isArray(timesheets) ? timesheets : []
}

export const useTimesheets = () => useKeptRead(fetchTimesheets, 'timesheets')

export const useTimesheet = (id: string) =>
  useOwnRead((tenantId, userId) => apiService.fetchTimesheet(tenantId, userId, id), id)

export const saveTimesheet = (timesheet: Parameters<typeof apiService.updateTimesheet>[0]) =>
  saveRecord('timesheets', () => apiService.updateTimesheet(timesheet))
