import { apiService } from '#/api/apiService.ts'
import { rememberedReply, orRememberedReply } from '#/api/rememberedReply.ts'
import type { FeatureConfig } from '#/lib/records/featureConfig.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { featureConfiguration } from '#/store/slices/featureConfiguration.ts'
import { type StoreUpdate, storeUpdate } from '#/store/storeUpdate.ts'
import { store } from '#/store/store.ts'

export const configurationUpdate = storeUpdate(
  featureConfiguration.actions,
  'fetchFeatureConfigurationsStatus',
  'setFeatureConfigurations',
)

let latest: StoreUpdate

/** Fills the store with what the phone knows of the features of guests; answers whether it does. */
export const recallFeatureConfigurations = (tenantId: number) => {
  const features = rememberedReply<FeatureConfig[]>('guestFeatures', tenantId)
  if (features) store.dispatch(featureConfiguration.actions.setFeatureConfigurations(features))
  return Boolean(features)
}

/** Fills the store with the tenant's features: those of the user, or a guest's. What was asked for last counts. */
export const loadFeatureConfigurations = (tenantId: number, userId?: string | null) => {
  const update: StoreUpdate = {
    ...configurationUpdate,
    dispatch: (action) => update === latest && configurationUpdate.dispatch(action),
  }
  latest = update
  if (userId) return apiService.fetchFeatureConfigurationsByUserId(tenantId, userId, update)
  const asked = apiService.fetchFeatureConfigurationsAsGuest(tenantId, update)
  return orRememberedReply('guestFeatures', tenantId, asked, (features) =>
    update.dispatch(featureConfiguration.actions.setFeatureConfigurations(features)),
  )
}

/** Asks again for what an earlier request could not bring; without it nobody can sign in. */
export const loadMissingFeatureConfigurations = async () => {
  const { tenant, auth, featureConfiguration: present } = store.getState()
  const { featureConfigs, fetchFeatureConfigurationsStatus: status } = present
  const isWanted = status === RequestStatus.error || (!featureConfigs.length && status !== RequestStatus.pending)
  if (isWanted && tenant.tenantId) await loadFeatureConfigurations(tenant.tenantId, auth.userId).catch(() => undefined)
}
