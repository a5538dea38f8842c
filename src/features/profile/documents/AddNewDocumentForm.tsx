/*
 * Creates a personal document or changes a stored one with the same form, and hands the result to
 * `saveDocument`. It counts as a change only when the id in the router's state and the document
 * held in the store agree; `edited` carries that decision to the initial values, the attachments,
 * the delete button and the save. Files are chosen on another page, which gets what it needs to
 * lead back here through the router's state. Deleting a document needs no navigation of its own,
 * because the next render notices it and redirects to the list.
 */
import UploadFile from '@mui/icons-material/UploadFileOutlined'
import Box from '@mui/material/Box'
import { useTranslation } from 'react-i18next'
import { Navigate, useLocation, useNavigate } from 'react-router'
import { SourceButton } from '#/components/documents/SourceButton.tsx'
import { uploadFileRules } from '#/components/documents/uploadFileRules.ts'
import { waitingForm, type WithFiles } from '#/components/documents/waitingForm.ts'
import type { FormFieldDescription, FormRecord } from '#/components/forms/fieldDescription.ts'
import { FormPage } from '#/components/forms/FormPage.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLocators } from '#/components/pageLocators.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useIsDeleted } from '#/data/documents.ts'
import { DeleteDocumentButton } from '#/features/profile/documents/DeleteDocumentButton.tsx'
import { DocumentAttachments } from '#/features/profile/documents/DocumentAttachments.tsx'
import { type DocumentForm, saveDocument } from '#/features/profile/documents/saveDocument.ts'
import { getLongDateFormat, readDay } from '#/i18n/dates.ts'
import { UserDocumentType } from '#/lib/enumerations.ts'
import type { UserDocumentWithUrls } from '#/lib/records/user.ts'
import { personalDocuments } from '#/store/slices/personalDocuments.ts'
import { useAppSelector } from '#/store/store.ts'

/**
 * The document's own fields together with the files waiting for it; `save` takes the two apart
 * again, since `saveDocument` expects them separately.
 */
type FormValues = DocumentForm & WithFiles

/**
 * Null gives the blank form with type `other`. Missing parts become empty strings, so a stored
 * document without a number starts with ''. `saveDocument` then sends that number as undefined
 * unless the user's changes contain `number`, which keeps "never filled in" apart from "emptied".
 */
const valuesOf = (document: UserDocumentWithUrls | null): FormValues => ({
  type: document?.type ?? UserDocumentType.other,
  title: document?.name ?? '',
  number: document?.number ?? '',
  expiration: readDay(document?.expiration),
  comment: document?.comment ?? '',
})

/**
 * Each `name` has to match a key of `DocumentForm`, because `saveDocument` looks the same names up
 * in the user's changes. Type and title are required; a title or number may have 255 characters
 * but not 256.
 */
const fieldsOf = (t: (key: string) => string): FormFieldDescription[] => [
  {
    name: 'type',
    id: PageLocators.documentPage.aDocumentType,
    label: t('add-new.documentType'),
    isRequired: true,
    isSelect: true,
    selectOptions: uploadFileRules.personalDocumentTypes.map((type) => ({
      value: type,
      label: t(`document-type.${type}`),
    })),
    validationType: 'string',
    validations: [{ type: 'required' }],
  },
  {
    name: 'title',
    label: t('add-new.documentTitle'),
    isRequired: true,
    validationType: 'string',
    validations: [{ type: 'required' }, { type: 'max', params: [255] }],
  },
  {
    name: 'number',
    label: t('add-new.documentNumber'),
    validationType: 'string',
    validations: [{ type: 'max', params: [255] }],
  },
  {
    name: 'expiration',
    label: t('add-new.expiryDate'),
    inputType: 'date',
    datePickerOptions: { format: getLongDateFormat(), disablePast: true },
  },
  { name: 'comment', label: t('add-new.addComment'), isMultiline: true },
]

/** A new document, or a stored one to change. */
export function AddNewDocumentForm() {
  const { t } = useTranslation(['documents', 'common', 'validation'])
  const { state, key } = useLocation()
  // The state is null when the page is opened without one, as the list's button for a new document
  // does.
  const { editUserDocumentId } = (state ?? {}) as { editUserDocumentId?: string | null }
  const opened = useAppSelector(({ personalDocuments }) => personalDocuments.userDocumentToEdit)
  // The store may still hold a document from an earlier visit. If it holds "12" and the page is
  // opened without an id, undefined doesn't equal "12", so the form starts as a new document
  // instead of overwriting number 12.
  const edited = opened && opened.id === editUserDocumentId ? opened : null
  const navigate = useNavigate()
  const asUser = useAsUser()
  const isDeleted = useIsDeleted(edited)

  // A reload has emptied the store: what is typed now would become a new document.
  if (isDeleted || (editUserDocumentId && !edited)) return <Navigate to="/documents" replace />

  // The refill action is only created here, not dispatched; it travels with the waiting form. The
  // id goes along as well, because the upload screen returns it in its own state and without it
  // the comparison above would fail on the way back.
  const chooseFiles = () => {
    const refill = edited ? personalDocuments.actions.setUserDocumentToEdit(edited) : undefined
    const form = waitingForm(key, refill)
    return navigate('/documents/select-document', {
      state: { backPath: '/documents/add-new-document', editUserDocumentId: edited?.id ?? null, form },
    })
  }

  // `files` falls back to an empty list, which makes `saveDocument` create a document without
  // files. The changes are read at the moment of saving, so they cover all that was typed up to
  // then.
  const save = async ({ files = [], ...values }: FormValues, form: FormRecord<FormValues>) => {
    await asUser((tenantId, userId) => saveDocument({ tenantId, userId }, values, edited, files, form.changes()))
  }

  return (
    <FormPage<FormValues>
      className="feature feature-add-new-document"
      header={imageHeader('add-new-document', {
        screenName: edited?.type ?? 'add-new-document',
        backPath: '/documents',
      })}
      above={
        <>
          <SourceButton endIcon={<UploadFile />} onClick={() => void chooseFiles()}>
            {t('uploadDocument')}
          </SourceButton>
          <DocumentAttachments edited={edited} />
          <Box sx={{ display: 'flex', alignItems: 'center', justifyContent: 'space-between', gap: '1rem' }}>
            <AppTypography variant="body2" sx={{ color: 'error.dark' }}>
              {t('add-new.mandatory')}
            </AppTypography>
            {edited && <DeleteDocumentButton document={edited} />}
          </Box>
        </>
      }
      recordKey={edited ? `document ${edited.id}` : undefined}
      sparesStored={Boolean(edited)}
      fields={fieldsOf(t)}
      initialValues={valuesOf(edited)}
      isDirty={false}
      submitButton={{ buttonText: t('common:save') }}
      save={save}
      result={{
        title: t('uploading'),
        successText: t('documentUploaded'),
        errorText: t('somethingWentWrong'),
        next: { path: '/documents' },
      }}
    />
  )
}
