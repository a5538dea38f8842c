import { type ReactNode, useState } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { Column } from '#/components/page/Column.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { SignUpStep } from '#/features/sign-in/personal-details/SignUpStep.tsx'
import { accountCreate } from '#/store/slices/accountCreate.ts'
import { takeJson } from '#/store/storage.ts'
import { useAppDispatch } from '#/store/store.ts'

/** What other screens hand over to the sign-up. */
interface SignUpState {
  /** Starts with an empty form. */
  clear?: boolean
  /** Comes back from the provider's sign-up page: the consents are as they were sent. */
  takeB2CConsentData?: boolean
}

/** The frame of both sign-up forms; it prepares the stored values before the form reads them. */
export function SignUpPage({ className = '', children }: { className?: string; children: () => ReactNode }) {
  const backPath = useBackPath('/home')
  const { clear, takeB2CConsentData } = (useLocation().state ?? {}) as SignUpState
  const [isReady, setReady] = useState(!clear && !takeB2CConsentData)
  const dispatch = useAppDispatch()
  const navigate = useNavigate()

  useOnce(() => {
    if (isReady) return
    dispatch(accountCreate.actions.setInitialState())
    const consents = takeB2CConsentData && takeJson<Record<string, unknown>>('b2c_consent_data')
    if (consents) dispatch(accountCreate.actions.setSignUp(consents))
    setReady(true)
    // Whoever comes back to this page finds what they have typed.
    void navigate('.', { replace: true, state: { backPath } })
  })

  if (!isReady) return <LoadingIndicator />
  return (
    <SignUpStep>
      <PageLayout
        className={`feature feature-account-creation ${className}`}
        header={imageHeader('create-account', { back: backPath })}
      >
        <Column>{children()}</Column>
      </PageLayout>
    </SignUpStep>
  )
}
