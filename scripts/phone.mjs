import './install.mjs'
import { runnerImport } from 'vite'

// node scripts/phone.mjs [android] [ios] [--mode development]
const options = process.argv.slice(2)
const modeAt = options.indexOf('--mode')
const mode = modeAt < 0 ? 'production' : options[modeAt + 1]

const { module } = await runnerImport('./native/projects.ts', { configFile: false, resolve: { tsconfigPaths: true } })
const wanted = module.platforms.filter((platform) => options.includes(platform))
try {
  await module.makeProjects(wanted.length ? wanted : module.platforms, mode)
} catch (error) {
  // A command that has failed has said why.
  if (!error.status) console.error(error.message)
  process.exitCode = error.status ?? 1
}
