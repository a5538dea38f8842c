import { RouteTable } from '#/components/RouteTable.tsx'
import { ComponentTestScreen } from '#/features/account/developer/ComponentTestScreen.tsx'

/** The other screens for developers show on the samples page only: no build contains them, and nobody gets there. */
const closed = { screen: () => null, guard: () => false, fallbackPath: '/' }

const rows = [
  { path: 'feature-config', ...closed },
  { path: 'component-test', screen: ComponentTestScreen },
  { path: '', ...closed },
]

export default function DevSupportRoutes() {
  return <RouteTable rows={rows} />
}
