/*
 * Assigns the absence form, the document upload and the list of absences to their paths. The
 * upload depends on two conditions: the route's own guard wants at least one permitted file
 * extension and falls back to the list, and a wrapper inside it wants a signed-in user.
 */
import { type Guard, Guarded, signedIn } from '#/components/guards.tsx'
import { areaRoutes } from '#/components/RouteTable.tsx'
import { AttachmentUploadScreen, attachmentExtensions } from '#/features/work/absences/attachmentUpload.ts'
import { AbsenceForm } from '#/features/work/absences/AbsenceForm.tsx'
import { AbsencesScreen } from '#/features/work/absences/AbsencesScreen.tsx'

const takesAttachments: Guard = (state) => attachmentExtensions(state).length > 0

/**
 * The route's guard is already taken by the test for attachments, so the sign-in is asked for
 * around the screen itself.
 */
function OwnUploadScreen() {
  return (
    <Guarded {...signedIn}>
      <AttachmentUploadScreen />
    </Guarded>
  )
}

export default areaRoutes([
  { path: ':eventId', exact: true, screen: AbsenceForm },
  {
    path: 'documents/select-document',
    exact: true,
    screen: OwnUploadScreen,
    guard: takesAttachments,
    fallback: AbsencesScreen,
  },
  { path: '', screen: AbsencesScreen },
])
