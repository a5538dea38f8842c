/*
 * Wraps SettingsStep into a form with a single password field, shared by the screens that need the
 * present password. Callers supply the header and what happens on saving, and may replace the
 * texts.
 */
import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import { SettingsStep } from '#/features/account/SettingsStep.tsx'

/**
 * Fixes the form's values to one `password`, so `save` in each caller is typed accordingly.
 */
type StepProps = ComponentProps<typeof SettingsStep<{ password: string }>>

interface PasswordStepProps extends Pick<StepProps, 'header' | 'from' | 'save' | 'children'> {
  className?: string
  /** Typed on an earlier visit. */
  password?: string
  /**
   * All four or none: the usual texts are not mixed with a caller's.
   */
  texts?: Record<'title' | 'text' | 'label' | 'button', string>
}

/** Asks for the present password before something changes. */
export function PasswordStep(props: PasswordStepProps) {
  const { t } = useTranslation('account-settings')
  // What is left in `step` goes to SettingsStep untouched; the three taken out are reshaped here
  // first.
  const { className = 'feature-password', password = '', texts, ...step } = props
  const { title, text, label, button } = texts ?? {
    title: t('password.existing'),
    text: t('password.existingText'),
    label: t('password.password'),
    button: t('password.continue'),
  }
  return (
    <SettingsStep
      {...step}
      className={`feature ${className}`}
      title={title}
      text={text}
      fields={[
        {
          name: 'password',
          inputType: 'password',
          autoComplete: 'current-password',
          label,
          validationType: 'string',
          // The closed button says enough.
          validations: [{ type: 'required', params: [''] }],
        },
      ]}
      initialValues={{ password }}
      isDirty={false}
      submitButton={{ buttonText: button }}
    />
  )
}
