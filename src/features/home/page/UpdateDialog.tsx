/*
 * Asks whether to install a waiting update. A refusal only sets local state, so the dialog is open
 * again once the component mounts anew. Consent signs out first; the feature configuration, the
 * start page and the installation follow in that order.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { loadFeatureConfigurations } from '#/api/loadFeatureConfigurations.ts'
import { signOut } from '#/auth/logout.ts'
import { ConfirmDialog } from '#/components/dialogs/ConfirmDialog.tsx'
import { useAppSelector } from '#/store/store.ts'

/** Offers a waiting update of the app. Installing it signs the user out and starts the app anew. */
export function UpdateDialog() {
  const { t } = useTranslation('common')
  const navigate = useNavigate()
  const { tenantId, codePushCallback } = useAppSelector((state) => state.tenant)
  const [isOpen, setOpen] = useState(true)

  const install = () =>
    signOut({
      afterwards: async () => {
        // A failed load is swallowed, as it would otherwise reject the callback before the
        // navigation and the installation.
        if (tenantId) await loadFeatureConfigurations(tenantId).catch(() => undefined)
        await navigate('/')
        await codePushCallback?.()
      },
    })

  return (
    <ConfirmDialog
      open={isOpen}
      content={t('codePush.updateAvailable')}
      noButtonText={t('codePush.cancel')}
      onNoClick={() => setOpen(false)}
      yesButtonText={t('codePush.install')}
      onYesClick={install}
    />
  )
}
