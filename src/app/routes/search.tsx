import { RouteTable } from '#/components/RouteTable.tsx'
import { JobSearchScreen } from '#/features/jobs/search/JobSearchScreen.tsx'
import { LocationFillInScreen } from '#/features/jobs/search/LocationFillInScreen.tsx'
import { SearchResultsFilterScreen } from '#/features/jobs/search/SearchResultsFilterScreen.tsx'

const rows = [
  { path: 'fillin-locations', screen: LocationFillInScreen },
  { path: 'results/filter', screen: SearchResultsFilterScreen },
  { path: '', screen: JobSearchScreen },
]

export default function JobSearchRoutes() {
  return <RouteTable rows={rows} />
}
