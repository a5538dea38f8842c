import dayjs from 'dayjs'
import i18next, { type i18n } from 'i18next'
import ChainedBackend from 'i18next-chained-backend'
import HttpBackend from 'i18next-http-backend'
import LocalStorageBackend from 'i18next-localstorage-backend'
import { initReactI18next } from 'react-i18next'
import { apiService } from '#/api/apiService.ts'
import type { LocalizationConfig } from '#/lib/records/featureConfig.ts'
import { getI18nConfig, setI18nConfig } from '#/store/storage.ts'
import { store } from '#/store/store.ts'

const sevenDays = 604_800_000
const rememberedLanguageKey = 'i18nextLng'

/** The language that the user had last; the identity provider's pages open in it. */
export const getRememberedLanguage = () => localStorage.getItem(rememberedLanguageKey) ?? undefined

const rememberLanguage = (language: string) => localStorage.setItem(rememberedLanguageKey, language)

/** Reads a file of texts through the backend client, so that it carries the tenant and the usual headers. */
const requestTexts: NonNullable<ConstructorParameters<typeof HttpBackend>[1]>['request'] = (
  _options,
  url,
  _payload,
  callback,
) => {
  apiService.fetchSingle(url, undefined, false).then(
    (texts) => callback(null, { status: 200, data: JSON.stringify(texts) }),
    (error: unknown) => callback(error, { status: 500, data: '' }),
  )
}

/** Sets the texts up: from the cache on this phone where it has them, else from the backend. */
export const initI18n = async (language: string, { whitelist, i18nVersion, languages }: LocalizationConfig) => {
  const { tenantId } = store.getState().tenant
  await i18next
    .use(ChainedBackend)
    .use(initReactI18next)
    .init({
      lng: language,
      fallbackLng: language,
      supportedLngs: whitelist?.includes(language) ? whitelist : undefined,
      load: 'currentOnly',
      ns: ['common', 'validation'],
      defaultNS: 'common',
      debug: true,
      returnObjects: true,
      interpolation: { escapeValue: false },
      backend: {
        backends: [LocalStorageBackend, HttpBackend],
        backendOptions: [
          {
            prefix: `lumo4_${tenantId}_`,
            expirationTime: sevenDays,
            defaultVersion: i18nVersion ?? '1.0.0',
            store: localStorage,
          },
          { loadPath: 'i18n/{{lng}}/{{ns}}.json', request: requestTexts },
        ],
      },
    })
  rememberLanguage(language)
  setDateLocale(language)
  setI18nConfig({ featureConfigLanguages: languages, language })
}

const dateLocales: Record<string, () => Promise<unknown>> = {
  'fr-ca': () => import('dayjs/locale/fr-ca'),
  'es-us': () => import('dayjs/locale/es-us'),
  pl: () => import('dayjs/locale/pl'),
  es: () => import('dayjs/locale/es'),
  de: () => import('dayjs/locale/de'),
}

/** Month names follow when their file has arrived; English ones are built in. */
const setDateLocale = (language: string) => {
  const locale = language.toLowerCase()
  const known = [locale, locale.split('-')[0]!].find((name) => name in dateLocales)
  if (known) void dateLocales[known]!().then(() => dayjs.locale(known))
  else dayjs.locale('en')
}

export const changeLanguage = async (instance: i18n, language: string) => {
  await instance.changeLanguage(language)
  rememberLanguage(language)
  setDateLocale(language)
  setI18nConfig({ ...getI18nConfig(), language })
}
