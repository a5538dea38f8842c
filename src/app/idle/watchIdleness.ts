const activities = ['pointermove', 'pointerdown', 'keydown', 'wheel', 'scroll', 'touchstart', 'touchmove']

/** Browsers' timers ring at once beyond this. */
const longestTimer = 2 ** 31 - 1

/**
 * Calls back once for each quiet period of that length. A phone stops the timers of an app in the background: when the
 * page shows again, the time since the last activity is compared first. Returns what ends the watch.
 */
export const watchIdleness = (milliseconds: number, onIdle: () => void) => {
  let lastActivity = Date.now()
  let timer: ReturnType<typeof setTimeout> | undefined
  let isIdle = false

  const fire = () => {
    clearTimeout(timer)
    if (!isIdle) onIdle()
    isIdle = true
  }
  const wait = () => {
    const left = lastActivity + milliseconds - Date.now()
    timer = setTimeout(left > longestTimer ? wait : fire, Math.min(left, longestTimer))
  }
  const restart = () => {
    isIdle = false
    lastActivity = Date.now()
    clearTimeout(timer)
    wait()
  }
  const note = () => {
    if (!isIdle && Date.now() - lastActivity >= milliseconds) fire()
    else restart()
  }

  restart()
  const options = { capture: true, passive: true }
  for (const activity of activities) document.addEventListener(activity, note, options)
  document.addEventListener('visibilitychange', note)
  return () => {
    clearTimeout(timer)
    for (const activity of activities) document.removeEventListener(activity, note, options)
    document.removeEventListener('visibilitychange', note)
  }
}
