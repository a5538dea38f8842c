import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Navigate } from 'react-router'
import { BranchTip } from '#/components/branches/BranchTip.tsx'
import { translateFieldDescriptions } from '#/components/forms/fields.ts'
import { FormPage } from '#/components/forms/FormPage.tsx'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { plainHeader } from '#/components/page/headers.ts'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { AccountCreated } from '#/features/sign-in/personal-details/AccountCreated.tsx'
import { createAccount, forgetCreation } from '#/features/sign-in/personal-details/createAccount.ts'
import { SignUpStep } from '#/features/sign-in/personal-details/SignUpStep.tsx'
import { useNewAccount } from '#/features/sign-in/personal-details/useNewAccount.ts'
import { currentLocation } from '#/store/pageHistory.ts'
import { accountCreate } from '#/store/slices/accountCreate.ts'
import { store, useAppDispatch } from '#/store/store.ts'
import { showSuccessToast } from '#/store/toasts.ts'

/** The last step of the sign-up: it makes the account, which then waits for its e-mail address to be confirmed. */
export function PersonalDetailsScreen() {
  // Once the account exists, the address is gone and the result still shows.
  const [hasAddress] = useState(() => Boolean(store.getState().accountCreate.signUp.emailAddress))
  const [profileRequest, setProfileRequest] = useState<Promise<unknown>>()
  if (profileRequest) return <AccountCreated profileRequest={profileRequest} />
  if (!hasAddress) return <Navigate to="/account/sign-up" replace />
  return (
    <SignUpStep>
      <PersonalDetailsPage onCreated={setProfileRequest} />
    </SignUpStep>
  )
}

function PersonalDetailsPage({ onCreated }: { onCreated: (profileRequest: Promise<unknown>) => void }) {
  const { t, i18n } = useTranslation(['account-creation', 'common', 'validation'])
  const backPath = useBackPath('/account/sign-up')
  const dispatch = useAppDispatch()
  const details = useNewAccount()

  if (!details.isReady) return <LoadingIndicator />
  // A tenant whose identity provider asks for the details has no such step.
  if (!details.fields.length) return <Navigate to={backPath} replace />

  return (
    <FormPage
      className="feature feature-personal-details"
      header={plainHeader('personal-details', { back: backPath, cancel: true, cancelPath: '/home' })}
      fields={translateFieldDescriptions(details.fields, t)}
      initialValues={details.initialValues}
      onStateUpdate={({ values }) => dispatch(accountCreate.actions.setPersonalDetails(values))}
      save={async (values) => {
        const { profileRequest } = await createAccount(values, i18n.language)
        // Whoever signs up next on this phone finds nothing of this user.
        dispatch(accountCreate.actions.setInitialState())
        // The pages of the sign-up tell of the account by themselves.
        if (/^\/(account|signup)\//.test(currentLocation().pathname)) return onCreated(profileRequest)
        forgetCreation()
        showSuccessToast({ title: t('accountCreatedConfirmEmail') })
      }}
      isDirty={false}
      submitButton={{ id: 'PersonalDetails_createAccount', buttonText: t(details.buttonLabel) }}
      below={details.hasBranch && <BranchTip />}
    />
  )
}
