import { isOutage } from '#/api/apiError.ts'
import { decodeJwt } from '#/api/decodeJwt.ts'
import { trackErrorTrace } from '#/api/reports/errorReporting.ts'
import type { B2cSettings } from '#/lib/records/featureConfig.ts'
import type { B2cAction, RefreshTokenState, StoredToken } from '#/lib/records/token.ts'
import { type HttpFailure, sendHttp } from '#/phone/http.ts'
import { auth } from '#/store/slices/auth.ts'
import { store } from '#/store/store.ts'
import {
  clearRefreshTokenState,
  getIdToken,
  getRefreshTokenState,
  setIdToken,
  setRefreshTokenState,
} from '#/store/tokens.ts'

export interface TokenExchangeResult {
  idToken: StoredToken
  refreshToken?: RefreshTokenState
}

/** The settings of one user flow: its name closes the addresses. */
export const getB2CSettingsByAction = (settings: B2cSettings | undefined, action: B2cAction): B2cSettings => {
  const flow = settings?.userFlow?.[action]
  if (!settings || !flow) {
    trackErrorTrace(`B2C: ${settings ? action : 'b2cSettings'}: Empty B2C configuration`)
    throw new Error('Empty b2c configuration.')
  }
  return { ...settings, authorizeUri: settings.authorizeUri + flow, tokenUri: settings.tokenUri + flow }
}

/** Asks the provider's token endpoint, past the backend's client: none of its headers may go there. */
export const requestTokens = async (
  settings: B2cSettings,
  parameters: Record<string, string>,
  tenantId: number,
  action: B2cAction,
): Promise<TokenExchangeResult> => {
  const request = { method: 'POST', headers: {}, data: new URLSearchParams(parameters) }
  const reply = await sendHttp(settings.tokenUri, request).catch((failure: HttpFailure) => {
    throw isOutage(failure) ? failure : new Error(`The token endpoint answered ${failure.status}`)
  })
  const { id_token, refresh_token } = JSON.parse(reply.data as string) as { id_token: string; refresh_token?: string }
  const { sub, exp } = decodeJwt(id_token)
  if (!sub || !exp) {
    trackErrorTrace('sub or exp are not valid.', 'AuthHelper')
    throw new Error('sub or exp are not valid.')
  }
  return {
    idToken: {
      iss: settings.issuer,
      token: `Bearer ${id_token}`,
      sub,
      tenantId,
      exp,
      scopes: [],
      requirePasswordUpdate: false,
    },
    refreshToken: refresh_token ? { token: refresh_token, action, tenantId } : undefined,
  }
}

const exchangeRefreshToken = (token: string, settings: B2cSettings, tenantId: number, action: B2cAction) =>
  requestTokens(
    settings,
    {
      grant_type: 'refresh_token',
      client_id: settings.clientId,
      scope: 'openid offline_access',
      refresh_token: token,
    },
    tenantId,
    action,
  )

/** Nobody has signed in or out since this was the token of the user. */
const isStillIn = (former?: StoredToken) => former && getIdToken() === former

const refresh = async (settings: B2cSettings, tenantId: number, former?: StoredToken) => {
  const state = getRefreshTokenState()
  if (!state) {
    trackErrorTrace('B2C: refresh-token: Empty refresh token state')
    throw new Error('EMPTY_REFRESH_TOKEN')
  }
  try {
    const flow = getB2CSettingsByAction(settings, state.action)
    const { idToken, refreshToken } = await exchangeRefreshToken(state.token, flow, tenantId, state.action)
    if (refreshToken && getRefreshTokenState() === state) setRefreshTokenState(refreshToken)
    // Whoever has signed out meanwhile stays out.
    if (isStillIn(former)) setIdToken(idToken)
    return idToken
  } catch (error) {
    if (isOutage(error)) throw error
    console.error('Failed to refresh token.', error)
    // By now somebody else may have signed in, whose session goes on.
    if (getRefreshTokenState() === state) void clearRefreshTokenState()
    if (isStillIn(former)) store.dispatch(auth.actions.tokenRefreshFailed(true))
    trackErrorTrace('B2C: refresh-token: Failed to refresh token')
    throw new Error('FAILED_TO_REFRESH_TOKEN')
  }
}

let last: Promise<unknown> = Promise.resolve()

/**
 * Renews the stored tokens and answers the new id token; that of a guest, who has none to renew, is left to the caller. A
 * refusal forgets the refresh token and keeps the id token, an outage changes nothing. One after the other, whoever asks: the
 * provider takes each refresh token once.
 */
export const refreshB2cToken = (settings: B2cSettings, tenantId: number) => {
  const former = getIdToken()
  const refreshed = last.then(() => refresh(settings, tenantId, former))
  last = refreshed.catch(() => undefined)
  return refreshed
}
