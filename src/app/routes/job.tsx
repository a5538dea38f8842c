/*
 * Maps the paths below /job to the screens for check-ins, assignments, applications and
 * workplaces. The main table loads this module when an address leads to /job, and the rows here
 * choose the screen from the rest of the path. Parts that start with a colon, such as
 * :assignmentId, stand for values in the address.
 */
import { forAssociates, signedIn } from '#/components/guards.tsx'
import { areaRoutes } from '#/components/RouteTable.tsx'
import { ApplicationDetailsScreen } from '#/features/work/applications/ApplicationDetailsScreen.tsx'
import { CancelApplicationScreen } from '#/features/work/applications/CancelApplicationScreen.tsx'
import { AssignmentDetailsScreen } from '#/features/work/assignments/AssignmentDetailsScreen.tsx'
import { JobScreen } from '#/features/work/assignments/JobScreen.tsx'
import { JobTabsScreen } from '#/features/work/assignments/JobTabsScreen.tsx'
import { MyAssignmentsScreen } from '#/features/work/assignments/MyAssignmentsScreen.tsx'
import { WorkplaceAssignmentsScreen } from '#/features/work/assignments/WorkplaceAssignmentsScreen.tsx'
import { AssignmentCheckInScreen } from '#/features/work/check-in/AssignmentCheckInScreen.tsx'
import { BoardingInstructionsScreen } from '#/features/work/check-in/BoardingInstructionsScreen.tsx'
import { CheckInHoursScreen } from '#/features/work/check-in/CheckInHoursScreen.tsx'
import { SendMessageScreen } from '#/features/work/check-in/SendMessageScreen.tsx'

/**
 * Longer paths stand above shorter ones that begin alike: check-in/7/onboarding also begins with
 * check-in/7, and application/7/cancel with application/7. Keep that order when adding a row.
 * Onboarding and offboarding share one screen, so the row does not tell it which of the two was
 * opened.
 */
export default areaRoutes([
  { path: 'check-in/:assignmentId/onboarding', screen: BoardingInstructionsScreen, ...signedIn },
  { path: 'check-in/:assignmentId/offboarding', screen: BoardingInstructionsScreen, ...signedIn },
  { path: 'check-in/:assignmentId/hours/:timesheetId', screen: CheckInHoursScreen, ...signedIn },
  { path: 'check-in/:assignmentId/send-message', screen: SendMessageScreen, ...signedIn },
  { path: 'check-in/:assignmentId', screen: AssignmentCheckInScreen, ...signedIn },
  { path: ':assignmentId/details', screen: AssignmentDetailsScreen, ...forAssociates },
  { path: 'assignments', screen: JobTabsScreen, ...signedIn },
  { path: 'my-assignments', screen: MyAssignmentsScreen, ...signedIn },
  { path: 'application/:applicationId/cancel', screen: CancelApplicationScreen, ...signedIn },
  { path: 'application/:applicationId', screen: ApplicationDetailsScreen, ...signedIn },
  { path: 'workplace/:workplaceId', screen: WorkplaceAssignmentsScreen, ...signedIn },
  // Guests see there what an account is good for.
  { path: '', screen: JobScreen },
])
