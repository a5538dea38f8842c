import { isSignedIn } from '#/components/guards.tsx'
import { RouteTable } from '#/components/RouteTable.tsx'
import { ConfirmPasswordScreen } from '#/features/account/ConfirmPasswordScreen.tsx'
import { LinkAccountSearchScreen } from '#/features/sign-in/link-account/LinkAccountSearchScreen.tsx'
import { isLinkedAssociate } from '#/store/roles.ts'

const rows = [
  {
    path: 'confirm-password',
    screen: ConfirmPasswordScreen,
    guard: isSignedIn,
    fallbackPath: '/',
    testsOnce: true,
  },
  {
    path: '',
    screen: LinkAccountSearchScreen,
    guard: () => !isLinkedAssociate(),
    fallbackPath: '/home',
    // Its last panel shows when the role has changed already.
    testsOnce: true,
  },
]

export default function LinkAccountRoutes() {
  return <RouteTable rows={rows} />
}
