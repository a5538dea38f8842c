import Button from '@mui/material/Button'
import Dialog from '@mui/material/Dialog'
import DialogActions from '@mui/material/DialogActions'
import DialogContent from '@mui/material/DialogContent'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/analytics.ts'
import { loadFeatureConfigurations } from '#/api/loadFeatureConfigurations.ts'
import { logout } from '#/auth/logout.ts'
import { PageLocators } from '#/components/pageLocators.ts'
import { megaMenu } from '#/store/slices/megaMenu.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'

const { aConfirmationMessage, aYesButton, aNoButton } = PageLocators.megaMenuLocators

interface LogoutDialogProps {
  isOpen: boolean
  onClose: () => void
}

/** Stays open until the sign-out has led away: when the backend refuses it, the user can try again. */
export function LogoutDialog({ isOpen, onClose }: LogoutDialogProps) {
  const { t } = useTranslation('common')
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const tenantId = useAppSelector((state) => state.tenant.tenantId)

  const signOut = () => {
    trackEvent(AnalyticsCategory.login, AnalyticsAction.megaMenuLogout)
    logout({
      afterwards: async () => {
        dispatch(megaMenu.actions.setMegaMenuExpandedItems([]))
        await navigate('/')
        if (tenantId) await loadFeatureConfigurations(tenantId)
      },
    })
  }

  return (
    <Dialog open={isOpen} onClose={onClose} fullWidth maxWidth="sm" aria-labelledby={aConfirmationMessage}>
      <DialogContent id={aConfirmationMessage} dividers sx={{ textAlign: 'center' }}>
        {t('logoutConfirmation')}
      </DialogContent>
      <DialogActions sx={{ padding: '1rem' }}>
        <Button id={aNoButton} onClick={onClose}>
          {t('no')}
        </Button>
        <Button id={aYesButton} onClick={signOut}>
          {t('yes')}
        </Button>
      </DialogActions>
    </Dialog>
  )
}
