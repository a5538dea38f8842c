const controls = 'a[href], button, input, select, textarea'

/** Where the focus may go by itself: one press too many sends nothing there, and no phone opens its keyboard. */
const harmless = 'a[href], button:enabled:not([type="submit"])'

/**
 * When the control in use disappears, such as the button of a line that it has deleted, the focus goes to what stands in its
 * place. Otherwise whoever hears the app, or leads it by keyboard, would begin at the top again.
 */
export const keepFocusNearby = (page: HTMLElement) => {
  let inUse: { control: Element; address: string; before: Element[] } | undefined

  page.addEventListener('focusin', ({ target }) => {
    const control = target as Element
    const all = [...page.querySelectorAll(controls)]
    const place = all.indexOf(control)
    inUse = place < 0 ? undefined : { control, address: window.location.hash, before: all.slice(0, place).reverse() }
  })

  const moveOn = () => {
    // An open dialog has the focus; what has disappeared behind it counts once it closes.
    if (!inUse || inUse.control.isConnected || page.ariaHidden || document.activeElement !== document.body) return
    const { address, before } = inUse
    inUse = undefined
    // A new page begins at its title.
    if (address !== window.location.hash) return
    const last = before.find((one) => one.isConnected)
    const follows = (one: Element) => !last || last.compareDocumentPosition(one) & Node.DOCUMENT_POSITION_FOLLOWING
    const left = [...page.querySelectorAll<HTMLElement>(harmless)]
    ;(left.find(follows) ?? left.at(-1))?.focus({ preventScroll: true })
  }
  new MutationObserver(moveOn).observe(document.body, { childList: true, subtree: true })
}
