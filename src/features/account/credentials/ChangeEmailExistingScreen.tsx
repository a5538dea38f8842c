import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { object, string } from 'yup'
import { useState } from 'react'
import { settingsHeader } from '#/features/account/settingsHeader.ts'
import { SettingsStep } from '#/features/account/SettingsStep.tsx'
import { useAppSelector } from '#/store/store.ts'

/** The first step to a new e-mail address: the present one. */
export function ChangeEmailExistingScreen() {
  const { t } = useTranslation(['account-settings', 'common', 'validation'])
  const { state } = useLocation()
  const { existingEmailAddress = '' } = (state ?? {}) as { existingEmailAddress?: string }
  const navigate = useNavigate()
  const email = useAppSelector(({ auth }) => auth.user?.email.toLowerCase())
  const [schema] = useState(() =>
    object({
      emailAddress: string()
        .required()
        .email()
        .test('own', t('validation:special:emailMatchExisting'), (value) => value?.toLowerCase() === email),
    }),
  )

  return (
    <SettingsStep
      className="feature feature-change-email"
      header={settingsHeader('username-email')}
      title={t('confirmEmail.existingEmail')}
      text={t('confirmEmail.existingEmailText')}
      fields={[
        { name: 'emailAddress', inputType: 'email', autoComplete: 'email', label: t('confirmEmail.emailAddress') },
      ]}
      formValidationSchema={schema}
      initialValues={{ emailAddress: existingEmailAddress }}
      isDirty={false}
      save={async ({ emailAddress }) =>
        navigate('/account-settings/change-email/provide-new', { state: { existingEmailAddress: emailAddress } })
      }
      submitButton={{ buttonText: t('confirmEmail.continue') }}
    />
  )
}
