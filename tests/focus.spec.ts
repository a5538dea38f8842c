/*
 * Follows the keyboard focus through the app: to the heading of a new page, back to the control
 * that opened a view, and on to a neighbour or successor when the control in use disappears.
 * Controls that are about to vanish are pressed with Enter, so they hold the focus at that moment.
 * Some tests also check the page's title or the spoken notice of a removal, which belong to the
 * same change.
 */
import { expect, type Page } from '@playwright/test'
import { test } from './helpers/backend.ts'
import { holdBack, openAs, press } from './helpers/steps.ts'

/* Where whoever hears the app, or leads it by keyboard, goes on after what they have done. */

const heading = (page: Page, name: string) => page.getByRole('heading', { level: 1, name })

test('a new page begins at its heading, and a view within it gives the focus back', async ({ page }) => {
  await openAs(page, 'associate', '/timesheets')
  await page.getByRole('link', { name: 'Forklift operator' }).click()
  await expect(heading(page, 'Forklift operator')).toBeFocused()
  await expect(page).toHaveTitle('Halvex Forklift operator')

  const day = page.getByRole('button', { name: /^Mon/ })
  await day.click()
  await expect(heading(page, 'Monday')).toBeFocused()
  await expect(page).toHaveTitle(/^Halvex Monday/)
  await page.goBack()
  // The button was removed from view with its page, so the focus has to be given back to it on
  // purpose.
  await expect(day).toBeFocused()
  await expect(page).toHaveTitle('Halvex Forklift operator')

  await press(page, 'Submit')
  // Two headings take the focus in turn: first that of the short stage of submitting, then that of
  // the list that follows.
  await expect(heading(page, 'Submitting')).toBeFocused()
  await expect(heading(page, 'Timesheets')).toBeFocused()
})

test('a page on which everybody types begins at its field', async ({ page }) => {
  await openAs(page, 'candidate', '/search/fillin-locations')
  await expect(page.getByRole('searchbox')).toBeFocused()
})

test('what is removed hands the focus to its neighbour, and the app says that it has gone', async ({ page }) => {
  await openAs(page, 'associate', '/notifications')
  const messages = page.getByRole('article')
  // Reading all texts at once does not wait, so the messages must have arrived first.
  await expect(messages).not.toHaveCount(0)
  // Both names are read before anything is removed, since the first is gone afterwards. The test
  // needs at least two messages.
  const [first, second] = await messages.getByRole('heading').allTextContents()
  await page.getByRole('button', { name: `Close ${first}` }).press('Enter')
  await expect(page.getByText(`Removed: ${first}`)).toBeAttached()
  // The focus may lie on anything inside the second message, so the search is for a focused
  // element within it.
  await expect(messages.filter({ hasText: second }).locator(':focus')).toHaveCount(1)

  await page.goto('/#/event-requests/e2')
  await press(page, 'Delete file appointment.pdf')
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).press('Enter')
  await expect(page.getByText('Removed: appointment.pdf')).toBeAttached()
  await expect(page.getByRole('button', { name: 'Add a document' })).toBeFocused()
})

test('what takes the place of the control in use takes the focus too', async ({ page }) => {
  await openAs(page, 'candidate', '/search')
  // The form's own button gives way to a small one within it.
  await page.getByRole('button', { name: 'Search', exact: true }).press('Enter')
  await expect(page.getByRole('button', { name: 'Add to favourites Order picker' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Search', exact: true })).toBeFocused()

  // Known hearts can be taken away while they are asked for anew.
  await expect(page.getByRole('button', { name: 'Remove from favourites Administrative assistant' })).toBeVisible()
  // With the new answer held back, the hearts on the next page can only come from what the app
  // already knows.
  await holdBack(page, /favorite-job$/)
  await page.goto('/#/favorite-jobs')
  // The first removal leaves a neighbour, the second empties the list, and the focus ends on the
  // button offered instead.
  for (const title of ['Administrative assistant', 'Receptionist'])
    await page.getByRole('button', { name: `Remove from favourites ${title}` }).press('Enter')
  await expect(page.getByRole('button', { name: 'Search jobs' })).toBeFocused()
})

test('whoever comes by keyboard sees where they are', async ({ page }) => {
  await openAs(page, 'associate', '/timesheets')
  await expect(page.getByRole('link', { name: 'Forklift operator' })).toBeVisible()
  const tab = page.getByRole('tab', { name: 'Current' })
  // Goes there by the Tab key, because browsers can draw the focus ring differently after a click
  // or a focus set by script. The loop ends when the tab is the active element, so it has to be
  // reachable this way.
  while (!(await tab.evaluate((element) => element === document.activeElement))) await page.keyboard.press('Tab')
  await expect(tab).toHaveCSS('outline-style', 'solid')
})
