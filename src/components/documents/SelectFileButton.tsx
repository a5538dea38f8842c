import UploadFile from '@mui/icons-material/UploadFileOutlined'
import { useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { FileInput } from '#/components/documents/FileInput.tsx'
import { photoName } from '#/components/documents/photoName.ts'
import { SourceButton } from '#/components/documents/SourceButton.tsx'
import { PageLocators } from '#/components/pageLocators.ts'

interface SelectFileButtonProps {
  /** The only ones that the phone offers. */
  allowedMimeTypes?: string[]
  onSelected: (files: File[]) => void
}

/** An iPhone gives this name to each photo taken from its chooser: the back of a card would replace the front. */
const withOwnName = (file: File) =>
  /^image\.jpe?g$/i.test(file.name)
    ? new File([file], photoName(), { type: file.type, lastModified: file.lastModified })
    : file

/** Opens the phone's own chooser of photos and files. */
export function SelectFileButton({ allowedMimeTypes, onSelected }: SelectFileButtonProps) {
  const { t } = useTranslation('documents')
  const input = useRef<HTMLInputElement>(null)
  return (
    <>
      <SourceButton
        id={PageLocators.addResumeFromJobPageLocators.aSelectFileButton}
        endIcon={<UploadFile />}
        onClick={() => input.current?.click()}
      >
        {t('selectFile')}
      </SourceButton>
      <FileInput input={input} accept={allowedMimeTypes} onSelected={(files) => onSelected(files.map(withOwnName))} />
    </>
  )
}
