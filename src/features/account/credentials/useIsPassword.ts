import { apiService } from '#/api/apiService.ts'
import { useAsUser } from '#/components/hooks/useAsUser.ts'

/** Asks the backend whether a text is the signed-in user's password; a question that fails counts as no. */
export const useIsPassword = () => {
  const asUser = useAsUser()
  return (password: string) =>
    asUser((_tenantId, userId) => apiService.authConfirmPassword(userId, password)).then(
      (reply) => Boolean(reply.passwordValid),
      () => false,
    )
}
