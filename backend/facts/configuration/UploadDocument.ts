/*
 * Sets which CV files can be uploaded and from which sources, adding three cloud services for
 * tenant 101 and excluding cover letters for 117.
 */
import type { UploadDocumentConfig } from '#/lib/records/featureConfig.ts'
import type { ConfigurationEntry } from './entry.ts'

/**
 * One object shared by all sources; give a source its own to restrict a platform.
 */
const everywhere = { android: true, iOS: true, web: true }

export const uploadDocument: ConfigurationEntry = {
  feature: 'UploadDocument',
  config: {
    allowedCvExtensions: ['.pdf', '.doc', '.docx', '.odt'],
    showSelectFile: everywhere,
    showTakePhoto: everywhere,
  } satisfies UploadDocumentConfig,
  tenants: {
    101: { config: { showDropbox: everywhere, showOneDrive: everywhere, showGoogleDrive: everywhere } },
    117: { config: { unsupportedTypes: ['coverLetter'] } },
  },
}
