/*
 * Deletes a stored document after a confirmation. The button itself merely opens the dialog, and
 * the request starts from the dialog's yes button.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ConfirmDialog } from '#/components/dialogs/ConfirmDialog.tsx'
import { actionName } from '#/components/text/actionName.ts'
import { deleteDocument } from '#/data/documents.ts'
import type { UserDocumentWithUrls } from '#/lib/records/user.ts'
import { announce } from '#/phone/screenReader.ts'
import { forgetPage } from '#/store/pageHistory.ts'

/** Deletes the document with all its files. Its form closes by itself. */
export function DeleteDocumentButton({ document }: { document: UserDocumentWithUrls }) {
  const { t } = useTranslation(['documents', 'common'])
  const [isAsking, setAsking] = useState(false)

  // The order matters: if `deleteDocument` fails, the lines after it don't run, so no removal is
  // announced and the form's page stays in the history. Once it succeeds, the page is dropped
  // there, as its document no longer exists.
  const remove = async () => {
    const { tenantId, userId, id, name, urls } = document
    // The files are passed by name, taken from the document as it was last rendered.
    await deleteDocument(tenantId, userId, { id, name, files: urls.map(({ filename }) => filename) })
    announce(t('common:removed', { name }))
    forgetPage('/documents/add-new-document')
  }

  return (
    <>
      <Button
        variant="text"
        fullWidth={false}
        aria-label={actionName(t('add-new.deleteAll'), document.name)}
        onClick={() => setAsking(true)}
        sx={{ flexShrink: 0, color: 'error.dark', padding: 0 }}
      >
        {t('add-new.deleteAll')}
      </Button>
      <ConfirmDialog
        open={isAsking}
        title={t('add-new.deleteDocument')}
        content={t('add-new.deleteDocumentText')}
        yesButtonText={t('common:delete')}
        noButtonText={t('common:cancel')}
        onYesClick={remove}
        onNoClick={() => setAsking(false)}
        onClose={() => setAsking(false)}
      />
    </>
  )
}
