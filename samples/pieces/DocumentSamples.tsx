import PhotoCamera from '@mui/icons-material/PhotoCameraOutlined'
import Box from '@mui/material/Box'
import { type ReactNode, useState } from 'react'
import { AttachedFiles } from '#/components/documents/AttachedFiles.tsx'
import { CameraCapture } from '#/components/documents/CameraCapture.tsx'
import { SelectFileButton } from '#/components/documents/SelectFileButton.tsx'
import { SourceButton } from '#/components/documents/SourceButton.tsx'
import { PendingDocuments } from '#/store/pendingDocuments.ts'
import { Sample } from './Sample.tsx'

PendingDocuments.addDocuments([new File(['A sample'], 'licence.txt')])

/** Ways to a file, and the files that were chosen. */
export function DocumentSamples({ show }: { show: (screen?: ReactNode) => void }) {
  const [additions, setAdditions] = useState(0)
  const add = (files: File[]) => {
    PendingDocuments.addDocuments(files)
    setAdditions(additions + 1)
  }
  const takePhoto = () => show(<CameraCapture onPhotoTaken={() => show()} onClose={() => show()} />)
  return (
    <Sample title="Files">
      <Box sx={{ display: 'grid', gap: '0.75rem' }}>
        <SelectFileButton onSelected={add} />
        <SourceButton endIcon={<PhotoCamera />} onClick={takePhoto}>
          Take a photo
        </SourceButton>
        <AttachedFiles key={additions} />
      </Box>
    </Sample>
  )
}
