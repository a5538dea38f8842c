import { isSignedIn } from '#/components/guards.tsx'
import { RouteTable } from '#/components/RouteTable.tsx'
import { ForcePasswordUpdateScreen } from '#/features/sign-in/password/ForcePasswordUpdateScreen.tsx'
import { ForgotPasswordScreen } from '#/features/sign-in/password/ForgotPasswordScreen.tsx'
import { ResetPasswordScreen } from '#/features/sign-in/password/ResetPasswordScreen.tsx'
import { isGuest } from '#/store/roles.ts'

const rows = [
  { path: 'reset', screen: ResetPasswordScreen },
  {
    path: 'force-update',
    screen: ForcePasswordUpdateScreen,
    guard: isSignedIn,
    fallbackPath: '/',
    testsOnce: true,
  },
  { path: 'forgot', screen: ForgotPasswordScreen, guard: isGuest, fallbackPath: '/' },
]

export default function PasswordRoutes() {
  return <RouteTable rows={rows} />
}
