import UploadFile from '@mui/icons-material/UploadFileOutlined'
import Box from '@mui/material/Box'
import type { Dayjs } from 'dayjs'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Navigate, useLocation, useNavigate } from 'react-router'
import { SourceButton } from '#/components/documents/SourceButton.tsx'
import { uploadFileRules } from '#/components/documents/uploadFileRules.ts'
import { waitingForm } from '#/components/documents/waitingForm.ts'
import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import { FormPage } from '#/components/forms/FormPage.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLocators } from '#/components/pageLocators.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useIsDeleted } from '#/data/documents.ts'
import { DeleteDocumentButton } from '#/features/profile/documents/DeleteDocumentButton.tsx'
import { DocumentAttachments } from '#/features/profile/documents/DocumentAttachments.tsx'
import { saveDocument } from '#/features/profile/documents/saveDocument.ts'
import { startDocument } from '#/features/profile/documents/startDocument.ts'
import { getLongDateFormat, readDay } from '#/i18n/dates.ts'
import { PendingDocuments } from '#/store/pendingDocuments.ts'
import { type DocumentForm, personalDocuments } from '#/store/slices/personalDocuments.ts'
import { store, useAppDispatch, useAppSelector } from '#/store/store.ts'

type FormValues = Omit<DocumentForm, 'expiration'> & { expiration: Dayjs | null }

const toStored = ({ expiration, ...others }: FormValues): DocumentForm => ({
  ...others,
  expiration: expiration?.format('YYYY-MM-DD') ?? null,
})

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

const ownPath = '/documents/add-new-document'

/** A new document, or a stored one to change. Its values live in the store, so that they outlive the ways to its files. */
export function AddNewDocumentForm() {
  const { t } = useTranslation(['documents', 'common', 'validation'])
  const form = useAppSelector((state) => state.personalDocuments)
  const { userDocumentToEdit: edited, ...stored } = form
  const [initialValues] = useState<FormValues>({ ...stored, expiration: readDay(stored.expiration) })
  const dispatch = useAppDispatch()
  const navigate = useNavigate()
  const asUser = useAsUser()
  const isShown = useIsShown()
  const { editUserDocumentId } = (useLocation().state ?? {}) as { editUserDocumentId?: string | null }

  const isDeleted = useIsDeleted(edited)

  // A reload has emptied the store: what is typed now would become a new document.
  if (isDeleted || (editUserDocumentId && !edited)) return <Navigate to="/documents" replace />

  const chooseFiles = () =>
    navigate('/documents/select-document', {
      state: {
        backPath: ownPath,
        editUserDocumentId: edited?.id ?? null,
        form: waitingForm(ownPath, personalDocuments.actions.refill(form)),
      },
    })

  const save = async (values: FormValues) => {
    const files = PendingDocuments.getDocuments(ownPath)
    await asUser((tenantId, userId) => saveDocument({ tenantId, userId }, toStored(values), edited, files))
    if (edited || isShown.current || store.getState().personalDocuments !== form) return
    // Whoever has left and returns finds nothing to send once more.
    PendingDocuments.clearDocuments(ownPath)
    dispatch(personalDocuments.actions.wipeOut())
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
      fields={fieldsOf(t)}
      initialValues={initialValues}
      onStateUpdate={({ values }) => dispatch(personalDocuments.actions.saveState(toStored(values)))}
      isDirty={false}
      submitButton={{ buttonText: t('common:save') }}
      save={save}
      result={{
        title: t('uploading'),
        successText: t('documentUploaded'),
        errorText: t('somethingWentWrong'),
        // A user who has left before the end may be at another document by now.
        onSuccess: () => isShown.current && startDocument(),
        next: { path: '/documents' },
      }}
    />
  )
}
