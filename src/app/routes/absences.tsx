import { type Guard, Guarded, isSignedIn } from '#/components/guards.tsx'
import { RouteTable } from '#/components/RouteTable.tsx'
import { AttachmentUploadScreen, attachmentExtensions } from '#/features/work/absences/attachmentUpload.ts'
import { AbsenceForm } from '#/features/work/absences/AbsenceForm.tsx'
import { AbsencesScreen } from '#/features/work/absences/AbsencesScreen.tsx'

const takesAttachments: Guard = (state) => attachmentExtensions(state).length > 0

function OwnUploadScreen() {
  return (
    <Guarded guard={isSignedIn} fallbackPath="/">
      <AttachmentUploadScreen />
    </Guarded>
  )
}

const rows = [
  { path: ':eventId', exact: true, screen: AbsenceForm },
  {
    path: 'documents/select-document',
    exact: true,
    screen: OwnUploadScreen,
    guard: takesAttachments,
    fallback: AbsencesScreen,
  },
  { path: '', screen: AbsencesScreen },
]

export default function AbsenceRoutes() {
  return <RouteTable rows={rows} />
}
