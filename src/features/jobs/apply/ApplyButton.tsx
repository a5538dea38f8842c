/*
 * Asks for the user's application for this one job and lets its presence decide whether the button
 * is disabled and which text it bears. A click is reported first, then leads to the application,
 * or for guests to the start page with the target kept in the store.
 */
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { PageLocators } from '#/components/pageLocators.ts'
import { useApplicationFor } from '#/data/applications.ts'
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
  const application = useApplicationFor(job.id)
  // No data counts as not applied, so the pending status has to keep the button loading until the
  // answer is there.
  const hasApplied = Boolean(application.data)

  const apply = () => {
    const path = `/application/apply-for-job/${job.id}`
    trackEvent(AnalyticsCategory.operation, AnalyticsAction.applyForJob, job.id)
    // Guests only: without this the start page would have no target to lead on to. The backPath
    // below is passed to either destination.
    if (!user) setRedirect(dispatch, path, pathname)
    void navigate(user ? path : '/', { state: { backPath: pathname } })
  }

  return (
    <Button
      id={PageLocators.jobDescriptionPageLocator.aApplyForJobButton}
      variant="contained"
      size="large"
      loading={application.status === RequestStatus.pending}
      disabled={hasApplied}
      onClick={apply}
    >
      {t(hasApplied ? 'jobAlreadyApplied' : 'applyForJob')}
    </Button>
  )
}
