/*
 * Sends event request paths to the form, the list or the attachment upload. The upload passes two
 * checks in turn, one in its row and one inside its screen.
 */
import { type Guard, Guarded, isSignedIn } from '#/components/guards.tsx'
import { RouteTable } from '#/components/RouteTable.tsx'
import { AttachmentUploadScreen, attachmentExtensions } from '#/features/work/absences/attachmentUpload.ts'
import { EventRequestForm } from '#/features/work/absences/EventRequestForm.tsx'
import { EventRequestsScreen } from '#/features/work/absences/EventRequestsScreen.tsx'

const takesAttachments: Guard = (state) => attachmentExtensions(state).length > 0

/**
 * The row's guard is already taken by takesAttachments, so the sign-in check sits here: no allowed
 * extensions shows the list, no sign-in leads to "/".
 */
function OwnUploadScreen() {
  return (
    <Guarded guard={isSignedIn} fallbackPath="/">
      <AttachmentUploadScreen />
    </Guarded>
  )
}

const rows = [
  { path: ':eventId', exact: true, screen: EventRequestForm },
  {
    path: 'documents/select-document',
    exact: true,
    screen: OwnUploadScreen,
    guard: takesAttachments,
    fallback: EventRequestsScreen,
  },
  { path: '', screen: EventRequestsScreen },
]

export default function EventRequestRoutes() {
  return <RouteTable rows={rows} />
}
