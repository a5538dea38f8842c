import { registerPlugin } from '@capacitor/core'
import type { FileOpenerPlugin } from '@capacitor-community/file-opener'
import type { Directory, FilesystemPlugin } from '@capacitor/filesystem'
import { DevicePlatform } from '#/lib/enumerations.ts'
import { getDevicePlatform, isPhone } from '#/phone/platform.ts'

const filesystem = registerPlugin<FilesystemPlugin>('Filesystem')
const opener = registerPlugin<FileOpenerPlugin>('FileOpener')

/** Where other apps may read what this one has written. */
const sharedFolder = () => (getDevicePlatform() === DevicePlatform.android ? 'EXTERNAL' : 'DOCUMENTS') as Directory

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

/** Keeps a file on the phone and shows it in the app that reads its kind; a browser downloads it. */
export const saveAndOpenFile = async (data: Blob, name: string) => {
  // A document's name comes from whoever has sent it: as a path it could write over other files.
  const fileName = name.split(/[/\\]/).at(-1) || 'document'
  if (!isPhone) return download(data, fileName)
  const [, content = ''] = (await toDataUrl(data)).split(',')
  const file = { path: fileName, data: content, directory: sharedFolder(), recursive: true }
  const { uri } = await filesystem.writeFile(file)
  await opener.open({ filePath: uri })
}
