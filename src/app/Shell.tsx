import CircularProgress from '@mui/material/CircularProgress'
import { Suspense, useEffect } from 'react'
import { useLocation } from 'react-router'
import { trackPageView } from '#/api/analytics.ts'
import { initTelemetry } from '#/api/telemetry.ts'
import { rows } from '#/app/routes/routes.tsx'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { RouteTable } from '#/components/RouteTable.tsx'
import { useAppSelector } from '#/store/store.ts'

/** What surrounds every screen. */
export function Shell() {
  const { pathname } = useLocation()
  const tenantId = useAppSelector((state) => state.tenant.tenantId)
  useOnce(initTelemetry)
  useEffect(trackPageView, [pathname])
  return (
    <div className={`app app--theme${tenantId}`}>
      <Suspense fallback={<CircularProgress />}>
        <RouteTable rows={rows} />
      </Suspense>
    </div>
  )
}
