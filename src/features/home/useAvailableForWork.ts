import { apiService } from '#/api/apiService.ts'
import { useLoad } from '#/components/hooks/useLoad.ts'
import { useHomeConfig, useRoleMenu } from '#/features/home/homeConfig.ts'
import { isIncluded } from '#/store/featureConfig.ts'
import { isAssociate } from '#/store/roles.ts'
import { useSession } from '#/store/session.ts'
import { auth } from '#/store/slices/auth.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { useAppSelector } from '#/store/store.ts'

/** Whether the associate may tell the branch to be available for work. */
export const useAvailableForWork = () => {
  const [tenantId, userId] = useSession()
  const user = useAppSelector((state) => state.auth.user)
  const { jobProfile } = useHomeConfig()
  const { headingButtons } = useRoleMenu()
  const isOffered =
    isIncluded(jobProfile, 'availableForWork') || isIncluded({ included: headingButtons }, 'availableForWork')

  useLoad(async () => {
    if (!isAssociate() || !isOffered || !tenantId || !userId || !user?.namCandidateId) return
    const update = storeUpdate(auth.actions, 'userAvailableForWorkStatus', 'updateUserAvailableForWork')
    await apiService.fetchAvailability(tenantId, userId, update)
  }, `${tenantId} ${userId}`)

  return Boolean(user?.availableForWork)
}
