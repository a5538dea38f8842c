/*
 * Playwright tests of the jobs area, largely about timing: slow, failed or repeated requests must
 * not show the wrong card, send anything twice or lead the user astray. Requests are made to fail
 * with breakDown, held with holdBack or a later promise, and let go in a chosen order, while
 * changes of the hash move between pages without a reload. Proof is the text on the page, the
 * route, and the calls the backend has recorded.
 */
import { expect } from '@playwright/test'
import { test } from './helpers/backend.ts'
import { later } from './helpers/later.ts'
import { breakDown, holdBack, openAs, route, stored } from './helpers/steps.ts'

// Entries of the menu lead on when their icon has played: here it doesn't.
test.use({ contextOptions: { reducedMotion: 'reduce' } })

test('the card of one assignment never shows another, nor its hours', async ({ page, backend }) => {
  const [first, second] = backend.facts.assignments
  // Both have begun at the same moment.
  second!.checkIn = first!.checkIn
  await openAs(page, 'associate', '/job/assignments')
  await page.getByRole('button', { name: 'Forklift operator' }).click()
  // Waiting for this button makes sure the hours of s1 are loaded before the address changes to
  // s2; only then could they be left over on the other card.
  await expect(page.getByRole('button', { name: 'Check in' })).toBeVisible()
  await page.evaluate(() => location.assign('#/job/check-in/s2'))
  await expect(page.getByRole('heading', { name: 'Production worker' })).toBeVisible()
  // In some zones yesterday's shift is a night, and stands there too.
  await expect(page.getByText('Timesheet: Rejected').first()).toBeVisible()
  // Checked last, once the timesheet of s2 is on show, since an absent button proves nothing while
  // the card is still loading.
  await expect(page.getByRole('button', { name: 'Check in' })).toHaveCount(0)
})

test('without its timesheet a card still leads to place and instructions, and asks for the hours again', async ({
  page,
}) => {
  const mend = await breakDown(page, /timesheets\/assignment/)
  await openAs(page, 'associate', '/job/check-in/s1')
  await expect(page.getByRole('button', { name: 'Directions' })).toBeVisible()
  await mend()
  await page.getByRole('button', { name: 'Reload' }).click()
  await page.getByRole('button', { name: 'Check in' }).click()
  await expect.poll(() => route(page)).toMatch(/^\/job\/check-in\/s1\/hours\/s1w5d/)
})

test('instructions are confirmed once, and read as confirmed at once', async ({ page, backend }) => {
  backend.facts.assignments[0]!.onboardingInstructionConfirmed = false
  await openAs(page, 'associate', '/home')
  const open = () => page.getByRole('article').getByRole('button', { name: 'Forklift operator' }).click()
  const confirmed = page.getByRole('button', { name: 'Before your first day Read and confirmed' })
  await open()
  await page.getByRole('button', { name: 'Before your first day' }).click()
  await page.getByRole('button', { name: 'I have read the instructions' }).dblclick()
  await expect(confirmed).toBeVisible()
  await page.goBack()
  await open()
  await expect(confirmed).toBeVisible()
  // Counts the double click and the second visit together: one PATCH in all.
  expect(backend.callsTo(/^PATCH .*assignment\/s1\/onboarding/)).toHaveLength(1)

  // A link to an assignment that isn't the user's has nothing to confirm.
  await page.evaluate(() => location.assign('#/job/check-in/unknown/onboarding'))
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await expect(page.getByRole('button', { name: 'I have read the instructions' })).toBeHidden()
})

test('a message that could not be sent stays as it was typed', async ({ page, backend }) => {
  await openAs(page, 'associate', '/job/check-in/s1')
  await page.getByRole('button', { name: 'Tell the client' }).click()
  const choose = async (field: string, answer: string) => {
    // Names match by part and without regard to case, so without exact the field To would also
    // find Copy to.
    await page.getByRole('combobox', { name: field, exact: true }).click()
    await page.getByRole('option', { name: answer }).click()
  }
  await choose('To', 'Sam Rivera')
  await choose('Copy to', 'Jordan Bell')
  await page.getByLabel('Message', { exact: true }).fill('I missed the bus.')
  const send = page.getByRole('button', { name: 'Send', exact: true })
  // Recipient and text are there, but a reason is still lacking, and Send stays disabled until one
  // is chosen.
  await expect(send).toBeDisabled()
  await choose('Reason', 'Reason 02')

  const mend = await breakDown(page, /rwmBackend\/message/)
  await send.click()
  await expect(page.getByText('Network error')).toBeVisible()
  await mend()
  // Nothing is filled in again here: the body compared below has to come from what was typed
  // before the failure.
  await send.click()
  await expect(page.getByRole('heading', { name: 'Your message has been sent' })).toBeVisible()
  await expect.poll(() => route(page)).toBe('/job/check-in/s1')
  const [sent] = backend.callsTo(/^POST message/)
  expect(JSON.parse(sent!.body!)).toEqual({
    tenantId: 100,
    userId: 'u2',
    jobId: 'j1',
    assignmentId: 's1',
    to: 'Sam Rivera',
    cc: 'Jordan Bell',
    reason: 'Reason 02',
    text: 'I missed the bus.',
  })
})

