import { AnalyticsCategory, trackEvent } from '#/api/analytics.ts'

export const FileOperation = { download: 'download', upload: 'upload', update: 'update', delete: 'delete' } as const
type FileOperation = (typeof FileOperation)[keyof typeof FileOperation]

/** Reports what kinds of files were handled: "pdf jpg upload". Their names stay on the phone. */
export const trackFileOperation = (operation: FileOperation, names: string | string[] = [], label?: string) => {
  const extensions = [names].flat().map((name) => name.split('.').at(-1))
  trackEvent(AnalyticsCategory.operation, [...extensions, operation].join(' '), label)
}
