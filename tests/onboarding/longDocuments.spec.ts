import { expect, type Page } from '@playwright/test'
import { test } from '../backend.ts'
import { expectLegible } from '../legible.ts'
import { open } from './testSteps.ts'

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
]

for (const { path, index, first, count } of documents)
  test(`every page of the ${index} can be read, one after the other`, async ({ page }) => {
    test.slow()
    await open(page, path)
    await turnPages(page, index, first, count)
    await expectLegible(page)
  })
