import { useLocation, useNavigate } from 'react-router'
import type { WaitingForm } from '#/components/documents/waitingForm.ts'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import type { Branch } from '#/lib/records/branch.ts'
import { useAppSelector } from '#/store/store.ts'

/** What the pages of the branch finder hand on to one another. */
interface BranchRouteState {
  backPath?: string
  /** Chosen on a search page. */
  branch?: Branch
  /** The user may make a branch their own. */
  personalBranchEnabled?: boolean
  /** Whoever opened the finder wants the chosen branch back. */
  returnMyBranch?: boolean
  fromHelpAndSupport?: boolean
  /** What was typed in the form that waits for a branch. */
  form?: WaitingForm
}

export const useBranchRoute = () => {
  const state = (useLocation().state ?? {}) as BranchRouteState
  const navigate = useNavigate()
  const finder = useAppSelector((store) => (store.branch.isNavFromSignup ? '/signup/branches' : '/branches'))
  return {
    state,
    backPath: useBackPath('/home'),
    openSearch: () => void navigate(`${finder}/search`, { state }),
    /** Leads from a search page to the finder, which stays what it was opened for. */
    openFinder: (branch?: Branch) =>
      void navigate(finder, {
        replace: true,
        state: { ...state, branch, personalBranchEnabled: !state.fromHelpAndSupport },
      }),
  }
}
