import { createPath, type Location, type Navigator, parsePath, type To } from 'react-router'
import { routeIn } from '#/lib/addresses.ts'
import { randomString } from '#/lib/random.ts'
import { store } from '#/store/store.ts'

interface Page {
  /** The route with its query, as the browser spells it. */
  address: string
  key: string
  /** What was handed over to the page. */
  given: unknown
  /** The same, and over it what the last trip from there has brought back. */
  state: unknown
  /** The user to whom both belong. Whoever steps back to a former user's page doesn't find them there. */
  owner: string | null
}

/** What the browser keeps for the app with each step of its history, also through a reload. */
interface Step {
  /** Where the app's steps up to this one lie in the browser's history. Pages in a frame take steps of their own in between. */
  places: number[]
  /** The user's way: the pages from the first one to the one on show. */
  way: Page[]
}

/** Nobody steps back further. */
const longestWay = 40

/** The browser keeps but fifty steps, and drops the first ones without a word: then nobody can tell where the others lie. */
const isFull = () => window.history.length >= 50

const createHref = (to: To) => `#${typeof to === 'string' ? to : createPath(to)}`
const addressOf = (to: To) => routeIn(new URL(createHref(to), window.location.href).hash)
const pathOf = (address: string) => address.split(/[?#]/)[0]
const currentAddress = () => routeIn(window.location.hash) || '/'
const currentUser = () => store.getState().auth.userId ?? null

const makePage = (address: string, state: unknown = null): Page => ({
  address,
  key: randomString(8),
  given: state,
  state,
  owner: currentUser(),
})

/** None is there when the app has just been opened, or when the address was set past it. */
const readStep = () => {
  const step = window.history.state as Partial<Step> | null
  return step?.way && (step as Step)
}

/** What the app goes by. The browser keeps a copy at the step where it stands. */
let shown: Step | undefined
/** Has the page on show drawn. */
let tell = (): void => undefined
/** Runs while the browser is on its way back: `shown` is there already, and gets what opens meanwhile. */
let returning: ReturnType<typeof setTimeout> | undefined

const put = (step: Step) => {
  shown = step
  if (!returning) window.history.replaceState(step, '', createHref(step.way.at(-1)!.address))
}

const currentStep = () => {
  if (shown) return shown
  const { places, way } = readStep() ?? { places: [window.history.length], way: [] }
  const address = currentAddress()
  put({ places, way: way.at(-1)?.address === address ? way : [...way.slice(0, -1), makePage(address)] })
  return shown!
}

const isOfFormerUser = ({ owner }: Page) => owner !== null && owner !== currentUser()

/** The page on show, and the way to it. Nobody steps back to the pages of a user who has left. */
const current = () => {
  const { way } = currentStep()
  const page = way.at(-1)!
  return { page, below: isOfFormerUser(page) ? [] : way.slice(0, -1) }
}

/** The way that is left after a step back, which leads to another page than the one on show. The browser can take several at once. */
const wayBack = (steps = 1) => {
  const { page, below } = current()
  const way = below.slice(0, below.findLastIndex(({ address }) => address !== page.address) + 1)
  return way.slice(0, Math.max(1, way.length + 1 - steps))
}

const broughtTo = (page: Page, brought: unknown): Page => {
  if (!brought) return page
  const { given } = page
  const state = given && typeof given === 'object' ? { ...given, ...brought } : brought
  return { ...page, state, owner: currentUser() }
}

export const currentLocation = (): Location => {
  const { page } = current()
  return {
    pathname: '/',
    search: '',
    hash: '',
    ...parsePath(page.address),
    state: isOfFormerUser(page) ? null : page.state,
    key: page.key,
  }
}

/** The app is on its way from this page to another, which isn't drawn yet. */
export const isLeft = ({ key }: Location) => key !== current().page.key

const show = (step: Step) => {
  put(step)
  if (!returning) tell()
}

/** The browser has taken a step further, to the last page of this way. */
const showFurther = (way: Page[]) =>
  show({ places: [...currentStep().places, window.history.length], way: way.slice(-longestWay) })

const stepFurther = (way: Page[]) => {
  if (returning) return show({ ...currentStep(), way })
  window.history.pushState(null, '', createHref(way.at(-1)!.address))
  showFurther(way)
}

/** A page in a frame has led on within itself: the browser's next steps back lead through that. */
const hasFrameLedOn = () =>
  window.frames.length > 0 && !isFull() && window.history.length !== currentStep().places.at(-1)

/** The last page of this way takes the place of the one on show. */
const showInstead = (way: Page[]) => {
  // The browser would still step back through what was framed there.
  if (hasFrameLedOn()) stepFurther(way)
  else show({ ...currentStep(), way })
}

/** A page takes its time to be drawn: the second of two quick presses of back must lead no further. */
let isWaiting = false

/** Leads back to the last page of this way. The browser goes there too, so that its forward button leads here again. */
const returnTo = (way: Page[]) => {
  const { places } = currentStep()
  const steps = places.at(-1)! - places[way.length - 1]!
  isWaiting = true
  const canBrowserFollow = steps > 0 && !isFull() && !hasFrameLedOn()
  if (returning || !canBrowserFollow) return showInstead(way)
  returning = setTimeout(() => {
    // The browser hasn't moved: the page shows all the same.
    returning = undefined
    show(currentStep())
  }, 3000)
  put({ places, way })
  window.history.go(-steps)
}

/** The browser has stepped back by its own buttons. */
const followBack = (step: Step, steps: number) => {
  const { places, way: formerWay } = currentStep()
  // Below a former user's page lies the start page alone.
  const way = isOfFormerUser(current().page) ? [makePage('/')] : wayBack(steps)
  show({ ...step, way: way.length ? way : formerWay })
  if (steps > 1) return
  // A framed page begins anew, and its former steps are of no use. Nor is what the browser still has below the first page.
  const framed = Math.max(0, places.at(-1)! - step.places.at(-1)! - 1)
  const further = framed + (way.length ? 0 : 1)
  if (further) window.history.go(-further)
}

/** The browser has stepped forward by its own buttons. The pages below can have changed since it was there. */
const followForward = (step: Step) => {
  const { way } = currentStep()
  const { key, address } = way.at(-1)!
  const place = step.way.findLastIndex((page) => page.key === key && page.address === address)
  show(place < 0 ? step : { ...step, way: [...way, ...step.way.slice(place + 1)] })
}

/** The address was set past the app. */
const followAddress = () => {
  const { page, below } = current()
  // The same address once more takes no step.
  if (window.location.hash === createHref(page.address)) return show(currentStep())
  const address = currentAddress()
  const next = address === page.address ? page : makePage(address)
  // Another address of the page on show, such as a link that names its campaign, is no other page.
  showFurther(pathOf(address) === pathOf(page.address) ? [...below, next] : [...below, page, next])
}

/** The browser stands at another step. */
const arrive = () => {
  const { places, way } = currentStep()
  const step = readStep()
  if (!step) return followAddress()
  if (returning) {
    clearTimeout(returning)
    returning = undefined
    return show({ ...step, way })
  }
  const steps = places.length - step.places.length
  if (steps > 0) followBack(step, steps)
  else followForward(step)
}

/**
 * Leads through the app's pages. The way back is the app's own; the browser's history only carries it, and whichever step
 * it arrives at shows where the way leads. A page that is finished is replaced by the next one; where that lies below
 * already, the way ends there, and the page gets the new state over the one that it has. So no page is there twice, and
 * each step back shows another.
 */
export const pageHistory = {
  createHref,
  push: (to: To, state?: unknown): void => {
    const { page, below } = current()
    const next = makePage(addressOf(to), state)
    // A view that opens within a page belongs to the same visit of it.
    if (next.address.includes('?') && pathOf(next.address) === pathOf(page.address)) next.key = page.key
    // The second of two quick taps finds the place taken by the first.
    if (next.address === page.address) show({ ...currentStep(), way: [...below, next] })
    else stepFurther([...below, page, next])
  },
  replace: (to: To, state?: unknown): void => {
    const address = addressOf(to)
    const { page, below } = current()
    // The second of two quick taps leads back where the first does already.
    if (isWaiting && address === page.address) return
    // Whoever names a path alone means that page as the user has left it.
    const isElsewhere = pathOf(page.address) !== address
    const place = below.findLastIndex(
      (lower) => lower.address === address || (isElsewhere && pathOf(lower.address) === address),
    )
    if (place >= 0 && address !== page.address)
      return returnTo([...below.slice(0, place), broughtTo(below[place]!, state)])
    showInstead([...below, makePage(address, state)])
  },
  go: (delta: number) => {
    if (delta !== -1) return window.history.go(delta)
    if (isWaiting) return
    const way = wayBack()
    if (!way.length) pageHistory.replace('/')
    else if (hasFrameLedOn()) window.history.back()
    else returnTo(way)
  },
} satisfies Navigator

export const isFirstPage = () => !wayBack().length

/** What the page showed has been deleted, or is of no use any more: no step back leads to it, nor to what lies below its path. */
export const forgetPage = (path: string) => {
  const { page, below } = current()
  const isGone = ({ address }: Page) => pathOf(address) === path || address.startsWith(`${path}/`)
  put({ ...currentStep(), way: [...below.filter((lower) => !isGone(lower)), page] })
}

export const listenToHistory = (listener: typeof tell) => {
  tell = listener
  window.addEventListener('popstate', arrive)
  // A link or a message may have set the address while the first page was on its way.
  if (!readStep()) arrive()
  return () => {
    tell = () => undefined
    window.removeEventListener('popstate', arrive)
  }
}

/** The path of the page that can be seen. */
let drawn: string | undefined

export const noteDrawn = ({ pathname }: Location) => {
  drawn = pathname
  isWaiting = false
}

/** The screen on show stays until the next one can be drawn, but the user has left it already, or the area that it is in. */
export const isLeaving = (area?: string) => {
  const { pathname } = currentLocation()
  return area ? !pathname.startsWith(area) : drawn !== undefined && drawn !== pathname
}
