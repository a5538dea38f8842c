import { whenBack } from '#/auth/providerVisit.ts'
import { closeBrowsers } from '#/phone/inAppBrowser.ts'
import type { PushMessage } from '#/phone/push.ts'
import { getSelectedTenantId } from '#/store/storage.ts'
import { tenantOfLink } from '#/tenant/resolvedTenant.ts'

/** An address from outside only ever becomes a route of the app, never a page that is loaded. */
const showRoute = (route: string) =>
  whenBack(() => {
    void closeBrowsers({ sparesInput: true })
    window.location.hash = route
    // A start takes it for the choice.
    if (!getSelectedTenantId() && tenantOfLink(route)) window.location.reload()
  })

export const openMessage = ({ messageType, tap, goTo }: PushMessage) => {
  if (messageType !== 'notification') return console.info('Message type: ', messageType)
  console.info('Notification message received')
  if (tap && goTo) showRoute(typeof goTo === 'string' ? goTo : JSON.stringify(goTo))
}

/**
 * The link's path is the route, and its fragment holds the parameters. An address that was copied out of a browser has the
 * whole route in its fragment.
 */
export const openLink = (address: string) => {
  const { pathname, hash } = new URL(address)
  const route = hash.startsWith('#/') ? hash.slice(1) : `${pathname}?${hash.slice(1)}`
  console.info('Did launch application from the link: ', route.split('?')[0])
  showRoute(route)
}
