/*
 * Assigns the screens of sign-up, its notices and the personal details to their paths, with the
 * settings menu at the area's own path. Which sign-up form appears is read from the configuration
 * in the store at the time of rendering, so the route stays the same for all tenants.
 */
import { signedIn } from '#/components/guards.tsx'
import { areaRoutes } from '#/components/RouteTable.tsx'
import { AccountSettingsMenu } from '#/features/account/menu/AccountSettingsMenu.tsx'
import { SignUpPrivacyScreen, SignUpTermsScreen } from '#/features/account/notices/notices.tsx'
import { SmsExplanationScreen } from '#/features/account/notices/SmsPreferencesScreen.tsx'
import { CountryPickerScreen, LocationPickerScreen } from '#/features/sign-in/personal-details/NamePickerScreen.tsx'
import { PersonalDetailsScreen } from '#/features/sign-in/personal-details/PersonalDetailsScreen.tsx'
import { SignUpCaScreen } from '#/features/sign-in/sign-up/SignUpCaScreen.tsx'
import { SignUpScreen } from '#/features/sign-in/sign-up/SignUpScreen.tsx'
import { useAppSelector } from '#/store/store.ts'

/** The tenant's sign-up form, also while that entry of its configuration is disabled. */
function TenantSignUp() {
  // Only the exact value 'signup' gives the general form. Any other value, and a configuration
  // without a mapping, leads to the other one.
  const form = useAppSelector((state) => state.featureConfiguration.componentMapping?.signup)
  return form === 'signup' ? <SignUpScreen /> : <SignUpCaScreen />
}

/**
 * Only the menu asks for a signed-in user: the other pages have no guard here, as somebody who is
 * still signing up has no session yet. Longer paths stand ahead of the shorter ones they begin
 * with, and the empty path comes last.
 */
export default areaRoutes([
  { path: 'sms-preferences', screen: SmsExplanationScreen },
  { path: 'terms-of-use', screen: SignUpTermsScreen },
  { path: 'privacy-policy', screen: SignUpPrivacyScreen },
  { path: 'sign-up', screen: TenantSignUp },
  { path: 'personal-details/country-picker', screen: CountryPickerScreen },
  { path: 'personal-details/location-picker', screen: LocationPickerScreen },
  { path: 'personal-details', screen: PersonalDetailsScreen },
  { path: '', screen: AccountSettingsMenu, ...signedIn },
])
