/** The names of months and days by language, a file each. English ones are built in. */
export const files: Record<string, () => Promise<unknown>> = {
  // Each entry is a function, so a language is fetched only when `loadNames` calls it. Keys are in
  // lower case because the lookup lowers the code first, and they double as the names that
  // `dayjs.locale` takes.
  ar: () => import('dayjs/locale/ar'),
  bg: () => import('dayjs/locale/bg'),
  ca: () => import('dayjs/locale/ca'),
  cs: () => import('dayjs/locale/cs'),
  cy: () => import('dayjs/locale/cy'),
  da: () => import('dayjs/locale/da'),
  de: () => import('dayjs/locale/de'),
  'de-at': () => import('dayjs/locale/de-at'),
  'de-ch': () => import('dayjs/locale/de-ch'),
  el: () => import('dayjs/locale/el'),
  es: () => import('dayjs/locale/es'),
  'es-mx': () => import('dayjs/locale/es-mx'),
  'es-us': () => import('dayjs/locale/es-us'),
  et: () => import('dayjs/locale/et'),
  eu: () => import('dayjs/locale/eu'),
  fi: () => import('dayjs/locale/fi'),
  fr: () => import('dayjs/locale/fr'),
  'fr-ca': () => import('dayjs/locale/fr-ca'),
  'fr-ch': () => import('dayjs/locale/fr-ch'),
  ga: () => import('dayjs/locale/ga'),
  gl: () => import('dayjs/locale/gl'),
  hi: () => import('dayjs/locale/hi'),
  hr: () => import('dayjs/locale/hr'),
  ht: () => import('dayjs/locale/ht'),
  hu: () => import('dayjs/locale/hu'),
  it: () => import('dayjs/locale/it'),
  'it-ch': () => import('dayjs/locale/it-ch'),
  ja: () => import('dayjs/locale/ja'),
  ko: () => import('dayjs/locale/ko'),
  lb: () => import('dayjs/locale/lb'),
  lt: () => import('dayjs/locale/lt'),
  lv: () => import('dayjs/locale/lv'),
  mi: () => import('dayjs/locale/mi'),
  mk: () => import('dayjs/locale/mk'),
  ms: () => import('dayjs/locale/ms'),
  // Also reached by "no", which has no entry of its own and comes here through `aliases`.
  nb: () => import('dayjs/locale/nb'),
  nl: () => import('dayjs/locale/nl'),
  'nl-be': () => import('dayjs/locale/nl-be'),
  nn: () => import('dayjs/locale/nn'),
  'pa-in': () => import('dayjs/locale/pa-in'),
  pl: () => import('dayjs/locale/pl'),
  pt: () => import('dayjs/locale/pt'),
  'pt-br': () => import('dayjs/locale/pt-br'),
  ro: () => import('dayjs/locale/ro'),
  ru: () => import('dayjs/locale/ru'),
  sk: () => import('dayjs/locale/sk'),
  sl: () => import('dayjs/locale/sl'),
  sq: () => import('dayjs/locale/sq'),
  sr: () => import('dayjs/locale/sr'),
  sv: () => import('dayjs/locale/sv'),
  ta: () => import('dayjs/locale/ta'),
  th: () => import('dayjs/locale/th'),
  'tl-ph': () => import('dayjs/locale/tl-ph'),
  tr: () => import('dayjs/locale/tr'),
  uk: () => import('dayjs/locale/uk'),
  ur: () => import('dayjs/locale/ur'),
  vi: () => import('dayjs/locale/vi'),
  // Serves every Chinese code but "zh-TW": "zh-HK" finds no entry for its region and falls back to
  // "zh".
  zh: () => import('dayjs/locale/zh'),
  'zh-tw': () => import('dayjs/locale/zh-tw'),
}

/** Other codes of languages that have a file. */
const aliases: Partial<Record<string, string>> = { no: 'nb', pa: 'pa-in', fil: 'tl-ph', tl: 'tl-ph' }

/** Loads the region's own names where there are any, else those of the language; answers what they are called. */
export const loadNames = async (language: string) => {
  // Codes come as "fr-CA", while the keys are written like "fr-ca".
  const region = language.toLowerCase()
  const spoken = region.split('-')[0]!
  // From the most exact to the loosest: "fr-CA" finds "fr-ca", "pl-PL" finds "pl", and "fil-PH"
  // gets to "tl-ph" by its alias. The empty string stands for no alias and matches no key.
  const name = [region, spoken, aliases[spoken] ?? ''].find((one) => one in files)
  // Awaited before the name is returned, because importing the file is what makes the names known
  // to dayjs. English finds no entry, so nothing is loaded and the answer is undefined.
  if (name) await files[name]!()
  return name
}
