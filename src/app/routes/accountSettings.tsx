/*
 * Assigns the screens of the account settings to their paths and says who may see each. Nearly all
 * rows spread the shared settings for signed-in users. The two pages that close a deactivation or
 * a deletion have settings of their own instead: the same test for a session, but made once, with
 * the start page as the fallback. Were that test repeated, the end of the session would turn it
 * false and take the closing page away from the user who is reading it. The fallback replaces the
 * history entry, so that going back doesn't run into the same refusal.
 */
import { Navigate } from 'react-router'
import TenantPicker from '#/app/tenantPicker/TenantPicker.tsx'
import { isSignedIn, signedIn } from '#/components/guards.tsx'
import { areaRoutes } from '#/components/RouteTable.tsx'
import { BiometricSettingsScreen } from '#/features/account/BiometricSettingsScreen.tsx'
import { ConfirmPasswordScreen } from '#/features/account/ConfirmPasswordScreen.tsx'
import { ChangeEmailExistingScreen } from '#/features/account/credentials/ChangeEmailExistingScreen.tsx'
import { ChangeEmailNewScreen } from '#/features/account/credentials/ChangeEmailNewScreen.tsx'
import { ChangeEmailPasswordScreen } from '#/features/account/credentials/ChangeEmailPasswordScreen.tsx'
import { ChangePasswordExistingScreen } from '#/features/account/credentials/ChangePasswordExistingScreen.tsx'
import { ChangePasswordNewScreen } from '#/features/account/credentials/ChangePasswordNewScreen.tsx'
import { DataHistoryDoneScreen } from '#/features/account/data/DataHistoryDoneScreen.tsx'
import { DataHistoryScreen } from '#/features/account/data/DataHistoryScreen.tsx'
import { DeactivateAccountScreen } from '#/features/account/leaving/DeactivateAccountScreen.tsx'
import { DeactivationCompleteScreen } from '#/features/account/leaving/DeactivationCompleteScreen.tsx'
import { DeactivationReasonScreen } from '#/features/account/leaving/DeactivationReasonScreen.tsx'
import { DeleteAccountAllDoneScreen } from '#/features/account/leaving/DeleteAccountAllDoneScreen.tsx'
import { DeleteAccountPasswordScreen } from '#/features/account/leaving/DeleteAccountPasswordScreen.tsx'
import { DeleteAccountReasonScreen } from '#/features/account/leaving/DeleteAccountReasonScreen.tsx'
import { UnsubscribeAccountScreen } from '#/features/account/leaving/UnsubscribeAccountScreen.tsx'
import { PrivacyPolicyScreen, TermsOfUseScreen } from '#/features/account/notices/notices.tsx'
import { SmsPreferencesScreen } from '#/features/account/notices/SmsPreferencesScreen.tsx'
import { LanguageSettingsScreen } from '#/features/account/preferences/LanguageSettingsScreen.tsx'
import { MarketingCommunicationScreen } from '#/features/account/preferences/MarketingCommunicationScreen.tsx'
import { NotificationSettingsScreen } from '#/features/account/preferences/NotificationSettingsScreen.tsx'

/** For pages that end the session and stay on show. Nobody comes back to them: their path isn't kept for the next sign-in. */
const last = { guard: isSignedIn, testsOnce: true, fallback: () => <Navigate to="/" replace /> }

/**
 * A new row without a guard is open to guests, as the choice of country is on purpose of its
 * position outside any session; the other rows need the spread. What follows a spread overrides
 * it: 'confirm-password' keeps the shared guard and fallback and only adds that the test is made
 * once. 'touch-id' and 'face-id' lead to one screen, so a change to it shows under both paths.
 * 'data-history/done' stands ahead of the shorter 'data-history'. The two closing pages must keep
 * their own settings, also when rows are copied or sorted.
 */
export default areaRoutes([
  { path: 'change-country-region', screen: TenantPicker },
  { path: 'language', screen: LanguageSettingsScreen, ...signedIn },
  { path: 'terms-of-use', screen: TermsOfUseScreen, ...signedIn },
  { path: 'privacy-policy', screen: PrivacyPolicyScreen, ...signedIn },
  { path: 'notifications', screen: NotificationSettingsScreen, ...signedIn },
  { path: 'marketing-communication', screen: MarketingCommunicationScreen, ...signedIn },
  { path: 'deactivate-account', screen: DeactivateAccountScreen, ...signedIn },
  { path: 'deactivation-reason', screen: DeactivationReasonScreen, ...signedIn },
  { path: 'deactivation-complete', screen: DeactivationCompleteScreen, ...last },
  { path: 'data-history/done', screen: DataHistoryDoneScreen, ...signedIn },
  { path: 'data-history', screen: DataHistoryScreen, ...signedIn },
  { path: 'delete-account', screen: DeleteAccountReasonScreen, ...signedIn },
  { path: 'unsubscribe-account', screen: UnsubscribeAccountScreen, ...signedIn },
  { path: 'confirm-password', screen: ConfirmPasswordScreen, ...signedIn, testsOnce: true },
  { path: 'delete-account-authentication', screen: DeleteAccountPasswordScreen, ...signedIn },
  { path: 'delete-account-all-done', screen: DeleteAccountAllDoneScreen, ...last },
  { path: 'change-email/provide-existing', screen: ChangeEmailExistingScreen, ...signedIn },
  { path: 'touch-id', screen: BiometricSettingsScreen, ...signedIn },
  { path: 'face-id', screen: BiometricSettingsScreen, ...signedIn },
  { path: 'change-email/provide-new', screen: ChangeEmailNewScreen, ...signedIn },
  { path: 'change-email/provide-existing-password', screen: ChangeEmailPasswordScreen, ...signedIn },
  { path: 'change-password/provide-new', screen: ChangePasswordNewScreen, ...signedIn },
  { path: 'change-password/provide-existing', screen: ChangePasswordExistingScreen, ...signedIn },
  { path: 'sms-preferences', screen: SmsPreferencesScreen, ...signedIn },
])
