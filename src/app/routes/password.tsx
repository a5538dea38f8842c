/*
 * Gathers the password screens, each with its own condition: reset has none, forgot is for guests,
 * and force-update depends on the gate in the store.
 */
import { areaRoutes } from '#/components/RouteTable.tsx'
import { ForcePasswordUpdateScreen } from '#/features/sign-in/password/ForcePasswordUpdateScreen.tsx'
import { ForgotPasswordScreen } from '#/features/sign-in/password/ForgotPasswordScreen.tsx'
import { MissingParameters } from '#/features/sign-in/password/MissingParameters.tsx'
import { ResetPasswordScreen } from '#/features/sign-in/password/ResetPasswordScreen.tsx'
import { closedGate, newPasswordRoute } from '#/store/gate.ts'
import { isGuest } from '#/store/roles.ts'

export default areaRoutes([
  { path: 'reset', screen: ResetPasswordScreen },
  {
    path: 'force-update',
    screen: ForcePasswordUpdateScreen,
    // Passes only when the gate is closed for exactly this reason; for another result
    // MissingParameters shows in place, without a redirect.
    guard: (state) => closedGate(state) === newPasswordRoute,
    fallback: MissingParameters,
    testsOnce: true,
  },
  { path: 'forgot', screen: ForgotPasswordScreen, guard: isGuest, fallbackPath: '/' },
])
