import { apiService } from '#/api/apiService.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import type { UserSkills } from '#/lib/records/skill.ts'
import { skills } from '#/store/slices/skills.ts'
import { useAppSelector } from '#/store/store.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'

/** The user's skills with the names of categories and levels, read anew on each visit. */
export const useSkills = (): Read<UserSkills> => {
  const slice = useAppSelector((state) => state.skills)
  const reload = useUserLoad((tenantId, userId) =>
    apiService.fetchUserSkills(tenantId, userId, storeUpdate(skills.actions, 'apiStatus', 'setUserSkills')),
  )
  const hasArrived = slice.apiStatus === RequestStatus.success || Object.keys(slice.categories).length > 0
  return { data: hasArrived ? slice : null, status: slice.apiStatus, reload }
}
