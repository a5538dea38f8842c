import { createPath, type Location, type Navigator, parsePath, type To } from 'react-router'
import { routeIn } from '#/lib/addresses.ts'
import { randomString } from '#/lib/random.ts'
import { store } from '#/store/store.ts'

/** What the browser keeps for the app with each page of its history, also through a reload. */
interface Entry {
  page: string
  key: string
  index: number
  /** The pages below, the nearest first; null stands for one that is gone. */
  below: (string | null)[]
  /** What was handed over to the page, and over it what the last trip from there has brought back. */
  state: unknown
  brought?: unknown
  /** The user to whom both belong. Whoever steps back to a former user's page doesn't find them there. */
  owner: string | null
}

/** Browsers drop what lies deeper than fifty pages: a step back to there would lead nowhere. */
const depth = 40

const createHref = (to: To) => `#${typeof to === 'string' ? to : createPath(to)}`
/** The page's path, as the browser spells it. */
const pageOf = (to: To) => routeIn(new URL(createHref(to), window.location.href).hash)
const pathOf = (page: string) => page.split('?')[0]
const currentPage = () => routeIn(window.location.hash) || '/'
const currentUser = () => store.getState().auth.userId ?? null

const makeEntry = (page: string, state: unknown, index = 0, below: Entry['below'] = []): Entry => ({
  page,
  key: randomString(8),
  index,
  below: below.slice(0, depth),
  state,
  owner: currentUser(),
})

/** The page's entry. None is there when the app has just been opened, or when the address was set past it. */
const readEntry = () => {
  const entry = window.history.state as Partial<Entry> | null
  return entry?.below && ({ ...entry, page: currentPage() } as Entry)
}

let shown: Entry | undefined
let tell = (): void => undefined

const put = (entry: Entry) => {
  shown = entry
  window.history.replaceState(entry, '', createHref(entry.page))
}

const current = () => {
  if (!shown) put(readEntry() ?? makeEntry(currentPage(), null))
  const { owner, below } = shown!
  // Nobody steps back to the pages of a user who has left.
  if (owner && owner !== currentUser()) return { ...shown!, below: below.map(() => null) }
  return shown!
}

const takenAlong = ({ state, brought, owner }: Entry): unknown => {
  if (owner && owner !== currentUser()) return null
  return state && brought && typeof state === 'object' ? { ...state, ...brought } : (brought ?? state ?? null)
}

const broughtTo = (entry: Entry, brought: unknown): Entry => ({
  ...entry,
  state: takenAlong({ ...entry, brought: undefined }),
  brought,
  owner: currentUser(),
})

export const currentLocation = (): Location => {
  const entry = current()
  return {
    pathname: '/',
    search: '',
    hash: '',
    ...parsePath(entry.page),
    state: takenAlong(entry),
    key: entry.key,
  }
}

/** The app is on its way from this page to another, which isn't drawn yet. */
export const isLeft = ({ key }: Location) => key !== current().key

/** The steps to the nearest page below that is still there and isn't this one; 0 when there is none. */
const stepsBack = (page: string, below: Entry['below']) =>
  below.findIndex((lower) => lower !== null && lower !== page) + 1

/** Going back takes the browser a moment, in which the app may want to open the next page already. */
interface Return {
  page?: string
  brings?: unknown
  next: (() => void)[]
}
let returning: Return | undefined
/** … and the page takes its time to be drawn: the second of two quick presses must lead no further. */
let isWaiting = false

const goBack = (steps: number, trip?: Partial<Return>) => {
  const own: Return = { next: [], ...trip }
  returning = own
  isWaiting = true
  window.history.go(-steps)
  // Where a framed page has led further within itself, it has stepped back instead, and the app is told nothing.
  setTimeout(() => {
    if (returning !== own) return
    const { index, below } = current()
    settle(own.page ? makeEntry(own.page, own.brings, index, below) : current())
  }, 1000)
}

const settle = (entry: Entry) => {
  const next = returning?.next ?? []
  returning = undefined
  put(entry)
  tell()
  next.forEach((open) => open())
}

const arrive = () => {
  const former = current()
  const page = currentPage()
  const entry = readEntry()
  if (!entry) {
    const isThere = window.location.hash === createHref(former.page)
    put(isThere ? former : makeEntry(page, null, former.index + 1, [former.page, ...former.below]))
    return tell()
  }
  const steps = former.index - entry.index
  if (steps > 0) {
    // What has gone since the page was left is only known above it.
    entry.below = entry.below.map((lower, index) => (former.below[steps + index] === null ? null : lower))
    const isGone = former.below[steps - 1] === null
    const next = isGone || page === former.page ? stepsBack(former.page, entry.below) : 0
    const further = next || (isGone ? entry.below.length : 0)
    if (further) {
      put(entry)
      return goBack(further, returning)
    }
    if (isGone) entry.page = '/'
  }
  settle(returning?.brings ? broughtTo(entry, returning.brings) : entry)
}

/**
 * Leads through the app's pages. A page that is finished is replaced by the next one; where that lies below already, the
 * app goes back to it instead, and hands it the new state over the one that it has. So no page is there twice, and each
 * step back shows another.
 */
export const pageHistory = {
  createHref,
  push: (to: To, state?: unknown): void => {
    if (returning) return void returning.next.push(() => pageHistory.push(to, state))
    const page = pageOf(to)
    const { page: former, key, index, below } = current()
    // The second of two quick taps finds the place taken by the first.
    const isThere = page === former
    const next = isThere ? makeEntry(page, state, index, below) : makeEntry(page, state, index + 1, [former, ...below])
    // A view that opens within a page belongs to the same visit of it.
    const isWithin = page.includes('?') && pathOf(page) === pathOf(former)
    shown = isWithin ? { ...next, key } : next
    window.history[isThere ? 'replaceState' : 'pushState'](shown, '', createHref(page))
    tell()
  },
  replace: (to: To, state?: unknown): void => {
    const page = pageOf(to)
    if (returning?.page === page) return
    if (returning) return void returning.next.push(() => pageHistory.replace(to, state))
    const { page: former, index, below } = current()
    // Whoever names a path alone means that page as the user has left it.
    const isElsewhere = pathOf(former) !== page
    const isWanted = (lower: string | null) =>
      lower !== null && (lower === page || (isElsewhere && pathOf(lower) === page))
    const steps = page === former ? 0 : below.findIndex(isWanted) + 1
    if (steps) return goBack(steps, { page, brings: state })
    put(makeEntry(page, state, index, below))
    tell()
  },
  go: (delta: number) => {
    if (delta !== -1) return window.history.go(delta)
    if (isWaiting) return
    const { page, below } = current()
    const steps = stepsBack(page, below)
    if (steps) goBack(steps)
    else pageHistory.replace('/')
  },
} satisfies Navigator

export const isFirstPage = () => {
  const { page, below } = current()
  return !stepsBack(page, below)
}

/** What the page showed has been deleted, or is of no use any more: no step back leads to it, nor to what lies below its path. */
export const forgetPage = (path: string) => {
  const isGone = (page: string | null) => page !== null && (pathOf(page) === path || page.startsWith(`${path}/`))
  const entry = current()
  put({ ...entry, below: entry.below.map((page) => (isGone(page) ? null : page)) })
}

export const listenToHistory = (listener: typeof tell) => {
  tell = listener
  window.addEventListener('popstate', arrive)
  return () => {
    tell = () => undefined
    window.removeEventListener('popstate', arrive)
  }
}

export const noteDrawn = () => {
  isWaiting = Boolean(returning)
}
