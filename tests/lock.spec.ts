import { expect, type Page } from '@playwright/test'
import { signIn, test } from './backend.ts'
import { route, signInByForm, stored } from './steps.ts'

/** What a link, a tapped message or a typed address comes to. */
const open = (page: Page, path: string) => page.evaluate((path) => (location.hash = path), path)

/** The app has been left alone for long. */
const leaveAlone = async (page: Page) => {
  await open(page, '/idle')
  await page.getByRole('dialog').filter({ hasText: 'signed out' }).getByRole('button').click()
}

test('after the idle lock a guest is one, and what guests are told isn’t told to the next user', async ({ page }) => {
  await signIn(page, 'associate')
  await page.goto('/#/home')
  await expect(page.getByRole('heading', { name: /Alex/ })).toBeVisible()
  await leaveAlone(page)
  await open(page, '/timesheets')
  await expect.poll(() => route(page)).toBe('/')
  expect(await stored(page)).toMatchObject({ role: '"associate"' })

  await page.getByRole('button', { name: 'Continue as a guest' }).click()
  await expect.poll(() => route(page)).toBe('/home')
  expect(await stored(page)).not.toHaveProperty('role')
  await open(page, '/notifications')
  const forGuests = page.getByText('Find work that suits you')
  await expect(forGuests).toBeVisible()
  await signInByForm(page, 'candidate')
  await expect.poll(() => route(page)).toBe('/timesheets')
  await open(page, '/notifications')
  await expect(page.getByText('Three new jobs near Toronto')).toBeVisible()
  await expect(forGuests).toHaveCount(0)
})
