import { expect, type Page } from '@playwright/test'
import { test } from './backend.ts'
import { onPhone } from './phone.ts'
import { press, route, signInByForm } from './steps.ts'

test.use({ contextOptions: { reducedMotion: 'reduce' } })

/** On a phone the tokens lie where only a sign-in puts them. */
const startAs = async (page: Page, name: string, path: string) => {
  const phone = await onPhone(page, 'android')
  await page.addInitScript(() => {
    localStorage.setItem('tenantId', '100')
    localStorage.setItem('selectedTenantId', '100')
    localStorage.setItem('splashNews', 'user-1')
  })
  await signInByForm(page, name)
  await expect.poll(() => route(page)).toBe('/home')
  await page.evaluate((path) => (location.hash = path), path)
  return { ...phone, back: () => phone.emit('App.backButton', { canGoBack: true }) }
}

/** What can lie above a page: who opens it where, and how. */
const layers: [name: string, who: string, path: string, open: (page: Page) => Promise<unknown>][] = [
  ['a question', 'associate', '/event-requests/e2', (page) => press(page, 'Delete')],
  ['a list', 'associate', '/event-requests/e2', (page) => page.getByLabel('Kind of absence').click()],
  [
    'a calendar',
    'associate',
    '/event-requests/e2',
    (page) =>
      page
        .getByLabel(/^Choose a date/)
        .first()
        .click(),
  ],
  [
    'a clock',
    'associate',
    '/timesheet-details/s1w5',
    async (page) => {
      await page.getByRole('button', { name: /^Mon/ }).click()
      await page
        .getByLabel(/^Choose a time/)
        .first()
        .click()
    },
  ],
  ['a signature sheet', 'newhire', '/onboarding/i9-arbitration-agreement', (page) => press(page, 'Ready to e-sign')],
]

for (const [name, who, path, open] of layers) {
  test(`back closes ${name} and nothing else`, async ({ page }) => {
    const { back } = await startAs(page, who, path)
    await open(page)
    const layer = page.getByRole('dialog').or(page.getByRole('listbox')).first()
    await expect(layer).toBeVisible()
    const place = route(page)
    await back()
    await expect(layer).toBeHidden()
    expect(route(page)).toBe(place)
  })
}
