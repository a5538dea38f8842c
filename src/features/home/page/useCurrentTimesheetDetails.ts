/*
 * Reads the details of several assignments side by side and joins them into one list, which the
 * returned function searches.
 */
import { apiService } from '#/api/apiService.ts'
import { useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { dayRecords } from '#/data/timesheets.ts'
import type { Assignment } from '#/lib/records/assignment.ts'

/** Finds today's timesheet entry of an assignment by its id; nothing until all are there. */
export const useCurrentTimesheetDetails = (isEnabled: boolean | undefined, assignments: Assignment[]) => {
  const ids = isEnabled ? assignments.map(({ id }) => id) : []
  // The ids are part of the name, as in "today at s1,s2", so another set of assignments counts as
  // another read.
  const name = `today at ${ids.join()}`
  const { data } = useOwnRead(
    async (tenantId, userId) => {
      const fetchDetail = async (assignmentId: string) => {
        const fetching = apiService.fetchCurrentTimesheetDetailForAssignment(
          tenantId,
          userId,
          assignmentId,
          undefined,
          false,
        )
        const detail = await fetching.catch(() => undefined)
        // A failed or empty fetch becomes an empty list that flat() drops, so one failure doesn't
        // cost the other assignments their entries.
        return detail ? [{ ...detail, assignmentId }] : []
      }
      return (await Promise.all(ids.map(fetchDetail))).flat()
    },
    name,
    { record: dayRecords, keptAs: name },
  )
  return data && ((id: string) => data.find(({ assignmentId }) => assignmentId === id))
}
