/*
 * Sets up the upload screen for files that go with an absence request. The tenant's feature
 * configuration decides which kinds of file it takes, and a finished upload leads back to the page
 * that opened it.
 */
import { toForm } from '#/components/documents/deliveries.ts'
import { uploadScreen } from '#/components/documents/UploadDocumentScreen.tsx'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import type { AllowedDocumentExtensionConfig } from '#/lib/records/workConfig.ts'
import { findFeatureConfig } from '#/store/featureConfig.ts'
import type { RootState } from '#/store/store.ts'

/** The kinds of files that the tenant takes with a request: ".pdf", … */
export const attachmentExtensions = ({ featureConfiguration }: RootState) => {
  const feature = findFeatureConfig(FeatureName.AllowedDocumentExtension, featureConfiguration.featureConfigs)
  // Without the feature, or without its config, the empty object lets the lookup below end in an
  // empty list.
  const { documentFileTypes } = (feature?.config ?? {}) as AllowedDocumentExtensionConfig
  return documentFileTypes?.eventRequestDocuments?.map((extension) => `.${extension}`) ?? []
}

export const AttachmentUploadScreen = uploadScreen({
  extensions: attachmentExtensions,
  withoutSources: ['showDropbox', 'showGoogleDrive', 'showOneDrive'],
  deliver: toForm(),
  whenDone: ({ backPath }) => ({ path: backPath }),
  home: '/event-requests',
})
