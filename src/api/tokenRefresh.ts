import { isOutage } from '#/api/apiError.ts'
import { refreshB2cToken } from '#/api/b2cTokens.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { wait } from '#/lib/wait.ts'
import { timedOut, untilSilence } from '#/phone/silence.ts'
import { tabLocks } from '#/phone/tabs.ts'
import { store } from '#/store/store.ts'
import { getIdToken, getRefreshTokenState, loadTokens } from '#/store/tokens.ts'

const giveUpAfter = 30_000
/** The provider's new token isn't accepted by the backend at once. */
const settleTime = 2_000

let running: Promise<boolean> | undefined

const refresh = async () => {
  if (!getRefreshTokenState()) return false
  try {
    console.info('Trying to refresh token')
    const { iss, tenantId } = getIdToken()!
    const method = store.getState().featureConfiguration.login.authMethods?.find(({ issuer }) => issuer === iss)
    if (!method) console.error('Unable to find auth method to refresh token')
    if (method?.type !== 'b2c') return false
    await refreshB2cToken(method, tenantId!)
    await wait(settleTime)
    return true
  } catch (error) {
    if (isOutage(error)) throw error
    console.error('Refresh token error', error)
    return false
  }
}

/** After a failure the start asks once more. */
const unanswered: RequestStatus[] = [RequestStatus.pending, RequestStatus.error]

/**
 * How a token is renewed stands in the tenant's features: at the start one can be refused before they have come. One that
 * can't be renewed may be why they don't.
 */
const untilFeaturesCome = () =>
  new Promise<void>((resolve) => {
    const look = () => {
      const { featureConfigs, fetchFeatureConfigurationsStatus: status } = store.getState().featureConfiguration
      if (getRefreshTokenState() && !featureConfigs.length && unanswered.includes(status)) return
      stop()
      resolve()
    }
    const stop = store.subscribe(look)
    look()
  })

/** The tabs of a browser share their tokens, and the provider takes each refresh token once. */
const refreshInTurn = () =>
  tabLocks?.request('tokenRefresh', async () => {
    const expired = getIdToken()?.token
    await loadTokens()
    return getIdToken()?.token === expired ? refresh() : true
  }) ?? refresh()

const timeOut = async () => {
  await wait(giveUpAfter)
  throw timedOut()
}

/**
 * Answers whether a request that met an expired token may be sent again. One refresh serves all who ask while it runs. A
 * provider that doesn't answer has refused nobody: then this rejects with the outage.
 */
export const handleTokenRefresh = async () => {
  if (!getIdToken()) return false
  running ??= untilFeaturesCome()
    .then(refreshInTurn)
    .finally(() => {
      running = undefined
    })
  return Promise.race([running, timeOut(), untilSilence()])
}
