import { AnalyticsAction, AnalyticsCategory, ProfileAnalyticsAction, trackEvent } from '#/api/reports/analytics.ts'
import type { ApiError } from '#/api/apiError.ts'
import { trackErrorTrace, trackValidationError } from '#/api/reports/errorReporting.ts'
import { loadFeatureConfigurations } from '#/api/loadFeatureConfigurations.ts'
import { saveProfile } from '#/data/profile.ts'
import type { UserProfile } from '#/lib/records/user.ts'

/** Saves the profile; the tenant's settings can depend on it and are asked for anew. */
export const savePersonalDetails = async (
  tenantId: number,
  userId: string,
  details: (newest: UserProfile) => object,
) => {
  const form = ProfileAnalyticsAction.personalDetails
  try {
    await saveProfile((newest) => ({ tenantId, userId, ...details(newest) }))
  } catch (error) {
    trackValidationError(error as Partial<ApiError>, form)
    trackErrorTrace(String(error))
    throw error
  }
  trackEvent(AnalyticsCategory.forms, AnalyticsAction.validationOk, form)
  // What can't be read now doesn't undo the save.
  await loadFeatureConfigurations(tenantId, userId).catch(() => undefined)
}
