/*
 * Asks the user to type the address of their own account, and hands it to the next step in the
 * router's state. The schema compares it with the signed-in user in the store before the step can
 * go on.
 */
import { useTranslation } from 'react-i18next'
import { useLocation } from 'react-router'
import { object, string } from 'yup'
import { validationText } from '#/components/forms/schema.ts'
import { useNewestUser } from '#/data/user.ts'
import { settingsHeader } from '#/features/account/settingsHeader.ts'
import { SettingsStep } from '#/features/account/SettingsStep.tsx'
import { store } from '#/store/store.ts'

const isOwn = (address?: string) => address?.toLowerCase() === store.getState().auth.user?.email.toLowerCase()

const schema = object({
  emailAddress: string().required().email().test('own', validationText('special.emailMatchExisting'), isOwn),
})

/** The first step to a new e-mail address: the present one. */
export function ChangeEmailExistingScreen() {
  const { t } = useTranslation(['account-settings', 'common', 'validation'])
  const { state } = useLocation()
  // The state is null on a direct visit; the field then starts empty. Coming back from the next
  // step fills it.
  const { existingEmailAddress = '' } = (state ?? {}) as { existingEmailAddress?: string }

  return (
    <SettingsStep
      className="feature feature-change-email"
      header={settingsHeader('username-email')}
      from={useNewestUser()}
      title={t('confirmEmail.existingEmail')}
      text={t('confirmEmail.existingEmailText')}
      fields={[
        { name: 'emailAddress', inputType: 'email', autoComplete: 'email', label: t('confirmEmail.emailAddress') },
      ]}
      formValidationSchema={schema}
      initialValues={{ emailAddress: existingEmailAddress }}
      isDirty={false}
      save={({ emailAddress }) => ({
        path: '/account-settings/change-email/provide-new',
        state: { existingEmailAddress: emailAddress },
      })}
      submitButton={{ buttonText: t('confirmEmail.continue') }}
    />
  )
}
