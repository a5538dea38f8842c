/*
 * Holds the two steps of linking an account: the search and the password confirmation.
 */
import { signedIn } from '#/components/guards.tsx'
import { areaRoutes } from '#/components/RouteTable.tsx'
import { ConfirmPasswordScreen } from '#/features/account/ConfirmPasswordScreen.tsx'
import { LinkAccountSearchScreen } from '#/features/sign-in/link-account/LinkAccountSearchScreen.tsx'
import { isLinkedAssociate } from '#/store/roles.ts'

export default areaRoutes([
  { path: 'confirm-password', screen: ConfirmPasswordScreen, ...signedIn, testsOnce: true },
  {
    path: '',
    screen: LinkAccountSearchScreen,
    // The negation turns away those who are linked: when isLinkedAssociate() is true, the guard
    // fails and /home opens.
    guard: () => !isLinkedAssociate(),
    fallbackPath: '/home',
    // Its last panel shows when the role has changed already.
    testsOnce: true,
  },
])
