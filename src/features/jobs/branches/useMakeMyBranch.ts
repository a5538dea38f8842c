import { useNavigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useBranchRoute } from '#/features/jobs/branches/branchRoute.ts'
import type { Branch } from '#/lib/records/branch.ts'
import { auth } from '#/store/slices/auth.ts'
import { useAppSelector } from '#/store/store.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'

/** What chooses a branch: for the form that has asked for one, else for the user's profile. Nothing where nobody may. */
export const useMakeMyBranch = () => {
  const { state, backPath } = useBranchRoute()
  const isOffered = useAppSelector((store) => store.featureConfiguration.branches?.personalBranchEnabled)
  const profile = useAppSelector((store) => store.auth.userProfile)
  const navigate = useNavigate()
  const isShown = useIsShown()

  if (isOffered !== true || state.personalBranchEnabled !== true) return undefined
  if (state.returnMyBranch) return (branch: Branch) => navigate(backPath, { replace: true, state: { branch } })
  if (!profile) return undefined
  return async (branch: Branch) => {
    const { tenantId, userId } = profile
    const changed = { ...profile, branch }
    await apiService.upsertUserProfile(changed)
    const update = storeUpdate(auth.actions, 'fetchUserProfileStatus', 'updateUserProfile')
    await apiService.fetchUserProfile(tenantId, userId, update)
    if (isShown.current) await navigate(backPath)
  }
}
