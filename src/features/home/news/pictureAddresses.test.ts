/*
 * Checks with a stubbed domain and token that the token is added to addresses on the
 * content-delivery domain alone, and that other texts come back as they were.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { pictureAddresses } from '#/features/home/news/pictureAddresses.ts'
import { Environment } from '#/lib/environment.ts'

// The last test sets no stubs, so those of the rows before it must be gone by then.
afterEach(() => void vi.restoreAllMocks())

// A row without sizes expects its own text twice. The second row's host merely begins with the
// domain, which a plain prefix test would let through.
test.each([
  {
    text: '{CDN_URL}/news/a.2x.png',
    small: 'https://cdn.example.com/news/a.png?sig=1',
    medium: 'https://cdn.example.com/news/a.2x.png?sig=1',
  },
  { text: 'https://cdn.example.com.other.example/a.2x.png' },
  { text: './images/a.2x.png' },
])('the access token of the storage goes to no other place: $text', ({ text, small = text, medium = text }) => {
  vi.spyOn(Environment, 'getCdnUrl').mockReturnValue({ domain: 'https://cdn.example.com' })
  vi.spyOn(Environment, 'getSasToken').mockReturnValue('?sig=1')
  expect(pictureAddresses(text)).toEqual({ small, medium })
})

test('without a token a picture has the address that its text gives', () => {
  const text = '{CDN_URL}/news/a.2x.png'
  expect(pictureAddresses(text)).toEqual({ small: text, medium: text })
})
