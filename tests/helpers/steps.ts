import { expect, type Page } from '@playwright/test'
import { commonPassword } from '../../backend/facts/accounts.ts'
import type { Facts } from '../../backend/facts/facts.ts'
import { makeBackend } from '../../backend/app.ts'
import { signIn } from './backend.ts'
import { later } from './later.ts'

/*
 * What several browser tests do or read. A text or a control that changes is changed here.
 */

/** The route on show, with its query: "/job?tab=1". */
export const route = (page: Page) => new URL(page.url()).hash.slice(1)

/** What the app remembers between starts. */
export const stored = (page: Page) =>
  page.evaluate((): Partial<Record<string, string>> => Object.fromEntries(Object.entries(localStorage)))

/** Opens a screen as somebody who has seen the news ("associate", …), and notes the outside pages that it opens. */
export const openAs = async (page: Page, name: string, path: string, { news = 'user-1', tenantId = 100 } = {}) => {
  await signIn(page, name, { tenantId, news })
  await page.addInitScript(() => {
    window.open = (address) => {
      document.documentElement.dataset.opened = String(address)
      return null
    }
  })
  await page.goto(`/#${path}`)
}

/** The outside page that the app has opened last. */
export const opened = (page: Page) => page.evaluate(() => document.documentElement.dataset.opened)

export const signInButton = (page: Page) => page.getByRole('button', { name: 'Sign in' })

/** Signs in with the app's own form, as a tenant's guest. */
export const signInByForm = async (page: Page, name: string, password = commonPassword) => {
  await page.goto('/#/login')
  await page.getByLabel('Email address').fill(`${name}@example.com`)
  await page.getByLabel('Password', { exact: true }).fill(password)
  await signInButton(page).click()
}

/** Fills the form of the tenants whose accounts are the identity provider's, and goes on to its page. */
export const signUpAtProvider = async (page: Page, email: string) => {
  await page.getByLabel('Email address').fill(email)
  await page.getByLabel('Terms of use').click()
  await page.getByLabel('Yes, I am').click()
  await page.getByLabel('Yes', { exact: true }).click()
  await proceed(page)
}

/** Signs in on the identity provider's page. */
export const signInAtProvider = async (page: Page, email: string, password = commonPassword) => {
  // The app's own form has a field of the same name.
  await page.waitForURL(/\/idp\/authorize/)
  const address = page.getByLabel('Email Address')
  if (await address.isEnabled()) await address.fill(email)
  await page.getByLabel('Password', { exact: true }).fill(password)
  await signInButton(page).click()
}

/** Proves on the screen that asks for it that the user knows the password. */
export const confirmPassword = async (page: Page, password = commonPassword) => {
  await page.getByLabel('Password', { exact: true }).fill(password)
  await proceed(page)
}

/** Proves on a page of the provider that the address is the user's. */
export const verifyAddress = async (page: Page) => {
  await page.getByLabel('Verification Code').fill('123456')
  await page.getByRole('button', { name: 'Verify code' }).click()
}

/** Ends the provider's sign-up, or its way to a new password. */
export const choosePassword = async (page: Page, password: string, button: string) => {
  await page.getByLabel('New Password', { exact: true }).fill(password)
  await page.getByLabel('Confirm New Password').fill(password)
  await page.getByRole('button', { name: button }).click()
}

export const proceed = (page: Page) => page.getByRole('button', { name: 'Continue', exact: true }).click()

/** Answers the question on show. */
export const answer = (page: Page, word: 'Yes' | 'No' | 'Delete') =>
  page.getByRole('dialog').getByRole('button', { name: word, exact: true }).click()

/** A button, or a link that looks like one. */
export const press = (page: Page, name: string) => {
  const wanted = { name, exact: true }
  return page.getByRole('button', wanted).or(page.getByRole('link', wanted)).click()
}

/** Hands a file over as the phone's own chooser does. */
export const chooseFile = (page: Page, name: string, { mimeType = '', buffer = Buffer.from('text') } = {}) =>
  page.locator('#file').setInputFiles({ name, mimeType, buffer })

/** Adds a file to a form, by way of the page on which files are chosen. */
export const addFile = async (page: Page, button: string, name: string) => {
  await press(page, button)
  await chooseFile(page, name)
  await expect(page.getByText(name)).toBeVisible()
}

export const goBack = (page: Page) => page.getByRole('banner').getByLabel('Back').click()

/** Leads on as a push message or a link does, past the app's own controls. */
export const follow = (page: Page, path: string) => page.evaluate((address) => location.assign(address), `#${path}`)

export const openMenu = (page: Page) => page.getByRole('link', { name: 'Open the menu' }).click()

/** Lets a tenant speak French beside English. */
export const offerFrench = ({ configuration }: Facts, tenantId: number) => {
  const { tenants } = configuration.find(({ feature }) => feature === 'Localization')!
  tenants![tenantId] = tenants![100]!
}

export const pickFrench = async (page: Page) => {
  await page.getByRole('button', { name: 'Eng' }).click()
  await page.getByRole('menuitem', { name: 'Français' }).click()
}

export const fillNewPassword = async (page: Page, password: string, repeated = password) => {
  await page.getByLabel('New password', { exact: true }).fill(password)
  await page.getByLabel('New password, once more').fill(repeated)
}

/** Lets requests to an address of the backend fail until the returned function is called, at the earliest after the first. */
export const breakDown = async (page: Page, address: string | RegExp) => {
  const failed = later<void>()
  await page.route(address, async (request) => {
    await request.fulfill({ status: 500, json: { errorName: 'InternalError' } })
    failed.resolve()
  })
  return async () => {
    await failed.promise
    await page.unroute(address)
  }
}

/** Lets saves reach an address of the backend, but not their answers. */
export const loseAnswers = async (page: Page, facts: Facts, address: RegExp) => {
  const backend = makeBackend(facts)
  await page.route(address, async (route) => {
    const request = route.request()
    const [method, headers, body] = [request.method(), await request.allHeaders(), request.postDataBuffer()]
    if (method === 'GET') return route.fallback()
    await backend.request(request.url(), { method, headers, body: body && new Uint8Array(body) })
    return route.abort()
  })
}

/** Lets requests to an address of the backend wait until the returned function is called. */
export const holdBack = async (page: Page, address: string | RegExp, isHeld = (_method: string) => true) => {
  const released = later<void>()
  await page.route(address, async (request) => {
    if (isHeld(request.request().method())) await released.promise
    await request.fallback()
  })
  return () => released.resolve()
}

/** The same for saves alone: what is read comes at once. */
export const holdSaves = (page: Page, address: string | RegExp) => holdBack(page, address, (method) => method !== 'GET')
