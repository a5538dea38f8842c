import type { Rolldown } from 'vite'

type Chunk = Rolldown.OutputChunk

/** Answers for a chunk all that must load before it runs, itself included. */
export const closures = (bundle: Rolldown.OutputBundle) => {
  const closureOf = (chunk: Chunk, found = new Set<Chunk>()) => {
    if (found.has(chunk)) return found
    found.add(chunk)
    for (const name of chunk.imports) {
      const next = bundle[name]
      if (next?.type === 'chunk') closureOf(next, found)
    }
    return found
  }
  return closureOf
}

export const chunksOf = (bundle: Rolldown.OutputBundle) => Object.values(bundle).filter((file) => file.type === 'chunk')

/** The page's own script, with all that loads before it runs. */
export const pageChunks = (bundle: Rolldown.OutputBundle, page: string) => {
  const entries = chunksOf(bundle).filter(
    ({ isEntry, facadeModuleId }) => isEntry && facadeModuleId?.endsWith(`/${page}`),
  )
  return entries.flatMap((chunk) => [...closures(bundle)(chunk)])
}

/** What every start of the app loads: the start-up, and the code that draws the screens. */
export const firstChunks = (bundle: Rolldown.OutputBundle) => {
  const screens = chunksOf(bundle).filter(({ facadeModuleId }) => facadeModuleId?.endsWith('/src/app/draw.tsx'))
  return new Set([...pageChunks(bundle, 'index.html'), ...screens.flatMap((chunk) => [...closures(bundle)(chunk)])])
}
