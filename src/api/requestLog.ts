import { Environment } from '#/lib/environment.ts'

const secretNames = /authorization|subscription-key|password|token|ssn|account|routing|otp|code|secret/i

/** A copy for the console in which every member that may hold a secret is masked. */
const masked = (value: unknown): unknown => {
  if (value instanceof FormData) return `form with ${[...value.keys()].join(', ')}`
  if (typeof value !== 'object' || value === null) return value
  if (Array.isArray(value)) return value.map(masked)
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [name, secretNames.test(name) ? '***' : masked(member)]),
  )
}

/** Queries and bodies carry personal data and one-time codes: only a debug build shows them, masked. */
export const logRequest = (address: string, request: { method: string; headers: object; data?: unknown }) => {
  console.info('before request', request.method.toUpperCase(), address.split('?')[0])
  if (Environment.debugsApi) console.info('Log before request', masked(request.headers), masked(request.data))
}

export const logReply = (data: unknown) => {
  // A bare text is a token.
  if (Environment.debugsApi) console.info('after request data', typeof data === 'string' ? '***' : masked(data))
}

export const logFailure = (address: string, body: object) => {
  if (Environment.debugsApi) console.error('after request error', address.split('?')[0], masked(body))
}
