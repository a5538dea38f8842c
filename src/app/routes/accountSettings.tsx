import { EmptyPage } from '#/app/routes/EmptyPage.tsx'
import TenantPicker from '#/app/tenantPicker/TenantPicker.tsx'
import { isSignedIn } from '#/components/guards.tsx'
import { RouteTable } from '#/components/RouteTable.tsx'
import { BiometricSettingsScreen } from '#/features/account/BiometricSettingsScreen.tsx'
import { ConfirmPasswordScreen } from '#/features/account/ConfirmPasswordScreen.tsx'

const rows = [
  { path: 'change-country-region', screen: TenantPicker },
  { path: 'touch-id', screen: BiometricSettingsScreen },
  { path: 'face-id', screen: BiometricSettingsScreen },
  {
    path: 'confirm-password',
    screen: ConfirmPasswordScreen,
    guard: isSignedIn,
    fallbackPath: '/',
    // It signs the user out, and stays to show that.
    testsOnce: true,
  },
  { path: '', screen: EmptyPage },
]

export default function AccountSettingsRoutes() {
  return <RouteTable rows={rows} />
}
