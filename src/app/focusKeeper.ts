/** Where the focus may go by itself: one press too many sends nothing there, and no phone opens its keyboard. */
const controls = 'a[href], button:not([type="submit"])'

/**
 * When the control in use disappears, such as the button of a line that it has deleted, the focus goes to its neighbour.
 * Otherwise whoever hears the app, or leads it by keyboard, would begin at the top again.
 */
export const keepFocusNearby = (page: HTMLElement) => {
  let inUse: { control: Element; address: string; around: HTMLElement[] } | undefined

  page.addEventListener('focusin', ({ target }) => {
    const around = [...page.querySelectorAll<HTMLElement>(controls)]
    inUse = { control: target as Element, address: window.location.hash, around }
  })

  const moveOn = () => {
    // An open dialog has the focus; what has disappeared behind it counts once it closes.
    if (!inUse || inUse.control.isConnected || page.ariaHidden || document.activeElement !== document.body) return
    const { control, address, around } = inUse
    inUse = undefined
    const place = around.indexOf(control as HTMLElement)
    // A new page begins at its title.
    if (place < 0 || address !== window.location.hash) return
    const neighbours = [...around.slice(place), ...around.slice(0, place).reverse()]
    neighbours.find((one) => one.isConnected && !one.matches(':disabled'))?.focus({ preventScroll: true })
  }
  new MutationObserver(moveOn).observe(document.body, { childList: true, subtree: true })
}
