import UploadFile from '@mui/icons-material/UploadFileOutlined'
import Grid from '@mui/material/Grid'
import { useTranslation } from 'react-i18next'
import { shallowEqual } from 'react-redux'
import { useLocation, useNavigate } from 'react-router'
import { AttachedFiles } from '#/components/documents/AttachedFiles.tsx'
import { SourceButton } from '#/components/documents/SourceButton.tsx'
import { waitingForm } from '#/components/documents/waitingForm.ts'
import { attachmentExtensions } from '#/features/work/absences/attachmentUpload.ts'
import type { AbsenceValues } from '#/lib/records/absence.ts'
import { absence as slice } from '#/store/slices/absence.ts'
import { store, useAppDispatch, useAppSelector } from '#/store/store.ts'

/** The files of a request, where the tenant takes some. A stored one goes with the next save. */
export function Attachments({ groups = [] }: { groups?: AbsenceValues['eventRequestAttachments'] }) {
  const { t } = useTranslation('event-requests')
  const navigate = useNavigate()
  const { pathname } = useLocation()
  const dispatch = useAppDispatch()
  const extensions = useAppSelector(attachmentExtensions, shallowEqual)
  if (!extensions.length) return null

  const chooseFiles = () => {
    const { draft, draftVisit, documentUrlsToDelete, userDocumentToEdit } = store.getState().absence
    const form = waitingForm(pathname, slice.actions.refill({ draft, draftVisit, documentUrlsToDelete }))
    const state = { backPath: pathname, editUserDocumentId: userDocumentToEdit?.id ?? null, form }
    return navigate('/event-requests/documents/select-document', { state })
  }
  return (
    <Grid size={12}>
      <SourceButton endIcon={<UploadFile />} onClick={() => void chooseFiles()}>
        {t('addDocument')}
      </SourceButton>
      <AttachedFiles
        stored={groups.flatMap(({ attachment }) => attachment.urls)}
        onRemoveStored={(file) => void dispatch(slice.actions.addUrlToDelete(file))}
      />
    </Grid>
  )
}
