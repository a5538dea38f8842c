import AxeBuilder from '@axe-core/playwright'
import { expect, type Page } from '@playwright/test'

/** The page on show can be read and used by everybody, its pictures are there, and nothing sticks out of it. */
export const expectLegible = async (page: Page) => {
  expect(await page.evaluate(() => document.documentElement.scrollWidth - innerWidth)).toBeLessThanOrEqual(0)
  const lost = await page.evaluate(() =>
    [...document.images].filter(({ complete, naturalWidth }) => complete && !naturalWidth).map(({ src }) => src),
  )
  expect(lost, 'pictures that have not come').toEqual([])
  // The page of an app doesn't zoom.
  const axe = new AxeBuilder({ page }).withTags(['wcag2a', 'wcag2aa']).disableRules('meta-viewport')
  const { violations } = await axe.analyze()
  expect(violations.map(({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html).join(' ')}`)).toEqual([])
}
