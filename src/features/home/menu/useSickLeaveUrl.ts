import { useUserLoad } from '#/components/hooks/useLoad.ts'
import { offersSickLeavePay } from '#/components/guards.tsx'
import { refreshSickLeaveUrl } from '#/data/userLinks.ts'
import { getRole, isLinkedAssociate } from '#/store/roles.ts'
import { useAppSelector } from '#/store/store.ts'

/** The page on which linked associates ask for sick leave pay, once it is known. */
export const useSickLeaveUrl = () => {
  const config = useAppSelector((state) => state.featureConfiguration.megaMenu)

  useUserLoad(async (tenantId, userId) => {
    const role = getRole()
    if (!isLinkedAssociate() || !role || !offersSickLeavePay(config, role)) return
    await refreshSickLeaveUrl(tenantId, userId)
  })

  return useAppSelector((state) => state.megaMenu.sickLeaveUrl)
}
