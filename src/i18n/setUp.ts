import dayjs from 'dayjs'
import i18next, { type i18n } from 'i18next'
import { initReactI18next } from 'react-i18next'
import { textFiles } from '#/i18n/textFiles.ts'
import type { LocalizationConfig } from '#/lib/records/featureConfig.ts'
import { getI18nConfig, setI18nConfig } from '#/store/storage.ts'
import { store } from '#/store/store.ts'

const rememberedLanguageKey = 'i18nextLng'

/** The language that the user had last; the identity provider's pages open in it. */
export const getRememberedLanguage = () => localStorage.getItem(rememberedLanguageKey) ?? undefined

const speak = (language: string) => {
  localStorage.setItem(rememberedLanguageKey, language)
  document.documentElement.lang = language
  void setDateLocale(language)
}

/**
 * Sets the texts up: from the cache on this phone where it has them, else from the backend. The first screen names its
 * namespaces, to be drawn without a further wait.
 */
export const initI18n = async (
  language: string,
  { whitelist, i18nVersion, languages }: LocalizationConfig,
  namespaces: string[] = [],
) => {
  const files = textFiles(store.getState().tenant.tenantId, i18nVersion)
  await i18next
    .use(files.backend)
    .use(initReactI18next)
    .init({
      lng: language,
      fallbackLng: language,
      supportedLngs: whitelist?.includes(language) ? whitelist : undefined,
      load: 'currentOnly',
      // Texts that are at hand spare the screens a wait.
      ns: [...new Set(['common', 'validation', ...namespaces, ...files.freshNamespaces(language)])],
      defaultNS: 'common',
      initAsync: false,
      debug: true,
      returnObjects: true,
      interpolation: { escapeValue: false },
    })
  speak(language)
  setI18nConfig({ featureConfigLanguages: languages, language })
  window.addEventListener('online', () => void loadMissing(files.missing))
}

/** Fetches the texts that could not be had, and has the screens drawn anew. */
const loadMissing = async (namespaces: Set<string>) => {
  if (namespaces.size === 0) return
  await i18next.reloadResources(i18next.language, [...namespaces])
  i18next.emit('languageChanged', i18next.language)
}

const dateLocales: Record<string, () => Promise<unknown>> = {
  'fr-ca': () => import('dayjs/locale/fr-ca'),
  'es-us': () => import('dayjs/locale/es-us'),
  pl: () => import('dayjs/locale/pl'),
  es: () => import('dayjs/locale/es'),
  de: () => import('dayjs/locale/de'),
}

/** Month names follow when their file has arrived; English ones are built in. */
const setDateLocale = async (language: string) => {
  const locale = language.toLowerCase()
  const known = [locale, locale.split('-')[0]!].find((name) => name in dateLocales)
  if (known) await dateLocales[known]!()
  // By then another language may have been chosen.
  if (getRememberedLanguage() === language) dayjs.locale(known ?? 'en')
}

export const changeLanguage = async (instance: i18n, language: string) => {
  await instance.changeLanguage(language)
  speak(language)
  setI18nConfig({ ...getI18nConfig(), language })
}
