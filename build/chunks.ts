import type { Plugin, Rolldown } from 'vite'

type Chunk = Rolldown.OutputChunk

/** The two screens on which nearly every start opens come with the code that draws them. */
const screens = /\/src\/(app\/draw|features\/home\/(start\/StartPage|page\/HomeScreen))\.tsx$/

const isOfChatPage = (module: string) => /\/chat-(page\/|app-v2\.html)/.test(module)

/** Few requests precede the first screen: each group takes along whatever its modules import. */
export const chunkGroups: Rolldown.CodeSplittingGroup[] = [
  {
    // The chat page runs without the app, so what both need stays apart.
    name: (id, graph) =>
      !isOfChatPage(id) && graph.getModuleInfo(id)?.importers.some(isOfChatPage) ? 'withChatPage' : null,
    priority: 3,
  },
  { name: 'startUp', test: /\/src\/app\/startUp\.ts$/, priority: 2 },
  { name: 'screens', test: screens, priority: 1 },
]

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

/** What must load before these modules run. */
const chunksFor = (bundle: Rolldown.OutputBundle, ...modules: string[]) =>
  new Set(
    chunksOf(bundle)
      .filter(({ moduleIds }) => moduleIds.some((id) => modules.some((module) => id.endsWith(module))))
      .flatMap((chunk) => [...closures(bundle)(chunk)]),
  )

/** What every start of the app loads: the start-up, and the code that draws the screens. */
export const firstChunks = (bundle: Rolldown.OutputBundle) => chunksFor(bundle, '/src/app/main.ts', '/src/app/draw.tsx')

export const chatPageChunks = (bundle: Rolldown.OutputBundle) => chunksFor(bundle, '/chat-page/main.ts')

/** Lets the browser compile the first chunks while they arrive, instead of each function at its first call. */
export const compileFirstChunks = (): Plugin => ({
  name: 'compile-first-chunks',
  generateBundle: {
    order: 'post',
    handler(_, bundle) {
      for (const chunk of firstChunks(bundle)) chunk.code = `//# allFunctionsCalledOnLoad\n${chunk.code}`
    },
  },
})
