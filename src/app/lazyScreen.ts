import { type ComponentType, lazy } from 'react'

const key = 'reloadedForBundle'

/**
 * A screen in a bundle of its own. After an update the bundles of the old version are gone: the page is loaded anew
 * once, and a bundle that still can't be had ends on the error page.
 */
export const lazyScreen = <Props>(load: () => Promise<{ default: ComponentType<Props> }>) =>
  lazy(async () => {
    try {
      const module = await load()
      sessionStorage.removeItem(key)
      return module
    } catch (error) {
      if (sessionStorage.getItem(key)) throw error
      sessionStorage.setItem(key, 'true')
      window.location.reload()
      return new Promise<never>(() => {})
    }
  })
