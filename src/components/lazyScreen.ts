import { type ComponentType, lazy } from 'react'
import { written } from '#/components/page/written.tsx'
import { loadTexts } from '#/i18n/setUp.ts'
import { loadBundle } from '#/lib/loadBundle.ts'

/**
 * A screen in a bundle of its own, fetched together with the texts that it names: when it is first shown, or ahead of that
 * by `preload`. All that the screen will show is named, also what comes with its data: a page that has been drawn would
 * vanish again while such texts load.
 */
export const lazyScreen = <Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  texts: string[] = [],
) => {
  let loading: Promise<{ default: ComponentType<Props> }> | undefined
  const loadBoth = async () => {
    const [screen] = await Promise.all([load(), loadTexts(texts)])
    return { default: written(screen.default, texts) }
  }
  const preload = async () => {
    try {
      return await (loading ??= loadBoth())
    } catch (error) {
      loading = undefined
      throw error
    }
  }
  return Object.assign(
    lazy(() => loadBundle(preload)),
    { preload },
  )
}
