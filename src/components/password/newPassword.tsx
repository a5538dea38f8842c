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

/** The rules of those fields. The terse form doesn't name the broken rule, and compares with an allowed password only. */
export const newPasswordShape = (security: SecurityConfig, t: Translate, isTerse = false) => {
  const brokenRule = (password = '') => validatePassword(security, password, t)
  const difference = t('validation:special:passwordMatch')
  const repeated = string()
    .required(isTerse ? difference : undefined)
    .oneOf([ref('password')], difference)
  return {
    password: string().test('policy', (password, { createError }) => {
      const message = brokenRule(password)
      return message ? createError({ message: isTerse ? t('validation:special:enterValidPassword') : message }) : true
    }),
    passwordConfirm: isTerse
      ? string().when('password', ([password], schema) => (brokenRule(password as string) ? schema : repeated))
      : repeated,
  }
}
