/*
 * Checks how a candidate's account is tied to an associate's record, by employee id or by a code.
 * search signs in, passes the password check and sends the form, and expectLinked submits the last
 * step and follows the new role to the home page. Changes to the backend's records and faked
 * replies have to be made before search runs, because it already sends the request.
 */
import { expect, type Page } from '@playwright/test'
import { signIn, test } from './helpers/backend.ts'
import { breakDown, confirmPassword, proceed, stored } from './helpers/steps.ts'

/**
 * Each option has its own default, so a test names just what differs: { tenantId: 102 } keeps the
 * usual name and number, and no options at all keep everything.
 */
const search = async (page: Page, { lastName = 'Moreau', number = '123456789', tenantId = 100 } = {}) => {
  await signIn(page, 'candidate', { tenantId })
  await page.goto('/#/link-account')
  await confirmPassword(page)
  await page.getByLabel('First name').fill('Casey')
  await page.getByLabel('Last name').fill(lastName)
  await page.getByLabel(/Social insurance number/).fill(number)
  await page.getByLabel('Post code').fill('m5v 2t6')
  await page.getByRole('button', { name: 'Search' }).click()
}

const expectLinked = async (page: Page) => {
  // The caller must leave the page at a step with a Submit button, since this sends it.
  await page.getByRole('button', { name: 'Submit' }).click()
  await expect(page.getByText('All done!')).toBeVisible()
  // The role is stored as JSON, hence the quotes inside the string.
  expect(await stored(page)).toMatchObject({ role: '"linkedAssociate"' })
  await proceed(page)
  await expect(page).toHaveURL(/#\/home$/)
}

test('an account is linked by the employee id, whatever blanks a phone has added', async ({ page, backend }) => {
  backend.facts.associateRecords[0]!.employeeId = '10012002'
  // The blank after the name and the separators in the number must not matter: "123-456 789" has
  // to find 123456789, just as "1001 2002 " below has to match 10012002.
  await search(page, { lastName: 'Moreau ', number: '123-456 789' })
  const submit = page.getByRole('button', { name: 'Submit' })
  await expect(submit).toBeDisabled()
  await page.getByRole('textbox', { name: 'Employee ID' }).fill('1001 2002 ')
  await submit.click()
  await expectLinked(page)
})

test('an account is linked by a code, and a missing login is made once', async ({ page, backend }) => {
  // The record has no login yet, so linking has to create one first and say so with
  // createdAccount.
  backend.facts.associateRecords[0]!.UserID = null
  // This tenant's post codes have no hyphen.
  await search(page, { tenantId: 102 })
  await page.getByRole('radio', { name: /Send a code/ }).click()
  await page.getByRole('button', { name: 'Submit' }).click()
  const code = page.getByLabel('Code', { exact: true })
  await code.fill('123 456 ')
  // Switching to the other way and back hides the code field for a moment. The code isn't typed
  // again, so it has to survive the switch.
  await page.getByRole('radio', { name: 'Employee ID' }).click()
  await expect(code).toBeHidden()
  await expect(page.getByRole('button', { name: 'Submit' })).toBeVisible()
  await page.getByRole('radio', { name: /Send a code/ }).click()
  await page.getByRole('button', { name: 'Confirm the code' }).click()
  await expectLinked(page)
  expect(backend.callsTo(/create-account/)).toHaveLength(1)
  expect(JSON.parse(backend.callsTo(/^POST .*\/link-account$/)[0]!.body!)).toMatchObject({ createdAccount: true })
})

// The second reply names another user and another tenant than the one signed in to, which is 100.
// The greeting must appear in either case.
for (const ids of [{}, { id: 'u2', tenantId: 101 }])
  test(`an account is linked when the reply bears ${ids.id ? 'the ids of its other login' : 'no ids'}`, async ({
    page,
  }) => {
    const role = { name: 'linkedAssociate' }
    await page.route(/\/link-account$/, (route) => route.fulfill({ json: { ...ids, role } }))
    await search(page)
    await page.getByRole('textbox', { name: 'Employee ID' }).fill('E1001')
    await page.getByRole('button', { name: 'Submit' }).click()
    await expectLinked(page)
    await expect(page.getByRole('heading', { name: /Casey/ })).toBeVisible()
  })

test('a record that is not found leaves the role as it was', async ({ page }) => {
  await search(page, { lastName: 'Nobody' })
  await expect(page.getByText('We could not match you')).toBeVisible()
  expect(await stored(page)).toMatchObject({ role: '"candidate"' })
})

test('a search that fails says so, and can be sent again as it stands', async ({ page }) => {
  const mend = await breakDown(page, /search-associate/)
  await search(page)
  await expect(page.getByRole('alert')).toHaveText("That didn't work. Please try again.")
  // The form isn't filled in again after the repair, so it must have kept its values.
  await mend()
  await page.getByRole('button', { name: 'Search' }).click()
  await expect(page.getByRole('heading', { name: 'We have found your record' })).toBeVisible()
})

test('whose address has changed signs in anew before linking', async ({ page }) => {
  await signIn(page, 'candidate')
  await page.route(/site-core\/account\/status/, (route) => route.fulfill({ json: { status: true } }))
  await page.goto('/#/link-account')
  await expect(page).toHaveURL(/#\/login$/)
  await expect(page.getByRole('alert')).toContainText('Your email address has changed')
})

test('a linked associate has nothing left to link', async ({ page }) => {
  await signIn(page, 'linked')
  await page.goto('/#/link-account')
  await expect(page).toHaveURL(/#\/home$/)
})
