/*
 * Checks how settings travel from the machine's environment into the app. Some tests run a real
 * Vite build of the environment module and look at its code or its error; one calls the reader
 * directly, which cleans values but reports no faults. The last compares the list of settings with
 * the written guide.
 */
import { readFileSync } from 'node:fs'
import { build, type Rolldown } from 'vite'
import { beforeEach, expect, test, vi } from 'vitest'
import { buildSettings } from '../src/lib/buildSettings.ts'
import { appSettings, readSettings } from './settings.ts'

// A build without a public key is refused. Only the first line of the PEM is checked, so the rest
// may be cut short.
beforeEach(() => void vi.stubEnv('CANDIDATEBACKEND_KEY', '-----BEGIN PUBLIC KEY-----\n…'))

/** What the app gets to know of the settings. */
const buildEnvironment = async () => {
  // With `configFile: false` the project's own plugins stay out, and `write: false` keeps the
  // result in memory.
  const result = await build({
    configFile: false,
    mode: 'production',
    logLevel: 'silent',
    resolve: { tsconfigPaths: true },
    plugins: [appSettings()],
    build: { write: false, lib: { entry: 'src/lib/environment.ts', formats: ['es'] } },
  })
  // A library build gives an array with an output for each format, here just `es`.
  return (result as Rolldown.RolldownOutput[])[0]!.output[0].code
}

test('only the settings themselves reach the app, and nothing whose name begins like theirs', async () => {
  vi.stubEnv('CANDIDATEBACKEND_URL', 'https://api.example.com/rwmBackend/')
  // `IOS` is a setting too, so choosing by prefix would let this name through.
  vi.stubEnv('IOS_CERTIFICATE_PASSWORD', 'secret of the machine')
  const code = await buildEnvironment()
  expect(code).toContain('https://api.example.com/rwmBackend/')
  expect(code).not.toContain('secret of the machine')
})

test('an address gets its last slash, and what is false is off', () => {
  vi.stubEnv('CANDIDATEBACKEND_URL', 'https://api.example.com/rwmBackend')
  vi.stubEnv('CANDIDATE_URL', 'https://app.example.com/')
  vi.stubEnv('IOS', 'false')
  vi.stubEnv('E2E', 'False')
  const { CANDIDATEBACKEND_URL, CANDIDATE_URL, IOS, E2E } = readSettings('production')
  expect([CANDIDATEBACKEND_URL, CANDIDATE_URL]).toEqual([
    'https://api.example.com/rwmBackend/',
    'https://app.example.com/',
  ])
  expect([IOS, E2E]).toEqual([undefined, undefined])
})

test('a build tells each setting that the app can’t use', async () => {
  vi.stubEnv('CANDIDATEBACKEND_URL', '')
  vi.stubEnv('CANDIDATEBACKEND_KEY', 'backend.pem')
  vi.stubEnv('ENV_BRAND', 'Halvexx')
  vi.stubEnv('CANDIDATE_URL', 'app.example.com')
  vi.stubEnv('CODEPUSH', 'updates.example.com')
  vi.stubEnv('TENANT_ALIASES', '{"halvex":')
  // The dot doesn't match a line break, so each fault must stand on its own line, in this order.
  await expect(buildEnvironment()).rejects.toThrow(
    /CANDIDATEBACKEND_URL.*\nCANDIDATEBACKEND_KEY.*\nENV_BRAND.*\nCANDIDATE_URL.*\nCODEPUSH.*\nTENANT_ALIASES/,
  )
})

test('the guide for a release explains every setting', () => {
  const guide = readFileSync('docs/go-live.md', 'utf8')
  const explained = [...guide.matchAll(/^\| `([A-Z\d_]+)`/gm)].map(([, name]) => name)
  // Fails both for a setting that the guide lacks and for a row whose setting is gone; order and
  // duplicates don't matter.
  expect(new Set(explained)).toEqual(new Set(buildSettings))
})