test('my assignments come once in half an hour; when they fail, the user returns to where they came from', async ({
  page,
  backend,
}) => {
  const past = backend.facts.assignments.find(({ id }) => id === 's4')!
  // The six copies ended between 2020-01-10 and 2020-06-10, yet the heading below says 5, so it
  // doesn't give the number the backend holds.
  for (let month = 1; month <= 6; month++)
    backend.facts.assignments.push({ ...past, id: `p${month}`, checkOut: `2020-0${month}-10`, jobTitle: String(month) })
  const mend = await breakDown(page, /user\/u2\/assignment$/)
  await openAs(page, 'associate', '/mega-menu')
  await page.getByRole('button', { name: 'My employment' }).click()
  await page.getByRole('button', { name: 'My assignments' }).click()
  await expect(page.getByText('Network error')).toBeVisible()
  await expect.poll(() => route(page)).toBe('/mega-menu')
  // A failed answer must not be stored, or the next visit could take it for a fresh list and not
  // ask again.
  expect(await stored(page)).not.toHaveProperty('myAssignmentsApi')

  await mend()
  for (const visit of [1, 2]) {
    await page.getByRole('button', { name: 'My assignments' }).click()
    await expect(page.getByRole('heading', { name: '5 past assignments' }), `visit ${visit}`).toBeVisible()
    await page.getByRole('link', { name: 'Back' }).click()
  }
  // Two visits, one request: the second is served from what the first has stored.
  expect(backend.callsTo(/^GET tenant\/100\/user\/u2\/assignment$/)).toHaveLength(1)
})

test('an answer that comes late leads nobody away from the next page', async ({ page }) => {
  const confirmation = later<void>()
  const list = later<void>()
  await page.route(/assignment\/s1\/onboarding$/, async (request) => {
    await confirmation.promise
    // The request is handed on to the routes registered earlier, so the confirmation is answered
    // as usual, only late.
    await request.fallback()
  })
  await page.route(/user\/u2\/assignment$/, async (request) => {
    await list.promise
    await request.fulfill({ status: 500, json: {} })
  })
  await openAs(page, 'associate', '/timesheet-details/s1w5')
  const goTo = (path: string) => page.evaluate((target) => location.assign(`#${target}`), path)
  await goTo('/job/check-in/s1/onboarding')
  await page.getByRole('button', { name: 'I have read the instructions' }).click()
  await goTo('/job/my-assignments')
  await expect(page.getByRole('heading', { name: 'My assignments' })).toBeVisible()
  await goTo('/job/check-in/s1')
  await expect(page.getByRole('heading', { name: 'Forklift operator' })).toBeVisible()

  // Waiting starts before the release, or the response could pass unnoticed.
  const confirmed = page.waitForResponse(/assignment\/s1\/onboarding$/)
  confirmation.resolve()
  await confirmed
  list.resolve()
  // The message shows that the late failure has been handled. A failed list otherwise sends the
  // user back, which must not happen once another page has been opened.
  await expect(page.getByText('Network error')).toBeVisible()
  await expect.poll(() => route(page)).toBe('/job/check-in/s1')
})

test('a link to a workplace opens the only assignment there, and home where there are more', async ({ page }) => {
  // What the link has found shows at once.
  await page.route(/user\/u2\/assignment\/s1$/, () => undefined)
  await openAs(page, 'associate', '/job/workplace/w1')
  await expect.poll(() => route(page)).toBe('/job/check-in/s1/hours')
  await expect(page.getByRole('heading', { name: 'Forklift operator' })).toBeVisible()
  await page.evaluate(() => location.assign('#/job/workplace/w2'))
  await expect.poll(() => route(page)).toBe('/home')
})

test('a link to a workplace waits for the assignment there, however long that takes', async ({ page }) => {
  // Fake timers let eight seconds pass for the page without the test waiting that long. They go in
  // before the page is opened so that its timers use them.
  await page.clock.install()
  const release = await holdBack(page, /assignment\/workplace\/w1$/)
  const asked = page.waitForRequest(/assignment\/workplace\/w1$/)
  await openAs(page, 'associate', '/job/workplace/w1')
  await asked
  for (let second = 1; second <= 8; second++) await page.clock.runFor(1000)
  release()
  await expect.poll(() => route(page)).toBe('/job/check-in/s1/hours')
})

test('each role sees its own part of the jobs area', async ({ page }) => {
  await openAs(page, 'linked', '/job/assignments')
  // A list as expectation also fixes the number: one tab and no other.
  await expect(page.getByRole('tab')).toHaveText(['Applications'])
  await page.goto('/#/job/s5/details')
  await expect(page.getByText('Contact at the client: Dana Whitfield')).toBeVisible()
})
