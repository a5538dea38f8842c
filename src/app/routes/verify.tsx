import { RouteTable } from '#/components/RouteTable.tsx'
import { ConfirmationLink, confirmations } from '#/features/sign-in/ConfirmationLink.tsx'

const rows = confirmations.map((confirmation) => ({
  path: confirmation.path,
  screen: () => <ConfirmationLink {...confirmation} />,
}))

export default function VerifyRoutes() {
  return <RouteTable rows={rows} />
}
