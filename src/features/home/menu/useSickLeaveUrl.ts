import { useUserLoad } from '#/components/hooks/useLoad.ts'
import { offersSickLeavePay } from '#/components/guards.tsx'
import { refreshSickLeaveUrl } from '#/data/userLinks.ts'
import { RoleName } from '#/lib/records/role.ts'
import { isLinkedAssociate } from '#/store/roles.ts'
import { useAppSelector } from '#/store/store.ts'

/** The page on which linked associates ask for sick leave pay, once it is known. */
export const useSickLeaveUrl = () => {
  const config = useAppSelector((state) => state.featureConfiguration.megaMenu)
  useUserLoad(isLinkedAssociate() && offersSickLeavePay(config, RoleName.LinkedAssociate) && refreshSickLeaveUrl)
  return useAppSelector((state) => state.megaMenu.sickLeaveUrl)
}
