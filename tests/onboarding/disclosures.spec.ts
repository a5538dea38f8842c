import { expect, type Page } from '@playwright/test'
import { test } from '../backend.ts'
import { expectLegible } from '../legible.ts'
import { goOn, open, sign, testSteps } from './testSteps.ts'

const minnesota = (page: Page) => page.getByText('I live or work in Minnesota')

testSteps([
  { step: 'DISCLOSURE_INTRO', button: 'Continue', data: null },
  { step: 'DISCLOSURE_CONSUMER', button: 'I have read this', data: null },
  { step: 'DISCLOSURE_CONSUMER_2', button: 'Continue', data: null },
  { step: 'DISCLOSURE_CALIFORNIA', button: 'Ready to e-sign', signs: true, data: {} },
  {
    step: 'DISCLOSURE_CALIFORNIA',
    name: 'a copy, asked for on the first form, and a look at the second',
    answer: async (page) => {
      await page.getByRole('button', { name: 'Disclosure about reports' }).click()
      await page.getByText('I want a copy').click()
      await expectLegible(page)
      await page.getByRole('button', { name: 'Back to the forms' }).click()
      await page.getByRole('button', { name: 'Permission for the background check' }).click()
      await expectLegible(page)
      await page.getByRole('button', { name: 'Back to the forms' }).click()
    },
    button: 'Ready to e-sign',
    signs: true,
    data: { iWantToReceiveCopyCADisclosure: true },
  },
  { step: 'DISCLOSURE_AUTHORIZATION', button: 'Ready to e-sign', signs: true, data: { bgAuthState: null } },
  {
    step: 'DISCLOSURE_AUTHORIZATION',
    name: 'asks for one copy',
    answer: async (page) => {
      await minnesota(page).click()
      await page.getByText('I live or work in Oklahoma').click()
    },
    button: 'Ready to e-sign',
    signs: true,
    data: { bgAuthState: 'OK' },
  },
  { step: 'PAPERWORK_CONTACT', button: 'Ready to e-sign', signs: true, data: null },
])

test('who lives in Minnesota sees the request for a copy once more before signing', async ({ page, backend }) => {
  backend.facts.accounts.find(({ id }) => id === 'h1')!.profile.state = 'MN'
  await open(page, '/onboarding/disclosure-authorization')
  await minnesota(page).click()
  await goOn(page, 'Ready to e-sign')
  const dialog = page.getByRole('dialog')
  await expect(dialog.getByRole('checkbox', { checked: true })).toHaveCount(1)
  await dialog.getByRole('button', { name: 'Next' }).click()
  await dialog.getByRole('button', { name: 'chevron left' }).click()
  await dialog.getByRole('button', { name: 'chevron right' }).click()
  await sign(page)
  await expect.poll(() => backend.callsTo(/complete-step/)[0]?.body).toContain('{"bgAuthState":"MN"}')
})
