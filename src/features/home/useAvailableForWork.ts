/*
 * Reads the availability flag from the signed-in user in the store and, where the feature is
 * offered, has that user's record refreshed on the way.
 */
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import { refreshAvailableForWork } from '#/data/user.ts'
import { useHomeConfig, useRoleMenu } from '#/features/home/homeConfig.ts'
import { isIncluded } from '#/store/featureConfig.ts'
import { isAssociate } from '#/store/roles.ts'
import { useAppSelector } from '#/store/store.ts'

/** Whether the associate may tell the branch to be available for work. */
export const useAvailableForWork = () => {
  const user = useAppSelector((state) => state.auth.user)
  const { jobProfile } = useHomeConfig()
  const { headingButtons } = useRoleMenu()
  const isOffered =
    isIncluded(jobProfile, 'availableForWork') || isIncluded({ included: headingButtons }, 'availableForWork')

  // The chain yields false in place of a loader until each condition holds, namCandidateId last.
  // The flag returned below comes from the store either way.
  useUserLoad(isAssociate() && isOffered && Boolean(user?.namCandidateId) && refreshAvailableForWork)

  return Boolean(user?.availableForWork)
}
