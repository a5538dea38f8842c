import { useEffect, useState } from 'react'
import { apiService } from '#/api/apiService.ts'
import type { Assignment } from '#/lib/records/assignment.ts'
import type { TimesheetDetail } from '#/lib/records/timesheet.ts'
import { useSession } from '#/store/session.ts'

/** Today's timesheet entry of each assignment by the assignment's id; nothing until all are there. */
export const useCurrentTimesheetDetails = (isEnabled: boolean | undefined, assignments: Assignment[]) => {
  const [tenantId, userId] = useSession()
  const [details, setDetails] = useState<Record<string, TimesheetDetail>>()

  useEffect(() => {
    if (!isEnabled || !assignments.length || !tenantId || !userId) return
    let isOutdated = false
    const fetchDetail = async ({ id }: Assignment): Promise<[string, TimesheetDetail][]> => {
      const fetching = apiService.fetchCurrentTimesheetDetailForAssignment(tenantId, userId, id, undefined, false)
      const detail = await fetching.catch(() => undefined)
      return detail ? [[id, detail]] : []
    }
    void Promise.all(assignments.map(fetchDetail)).then((found) => {
      if (!isOutdated) setDetails(Object.fromEntries(found.flat()))
    })
    return () => {
      isOutdated = true
    }
    // The list is made anew at each redraw; its length tells when it has changed.
    // eslint-disable-next-line react/exhaustive-deps
  }, [isEnabled, tenantId, userId, assignments.length])

  return details
}
