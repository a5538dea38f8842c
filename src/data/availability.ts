import { apiService } from '#/api/apiService.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import type { UnavailabilityEntry } from '#/lib/records/availability.ts'
import { saveRecord } from '#/store/knownRecords.ts'
import { availability } from '#/store/slices/availability.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { store, useAppSelector } from '#/store/store.ts'

const name = 'unavailability'

const fetchUnavailability = (tenantId: number, userId: string) =>
  apiService.fetchUnavailability(
    tenantId,
    userId,
    storeUpdate(availability.actions, 'fetchAvailabilityStatus', 'setDeclared'),
  )

/** The days on which the user can't work, asked for on each visit. */
export const useUnavailability = (): Read<UnavailabilityEntry[]> => {
  const { approved, pending, fetchAvailabilityStatus: status } = useAppSelector((state) => state.availability)
  return { data: [...approved, ...pending], status, reload: useUserLoad(fetchUnavailability, { record: name }) }
}

type Declared = Parameters<typeof apiService.createUnavailability>[2]

export const declareUnavailability = async (tenantId: number, userId: string, declared: Declared) => {
  const { dates } = store.getState().availability.application
  const intoStore = storeUpdate(availability.actions, 'createStatus', 'noop')
  await saveRecord(name, () => apiService.createUnavailability(tenantId, userId, declared, intoStore))
  // By now the user may have chosen others.
  if (store.getState().availability.application.dates === dates) store.dispatch(availability.actions.clearApplication())
}
