/*
 * Shows one application, found by the id in the path, and lets its status decide what belongs on
 * the page. Before the outcome that is the contacts and the history, and the cancel button while
 * the application is merely submitted. At the outcome the news of the job takes their place, with
 * a button that leads on to onboarding. Cancelling itself happens on a screen of its own, to which
 * the dialog here leads.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link, useLocation, useNavigate, useParams } from 'react-router'
import { ConfirmDialog } from '#/components/dialogs/ConfirmDialog.tsx'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { BrandArrow } from '#/components/icons/BrandArrow.tsx'
import { Column } from '#/components/page/Column.tsx'
import { plainHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useApplication } from '#/data/applications.ts'
import { ApplicationContacts } from '#/features/work/applications/ApplicationContacts.tsx'
import { ApplicationHistory } from '#/features/work/applications/ApplicationHistory.tsx'
import { ApplicationStatusStepper } from '#/features/work/applications/ApplicationStatusStepper.tsx'
import { GotTheJob } from '#/features/work/applications/GotTheJob.tsx'
import { ApplicationStatus } from '#/lib/enumerations.ts'
import type { Application } from '#/lib/records/assignment.ts'

/** How far an application is, and whom to ask about it; in the end, the job. */
export function ApplicationDetailsScreen() {
  const { t } = useTranslation('application-details')
  const navigate = useNavigate()
  const application = useApplication(useParams().applicationId)
  // An application that is gone has nothing to show, so the user is sent to the jobs. Replacing
  // the entry keeps the browser's way back from returning to this page and being sent off again.
  useOnce(() => application.isGone && void navigate('/job', { replace: true }), application.isGone)
  // Read from the data directly, since the header and the button lie outside the loaded part and
  // are drawn before there is an application. Until then this is false and no button shows.
  const hasJob = application.data?.status === ApplicationStatus.outcome
  return (
    <PageLayout
      header={plainHeader('applicationDetails', { customScreenName: application.data?.job?.title, backPath: '/job' })}
      buttons={
        hasJob && (
          <Button variant="contained" size="large" component={Link} to="/onboarding">
            {t('acceptAndSign')}
          </Button>
        )
      }
    >
      <Loaded from={application}>
        {(loaded) => (
          <Column>
            <AppliedJob application={loaded} />
            {hasJob ? <GotTheJob /> : <ApplicationContacts application={loaded} />}
            {loaded.status === ApplicationStatus.submitted && <CancelButton />}
            {!hasJob && <ApplicationHistory application={loaded} />}
          </Column>
        )}
      </Loaded>
    </PageLayout>
  )
}

/** The job, with the way to its description, and the stage that the application has reached. */
function AppliedJob({ application: { job, jobId, status } }: { application: Application }) {
  // The link carries the present path as its back path, so the description can lead back to this
  // application. The id comes from the job record if there is one, else from the application's own
  // field. Title and location are filtered before they are joined, so that a missing one leaves no
  // stray comma.
  const { t } = useTranslation('application-details')
  const { pathname } = useLocation()
  return (
    <ShadedBox>
      <Box
        component={Link}
        to={`/application/job-description/${job?.id ?? jobId}`}
        state={{ backPath: pathname }}
        sx={{
          display: 'grid',
          gridTemplateColumns: 'minmax(0, 1fr)',
          gap: '0.25rem',
          paddingBottom: '0.75rem',
          color: 'inherit',
          textDecoration: 'none',
        }}
      >
        <AppTypography variant="subtitle1">{[job?.title, job?.location].filter(Boolean).join(', ')}</AppTypography>
        <AppTypography variant="body2" sx={{ display: 'flex', alignItems: 'center', gap: '0.5rem' }}>
          {t('viewJobDescription')}
          <BrandArrow />
        </AppTypography>
      </Box>
      <ApplicationStatusStepper status={status} />
    </ShadedBox>
  )
}

/**
 * Cancels nothing by itself: a yes goes on to the cancel screen below the present path, so
 * /job/application/7 leads to /job/application/7/cancel. The button relies on being shown at a
 * path to which that ending can be added.
 */
function CancelButton() {
  const { t } = useTranslation(['application-details', 'common'])
  const navigate = useNavigate()
  const { pathname } = useLocation()
  const [isAsking, setAsking] = useState(false)
  // Serves both the no button and any other way of closing the dialog. A yes needs no closing, as
  // it leaves the page.
  const close = () => setAsking(false)
  return (
    <>
      <Button variant="outlined" size="large" onClick={() => setAsking(true)}>
        {t('cancelAppButton')}
      </Button>
      <ConfirmDialog
        open={isAsking}
        title={t('cancelAppDialog.title')}
        content={t('cancelAppDialog.text')}
        noButtonText={t('common:no')}
        yesButtonText={t('common:yes')}
        onNoClick={close}
        onClose={close}
        onYesClick={() => void navigate(`${pathname}/cancel`)}
      />
    </>
  )
}
