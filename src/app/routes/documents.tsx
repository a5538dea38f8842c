/*
 * Puts the three screens of the /documents area into one table: upload form, file selection and
 * list. Spreading signedIn into each row gives them the same condition for entry.
 */
import { signedIn } from '#/components/guards.tsx'
import { areaRoutes } from '#/components/RouteTable.tsx'
import { AddNewDocumentForm } from '#/features/profile/documents/AddNewDocumentForm.tsx'
import { DocumentsScreen } from '#/features/profile/documents/DocumentsScreen.tsx'
import { SelectDocumentScreen } from '#/features/profile/documents/uploads.ts'

export default areaRoutes([
  { path: 'add-new-document', screen: AddNewDocumentForm, ...signedIn },
  { path: 'select-document', screen: SelectDocumentScreen, ...signedIn },
  { path: '', screen: DocumentsScreen, ...signedIn },
])
