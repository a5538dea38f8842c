/*
 * Leads to the job search, its location entry and the filter for its results. The rows set no
 * guard, so none of these paths asks for a sign-in here.
 */
import { areaRoutes } from '#/components/RouteTable.tsx'
import { JobSearchScreen } from '#/features/jobs/search/JobSearchScreen.tsx'
import { LocationFillInScreen } from '#/features/jobs/search/LocationFillInScreen.tsx'
import { SearchResultsFilterScreen } from '#/features/jobs/search/SearchResultsFilterScreen.tsx'

export default areaRoutes([
  { path: 'fillin-locations', screen: LocationFillInScreen },
  { path: 'results/filter', screen: SearchResultsFilterScreen },
  { path: '', screen: JobSearchScreen },
])
