import { registerPlugin } from '@capacitor/core'
import type { FileOpenerPlugin } from '@capacitor-community/file-opener'
import type { Directory, FilesystemPlugin } from '@capacitor/filesystem'
import { isPhone } from '#/phone/platform.ts'

const filesystem = registerPlugin<FilesystemPlugin>('Filesystem')
const opener = registerPlugin<FileOpenerPlugin>('FileOpener')

/** Other apps read nothing here but what is being opened in them. */
const openedFiles = { path: 'opened', directory: 'CACHE' as Directory, recursive: true }

export const toDataUrl = (data: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(reader.result as string)
    reader.onerror = () => reject(reader.error ?? new Error('The data can’t be read'))
    reader.readAsDataURL(data)
  })

const download = (data: Blob, name: string) => {
  const href = URL.createObjectURL(data)
  Object.assign(document.createElement('a'), { href, download: name }).click()
  // The browser reads the address only after the click.
  setTimeout(() => URL.revokeObjectURL(href), 60_000)
}

/** Shows a file in the app that reads its kind; the phone keeps it until its user leaves. A browser downloads it. */
export const saveAndOpenFile = async (data: Blob, name: string) => {
  // A document's name comes from whoever has sent it: as a path it could write over other files.
  const fileName = name.split(/[/\\]/).at(-1) || 'document'
  if (!isPhone) return download(data, fileName)
  const [, content = ''] = (await toDataUrl(data)).split(',')
  const path = `${openedFiles.path}/${fileName}`
  const { uri } = await filesystem.writeFile({ ...openedFiles, path, data: content })
  await opener.open({ filePath: uri })
}

export const removeOpenedFiles = async () => {
  // The phone refuses where nothing has been opened.
  if (isPhone) await filesystem.rmdir(openedFiles).catch(() => undefined)
}
