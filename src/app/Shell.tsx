import { Suspense, useEffect, useRef } from 'react'
import { useLocation } from 'react-router'
import { loadTracker, trackPageView } from '#/api/reports/analytics.ts'
import { ErrorBoundary } from '#/app/ErrorBoundary.tsx'
import { IdleWatcher } from '#/app/idle/IdleWatcher.tsx'
import { findRow, isOpenToAll, preloadNextScreens } from '#/app/routes/routes.tsx'
import { Refused } from '#/components/guards.tsx'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { loadPlayer } from '#/components/icons/animation/player.ts'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { RouteTable } from '#/components/RouteTable.tsx'
import { loadMissingTexts } from '#/i18n/setUp.ts'
import { closedGate } from '#/store/gate.ts'
import { isLeft } from '#/store/pageHistory.ts'
import { useAppSelector } from '#/store/store.ts'

/** What surrounds every screen. */
export function Shell() {
  const location = useLocation()
  const { pathname } = location
  const row = findRow(pathname)
  const tenantId = useAppSelector((state) => state.tenant.tenantId)
  const gate = useAppSelector(closedGate)
  useEffect(trackPageView, [pathname])
  const lastPathname = useRef(pathname)
  useEffect(() => {
    // A screen needs its texts, also those that failed before. The start has just asked for the first screen's.
    if (lastPathname.current !== pathname) void loadMissingTexts()
    lastPathname.current = pathname
  }, [pathname])
  return (
    <div className={`app app--theme${tenantId}`}>
      <IdleWatcher />
      <ErrorBoundary location={location}>
        <Suspense fallback={<LoadingIndicator />}>
          {gate && !(row && isOpenToAll(row)) ? (
            // Whoever is led on already, such as to the goodbye, needs no other way.
            isLeft(location) || <Refused key={pathname} path={gate} />
          ) : (
            <RouteTable rows={row ? [row] : []} />
          )}
          <FirstScreenShown />
        </Suspense>
      </ErrorBoundary>
    </div>
  )
}

/** Starts what can wait until the user sees something. */
function FirstScreenShown() {
  useOnce(() => {
    // The page's splash picture ends on this.
    document.body.dispatchEvent(new Event('app-loaded', { bubbles: true, cancelable: true }))
    setTimeout(() => {
      void loadPlayer()
      loadTracker()
      preloadNextScreens()
    }, 2000)
  })
  return null
}
