import { apiService } from '#/api/apiService.ts'
import { jobAlerts } from '#/store/slices/jobAlerts.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'

const update = storeUpdate(jobAlerts.actions, 'getAllJobAlerts', 'setAllJobAlerts')

/** The user's alerts, with the answers that their form offers. */
export const loadJobAlerts = (tenantId: number, userId: string) =>
  apiService.fetchAllJobAlerts(tenantId, userId, update)
