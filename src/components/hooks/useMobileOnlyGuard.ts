import { useNavigate } from 'react-router'
import { lock } from '#/auth/lock.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { isMobile } from '#/phone/platform.ts'
import { useAppSelector } from '#/store/store.ts'
import { webEnabledTenantIds } from '#/tenant/tenantTable.ts'

/**
 * Keeps desktop browsers out, but for the tenants that allow them. A screen for signed-in users names their tenant: there
 * the user is signed out.
 */
export const useMobileOnlyGuard = (userTenantId?: number | null) => {
  const navigate = useNavigate()
  const runningTenantId = useAppSelector((state) => state.tenant.tenantId)
  const tenantId = userTenantId ?? runningTenantId
  useOnce(() => {
    if (isMobile() || (tenantId && webEnabledTenantIds.includes(tenantId))) return
    const leave = () => navigate('/', { replace: true })
    if (userTenantId) void lock().then(leave)
    else void leave()
  }, tenantId)
}
