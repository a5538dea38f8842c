/*
 * Checks `viewOf` with a table of situations, each naming only the part of the view that matters
 * to it. Most rows build on two shared situations, one with nearby branches and one with a search
 * on top, and change a single thing. The places are real coordinates, because what counts as near
 * is decided in degrees.
 */
import { describe, expect, test } from 'vitest'
import { type Situation, viewOf } from '#/features/jobs/branches/finderView.ts'

const branch = (id: string, latitude?: number, longitude?: number) => ({ id, label: id, latitude, longitude })
const [toronto, hamilton, halifax] = [
  branch('toronto', 43.65, -79.38),
  branch('hamilton', 43.26, -79.87),
  branch('halifax', 44.65, -63.57),
]
/**
 * Differs from the Toronto branch by 0.05 and 0.02 degrees, both below the reach of 0.1, so the
 * user counts as near it. Hamilton, 0.44 degrees of latitude away, does not.
 */
const inToronto = { lat: 43.7, lng: -79.4 }
const elsewhere = { lat: 49.28, lng: 123.12 }
/**
 * Turns a branch's coordinates into the form that a view's center has.
 */
const at = ({ latitude, longitude }: ReturnType<typeof branch>) => ({ lat: latitude, lng: longitude })

const around = { position: inToronto, searchString: '', nearby: [toronto, hamilton] }
/**
 * The nearby branches stay in here, so these cases also show that they are ignored once there is a
 * search text.
 */
const searched = { ...around, searchString: 'Halifax', found: [halifax] }

describe('the finder shows', () => {
  const cases: [string, Partial<Situation>, object][] = [
    ['nothing yet', { position: inToronto }, { mode: 'branches', center: undefined, branches: [] }],
    ['the surroundings', around, { center: inToronto, branches: [toronto, hamilton] }],
    ['the nearest branch where none is near', { ...around, position: elsewhere }, { center: at(toronto) }],
    ['the surroundings where there is no branch at all', { ...around, nearby: [] }, { center: inToronto }],
    ['no card by itself', { ...around, chosen: toronto, own: toronto }, { mode: 'branches' }],
    ['a tapped branch', { ...around, tapped: hamilton }, { mode: 'highlightBranch', center: at(hamilton) }],
    ['what a search has found', searched, { mode: 'branches', center: at(halifax), branches: [halifax] }],
    ['a search without result', { ...searched, found: [] }, { center: inToronto, branches: [] }],
    ['the branch chosen from a search', { ...searched, chosen: halifax }, { highlightBranch: halifax }],
    ['no branch that the search has not found', { ...searched, chosen: toronto }, { mode: 'branches' }],
    ["the user's own branch after a search", { ...searched, own: toronto }, { branches: [halifax, toronto] }],
    [
      'a tapped branch rather than the chosen one',
      { ...searched, chosen: halifax, tapped: toronto },
      { center: at(toronto) },
    ],
    ['a chosen branch without a place among the others', { ...searched, own: branch('new') }, { center: at(halifax) }],
    ['a branch without a place', { ...around, nearby: [branch('new'), toronto] }, { center: inToronto }],
    [
      'an address',
      { ...around, address: 'A', addressLocation: elsewhere },
      { mode: 'address', center: elsewhere, branches: [] },
    ],
    [
      'the way to a branch',
      { ...searched, destination: elsewhere },
      { mode: 'direction', center: elsewhere, branches: [] },
    ],
  ]
  test.each(cases)('%s', (_, situation, view) => {
    // The empty search text comes first so that a case can leave it out or replace it.
    // `toMatchObject` ignores whatever else the view holds.
    expect(viewOf({ searchString: '', ...situation })).toMatchObject(view)
  })
})
