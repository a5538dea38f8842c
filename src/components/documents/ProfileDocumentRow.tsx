/*
 * Shows one document of the profile as a list row, with its name, the month in which it was added
 * and an action to delete it. The action only opens the question; the dialog beside the row does
 * the deletion and reports it through onDeleted. The only state here is whether the question is
 * open, so the owner, who supplies the document, has to take the row away.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { addedLine } from '#/components/documents/addedLine.ts'
import { DeleteProfileDocumentDialog } from '#/components/documents/DeleteProfileDocumentDialog.tsx'
import { NavigationListRow } from '#/components/lists/NavigationListRow.tsx'
import { actionName } from '#/components/text/actionName.ts'
import type { UserDocument } from '#/lib/records/user.ts'

interface ProfileDocumentRowProps {
  document: UserDocument
  onDeleted: () => void
}

/** The user's CV or cover letter, which they can delete here. */
export function ProfileDocumentRow({ document, onDeleted }: ProfileDocumentRowProps) {
  const { t } = useTranslation(['documents', 'common'])
  const [isAsking, setAsking] = useState(false)
  return (
    <>
      <NavigationListRow
        subtitle={document.name}
        text={addedLine(t, document.createdAt, 'MMM YYYY')}
        padding="0.5rem 0"
        fileAction={{
          fileActionText: t('common:delete'),
          ariaLabel: actionName(t('common:delete'), document.name),
          fileActionHandler: () => setAsking(true),
        }}
      />
      <DeleteProfileDocumentDialog
        document={document}
        isOpen={isAsking}
        onClose={() => setAsking(false)}
        onDeleted={onDeleted}
      />
    </>
  )
}
