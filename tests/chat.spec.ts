/*
 * Drives the chat in two places: the app's own chat screen, from which a conversation opens on a
 * page of its own, and that page loaded directly with values in its address. The first test
 * follows one talk from start to finish and reads it again in the app. The others open the page
 * through one shared helper, steer its clock or its values, and watch what it shows and whom it
 * asks. Changes to the backend's facts and request handlers are in place before the page that
 * depends on them loads.
 */
import { expect, type Page } from '@playwright/test'
import { writeChatPage } from '#/lib/chatPage.ts'
import { test } from './helpers/backend.ts'
import { expectLegible } from './helpers/legible.ts'
import { openAs, opened, route } from './helpers/steps.ts'

const texts = { description: 'Ask us', defaultMinimizedText: 'Chat with us', pleaseWaitMore: 'A moment more' }
const values = {
  ...texts,
  wentWrong: 'No chat now',
  tryAgain: 'Try again',
  tenantId: 100,
  userId: 'u2',
  language: 'en-US',
}
/**
 * The values given by a test are spread last, so they win over the defaults of the same name.
 */
const openPage = (page: Page, others: Parameters<typeof writeChatPage>[0] = {}) =>
  page.goto(`/chat-app-v2.html${writeChatPage({ ...values, ...others })}`)

test('an associate of any name chats in the app’s language, and reads the talk afterwards', async ({
  page,
  context,
  backend,
}) => {
  const { profile } = backend.facts.accounts.find(({ id }) => id === 'u2')!
  // Name and language are set before the app opens, so the texts below can be looked up in French
  // from the first screen on.
  Object.assign(profile, { firstName: 'Łucja', preferredLanguage: 'fr-CA' })
  backend.facts.chats[0]!.description = 'zeroState'
  await openAs(page, 'associate', '/chat')
  // A description can be a key of the chat's texts.
  await expect(page.getByText('pas encore clavardé')).toBeVisible()
  await page.getByRole('button', { name: 'Commencer à clavarder' }).click()

  // The chat gets a second tab in the same browser context, so the first one stays in the app and
  // can show the finished talk later.
  const chat = await context.newPage()
  await chat.goto((await opened(page))!)
  await chat.getByRole('button', { name: 'Clavarder avec nous' }).click()
  await expect(chat.getByLabel('Prénom')).toHaveValue('Łucja')
  await chat.getByLabel('De quoi').fill('Mes <b>gants</b>')
  await chat.getByRole('button', { name: 'Démarrer' }).click()
  await expect(chat.getByText('Bonjour Łucja')).toBeVisible()
  await chat.getByRole('button', { name: 'Terminer' }).click()
  await expect(chat.getByRole('dialog')).toBeHidden()
  await chat.close()

  // So does a browser when the user comes back to the app's tab.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await page.getByRole('link', { name: 'Mes <b>gants</b>' }).click()
  await expect(page.getByText('Bonjour Łucja')).toBeVisible()
})

test('the chat page explains a long wait, and offers another try in the end', async ({ page }) => {
  // The clock stands still between the steps, however long these take. Only the check for legibility needs one that runs.
  await page.clock.install({ time: 0 })
  // Seen from this pause, the steps below check 3 s (no notice yet), 4 s (the notice) and 11 s
  // (the notice gone, the failure shown).
  await page.clock.pauseAt(1000)
  // The promise's executor runs at once, so the function is assigned before anybody can call it.
  let answer!: () => void
  const answered = new Promise<void>((resolve) => (answer = resolve))
  await page.route(/chats\/config/, async (request) => {
    await answered
    await request.fallback()
  })
  await openPage(page)
  await page.clock.runFor(3000)
  await expect(page.getByText('A moment more')).toBeHidden()
  await page.clock.runFor(1000)
  await expect(page.getByText('A moment more')).toBeVisible()
  await page.clock.runFor(7000)
  await expect(page.getByText('A moment more')).toBeHidden()
  await expect(page.getByText('No chat now')).toBeVisible()
  await page.clock.resume()
  await expectLegible(page)
  await page.clock.pauseAt(600_000)

  // What comes too late starts nothing.
  answer()
  await page.waitForLoadState('networkidle')
  await page.clock.runFor(1000)
  // The one button is the offer to try again, which the next line presses. A chat begun by the
  // late answer would show its own button.
  await expect(page.getByRole('button')).toHaveCount(1)
  await page.getByRole('button', { name: 'Try again' }).click()
  await page.waitForLoadState('networkidle')
  await page.clock.runFor(1000)
  await expect(page.getByRole('button', { name: 'Chat with us' })).toBeVisible()
  // Ten more seconds take the clock past the time at which the first try failed, so a timer left
  // running would show here.
  await page.clock.runFor(10_000)
  await expect(page.getByRole('button', { name: 'Chat with us' })).toBeVisible()
  await page.clock.resume()
  await expectLegible(page)
})

test('a crafted address changes neither whom the chat page asks nor what it runs', async ({ page }) => {
  const asked = new Set<string>()
  // Listens before the page opens, so the very first request counts too.
  page.on('request', (request) => asked.add(new URL(request.url()).host))
  await openPage(page, {
    backendURL: 'https://evil.example.com/',
    tenantId: '100/../../../evil',
    title: '<img src="https://evil.example.com/">',
    headerColor: 'red; background: url(https://evil.example.com/)',
    fontFile: '../../evil.example.com/font.otf',
    fontName: '"; } body { background: url(https://evil.example.com/)',
  })
  await page.waitForLoadState('networkidle')
  // The markup turns up as readable text, which shows that it was not made into an element.
  await expect(page.getByRole('heading')).toContainText('<img')
  expect([...asked]).toEqual([new URL(page.url()).host])
})

test('only associates chat', async ({ page }) => {
  await openAs(page, 'candidate', '/chat')
  await expect.poll(() => route(page)).toBe('/home')
})
