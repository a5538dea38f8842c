import { AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { trackDeviceFileError } from '#/api/reports/errorReporting.ts'
import { saveAndOpenFile } from '#/phone/files.ts'

export const FileOperation = { download: 'download', upload: 'upload', update: 'update', delete: 'delete' } as const
type FileOperation = (typeof FileOperation)[keyof typeof FileOperation]

/** Reports what kinds of files were handled: "pdf jpg upload". Their names stay on the phone. */
export const trackFileOperation = (operation: FileOperation, names: string | string[] = [], label?: string) => {
  const extensions = [names].flat().map((name) => name.split('.').at(-1))
  trackEvent(AnalyticsCategory.operation, [...extensions, operation].join(' '), label)
}

/** Shows a file that the backend has sent. A phone that can't keep or show it reports that; nothing else happens. */
export const openFile = async (data: Blob, name: string) => {
  try {
    await saveAndOpenFile(data, name)
  } catch (error) {
    console.error('Opening the file failed', error)
    // The message can name the file.
    const { code = '' } = error as { code?: string }
    trackDeviceFileError(Number(code) || 0, code)
  }
}
