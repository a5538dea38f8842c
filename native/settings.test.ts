import { resolveConfig } from 'vite'
import { afterEach, expect, test, vi } from 'vitest'
import { entitlements } from './ios.ts'
import { android, buildNumberOf, ios, readPhoneApp } from './settings.ts'

afterEach(() => void vi.unstubAllEnvs())

test('an app in the stores has a site, and takes signed updates only', () => {
  vi.stubEnv('ENV_PREFIX', 'p')
  vi.stubEnv('CANDIDATE_URL', '/')
  expect(() => readPhoneApp('production')).toThrow('CANDIDATE_URL')
  vi.stubEnv('CANDIDATE_URL', 'https://app.example.com')
  vi.stubEnv('CODEPUSH', 'https://updates.example.com/')
  expect(() => readPhoneApp('production')).toThrow('UPDATE_PUBLIC_KEY')
  for (const wrong of ['public.pem', '-----BEGIN PRIVATE KEY-----\n…']) {
    vi.stubEnv('UPDATE_PUBLIC_KEY', wrong)
    expect(() => readPhoneApp('production')).toThrow('never the private one')
  }
  const updateKey = '-----BEGIN PUBLIC KEY-----\n…'
  vi.stubEnv('UPDATE_PUBLIC_KEY', updateKey)
  expect(readPhoneApp('production')).toMatchObject({ id: 'com.halvex.lumo4', updateKey })
})

test('the projects ask for web views on which the build runs', async () => {
  const { build } = await resolveConfig({ configFile: false }, 'build')
  expect(build.target).toEqual(
    expect.arrayContaining([`chrome${android.minWebViewVersion}`, `safari${ios.deploymentTarget}`]),
  )
})

test('the app of a test environment has an id that Java takes for a package, whatever the environment’s name', () => {
  vi.stubEnv('ENV_PREFIX', 'int')
  expect(readPhoneApp('production').id).toBe('com.halvex.lumo4int')
})

test('what an app for local work loads comes from the computer that it asks, and needs no paid team to be signed', () => {
  vi.stubEnv('CANDIDATEBACKEND_URL', 'http://192.168.1.20:5173/rwmBackend/')
  vi.stubEnv('CHAT_CLIENT_URL', 'https://chat.example.com/client.js')
  const app = readPhoneApp('development')
  expect(app.addresses).toEqual({
    CANDIDATE_URL: 'http://192.168.1.20:5173/',
    CODEPUSH: 'http://192.168.1.20:5173/rwmBackend/update',
    MAPS_SCRIPT_URL: 'http://192.168.1.20:5173/rwmBackend/maps.js',
  })
  expect(entitlements(app)).not.toContain('<key>')
  expect(entitlements({ ...app, pushFiles: { android: undefined, ios: 'push.plist' } })).toContain('aps-environment')
})

test('the stores and the phone see a newer app in each version, and in each further upload of one', () => {
  vi.stubEnv('APP_BUILD_NUMBER', '')
  expect(['1.0.0', '1.0.1', '1.1.0', '1.10.0', '2.0.0'].map(buildNumberOf)).toEqual([
    '1000000',
    '1000100',
    '1010000',
    '1100000',
    '2000000',
  ])
  const { version, buildNumber } = readPhoneApp('production')
  expect(buildNumber).toBe(buildNumberOf(version))
  vi.stubEnv('APP_BUILD_NUMBER', '1000001')
  expect(readPhoneApp('production').buildNumber).toBe('1000001')
})
