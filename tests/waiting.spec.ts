/*
 * Opens pages against a slowed backend and checks two things: nothing in `main` shifts during the
 * first load, and no placeholder or spinner shows on coming back. Observers put into the page
 * write to `window.seen`, and the test reads that log by prefix. The return visit happens within
 * the same document, so whatever the app has kept in memory is still there.
 */
import { expect, type Page } from '@playwright/test'
import { chooseTenant, signIn, test } from './helpers/backend.ts'

/** Each reply takes its time, and no two the same. */
const slowDown = (page: Page) =>
  page.context().route(/\/rwmBackend\//, async (request) => {
    const { pathname } = new URL(request.request().url())
    // The path's length picks one of five delays from 150 to 390 ms: 12 characters give 12 % 5 =
    // 2, so 270 ms.
    await new Promise((resolve) => setTimeout(resolve, 150 + (pathname.length % 5) * 60))
    // Hands the request on to routes registered earlier, or to the network if there are none.
    await request.fallback()
  })

declare global {
  interface Window {
    /** What has moved in the page, and the placeholders and spinners that have come since the last look. */
    seen: string[]
  }
}

const watch = (page: Page) =>
  page.addInitScript(() => {
    window.seen = []
    const isInPage = (node?: Node | null) => document.querySelector('main')?.contains(node ?? null)
    const shifts = new PerformanceObserver((list) => {
      for (const { sources = [] } of list.getEntries() as (PerformanceEntry & { sources?: { node?: Node }[] })[])
        for (const { node } of sources) if (isInPage(node)) window.seen.push(`moved: ${node?.textContent}`)
    })
    // `buffered` also delivers shifts from before the observer began.
    shifts.observe({ type: 'layout-shift', buffered: true })
    const waits = new MutationObserver(() => {
      for (const { className } of document.querySelectorAll('main :is(.MuiSkeleton-root, .MuiCircularProgress-root)'))
        window.seen.push(`waiting: ${className}`)
    })
    // Watches the document itself, as `main` need not exist yet when this script runs.
    waits.observe(document, { subtree: true, childList: true })
  })

const seen = (page: Page, kind: string) =>
  page.evaluate((kind) => window.seen.filter((one) => one.startsWith(kind)), kind)

for (const { visitor, tenantId = 100, path, shown, isForm } of [
  { visitor: 'guest', path: '/login', shown: 'Forgot your password?' },
  { visitor: 'associate', path: '/home', shown: /Next check-in/ },
  // A brand whose tiles have no pictures.
  { visitor: 'associate', tenantId: 121, path: '/home', shown: /Next check-in/ },
  { visitor: 'associate', path: '/timesheets?h=true', shown: 'Previous (4)' },
  { visitor: 'associate', path: '/job/check-in/s1', shown: 'Directions' },
  { visitor: 'associate', path: '/timesheet-details/s2w1', shown: '8h 00m', isForm: true },
  { visitor: 'associate', path: '/contact-us', shown: 'Hours of last Wednesday' },
  { visitor: 'candidate', path: '/job', shown: 'Customer service agent' },
  { visitor: 'candidate', path: '/profile', shown: 'Something is still missing' },
  { visitor: 'candidate', path: '/profile/education', shown: 'First aid' },
])
  test(`${path} of tenant ${tenantId} keeps still while it loads, and is there at once the next time`, async ({
    page,
  }) => {
    // Both come before the sign-in: an init script reaches only documents loaded after it was
    // added.
    await slowDown(page)
    await watch(page)
    await (visitor === 'guest' ? chooseTenant(page) : signIn(page, visitor, { tenantId }))
    const hasCome = async () => {
      await expect(page.locator('main').getByText(shown).first()).toBeVisible()
      await expect(page.locator('main .MuiSkeleton-root')).toHaveCount(0)
      await page.waitForLoadState('networkidle')
    }
    await page.goto(`/#${path}`)
    await hasCome()
    expect(await seen(page, 'moved')).toEqual([])
    // A form always starts from what the backend has.
    if (isForm) return

    // Changing only the hash leaves the page without a reload, which would empty `seen` and the
    // app's memory.
    await page.evaluate(() => (location.hash = '/no/such/page'))
    await expect(page.locator('main').getByText(shown)).toBeHidden()
    // Clears the log and goes back in one step, so placeholders from the first load don't count.
    await page.evaluate(() => {
      window.seen = []
      history.back()
    })
    await hasCome()
    expect(await seen(page, 'waiting')).toEqual([])
  })
