import dayjs from 'dayjs'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { DeleteProfileDocumentDialog } from '#/components/documents/DeleteProfileDocumentDialog.tsx'
import { NavigationListRow } from '#/components/lists/NavigationListRow.tsx'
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
        text={`${t('added')} ${dayjs(document.createdAt).format('MMM YYYY')}`}
        padding="0.5rem 0"
        fileAction={{ fileActionText: t('common:delete'), fileActionHandler: () => setAsking(true) }}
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
