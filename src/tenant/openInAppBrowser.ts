import { DevicePlatform } from '#/lib/enumerations.ts'
import { openBrowser } from '#/phone/inAppBrowser.ts'
import { getDevicePlatform } from '#/phone/platform.ts'
import { hasBottomSafeArea } from '#/phone/safeArea.ts'
import { noteUseOutside } from '#/store/activity.ts'
import { hasOthersCookies } from '#/store/outsideCookies.ts'
import { getStoredTenantId } from '#/store/storage.ts'
import { brandThemeOf } from '#/tenant/themes/documents.ts'

/** Further options of the phone's browser, by their names there. */
type BrowserOptions = Record<string, string | boolean>

/** Leaves room for the browser's footer below pages that fix a banner there. */
const bannerStyle = () => `
#cookieChoiceInfo { padding-bottom: 5rem !important }
#adroll_consent_banner { padding-bottom: 3rem !important }
.cookie-msg.open { margin-bottom: 3rem }
.close_button { height: 4rem !important }
${hasBottomSafeArea() ? 'body { margin-top: 4rem }' : ''}`

/** A list that loads more as it is scrolled ends with room for the close button. */
const roomBelowList = `
document.querySelector('.article-list')?.append(
  Object.assign(document.createElement('div'), { className: 'close_button' }),
)`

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
      clearcache: hasOthersCookies() ? 'yes' : 'no',
      ...options,
    },
    style: bannerStyle(),
    script: options.hasLoadMore && getDevicePlatform() === DevicePlatform.android ? roomBelowList : undefined,
    onUse: noteUseOutside,
    onExit,
  })
}
