/*
 * Sends a guest to the identity provider's page or to the app's own login route, as the tenant's
 * login configuration in the store decides.
 */
import type { NavigateFunction } from 'react-router'
import { startB2cSignIn } from '#/auth/providerSignIn.ts'
import { FeatureName, type LoginConfig } from '#/lib/records/featureConfig.ts'
import { findFeatureConfig } from '#/store/featureConfig.ts'
import { store } from '#/store/store.ts'

/** Leads a guest from any screen to the tenant's sign-in. */
export const signInGuest = async (navigate: NavigateFunction) => {
  const { featureConfiguration, tenant } = store.getState()
  const login: LoginConfig | undefined = findFeatureConfig(
    FeatureName.Login,
    featureConfiguration.featureConfigs,
  )?.config
  // A tenant without a login configuration ends here too, since `login` is then undefined.
  if (!login?.isIdpEnabled || !tenant.tenantId) return navigate('/login')
  await startB2cSignIn({ login, tenantId: tenant.tenantId, navigate })
}
