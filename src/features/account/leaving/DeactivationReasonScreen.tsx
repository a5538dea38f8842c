/*
 * Asks for the reason and puts it into the store, where the end date already waits. The kind of
 * deactivation comes from the router state, and without it the user is sent back to the first
 * step. Nothing is sent to the backend here; the next screen does that from the store.
 */
import { useTranslation } from 'react-i18next'
import { Navigate, useLocation } from 'react-router'
import { type ContactInfo, forTime } from '#/features/account/leaving/contactInfo.ts'
import { ReasonStep } from '#/features/account/leaving/ReasonStep.tsx'
import { userDeactivation } from '#/store/slices/userDeactivation.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'

const firstStep = '/account-settings/deactivate-account'

/** The second step of a deactivation: why. */
export function DeactivationReasonScreen() {
  const { t } = useTranslation(['account-settings', 'common'])
  const { contactInfo } = (useLocation().state ?? {}) as { contactInfo?: ContactInfo }
  // Null is fine for a deactivation for good. With a timed one it means that the first step has to
  // be done again.
  const endDate = useAppSelector((state) => state.userDeactivation.deactivationEndDate)
  const dispatch = useAppDispatch()
  // After a reload the date is gone: what was to end would go on for good.
  if (!contactInfo || (contactInfo === forTime && !endDate)) return <Navigate to={firstStep} replace />

  return (
    <ReasonStep
      className="feature-deactivation"
      header={{
        screenName: 'deactivate-account',
        backPath: firstStep,
        backState: { useStoredDate: true, contactInfo },
        cancel: true,
        cancelPath: '/account',
      }}
      title={t('deactivateAccountSettings.shareYourReasons')}
      text={t('deactivateAccountSettings.beforeProceedingWithDeactivation')}
      label={t('deactivateAccountSettings.reasonForLeaving')}
      buttonText={t('common:submit')}
      proceed={(reason) => {
        // Stored before the next screen opens, since that one reads the reason once and turns back
        // without it. The replaced history entry keeps the back button from returning to this
        // form.
        dispatch(userDeactivation.actions.updateReason(reason))
        return { path: '/account-settings/deactivation-complete', replace: true }
      }}
    />
  )
}
