import { leaveApp, onBackKey } from '#/phone/backKey.ts'
import { isFirstPage, pageHistory } from '#/store/pageHistory.ts'

/** Whatever opens above the page comes from the component kit, which puts it at the end of the page's elements. */
const layers = '.MuiModal-root:not(.MuiModal-hidden), .MuiPopper-root'

/** What lies on top closes as by the Escape key: what only its own button may close stays. */
const closeTopLayer = () => {
  const top = [...document.querySelectorAll(layers)].at(-1)
  top?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }))
  return Boolean(top)
}

export const followBackKey = () =>
  onBackKey(() => {
    if (closeTopLayer()) return
    if (isFirstPage()) void leaveApp()
    else pageHistory.go(-1)
  })
