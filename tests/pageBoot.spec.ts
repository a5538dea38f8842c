import { expect, test } from '@playwright/test'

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
})

test('the splash picture goes when the app shows', async ({ page }) => {
  await page.goto('/')
  await page.waitForFunction(() => document.getElementById('root')?.textContent)
  await expect(page.locator('#splash-image')).toHaveCount(0, { timeout: 500 })
})

test.describe('in a browser', () => {
  test.use({ serviceWorkers: 'allow' })

  test('the app starts without network once it has been there', async ({ page, context }) => {
    await page.goto('/')
    await page.evaluate(() => navigator.serviceWorker.ready)
    await page.reload()
    await context.setOffline(true)
    await page.reload()
    await expect(page.locator('#root')).toContainText(/\w/)
  })
})
