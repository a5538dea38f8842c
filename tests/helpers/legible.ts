import AxeBuilder from '@axe-core/playwright'
import { expect, type Page } from '@playwright/test'

/** What fades in, such as a dialog, is pale until it stands there. A spinner never ends. */
const waitUntilStill = (page: Page) =>
  page.evaluate(async () => {
    const isEnding = ({ effect }: Animation) => Number(effect?.getComputedTiming().endTime) < Infinity
    await Promise.allSettled(
      document
        .getAnimations()
        .filter(isEnding)
        .map(({ finished }) => finished),
    )
  })

/** The page on show can be read and used by everybody, its pictures are there, and nothing sticks out of it. */
export const expectLegible = async (page: Page) => {
  await waitUntilStill(page)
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
