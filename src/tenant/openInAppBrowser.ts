import { openBrowser } from '#/phone/inAppBrowser.ts'
import { getStoredTenantId } from '#/store/storage.ts'
import { brandThemeOf } from '#/tenant/brandTheme.ts'

/** Further options of the phone's browser, by their names there. */
type BrowserOptions = Record<string, string | boolean>

/** Leaves room for the browser's footer below pages that fix a banner there. */
const bannerStyle = `
#cookieChoiceInfo { padding-bottom: 5rem !important }
#adroll_consent_banner { padding-bottom: 3rem !important }
.cookie-msg.open { margin-bottom: 3rem }
.close_button { height: 4rem !important }`

/** Opens an outside page above the app, in the brand's colours. */
export const openInAppBrowser = (address: string, options: BrowserOptions = {}, onExit?: () => void) => {
  const { closeButtonColor, toolbarColor, footerColor } = brandThemeOf(Number(getStoredTenantId())).pages.chat
  return openBrowser(address, {
    options: {
      closebuttoncolor: closeButtonColor,
      toolbarcolor: toolbarColor,
      footercolor: footerColor,
      location: 'no',
      hidenavigationbuttons: 'yes',
      hideurlbar: 'yes',
      footer: 'yes',
      enableViewportScale: 'yes',
      zoom: 'no',
      ...options,
    },
    style: bannerStyle,
    onExit,
  })
}
