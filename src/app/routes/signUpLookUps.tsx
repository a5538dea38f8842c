import { areaRoutes } from '#/components/RouteTable.tsx'
import { BranchesSearch } from '#/features/jobs/branches/BranchesSearch.tsx'
import { BranchFinderScreen } from '#/features/jobs/branches/BranchFinderScreen.tsx'
import { IndustriesPickerScreen } from '#/features/sign-in/personal-details/IndustriesPickerScreen.tsx'

/** The pages on which the sign-up looks something up. */
export default areaRoutes([
  { path: 'branches/search', screen: BranchesSearch },
  { path: 'branches', screen: BranchFinderScreen },
  { path: 'industries', screen: IndustriesPickerScreen },
])
