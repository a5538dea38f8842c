/*
 * Walks through documents that are split into pages behind an index and checks where focus, scroll
 * position and title stand after each turn. Each entry of the table becomes a test of its own, in
 * which turnPages goes from the index through the pages and back to the index. testSteps takes the
 * steps that end in a signature, and two longer tests cover the manual with its examples and taps
 * that follow each other too fast. Page counts are exact, so a page added to or taken from a
 * document has to be counted here as well.
 */
import { expect, type Page } from '@playwright/test'
import { test } from '../helpers/backend.ts'
import { expectLegible } from '../helpers/legible.ts'
import { open, testSteps } from '../helpers/onboardingSteps.ts'

const title = (page: Page) => page.getByRole('heading', { level: 1 })

/** Opens the first page from the index and turns to the last one; each begins at its title and can be read by everybody. */
const turnPages = async (page: Page, index: string, first: string, count: number) => {
  await title(page).getByText(index, { exact: true }).waitFor()
  await page.getByRole('button', { name: first }).first().click()
  for (let number = 1; number <= count; number++) {
    // With fewer pages than count, the index comes back early and this fails.
    await expect(title(page).getByText(index, { exact: true })).toBeHidden()
    await expect(title(page)).toBeFocused()
    // The scroll position is read once, without the retrying that expectations on locators have,
    // so it comes after them.
    expect(await page.evaluate(() => scrollY)).toBe(0)
    await expectLegible(page)
    await page.getByRole('main').getByRole('button', { name: 'Next', exact: true }).click()
  }
  // One page more than count would keep this waiting until the time runs out.
  await title(page).getByText(index, { exact: true }).waitFor()
}

const documents = [
  {
    path: '/onboarding/paperwork-employment/handbook',
    index: 'Employee handbook',
    first: 'Acknowledgment',
    count: 14,
  },
  { path: '/onboarding/paperwork-contract', index: 'Privacy notice', first: 'Who is responsible', count: 13 },
  {
    path: '/onboarding/paperwork-ny-addendum',
    index: 'Handbook addendum for New York',
    first: 'Introduction',
    count: 18,
  },
  {
    path: '/onboarding/paperwork-ca-addendum',
    index: 'Handbook addendum for California',
    first: 'Introduction',
    count: 11,
  },
]

for (const { path, index, first, count } of documents)
  test(`every page of the ${index} can be read, one after the other`, async ({ page }) => {
    // Triples the time limit, as the longest document has its legibility checked on eighteen pages
    // and on the index.
    test.slow()
    await open(page, path)
    await turnPages(page, index, first, count)
    await expectLegible(page)
  })

testSteps([
  { step: 'PAPERWORK_NY_ADDENDUM', button: 'Ready to e-sign', signs: true, data: null },
  { step: 'PAPERWORK_CA_ADDENDUM', button: 'Ready to e-sign', signs: true, data: null },
  { step: 'CLIENT_FORMS_CVS_MANUAL', button: 'Ready to e-sign', signs: true, data: null },
])

test('each section of the manual leads through its pages and back to the list, and its examples are PDFs', async ({
  page,
}) => {
  test.slow()
  await open(page, '/onboarding/client-forms-cvs-manual')
  // An example that several pages link to counts once in a set.
  const examples = new Set<string>()
  for (const [section, count] of Object.entries({
    '1. Overview': 1,
    '2. Signing in': 3,
    '3. A look around': 1,
    '4. Time sheets': 6,
    '5. Expenses': 1,
    '6. Questions and answers': 2,
  })) {
    await page.getByRole('button', { name: section }).click()
    for (let number = 1; number <= count; number++) {
      await expect(title(page)).toHaveText(section)
      await expect(title(page)).toBeFocused()
      await expectLegible(page)
      // all() doesn't wait for links to appear but takes those that are there, so the title and
      // the legibility are checked first.
      for (const link of await page.getByRole('link', { name: 'Example of' }).all())
        examples.add((await link.getAttribute('href'))!)
      // The last page of a section offers Done instead of Next: Time sheets takes five times Next
      // and then Done.
      await page.getByRole('button', { name: number < count ? 'Next' : 'Done', exact: true }).click()
    }
  }
  await expect(title(page)).toHaveText('Time and expenses')
  expect(examples.size).toBe(11)
  // The header must match as a whole, so an address that is answered with an HTML page fails.
  for (const path of examples) expect((await page.request.get(path)).headers()['content-type']).toBe('application/pdf')
})

test('hasty taps turn as many pages, and the one that closes the last page opens no other', async ({ page }) => {
  await open(page, '/onboarding/paperwork-employment/handbook')
  await page.getByRole('button', { name: 'Acknowledgment' }).click()
  // Both clicks have to count, even though the first one already turns the page.
  await page.getByRole('banner').getByRole('button', { name: 'Next' }).dblclick()
  await expect(title(page)).toHaveText('Welcome to Halvex')
  await page.getByRole('button', { name: 'Contents' }).click()
  await page.getByRole('button', { name: 'Whom to ask' }).click()
  const next = page.getByRole('main').getByRole('button', { name: 'Next' })
  // A trial click waits until the button is visible, at rest and not covered, but doesn't press
  // it. The place measured next is therefore the one where the real clicks land.
  await next.click({ trial: true })
  const { x, y, height } = (await next.boundingBox())!
  // An entry of the index comes to lie there.
  await page.mouse.dblclick(x + 40, y + height - 4, { delay: 20 })
  // Gives a page that was opened by mistake the time to appear; without the pause the title could
  // be checked too early.
  await page.waitForTimeout(300)
  await expect(title(page)).toHaveText('Employee handbook')
  await page.getByRole('button', { name: 'Done' }).click()
  await expect(page).toHaveURL('/#/onboarding/paperwork-employment')
})
