import TextField from '@mui/material/TextField'
import { useTranslation } from 'react-i18next'
import { useParams } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { ActionButton } from '#/components/controls/ActionButton.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useGoBack } from '#/components/hooks/useGoBack.ts'
import { Column } from '#/components/page/Column.tsx'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { StopwatchPage } from '#/components/results/StopwatchPage.tsx'
import { useResultScreen } from '#/components/results/useResultScreen.tsx'
import { useApplication } from '#/features/work/useStoredRecord.ts'
import type { Application } from '#/lib/records/assignment.ts'
import { application as applicationSlice } from '#/store/slices/application.ts'
import { useAppDispatch } from '#/store/store.ts'

/** Takes back an application, once the user has had a last word. */
export function CancelApplicationScreen() {
  const { t } = useTranslation(['application-details', 'common'])
  const dispatch = useAppDispatch()
  const goBack = useGoBack()
  const asUser = useAsUser()
  const application = useApplication(useParams().applicationId)
  const { start, show } = useResultScreen(StopwatchPage)

  const cancel = async ({ id, tenantId, userId }: Application) => {
    await asUser((tenant, user) =>
      apiService.deleteApplication({ id, tenantId: tenantId ?? tenant, userId: userId ?? user }),
    )
    dispatch(applicationSlice.actions.setApplication(undefined))
  }
  return show(
    <PageLayout
      header={{
        headerId: '',
        screenName: 'cancelApplication',
        headerBackground: 'secondary',
        closeBtn: true,
        closeClickHandler: () => void goBack(),
      }}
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
