/*
 * Builds what can be done about one assignment as a map from action names to an icon and a
 * function. The job pages are opened through one shared helper that tracks, holds the assignment
 * and navigates, in that order. Each route entered from here gets the same back path to home.
 */
import { useNavigate } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { useShowPlace } from '#/components/hooks/useShowPlace.ts'
import type { IconKey } from '#/components/icons/iconKey.ts'
import { holdAssignment } from '#/data/assignments.ts'
import { callNumber } from '#/lib/contact.ts'
import type { Assignment } from '#/lib/records/assignment.ts'

const state = { backPath: '/home' }

interface AssignmentAction {
  icon: IconKey
  /** Missing when the assignment lacks what it needs. */
  run?: () => unknown
}

/** What an associate can do about an assignment from home, by the names that the configuration gives. */
export const useAssignmentActions = (assignment: Assignment): Partial<Record<string, AssignmentAction>> => {
  const navigate = useNavigate()
  const { id, contactPhone, directions } = assignment
  const showPlace = useShowPlace({ directions })

  const open = (path: string, action: string) => {
    trackEvent(AnalyticsCategory.navigation, action)
    // The path carries only the id, so the record itself is put aside before the next page opens.
    holdAssignment(assignment)
    return navigate(path, { state })
  }
  // Offered only when showPlace exists; otherwise run stays undefined and no directions event is
  // tracked.
  const findWay = () => {
    trackEvent(AnalyticsCategory.navigation, AnalyticsAction.homeDirections)
    return showPlace?.()
  }

  return {
    call: { icon: 'Call', run: callNumber(contactPhone) },
    directions: { icon: 'Directions', run: showPlace && findWay },
    absence: { icon: 'Absence', run: () => navigate('/event-requests', { state }) },
    checkIn: { icon: 'CheckIn', run: () => open(`/job/check-in/${id}/hours`, AnalyticsAction.homeCheckin) },
    details: { icon: 'MyAssignments', run: () => open(`/job/check-in/${id}`, AnalyticsAction.homeAssignment) },
  }
}
