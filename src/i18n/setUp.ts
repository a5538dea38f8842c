import dayjs from 'dayjs'
import i18next, { type i18n } from 'i18next'
import { initReactI18next } from 'react-i18next'
import { askAhead, textFiles } from '#/i18n/textFiles.ts'
import type { LocalizationConfig } from '#/lib/records/featureConfig.ts'
import { getI18nConfig, setI18nConfig } from '#/store/storage.ts'
import { store } from '#/store/store.ts'

/** The tags that texts may have of their own, on every screen. */
const keptTags = 'a b br div em h1 h2 h3 h4 i li ol p span strong sup table tbody td th tr u ul'.split(' ')

const rememberedLanguageKey = 'i18nextLng'
const english = 'en-US'

/** The language that the user had last; the identity provider's pages open in it. */
export const getRememberedLanguage = () => localStorage.getItem(rememberedLanguageKey) ?? undefined

/** A language that the tenant doesn't serve gives way to the tenant's own. */
const servedLanguage = (wanted: string, { whitelist, fallbackLng = english }: LocalizationConfig) =>
  !whitelist?.length || whitelist.includes(wanted) ? wanted : fallbackLng

/** What the names of months and days are called, by language, once they are there. */
const dateLocales: Partial<Record<string, string>> = {}

/** English names are built in, and do where others can't be had. */
const loadDateLocale = async (language: string) => {
  if (language.startsWith('en') || dateLocales[language]) return
  const names = import('#/i18n/dateLocales.ts').then(({ loadNames }) => loadNames(language))
  dateLocales[language] = await names.catch(() => undefined)
}

/** A full phone has its texts all the same. */
const keep = (write: () => void) => {
  try {
    write()
  } catch (error) {
    console.error('Keeping the language failed', error)
  }
}

const remember = (language: string) => keep(() => localStorage.setItem(rememberedLanguageKey, language))

const speak = (language: string) => {
  document.documentElement.lang = language
  dayjs.locale(dateLocales[language] ?? 'en')
  remember(language)
  keep(() => setI18nConfig({ ...getI18nConfig(), language }))
}

// Before any screen listens: by the time that they are drawn anew, dates speak the new language too.
i18next.on('languageChanged', speak)
i18next.on('languageChanging', remember)

let files: ReturnType<typeof textFiles> | undefined

/** What every page needs, and what screens have asked for before the texts were set up. */
const firstNamespaces = new Set(['common', 'validation'])

/** Sets the texts up: from the cache on this phone where it has them, else from the backend. */
export const initI18n = async (wanted: string, localization: LocalizationConfig) => {
  const { fallbackLng = english, i18nVersion, languages } = localization
  const language = servedLanguage(wanted, localization)
  const { tenantId } = store.getState().tenant
  files = textFiles({ tenantId, version: i18nVersion, spares: [fallbackLng, english] })
  const datesLoaded = loadDateLocale(language)
  await i18next
    .use(files.backend)
    .use(initReactI18next)
    .init({
      lng: language,
      fallbackLng: false,
      load: 'currentOnly',
      // Texts that are at hand spare the screens a wait.
      ns: [...firstNamespaces, ...files.freshNamespaces(language)],
      defaultNS: 'common',
      initAsync: false,
      debug: true,
      returnObjects: true,
      interpolation: { escapeValue: false },
      react: { transKeepBasicHtmlNodesFor: keptTags },
    })
  await datesLoaded
  speak(language)
  setI18nConfig({ featureConfigLanguages: languages, language })
  window.addEventListener('online', () => void loadMissingTexts())
}

/** Fetches texts ahead of the screen that shows them. At the start of the app they come with the first ones. */
export const loadTexts = async (namespaces: string[]) => {
  for (const one of namespaces) firstNamespaces.add(one)
  // From then on the set-up itself asks.
  if (!files) askAhead(store.getState().tenant.tenantId, getRememberedLanguage() ?? english, firstNamespaces)
  if (!i18next.isInitialized) await new Promise((resolve) => i18next.on('initialized', resolve))
  await i18next.loadNamespaces(namespaces)
}

/**
 * Those of the namespaces whose texts could not be had. One that the backend doesn't have, or has empty, is no reason to
 * wait, unless its texts are `needed`.
 */
export const lackingTexts = (namespaces: string[], needed: boolean) =>
  namespaces.filter((one) => files?.isLacking(i18next.language, one, needed))

/** Asks again for the texts that the backend still owes, and for those that a screen lacks, and has the screens drawn anew. */
export const loadMissingTexts = async (wanted: string[] = []) => {
  const { language } = i18next
  const namespaces = new Set([...(files?.owed(language) ?? []), ...wanted])
  if (!namespaces.size) return
  await i18next.reloadResources(language, [...namespaces])
  i18next.emit('languageChanged', i18next.language)
}

let chosenLast: string | undefined

export const changeLanguage = async (instance: i18n, wanted: string) => {
  const language = servedLanguage(wanted, store.getState().featureConfiguration.localization ?? {})
  chosenLast = language
  // Whoever signs in at the identity provider now does so in this language: its texts here may take their time.
  instance.emit('languageChanging', language)
  await loadDateLocale(language)
  if (chosenLast === language) await instance.changeLanguage(language)
}
