/** The page's analytics tracker. The tag manager's snippet in the page brings it; without one nothing is sent. */
export interface Tracker {
  set: (fields: object) => void
  pageView: (path: string) => void
}

declare global {
  interface Window {
    ga?: (command: string, ...values: unknown[]) => void
  }
}

export const startTracker = (trackingId: string, isDebug: boolean): Tracker | undefined => {
  if (!trackingId) return undefined
  const send = (command: string, ...values: unknown[]) => window.ga?.(command, ...values)
  send('create', trackingId, 'auto', { debug: isDebug })
  // The app's pages have no web address of their own on a phone.
  send('set', 'checkProtocolTask', null)
  return { set: (fields) => send('set', fields), pageView: (path) => send('send', { hitType: 'pageview', page: path }) }
}
