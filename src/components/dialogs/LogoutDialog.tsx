/*
 * Connects the account question to signing out and to what follows it: the menu is folded, the
 * start page opened and the feature configurations loaded.
 */
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { loadFeatureConfigurations } from '#/api/loadFeatureConfigurations.ts'
import { signOut } from '#/auth/logout.ts'
import { AccountQuestion } from '#/components/dialogs/AccountQuestion.tsx'
import { megaMenu } from '#/store/slices/megaMenu.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'

interface LogoutDialogProps {
  isOpen: boolean
  onClose: () => void
}

/** Asks before it signs out. When the backend refuses that, the user can try again. */
export function LogoutDialog({ isOpen, onClose }: LogoutDialogProps) {
  const { t } = useTranslation('common')
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const tenantId = useAppSelector((state) => state.tenant.tenantId)

  // Returns the promise of signing out, so the question stays open while that runs. The event is
  // tracked first, so a refused attempt counts, and so does each retry.
  const leave = () => {
    trackEvent(AnalyticsCategory.login, AnalyticsAction.megaMenuLogout)
    return signOut({
      afterwards: async () => {
        dispatch(megaMenu.actions.setMegaMenuExpandedItems([]))
        // Replaces the history entry, so going back does not lead to the page the user has just
        // left.
        await navigate('/', { replace: true })
        if (tenantId) await loadFeatureConfigurations(tenantId)
      },
    })
  }

  return (
    <AccountQuestion
      isOpen={isOpen}
      question={t('logoutConfirmation')}
      noText={t('no')}
      onYes={leave}
      onClose={onClose}
    />
  )
}
