/*
 * Shows a button that passes its click on to a file input for JPEG and PNG pictures, and hands the
 * first selected file to the caller.
 */
import PhotoLibrary from '@mui/icons-material/PhotoLibraryOutlined'
import { useRef } from 'react'
import { FileInput } from '#/components/documents/FileInput.tsx'
import { SourceButton } from '#/components/documents/SourceButton.tsx'

/** Lets the user choose one of the phone's pictures. */
export function ChoosePictureButton({ text, onPicture }: { text: string; onPicture: (picture: File) => void }) {
  // Null until the input is mounted, hence the optional call on click.
  const input = useRef<HTMLInputElement>(null)
  return (
    <>
      <SourceButton endIcon={<PhotoLibrary />} onClick={() => input.current?.click()}>
        {text}
      </SourceButton>
      <FileInput input={input} accept={['image/jpeg', 'image/png']} onSelected={([picture]) => onPicture(picture!)} />
    </>
  )
}
