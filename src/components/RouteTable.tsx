import type { ComponentType } from 'react'
import { useRoutes } from 'react-router'
import { type Guard, Guarded, type Refusal, type Screen } from '#/components/guards.tsx'
import { lazyScreen } from '#/components/lazyScreen.ts'
import { written } from '#/components/page/written.tsx'

/** A row of a route table. Its path matches all that lies below it too, unless it is exact. */
export interface RouteRow extends Refusal {
  path: string
  screen: Screen
  exact?: boolean
  guard?: Guard
}

/** A row as the tables write it: a screen, or what fetches one, and the texts without which it isn't drawn. */
type WrittenRow = Omit<RouteRow, 'screen'> & { texts?: string[] } & (
    | { screen: Screen }
    | { load: () => Promise<{ default: ComponentType }> }
  )

export const routeRows = (rows: WrittenRow[]) =>
  rows.map(({ texts, ...row }): RouteRow => {
    if ('screen' in row) return texts ? { ...row, screen: written(row.screen, texts) } : row
    const { load, ...others } = row
    return { ...others, screen: lazyScreen(load, texts) }
  })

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

/** The screen that shows an area's routes. */
export const areaRoutes = (table: WrittenRow[]) => {
  const rows = routeRows(table)
  return function AreaRoutes() {
    return <RouteTable rows={rows} />
  }
}
