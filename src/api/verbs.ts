import { statusOf } from '#/api/apiError.ts'
import { backendClient } from '#/api/backendClient.ts'
import type { RequestHandle, RequestOptions } from '#/api/httpClient.ts'
import type { Page } from '#/lib/records/page.ts'
import type { StoreUpdate } from '#/store/storeUpdate.ts'

type Settings = Omit<RequestOptions, 'url' | 'method' | 'data'>

/** The last argument of a verb: the store update alone, or whatever else the request needs. */
export type Extras = StoreUpdate | Settings

const settingsOf = (extras: Extras = {}): Settings => ('dispatch' in extras ? { storeUpdate: extras } : extras)

const send = <Data>(method: string, url: string, data: unknown, extras?: Extras) =>
  backendClient.request<Data>({ method, url, data, ...settingsOf(extras) })

export const get = <Data = unknown>(url: string, extras?: Extras) => send<Data>('GET', url, undefined, extras)

/** For lists: where there is nothing to list the backend can answer with nothing at all. */
export const getList = <Entry>(url: string, extras?: Extras) =>
  get<Entry[]>(url, {
    ...settingsOf(extras),
    hooks: { dataTransform: [(reply) => (Array.isArray(reply) ? reply : [])] },
  })

/** A page without entries can lack its list. */
export const withResult = (page: unknown) => ({
  ...(page as object),
  result: (page as Page<unknown> | null)?.result ?? [],
})

export const getPage = <Data extends Page<unknown>>(url: string, storeUpdate?: StoreUpdate) =>
  get<Data>(url, { storeUpdate, hooks: { dataTransform: [withResult] } })

export const post = <Data = unknown>(url: string, body?: unknown, extras?: Extras) =>
  send<Data>('POST', url, body, extras)
export const put = <Data = unknown>(url: string, body: unknown, extras?: Extras) => send<Data>('PUT', url, body, extras)
export const patch = <Data = unknown>(url: string, body: unknown, extras?: Extras) =>
  send<Data>('PATCH', url, body, extras)

/** A deletion that has a body; most have none. */
export const del = (url: string, body: unknown, extras?: Extras) => send('DELETE', url, body, extras)

const gone = 404

/** The ids stay here: they are laid over the reply, so that a reducer finds the record that is gone. */
export const remove = <Data extends object>(url: string, storeUpdate?: StoreUpdate, ids: object = {}) =>
  send<Data>('DELETE', url, undefined, {
    storeUpdate,
    hooks: { dataTransform: [(reply) => ({ ...(reply as object), ...ids })] },
    onErrorToast: async (_handle, { status }) => (status === gone ? null : undefined),
  }).catch((error: unknown) => {
    // An earlier try has succeeded, and its answer was lost.
    if (statusOf(error) !== gone) throw error
    return ids as Data
  })

/** For requests whose screen reports the failure itself: only a time-out shows a toast. */
export const quiet = { onErrorToast: async () => false }

/** For what only guests send: the phone may be locked, and then still holds the token of somebody else. */
export const asGuest = {
  hooks: { beforeRequest: [(handle: RequestHandle) => handle.setHeader('authorization', null)] },
}

export type Id = string | number
