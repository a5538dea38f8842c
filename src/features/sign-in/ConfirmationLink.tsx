import { useLocation, useNavigate } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, ProfileAnalyticsAction, trackEvent } from '#/api/reports/analytics.ts'
import type { ApiError } from '#/api/apiError.ts'
import { apiService } from '#/api/apiService.ts'
import { trackValidationError } from '#/api/reports/errorReporting.ts'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { refreshUser } from '#/data/user.ts'
import { readParameters } from '#/lib/addresses.ts'
import { showErrorToast } from '#/store/toasts.ts'

interface Confirmation {
  /** The link's path below "/verify". */
  path: string
  confirm: (query: Partial<Record<string, string>>) => Promise<unknown>
  failed: string
  onSuccess?: () => void
  onFailure?: (error: Partial<ApiError>) => void
}

const form = ProfileAnalyticsAction.emailVerification

/** The links that the backend e-mails, one row each. */
export const confirmations: Confirmation[] = [
  {
    path: 'email-new',
    confirm: ({ code = '' }) => apiService.authVerifyNewEmail(code),
    failed: 'Email confirmation failed.',
    onSuccess: () => trackEvent(AnalyticsCategory.forms, AnalyticsAction.validationOk, form),
    onFailure: (error) => trackValidationError(error, form),
  },
  {
    path: 'email',
    confirm: async ({ tenantId = '', code = '' }) => {
      // Anything else could lead the request to another endpoint.
      if (!/^\d+$/.test(tenantId)) throw new Error('The link names no tenant')
      return apiService.confirmCreatedAccount(tenantId, code)
    },
    failed: 'Account verification failed.',
  },
  {
    path: 'password',
    confirm: ({ code = '' }) => apiService.authVerifyNewPassword(code),
    failed: 'Password confirmation failed.',
  },
]

/** Sends a link's code once, and leads to the start page whatever comes of it. */
export function ConfirmationLink({ confirm, failed, onSuccess, onFailure }: Confirmation) {
  const { search } = useLocation()
  const navigate = useNavigate()
  const isShown = useIsShown()
  const asUser = useAsUser()
  useOnce(async () => {
    try {
      await confirm(readParameters(search))
      onSuccess?.()
      // What is confirmed can be the new address of whoever is signed in.
      asUser(refreshUser).catch(() => undefined)
    } catch (error) {
      onFailure?.(error as ApiError)
      showErrorToast({ title: 'Error', message: failed })
    }
    if (isShown.current) await navigate('/', { replace: true })
  }, search)
  return <LoadingIndicator />
}
