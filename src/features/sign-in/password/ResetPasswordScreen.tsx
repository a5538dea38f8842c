/*
 * Reads the parameters of a reset link, takes a new password and sends it with the link's code.
 * After a success it leads to the login, handing over the address that ForgotPasswordScreen
 * stored.
 */
import { useLocation, useNavigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { Column } from '#/components/page/Column.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { NewPasswordForm } from '#/components/password/NewPasswordForm.tsx'
import { MissingParameters } from '#/features/sign-in/password/MissingParameters.tsx'
import { readParameters } from '#/lib/addresses.ts'
import { forgetPage } from '#/store/pageHistory.ts'
import { useAppSelector } from '#/store/store.ts'

/** Takes the new password of someone who comes by the link of a reset e-mail. */
export function ResetPasswordScreen() {
  const { tenantId, code } = readParameters(useLocation().search)
  const navigate = useNavigate()
  const isShown = useIsShown()
  const prefillEmail = useAppSelector((state) => state.auth.forgetfulAddress)
  // Both parameters must be present, though only the code goes into the request below.
  if (!tenantId || !code) return <MissingParameters />

  // A rejected request ends the function here, so the login page is neither forgotten nor opened,
  // and the rejection reaches NewPasswordForm.
  const save = async (password: string) => {
    await apiService.authResetPassword(code, password)
    // What was refused there speaks of the former password.
    forgetPage('/login')
    // Someone who has left during the request isn't pulled to the login. Replacing keeps the used
    // link out of the history.
    if (isShown.current) await navigate('/login', { replace: true, state: { prefillEmail } })
  }
  return (
    <PageLayout className="feature reset-password" header={imageHeader('reset-password', { backPath: '/' })}>
      <Column>
        <NewPasswordForm save={save} />
      </Column>
    </PageLayout>
  )
}
