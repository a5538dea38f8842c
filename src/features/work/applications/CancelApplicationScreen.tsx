/*
 * Asks for a last confirmation and then takes an application back. The button starts the
 * cancellation and hands its promise to the result screen, which shows the progress and the
 * success and then leads to the jobs. The page itself is passed through that screen's wrapper, so
 * that the result can be shown from here.
 */
import TextField from '@mui/material/TextField'
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams } from 'react-router'
import { ActionButton } from '#/components/controls/ActionButton.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useGoBack } from '#/components/hooks/useGoBack.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { Column } from '#/components/page/Column.tsx'
import { closableHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { StopwatchPage } from '#/components/results/StopwatchPage.tsx'
import { useResultScreen } from '#/components/results/useResultScreen.tsx'
import { cancelApplication, useApplication } from '#/data/applications.ts'
import type { Application } from '#/lib/records/assignment.ts'
import { forgetPage } from '#/store/pageHistory.ts'

/** Takes back an application, once the user has had a last word. */
export function CancelApplicationScreen() {
  const { t } = useTranslation(['application-details', 'common'])
  const navigate = useNavigate()
  const goBack = useGoBack()
  const asUser = useAsUser()
  const application = useApplication(useParams().applicationId)
  // The running state matters to the redirect below: the application may become gone through this
  // very cancellation, and leaving at once would cut off the success message.
  const { start, show, isRunning } = useResultScreen(StopwatchPage)
  // An earlier try has succeeded.
  useOnce(() => application.isGone && !isRunning && void navigate('/job', { replace: true }), application.isGone)

  // The application's own tenant and user take precedence; those of the signed-in user only fill
  // in what it lacks.
  const cancel = ({ id, tenantId, userId }: Application) =>
    asUser(async (tenant, user) => {
      await cancelApplication({ id, tenantId: tenantId ?? tenant, userId: userId ?? user })
      // Reached only if the cancellation succeeded; after a failure the details page is still
      // valid and stays in the history. The path must match the one under which the list opens an
      // application, or the wrong entry is looked for.
      forgetPage(`/job/application/${id}`)
    })
  // The button exists only once the application is loaded, which is what lets its handler take the
  // data as present.
  return show(
    <PageLayout
      header={closableHeader('', { screenName: 'cancelApplication', closeClickHandler: () => void goBack() })}
      buttons={
        application.data && (
          <ActionButton
            onClick={() =>
              start(cancel(application.data!), {
                title: t('cancellingApp'),
                successText: t('appCanceled'),
                successTimeout: 1000,
                next: { path: '/job' },
              })
            }
          >
            {t('cancelAppWindow.button')}
          </ActionButton>
        )
      }
    >
      <Loaded from={application}>
        {() => (
          <Column>
            <ShadedBox text={t('cancelAppWindow.text')} />
            <TextField multiline minRows={4} label={t('cancelAppWindow.placeholder')} />
          </Column>
        )}
      </Loaded>
    </PageLayout>,
  )
}
