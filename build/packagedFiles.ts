/** Open fonts that suit the brands' own, under the file names that the brand documents give. */
const fonts = {
  'HouschkaHead-Medium.otf': '@fontsource-variable/figtree/files/figtree-latin-wght-normal.woff2',
  'VAGRoundedStd-Thin.otf': '@fontsource-variable/nunito/files/nunito-latin-wght-normal.woff2',
  // Handwriting, for signatures.
  'SignPainterHouseScript.otf': '@fontsource/dancing-script/files/dancing-script-latin-600-normal.woff2',
  'BradleyHandITCTTBold.otf': '@fontsource/caveat/files/caveat-latin-700-normal.woff2',
}

/** The flags of the tenant picker, by the country names of the backend; an unknown country gets the default. */
const flags = {
  Australia: 'au',
  Austria: 'at',
  Belgium: 'be',
  Canada: 'ca',
  Denmark: 'dk',
  France: 'fr',
  Germany: 'de',
  Ireland: 'ie',
  Italy: 'it',
  Liechtenstein: 'li',
  Luxembourg: 'lu',
  Malaysia: 'my',
  Netherlands: 'nl',
  'New Zealand': 'nz',
  Norway: 'no',
  Poland: 'pl',
  Portugal: 'pt',
  Spain: 'es',
  Sweden: 'se',
  Switzerland: 'ch',
  'United Kingdom': 'gb',
  'United States': 'us',
  default: 'un',
}

/** Files that packages bring: where they lie in the app, and in the package. */
export const packagedFiles: Record<string, string> = Object.fromEntries([
  ...Object.entries(fonts).map(([name, file]) => [`fonts/${name}`, file]),
  ...Object.entries(flags).map(([country, code]) => [
    `images/countries/${country}.svg`,
    `flag-icons/flags/4x3/${code}.svg`,
  ]),
])
