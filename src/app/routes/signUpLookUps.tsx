import { EmptyPage } from '#/app/routes/EmptyPage.tsx'
import { RouteTable } from '#/components/RouteTable.tsx'
import { IndustriesPickerScreen } from '#/features/sign-in/personal-details/IndustriesPickerScreen.tsx'

const rows = [
  { path: 'branches', screen: EmptyPage },
  { path: 'industries', screen: IndustriesPickerScreen },
]

/** The pages on which the sign-up looks something up. */
export default function SignUpLookUpRoutes() {
  return <RouteTable rows={rows} />
}
