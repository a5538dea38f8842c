import { idleTimeLeft, noteActivity } from '#/store/activity.ts'

const activities = ['pointermove', 'pointerdown', 'keydown', 'wheel', 'scroll', 'touchstart', 'touchmove']

/** Browsers' timers ring at once beyond this. */
const longestTimer = 2 ** 31 - 1

/**
 * Calls back when the app has been left alone for that long, and again whenever it is touched after that: only who is let
 * in starts the time anew. A phone stops the timers of an app in the background: when the page shows again, the time since
 * the last activity is compared first. Returns what ends the watch.
 */
export const watchIdleness = (limit: number, onIdle: () => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined

  const wait = () => {
    const left = idleTimeLeft(limit)
    if (left) timer = setTimeout(wait, Math.min(left, longestTimer))
    else onIdle()
  }
  const note = () => (idleTimeLeft(limit) ? noteActivity() : onIdle())

  wait()
  const options = { capture: true, passive: true }
  for (const activity of activities) document.addEventListener(activity, note, options)
  document.addEventListener('visibilitychange', note)
  return () => {
    clearTimeout(timer)
    for (const activity of activities) document.removeEventListener(activity, note, options)
    document.removeEventListener('visibilitychange', note)
  }
}
