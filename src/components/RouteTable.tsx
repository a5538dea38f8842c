import { useRoutes } from 'react-router'
import { type Guard, Guarded, type Refusal, type Screen } from '#/components/guards.tsx'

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
    <Guarded guard={guard} {...refusal}>
      <Screen />
    </Guarded>
  ) : (
    <Screen />
  ),
})

/** Shows the screen of the row that fits the address; nothing when none does. */
export function RouteTable({ rows }: { rows: RouteRow[] }) {
  return useRoutes(rows.map(routeOf))
}
