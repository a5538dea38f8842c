/*
 * Chooses the screen for the jobs area: guests get the prompt whatever the configuration says,
 * others their applications alone or the tabs, depending on multiApplyJobs.
 */
import { MyApplicationsScreen } from '#/features/work/applications/MyApplicationsScreen.tsx'
import { JobGuestPrompt } from '#/features/work/assignments/JobGuestPrompt.tsx'
import { JobTabsScreen } from '#/features/work/assignments/JobTabsScreen.tsx'
import { useJobsConfig } from '#/features/work/workConfig.ts'
import { isGuest } from '#/store/roles.ts'

/** Where the jobs area opens. */
export function JobScreen() {
  // Stays above the guest check, since hooks mustn't come after an early return.
  const { multiApplyJobs } = useJobsConfig()
  if (isGuest()) return <JobGuestPrompt />
  return multiApplyJobs ? <MyApplicationsScreen /> : <JobTabsScreen />
}
