/*
 * Lets the user pick a single file in Dropbox's own chooser and hands back its name and direct
 * link. The script is loaded only when its global is missing, and picking goes through the same
 * preparation, so it works without an earlier call.
 */
import type { CloudStore } from '#/components/documents/cloud/cloudStore.ts'
import { loadScript } from '#/components/loadScript.ts'
import { OneDriveIcon } from '#/components/documents/cloud/storeIcons.tsx'
import { Environment } from '#/lib/environment.ts'

interface Chooser {
  choose: (options: {
    success: (entries: { name: string; link: string }[]) => void
    cancel: () => void
    linkType: 'direct'
    multiselect: boolean
    extensions: string[]
  }) => void
}

declare global {
  interface Window {
    Dropbox?: Chooser
  }
}

const prepare = async () => {
  const { appKey } = Environment.getDropboxConfig()
  if (!appKey) throw new Error('This build has no key for Dropbox')
  if (!window.Dropbox)
    await loadScript('https://www.dropbox.com/static/api/2/dropins.js', { id: 'dropboxjs', 'data-app-key': appKey })
  return window.Dropbox!
}

export const store: CloudStore = {
  label: 'Dropbox',
  Icon: OneDriveIcon,
  className: 'feature-documents__dropbox-btn',
  prepare,
  pick: async ({ extensions, onOpen }) => {
    const chooser = await prepare()
    return new Promise((resolve) => {
      chooser.choose({
        linkType: 'direct',
        multiselect: false,
        extensions,
        success: (entries) => resolve(entries.map(({ name, link }) => ({ name, address: link }))),
        // Cancelling is no failure: it gives an empty list, while a missing key or a script that
        // fails to load rejects.
        cancel: () => resolve([]),
      })
      onOpen()
    })
  },
}
