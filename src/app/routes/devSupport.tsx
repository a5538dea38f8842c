import { areaRoutes } from '#/components/RouteTable.tsx'
import { ComponentTestScreen } from '#/features/account/developer/ComponentTestScreen.tsx'

/** The other screens for developers show on the samples page only: no build contains them, and nobody gets there. */
const closed = { screen: () => null, guard: () => false, fallbackPath: '/' }

export default areaRoutes([
  { path: 'feature-config', ...closed },
  { path: 'component-test', screen: ComponentTestScreen },
  { path: '', ...closed },
])
