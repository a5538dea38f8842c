const measure = (padding: string) => {
  const probe = document.createElement('div')
  probe.style.paddingBottom = padding
  document.body.append(probe)
  const inset = Number.parseInt(getComputedStyle(probe).paddingBottom, 10)
  probe.remove()
  return inset > 0
}

/** Whether the phone keeps room free at the bottom of its screen, as phones without a home button do. */
export const hasBottomSafeArea = () => {
  const padding = ['env(safe-area-inset-bottom)', 'constant(safe-area-inset-bottom)'].find((value) =>
    CSS.supports('padding-bottom', value),
  )
  return padding ? measure(padding) : false
}
