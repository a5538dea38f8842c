import { RouteTable } from '#/components/RouteTable.tsx'
import { BranchAddressSearchScreen } from '#/features/jobs/branches/BranchAddressSearchScreen.tsx'
import { BranchFinderScreen } from '#/features/jobs/branches/BranchFinderScreen.tsx'

const rows = [
  { path: 'search', screen: BranchAddressSearchScreen },
  { path: '', screen: BranchFinderScreen },
]

export default function BranchRoutes() {
  return <RouteTable rows={rows} />
}
