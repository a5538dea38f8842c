/*
 * Gathers the job, the user's profile and documents, and any earlier application, and shows them
 * as a checklist with a button that sends the application. An earlier application redirects to the
 * job's description before anything is shown. The configuration decides whether gaps in the
 * checklist block the button and mark their rows. Sending hands its promise to the result screen,
 * and show wraps the whole page so that the result can be displayed. Cancelling asks for
 * confirmation first.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Navigate, useNavigate, useParams } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { trackCheckout } from '#/api/reports/jobImpressions.ts'
import { ActionButton } from '#/components/controls/ActionButton.tsx'
import { ConfirmDialog } from '#/components/dialogs/ConfirmDialog.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { joinReads } from '#/components/hooks/useOwnRead.ts'
import { Column } from '#/components/page/Column.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { Loaded } from '#/components/results/Loaded.tsx'
import { useResultScreen } from '#/components/results/useResultScreen.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { sendApplication, useApplicationFor } from '#/data/applications.ts'
import { useJob } from '#/data/jobs.ts'
import { isApplicationSendable, useApplyConfig } from '#/features/jobs/apply/applyConfig.ts'
import { ChecklistRow } from '#/features/jobs/apply/ChecklistRow.tsx'
import { JobFacts } from '#/features/jobs/apply/JobFacts.tsx'
import { useChecklist } from '#/features/jobs/apply/useChecklist.tsx'
import { WaysOn } from '#/features/jobs/apply/WaysOn.tsx'
import { FeatureName, type LoginConfig } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'

const { aJobTitle, aApplyForJobButton } = PageLocators.applyForJobPageLocator

/** The last look at an application before it goes out. */
export function ApplyForJobScreen() {
  const { t } = useTranslation(['job-application', 'common'])
  const { jobId = '' } = useParams()
  const navigate = useNavigate()
  const asUser = useAsUser()
  const { start, show } = useResultScreen()
  const [isLeaving, setLeaving] = useState(false)
  const config = useApplyConfig()
  const login = useFeatureConfig<LoginConfig>(FeatureName.Login)
  const job = useJob(jobId)
  const { items, profile, cv, coverLetter } = useChecklist(jobId)
  const application = useApplicationFor(jobId)
  const jobPath = `/application/job-description/${jobId}`

  // Replaces the history entry, so that going back from the description doesn't land here and
  // redirect again. It stays below the hooks, which must run on each render.
  if (application.data) return <Navigate to={jobPath} replace />

  // An empty profile stands in until the real one is there. With names no obstacle, a null cv and
  // one work experience come out as sendable if showWorkExperience is on, as null ?? (true && 1)
  // is 1; if it is off, the result is false.
  const isSendable = isApplicationSendable({ profile: profile.data ?? {}, cv: cv.data }, config, login)
  // Without showValidations this is false even for an application that isn't sendable: the button
  // stays enabled and the rows show no errors.
  const isHeldBack = Boolean(config.showValidations) && !isSendable

  const send = () => {
    trackEvent(AnalyticsCategory.operation, AnalyticsAction.sendApplication, jobId)
    // The assertion relies on the button, the one caller of send, being rendered only once the
    // joined reads have data.
    trackCheckout(job.data!, 1)
    // Not awaited here: the result screen needs the promise while it is still running to show the
    // upload and then its outcome.
    const sent = asUser((tenantId, userId) => sendApplication(tenantId, userId, jobId))
    start(sent, {
      title: t('uploading'),
      successText: t('applicationSent'),
      errorText: t('applicationFailed'),
      subtitle: job.data?.title,
      subtitleVariant: 'h4',
      children: <WaysOn jobId={jobId} />,
    })
    // The button receives the same promise that start was given, so returning it makes no second
    // request.
    return sent
  }

  // The button and the content both wait for this one joined read. The earlier application belongs
  // in it although nothing below displays it, because sending depends on knowing whether there is
  // one.
  const everything = joinReads(job, profile, cv, coverLetter, application)
  // The cancel action in the header only opens the dialog; leaving happens on its yes button and
  // replaces this entry in the history. Rows are keyed by label, so labels have to differ within
  // the checklist. A single item with an icon is enough to indent all rows.
  return show(
    <PageLayout
      className="feature feature-job-application"
      header={imageHeader('apply-for-job', { backPath: jobPath, cancel: () => setLeaving(true) })}
      buttons={
        everything.data && (
          <ActionButton id={aApplyForJobButton} disabled={isHeldBack} onClick={send}>
            {t('applyForJob')}
          </ActionButton>
        )
      }
    >
      <Loaded from={everything}>
        {() => (
          <Column>
            <ShadedBox>
              <AppTypography component="h2" variant="subtitle1" id={aJobTitle}>
                {job.data?.title}
              </AppTypography>
              <JobFacts job={job.data!} config={config} prefersContract />
            </ShadedBox>
            <div>
              {items.map((item) => (
                <ChecklistRow
                  key={item.label}
                  {...item}
                  isHeldBack={isHeldBack}
                  hasArrow={config.showRedArrow}
                  isIndented={items.some(({ icon }) => Boolean(icon))}
                />
              ))}
            </div>
          </Column>
        )}
      </Loaded>
      <ConfirmDialog
        open={isLeaving}
        isModal
        title={t('cancelConfirmTitle')}
        content={t('cancelConfirmContent')}
        noButtonText={t('cancelNo')}
        onNoClick={() => setLeaving(false)}
        yesButtonText={t('cancelYes')}
        onYesClick={() => void navigate(jobPath, { replace: true })}
      />
    </PageLayout>,
  )
}
