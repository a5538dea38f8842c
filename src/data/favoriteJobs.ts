import { apiService } from '#/api/apiService.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import type { FavoriteJobRequest, Job } from '#/lib/records/job.ts'
import { favoriteJobs } from '#/store/slices/favoriteJobs.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { store, useAppSelector } from '#/store/store.ts'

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

const { addToFavoriteJobs, removeFromFavoriteJobs, setFavoriteJobs } = favoriteJobs.actions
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

/** A change shows at once; the backend hears of it in its turn. */
export const changeFavorite = (isDelete: boolean, job: Job, user: Pick<FavoriteJobRequest, 'tenantId' | 'userId'>) => {
  sendFavorite(isDelete, { ...user, jobId: job.id })
  store.dispatch(isDelete ? removeFromFavoriteJobs(job) : addToFavoriteJobs(job))
}

/** The jobs that the user has marked, asked for on each visit. */
export const useFavoriteJobs = (): Read<Job[]> => {
  const { favoriteJobs: data, fetchFavoriteJobsStatus: status } = useAppSelector((state) => state.favoriteJobs)
  return { data, status, reload: useUserLoad(loadFavoriteJobs) }
}

/** For lists that mark them. They are asked for when a screen opens that knows of none. */
export const useMarkedJobs = () => {
  useUserLoad(async (tenantId, userId) => {
    const { favoriteJobs: held, job } = store.getState()
    if (job.hasFilterOptionsChanged && !held.favoriteJobs.length) await loadFavoriteJobs(tenantId, userId)
  })
  return useAppSelector((state) => state.favoriteJobs.favoriteJobs)
}
