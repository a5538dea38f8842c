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

const sendInBrowser = async (address: string, { method, headers, responseType, data }: HttpRequest) => {
  const isForm = data instanceof FormData
  // The browser writes a form's content type itself, with the boundary between its parts.
  const { 'Content-Type': contentType, ...others } = headers
  const reply = await fetch(address, {
    method: method.toUpperCase(),
    headers: isForm || !contentType ? others : headers,
    body: /^get$/i.test(method) ? undefined : isForm ? data : JSON.stringify(data ?? {}),
  }).catch((error: Error) => {
    throw failure(error.message)
  })
  const replyHeaders = Object.fromEntries(reply.headers)
  if (!reply.ok) throw failure(await reply.text(), reply.status, replyHeaders)
  const body = responseType === 'arraybuffer' ? await reply.arrayBuffer() : await reply.text()
  return { data: body, headers: replyHeaders, status: reply.status } satisfies HttpReply
}

export const sendHttp: (address: string, request: HttpRequest) => Promise<HttpReply> = sendInBrowser
