/*
 * Runs an upload from the choice of a source to the delivery. Files from the phone or a store pass
 * the check of size and type, then go through handOver to the row's deliver, while the result
 * screen follows the promise. The row supplies what differs between uses: the accepted extensions,
 * the delivery and where to go afterwards. Refusals and files lost from a waiting form share one
 * dialog.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { shallowEqual } from 'react-redux'
import { useLocation, useNavigate, useParams } from 'react-router'
import { ConfirmDialog } from '#/components/dialogs/ConfirmDialog.tsx'
import { CameraCapture } from '#/components/documents/CameraCapture.tsx'
import { type CloudFile, downloadFiles } from '#/components/documents/cloud/cloudStore.ts'
import { FileSources } from '#/components/documents/FileSources.tsx'
import {
  type FileFacts,
  fileErrorDialogText,
  uploadFileRules,
  validateFile,
} from '#/components/documents/uploadFileRules.ts'
import type { UploadRow, UploadState } from '#/components/documents/uploadRow.ts'
import { useWaitingForm } from '#/components/documents/waitingForm.ts'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useInnerView } from '#/components/hooks/useInnerView.ts'
import { Column } from '#/components/page/Column.tsx'
import { closableHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'
import { useResultScreen } from '#/components/results/useResultScreen.tsx'
import { store, useAppSelector } from '#/store/store.ts'

const { allowedFileExtensions, maxUploadSizeMb } = uploadFileRules

/** Takes files from wherever the user has them, and hands them to the row's owner. */
function UploadDocumentScreen<State extends UploadState>({ row }: { row: UploadRow<State> }) {
  const { t } = useTranslation(['documents', 'common'])
  const params = useParams()
  const given = useLocation().state as State | null
  // Without a state in the location, given is null and the spread adds nothing; backPath then
  // falls back to the row's home, so that close has a path to go to.
  const state = { ...given, backPath: given?.backPath ?? row.home } as State
  const navigate = useNavigate()
  const asUser = useAsUser()
  const { start, show } = useResultScreen()
  // A row may build a new array on each call. Compared entry by entry, an equal list causes no new
  // render.
  const extensions = useAppSelector((root) => row.extensions?.(root) ?? allowedFileExtensions, shallowEqual)
  const camera = useInnerView<true>()
  const [refusal, setRefusal] = useState({ isShown: false, title: '', text: '' })
  useWaitingForm(() => setRefusal({ isShown: true, title: 'lostFiles.title', text: 'lostFiles.text' }))

  const limits = { sizeLimitInMb: maxUploadSizeMb, supportedFormats: extensions.join(', ') }

  const close = () => {
    // Where the row has no whenClosed, or it returns nothing, the way leads to backPath without a
    // state. Replacing the entry keeps the browser's back button from returning to this screen.
    const { path, state: next } = row.whenClosed?.(state) ?? { path: state.backPath }
    void navigate(path, { state: next, replace: true })
  }

  /** The files go together: one wrong file stops them all. */
  const passes = (files: FileFacts[]) => {
    // The first error in the order of the files is the one shown: if the first has a wrong type
    // and the second is too large, the user reads about the type.
    const error = files.map((file) => validateFile(file, maxUploadSizeMb, extensions)).find(Boolean)
    if (error) setRefusal({ isShown: true, ...fileErrorDialogText(error) })
    return !error
  }

  // The throw makes the delivery in handOver fail before row.deliver is reached; by then passes
  // has already filled the dialog with the reason.
  const download = async (files: CloudFile[]) => {
    const found = await downloadFiles(files)
    // The store doesn't tell all beforehand.
    if (!passes(found)) throw new Error('A file is refused')
    return found
  }

  // Accepts a promise as well, so that the result screen can start while files from a store are
  // still being downloaded.
  const handOver = (files: File[] | Promise<File[]>) => {
    const delivery = asUser(async (tenantId, userId) => {
      const found = await files
      // A cloud store can answer so late that somebody else has signed in.
      if (store.getState().auth.userId !== userId) throw new Error('The user has left')
      await row.deliver(found, { tenantId, userId, state, params })
    })
    start(delivery, {
      title: t('uploading'),
      successText: t('documentUploaded'),
      errorText: t('somethingWentWrong'),
      successTimeout: row.successTimeout,
      next: row.whenDone(state),
    })
  }

  // Takes the place of the page instead of lying over it. It has to stay below the hooks, which
  // React needs in the same order on every render.
  if (camera.content) {
    return (
      <CameraCapture
        filename={row.photoName}
        onClose={camera.close}
        onPhotoTaken={(photo) => {
          // As long as the camera has content, the return below isn't reached and the progress of
          // the upload would stay hidden. The photo skips passes; CameraView has already given the
          // size limit to takePicture.
          camera.close()
          handOver([photo])
        }}
      />
    )
  }

  return show(
    <PageLayout
      className="feature feature-documents"
      header={closableHeader('upload-document', { ...row.header, closeClickHandler: close })}
    >
      <Column>
        <ShadedBox title={row.heading && t(row.heading)} text={t('allowedSizeAndFormat', limits)} />
        <FileSources
          {...row}
          extensions={extensions}
          onFiles={(files) => passes(files) && handOver(files)}
          onCloudFiles={(files) => passes(files) && handOver(download(files))}
          onCamera={() => camera.open(true)}
        />
      </Column>
      <ConfirmDialog
        open={refusal.isShown}
        title={refusal.title && t(refusal.title)}
        content={refusal.text && t(refusal.text, { ...limits, lost: state.form?.files.join(', ') })}
        yesButtonText={t('common:ok')}
        onYesClick={() => setRefusal({ ...refusal, isShown: false })}
        onClose={() => setRefusal({ ...refusal, isShown: false })}
      />
    </PageLayout>,
  )
}

/** Makes the screen of a row. */
export const uploadScreen = <State extends UploadState>(row: UploadRow<State>) =>
  function UploadScreen() {
    // Each call of uploadScreen makes a new component type, so a call during a render would mount
    // the screen afresh and lose its state.
    return <UploadDocumentScreen row={row} />
  }
