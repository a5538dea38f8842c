import { useLocation, useNavigate } from 'react-router'
import { holdAssignment } from '#/data/assignments.ts'
import type { Assignment } from '#/lib/records/assignment.ts'

/** Leads from a list to an assignment, and back by its back path. */
export const useOpenAssignment = () => {
  const navigate = useNavigate()
  const { pathname } = useLocation()
  return (assignment: Assignment, { showsDetails = false } = {}) => {
    holdAssignment(assignment)
    const path = showsDetails ? `/job/${assignment.id}/details` : `/job/check-in/${assignment.id}`
    void navigate(path, { state: { backPath: pathname } })
  }
}
