import { apiService } from '#/api/apiService.ts'
import type { FavoriteJobRequest } from '#/lib/records/job.ts'
import { favoriteJobs } from '#/store/slices/favoriteJobs.ts'
import { store } from '#/store/store.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'

/** Ends with the last change that is still on its way. */
let changes: Promise<unknown> = Promise.resolve()

/** Changes reach the backend one at a time, in the order of the taps. One that fails stays as it was tapped. */
export const sendFavorite = (isDelete: boolean, request: FavoriteJobRequest) => {
  const send = async () => {
    // Whoever has signed in since has favourites of their own.
    if (store.getState().auth.userId !== request.userId) return
    await (isDelete ? apiService.deleteFavoriteJob(request) : apiService.createFavoriteJob(request))
  }
  changes = changes.then(send).catch(() => undefined)
}

const { setFavoriteJobs } = favoriteJobs.actions
const update = storeUpdate(favoriteJobs.actions, 'fetchFavoriteJobsStatus', 'setFavoriteJobs')

/** Asks once the backend knows of every tap, and again when there was another one meanwhile. */
export const loadFavoriteJobs = async (tenantId: number, userId: string): Promise<void> => {
  await changes
  const known = changes
  await apiService.fetchFavoriteJobs(tenantId, userId, {
    ...update,
    dataUpdateAction: (page: { result: [] }) =>
      setFavoriteJobs(known === changes ? page : { result: store.getState().favoriteJobs.favoriteJobs }),
  })
  if (known !== changes) await loadFavoriteJobs(tenantId, userId)
}
