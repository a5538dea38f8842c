import { expect, type Route, test } from '@playwright/test'
import { later } from './helpers/later.ts'
import { onPhone } from './helpers/phone.ts'

const splashOf = (tenant: number) => new RegExp(`assets/tid${tenant}/ios/Default@3x~universal~anyany\\.png`)

test.describe('before the app has loaded', () => {
  test.beforeEach(async ({ page }) => {
    await page.route(/assets\/index-.*\.js/, () => undefined)
    await page.addInitScript(() => localStorage.setItem('tenantId', '100'))
    await page.clock.install({ time: 0 })
    await page.clock.pauseAt(1000)
  })

  for (const { address, tenant, colour } of [
    { address: '/', tenant: 100, colour: /rgb\(211, 39, 27\)/ },
    { address: '/?tenantId=117', tenant: 117, colour: /rgb\(0, 122, 148\)/ },
    { address: '/?tenantId=117");x:url("', tenant: 100, colour: /rgb\(211, 39, 27\)/ },
  ])
    test(`${address} shows the splash picture of tenant ${tenant}, for 3 seconds, then that it still loads`, async ({
      page,
    }) => {
      await page.goto(address, { waitUntil: 'commit' })
      const splash = page.locator('.splash-image')
      await expect(splash).toHaveCSS('background-image', splashOf(tenant))
      await page.clock.runFor(2900)
      await expect(splash).toBeVisible()
      await page.clock.runFor(100)
      await expect(splash).toHaveCount(0)
      const spinner = page.getByRole('progressbar')
      await expect(spinner).toBeVisible()
      await expect(spinner, "on the brand's colour").toHaveCSS('background-image', colour)
    })

  test('a picture that comes slowly shows when it is whole, and as long as any other', async ({ page }) => {
    const whole = later<void>()
    await page.route(splashOf(100), (route) => whole.promise.then(() => route.continue()))
    await page.goto('/', { waitUntil: 'commit' })
    const splash = page.locator('.splash-image')
    await page.clock.runFor(5000)
    await expect(splash).toHaveCSS('background-image', 'none')
    whole.resolve()
    await expect(splash).toHaveCSS('background-image', splashOf(100))
    await page.clock.runFor(2900)
    await expect(splash).toBeVisible()
    await page.clock.runFor(100)
    await expect(splash).toHaveCount(0)
  })

  test('an app that takes long says so', async ({ page }) => {
    await page.goto('/', { waitUntil: 'commit' })
    const reload = page.getByRole('button', { name: 'Reload' })
    await expect(page.getByRole('progressbar')).toBeVisible()
    await expect(reload).toBeHidden()
    await page.clock.runFor(20_000)
    await expect(reload).toBeVisible()
  })
})

const noCode = { contentType: 'text/javascript', body: 'const = 1' }
for (const { name, code, answer } of [
  { name: 'that draws doesn’t come', code: /assets\/screens-.*\.js/, answer: (route: Route) => route.abort() },
  {
    name: 'that draws can’t run here',
    code: /assets\/screens-.*\.js/,
    answer: (route: Route) => route.fulfill(noCode),
  },
  { name: 'that starts can’t run here', code: /assets\/index-.*\.js/, answer: (route: Route) => route.fulfill(noCode) },
])
  test(`without the code ${name} the page says what is wrong, and offers to load again`, async ({ page }) => {
    const phone = await onPhone(page, 'android')
    await page.route(code, answer)
    await page.goto('/')
    await expect(page.getByText('The app could not be loaded yet.')).toBeVisible()
    await expect(page.getByRole('progressbar')).toBeHidden()
    expect(await phone.callsTo('LiveUpdate.ready'), 'the phone may return to the version before').toEqual([])
    await page.unroute(code)
    await page.getByRole('button', { name: 'Reload' }).click()
    await expect(page.getByRole('heading', { name: 'Where do you want to work?' })).toBeVisible()
  })

test('a browser that lets the page keep nothing shows why there is no app', async ({ page }) => {
  await page.addInitScript(() =>
    Object.defineProperty(window, 'localStorage', {
      get: () => {
        throw new DOMException('Access is denied', 'SecurityError')
      },
    }),
  )
  await page.goto('/')
  await expect(page.getByText('The app could not be loaded yet.')).toBeVisible()
})

test('the splash picture goes when the app shows', async ({ page }) => {
  await page.goto('/')
  await expect(page.getByRole('heading', { name: 'Where do you want to work?' })).toBeVisible()
  await expect(page.locator('#splash-image')).toHaveCount(0, { timeout: 500 })
})

test.describe('in a browser', () => {
  test.use({ serviceWorkers: 'allow' })
  // The worker fetches the whole app first.
  test.slow()
  const hasWorker = () => Boolean(navigator.serviceWorker.controller)

  test('the app starts without network once it has been there', async ({ page, context }) => {
    await page.goto('/')
    await page.evaluate(() => navigator.serviceWorker.ready)
    await page.reload()
    await context.setOffline(true)
    await page.reload()
    await expect(page.locator('#root')).toContainText(/\w/)
  })

  test('a first visit finds what it opens later, also once a new version has taken its place', async ({
    page,
    context,
  }) => {
    await page.goto('/')
    await page.waitForFunction(hasWorker)
    await context.route(/\/assets\/.*\.js$/, (route) => route.fulfill({ status: 404 }))
    const reloads: string[] = []
    page.on('domcontentloaded', () => reloads.push(page.url()))
    await page.evaluate(() => (window.location.hash = '#/branches'))
    await expect(page.getByRole('heading', { name: 'Branches' })).toBeVisible()
    expect(reloads).toEqual([])
  })

  test('a page that a server sends in place of a missing file is not kept', async ({ page, context }) => {
    const missing = /\/assets\/branches-.*\.js$/
    const asked = context.waitForEvent('request', (request) => missing.test(request.url()))
    await context.route(missing, (route) => route.fulfill({ contentType: 'text/html', body: '<!doctype html>' }))
    await page.goto('/')
    await asked
    await page.waitForFunction(async () => !(await navigator.serviceWorker.getRegistration())?.installing)
    await context.unroute(missing)
    await page.reload()
    await page.waitForFunction(hasWorker)
    await page.evaluate(() => (window.location.hash = '#/branches'))
    await expect(page.getByRole('heading', { name: 'Branches' })).toBeVisible()
    expect(await page.evaluate(async () => (await fetch('./missing.png')).headers.get('Content-Type'))).toBe(
      'text/html',
    )
    expect(await page.evaluate(async () => Boolean(await caches.match('./missing.png')))).toBe(false)
  })
})
