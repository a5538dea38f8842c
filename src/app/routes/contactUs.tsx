/*
 * Assigns the screens for support cases and for contacting a branch to their paths. Beside the
 * guard for signed-in users, three of them are wrapped in a check of the tenant's case
 * configuration, which leads to the start page where the screen is hidden.
 */
import { Navigate } from 'react-router'
import { isSignedIn, signedIn, type Screen } from '#/components/guards.tsx'
import { areaRoutes } from '#/components/RouteTable.tsx'
import { AddCaseScreen } from '#/features/account/cases/AddCaseScreen.tsx'
import { CaseCommentScreen } from '#/features/account/cases/CaseCommentScreen.tsx'
import { useCaseConfig } from '#/features/account/cases/caseConfig.ts'
import { CaseDetailsScreen } from '#/features/account/cases/CaseDetailsScreen.tsx'
import { CaseListScreen } from '#/features/account/cases/CaseListScreen.tsx'
import { CaseUploadScreen } from '#/features/account/cases/CaseUploadScreen.ts'
import { ContactBranchScreen } from '#/features/account/cases/ContactBranchScreen.tsx'

/** Some tenants have the list only, or no way to add to it. */
const unlessHidden = (Shown: Screen, ...flags: ('removeCaseManagement' | 'hideCreateCase')[]) =>
  function CaseScreen() {
    const config = useCaseConfig()
    // One flag that is set is enough: with 'hideCreateCase' alone, 'add-case' is closed while
    // details and comments stay open.
    return flags.some((flag) => config[flag]) ? <Navigate to="/" replace /> : <Shown />
  }

/**
 * The wrappers are made here, once as the module loads: made during a render, each would be a new
 * component type and lose its state. At the empty path guests get the branch contact in place of
 * the list.
 */
export default areaRoutes([
  { path: 'upload/:documentType', screen: CaseUploadScreen, ...signedIn },
  { path: 'case-comment/:caseNumber', screen: unlessHidden(CaseCommentScreen, 'removeCaseManagement'), ...signedIn },
  { path: 'case-details/:caseNumber', screen: unlessHidden(CaseDetailsScreen, 'removeCaseManagement'), ...signedIn },
  { path: 'add-case', screen: unlessHidden(AddCaseScreen, 'removeCaseManagement', 'hideCreateCase'), ...signedIn },
  { path: 'branch', screen: ContactBranchScreen },
  { path: '', screen: CaseListScreen, guard: isSignedIn, fallback: ContactBranchScreen },
])
