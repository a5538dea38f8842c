/*
 * Feeds a suggestion field with places that the backend finds for the typed text, in the tenant's
 * name.
 */
import { apiService } from '#/api/apiService.ts'
import { useSuggestions } from '#/components/controls/useSuggestions.ts'
import { useAppSelector } from '#/store/store.ts'

/** Suggests towns and regions for what is typed. */
export const usePlaceSuggestions = (typed: string, minLength: number) => {
  const tenantId = useAppSelector((state) => state.tenant.tenantId)
  const load = async (text: string) => {
    const places = await apiService.searchForLocations(tenantId!, text.toLowerCase())
    // The place's id becomes the key, its description the text to show.
    return places.map(({ place_id, description }) => ({ key: place_id, value: description }))
  }
  return useSuggestions(typed, { minLength, load })
}
