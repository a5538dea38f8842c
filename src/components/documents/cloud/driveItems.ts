import { path } from '#/api/path.ts'
import type { CloudFile } from '#/components/documents/cloud/cloudStore.ts'
import { sendHttp } from '#/phone/http.ts'

export interface DriveItem {
  id: string
  name: string
  size: number
  folder?: object
  /** Of a file's content, for a short time and without the token. */
  '@microsoft.graph.downloadUrl': string
}

interface ItemPage {
  value: DriveItem[]
  '@odata.nextLink'?: string
}

const drive = 'https://graph.microsoft.com/v1.0/drive'

const readPage = async (address: string, token: string): Promise<DriveItem[]> => {
  const headers = { Authorization: `Bearer ${token}` }
  const { data } = await sendHttp(address, { method: 'GET', headers })
  const { value, '@odata.nextLink': next } = JSON.parse(data as string) as ItemPage
  return next ? [...value, ...(await readPage(next, token))] : value
}

/** What lies in a folder of the user's drive, or at its top. */
export const readFolder = (token: string, folder?: DriveItem) =>
  readPage(folder ? `${drive}/${path`items/${folder.id}/children`}` : `${drive}/root/children`, token)

export const toCloudFile = ({ name, size, '@microsoft.graph.downloadUrl': address }: DriveItem): CloudFile => ({
  name,
  size,
  address,
})
