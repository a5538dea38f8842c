/*
 * Asks for confirmation and then reports the current moment as the user's availability. The parent
 * owns whether the dialog is open; this component only asks it to close, on cancel or after a
 * successful request.
 */
import { useTranslation } from 'react-i18next'
import { apiService } from '#/api/apiService.ts'
import { ConfirmDialog } from '#/components/dialogs/ConfirmDialog.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { showSuccessToast } from '#/store/toasts.ts'

/**
 * The texts exist under two translation keys, one for each place that can open the dialog.
 */
interface AvailableForWorkDialogProps {
  isOpen: boolean
  setOpen: (isOpen: boolean) => void
  /** The dialog's texts follow this key. */
  texts: 'home:home' | 'common:megaMenu'
}

/** Tells the branch that the associate is available for work. When that fails the dialog stays. */
export function AvailableForWorkDialog({ isOpen, setOpen, texts }: AvailableForWorkDialogProps) {
  const { t } = useTranslation(['home', 'common'])
  const asUser = useAsUser()

  const send = async () => {
    // The order matters: a rejected request ends the function here, so neither the closing nor the
    // success message runs. The time is sent in UTC, as toISOString writes it, whatever the
    // phone's time zone.
    await asUser((tenantId, userId) => apiService.updateAvailability(tenantId, userId, new Date().toISOString()))
    setOpen(false)
    showSuccessToast({ title: t(`${texts}.availabilityHasBeenSent`) })
  }

  return (
    <ConfirmDialog
      open={isOpen}
      isModal
      title={
        <>
          <AppTypography component="span" variant="body2" sx={{ display: 'block' }}>
            {t(`${texts}.confirmation`)}
          </AppTypography>
          {t(`${texts}.availableForWorkText`)}
        </>
      }
      noButtonText={t(`${texts}.cancel`)}
      onNoClick={() => setOpen(false)}
      yesButtonText={t(`${texts}.submit`)}
      onYesClick={send}
    />
  )
}
