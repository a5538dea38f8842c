/*
 * Draws a button for each source of files that is offered here: the phone's chooser, the camera
 * and the outside stores. One test, isOffered, decides for all of them, from the row's exclusions
 * and the tenant's configuration. What the user chooses goes straight to the owner's callbacks;
 * size and type are not checked here, so the owner has to do that.
 */
import PhotoCamera from '@mui/icons-material/PhotoCameraOutlined'
import { Suspense } from 'react'
import { useTranslation } from 'react-i18next'
import type { CloudFile, CloudStore } from '#/components/documents/cloud/cloudStore.ts'
import { CloudButton, type CloudButtonProps } from '#/components/documents/CloudButton.tsx'
import { SelectFileButton } from '#/components/documents/SelectFileButton.tsx'
import { SourceButton } from '#/components/documents/SourceButton.tsx'
import { mimeTypesForExtensions } from '#/components/documents/uploadFileRules.ts'
import type { UploadRow } from '#/components/documents/uploadRow.ts'
import { lazyScreen } from '#/components/lazyScreen.ts'
import type { FileSource } from '#/lib/records/featureConfig.ts'
import { isOnHere, isPhone } from '#/phone/platform.ts'
import { useAppSelector } from '#/store/store.ts'

/** A store's code is fetched only where the tenant offers it. */
const cloudButton = (load: () => Promise<{ store: CloudStore }>) =>
  lazyScreen<CloudButtonProps>(async () => {
    // The store is bound in here, so that all the store buttons take the same props and can be
    // drawn in one loop.
    const { store } = await load()
    return { default: (props) => <CloudButton {...props} store={store} /> }
  })

/**
 * The keys double as names of sources in the tenant's configuration. The loop below casts them to
 * FileSource, so the compiler won't notice a misspelt one. The components are made once, outside
 * the render, because new ones on each render would be mounted afresh and lose their state.
 */
const cloudButtons = {
  showDropbox: cloudButton(() => import('#/components/documents/cloud/dropbox.ts')),
  showOneDrive: cloudButton(() => import('#/components/documents/cloud/oneDrive.tsx')),
  showGoogleDrive: cloudButton(() => import('#/components/documents/cloud/googleDrive.ts')),
}

interface FileSourcesProps extends Pick<UploadRow, 'limitsChooser' | 'withoutSources' | 'selectFileId'> {
  extensions: string[]
  onFiles: (files: File[]) => void
  onCloudFiles: (files: CloudFile[]) => void
  onCamera: () => void
}

/** The ways to a file that the tenant offers on this platform. */
export function FileSources(props: FileSourcesProps) {
  const { extensions, limitsChooser, withoutSources, selectFileId, onFiles, onCloudFiles, onCamera } = props
  const { t } = useTranslation('documents')
  const config = useAppSelector((state) => state.featureConfiguration.uploadDocument)
  // Both conditions must hold: with withoutSources of ['showTakePhoto'] the camera's button is
  // gone even where the tenant offers it.
  const isOffered = (source: FileSource) => !withoutSources?.includes(source) && isOnHere(config?.[source])
  // The outside stores get these types in any case, the phone's chooser only with limitsChooser;
  // without it, the chooser is given no restriction.
  const mediaTypes = mimeTypesForExtensions(extensions)
  return (
    <>
      {isOffered('showSelectFile') && (
        <div id={selectFileId}>
          <SelectFileButton allowedMimeTypes={limitsChooser ? mediaTypes : undefined} onSelected={onFiles} />
        </div>
      )}
      {isOffered('showTakePhoto') && (
        <SourceButton endIcon={<PhotoCamera />} onClick={onCamera}>
          {t('takePhoto')}
        </SourceButton>
      )}
      {/* A phone's app has no second window for their sign-in; its own chooser lists them. */}
      {!isPhone && (
        <Suspense>
          {Object.entries(cloudButtons).map(
            ([source, Button]) =>
              isOffered(source as FileSource) && (
                <Button key={source} extensions={extensions} mediaTypes={mediaTypes} onSelected={onCloudFiles} />
              ),
          )}
        </Suspense>
      )}
    </>
  )
}
