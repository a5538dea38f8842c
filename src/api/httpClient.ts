import { ApiError, type ApiErrorBody, errorNameOf, type FailedReply } from '#/api/apiError.ts'
import { trackApiError } from '#/api/reports/errorReporting.ts'
import { logFailure, logReply, logRequest } from '#/api/requestLog.ts'
import { chooseToast, type ToastAnswer } from '#/api/toastRules.ts'
import { parseJson } from '#/lib/json.ts'
import { deepMerge } from '#/lib/objects.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { type HttpFailure, sendHttp } from '#/phone/http.ts'
import { auth } from '#/store/slices/auth.ts'
import type { StoreUpdate } from '#/store/storeUpdate.ts'
import { store } from '#/store/store.ts'
import { showErrorToast } from '#/store/toasts.ts'
import { getIdToken } from '#/store/tokens.ts'

/** One attempt of a request, as its hooks see it. */
export interface RequestHandle {
  /** Null clears what an earlier hook has set. The request's own headers win over both. */
  setHeader: (name: string, value: string | null) => void
}

export interface RequestHooks {
  /** Start in their order, at once: a request bears the token of the moment at which it was made. */
  beforeRequest?: ((handle: RequestHandle) => unknown)[]
  /** Run until one answers true: the token is fresh, the request may be sent again. One rejects with an outage. */
  tokenExpiredError?: (() => Promise<boolean>)[]
  /** Run all at once after a failure. */
  responseError?: ((handle: RequestHandle, reply: FailedReply, error: ApiError) => unknown)[]
  dataTransform?: ((data: unknown) => unknown)[]
}

/** Lets a caller decide on the toast of its failed request. */
export type OnErrorToast = (handle: RequestHandle, reply: FailedReply, error: ApiError) => Promise<ToastAnswer>

type Headers = Record<string, string | number | boolean | null | undefined>

export interface HttpClientOptions {
  baseURL?: string
  headers?: Headers
  hooks?: RequestHooks
}

export interface RequestOptions {
  url: string
  method: string
  headers?: Headers
  data?: unknown
  responseType?: string
  /** Merged into what is sent. */
  config?: object
  hooks?: RequestHooks
  storeUpdate?: StoreUpdate
  onErrorToast?: OnErrorToast
  /** The reply is the same for everybody: it counts also when the user who has asked has left. */
  isOfTenant?: boolean
  /** A sign-in is for nobody who is in yet: this tells whether somebody still waits for it. */
  isAwaited?: () => boolean
}

const failedReply = ({ error, headers, status }: HttpFailure): FailedReply => {
  const body = parseJson<unknown>(error)
  const data =
    typeof body === 'object' && body !== null ? (body as ApiErrorBody) : { error, message: error, name: error }
  return { data, headers, status }
}

/**
 * Tells later whether the user who asks now has left meanwhile, or the guest who asks for what only guests are told. The
 * token is there before the user is known. A request that lacks one comes too late already, such as the read that follows
 * a save.
 */
const watchUser = ({ url, isAwaited }: RequestOptions) => {
  if (isAwaited) return (isTokenRefused = false) => isTokenRefused || !isAwaited()
  const asker = getIdToken()?.sub
  const isForAsker = asker || url.includes('/guest')
  return (lacksToken = false) => (isForAsker ? getIdToken()?.sub !== asker : lacksToken)
}

/** Sends requests, keeps their status in the store and reports their failures, each once. */
export class HttpClient {
  readonly #options: HttpClientOptions

  constructor(options: HttpClientOptions = {}) {
    this.#options = options
  }

  setHooks(hooks: RequestHooks) {
    this.#options.hooks = hooks
  }

  /** The headers that have a value, as texts. */
  cleanHeaders({ headers }: { headers?: Headers }) {
    return Object.fromEntries(
      Object.entries(headers ?? {}).flatMap(([name, value]) => (value ? [[name, String(value)]] : [])),
    )
  }

