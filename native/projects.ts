import { execFileSync } from 'node:child_process'
import { rmSync, writeFileSync } from 'node:fs'
import { finishAndroid } from './android.ts'
import { finishIos } from './ios.ts'
import { android, type PhoneApp, readPhoneApp } from './settings.ts'

const finish = { android: finishAndroid, ios: finishIos }
export type Platform = keyof typeof finish
export const platforms = Object.keys(finish) as Platform[]

/** On an iPhone the error page would also take the place of an app that merely reloads itself. */
const special = {
  android: ({ isProduction }: PhoneApp) => ({
    // While developing, the maps come from a computer on the desk that speaks plain HTTP.
    android: { minWebViewVersion: android.minWebViewVersion, allowMixedContent: !isProduction },
    server: { errorPath: 'outdated.html' },
  }),
  ios: () => ({}),
}

const configuration = (app: PhoneApp, platform: Platform) => ({
  appId: app.id,
  appName: app.name,
  webDir: 'dist',
  ...special[platform](app),
  plugins: {
    // The phone itself sends the page's requests, so that the backend needn't know where the page comes from.
    CapacitorHttp: { enabled: true },
    // An update that doesn't report for duty in this time gives way to the version that came with the app, for good.
    LiveUpdate: {
      readyTimeout: 10_000,
      autoDeleteBundles: true,
      autoBlockRolledBackBundles: true,
      publicKey: app.updateKey,
    },
  },
  // Xcode takes two packages of one folder name for the same.
  experimental: { ios: { spm: { packageOptions: { '@capacitor-firebase/messaging': { symlink: true } } } } },
})

/** The tool that makes the projects needs a newer Node than the rest: it comes along where this one is older. */
const node = `node-${process.platform === 'win32' ? 'win' : process.platform}-${process.arch}@24.24.0`
const packages = ['@capacitor/cli@8.6.2', ...(Number(process.versions.node.split('.')[0]) < 22 ? [node] : [])]

const run = (...command: string[]) => {
  // Whoever runs this file may have set the mode of its own modules.
  const { NODE_ENV: _, ...env } = process.env
  execFileSync('npx', command, { env, stdio: 'inherit', shell: process.platform === 'win32' })
}
const capacitor = (...options: string[]) => run('-y', ...packages.flatMap((name) => ['-p', name]), 'cap', ...options)

/** Builds the web files and makes the projects anew around them: nothing that was changed by hand stays. */
export const makeProjects = async (wanted: Platform[], mode: string) => {
  const app = readPhoneApp(mode)
  Object.assign(process.env, app.addresses)
  run('--no-install', 'vite', 'build', '--mode', mode)
  for (const platform of wanted) {
    writeFileSync('capacitor.config.json', JSON.stringify(configuration(app, platform), null, 2))
    rmSync(platform, { recursive: true, force: true })
    capacitor('add', platform)
    await finish[platform](app)
    console.info(
      `The ${platform} project of ${app.name}, ${app.id}, version ${app.version} (${app.buildNumber}), lies in ${platform}/.`,
    )
  }
}
