/**
 * Waits for the end of a tap that has taken the focus from a field. A message that came before would move what is being
 * tapped away from under the finger, and the tap would be lost.
 */
export const afterTap = (act: () => void) => {
  const later = () => setTimeout(act)
  if (document.querySelector(':active')) addEventListener('mouseup', later, { once: true })
  else later()
}
