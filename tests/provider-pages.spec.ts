/*
 * Drives the identity provider's pages directly, without starting from the app. A test opens the
 * first page of a flow with a state of its own making, works the form, and then looks at what the
 * page shows or where it leads. The state travels in as a query parameter and, on the way back,
 * out again in the fragment of the app's address, so it is encoded and decoded here.
 */
import { expect, type Page } from '@playwright/test'
import { commonPassword } from '../backend/facts/accounts.ts'
import { test } from './helpers/backend.ts'

/**
 * Latin-1 turns a character into one byte, which is what `atob` gives back: é travels as the byte
 * E9. Characters beyond U+00FF would be cut short, so the states given here stay below that. The
 * percent-encoding keeps base64's + from being read as a space in the query.
 */
const encode = (state: object) => encodeURIComponent(Buffer.from(JSON.stringify(state), 'latin1').toString('base64'))

/** Shows the first page of a user flow, with what the app has told it. */
const open = (page: Page, flow: string, state: object, redirect = 'http://127.0.0.1/app') =>
  page.goto(
    `/idp/authorize?p=B2C_1_LUMO4_${flow}_tid117&redirect_uri=${encodeURIComponent(redirect)}&state=${encode(state)}`,
  )

/** Follows the page's back link and answers the state with which it returns to the app. */
const goBack = async (page: Page) => {
  await page.route('http://127.0.0.1/app', (route) => route.fulfill({ body: 'The app' }))
  await page.getByRole('button', { name: 'Go back' }).click()
  await page.waitForURL(/#state=/)
  return JSON.parse(atob(decodeURIComponent(page.url().split('#state=')[1]!))) as object
}

const known = { email: 'anna@example.com', isEmailInputDisabled: true }

for (const [name, state, message] of [
  ['another brand', known, /one of the other platforms/],
  ['this brand', { ...known, userExistsOnCurrentTenant: true }, /already a registered user/],
] as const)
  test(`an address known to ${name} is locked, with the reason`, async ({ page }) => {
    await open(page, 'signin', state)
    await expect(page.getByLabel('Email Address')).toHaveValue('anna@example.com')
    await expect(page.getByLabel('Email Address')).toBeDisabled()
    await expect(page.getByRole('status')).toHaveText(message)
  })

test('the way back carries what was typed, in any script', async ({ page }) => {
  await open(page, 'signin', { action: 'signIn', header: 'José' })
  await page.getByLabel('Email Address').fill('łukasz@example.com')
  expect(await goBack(page)).toEqual({
    action: 'signIn',
    header: 'José',
    email: 'łukasz@example.com',
    reason: 'goback',
  })
})

test('a crafted address runs nothing', async ({ page }) => {
  await open(page, 'resetpassword', { header: '<img src=x onerror=document.title="taken">' }, 'javascript:alert(1)')
  // The header shows as text, so no image is created whose onerror could rename the page; the
  // title is compared at the end for that reason.
  await expect(page.getByRole('heading')).toHaveText(/^<img/)
  const { pathname } = new URL(page.url())
  page.on('dialog', () => expect('a dialog').toBe('never shown'))
  await page.getByRole('button', { name: 'Go back' }).click()
  expect(new URL(page.url()).pathname).toBe(pathname)
  expect(await page.title()).toBe('Forgot password')
})

test('a sign-up locks its address and waits until that is verified', async ({ page, backend, baseURL }) => {
  // A redirect can't be answered by the test: it leads to a page that is there.
  await open(page, 'signup', { email: 'new@example.com', isEmailInputDisabled: false }, `${baseURL}/app`)
  const email = page.getByLabel('Email Address')
  await expect(email).toBeDisabled()
  // Even a field enabled by script has to be locked again by the page, although the state asked
  // for an open one.
  await email.evaluate((input: HTMLInputElement) => (input.disabled = false))
  await expect(email).toBeDisabled()

  const proceed = page.getByRole('button', { name: 'Sign up' })
  await expect(proceed).toHaveClass('disableButton')
  await page.getByLabel('Verification Code').fill('123456')
  await page.getByRole('button', { name: 'Verify code' }).click()
  await expect(proceed).toHaveClass('sendCode')

  // Without `exact` the label would also match Confirm New Password.
  const password = page.getByLabel('New Password', { exact: true })
  await password.fill(commonPassword)
  const eye = page.getByRole('button', { name: 'Show password' }).first()
  await expect(eye).toHaveText('visibility_off')
  await eye.click()
  await expect(password).toHaveAttribute('type', 'text')
  await expect(password).toHaveAttribute('spellcheck', 'false')
  await expect(password).toHaveAttribute('autocorrect', 'off')
  await expect(eye).toHaveText('visibility')
  await page.getByLabel('Confirm New Password').fill(commonPassword)
  await proceed.click()
  await page.waitForURL(/code=/)
  expect(backend.facts.accounts.at(-1)?.user.email).toBe('new@example.com')
})
