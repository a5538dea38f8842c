import { useLocation, useNavigate } from 'react-router'
import type { Assignment } from '#/lib/records/assignment.ts'
import { assignment as assignmentSlice } from '#/store/slices/assignment.ts'
import { useAppDispatch } from '#/store/store.ts'

/** Leads from a list to an assignment, and back by its back path. */
export const useOpenAssignment = () => {
  const dispatch = useAppDispatch()
  const navigate = useNavigate()
  const { pathname } = useLocation()
  return (assignment: Assignment, { showsDetails = false } = {}) => {
    dispatch(assignmentSlice.actions.setCurrentAssignment(assignment))
    const path = showsDetails ? `/job/${assignment.id}/details` : `/job/check-in/${assignment.id}`
    void navigate(path, { state: { backPath: pathname } })
  }
}
