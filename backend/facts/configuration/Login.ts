/*
 * Configures the login, which has no identity provider by default; tenants 101 and 117 each get
 * one of their own.
 */
import type { B2cSettings, LoginConfig } from '#/lib/records/featureConfig.ts'
import type { ConfigurationEntry } from './entry.ts'

/**
 * The tenant's id goes into the issuer and the three user flows, so 101 signs in with
 * "B2C_1_LUMO4_signin_tid101"; the other values are the same for both.
 */
const provider = (tenantId: number): B2cSettings => ({
  type: 'b2c',
  issuer: `https://identity.example.com/tid${tenantId}/v2.0/`,
  clientId: 'lumo4-development',
  authorizeUri: '/idp/authorize?p=',
  tokenUri: '/idp/token?p=',
  jwksUri: '/idp/keys?p=',
  userFlow: {
    signIn: `B2C_1_LUMO4_signin_tid${tenantId}`,
    signUp: `B2C_1_LUMO4_signup_tid${tenantId}`,
    resetPassword: `B2C_1_LUMO4_resetpassword_tid${tenantId}`,
  },
})

/**
 * Sets the flag and the provider together, so neither comes without the other.
 */
const withProvider = (tenantId: number) => ({ config: { isIdpEnabled: true, authMethods: [provider(tenantId)] } })

export const login: ConfigurationEntry = {
  feature: 'Login',
  config: { isIdpEnabled: false, isBiometricEnabled: true, authMethods: [] } satisfies LoginConfig,
  tenants: { 101: withProvider(101), 117: withProvider(117) },
}
