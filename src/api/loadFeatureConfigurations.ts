import { apiService } from '#/api/apiService.ts'
import { featureConfiguration } from '#/store/slices/featureConfiguration.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'

/** Fills the store with the tenant's features: those of the user, or a guest's. */
export const loadFeatureConfigurations = (tenantId: number, userId?: string | null) => {
  const update = storeUpdate(
    featureConfiguration.actions,
    'fetchFeatureConfigurationsStatus',
    'setFeatureConfigurations',
  )
  return userId
    ? apiService.fetchFeatureConfigurationsByUserId(tenantId, userId, update)
    : apiService.fetchFeatureConfigurationsAsGuest(tenantId, update)
}
