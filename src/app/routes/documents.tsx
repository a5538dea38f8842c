import { isSignedIn } from '#/components/guards.tsx'
import { RouteTable } from '#/components/RouteTable.tsx'
import { AddNewDocumentForm } from '#/features/profile/documents/AddNewDocumentForm.tsx'
import { DocumentsScreen } from '#/features/profile/documents/DocumentsScreen.tsx'
import { SelectDocumentScreen } from '#/features/profile/documents/uploads.ts'

const signedIn = { guard: isSignedIn, fallbackPath: '/' }

const rows = [
  { path: 'add-new-document', screen: AddNewDocumentForm, ...signedIn },
  { path: 'select-document', screen: SelectDocumentScreen, ...signedIn },
  { path: '', screen: DocumentsScreen, ...signedIn },
]

export default function DocumentRoutes() {
  return <RouteTable rows={rows} />
}
