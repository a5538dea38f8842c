/*
 * Offers a file picker and a camera above the list of attached files. Chosen files go into the
 * 'files' field of the visit form, so a form context has to surround this sample. The camera is
 * handed to the parent through show, and calling show with nothing ends it.
 */
import PhotoCamera from '@mui/icons-material/PhotoCameraOutlined'
import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { AttachedFiles } from '#/components/documents/AttachedFiles.tsx'
import { CameraCapture } from '#/components/documents/CameraCapture.tsx'
import { SelectFileButton } from '#/components/documents/SelectFileButton.tsx'
import { SourceButton } from '#/components/documents/SourceButton.tsx'
import { useVisitForm } from '#/components/forms/visitForm.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { Sample } from './Sample.tsx'

const first = new File(['A sample'], 'licence.txt')

/** Ways to a file, and the files that were chosen. */
export function DocumentSamples({ show }: { show: (screen?: ReactNode) => void }) {
  const { engine } = useVisitForm()
  // Writes the array as the field's whole value, so earlier files stay only if they are in it.
  const add = (files: File[]) => engine.setFieldValue('files', files)
  // Starts the list with one file to look at.
  useOnce(() => add([first]))
  const takePhoto = () => show(<CameraCapture onPhotoTaken={() => show()} onClose={() => show()} />)
  return (
    <Sample title="Files">
      <Box sx={{ display: 'grid', gap: '0.75rem' }}>
        <SelectFileButton onSelected={add} />
        <SourceButton endIcon={<PhotoCamera />} onClick={takePhoto}>
          Take a photo
        </SourceButton>
        <AttachedFiles />
      </Box>
    </Sample>
  )
}
