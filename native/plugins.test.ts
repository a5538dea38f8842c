import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { expect, test } from 'vitest'
import packageFile from '../package.json' with { type: 'json' }
import { usualAnswers } from '../tests/helpers/phonePlugins.ts'

const filesIn = (folder: string, kind: RegExp) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((name) => kind.test(name))
    .map((name) => readFileSync(join(folder, name), 'utf8'))
const namesIn = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, name]) => name!)

/** How each system's code names a plugin and its methods, and where the shell adds those that every plugin has. */
const systems = {
  android: {
    sources: 'android/src/main',
    plugin: /@CapacitorPlugin\([^]*?name = "(\w+)"/g,
    method: /@PluginMethod(?:\([^)]*\))?(?:\s+(?:@\w+|override|public|final))*\s+(?:void|fun) (\w+)/g,
    shell: 'node_modules/@capacitor/android/capacitor/src/main/java/com/getcapacitor/Plugin.java',
  },
  ios: {
    sources: 'ios',
    plugin: /(?:jsName = |CAP_PLUGIN\(\w+, )"(\w+)"/g,
    method: /(?:Method\(name: "|\.init\(name: "|\.init\(#selector\(|CAP_PLUGIN_METHOD\()(\w+)/g,
    shell: 'node_modules/@capacitor/ios/Capacitor/Capacitor/JSExport.swift',
  },
}

/** What a phone understands, "Badge.set()", and every word that can be the name of an event there, "App.backButton". */
const readPhone = ({ sources, plugin, method, shell }: (typeof systems)['ios']) => {
  const shared = namesIn(readFileSync(shell, 'utf8'), method)
  const folders = Object.keys(packageFile.dependencies).map((name) => join('node_modules', name, sources))
  const names = folders.filter(existsSync).flatMap((folder) => {
    const text = filesIn(folder, /\.(java|kt|swift|m)$/).join('\n')
    const methods = [...shared, ...namesIn(text, method)].map((name) => `${name}()`)
    const known = [...methods, ...namesIn(text, /"(\w+)"/g)]
    return namesIn(text, plugin).flatMap((name) => known.map((one) => `${name}.${one}`))
  })
  return new Set(names)
}

/** What the app calls and waits for, under the name that it gives the plugin. */
const readApp = () => {
  const files = filesIn('src/phone', /(?<!\.test)\.ts$/)
  const registered = (text: string, start = '') =>
    [...text.matchAll(new RegExp(`^${start}const (\\w+) = registerPlugin<\\w+>\\('(\\w+)'\\)`, 'gm'))].map(
      ([, variable, plugin]) => ({ variable: variable!, plugin: plugin! }),
    )
  const shared = files.flatMap((text) => registered(text, 'export '))
  return files.flatMap((text) =>
    [...shared, ...registered(text)].flatMap(({ variable, plugin }) => [
      ...namesIn(text, new RegExp(`\\b${variable}\\.(\\w+)\\(`, 'g')).map((name) => `${plugin}.${name}()`),
      ...namesIn(text, new RegExp(`\\b${variable}\\.addListener\\('(\\w+)'`, 'g')).map((name) => `${plugin}.${name}`),
    ]),
  )
}

const app = readApp()
const fake = Object.entries(usualAnswers).flatMap(([plugin, methods]) =>
  Object.keys(methods).map((name) => `${plugin}.${name}()`),
)

test.each([
  { system: 'android', without: [] },
  { system: 'ios', without: ['App.backButton', 'BiometricKey.decrypt()', 'BiometricKey.encrypt()'] },
] as const)('$system knows what the app and the fake phone name', ({ system, without }) => {
  const phone = readPhone(systems[system])
  const unknown = new Set([...app, ...fake].filter((name) => !phone.has(name)))
  expect([...unknown].sort()).toEqual(without)
})

test('the fake phone has every method that the app calls', () => {
  const called = app.filter((name) => name.endsWith('()') && !name.endsWith('.addListener()'))
  expect(called.filter((name) => !fake.includes(name))).toEqual([])
})
