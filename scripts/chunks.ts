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

/** What every start loads: the start-up, and the code that draws the screens. */
export const firstChunks = (bundle: Rolldown.OutputBundle) => {
  const closureOf = closures(bundle)
  const first = chunksOf(bundle).filter(
    ({ isEntry, facadeModuleId }) => isEntry || facadeModuleId?.endsWith('/src/app/draw.tsx'),
  )
  return new Set(first.flatMap((chunk) => [...closureOf(chunk)]))
}
