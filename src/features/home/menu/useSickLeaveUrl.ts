import { apiService } from '#/api/apiService.ts'
import { useLoad } from '#/components/hooks/useLoad.ts'
import { offersSickLeavePay } from '#/components/guards.tsx'
import { getRole, isLinkedAssociate } from '#/store/roles.ts'
import { useSession } from '#/store/session.ts'
import { megaMenu } from '#/store/slices/megaMenu.ts'
import { useAppDispatch, useAppSelector } from '#/store/store.ts'

/** The page on which linked associates ask for sick leave pay, once it is known. */
export const useSickLeaveUrl = () => {
  const dispatch = useAppDispatch()
  const [tenantId, userId] = useSession()
  const config = useAppSelector((state) => state.featureConfiguration.megaMenu)

  useLoad(async () => {
    const role = getRole()
    if (!isLinkedAssociate() || !tenantId || !userId || !role || !offersSickLeavePay(config, role)) return
    const { sickLeaveUrl = '' } = await apiService.getSickLeaveUrl(tenantId, userId)
    dispatch(megaMenu.actions.setGetSickLeaveUrl(sickLeaveUrl))
  }, `${tenantId} ${userId}`)

  return useAppSelector((state) => state.megaMenu.sickLeaveUrl)
}
