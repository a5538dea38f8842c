import { expect, test, vi } from 'vitest'
import { readPhoneApp } from './settings.ts'

test('an app in the stores takes signed updates only', () => {
  vi.stubEnv('ENV_PREFIX', 'p')
  vi.stubEnv('CODEPUSH', 'https://updates.example.com/')
  expect(() => readPhoneApp('production')).toThrow('UPDATE_PUBLIC_KEY')
  vi.stubEnv('UPDATE_PUBLIC_KEY', 'key')
  expect(readPhoneApp('production')).toMatchObject({ id: 'com.halvex.lumo4', updateKey: 'key' })
})
