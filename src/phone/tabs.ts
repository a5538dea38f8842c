import { isPhone } from '#/phone/platform.ts'

/** For what one tab of a browser does after the other. The app on a phone has a single page. */
export const tabLocks = isPhone ? undefined : globalThis.navigator?.locks
