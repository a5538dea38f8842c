import { useNavigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { loadFeatureConfigurations } from '#/api/loadFeatureConfigurations.ts'
import { updateAuthFromTokenString } from '#/auth/ownSignIn.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { Column } from '#/components/page/Column.tsx'
import { plainHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { NewPasswordForm } from '#/components/password/NewPasswordForm.tsx'
import { useHandedPassword } from '#/components/password/useHandedPassword.ts'
import { useSession } from '#/store/session.ts'
import { useAppSelector } from '#/store/store.ts'

const { aNewPassword, aConfirmNewPassword, aResetPasswordButton } = PageLocators.createNewPassword

/** Asks for a new password before someone goes on whose old one has run out. */
export function ForcePasswordUpdateScreen() {
  const oldPassword = useHandedPassword()
  const email = useAppSelector((state) => state.auth.user?.email)
  const [tenantId, userId] = useSession()
  const navigate = useNavigate()
  const isShown = useIsShown()
  /** Whoever leaves this page without a new password is signed out. */
  const leave = () => void navigate('/', { replace: true })
  // The page was loaded anew, or the app has started again.
  useOnce(() => oldPassword || leave())
  if (!email || !oldPassword) return null

  const save = async (password: string) => {
    const token = await apiService.authUpdatePassword(email, oldPassword, password)
    // The password has changed: whatever fails now, sending the old one again would only fail too.
    await updateAuthFromTokenString(token)
      .then(() => loadFeatureConfigurations(tenantId!, userId))
      .catch((error: unknown) => console.error('Applying the new token failed', error))
    if (isShown.current) await navigate('/home', { replace: true })
  }
  return (
    <PageLayout
      className="feature reset-password"
      header={plainHeader('create-new-password', { backClickHandler: leave })}
    >
      <Column>
        <NewPasswordForm
          save={save}
          ids={{ password: aNewPassword, passwordConfirm: aConfirmNewPassword, button: aResetPasswordButton }}
        />
      </Column>
    </PageLayout>
  )
}
