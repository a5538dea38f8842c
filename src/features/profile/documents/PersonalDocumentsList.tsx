/*
 * Lists the user's personal documents and leads to the form, either blank or filled with the
 * tapped one. An entry of the list isn't enough for the form, so a tap first fetches the document
 * with its files, puts it into the store and then navigates with its id. The form compares that id
 * with the stored document, so both steps are needed.
 */
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { addedLine } from '#/components/documents/addedLine.ts'
import { uploadFileRules } from '#/components/documents/uploadFileRules.ts'
import { LottieAnimation } from '#/components/icons/animation/LottieAnimation.tsx'
import { RecordCard } from '#/components/lists/RecordCard.tsx'
import { StatusCardSkeleton } from '#/components/lists/StatusCardSkeleton.tsx'
import { Column } from '#/components/page/Column.tsx'
import { EmptyList } from '#/components/results/EmptyList.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { fetchDocument, useUserDocuments } from '#/data/documents.ts'
import { noteTap } from '#/lib/lastTap.ts'
import type { UserDocument } from '#/lib/records/user.ts'
import { personalDocuments } from '#/store/slices/personalDocuments.ts'
import { useAppDispatch } from '#/store/store.ts'

const formPath = '/documents/add-new-document'

/** The user's own papers. */
export function PersonalDocumentsList() {
  const { t } = useTranslation('documents')
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  // The same types that the form offers for selection, so whatever type is chosen there shows up
  // here.
  const documents = useUserDocuments(uploadFileRules.personalDocumentTypes)

  const open = async ({ tenantId, userId, id }: UserDocument) => {
    // Called before the request, so that the function it returns can tell after the wait whether
    // this tap may still lead to another page.
    const mayLeadOn = noteTap()
    // The client reports a failure.
    const document = await fetchDocument(tenantId, userId, id).catch(() => undefined)
    // A failed fetch arrives here as undefined. In either case the store and the page stay as they
    // are.
    if (!document || !mayLeadOn()) return
    // The store has to be filled before navigating: a form that finds an id in its state but no
    // matching document redirects straight back to the list.
    dispatch(personalDocuments.actions.setUserDocumentToEdit(document))
    await navigate(formPath, { state: { editUserDocumentId: id } })
  }

  return (
    <Column>
      <Button variant="outlined" size="large" onClick={() => void navigate(formPath)}>
        + {t('personal-documents.addNew')}
      </Button>
      <Loaded
        from={documents}
        placeholder={<StatusCardSkeleton lines={1} />}
        empty={
          <EmptyList
            title={t('personal-documents.noDocumentsYet')}
            Icon={<LottieAnimation document="documents" width={63} height={63} shouldAutoPlay />}
          />
        }
      >
        {(found) => (
          <div>
            {found.map((document) => (
              <RecordCard
                key={document.id}
                title={document.name}
                left={addedLine(t, document.createdAt)}
                onClick={() => void open(document)}
              >
                <AppTypography variant="body2">{t(`document-type.${document.type}`)}</AppTypography>
              </RecordCard>
            ))}
          </div>
        )}
      </Loaded>
    </Column>
  )
}
