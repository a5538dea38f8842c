/*
 * Drives the absence requests of an associate through the real screens and then checks what the
 * test backend was sent and what it has stored. The tests read and change backend.facts directly,
 * both to prepare a case and to see its outcome, and they look requests up by fixed ids such as e1
 * and e2. Several of them hold back or break single calls to catch the moments when input could
 * get lost: a failed save, a save still under way, a change from one request to another.
 */
import { expect, type Page } from '@playwright/test'
import { inDays } from '../backend/facts/dates.ts'
import { test } from './helpers/backend.ts'
import { addFile, answer, breakDown, goBack, holdBack, holdSaves, openAs, press, route } from './helpers/steps.ts'

// Farther east than UTC, in which the backend reads the dates.
test.use({ timezoneId: 'Asia/Tokyo', contextOptions: { reducedMotion: 'reduce' } })

const choose = async (page: Page, field: string, option: string | RegExp) => {
  await page.getByRole('combobox', { name: field }).click()
  await page.getByRole('option', { name: option }).click()
}
/**
 * Takes year-month-day but types month, day and year without separators, 2030-04-09 as 04092030.
 * The click on the first part of the field matters, since typing starts there and the field itself
 * moves on from part to part.
 */
const fillDay = async (page: Page, field: string, day: string) => {
  const [year, month, date] = day.split('-')
  await page.getByRole('group', { name: field }).getByRole('spinbutton').first().click()
  await page.keyboard.type(month! + date! + year!)
}
/** The names of a multipart body's parts, in their order. */
const partsOf = (body: string | null) => [...(body ?? '').matchAll(/; name="(\w+)"/g)].map(([, name]) => name)

test('an absence is asked for with a file, also when the first try fails', async ({ page, backend }) => {
  await openAs(page, 'associate', '/event-requests')
  await press(page, 'Ask for an absence')
  await press(page, 'Send request')
  await expect(page.getByText('This field is required')).toHaveCount(2)
  await choose(page, 'Kind of absence', 'Unpaid leave')
  await fillDay(page, 'End date', inDays(4))
  await fillDay(page, 'Start date', inDays(2))
  // Both ends count: from day 2 to day 4 are three days. So 3.5 is refused below, while 2.5 fits.
  await expect(page.getByLabel('Amount')).toHaveValue('3')
  await page.getByLabel('Amount').fill('3.5')
  await expect(page.getByText("This amount doesn't fit the chosen days")).toBeVisible()
  await page.getByLabel('Amount').fill('2.5')
  await addFile(page, 'Add a document', 'letter.pdf')
  // Adding a file must not count the days anew and overwrite the amount that was typed.
  await expect(page.getByLabel('Amount')).toHaveValue('2.5')
  await expect(page.getByText('Days', { exact: true })).toBeVisible()

  const mend = await breakDown(page, /user\/u2\/request$/)
  await press(page, 'Send request')
  await expect(page.getByRole('heading', { name: 'Something went wrong' })).toBeVisible()
  await mend()
  // The failed try must leave the form filled, file included, because the second press sends it as
  // it stands.
  await expect(page.getByText('letter.pdf')).toBeVisible()
  await press(page, 'Send request')
  await expect(page.getByRole('heading', { name: 'Your request has been sent' })).toBeVisible()
  await expect.poll(() => route(page)).toBe('/event-requests')

  const [sent] = backend.callsTo(/^POST .*request$/)
  expect(partsOf(sent!.body)).toEqual([
    'endDate',
    'startDate',
    'amount',
    'eventRequestTypeId',
    'assignmentId',
    'amountModified',
    'attachments',
  ])
  // The backend puts a new request first in its list.
  const [stored] = backend.facts.eventRequests
  expect(stored).toMatchObject({ startDate: `${inDays(2)}T00:00:00`, endDate: `${inDays(4)}T00:00:00`, amount: '2.5' })
})

test('a request keeps what was changed on the way to its new file, and can be taken back', async ({
  page,
  backend,
}) => {
  const stored = backend.facts.eventRequests.find(({ id }) => id === 'e2')!
  await openAs(page, 'associate', '/event-requests')
  await page.getByRole('button', { name: 'Medical appointment' }).click()
  await fillDay(page, 'End date', inDays(4))
  await page.getByLabel('Amount').fill('30')
  await press(page, 'Delete file appointment.pdf')
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click()
  await addFile(page, 'Add a document', 'other.pdf')
  await expect(page.getByLabel('Amount')).toHaveValue('30')
  await expect(page.getByText('appointment.pdf')).toBeHidden()
  await press(page, 'Update')
  await expect.poll(() => route(page)).toBe('/event-requests')
  const files = stored.eventRequestAttachments!.flatMap(({ attachment }) => attachment.urls)
  expect(files.map(({ filename }) => filename)).toEqual(['other.pdf'])
  // Only the end date was changed, so the start has to come back as the fixture had it, on day 3.
  expect(stored).toMatchObject({ startDate: `${inDays(3)}T00:00:00`, endDate: `${inDays(4)}T00:00:00`, amount: '30' })

  await page.getByRole('button', { name: 'Medical appointment' }).click()
  await press(page, 'Delete Absence request')
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click()
  await expect.poll(() => route(page)).toBe('/event-requests')
  await expect(page.getByRole('article')).toHaveCount(3)
  // The update changed this same object in place, and toContain compares by identity, so the check
  // is that this very request has left the list.
  expect(backend.facts.eventRequests).not.toContain(stored)
})

