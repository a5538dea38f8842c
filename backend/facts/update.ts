/** The newest version of the app's web files; a phone without any update has none either. */
export const update = { bundleId: null as string | null, url: '', checksum: '', signature: '' }
