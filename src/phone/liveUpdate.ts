import { registerPlugin } from '@capacitor/core'
import type { LiveUpdatePlugin } from '@capawesome/capacitor-live-update'
import { Environment } from '#/lib/environment.ts'
import { app } from '#/phone/appInfo.ts'
import { getDevicePlatform, isPhone } from '#/phone/platform.ts'

const plugin = registerPlugin<LiveUpdatePlugin>('LiveUpdate')

/** A newer version of the app's web content, as the update server describes it. */
export interface RemotePackage {
  bundleId: string
  url: string
  checksum: string
  /** An app that knows the public key refuses a bundle that this doesn't fit, and looks at no checksum. */
  signature: string
  description?: string
}

/** The version of the web content that runs, or nothing for the one that came with the app. */
export const getCurrentPackage = async () => (isPhone ? (await plugin.getCurrentBundle()).bundleId : null)

/**
 * Says that this version works, once it has proved itself; without that word the phone returns to the one that came with
 * the app. Its word then marks the other as failed.
 */
export const confirmVersion = async (proveItself: () => Promise<unknown>) => {
  if (!isPhone) return
  await proveItself()
  await plugin.ready()
}

/** The server knows which content suits the installed app's plugins, and which came with it already. */
const updateAddress = async (server: string) => {
  const address = new URL(server, window.location.href)
  address.searchParams.set('version', (await app.getInfo()).version)
  address.searchParams.set('platform', getDevicePlatform())
  return address.href
}

/** Asks the update server for a newer version. A browser, and a build without that server, are always up to date. */
export const checkForUpdate = async (): Promise<RemotePackage | undefined> => {
  if (!isPhone || !Environment.updateServer) return undefined
  // The home page waits for the answer, also where a silent network has held up the start.
  const reply = await fetch(await updateAddress(Environment.updateServer), { signal: AbortSignal.timeout(4000) })
  if (!reply.ok) throw new Error(`The update server answered ${reply.status}`)
  const remote = JSON.parse((await reply.text()) || '{}') as RemotePackage | null
  if (!remote?.bundleId) return undefined
  // One that has failed on this phone would fail again, after every start.
  const { bundleIds: failed } = await plugin.getBlockedBundles()
  return [await getCurrentPackage(), ...failed].includes(remote.bundleId) ? undefined : remote
}

/** Fetches a version; it takes effect at the next start, or at once. */
export const installUpdate = async (
  { bundleId, url, checksum, signature }: RemotePackage,
  { installsNow, onProgress }: { installsNow: boolean; onProgress?: (received: number, total: number) => void },
) => {
  const progress = await plugin.addListener('downloadBundleProgress', (event) =>
    onProgress?.(event.downloadedBytes, event.totalBytes),
  )
  try {
    const { bundleIds } = await plugin.getDownloadedBundles()
    if (!bundleIds.includes(bundleId)) await plugin.downloadBundle({ bundleId, url, checksum, signature })
    await plugin.setNextBundle({ bundleId })
  } finally {
    await progress.remove()
  }
  if (installsNow) await plugin.reload()
}
