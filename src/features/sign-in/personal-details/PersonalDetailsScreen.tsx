import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { Link, Navigate, useLocation } from 'react-router'
import { BranchTip } from '#/components/branches/BranchTip.tsx'
import { translateFieldDescriptions } from '#/components/forms/fields.ts'
import { FormBuilder } from '#/components/forms/FormBuilder.tsx'
import { ArrowForwardIcon } from '#/components/icons/fixedIcons.tsx'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { useResultScreen } from '#/components/results/useResultScreen.tsx'
import { createAccount } from '#/features/sign-in/personal-details/createAccount.ts'
import { usePersonalDetails } from '#/features/sign-in/personal-details/usePersonalDetails.ts'
import { accountCreate } from '#/store/slices/accountCreate.ts'
import { useAppDispatch } from '#/store/store.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/** The last step of the sign-up: it makes the account, which then waits for its e-mail address to be confirmed. */
export function PersonalDetailsScreen() {
  const { t, i18n } = useTranslation(['account-creation', 'common', 'validation'])
  const { backPath = '/account/sign-up' } = (useLocation().state ?? {}) as { backPath?: string }
  const dispatch = useAppDispatch()
  const details = usePersonalDetails()
  const { start, show } = useResultScreen()
  const { promiseRequestScreen: theme } = useBrandTheme().designSystem.organisms

  if (!details.isReady) return <LoadingIndicator />
  // A tenant whose identity provider asks for the details has no such step.
  if (!details.fields.length) return <Navigate to={backPath} replace />

  const submit = async (values: Record<string, unknown>) => {
    const { request } = await createAccount(values, i18n.language)
    start(request, {
      title: t('accountCreatedConfirmEmail'),
      successText: t('accountCreatedConfirmEmail'),
      errorText: t('accountCreatedError'),
      subtitle: t('accountCreatedConfirmEmailDescription'),
      onError: () => void details.leave(),
      children: (
        <Button
          component={Link}
          to="/"
          size="large"
          className="feature-wait__skip-button"
          variant={theme.buttonVariant as 'contained'}
          color={theme.buttonColor as 'secondary'}
          endIcon={<ArrowForwardIcon fillColor="currentColor" />}
        >
          {t('common:skip')}
        </Button>
      ),
    })
  }

  return show(
    <PageLayout
      className="feature feature-personal-details"
      header={{
        headerId: 'personal-details',
        screenName: 'personal-details',
        headerBackground: 'primary',
        back: backPath,
        backBtn: true,
        cancel: true,
        cancelPath: '/home',
      }}
    >
      <FormBuilder
        formGridProps={{ sx: { paddingTop: '1.5rem' } }}
        fields={translateFieldDescriptions(details.fields, t)}
        initialValues={details.initialValues}
        onStateUpdate={({ values }) => dispatch(accountCreate.actions.setPersonalDetails(values))}
        onSubmit={(values) => submit(values).catch(() => undefined)}
        isDirty={false}
        submitButton={{ id: 'PersonalDetails_createAccount', buttonText: t(details.buttonLabel) }}
      />
      {details.hasBranch && <BranchTip />}
    </PageLayout>,
  )
}
