import { resolveConfig } from 'vite'
import { expect, test, vi } from 'vitest'
import { android, ios, readPhoneApp } from './settings.ts'

test('an app in the stores takes signed updates only', () => {
  vi.stubEnv('ENV_PREFIX', 'p')
  vi.stubEnv('CODEPUSH', 'https://updates.example.com/')
  expect(() => readPhoneApp('production')).toThrow('UPDATE_PUBLIC_KEY')
  vi.stubEnv('UPDATE_PUBLIC_KEY', 'key')
  expect(readPhoneApp('production')).toMatchObject({ id: 'com.halvex.lumo4', updateKey: 'key' })
})

test('the projects ask for web views on which the build runs', async () => {
  const { build } = await resolveConfig({ configFile: false }, 'build')
  expect(build.target).toEqual(
    expect.arrayContaining([`chrome${android.minWebViewVersion}`, `safari${ios.deploymentTarget}`]),
  )
})
