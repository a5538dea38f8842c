/*
 * Walks through the sign-in, sign-up and forgotten-password pages of the provider in a browser and
 * checks what comes back to the app's address. A test first calls open, which loads the authorize
 * page with a challenge derived from a fixed verifier and hands back a function that reads the
 * parameters of the return address. The sign-in test then trades the code found there for tokens
 * through exchange, sending the verifier that the challenge was made from.
 */
import { createHash } from 'node:crypto'
import { expect, type Page } from '@playwright/test'
import { commonPassword } from '../backend/facts/accounts.ts'
import { test } from './helpers/backend.ts'
import { signInAtProvider } from './helpers/steps.ts'

const verifier = 'a-verifier-of-forty-three-characters-or-more'
/**
 * The authorize request carries this hash and the token request the verifier itself, so both must
 * come from the same constant or the exchange fails.
 */
const challenge = createHash('sha256').update(verifier).digest('base64url')

/** Opens a user flow and says with what the provider returns to the app, whose start page is left blank here. */
const open = async (page: Page, flow: string) => {
  // The pattern wants a port and a single slash at the end, so pages under /idp load as usual. A
  // fragment is not part of a request, so the return to /#/aadlogin/token is answered here too,
  // and no app starts that could use the code first.
  await page.route(/:\d+\/$/, (route) => route.fulfill({ contentType: 'text/html', body: 'The app' }))
  const query = `code_challenge=${challenge}&redirect_uri=%2Faadlogin%2Ftoken&state=kept`
  await page.goto(`/idp/authorize?p=B2C_1_LUMO4_${flow}_tid102&${query}`)
  // The wait is handed back as a function because the test must first fill in the page that leads
  // to the return.
  return async () => {
    await page.waitForURL('**/#/aadlogin/token?*')
    // The parameters stand behind the fragment sign, where URL.search would not find them, so the
    // address is split at the question mark.
    return Object.fromEntries(new URLSearchParams(page.url().split('?')[1]))
  }
}

/**
 * The function runs inside the page, which gives fetch its origin; the form is passed as an
 * argument because variables of the test are out of reach there.
 */
const exchange = (page: Page, form: Record<string, string>) =>
  page.evaluate(async (form) => {
    const reply = await fetch('/idp/token?p=B2C_1_LUMO4_signin_tid102', {
      method: 'POST',
      body: new URLSearchParams(form),
    })
    return { status: reply.status, body: await reply.json() }
  }, form)

test('signs in after a wrong password, and exchanges the code once, with its verifier', async ({ page }) => {
  const returned = await open(page, 'signin')
  await page.getByLabel('Email Address').fill('candidate@example.com')
  await page.getByLabel('Password', { exact: true }).fill('wrong')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('alert')).toContainText('Your login attempt has failed')
  await signInAtProvider(page, 'candidate@example.com')
  const { code = '', state } = await returned()
  expect(state).toBe('kept')
  const tokens = await exchange(page, { code, code_verifier: verifier })
  expect(tokens.body).toMatchObject({ id_token: expect.any(String), refresh_token: expect.any(String) })
  // The verifier is right this time too, so the refusal comes from the code having been used
  // already.
  expect((await exchange(page, { code, code_verifier: verifier })).status).toBe(400)
  // Refreshing must hand out a new refresh token, not repeat the one it was given.
  const refreshed = await exchange(page, { refresh_token: tokens.body.refresh_token })
  expect(refreshed.body.refresh_token).not.toBe(tokens.body.refresh_token)
})

test('creates an account after the address is verified', async ({ page, backend }) => {
  const returned = await open(page, 'signup')
  await page.getByLabel('Email Address').fill('fresh@example.com')
  await page.getByRole('button', { name: 'Send verification code' }).click()
  await page.getByLabel('Verification Code').fill('123456')
  await page.getByRole('button', { name: 'Verify code' }).click()
  await expect(page.getByRole('status')).toContainText('verified')
  // Without exact, this label would match the confirmation field as well, whose label contains the
  // same words.
  await page.getByLabel('New Password', { exact: true }).fill(commonPassword)
  await page.getByLabel('Confirm New Password').fill(commonPassword)
  await page.getByRole('button', { name: 'Continue' }).click()
  expect(await returned()).toHaveProperty('code')
  expect(backend.facts.accounts.at(-1)?.user.email).toBe('fresh@example.com')
})

test('a forgotten password returns to the app with the address as a hint', async ({ page }) => {
  const returned = await open(page, 'signin')
  await page.getByLabel('Email Address').fill('candidate@example.com')
  await page.getByRole('link', { name: 'Forgot your password?' }).click()
  const { error_description } = await returned()
  // The pattern is anchored at both ends, so the description must close with the address that was
  // typed before the link was followed.
  expect(error_description).toMatch(/^AADB2C90118.*login_hint: candidate@example.com$/)
})
