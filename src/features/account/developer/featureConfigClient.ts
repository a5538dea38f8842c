/*
 * Sends changed feature settings to the candidate backend as PATCH requests. One client is made
 * when the module loads and shared by its importers. Fixed headers are given at that moment, while
 * a hook adds the tenant and the token before each request.
 */
import { RequestHeader } from '#/api/backendClient.ts'
import { HttpClient } from '#/api/httpClient.ts'
import { path } from '#/api/path.ts'
import { Environment } from '#/lib/environment.ts'
import type { FeatureConfig } from '#/lib/records/featureConfig.ts'
import { generateRequestTrace } from '#/lib/random.ts'
import { getStoredTenantId } from '#/store/storage.ts'
import type { StoreUpdate } from '#/store/storeUpdate.ts'
import { getIdToken } from '#/store/tokens.ts'

type Id = string | number

class FeatureConfigClient extends HttpClient {
  constructor() {
    super({
      baseURL: Environment.getCandidateBackendUrl(),
      headers: {
        [RequestHeader.ContentType]: 'application/json',
        [RequestHeader.XClientTraceId]: Environment.clientTraceId,
        [RequestHeader.XRequestTraceId]: generateRequestTrace(),
        [RequestHeader.XDevicePlatform]: 'web',
        [RequestHeader.XApiVersion]: '1.0',
      },
      hooks: {
        beforeRequest: [
          ({ setHeader }) => {
            // Read at request time, because the client is older than most sessions: values taken
            // in the constructor would miss a later sign-in or change of tenant. A missing value
            // is passed as null.
            setHeader(RequestHeader.XTenantId, getStoredTenantId() ?? null)
            setHeader(RequestHeader.authorization, getIdToken()?.token ?? null)
          },
        ],
      },
    })
  }

  update<Data>(url: string, data: unknown, storeUpdate?: StoreUpdate) {
    return this.request<Data>({ method: 'PATCH', url, data, storeUpdate })
  }

  /**
   * The settings themselves are the body, with nothing wrapped around them; what they belong to
   * stands in the path. For tenant 100, feature jobs, channel mobile and role 2 that is
   * tenant/100/featureConfiguration/jobs/mobile/2.
   */
  updateFeatureConfig(config: object, tenantId: Id, feature: string, channel: string, roleId: Id) {
    return this.update<FeatureConfig>(
      path`tenant/${tenantId}/featureConfiguration/${feature}/${channel}/${roleId}`,
      config,
    )
  }
}

/** Changes a feature's settings at the backend. */
export const featureConfigClient = new FeatureConfigClient()
