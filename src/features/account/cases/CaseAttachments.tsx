/*
 * Lists, adds and deletes the documents of one case. A single type string, built from the case
 * number, serves both directions: the documents are read by it and the upload path carries it.
 * Deleting takes two steps, since a row merely puts its document into the chosen state, which
 * opens the dialog, and the dialog's confirmation calls remove.
 */
import UploadFile from '@mui/icons-material/UploadFileOutlined'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { DeleteAttachmentDialog } from '#/components/documents/DeleteAttachmentDialog.tsx'
import { DocumentFileRow } from '#/components/documents/fileRows.tsx'
import { SourceButton } from '#/components/documents/SourceButton.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { SkeletonBar } from '#/components/lists/SkeletonBar.tsx'
import { SectionTitle } from '#/components/lists/SectionTitle.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { deleteCaseAttachment, useUserDocuments } from '#/data/documents.ts'
import { UserDocumentType } from '#/lib/enumerations.ts'
import type { UserDocument } from '#/lib/records/user.ts'

/** The files that belong to a case. Among the user's documents, their type tells which case that is. */
export function CaseAttachments({ caseNumber }: { caseNumber: string }) {
  const { t } = useTranslation(['case', 'documents'])
  const navigate = useNavigate()
  const { pathname } = useLocation()
  const asUser = useAsUser()
  // Case number 00012 gives a type that ends in "-case-00012". CaseUploadScreen compares the type
  // in its path with the bare attachment type, and this suffix is what sends the files to
  // toProfile instead of to a waiting form.
  const type = `${UserDocumentType.caseAttachment}-case-${caseNumber}`
  const attachments = useUserDocuments([type])
  const [chosen, choose] = useState<UserDocument>()

  const remove = async (document: UserDocument) => {
    // The choice is cleared after the deletion has succeeded. If it rejects, the next line isn't
    // reached and the dialog stays open for the same document.
    await asUser((tenantId, userId) => deleteCaseAttachment(tenantId, userId, caseNumber, document))
    choose(undefined)
  }
  // Encoded, so that a slash or a question mark in the type can't break up the path.
  const addFile = () => navigate(`/contact-us/upload/${encodeURIComponent(type)}`, { state: { backPath: pathname } })

  return (
    <section>
      <SectionTitle title={t('caseDetails.yourAttachments')} showDivider={false} marginBottom="0.75rem" />
      <SourceButton endIcon={<UploadFile />} onClick={() => void addFile()}>
        {t('caseDetails.uploadDocument')}
      </SourceButton>
      <Loaded isPart from={attachments} placeholder={<SkeletonBar sx={{ marginTop: '1rem' }} />}>
        {(files) =>
          files.map((file) => <DocumentFileRow key={file.id} document={file} onDelete={() => choose(file)} />)
        }
      </Loaded>
      <DeleteAttachmentDialog
        showDialog={Boolean(chosen)}
        name={chosen?.name}
        title={t('documents:deleteDocument')}
        text={t('documents:deleteDocumentText')}
        onClose={() => choose(undefined)}
        onDelete={() => chosen && remove(chosen)}
      />
    </section>
  )
}
