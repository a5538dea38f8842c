import { app } from '#/phone/appInfo.ts'
import { isPhone } from '#/phone/platform.ts'

/** Android's back key does nothing by itself once somebody listens. A browser's stays its own. */
export const onBackKey = async (listener: () => void) => {
  if (isPhone) await app.addListener('backButton', listener)
}

/** To the phone's other apps. This one stays as it is. */
export const leaveApp = () => app.minimizeApp()
