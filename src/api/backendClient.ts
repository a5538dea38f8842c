/*
 * Builds the one client through which requests reach the backend. Before a request, three hooks
 * add the tenant, the id token and the trace id as they are at that moment. An expired token goes
 * to handleTokenRefresh, other failures pass authError.
 */
import type { ApiError } from '#/api/apiError.ts'
import { HttpClient, type RequestHandle } from '#/api/httpClient.ts'
import { sessionEndToast } from '#/api/toastRules.ts'
import { handleTokenRefresh } from '#/api/tokenRefresh.ts'
import { reloadApp } from '#/lib/addresses.ts'
import { Environment } from '#/lib/environment.ts'
import { generateRequestTrace } from '#/lib/random.ts'
import { getDevicePlatform } from '#/phone/platform.ts'
import { closeSession } from '#/store/session.ts'
import { getStoredTenantId } from '#/store/storage.ts'
import { store } from '#/store/store.ts'
import { keepErrorToast } from '#/store/toasts.ts'
import { getIdToken } from '#/store/tokens.ts'

export const RequestHeader = {
  ContentType: 'Content-Type',
  XRequestTraceId: 'X-Request-TraceId',
  XDevicePlatform: 'X-Device-Platform',
  XApiVersion: 'X-Api-Version',
  OcpApimSubscriptionKey: 'Ocp-Apim-Subscription-Key',
  XEnvironment: 'X-Environment',
  XTenantId: 'X-TenantId',
  XClientTraceId: 'X-Client-TraceId',
  authorization: 'authorization',
} as const

/** The headers that hold for the app's whole run; one without a value isn't sent. */
const buildDefaultHeaders = () => ({
  [RequestHeader.ContentType]: 'application/json',
  [RequestHeader.XRequestTraceId]: generateRequestTrace(),
  [RequestHeader.XDevicePlatform]: getDevicePlatform(),
  [RequestHeader.XApiVersion]: '1.1',
  [RequestHeader.OcpApimSubscriptionKey]: Environment.getRwmBackendApimKey(),
  [RequestHeader.XEnvironment]: Environment.getRwmBackendApimEnvironment(),
})

/**
 * Without a stored tenant the header carries the text "null".
 */
const addTenant = (handle: RequestHandle) => handle.setHeader(RequestHeader.XTenantId, getStoredTenantId() ?? 'null')

/**
 * Read anew for each request, so a renewed token takes effect with the next one.
 */
const addAuthorizationToken = (handle: RequestHandle) =>
  handle.setHeader(RequestHeader.authorization, getIdToken()?.token ?? null)

/**
 * `||` and not `??`: an empty id of the user also gives way to the app's own.
 */
const addClientTraceId = (handle: RequestHandle) =>
  handle.setHeader(RequestHeader.XClientTraceId, store.getState().auth.user?.clientTraceId || Environment.clientTraceId)

/** A token that the backend rejects, and that no refresh has mended, ends the session. */
const authError = async (_handle: unknown, _reply: unknown, { response }: ApiError) => {
  // Other errors leave the session alone.
  if (response.data.errorName !== 'AuthAzureIdpPayloadVerificationError') return
  // Awaited, so that the session is closed before the reload starts the app again. The toast too
  // has to be kept before the reload, which ends the running page.
  await closeSession({ token: 'forgetWithRefreshToken' })
  keepErrorToast(sessionEndToast)
  reloadApp()
}

/**
 * Address and default headers are computed once, on import. A value that can change during the run
 * belongs in a `beforeRequest` hook.
 */
export const backendClient = new HttpClient({
  baseURL: Environment.getCandidateBackendUrl(),
  headers: buildDefaultHeaders(),
  hooks: {
    beforeRequest: [addTenant, addAuthorizationToken, addClientTraceId],
    responseError: [authError],
    tokenExpiredError: [handleTokenRefresh],
  },
})
