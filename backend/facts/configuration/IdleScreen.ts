import type { ConfigurationEntry } from './entry.ts'

/** The sibling brands have no animation: the picture that covers their start covers the app again. */
const picture = (tenantId: number) => ({
  config: { type: 'fullScreenImg', data: `./assets/tid${tenantId}/ios/Default@3x~universal~anyany.png` },
})

export const idleScreen: ConfigurationEntry = {
  feature: 'IdleScreen',
  config: { type: 'lottie', data: 'halvex' },
  tenants: Object.fromEntries([117, 121, 122, 123, 124].map((id) => [id, picture(id)])),
}
