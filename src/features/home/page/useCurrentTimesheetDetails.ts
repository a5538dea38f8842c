import { apiService } from '#/api/apiService.ts'
import { useKeptRead } from '#/components/hooks/useKeptRead.ts'
import type { Assignment } from '#/lib/records/assignment.ts'
import type { TimesheetDetail } from '#/lib/records/timesheet.ts'

/** Today's timesheet entry of each assignment by the assignment's id; nothing until all are there. */
export const useCurrentTimesheetDetails = (isEnabled: boolean | undefined, assignments: Assignment[]) => {
  const ids = isEnabled ? assignments.map(({ id }) => id) : []
  const { data } = useKeptRead(async (tenantId, userId) => {
    const fetchDetail = async (id: string): Promise<[string, TimesheetDetail][]> => {
      const fetching = apiService.fetchCurrentTimesheetDetailForAssignment(tenantId, userId, id, undefined, false)
      const detail = await fetching.catch(() => undefined)
      return detail ? [[id, detail]] : []
    }
    return Object.fromEntries((await Promise.all(ids.map(fetchDetail))).flat())
  }, `today at ${ids.join()}`)
  return data
}
