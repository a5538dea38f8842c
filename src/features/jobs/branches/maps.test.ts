/*
 * Checks that an address given as text is encoded in the link, with spaces as %20.
 */
import { expect, test } from 'vitest'
import { directionsAddress } from '#/features/jobs/branches/maps.ts'

test('a build without a map address of its own leads to the usual one, not to the app', () => {
  expect(directionsAddress('12 rue du Port')).toBe(
    'https://www.google.com/maps/dir/?api=1&destination=12%20rue%20du%20Port',
  )
})
