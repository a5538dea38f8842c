import { useNavigate } from 'react-router'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { refreshProfile, saveProfile } from '#/data/profile.ts'
import { useBranchRoute } from '#/features/jobs/branches/branchRoute.ts'
import type { Branch } from '#/lib/records/branch.ts'
import { useAppSelector } from '#/store/store.ts'

/** What chooses a branch: for the form that has asked for one, else for the user's profile. Nothing where nobody may. */
export const useMakeMyBranch = () => {
  const { state, backPath } = useBranchRoute()
  const isOffered = useAppSelector((store) => store.featureConfiguration.branches?.personalBranchEnabled)
  const hasProfile = useAppSelector((store) => Boolean(store.auth.userProfile))
  const navigate = useNavigate()
  const isShown = useIsShown()

  if (isOffered !== true || state.personalBranchEnabled !== true) return undefined
  if (state.returnMyBranch) return (branch: Branch) => navigate(backPath, { replace: true, state: { branch } })
  if (!hasProfile) return undefined
  return async (branch: Branch) => {
    await saveProfile((newest) => ({ ...newest, branch }))
    // The branch is saved, whatever becomes of this.
    refreshProfile().catch(() => undefined)
    if (isShown.current) await navigate(backPath, { replace: true })
  }
}
