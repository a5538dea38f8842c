import { Navigate, useLocation, useNavigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { Column } from '#/components/page/Column.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { NewPasswordForm } from '#/components/password/NewPasswordForm.tsx'
import { tellOfMissingParameters } from '#/features/sign-in/password/tellOfMissingParameters.ts'
import { readParameters } from '#/lib/addresses.ts'

/** Takes the new password of someone who comes by the link of a reset e-mail. */
export function ResetPasswordScreen() {
  const { tenantId, code } = readParameters(useLocation().search)
  const navigate = useNavigate()
  const isShown = useIsShown()
  const isComplete = Boolean(tenantId && code)
  useOnce(() => isComplete || tellOfMissingParameters())
  if (!code || !isComplete) return <Navigate to="/" replace />

  const save = async (password: string) => {
    await apiService.authResetPassword(code, password)
    if (isShown.current) await navigate('/login', { replace: true })
  }
  return (
    <PageLayout className="feature reset-password" header={imageHeader('reset-password', { backPath: '/' })}>
      <Column>
        <NewPasswordForm save={save} />
      </Column>
    </PageLayout>
  )
}
