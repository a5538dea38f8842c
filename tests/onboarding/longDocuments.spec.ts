import { expect, type Page } from '@playwright/test'
import { test } from '../backend.ts'
import { expectLegible } from '../legible.ts'
import { open, testSteps } from './testSteps.ts'

const title = (page: Page) => page.getByRole('heading', { level: 1 })

/** Opens the first page from the index and turns to the last one; each begins at its title and can be read by everybody. */
const turnPages = async (page: Page, index: string, first: string, count: number) => {
  await title(page).getByText(index, { exact: true }).waitFor()
  await page.getByRole('button', { name: first }).first().click()
  for (let number = 1; number <= count; number++) {
    await expect(title(page).getByText(index, { exact: true })).toBeHidden()
    await expect(title(page)).toBeFocused()
    expect(await page.evaluate(() => scrollY)).toBe(0)
    await expectLegible(page)
    await page.getByRole('main').getByRole('button', { name: 'Next', exact: true }).click()
  }
  await title(page).getByText(index, { exact: true }).waitFor()
}

const documents = [
  {
    path: '/onboarding/paperwork-employment/handbook',
    index: 'Employee handbook',
    first: 'Acknowledgement',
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
    test.slow()
    await open(page, path)
    await turnPages(page, index, first, count)
    await expectLegible(page)
  })

testSteps([
  { step: 'PAPERWORK_NY_ADDENDUM', button: 'Ready to e-sign', signs: true, data: null },
  { step: 'PAPERWORK_CA_ADDENDUM', button: 'Ready to e-sign', signs: true, data: null },
])
