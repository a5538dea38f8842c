import { ref, string } from 'yup'
import { validatePassword } from '#/auth/passwordRules.ts'
import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import { PasswordRequirements } from '#/components/password/PasswordRequirements.tsx'
import type { SecurityConfig } from '#/lib/records/featureConfig.ts'
import type { Translate } from '#/lib/translate.ts'

interface FieldOverride {
  id?: string
  className?: string
  label: string
}

/** The fields of a new password: the rules as a live checklist, the password, and the password again. */
export const newPasswordFields = (password: FieldOverride, passwordConfirm: FieldOverride): FormFieldDescription[] => [
  {
    name: 'password',
    inputType: 'password',
    autoComplete: 'new-password',
    subtitle: (value) => <PasswordRequirements password={(value as string | undefined) ?? ''} />,
    ...password,
  },
  { name: 'passwordConfirm', inputType: 'password', autoComplete: 'new-password', ...passwordConfirm },
]

/** The rules of those fields. */
export const newPasswordShape = (security: SecurityConfig, t: Translate) => ({
  password: string().test('policy', (value, { createError }) => {
    const message = validatePassword(security, value ?? '', t)
    return message ? createError({ message }) : true
  }),
  passwordConfirm: string()
    .required()
    .oneOf([ref('password')], t('validation:special:passwordMatch')),
})
