import dayjs from 'dayjs'
import type { i18n } from 'i18next'
import { expect, test, vi } from 'vitest'
import { stubStorage } from '../../tests/storage.ts'

stubStorage()
vi.stubGlobal('document', { documentElement: {} })
const { changeLanguage } = await import('#/i18n/setUp.ts')

test('dates speak the language that was chosen last', async () => {
  const instance = { changeLanguage: async () => undefined } as unknown as i18n
  await changeLanguage(instance, 'fr-CA')
  await vi.waitFor(() => expect(dayjs('2026-12-22').format('MMMM')).toBe('décembre'))
  // The Spanish names arrive when they are no longer wanted.
  await changeLanguage(instance, 'es-US')
  await changeLanguage(instance, 'en-US')
  await vi.dynamicImportSettled()
  expect(dayjs('2026-12-22').format('MMMM')).toBe('December')
})
