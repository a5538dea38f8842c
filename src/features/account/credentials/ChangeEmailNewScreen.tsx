/*
 * Takes the new address twice, asks the backend whether it already has an account, and passes the
 * old and new addresses on to the password step. The schema settles what can be checked locally;
 * the question to the backend comes in `save`, and its bad outcomes are shown at the first field.
 */
import { useTranslation } from 'react-i18next'
import { Navigate, useLocation } from 'react-router'
import { object, ref, string } from 'yup'
import { apiService } from '#/api/apiService.ts'
import { validationText } from '#/components/forms/schema.ts'
import { settingsHeader } from '#/features/account/settingsHeader.ts'
import { SettingsStep } from '#/features/account/SettingsStep.tsx'
import { useAppSelector } from '#/store/store.ts'

const firstStep = '/account-settings/change-email/provide-existing'

interface Addresses {
  existingEmailAddress?: string
  newEmailAddress?: string
}

/** The tenant's way of asking whether an address has an account already. */
const useIsRegistered = () => {
  // Both hooks run on each render, whichever way is taken later; the returned function picks the
  // way when called. `login-ca` needs no tenant id, the other request does.
  const tenantId = useAppSelector((state) => state.tenant.tenantId)
  const login = useAppSelector((state) => state.featureConfiguration.componentMapping?.login)
  return async (address: string) => {
    if (login === 'login-ca') return apiService.verifyNamEmailRegistered(address)
    return Boolean(tenantId) && apiService.userVerifyEmail(tenantId!, address)
  }
}

/**
 * The second field is compared with the first through `ref`, so it is checked against what that
 * field holds at the time.
 */
const schema = object({
  emailAddress: string().required().email(),
  emailAddressConfirm: string()
    .email()
    .required()
    .oneOf([ref('emailAddress')], validationText('special.emailMatch')),
})

/** The second step to a new e-mail address: the new one, twice. */
export function ChangeEmailNewScreen() {
  const { t } = useTranslation(['account-settings', 'common', 'validation'])
  const { existingEmailAddress, newEmailAddress = '' } = (useLocation().state ?? {}) as Addresses
  const email = useAppSelector((state) => state.auth.user?.email)
  const isRegistered = useIsRegistered()
  // The old address comes only from the first step, so a direct visit is sent back there. This
  // stands after the hooks, which must run in the same order on each render.
  if (!existingEmailAddress) return <Navigate to={firstStep} replace />

  // Gives the key of an error text, or false when the address is free. A failed request also gives
  // a key, so it stops the step instead of letting an unchecked address through.
  const findFault = (address: string) =>
    isRegistered(address).then(
      (isKnown) => isKnown && 'emailAlreadyExistsChangeEmail',
      () => 'emailNotValid',
    )
  const field = { inputType: 'email', autoComplete: 'off' }
  return (
    <SettingsStep
      className="feature feature-change-email"
      header={settingsHeader('username-email', {
        headerId: 'username-email-new-email',
        backPath: firstStep,
        backState: { existingEmailAddress: email },
      })}
      title={t('changeEmail.newEmail')}
      text={t('changeEmail.newEmailText')}
      fields={[
        { ...field, name: 'emailAddress', label: t('changeEmail.emailAddress') },
        { ...field, name: 'emailAddressConfirm', label: t('changeEmail.confirmEmailAddress') },
      ]}
      formValidationSchema={schema}
      initialValues={{ emailAddress: newEmailAddress, emailAddressConfirm: newEmailAddress }}
      isDirty={false}
      save={async ({ emailAddress }, form) => {
        const fault = await findFault(emailAddress)
        // Ends without a path, so the user stays here with the error at the field.
        if (fault) return form.setFieldError('emailAddress', t(`validation:special:${fault}`))
        return {
          path: '/account-settings/change-email/provide-existing-password',
          state: { existingEmailAddress, newEmailAddress: emailAddress },
        }
      }}
      submitButton={{ buttonText: t('changeEmail.continue') }}
    />
  )
}
