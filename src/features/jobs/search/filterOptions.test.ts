/*
 * Checks the functions that switch filter options and sub-options on and off. Each case runs a
 * switch on a small shared list and compares a short text of what is on afterwards.
 */
import { expect, test } from 'vitest'
import { clearOptions, switchOption, switchSubOption } from '#/features/jobs/search/filterOptions.ts'
import type { FilterOption } from '#/lib/records/job.ts'

/**
 * Off unless told otherwise, so a case names only what it turns on.
 */
const sub = (id: number, enabled = false): FilterOption => ({ id, name: `Sub ${id}`, enabled })
/**
 * The second option has no subCategory on purpose: the functions have to fill it in.
 */
const options: FilterOption[] = [
  { id: 1, name: 'Trades', count: 4, enabled: false, subCategory: [sub(11), sub(12), sub(13)] },
  { id: 2, name: 'Office', enabled: true },
]

/** What is on: "1:11,12 2" is the first option with two of its sub-options, and the second. */
const onIn = (found: FilterOption[]) =>
  found
    .filter(({ enabled }) => enabled)
    .map(({ id, embeddedIds = [], subCategory = [] }) => {
      // Each option that is on must list exactly its enabled sub-options in embeddedIds.
      expect(subCategory.filter(({ enabled }) => enabled).map((one) => one.id)).toEqual(embeddedIds)
      return embeddedIds.length > 0 ? `${id}:${embeddedIds.join()}` : String(id)
    })
    .join(' ')

/**
 * Sub-options 11 and 12 are on and 13 is off. Several cases share this list, so the functions must
 * not alter their input.
 */
const two = switchSubOption(switchSubOption(options, 1, 11, true), 1, 12, true)

test.each([
  ['an option takes its sub-options along', switchOption(options, 1, true), '1:11,12,13 2'],
  ['and so it does when it goes off', switchOption(two, 1, false), '2'],
  ['a sub-option turns its option on', switchSubOption(options, 1, 12, true), '1:12 2'],
  ['the last but one leaves it on', switchSubOption(two, 1, 11, false), '1:12 2'],
  ['the last turns it off', switchSubOption(switchSubOption(two, 1, 11, false), 1, 12, false), '2'],
  ['all can be cleared', clearOptions(two), ''],
])('%s', (_name, found, on) => {
  expect(onIn(found)).toBe(on)
  // Switching must keep the other fields.
  expect(found[0]).toMatchObject({ name: 'Trades', count: 4 })
  expect(found[1]!.subCategory).toEqual([])
})