test('a change of the files that is still being saved counts for the next save', async ({ page, backend }) => {
  const stored = backend.facts.eventRequests.find(({ id }) => id === 'e2')!
  await openAs(page, 'associate', '/event-requests')
  const open = () => page.getByRole('button', { name: 'Medical appointment' }).click()
  // Keeps the first save unanswered until release is called, so that the second is made while the
  // first is still on its way.
  const release = await holdSaves(page, /request\/e2$/)
  await open()
  await press(page, 'Delete file appointment.pdf')
  await answer(page, 'Delete')
  await addFile(page, 'Add a document', 'other.pdf')
  await press(page, 'Update')
  await page.goBack()
  await open()
  // The reopened form must already show the files as the pending save leaves them, not as the
  // backend last reported them.
  await expect(page.getByText('appointment.pdf')).toBeHidden()
  await page.getByLabel('Amount').fill('2')
  await press(page, 'Update')
  release()
  await expect.poll(() => backend.callsTo(/^PATCH .*request\/e2$/)).toHaveLength(2)
  await expect.poll(() => stored.amount).toBe('2')
  const files = stored.eventRequestAttachments!.flatMap(({ attachment }) => attachment.urls)
  // The second save only touched the amount. Had it started from the old files, appointment.pdf
  // would be back or other.pdf missing.
  expect(files.map(({ filename }) => filename)).toEqual(['other.pdf'])
})

test('a request that was stored without files opens, and takes its first', async ({ page, backend }) => {
  const stored = backend.facts.eventRequests.find(({ id }) => id === 'e2')!
  // Null rather than an empty list, so the form can't simply loop over it.
  stored.eventRequestAttachments = null
  await openAs(page, 'associate', '/event-requests/e2')
  await addFile(page, 'Add a document', 'letter.pdf')
  await press(page, 'Update')
  await expect
    .poll(() => stored.eventRequestAttachments?.[0]?.attachment.urls)
    .toMatchObject([{ filename: 'letter.pdf' }])
})

test('what was typed and picked for one request never reaches another', async ({ page, backend }) => {
  await openAs(page, 'associate', '/event-requests/e2')
  await page.getByLabel('Amount').fill('7')
  await addFile(page, 'Add a document', 'letter.pdf')
  // Only the hash changes, so the app isn't loaded again and whatever it still holds for e2 could
  // turn up in e1.
  await page.evaluate(() => location.assign('#/event-requests/e1'))
  await expect(page.getByLabel('Amount')).toHaveValue('5')
  await expect(page.getByText('letter.pdf')).toBeHidden()
  await press(page, 'Update')
  await expect.poll(() => route(page)).toBe('/event-requests')
  const [sent] = backend.callsTo(/^PATCH .*request\/e1$/)
  expect(partsOf(sent!.body)).toEqual([
    'endDate',
    'startDate',
    'eventRequestTypeId',
    'assignmentId',
    'amount',
    'caseNumber',
    'status',
    'eventRequestAttachments',
  ])
  // The start date was not touched and must go back exactly as stored; a conversion through the
  // browser's time zone could move it by a day.
  expect(sent!.body).toContain(backend.facts.eventRequests[0]!.startDate)
})

test('whoever has assignments can ask for an absence, also after the list of them has failed once', async ({
  page,
}) => {
  const repair = await breakDown(page, /user\/u2\/assignment$/)
  await openAs(page, 'associate', '/event-requests')
  const ask = page.getByRole('button', { name: 'Ask for an absence' })
  await expect(page.getByRole('article')).toHaveCount(4)
  // Without the list of assignments nothing can be asked for, though the requests themselves are
  // shown.
  await expect(ask).toBeDisabled()
  await repair()
  await press(page, 'Reload')
  await expect(ask).toBeEnabled()
})

test('days are counted as the kind of absence says, and not before that is known', async ({ page, backend }) => {
  const { holidays, recurrenceDays } = backend.facts.assignments.find(({ id }) => id === 's1')!
  // Emptied in place, as are the weekdays below, because the backend answers from these very
  // arrays.
  holidays!.length = 0
  // No day counts but the first one's weekday.
  const weekday = new Date(inDays(14)).toLocaleDateString('en', { weekday: 'long', timeZone: 'UTC' })
  recurrenceDays!.splice(0, 7, weekday.toLowerCase())
  const kinds = /enabled-event-request-type/
  const release = await holdBack(page, kinds)
  await openAs(page, 'associate', '/event-requests/e1')
  const endDate = page.getByRole('group', { name: 'End date' }).getByRole('spinbutton').first()
  await expect(page.getByLabel('Amount')).toHaveValue('5')
  // Until the kinds have arrived the stored amount stays, and the date that would trigger a new
  // count is locked.
  await expect(endDate).toBeDisabled()
  release()
  await fillDay(page, 'End date', inDays(27))
  // From day 14 to day 27 the weekday occurs on days 14 and 21. Moving the end to day 28 adds a
  // third.
  await expect(page.getByLabel('Amount')).toHaveValue('2')

  // Held back again and never released: the kinds that are already known have to go on serving the
  // count.
  await holdBack(page, kinds)
  await addFile(page, 'Add a document', 'letter.pdf')
  await fillDay(page, 'End date', inDays(28))
  await expect(page.getByLabel('Amount')).toHaveValue('3')
})

test('a request that was only looked at shows what has become of it since', async ({ page, backend }) => {
  await openAs(page, 'associate', '/event-requests/e1')
  await expect(page.getByLabel('Amount')).toHaveValue('5')
  await goBack(page)
  // Changed behind the app's back. Had merely opening the request left a draft, the form would
  // still show 5.
  backend.facts.eventRequests[0]!.amount = '4'
  await page.evaluate(() => location.assign('#/event-requests/e1'))
  await expect(page.getByLabel('Amount')).toHaveValue('4')
})
