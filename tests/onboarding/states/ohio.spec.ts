import { expect, type Page } from '@playwright/test'
import { testSteps } from '../../helpers/onboardingSteps.ts'

const district = (page: Page) => page.getByLabel('Number of your school district')
const name = (page: Page) => page.getByRole('status', { name: 'School district' })
const next = (page: Page) => page.getByRole('button', { name: 'Complete the form' })

const lookUp = '**/ohio-school-districts/*'

const fillIn = async (page: Page, dependents: string, amount: string) => {
  await page.getByLabel('How many people').fill(dependents)
  await page.getByLabel('How much more').fill(amount)
}

const grounds = {
  fullYearResident: false,
  residentMillitaryOutsideOhio: false,
  nonresidentMilitaryInOhio: false,
  spouse: false,
  exempt: false,
}

testSteps([
  {
    step: 'STATE_TAX_FORMS_DEPENDENTS_OH',
    name: 'a district of four digits',
    answer: async (page) => {
      await district(page).pressSequentially('12')
      await page.getByText('Enter the three or four digits').waitFor()
      await district(page).pressSequentially('34')
      await expect(name(page)).toHaveText('Riverbend')
      await fillIn(page, '2', '1500')
    },
    button: 'Complete the form',
    data: {
      districtNumber: '1234',
      dependantValue: '1',
      singleValue: '1',
      numberOfDependents: '2',
      stateExemptions: 1500,
      isConfirmedIncomeLimit: true,
      districtOfResidence: 'Riverbend',
      witholdingExemptions: 4,
    },
  },
  {
    step: 'STATE_TAX_FORMS_DEPENDENTS_OH',
    name: 'a district that the backend refuses',
    answer: async (page) => {
      await page.route(lookUp, (route) => route.fulfill({ status: 404, json: { errorName: 'NotFoundError' } }))
      await district(page).pressSequentially('999')
      await page.getByText('We don’t know a school district').waitFor()
      await expect(page.getByRole('alert')).toBeHidden()
      await page.unroute(lookUp)
      await district(page).fill('1234')
      await fillIn(page, '2', '1500')
    },
    button: 'Complete the form',
    data: expect.objectContaining({ districtOfResidence: 'Riverbend' }) as object,
  },
  {
    step: 'STATE_TAX_FORMS_DEPENDENTS_OH',
    name: 'a failed look-up, an unknown district and a late answer',
    answer: async (page) => {
      await page.route(lookUp, (route) => route.abort())
      const failed = page.waitForEvent('requestfailed')
      await district(page).fill('999')
      await failed
      await page.unroute(lookUp)
      await district(page).blur()
      await page.getByText('We don’t know a school district').waitFor()
      await page.route(lookUp, async (route) => {
        await new Promise((later) => setTimeout(later, route.request().url().endsWith('/1234') ? 500 : 0))
        await route.continue()
      })
      const late = page.waitForResponse(/1234$/)
      await district(page).fill('1234')
      await district(page).press('Backspace')
      await late
      await expect(name(page)).toHaveText('Maple Heights')
      await page.getByRole('button', { name: 'Yes' }).first().click()
      await page.getByRole('button', { name: 'Yes' }).last().click()
      await fillIn(page, '0', '5')
      await fillIn(page, '0', '')
      await page.getByText('I want to claim exemptions').click()
      await expect(next(page)).toBeEnabled()
    },
    button: 'Complete the form',
    data: {
      districtNumber: '123',
      dependantValue: '0',
      singleValue: '0',
      numberOfDependents: '0',
      stateExemptions: 0,
      isConfirmedIncomeLimit: false,
      districtOfResidence: 'Maple Heights',
      witholdingExemptions: 0,
    },
  },
  {
    step: 'STATE_TAX_FORMS_EXEMPTION_OH',
    answer: async (page) => {
      await page.getByText('I live in Ohio, and serve').click()
      await page.getByText('My husband or wife serves').click()
    },
    button: 'Complete the form',
    signs: true,
    data: { ...grounds, spouse: true, isConfirmedIncomeLimit: true },
  },
])
