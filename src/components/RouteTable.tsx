import { useRoutes } from 'react-router'
import { type Guard, Guarded, type Refusal, type Screen } from '#/components/guards.tsx'
import { lazyScreen } from '#/components/lazyScreen.ts'

/** A row of a route table. Its path matches all that lies below it too, unless it is exact. */
export interface RouteRow extends Refusal {
  path: string
  screen: Screen
  exact?: boolean
  guard?: Guard
}

const routeOf = ({ path, screen: Screen, exact, guard, ...refusal }: RouteRow) => ({
  path: exact ? path : path ? `${path}/*` : '*',
  element: guard ? (
    // A guard's memory ends with its screen.
    <Guarded key={path} guard={guard} {...refusal}>
      <Screen />
    </Guarded>
  ) : (
    <Screen />
  ),
})

const nowhere: RouteRow = { path: '', screen: lazyScreen(() => import('#/components/page/NotFoundPage.tsx')) }

/** Shows the screen of the first row that fits the address; when none does, a page that says so. */
export function RouteTable({ rows }: { rows: RouteRow[] }) {
  return useRoutes([...rows, nowhere].map(routeOf))
}
