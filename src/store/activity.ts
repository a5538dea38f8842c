import { readJson, writeJson } from '#/store/storage.ts'
import { type RootState, store } from '#/store/store.ts'

/** How long a user may leave the app alone. */
export const idleLimit = ({ featureConfiguration }: RootState) =>
  (featureConfiguration.security?.slidingTimeout ?? 1800) * 1000

/** Frequent movements needn't be written down one by one. */
const grain = 1000

/** All tabs of a browser share the time of the last activity: who uses one has left none alone. */
const lastActivity = () => readJson<number>('lastActivity')

export const noteActivity = () => {
  if (Math.abs(Date.now() - (lastActivity() ?? 0)) >= grain) writeJson('lastActivity', Date.now())
}

/** What is left of the limit; nothing once it has run out, whatever is touched, until somebody is let in. */
export const idleTimeLeft = (limit: number) => {
  // A deletion of the account has just emptied the storage.
  const last = lastActivity() ?? Date.now()
  return Math.max(0, last + limit - Date.now())
}

/** Whoever uses an outside page hasn't left the app alone. One that was left for too long locks first. */
export const noteUseOutside = () => {
  if (idleTimeLeft(idleLimit(store.getState()))) noteActivity()
}
