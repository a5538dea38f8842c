/*
 * Collects the reason for a deletion and passes it to the password step as plain router state,
 * without touching the store. State that arrives here also serves the way back: the switch's
 * position is returned to the earlier screen, and a reason typed before fills the field again.
 */
import { useTranslation } from 'react-i18next'
import { useLocation } from 'react-router'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { ReasonStep } from '#/features/account/leaving/ReasonStep.tsx'

interface Handed {
  /** The privacy notice's switch, which gets it back. */
  isAgreeSelected?: boolean
  /**
   * Set when the user steps back from the password screen; missing on a fresh visit, when the
   * field starts empty.
   */
  reason?: string
}

/** The first step of a deletion: why. */
export function DeleteAccountReasonScreen() {
  const { t } = useTranslation(['account-settings', 'common'])
  const backPath = useBackPath('/account')
  const { isAgreeSelected, reason } = (useLocation().state ?? {}) as Handed
  return (
    <ReasonStep
      className="feature-delete-account"
      header={{ screenName: 'delete-account', backPath, backState: { isAgreeSelected } }}
      title={t('deleteAccountSettings.shareYourReasons')}
      text={t('deleteAccountSettings.beforeProceedingWithTheDeletion')}
      reason={reason}
      label={t('deleteAccountSettings.reasonForLeaving')}
      buttonText={t('common:continue')}
      proceed={(typed) => ({ path: '/account-settings/delete-account-authentication', state: typed })}
    />
  )
}
