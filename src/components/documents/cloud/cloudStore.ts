import type { ComponentType, ReactNode } from 'react'
import { sendHttp } from '#/phone/http.ts'

/** A file that the user has chosen in a store, where it still lies. */
export interface CloudFile {
  name: string
  /** In bytes. What a store tells of it can be checked before the download. */
  size?: number
  address: string
  token?: string
}

interface PickRequest {
  extensions: string[]
  mediaTypes: string[]
  /** To be called as soon as the store's window, or its sign-in, is open. */
  onOpen: () => void
  /** Lays a panel over the page, for a store that brings no window of its own. It goes when the choice is made. */
  draw: (panel: ReactNode) => void
}

export interface CloudStore {
  label: string
  Icon: ComponentType
  className: string
  /** Fetches what the store's window needs, so that a tap opens it at once: later, browsers block it. */
  prepare?: () => Promise<unknown>
  /** Lets the user choose; nothing comes back when they change their mind. */
  pick: (request: PickRequest) => Promise<CloudFile[]>
}

const downloadFile = async ({ name, address, token }: CloudFile) => {
  const headers: Record<string, string> = token ? { Authorization: `Bearer ${token}` } : {}
  const { data } = await sendHttp(address, { method: 'GET', headers, responseType: 'arraybuffer' })
  return new File([data as ArrayBuffer], name)
}

/** Fails as a whole when one of them is refused: the refusal would be kept as if it were the file. */
export const downloadFiles = (files: CloudFile[]) => Promise.all(files.map(downloadFile))