  /**
   * Resolves with the reply's data; rejects with an `ApiError` after reporting it. It rejects as well when whoever has asked
   * has left: the reply is for nobody else.
   */
  request<Data>(options: RequestOptions) {
    return this.#attempt(options, watchUser(options), true) as Promise<Data>
  }

  #hooks<Kind extends keyof RequestHooks>(kind: Kind, options: RequestOptions) {
    return [...(this.#options.hooks?.[kind] ?? []), ...(options.hooks?.[kind] ?? [])] as NonNullable<RequestHooks[Kind]>
  }

  async #attempt(
    options: RequestOptions,
    hasLeft: (lacksToken?: boolean) => boolean,
    mayRefresh: boolean,
  ): Promise<unknown> {
    const { storeUpdate } = options
    const setStatus = (value: RequestStatus) =>
      storeUpdate?.dispatch(storeUpdate.setStatusAction({ name: storeUpdate.setStatusName, value }))

    setStatus(RequestStatus.pending)
    const hookHeaders: Record<string, string | null> = {}
    const handle: RequestHandle = { setHeader: (name, value) => void (hookHeaders[name] = value) }
    await Promise.all(this.#hooks('beforeRequest', options).map((hook) => hook(handle)))

    let data: unknown
    try {
      data = await this.#send(options, hookHeaders)
    } catch (failure) {
      let error = new ApiError(failedReply(failure as HttpFailure))
      logFailure(options.url, error.response.data)
      const { errorName, frameworkError } = error.response.data
      const isTokenRefused = errorName === 'AuthAzureIdpPayloadVerificationError'
      const isExpired = isTokenRefused && frameworkError === 'JwtTokenExpiredError'
      // While the token can't be renewed for want of an answer, that is what has failed: nobody has refused the user.
      const noteOutage = (outage: HttpFailure) => void (error = new ApiError(failedReply(outage)))
      const isRefreshed = isExpired && mayRefresh && (await this.#refreshToken(options).catch(noteOutage))
      if (isRefreshed && !hasLeft()) return this.#attempt(options, hasLeft, false)

      trackApiError(error.code, errorNameOf(error))
      // The failure must neither end the next user's session nor trouble them.
      if (hasLeft(isTokenRefused)) throw error
      if (errorName === 'AccountDeleted') store.dispatch(auth.actions.isAccountDeleted(true))
      await Promise.all(this.#hooks('responseError', options).map((hook) => hook(handle, error.response, error)))
      setStatus(RequestStatus.error)
      const toast = chooseToast(errorNameOf(error), await options.onErrorToast?.(handle, error.response, error))
      if (toast) showErrorToast(toast)
      throw error
    }

    if (hasLeft() && !options.isOfTenant) throw new Error('The user has left')
    setStatus(RequestStatus.success)
    for (const transform of this.#hooks('dataTransform', options)) data = transform(data)
    storeUpdate?.dispatch(storeUpdate.dataUpdateAction(data as never))
    return data
  }

  async #refreshToken(options: RequestOptions) {
    for (const refresh of this.#hooks('tokenExpiredError', options)) if (await refresh()) return true
    return false
  }

  async #send({ url, method, headers, data, responseType, config }: RequestOptions, hookHeaders: Headers) {
    const { baseURL = '', headers: defaults } = this.#options
    const request = { url, method, headers: { ...hookHeaders, ...defaults, ...headers }, data, responseType }
    if (config) deepMerge(request, config)
    const address = /^https?:\/\//.test(request.url) ? request.url : baseURL + request.url
    const sent = { ...request, headers: this.cleanHeaders(request) }
    logRequest(address, sent)
    const reply = await sendHttp(address, sent)
    const text = typeof reply.data === 'string' ? reply.data.trim() : undefined
    const said = parseJson<unknown>(text)
    const received = said === undefined ? (text ?? reply.data) : said
    logReply(received)
    return received
  }
}
