/*
 * Checks that two developer routes lead back to the start page, while the gallery shows its nine
 * buttons, all after a tenant has been chosen.
 */
import { expect } from '@playwright/test'
import { chooseTenant, test } from './helpers/backend.ts'
import { route } from './helpers/steps.ts'

test('of the screens for developers only the gallery of buttons opens', async ({ page }) => {
  await chooseTenant(page)
  for (const path of ['/dev-support', '/dev-support/feature-config']) {
    await page.goto(`/#${path}`)
    await expect.poll(() => route(page)).toBe('/')
  }
  await page.goto('/#/dev-support/component-test')
  await expect(page.getByRole('button', { name: /^variant: / })).toHaveCount(9)
})
