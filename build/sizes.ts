import { gzipSync } from 'node:zlib'
import type { Plugin, Rolldown } from 'vite'
import { chatPageChunks, chunksOf, closures, firstChunks } from './chunks.ts'

/** In kB gzip. A route's own bundles count; what it shares with other routes is loaded once. */
const limits = { firstScreen: 280, route: 60, chatPage: 5 }

const inKilobytes = (chunks: Iterable<Rolldown.OutputChunk>) =>
  [...chunks].reduce((sum, { code }) => sum + gzipSync(code).length, 0) / 1000

/** A bundle is named after the module that is asked for: "features/home/FaqScreen", "dayjs/locale/pl". */
const nameOf = ({ facadeModuleId, name }: Rolldown.OutputChunk) =>
  /(?:node_modules|src)\/([^?]+)\.\w+$/.exec(facadeModuleId ?? '')?.[1] ?? name

/** Prints what the first screen and each lazily loaded bundle weigh, and fails the build over the limits. */
export const sizeReport = (): Plugin => ({
  name: 'size-report',
  apply: 'build',
  writeBundle(_, bundle) {
    const chunks = chunksOf(bundle)
    const closureOf = closures(bundle)
    const firstScreen = firstChunks(bundle)
    const lazy = chunks
      .filter((chunk) => chunk.isDynamicEntry && !firstScreen.has(chunk))
      .map((chunk) => ({ name: nameOf(chunk), needs: [...closureOf(chunk)].filter((need) => !firstScreen.has(need)) }))
    const users = (chunk: Rolldown.OutputChunk) => lazy.filter(({ needs }) => needs.includes(chunk)).length

    const rows = [
      { name: 'First screen', own: inKilobytes(firstScreen), shared: 0, limit: limits.firstScreen },
      {
        name: 'Chat page',
        own: inKilobytes(chatPageChunks(bundle)),
        shared: 0,
        limit: limits.chatPage,
      },
      ...lazy
        .map(({ name, needs }) => ({
          name,
          own: inKilobytes(needs.filter((chunk) => users(chunk) === 1)),
          shared: inKilobytes(needs.filter((chunk) => users(chunk) > 1)),
          limit: limits.route,
        }))
        .sort((one, other) => other.own - one.own),
    ]
    console.info('\nJavaScript in kB gzip: own, and shared with other lazily loaded bundles')
    for (const { name, own, shared } of rows)
      console.info(`${own.toFixed(1).padStart(8)} ${shared ? `+ ${shared.toFixed(1)}`.padEnd(8) : '        '} ${name}`)

    const tooBig = rows.filter(({ own, limit }) => own > limit)
    // A single browser test may run on a build that is too big.
    if (tooBig.length && !process.env.ANY_SIZE)
      this.error(
        tooBig.map(({ name, own, limit }) => `${name} is ${own.toFixed(1)} kB; the limit is ${limit}`).join('\n'),
      )
  },
})
