/*
 * Checks what pages do when their text files cannot be fetched. An aborted request stands for a
 * lost network and has to end in a notice that goes away once the texts can be had. A 404 stands
 * for texts that the backend lacks: the search opens all the same, but the page for signing must
 * not. The routes are set before the page opens, so that its first requests already meet them.
 */
import { expect, type Page } from '@playwright/test'
import { pathOf } from '#/onboarding/kit/stepKeys.ts'
import { test } from './helpers/backend.ts'
import { open, setSteps } from './helpers/onboardingSteps.ts'
import { openAs } from './helpers/steps.ts'

const failure = (page: Page) => page.getByText('This page could not be loaded.')

for (const [route, texts, word] of [
  ['/contact-us', 'case', 'Ask us something'],
  ['/documents', '*', 'Add a document'],
] as const)
  test(`${route} without its texts says so, and appears when the network is back`, async ({ page }) => {
    const address = `**/i18n/*/${texts}.json`
    await page.route(address, (request) => request.abort())
    await openAs(page, 'associate', route)
    await expect(failure(page)).toBeVisible()
    await expect(page.getByRole('button', { name: 'Back' })).toBeVisible()
    await page.unroute(address)
    // The event alone has to bring the page back: nothing reloads it, and the browser itself was
    // not offline.
    await page.evaluate(() => dispatchEvent(new Event('online')))
    await expect(page.getByText(word)).toBeVisible()
    await expect(failure(page)).toBeHidden()
  })

test('texts that the backend has not got hold no page up, but nobody signs a paper without its own', async ({
  page,
  backend,
}) => {
  // A paper looks its words up before it can know that they are missing; the library would report them.
  await page.addInitScript(() => (console.log = () => {}))
  const none = { status: 404, json: { errorName: 'NotFoundError' } }
  await page.route(/i18n.*(footer|favorite-jobs|onboardingClientForms)/, (request) => request.fulfill(none))
  setSteps(backend.facts, 'CLIENT_FORMS_NSWW')
  await open(page, '/search')
  await expect(page.getByRole('textbox').first()).toBeVisible()
  await page.goto(`/#${pathOf('CLIENT_FORMS_NSWW')}`)
  await expect(failure(page)).toBeVisible()
  await expect(page.getByRole('button', { name: 'Ready to e-sign' })).toBeHidden()
})
