import { apiService } from '#/api/apiService.ts'
import { useRead } from '#/components/hooks/useOwnRead.ts'
import { sortByKeyIgnoreCase } from '#/lib/objects.ts'

const findCountries = async () => sortByKeyIgnoreCase(await apiService.fetchCountries(), 'name')

/** The countries in their order. A form and the page on which one is picked have them from one another. */
export const useCountries = () => useRead(findCountries, '', { keptAs: 'countries' })

/** The cities of a country, by its name, or all of them. */
export const useCities = (country = '') =>
  useRead(() => (country ? apiService.fetchCitiesByCountry(country) : apiService.fetchCities()), country, {
    keptAs: `cities of ${country}`,
  })
