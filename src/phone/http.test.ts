import { afterEach, expect, test, vi } from 'vitest'
import { sendHttp } from '#/phone/http.ts'

afterEach(() => vi.useRealTimers())

const request = { method: 'POST', headers: {} }

test.each([
  { what: 'a request', data: undefined, minutes: 1 },
  { what: 'the upload of a picture', data: { image: 'x'.repeat(200_000) }, minutes: 10 },
])('a network that never answers ends $what after $minutes min', async ({ data, minutes }) => {
  vi.useFakeTimers()
  vi.stubGlobal('fetch', () => new Promise(() => {}))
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

test.each([
  ['text', 200],
  ['arraybuffer', 200],
  ['text', 403],
])('the page of a public network is no reply (%s, %d)', async (responseType, status) => {
  vi.stubGlobal('fetch', async () => new Response('<!DOCTYPE html><html>Welcome to our café</html>', { status }))
  const asked = sendHttp('/timesheets', { ...request, responseType })
  await expect(asked).rejects.toEqual({ error: 'A page has come in place of data', headers: {}, status: 0 })
})
