/** Countries with their cities, as the personal-details forms offer them. */
const places = {
  Canada: ['CA', '1', ['Calgary', 'Guelph', 'Halifax', 'Hamilton', 'Mississauga', 'Montréal', 'Ottawa', 'Toronto']],
  'United States': ['US', '1', ['Atlanta', 'Austin', 'Boston', 'Chicago', 'Denver', 'Phoenix', 'Seattle']],
  Poland: ['PL', '48', ['Gdańsk', 'Kraków', 'Łódź', 'Poznań', 'Warszawa', 'Wrocław']],
  Spain: ['ES', '34', ['Barcelona', 'Bilbao', 'Madrid', 'Sevilla', 'Valencia']],
  Switzerland: ['CH', '41', ['Basel', 'Bern', 'Genève', 'Lausanne', 'Zürich']],
  Germany: ['DE', '49', ['Berlin', 'Hamburg', 'Köln', 'München']],
} satisfies Record<string, [string, string, string[]]>

/**
 * Ids follow the order of places: Canada is "c1", Germany "c6". Add new countries at the end,
 * since profiles.ts refers to "c1".
 */
export const countries = Object.entries(places).map(([name, [code, callingCode]], index) => ({
  id: `c${index + 1}`,
  name,
  code,
  callingCode,
}))

/**
 * Numbering restarts in each country, and the country code keeps ids apart: Toronto, eighth in
 * Canada, is "CA8". The country field holds the name, not the id.
 */
export const cities = Object.entries(places).flatMap(([country, [code, , names]]) =>
  names.map((name, index) => ({ id: `${code}${index + 1}`, name, country })),
)

/**
 * Order matters here too: profiles.ts takes slice(9, 11), which gives "i10" and "i11", logistics
 * and manufacturing.
 */
export const industries = [
  'Accounting and finance',
  'Administration',
  'Construction',
  'Customer service',
  'Education',
  'Engineering',
  'Health care',
  'Hospitality',
  'Information technology',
  'Logistics and warehousing',
  'Manufacturing',
  'Sales',
  'Transport',
].map((name, index) => ({ id: `i${index + 1}`, name }))
