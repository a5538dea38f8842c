import { apiService } from '#/api/apiService.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import { offersSickLeavePay } from '#/components/guards.tsx'
import { getRole, isLinkedAssociate } from '#/store/roles.ts'
import { megaMenu } from '#/store/slices/megaMenu.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'

/** The page on which linked associates ask for sick leave pay, once it is known. */
export const useSickLeaveUrl = () => {
  const dispatch = useAppDispatch()
  const config = useAppSelector((state) => state.featureConfiguration.megaMenu)

  useUserLoad(async (tenantId, userId) => {
    const role = getRole()
    if (!isLinkedAssociate() || !role || !offersSickLeavePay(config, role)) return
    const { sickLeaveUrl = '' } = await apiService.getSickLeaveUrl(tenantId, userId)
    dispatch(megaMenu.actions.setGetSickLeaveUrl(sickLeaveUrl))
  })

  return useAppSelector((state) => state.megaMenu.sickLeaveUrl)
}
