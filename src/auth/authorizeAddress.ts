import { getB2CSettingsByAction } from '#/api/b2cTokens.ts'
import { startProof } from '#/auth/pkce.ts'
import { getRememberedLanguage } from '#/i18n/setUp.ts'
import { encodeBase64 } from '#/lib/encoding.ts'
import { Environment } from '#/lib/environment.ts'
import type { B2cSettings } from '#/lib/records/featureConfig.ts'
import type { B2cAction } from '#/lib/records/token.ts'
import { getIdpLocalization } from '#/store/storage.ts'

/** What the app tells the provider's pages, and gets back unchanged with the redirect. */
export interface B2cState {
  action: B2cAction
  /** Filled into the provider's form. */
  email?: string
  /** The brands under which the address has an account already. */
  brands?: string[]
  isEmailInputDisabled?: boolean
  userExistsOnCurrentTenant?: boolean
  /** The flow from which this one was started. */
  from?: B2cAction
  header?: string
  /** "goback" when the user left by the page's back link. */
  reason?: string
  /** The app starts anew when a browser returns, and would speak the tenant's language. */
  selectedLanguage?: string
}

/** The provider's pages read bytes: characters beyond one byte are escaped in the JSON. */
const encodeState = (value: object) =>
  encodeBase64(
    JSON.stringify(value).replace(
      /[^\0-\xff]/g,
      (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
    ),
  )

/** Where the provider returns to. */
export const getRedirectUrl = () =>
  new URL(`${Environment.getCandidateFrontendUrl()}aadlogin/token`, window.location.href).href

/** The address of the provider's page for a user flow. Only the latest one made can be completed. */
export const getAuthorizeUrl = async (settings: B2cSettings | undefined, tenantId: number, state: B2cState) => {
  const { authorizeUri, clientId } = getB2CSettingsByAction(settings, state.action)
  const challenge = await startProof()
  const selectedLanguage = getRememberedLanguage()
  const languageState = { localizationOptions: getIdpLocalization(), selectedLanguage }
  return [
    authorizeUri,
    `client_id=${clientId}`,
    'response_type=code',
    `code_challenge=${challenge}`,
    'code_challenge_method=S256',
    `redirect_uri=${encodeURIComponent(getRedirectUrl())}`,
    'scope=openid',
    'response_mode=fragment',
    'prompt=login',
    `state=${encodeURIComponent(encodeState({ ...state, selectedLanguage }))}`,
    `languagestate=${encodeURIComponent(encodeState(languageState))}`,
    `tenantId=${tenantId}`,
    `ui_locales=${selectedLanguage?.split('-')[0] ?? 'en'}`,
  ].join('&')
}
