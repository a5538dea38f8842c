/*
 * Draws the form for a new password and hands what was typed to the caller's `save`. The tenant's
 * security settings come from the store and go into the validation schema, which the form builder
 * gets together with the fields and the submit handler. When `save` rejects, the error's name is
 * turned into a text above the form.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { object } from 'yup'
import { errorNameOf } from '#/api/apiError.ts'
import { errorToText } from '#/auth/loginErrors.ts'
import { FormBuilder } from '#/components/forms/FormBuilder.tsx'
import { newPasswordFields, newPasswordShape } from '#/components/password/newPassword.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useAppSelector } from '#/store/store.ts'

interface NewPasswordFormProps {
  /** Rejects when the password isn't taken; the backend's reason shows above the form. */
  save: (password: string) => Promise<unknown>
  /**
   * Each label replaces its own default text; those left out keep theirs.
   */
  labels?: Partial<Record<'password' | 'passwordConfirm' | 'button', string>>
  /** Leaves the rules to the checklist: the messages don't name them. */
  isTerse?: boolean
  /**
   * Unlike the labels, the ids come all three or not at all.
   */
  ids?: Record<'password' | 'passwordConfirm' | 'button', string>
}

/** Asks for a new password, twice, under the tenant's rules. */
export function NewPasswordForm({ save, labels, isTerse, ids }: NewPasswordFormProps) {
  // Keys without a prefix, such as 'resetPassword.password', belong to the first namespace, so
  // 'login' has to stay in front.
  const { t } = useTranslation(['login', 'account-creation', 'common', 'validation'])
  const security = useAppSelector((state) => state.featureConfiguration.security)
  const [errorText, setErrorText] = useState<string>()

  // The repeated password goes no further: it serves the schema's comparison only.
  const submit = async ({ password }: Record<string, unknown>) => {
    setErrorText(undefined)
    // The rejection ends here, so the form builder sees a submit that resolves either way, and
    // `errorText` is what tells of the failure.
    await save(password as string).catch((error: unknown) => setErrorText(errorToText(t, errorNameOf(error))))
  }

  return (
    <>
      {errorText && (
        <AppTypography variant="subtitle2" role="alert" sx={{ color: 'error.dark' }}>
          {errorText}
        </AppTypography>
      )}
      <FormBuilder
        fields={newPasswordFields(
          {
            id: ids?.password,
            className: 'feature-create-new-password__password',
            label: labels?.password ?? t('resetPassword.password'),
          },
          {
            id: ids?.passwordConfirm,
            className: 'feature-create-new-password__password-confirm',
            label: labels?.passwordConfirm ?? t('resetPassword.passwordConfirm'),
          },
        )}
        formValidationSchema={object(newPasswordShape(security, t, isTerse))}
        initialValues={{ password: '', passwordConfirm: '' }}
        onSubmit={submit}
        submitButton={{
          id: ids?.button,
          className: 'feature-create-new-password__reset-password',
          buttonText: labels?.button ?? t('resetPassword.resetPassword'),
        }}
      />
    </>
  )
}
