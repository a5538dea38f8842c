import type { RemotePackage } from '#/phone/liveUpdate.ts'

/** The newest version of the app's web files, if there is any. */
export const update: Partial<RemotePackage> = {}
