import { isSignedIn } from '#/components/guards.tsx'
import { RouteTable } from '#/components/RouteTable.tsx'
import { JobAlertForm } from '#/features/jobs/alerts/JobAlertForm.tsx'
import { JobAlertsScreen } from '#/features/jobs/alerts/JobAlertsScreen.tsx'

const signedIn = { guard: isSignedIn, fallbackPath: '/' }

const rows = [
  { path: 'edit', screen: () => <JobAlertForm formType="editJobAlert" />, ...signedIn },
  { path: 'add', screen: () => <JobAlertForm formType="addJobAlert" />, ...signedIn },
  { path: '', screen: JobAlertsScreen, ...signedIn },
]

export default function JobAlertRoutes() {
  return <RouteTable rows={rows} />
}
