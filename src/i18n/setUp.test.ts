/*
 * Runs the real text set-up against a faked backend and checks what the user would read. Each test
 * first tells `serve` which languages exist and how often their files fail, then starts i18next
 * through `initI18n` and reads texts or month names back. Storage, i18next and dayjs are shared by
 * the tests, so the order of steps within a test matters, and cached copies have to go before a
 * new start can reach the backend.
 */
import dayjs from 'dayjs'
import i18next from 'i18next'
import { beforeEach, expect, test, vi } from 'vitest'
import type { LocalizationConfig } from '#/lib/records/featureConfig.ts'
import { stubStorage } from '../../tests/helpers/storage.ts'

/**
 * `speak` sets the language on `document.documentElement`, and `initI18n` listens on `window` for
 * the network's return; here that event never comes, so missing texts are asked for by hand.
 */
const stored = stubStorage()
vi.stubGlobal('document', { documentElement: {} })
vi.stubGlobal('window', { addEventListener: () => undefined })
vi.spyOn(console, 'log').mockImplementation(() => {})
vi.spyOn(console, 'warn').mockImplementation(() => {})
/**
 * `vi.mock` is lifted above the file's other statements, so the function that its factory hands
 * out has to be lifted as well.
 */
const fetchTexts = vi.hoisted(() => vi.fn())
vi.mock('#/api/apiService.ts', () => ({ apiService: { fetchTexts } }))

/**
 * A static import would run before the stubs above; this one loads the module once they are in
 * place.
 */
const { changeLanguage, initI18n, loadMissingTexts } = await import('#/i18n/setUp.ts')

/** The languages that the backend has, with how often each file of theirs fails before it comes. */
const serve = (languages: Record<string, number>) => {
  // Counted per file and afresh with each call of `serve`: with 1, a file's first request fails
  // and its second brings the texts.
  const failures = new Map<string, number>()
  fetchTexts.mockImplementation(async (language: string, namespace: string) => {
    // A 404 means that there are no such texts, so nothing is owed; the 500 below leaves the file
    // owed, and `loadMissingTexts` asks for it again.
    if (!(language in languages)) throw Object.assign(new Error('none'), { code: 404 })
    const file = `${language}/${namespace}`
    const failed = failures.get(file) ?? 0
    failures.set(file, failed + 1)
    if (failed < languages[language]!) throw Object.assign(new Error('broken'), { code: 500 })
    return language === 'en-US' ? { hello: 'Hello', onlyEnglish: 'Only English' } : { hello: `Hello in ${language}` }
  })
}

beforeEach(() => {
  stored.clear()
})

// Without a whitelist any language is accepted: `pl-PL` stays the language in the last two rows
// and only borrows texts, first from `fr-CA`, then from `en-US`. In the second row the whitelist
// turns it down although the backend has it.
test.each<[name: string, wanted: string, config: LocalizationConfig, languages: string[], text: string]>([
  ['is spoken', 'fr-CA', { whitelist: ['fr-CA'] }, ['fr-CA', 'en-US'], 'Hello in fr-CA'],
  ['not served', 'pl-PL', { whitelist: ['fr-CA'], fallbackLng: 'fr-CA' }, ['pl-PL', 'fr-CA'], 'Hello in fr-CA'],
  ['without texts', 'pl-PL', { fallbackLng: 'fr-CA' }, ['fr-CA', 'en-US'], 'Hello in fr-CA'],
  ['without texts anywhere', 'pl-PL', { fallbackLng: 'fr-CA' }, ['en-US'], 'Hello'],
])('a language that is %s', async (_name, wanted, config, languages, text) => {
  serve(Object.fromEntries(languages.map((language) => [language, 0])))
  await initI18n(wanted, config)
  expect(i18next.t('hello')).toBe(text)
  // `serve` never delivers this key, so its words must come from the built-in texts; a bare key
  // has no blank and would not match.
  expect(i18next.t('notReady')).toMatch(/\w+ \w+/)
  // Languages stand in by whole files, not key by key: what the French file lacks shows as its
  // key, not in English.
  if (text !== 'Hello') expect(i18next.t('onlyEnglish')).toBe('onlyEnglish')
})

test('a text file that failed is asked for again, at once and when the next screen needs it', async () => {
  serve({ 'en-US': 1 })
  await initI18n('en-US', {})
  expect(i18next.t('hello')).toBe('Hello')
  // The first start left a fresh copy in storage, which would answer the second one without a
  // request.
  stored.clear()
  // Three failures outlast the second try at the start, so the key shows; the fourth request
  // succeeds during `loadMissingTexts`.
  serve({ 'en-US': 3 })
  await initI18n('en-US', {})
  expect(i18next.t('hello')).toBe('hello')
  await loadMissingTexts()
  expect(i18next.t('hello')).toBe('Hello')
})

test('when the screens are drawn anew, their dates speak the language that was chosen last', async () => {
  serve({ 'en-US': 0, 'fr-CA': 0, 'es-US': 0 })
  await initI18n('en-US', {})
  const seen: string[] = []
  const draw = () => void seen.push(`${i18next.t('hello')}, ${dayjs('2026-12-22').format('MMMM')}`)
  // Listeners run in the order they were added, so `draw` comes after the module's own `speak`,
  // which has switched dayjs by then.
  i18next.on('languageChanged', draw)
  await changeLanguage(i18next, 'fr-CA')
  // Both calls note their choice before either goes on, so the Spanish one finds itself overtaken
  // and never switches: two drawings, not three.
  await Promise.all([changeLanguage(i18next, 'es-US'), changeLanguage(i18next, 'en-US')])
  i18next.off('languageChanged', draw)
  expect(seen).toEqual(['Hello in fr-CA, décembre', 'Hello, December'])
})

// Rows other than `en-GB` would read December if their names failed to load. For `en-GB` none are
// asked for, as dayjs has English built in.
test.each([
  ['it-CH', 'dicembre'],
  ['pt-BR', 'dezembro'],
  ['uk-UA', 'грудень'],
  ['no-NO', 'desember'],
  ['en-GB', 'December'],
])('in %s the month is called %s', async (language, month) => {
  serve({ [language]: 0 })
  await initI18n(language, {})
  expect(dayjs('2026-12-22').format('MMMM')).toBe(month)
})
