import { expect, type Page } from '@playwright/test'
import { commonPassword } from '../backend/facts/accounts.ts'
import { identityToken } from '../backend/tokens.ts'
import { chooseTenant, test } from './backend.ts'

/** This tenant's accounts are the identity provider's. */
const tenantId = 117

const fillProvider = async (page: Page, email: string) => {
  const address = page.getByLabel('Email Address')
  if (await address.isEnabled()) await address.fill(email)
  await page.getByLabel('Password', { exact: true }).fill(commonPassword)
  await page.getByRole('button', { name: 'Sign in' }).click()
}

/** Goes to the provider as the start page's button does. */
const signUpWith = async (page: Page, email: string) => {
  await chooseTenant(page, tenantId)
  await page.goto('/#/account/sign-up')
  await page.getByLabel('E-mail address').fill(email)
  await page.getByLabel('Terms of use').click()
  await page.getByLabel('Yes, I am').click()
  await page.getByLabel('Yes', { exact: true }).click()
  await page.getByRole('button', { name: 'Continue' }).click()
}

test('an address known under another brand signs in at the provider, and keeps its consents', async ({
  page,
  backend,
}) => {
  await signUpWith(page, 'candidate@example.com')
  await page.waitForURL(/\/idp\/authorize/)
  const state = new URL(page.url()).searchParams.get('state')!
  expect(JSON.parse(atob(state))).toMatchObject({ action: 'signIn', email: 'candidate@example.com' })
  await fillProvider(page, 'candidate@example.com')
  await expect(page).toHaveURL(/#\/home$/)
  const [login] = backend.callsTo(/^PUT auth\/idp-login/)
  expect(JSON.parse(login!.body!)).toMatchObject({ terms: true, preferredLanguage: 'en-US' })
  expect(JSON.parse(login!.body!)).not.toHaveProperty('password')
  const stored = await page.evaluate(() => Object.fromEntries(Object.entries(localStorage)))
  expect(JSON.parse(stored.idToken!)).toMatchObject({ tenantId, scopes: [], sub: 'u1' })
  expect(stored).toHaveProperty('refreshTokenState')
  expect(stored).not.toHaveProperty('b2c_consent_data')
})

test('an expired provider token is refreshed once for all that start-up asks', async ({ page, backend }) => {
  await signUpWith(page, 'candidate@example.com')
  await page.waitForURL(/\/idp\/authorize/)
  await fillProvider(page, 'candidate@example.com')
  await expect(page).toHaveURL(/#\/home$/)
  const stored = await page.evaluate(() => localStorage.getItem('idToken')!)
  const session = JSON.parse(stored) as { iss: string; sub: string }
  const expired = await identityToken(session.iss, session.sub, 'candidate@example.com', '1h ago')
  await page.evaluate(
    (token) => localStorage.setItem('idToken', token),
    JSON.stringify({ ...session, exp: 1, token: `Bearer ${expired}` }),
  )
  const before = backend.callsTo(/token\?p=/).length
  await page.reload()
  await expect.poll(() => backend.callsTo(/token\?p=/).length, { timeout: 10_000 }).toBe(before + 1)
  await expect(page).toHaveURL(/#\/home$/)
})

test('a crafted return signs nobody in', async ({ page, backend }) => {
  await chooseTenant(page, tenantId)
  await page.goto('/#/aadlogin/token?id_token=a.b.c')
  await page.goto('/#/aadlogin/token?action=refresh-token')
  await page.goto('/#/aadlogin/token?code=stolen&state=not-base64')
  await page.waitForTimeout(500)
  expect(backend.callsTo(/idp-login|token\?p=/)).toHaveLength(0)
  expect(await page.evaluate(() => localStorage.getItem('idToken'))).toBeNull()
})

test("the provider's errors lead on", async ({ page }) => {
  await chooseTenant(page, tenantId)
  await page.goto('/#/aadlogin/token?error=server_error&error_description=It%20broke%0Adetails')
  await expect(page.getByText('It broke')).toBeVisible()
  await expect(page.getByText('details')).toBeHidden()
  await expect(page).toHaveURL(/#\/$/)
  await page.goto('/#/aadlogin/token?error=access_denied&error_description=AADB2C90118%20login_hint:%20a@b.c')
  await page.waitForURL(/resetpassword/)
})
