/*
 * Checks what sendHttp makes of networks that go wrong, and how it hands files over on a phone.
 * Each test puts its own fetch in place, so that the exchange, the time limit and the check for a
 * page run as they are. Failures are compared as whole records, in which status 0 means that no
 * usable reply came.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { sendHttp } from '#/phone/http.ts'

vi.mock('#/phone/platform.ts', () => ({ isPhone: true, getDevicePlatform: () => 'ios' }))

afterEach(() => vi.useRealTimers())

const request = { method: 'POST', headers: {} }

// The text of 200,000 characters passes the 100,000 above which a body counts as long, hence ten
// minutes in place of one.
test.each([
  { what: 'a request', data: undefined, minutes: 1 },
  { what: 'the upload of a picture', data: { image: 'x'.repeat(200_000) }, minutes: 10 },
])('a network that never answers ends $what after $minutes min', async ({ data, minutes }) => {
  vi.useFakeTimers()
  vi.stubGlobal('fetch', () => new Promise(() => {}))
  // The expectation is attached before the clock moves, so that the rejection finds a handler when
  // it comes.
  const ending = expect(sendHttp('/login', { ...request, data })).rejects.toEqual({
    error: '{"errorName":"TimeoutError"}',
    headers: {},
    status: 0,
  })
  await vi.advanceTimersByTimeAsync(minutes * 60_000 - 1)
  expect(vi.getTimerCount()).toBe(1)
  await vi.advanceTimersByTimeAsync(1)
  await ending
})

test('a reply that breaks off is a failure like any other', async () => {
  const body = new ReadableStream({ start: (stream) => stream.error(new Error('Connection lost')) })
  vi.stubGlobal('fetch', async () => new Response(body))
  await expect(sendHttp('/login', request)).rejects.toEqual({ error: 'Connection lost', headers: {}, status: 0 })
})

// A 403 with a page must not look like the backend's refusal, so it ends with status 0 as well.
// For an arraybuffer the first 100 bytes are decoded to recognise the page.
test.each([
  ['text', 200],
  ['arraybuffer', 200],
  ['text', 403],
])('the page of a public network is no reply (%s, %d)', async (responseType, status) => {
  vi.stubGlobal('fetch', async () => new Response('<!DOCTYPE html><html>Welcome to our café</html>', { status }))
  const asked = sendHttp('/timesheets', { ...request, responseType })
  await expect(asked).rejects.toEqual({ error: 'A page has come in place of data', headers: {}, status: 0 })
})

// A type that the file brings wins over its extension; without either, it is sent as plain bytes.
test.each([
  { name: 'takenImage.JPG', type: 'image/jpeg' },
  { name: 'scan', type: 'application/octet-stream' },
  { name: 'scan.pdf', given: 'text/plain', type: 'text/plain' },
])('a phone sends $name as $type', async ({ name, given, type }) => {
  const fetched = vi.fn(async (_address: string, _request: RequestInit) => new Response('{}'))
  vi.stubGlobal('fetch', fetched)
  const data = new FormData()
  data.append('file', new File(['content'], name, { type: given }))
  await sendHttp('/document', { ...request, data })
  const sent = (fetched.mock.calls[0]![1].body as FormData).get('file') as File
  expect([sent.name, sent.type, await sent.text()]).toEqual([name, type, 'content'])
})
