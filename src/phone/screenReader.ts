/** The look of what is only heard. */
export const outOfSight = {
  position: 'absolute',
  width: '1px',
  height: '1px',
  overflow: 'hidden',
  clipPath: 'inset(50%)',
}

/** Tells those who hear the app what others see. */
export const announce = (text: string) => {
  const region = document.createElement('div')
  region.ariaLive = 'polite'
  Object.assign(region.style, outOfSight)
  document.body.append(region)
  // Only a change is heard, and only once a dialog that closes has faded.
  setTimeout(() => region.append(text), 500)
  setTimeout(() => region.remove(), 2500)
}
