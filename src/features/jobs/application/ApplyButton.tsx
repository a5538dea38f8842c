/*
 * Fetches the user's applications, looks for one that belongs to this job and, if there is one,
 * disables the button and changes its text. A click reports the event and then navigates:
 * signed-in users straight to the application, guests to the start page after the target has been
 * stored as a redirect.
 */
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/analytics.ts'
import { apiService } from '#/api/apiService.ts'
import { useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { PageLocators } from '#/components/pageLocators.ts'
import { findApplication } from '#/features/jobs/application/findApplication.ts'
import type { JobDescription } from '#/lib/records/job.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { setRedirect } from '#/store/redirect.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'

/** Leads to the application, once for each job. Guests sign in on the way and come back here. */
export function ApplyButton({ job }: { job: JobDescription }) {
  const { t } = useTranslation('job-application')
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const { pathname } = useLocation()
  const user = useAppSelector((state) => state.auth.user)
  const applications = useOwnRead((tenantId, userId) => apiService.fetchApplications(tenantId, userId))
  // False as well while the applications haven't arrived. The loading state covers that time,
  // since a loading button takes no clicks.
  const hasApplied = Boolean(findApplication(applications.data, job.id))

  const apply = () => {
    const path = `/application/apply-for-job/${job.id}`
    trackEvent(AnalyticsCategory.operation, AnalyticsAction.applyForJob, job.id)
    // Stored before the navigation, so that the target is in place when the start page opens. For
    // job 12 that is /application/apply-for-job/12, with this page's path beside it.
    if (!user) setRedirect(dispatch, path, pathname)
    void navigate(user ? path : '/', { state: { backPath: pathname } })
  }

  return (
    <Button
      id={PageLocators.jobDescriptionPageLocator.aApplyForJobButton}
      variant="contained"
      size="large"
      loading={applications.status === RequestStatus.pending}
      disabled={hasApplied}
      onClick={apply}
    >
      {t(hasApplied ? 'jobAlreadyApplied' : 'applyForJob')}
    </Button>
  )
}
