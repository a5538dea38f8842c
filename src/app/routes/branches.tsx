/*
 * Assigns the branch finder to the area's own path and the address search to one below it, both
 * without a guard.
 */
import { areaRoutes } from '#/components/RouteTable.tsx'
import { BranchAddressSearchScreen } from '#/features/jobs/branches/BranchAddressSearchScreen.tsx'
import { BranchFinderScreen } from '#/features/jobs/branches/BranchFinderScreen.tsx'

export default areaRoutes([
  { path: 'search', screen: BranchAddressSearchScreen },
  { path: '', screen: BranchFinderScreen },
])
