import { DevicePlatform } from '#/lib/enumerations.ts'
import { extensionOf, mediaTypes } from '#/lib/mediaTypes.ts'
import { getDevicePlatform, isPhone } from '#/phone/platform.ts'
import { noteAnswer, timedOut, untilSilence } from '#/phone/silence.ts'

export interface HttpRequest {
  method: string
  headers: Record<string, string>
  responseType?: string
  data?: unknown
}

export interface HttpReply {
  data: unknown
  headers: Record<string, string>
  status: number
}

/** What a failed request rejects with: the reply's text, or the reason why none came. */
export interface HttpFailure {
  error: string
  headers: Record<string, string>
  status: number
}

const failure = (error: string, status = 0, headers = {}): HttpFailure => ({ error, headers, status })

const isRead = ({ method }: HttpRequest) => /^get$/i.test(method)

/**
 * A browser escapes the name of a file that it sends, and gives it a type. A phone writes both as they are, Android with
 * one byte for each character.
 */
const fileForPhone = (file: File) => {
  const name = file.name.replace(/["\r\n]/g, encodeURIComponent)
  const isAndroid = getDevicePlatform() === DevicePlatform.android
  return new File([file], isAndroid ? String.fromCharCode(...new TextEncoder().encode(name)) : name, {
    type: file.type || mediaTypes.get(extensionOf(file.name)) || 'application/octet-stream',
  })
}

const formForPhone = (form: FormData) => {
  const written = new FormData()
  for (const [name, value] of form) written.append(name, value instanceof File ? fileForPhone(value) : value)
  return written
}

const bodyOf = (request: HttpRequest) => {
  const { data } = request
  if (isRead(request)) return undefined
  if (isPhone && data instanceof FormData) return formForPhone(data)
  return data instanceof FormData || data instanceof URLSearchParams ? data : JSON.stringify(data ?? {})
}

const exchange = async (address: string, request: HttpRequest, sent: ReturnType<typeof bodyOf>) => {
  const { method, headers, responseType } = request
  // The browser writes a form's content type itself, with the boundary between its parts.
  const { 'Content-Type': contentType, ...others } = headers
  const reply = await fetch(address, {
    method: method.toUpperCase(),
    headers: typeof sent === 'object' || !contentType ? others : headers,
    body: sent,
  })
  noteAnswer()
  const body = reply.ok && responseType === 'arraybuffer' ? await reply.arrayBuffer() : await reply.text()
  return { body, isOk: reply.ok, status: reply.status, headers: Object.fromEntries(reply.headers) }
}

/** A public network that wants a sign-in of its own answers everything with a page, and calls that a success or a refusal. */
const isPage = (body: string | ArrayBuffer) => {
  const start = typeof body === 'string' ? body : new TextDecoder().decode(body.slice(0, 100))
  return /^\s*<(!doctype )?html\b/i.test(start)
}

const minute = 60_000

/** A picture can be sent as a text, too. */
const isLong = (sent: unknown) => typeof sent === 'string' && sent.length > 100_000

/** A phone's own HTTP waits for ever when the network is there but silent. */
const timeOut = (milliseconds: number) =>
  new Promise<never>((_, reject) => {
    setTimeout(() => reject(timedOut()), milliseconds)
  })

/** Sends a request. On a phone, its own HTTP takes the place of the web view's `fetch`. */
export const sendHttp = async (address: string, request: HttpRequest): Promise<HttpReply> => {
  const sent = bodyOf(request)
  const hasFiles = sent instanceof FormData || isLong(sent) || request.responseType === 'arraybuffer'
  const { body, isOk, status, headers } = await Promise.race([
    exchange(address, request, sent),
    timeOut(hasFiles ? 10 * minute : minute),
    // What has changed something, such as a token that the provider takes once, needs its answer however late.
    ...(isRead(request) ? [untilSilence()] : []),
  ]).catch((error: Error) => {
    throw failure(error.message)
  })
  if ((isOk || [401, 403].includes(status)) && isPage(body)) throw failure('A page has come in place of data')
  if (!isOk) throw failure(body as string, status, headers)
  return { data: body, headers, status }
}
