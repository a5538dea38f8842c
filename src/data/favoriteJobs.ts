import { apiService } from '#/api/apiService.ts'
import { useKeptRead } from '#/components/hooks/useKeptRead.ts'
import { useSaves } from '#/components/hooks/useSaves.ts'
import type { Job } from '#/lib/records/job.ts'
import { lastReplies, saveRecord, withSaves, without } from '#/store/knownRecords.ts'
import { useAppSelector } from '#/store/store.ts'

const name = 'favorite-jobs'

const fetchFavoriteJobs = async (tenantId: number, userId: string) =>
  (await apiService.fetchFavoriteJobs(tenantId, userId)).result

/** The jobs that the user has marked. */
export const useFavoriteJobs = (isWanted = true) => useKeptRead(isWanted && fetchFavoriteJobs, name)

/** For lists that mark them: a heart can be tapped before they have come. A filter left as it was asks for none again. */
export const useMarkedJobs = () => {
  const hasChanged = useAppSelector((state) => state.job.hasFilterOptionsChanged)
  const { data } = useFavoriteJobs(hasChanged || !lastReplies.has(name))
  const [saves] = useSaves(name)
  return data ?? withSaves<Job[]>({ data: [], askedAt: 0 }, saves)
}

export const addFavorite = (tenantId: number, userId: string, job: Job) => {
  const { id } = job
  const change = (known: Job[]) => [...known.filter((one) => one.id !== id), job]
  return saveRecord(name, () => apiService.createFavoriteJob({ tenantId, userId, jobId: id }), { id, change })
}

export const removeFavorite = (tenantId: number, userId: string, { id }: Job) =>
  saveRecord(name, () => apiService.deleteFavoriteJob({ tenantId, userId, jobId: id }), { id, change: without(id) })
