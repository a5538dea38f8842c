/*
 * Derives one row from each entry of confirmations, whose fields also become the screen's props.
 */
import { areaRoutes } from '#/components/RouteTable.tsx'
import { ConfirmationLink, confirmations } from '#/features/sign-in/ConfirmationLink.tsx'

export default areaRoutes(
  confirmations.map((confirmation) => ({
    path: confirmation.path,
    screen: () => <ConfirmationLink {...confirmation} />,
  })),
)
