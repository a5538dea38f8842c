/*
 * Offers the list of job alerts and one form in two modes, told apart by formType. The inline
 * screens are created once, at module load, so React keeps their state between renders.
 */
import { signedIn } from '#/components/guards.tsx'
import { areaRoutes } from '#/components/RouteTable.tsx'
import { JobAlertForm } from '#/features/jobs/alerts/JobAlertForm.tsx'
import { JobAlertsScreen } from '#/features/jobs/alerts/JobAlertsScreen.tsx'

export default areaRoutes([
  { path: 'edit', screen: () => <JobAlertForm formType="editJobAlert" />, ...signedIn },
  { path: 'add', screen: () => <JobAlertForm formType="addJobAlert" />, ...signedIn },
  { path: '', screen: JobAlertsScreen, ...signedIn },
])
