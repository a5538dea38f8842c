const key = 'reloadedForBundle'
const aWhile = 60_000

/**
 * Fetches a bundle. After an update the bundles of the old version are gone: then the page is loaded anew, but not twice
 * in a row.
 */
export const loadBundle = async <Module>(load: () => Promise<Module>) => {
  try {
    return await load()
  } catch (error) {
    if (Date.now() - Number(sessionStorage.getItem(key)) < aWhile) throw error
    sessionStorage.setItem(key, String(Date.now()))
    window.location.reload()
    return new Promise<never>(() => {})
  }
}
