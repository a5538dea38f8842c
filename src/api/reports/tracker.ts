/**
 * The analytics service. Without an id nothing of it is loaded or sent. Its own page views by browser history must be
 * off in its settings: the app reports each page itself.
 */
export interface Tracker {
  /** Brings the service's own script, which then gets what was told until then. */
  load: () => void
  set: (fields: object) => void
  /** The path is the app's route, the address that of the whole page. */
  pageView: (path: string, address: string) => void
}

export const startTracker = (trackingId: string, isDebug: boolean, startAddress: string): Tracker | undefined => {
  if (!trackingId) return undefined
  let load!: () => void
  const wanted = new Promise<void>((resolve) => (load = resolve))
  const service = wanted.then(async () => {
    const { default: ga } = await import('react-ga4')
    // By itself the service reads the page's real address, which can hold the codes of a link.
    ga.set({ page_location: startAddress, page_referrer: startAddress })
    ga.initialize(trackingId, { gtagOptions: { send_page_view: false, ...(isDebug && { debug_mode: true }) } })
    return ga
  })
  // Statistics that can't be had are no fault of the app.
  const tell = (message: (ga: Awaited<typeof service>) => void) => void service.then(message).catch(() => undefined)
  return {
    load,
    set: (fields) => tell((ga) => ga.set(fields)),
    pageView: (page, address) =>
      tell((ga) => {
        ga.set({ page_location: address })
        ga.send({ hitType: 'pageview', page })
      }),
  }
}
