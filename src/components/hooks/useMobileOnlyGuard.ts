import { useNavigate } from 'react-router'
import { logout } from '#/auth/logout.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { isMobile } from '#/phone/platform.ts'
import { webEnabledTenantIds } from '#/tenant/tenantTable.ts'

/** Keeps desktop browsers out, but for the tenants that allow them; a signed-in user is signed out. */
export const useMobileOnlyGuard = (tenantId?: number | null) => {
  const navigate = useNavigate()
  useOnce(() => {
    if (isMobile() || (tenantId && webEnabledTenantIds.includes(tenantId))) return
    const leave = () => navigate('/')
    if (tenantId) logout({ isSoft: true, afterwards: leave })
    else void leave()
  }, tenantId)
}
