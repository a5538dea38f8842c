/** The backend's error body; only what the app reads. */
export interface ApiErrorBody {
  errorName?: string
  /** "JwtTokenExpiredError" marks an expired token of the identity provider. */
  frameworkError?: string
  message?: string
  name?: string
  error?: string
  passwordPlain?: string
  data?: { validationErrors?: { path: string[] }[] }
}

export interface FailedReply {
  data: ApiErrorBody
  headers: Record<string, string>
  status: number
}

/** What a failed request rejects with, after the client has reported it. */
export class ApiError extends Error {
  readonly response: FailedReply
  readonly code: number

  constructor(response: FailedReply) {
    super(response.data.message)
    this.name = response.data.name ?? 'ApiError'
    this.response = response
    this.code = response.status
  }
}

/** Of a failed request, or of what failed because of one; 0 where no reply came. */
export const statusOf = (failure: unknown): number | undefined => {
  const { cause, code, status = code } = failure as Partial<ApiError & FailedReply>
  return cause ? statusOf(cause) : status
}

/** Nobody has judged the request: no answer came, or the service is down or busy. Another try may succeed. */
export const isOutage = (failure: unknown) => {
  const status = statusOf(failure)
  return status !== undefined && (status === 0 || status === 429 || status >= 500)
}

/** The backend's name of what went wrong, where there is one. */
export const errorNameOf = (error: unknown): string | undefined => {
  const { cause, response } = (error ?? {}) as Partial<ApiError>
  return cause ? errorNameOf(cause) : response?.data?.errorName
}

/** One outage may be a hiccup, for which nobody need do without; silence has lasted long enough. */
export const orOnceMore = <Answer>(ask: () => Promise<Answer>) =>
  ask().catch((error: unknown) => {
    if (!isOutage(error) || errorNameOf(error) === 'TimeoutError') throw error
    return ask()
  })
