import { useUserLoad } from '#/components/hooks/useLoad.ts'
import { loadFavoriteJobs } from '#/features/jobs/list/favoriteQueue.ts'
import { store, useAppSelector } from '#/store/store.ts'

/** The user's favourite jobs, for lists that mark them. They are asked for when a screen opens that knows of none. */
export const useFavoriteJobs = () => {
  useUserLoad(async (tenantId, userId) => {
    const { favoriteJobs, job } = store.getState()
    if (job.hasFilterOptionsChanged && !favoriteJobs.favoriteJobs.length) await loadFavoriteJobs(tenantId, userId)
  })
  return useAppSelector((state) => state.favoriteJobs.favoriteJobs)
}
