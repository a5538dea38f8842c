import { apiService } from '#/api/apiService.ts'
import { type Read, useOwnRead, useRead } from '#/components/hooks/useOwnRead.ts'
import type { JobDescription, JobPage } from '#/lib/records/job.ts'
import { job } from '#/store/slices/job.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { store, useAppSelector } from '#/store/store.ts'

const intoStore = storeUpdate(job.actions, 'fetchAppliedJobStatus', 'applyForJob')

/** Whoever opens a job from a list hands over what is known of it; with nothing its page asks for it. */
export const holdJob = (opened?: JobDescription) => store.dispatch(job.actions.applyForJob(opened))

/** The job of the path. Lists hand theirs over whole; what an application knows of its job is shown until all has come. */
export const useJob = (jobId = ''): Read<JobDescription> => {
  const tenantId = useAppSelector((state) => state.tenant.tenantId)
  const applied = useAppSelector((state) => state.job.appliedJob)
  const held = applied?.id === jobId ? applied : undefined
  const load = async () => {
    if (held?.description !== undefined) return held
    const found = await apiService.fetchJob(tenantId!, jobId, intoStore)
    if (!found) throw new Error(`job ${jobId} is not found`)
    return found
  }
  const read = useRead(load, `${tenantId} ${jobId}`)
  return { ...read, data: read.data ?? held }
}

/** What the backend thinks that suits the user. The store holds it, so that a look at a job costs nothing. */
export const useRecommendedJobs = (): Read<JobPage> => {
  const data = useAppSelector((state) => state.job.recommendedJobs)
  const { status, reload } = useOwnRead(async (tenantId) => {
    store.dispatch(job.actions.setRecommendedJobs(await apiService.fetchRecommendedJobs(tenantId)))
  })
  return { data, status, reload }
}
