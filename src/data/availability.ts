/*
 * Reads the days on which a user can't work, with an empty list where the reply has no `result`,
 * and saves newly declared ones. A declaration also clears the user's selection in the store after
 * the save.
 */
import { apiService } from '#/api/apiService.ts'
import { useKeptRead } from '#/components/hooks/useKeptRead.ts'
import type { UnavailabilityEntry } from '#/lib/records/availability.ts'
import { saveRecord } from '#/store/knownRecords.ts'
import { availability } from '#/store/slices/availability.ts'
import { store } from '#/store/store.ts'

const name = 'unavailability'

/** The days on which the user can't work. */
export const useUnavailability = () =>
  useKeptRead(async (tenantId, userId) => (await apiService.fetchUnavailability(tenantId, userId)).result ?? [], name)

interface Declared {
  /**
   * Compared by reference after the save, so pass the store's own array: a copy with equal dates
   * would leave the selection standing.
   */
  dates: string[]
  reason: UnavailabilityEntry['reason']
}

export const declareUnavailability = async (tenantId: number, userId: string, declared: Declared) => {
  const { dates, reason } = declared
  const change = (known: UnavailabilityEntry[]) => [...known, ...dates.map((date) => ({ date, reason }))]
  // A failed save throws here, which keeps the selection for another try.
  await saveRecord(name, () => apiService.createUnavailability(tenantId, userId, declared), { change })
  // By now the user may have chosen others.
  if (store.getState().availability.application.dates === dates) store.dispatch(availability.actions.clearApplication())
}
