/*
 * Checks which entries a selection lets through, and in what order.
 */
import { expect, test } from 'vitest'
import { filterMenuEntries } from '#/components/lists/filterMenuEntries.ts'

const entries = ['a', 'b', 'c'].map((featureConfigId) => ({ featureConfigId }))

// `c` stands in both lists and shows, so inclusion wins; the unknown `x` is passed over; two empty
// lists show nothing, just like no selection.
test.each([
  { chosen: { included: ['b', 'a'] }, shown: 'ba' },
  { chosen: { included: ['c'], excluded: ['c'] }, shown: 'c' },
  { chosen: { included: ['x'] }, shown: '' },
  { chosen: { included: [], excluded: ['b', 'x'] }, shown: 'ac' },
  { chosen: { included: [], excluded: [] }, shown: '' },
  { chosen: undefined, shown: '' },
])('$chosen shows "$shown"', ({ chosen, shown }) => {
  expect(
    filterMenuEntries(chosen, entries)
      .map(({ featureConfigId }) => featureConfigId)
      .join(''),
  ).toBe(shown)
})
