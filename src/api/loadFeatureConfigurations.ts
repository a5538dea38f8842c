import { apiService } from '#/api/apiService.ts'
import { featureConfiguration } from '#/store/slices/featureConfiguration.ts'
import { type StoreUpdate, storeUpdate } from '#/store/storeUpdate.ts'
import { store } from '#/store/store.ts'

export const configurationUpdate = storeUpdate(
  featureConfiguration.actions,
  'fetchFeatureConfigurationsStatus',
  'setFeatureConfigurations',
)

let latest: StoreUpdate

/** Fills the store with the tenant's features: those of the user, or a guest's. What was asked for last counts. */
export const loadFeatureConfigurations = (tenantId: number, userId?: string | null) => {
  const update: StoreUpdate = {
    ...configurationUpdate,
    dispatch: (action) => update === latest && configurationUpdate.dispatch(action),
  }
  latest = update
  return userId
    ? apiService.fetchFeatureConfigurationsByUserId(tenantId, userId, update)
    : apiService.fetchFeatureConfigurationsAsGuest(tenantId, update)
}

/** Asks again for what an earlier request could not bring; without it nobody can sign in. */
export const loadMissingFeatureConfigurations = async () => {
  const { tenant, auth, featureConfiguration: present } = store.getState()
  const isWanted = present.featureConfigs.length === 0 && present.fetchFeatureConfigurationsStatus !== 'pending'
  if (isWanted && tenant.tenantId) await loadFeatureConfigurations(tenant.tenantId, auth.userId).catch(() => undefined)
}
