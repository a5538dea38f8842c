import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import type { HeaderProps } from '#/components/page/headerProps.ts'
import { settingsHeader } from '#/features/account/settingsHeader.ts'
import { SettingsStep } from '#/features/account/SettingsStep.tsx'

interface PasswordStepProps {
  header?: Partial<HeaderProps>
  /** Typed on an earlier visit. */
  password?: string
  save: ComponentProps<typeof SettingsStep<{ password: string }>>['save']
}

/** Asks for the present password before something changes. */
export function PasswordStep({ header, password = '', save }: PasswordStepProps) {
  const { t } = useTranslation('account-settings')
  return (
    <SettingsStep
      className="feature feature-password"
      header={settingsHeader('password', header)}
      title={t('password.existing')}
      text={t('password.existingText')}
      fields={[
        {
          name: 'password',
          inputType: 'password',
          autoComplete: 'current-password',
          label: t('password.password'),
          validationType: 'string',
          // The closed button says enough.
          validations: [{ type: 'required', params: [''] }],
        },
      ]}
      initialValues={{ password }}
      isDirty={false}
      save={save}
      submitButton={{ buttonText: t('password.continue') }}
    />
  )
}
