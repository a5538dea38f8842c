/*
 * Gathers the general verbs and the endpoint groups into one flat object of methods. Groups are
 * spread in order, so on a name clash the later one wins. The wrapping passes arguments on without
 * a `this`, so an endpoint has to be a plain function.
 */
import { administrationEndpoints } from '#/api/endpoints/administration.ts'
import { authEndpoints } from '#/api/endpoints/auth.ts'
import { documentEndpoints } from '#/api/endpoints/documents.ts'
import { jobEndpoints } from '#/api/endpoints/jobs.ts'
import { onboardingEndpoints } from '#/api/endpoints/onboarding.ts'
import { profileEndpoints } from '#/api/endpoints/profile.ts'
import { supportEndpoints } from '#/api/endpoints/support.ts'
import { tenantEndpoints } from '#/api/endpoints/tenant.ts'
import { workEndpoints } from '#/api/endpoints/work.ts'
import { get, patch, post, put, quiet, remove } from '#/api/verbs.ts'
import type { StoreUpdate } from '#/store/storeUpdate.ts'

const verbs = {
  fetchCollection: get,
  // `false` spreads to nothing, so `quiet` joins the options only when the caller turns the toast
  // off.
  fetchSingle: <Data = unknown>(url: string, storeUpdate?: StoreUpdate, showToast = true) =>
    get<Data>(url, { storeUpdate, ...(!showToast && quiet) }),
  fetchRecommended: get,
  create: post,
  upsert: put,
  update: patch,
  // Callers give the ids before the store update, `remove` takes them the other way round.
  delete: (url: string, ids?: object, storeUpdate?: StoreUpdate) => remove(url, storeUpdate, ids),
}

/**
 * With `never[]` as parameters, a method fits whatever arguments it takes.
 */
type Methods = Record<string, (...values: never[]) => Promise<unknown>>

/** Makes a method that fails before its request, over an id that is no part of a path, reject like any other. */
const rejecting = <Service extends Methods>(service: Service) =>
  Object.fromEntries(
    Object.entries(service).map(([name, method]) => [name, async (...values: never[]) => method(...values)]),
  ) as Service

/** One method for each endpoint of the backend. */
export const apiService = rejecting({
  ...verbs,
  ...authEndpoints,
  ...profileEndpoints,
  ...documentEndpoints,
  ...jobEndpoints,
  ...workEndpoints,
  ...tenantEndpoints,
  ...onboardingEndpoints,
  ...supportEndpoints,
  ...administrationEndpoints,
})
