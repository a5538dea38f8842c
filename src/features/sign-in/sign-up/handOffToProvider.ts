import type { NavigateFunction } from 'react-router'
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'
import { apiService } from '#/api/apiService.ts'
import { startProviderFlow } from '#/auth/providerSignIn.ts'
import type { FormValues } from '#/components/forms/fieldDescription.ts'
import type { LoginConfig } from '#/lib/records/featureConfig.ts'
import { B2cAction } from '#/lib/records/token.ts'
import { accountCreate } from '#/store/slices/accountCreate.ts'
import { auth } from '#/store/slices/auth.ts'
import { writeJson } from '#/store/storage.ts'
import { store } from '#/store/store.ts'

/** Leads to the provider's sign-up page, or to its sign-in page for an address that it knows. */
export const handOffToProvider = async (
  values: FormValues,
  login: LoginConfig,
  navigate: NavigateFunction,
  isShown: { current: boolean },
) => {
  const { tenantId } = store.getState().tenant
  const email = values.emailAddress as string
  const registration = await apiService.getIdpRegisteredBrandsByEmail(email)
  const { existsOnB2C, brandsWhereUserExists = [], isAccountDeleted } = registration
  if (!isShown.current) return
  if (isAccountDeleted) return void store.dispatch(auth.actions.isAccountDeleted(true))

  const userExistsOnCurrentTenant = brandsWhereUserExists.some(({ id }) => id === tenantId)
  const state = existsOnB2C
    ? {
        action: B2cAction.signIn,
        email,
        brands: brandsWhereUserExists.map(({ name }) => name),
        isEmailInputDisabled: !userExistsOnCurrentTenant,
        userExistsOnCurrentTenant,
      }
    : { action: B2cAction.signUp, email }
  if (!existsOnB2C) trackEvent(AnalyticsCategory.signup, AnalyticsAction.homeAzureSignup)

  // The landing sends the consents when the provider has made the account.
  const { emailAddressConfirm: _address, password: _password, passwordConfirm: _again, ...consents } = values
  writeJson('b2c_consent_data', consents)
  // Whoever has an account then finds no form for one on their way back.
  const leadOn = (route: string) => navigate(route, { replace: true })
  await startProviderFlow({ login, tenantId: tenantId!, state, navigate: leadOn })
  store.dispatch(accountCreate.actions.setInitialState())
}
