/*
 * Gets a read-only token from Google's sign-in and shows Google's picker with it. Picking first
 * makes sure that both scripts are there, then takes the token, held or newly granted, and turns
 * the picked documents into addresses that need that token for their download. A user who closes
 * the sign-in or cancels the picker ends up with an empty list; other errors reject.
 */
import type { CloudFile, CloudStore } from '#/components/documents/cloud/cloudStore.ts'
import { loadScript } from '#/components/loadScript.ts'
import { GoogleDriveIcon } from '#/components/documents/cloud/storeIcons.tsx'
import { type Grant, keepToken } from '#/components/documents/cloud/tokenKeeper.ts'
import { path } from '#/api/path.ts'
import { Environment } from '#/lib/environment.ts'

interface View {
  setMimeTypes: (types: string) => View
}

interface Builder {
  addView: (view: View) => Builder
  setOAuthToken: (token: string) => Builder
  setDeveloperKey: (key: string) => Builder
  setCallback: (callback: (event: { action: string; docs?: { id: string; name: string }[] }) => void) => Builder
  build: () => { setVisible: (isVisible: boolean) => void }
}

interface SignIn {
  client_id: string
  scope: string
  callback: (reply: { access_token?: string; expires_in?: string | number }) => void
  error_callback: (error: { type: string }) => void
}

declare global {
  interface Window {
    gapi?: { load: (name: string, options: { callback: () => void; onerror: () => void }) => void }
    google?: {
      accounts?: {
        oauth2: { initTokenClient: (options: SignIn) => { requestAccessToken: (options: { prompt: string }) => void } }
      }
      picker?: { PickerBuilder: new () => Builder; View: new (id: string) => View; ViewId: { DOCS: string } }
    }
  }
}

/**
 * Goes into the picker's filter next to the wanted media types, so that folders pass it as well.
 */
const folder = 'application/vnd.google-apps.folder'
const scope = 'https://www.googleapis.com/auth/drive.readonly'

const loadPicker = async () => {
  if (!window.gapi) await loadScript('https://apis.google.com/js/api.js')
  // The promise's resolve and reject serve directly as the two callbacks, so a picker that fails
  // to load rejects the preparation.
  await new Promise<void>((callback, onerror) => window.gapi!.load('picker', { callback, onerror }))
}

const prepare = async () => {
  if (!Environment.getGoogleDriveConfig().clientId) throw new Error('This build has no key for Google Drive')
  // Either part may already be on the page, and only what is missing is loaded. Promise.all
  // accepts the present objects as they are.
  await Promise.all([
    window.google?.accounts ?? loadScript('https://accounts.google.com/gsi/client'),
    window.google?.picker ?? loadPicker(),
  ])
}

/** The sign-in shows only what the user hasn't answered before. */
const getToken = keepToken(
  (onOpen) =>
    new Promise<Grant | undefined>((resolve, reject) => {
      const client = window.google!.accounts!.oauth2.initTokenClient({
        client_id: Environment.getGoogleDriveConfig().clientId,
        scope,
        callback: ({ access_token: token, expires_in: seconds }) =>
          resolve(token ? { token, seconds: Number(seconds) } : undefined),
        // Closing the window resolves without a grant, which is no error to the user; any other
        // type, such as a blocked window, rejects.
        error_callback: ({ type }) => (type === 'popup_closed' ? resolve(undefined) : reject(new Error())),
      })
      client.requestAccessToken({ prompt: '' })
      onOpen()
    }),
)

export const store: CloudStore = {
  label: 'Google Drive',
  Icon: GoogleDriveIcon,
  className: 'feature-documents__google-drive-btn',
  prepare,
  pick: async ({ mediaTypes, onOpen }) => {
    await prepare()
    // With a held token no sign-in appears and onOpen isn't called here; the picker's 'loaded'
    // then reports the opening. After a new sign-in onOpen is called twice.
    const token = await getToken(onOpen)
    if (!token) return []
    const { PickerBuilder, View, ViewId } = window.google!.picker!
    return new Promise((resolve, reject) => {
      const toFile = ({ id, name }: { id: string; name: string }): CloudFile => ({
        name,
        address: `https://www.googleapis.com/${path`drive/v2/files/${id}?alt=media&source=downloadUrl`}`,
        token,
      })
      new PickerBuilder()
        .addView(new View(ViewId.DOCS).setMimeTypes([folder, ...mediaTypes].join(',')))
        .setOAuthToken(token)
        .setDeveloperKey(Environment.getGoogleDriveConfig().apiKey)
        .setCallback(({ action, docs = [] }) => {
          // Only the three outcomes below settle the promise; after 'loaded' it goes on waiting
          // for the user.
          if (action === 'loaded') onOpen()
          if (action === 'picked') resolve(docs.map(toFile))
          if (action === 'cancel') resolve([])
          if (action === 'error') reject(new Error())
        })
        .build()
        .setVisible(true)
    })
  },
}
