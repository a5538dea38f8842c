/** Longer than the two taps of an impatient finger lie apart. */
export const aDoubleTap = 400

let lastTap = -aDoubleTap
let timer: ReturnType<typeof setTimeout> | undefined

window.addEventListener(
  'click',
  ({ detail, timeStamp }) => {
    // Keys click too, and hit nothing that wasn't meant.
    if (detail) lastTap = timeStamp
  },
  { capture: true },
)

/** For whatever changes the page under the finger: the second of two quick taps was meant for what is gone. */
export const skipSecondTap = () => {
  const rest = lastTap + aDoubleTap - performance.now()
  if (rest <= 0) return
  clearTimeout(timer)
  const { style } = document.body
  style.pointerEvents = 'none'
  timer = setTimeout(() => (style.pointerEvents = ''), rest)
}
