/*
 * Shows the file controls working together on local state. Added files go to the end of the list,
 * and a row's remove action only marks its file; the dialog then decides whether it goes.
 */
import PhotoCamera from '@mui/icons-material/PhotoCameraOutlined'
import Box from '@mui/material/Box'
import { type ReactNode, useState } from 'react'
import { Sample } from '#/app/samples/Sample.tsx'
import { CameraCapture } from '#/components/documents/CameraCapture.tsx'
import { DeleteAttachmentDialog } from '#/components/documents/DeleteAttachmentDialog.tsx'
import { PendingFileRow } from '#/components/documents/fileRows.tsx'
import { SelectFileButton } from '#/components/documents/SelectFileButton.tsx'
import { SourceButton } from '#/components/documents/SourceButton.tsx'

/** Ways to a file, and the files that were chosen. */
export function DocumentSamples({ show }: { show: (screen?: ReactNode) => void }) {
  const [files, setFiles] = useState([new File(['A sample'], 'licence.txt')])
  // Doubles as the dialog's switch: a file opens it, undefined closes it.
  const [chosen, choose] = useState<File>()
  // Replaces the samples with the camera. Either outcome calls show without a screen, and the
  // photo does not join the list.
  const takePhoto = () => show(<CameraCapture onPhotoTaken={() => show()} onClose={() => show()} />)
  const remove = () => {
    // Compares the File objects themselves, so another file with equal content stays.
    setFiles(files.filter((file) => file !== chosen))
    choose(undefined)
  }
  return (
    <Sample title="Files">
      <Box sx={{ display: 'grid', gap: '0.75rem' }}>
        <SelectFileButton onSelected={(added) => setFiles([...files, ...added])} />
        <SourceButton endIcon={<PhotoCamera />} onClick={takePhoto}>
          Take a photo
        </SourceButton>
        {files.map((file) => (
          <PendingFileRow key={file.name} file={file} setFileToRemove={choose} />
        ))}
      </Box>
      <DeleteAttachmentDialog showDialog={Boolean(chosen)} onClose={() => choose(undefined)} onDelete={remove} />
    </Sample>
  )
}
