/*
 * Offers a button for adding files to a request and lists those already attached. Files are chosen
 * on another page, which learns through the router state where to return and which form is
 * waiting. Removing a stored file changes the form's value alone, so the backend hears of it with
 * the next save.
 */
import UploadFile from '@mui/icons-material/UploadFileOutlined'
import Grid from '@mui/material/Grid'
import { useTranslation } from 'react-i18next'
import { shallowEqual } from 'react-redux'
import { useLocation, useNavigate } from 'react-router'
import { AttachedFiles } from '#/components/documents/AttachedFiles.tsx'
import { SourceButton } from '#/components/documents/SourceButton.tsx'
import { waitingForm } from '#/components/documents/waitingForm.ts'
import { useVisitForm } from '#/components/forms/visitForm.ts'
import { filesOf } from '#/data/absences.ts'
import { withoutFiles } from '#/features/work/absences/absenceRequest.ts'
import { attachmentExtensions } from '#/features/work/absences/attachmentUpload.ts'
import type { AbsenceValues } from '#/lib/records/absence.ts'
import { useAppSelector } from '#/store/store.ts'

/** The files of a request, where the tenant takes some. A stored one goes with the next save. */
export function Attachments({ groups }: { groups?: AbsenceValues['eventRequestAttachments'] }) {
  const { t } = useTranslation('event-requests')
  const navigate = useNavigate()
  const { pathname, key } = useLocation()
  const { engine } = useVisitForm()
  // Compared item by item, so a new array with the same extensions causes no further render.
  const extensions = useAppSelector(attachmentExtensions, shallowEqual)
  // This return has to stay below the hooks, which React needs in the same order on each render.
  if (!extensions.length) return null

  const chooseFiles = () =>
    navigate('/event-requests/documents/select-document', { state: { backPath: pathname, form: waitingForm(key) } })
  return (
    <Grid size={12}>
      <SourceButton endIcon={<UploadFile />} onClick={() => void chooseFiles()}>
        {t('addDocument')}
      </SourceButton>
      <AttachedFiles
        stored={filesOf(groups)}
        onRemoveStored={(file) => engine.setFieldValue('eventRequestAttachments', withoutFiles(groups, [file]))}
      />
    </Grid>
  )
}
