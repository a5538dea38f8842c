/*
 * Finds the branches nearest to a place, which is given either as coordinates or as an address. An
 * address is first turned into the position of a branch that fits it; from there both ways share
 * the same ranking. The file also serves the map's key and script.
 */
import type { Branch } from '#/lib/records/branch.ts'
import { type Endpoints, find, refuse } from '../api.ts'
import { readFile } from '../files.ts'

interface Place {
  latitude: number
  longitude: number
}

const radians = (degrees: number) => (degrees * Math.PI) / 180

/** In kilometres. */
const distance = (one: Place, other: Place) => {
  // Treats the area as flat, with degrees of longitude narrowed by the cosine of the middle
  // latitude. One degree north is about 111 km; one degree east at latitude 60 is about half of
  // that.
  const height = radians(other.latitude - one.latitude)
  const width = radians(other.longitude - one.longitude) * Math.cos(radians((one.latitude + other.latitude) / 2))
  return 6371 * Math.hypot(height, width)
}

/** How many branches an answer has. */
const most = 6

/**
 * `map` makes a new list, so sorting leaves the facts in their order. Sorting uses the exact
 * distance; rounding is for the text, where 1234.4 becomes '1,234 km'.
 */
const nearest = (branches: Branch[], place: Place) =>
  branches
    .map((branch) => ({ branch, away: distance(place, branch as Place) }))
    .sort((one, other) => one.away - other.away)
    .slice(0, most)
    .map(({ branch, away }) => ({ ...branch, distanceText: `${Math.round(away).toLocaleString('en')} km` }))

/** The place that an address names: this backend knows the towns and streets of its branches only. */
const placeOf = (branches: Branch[], address: string) => {
  // Either the address contains a branch's city, as in 'Toronto, ON', or a branch's full address
  // contains what was typed, such as part of a street. The first match in the list wins.
  const wanted = address.toLowerCase()
  return branches.find(
    ({ city, fullAddress }) => wanted.includes(city!.toLowerCase()) || fullAddress!.toLowerCase().includes(wanted),
  )
}

/** The branches, and the map on which the app shows them. */
export const branchEndpoints: Endpoints = (api, facts) => {
  api.get('/tenant/:tenantId/branch', (c) => {
    const { address, latitude, longitude } = c.req.query()
    // An address takes precedence over coordinates. One that fits no branch gives an empty list,
    // not an error.
    const place = address
      ? placeOf(facts.branches, address)
      : { latitude: Number(latitude), longitude: Number(longitude) }
    return c.json(place ? nearest(facts.branches, place as Place) : [])
  })
  api.get('/tenant/:tenantId/branch/:id', (c) => c.json(find(facts.branches, { id: c.req.param('id') })))

  api.get('/tenant/:tenantId/device/:platform/mapkey', (c) => c.json({ key: 'development' }))
  api.get('/maps.js', (c) => {
    const script = readFile('maps.js') ?? refuse(404, 'NotFoundError')
    return c.body(script.toString(), 200, { 'content-type': 'text/javascript' })
  })
}
