/*
 * Checks both halves of the hand-off: the address built for the service, and the function that
 * judges each page the service loads.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest'
import { handOffAddress, watchService } from '#/onboarding/first-steps/handOff.ts'

const end = 'https://app.example.com/onboarding'

// Relative addresses are resolved against window.location.href, so the tests need at least that
// much of a window.
beforeAll(() => vi.stubGlobal('window', { location: { href: 'https://app.example.com/#/onboarding' } }))
afterEach(() => vi.useRealTimers())

test('the service’s own parameters and fragment stay around those of the app', () => {
  const userData = { linkToForm: 'https://i9.example.com/form?lang=en us#start', authorizedRepEmail: 'a+b@example.com' }
  const address = handOffAddress({ tenantId: 101, userId: 'h1', phone: '+1 803', userData })
  // The value of forward_to depends on the environment's backend address, so it is cut out here
  // and matched by a pattern below.
  const [before, after] = address!.split(/forward_to=[^&]+/)
  expect(before).toBe('https://i9.example.com/form?lang=en+us&mobile_app=yes&')
  expect(after).toBe('&employee_phone=%2B1+803&authorized_rep_email_address=a%2Bb%40example.com#start')
  expect(new URL(address!).searchParams.get('forward_to')).toMatch(
    /^http.*\/tenants\/101\/users\/h1\/onboarding-flow\/usverify$/,
  )
})

test.each([undefined, null, '', 'javascript:alert(1)', '/form', 'https://'])(
  '%j is no link to a form',
  (linkToForm) => {
    const userData = { linkToForm } as { linkToForm?: string }
    expect(handOffAddress({ tenantId: 101, userId: 'h1', userData })).toBeUndefined()
  },
)

// These rows fit a verificationTimeout of 30, whose limit is 30 - 1 = 29 minutes. Once it is
// reached, even the end address leads to plain /onboarding; before that, path and fragment are
// kept and the query is dropped.
test.each([
  { minutes: 28.99, address: 'https://i9.example.com/2', route: undefined },
  { minutes: 29, address: 'https://i9.example.com/2', route: '/onboarding' },
  { minutes: 29, address: `${end}/payment-intro`, route: '/onboarding' },
  { minutes: 1, address: `${end}/payment-intro?from=i9#top`, route: '/onboarding/payment-intro#top' },
])('$minutes minutes after the last page, $address leads to $route', ({ minutes, address, route }) => {
  // Fake time must be in place before watchService reads the clock. The page loaded after 20
  // minutes restarts the pause, so 28.99 more still count as short although 48.99 have passed in
  // all.
  vi.useFakeTimers()
  const wayBack = watchService()
  vi.advanceTimersByTime(20 * 60_000)
  expect(wayBack('https://i9.example.com/1')).toBeUndefined()
  vi.advanceTimersByTime(minutes * 60_000)
  expect(wayBack(address)).toBe(route)
})
