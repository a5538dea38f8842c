import type { Position } from '#/features/jobs/branches/maps.ts'
import type { Branch } from '#/lib/records/branch.ts'

/** What the finder knows. Its page shows nothing else than follows from this. */
export interface Situation {
  /** The user's own, or the one that stands in for it. */
  position?: Position
  /** The finder was opened to show this address. */
  address?: string | null
  /** Null when nobody knows where that is. */
  addressLocation?: Position | null
  /** Where the user wants to be led. */
  destination?: Position
  /** The text of the last search, and what it found. */
  searchString: string
  found?: Branch[]
  nearby?: Branch[] | null
  /** The user has tapped on it here, */
  tapped?: Branch
  /** or chosen it on a search page, */
  chosen?: Branch
  /** or made it theirs long ago. */
  own?: Branch | null
}

export interface FinderView {
  mode: 'branches' | 'highlightBranch' | 'address' | 'direction'
  /** Nothing until something is known that can be shown. */
  center?: Position
  /** What is marked, or where the way leads. */
  place?: Position
  branches: Branch[]
  /** Its card is open. */
  highlightBranch?: Branch
}

export const positionOf = (branch?: Branch | null): Position | undefined =>
  typeof branch?.latitude === 'number' && typeof branch.longitude === 'number'
    ? { lat: branch.latitude, lng: branch.longitude }
    : undefined

/** In degrees: what the map of a phone shows around its middle. */
const reach = 0.1

const isNear = (one: Position, other?: Position) =>
  other && Math.abs(one.lat - other.lat) < reach && Math.abs(one.lng - other.lng) < reach

const byId = (branches: Branch[], branch?: Branch | null) => branches.find(({ id }) => id === branch?.id)

/** What a search was followed by: the branch chosen from it, or else the user's own. */
const afterSearch = (branches: Branch[], { chosen, own }: Situation) =>
  chosen ? byId(branches, chosen) : (byId(branches, own) ?? own ?? undefined)

export const viewOf = (situation: Situation): FinderView => {
  const { position, address, addressLocation, destination, searchString, found, nearby, tapped } = situation
  const place = destination ?? addressLocation ?? undefined
  if (destination || address) return { mode: destination ? 'direction' : 'address', center: place, place, branches: [] }

  const list = searchString ? found : nearby
  const branches = list ?? []
  // The surroundings of the user, unless all branches lie elsewhere.
  const first = branches.map(positionOf).find(Boolean)
  const isAround = list && (!first || (!searchString && position && isNear(position, first)))
  const center = isAround ? position : first

  const highlightBranch = tapped ?? (searchString ? afterSearch(branches, situation) : undefined)
  if (!highlightBranch) return { mode: 'branches', center, branches }
  return {
    mode: 'highlightBranch',
    center: positionOf(highlightBranch) ?? center,
    branches: byId(branches, highlightBranch) ? branches : [...branches, highlightBranch],
    highlightBranch,
  }
}
