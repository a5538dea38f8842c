/*
 * Drives the associate's timesheet and check-in pages against a backend whose records,
 * `backend.facts`, the tests change beforehand and inspect afterwards. Saves are held, failed or
 * left unanswered on the way, to show what the pages keep, what they send again and in which
 * order. The helpers edit those records in place and the tests hold on to the row objects, so a
 * poll on such an object sees what has been stored since. The weeks of January 2026 are typed in
 * the assignment's time, UTC-5, while check-ins follow the phone's own clock.
 */
import { expect, type Page } from '@playwright/test'
import dayjs from 'dayjs'
import { dayIn, inDays } from '../backend/facts/dates.ts'
import type { Facts } from '../backend/facts/facts.ts'
import type { TimesheetDetail } from '../src/lib/records/timesheet.ts'
import { test } from './helpers/backend.ts'
import { later } from './helpers/later.ts'
import { breakDown, follow, goBack, holdBack, holdSaves, loseAnswers, openAs, press, route } from './helpers/steps.ts'

// The phone is far from the assignment, whose clock counts.
test.use({ timezoneId: 'Asia/Tokyo', contextOptions: { reducedMotion: 'reduce' } })

/**
 * The click lands on the field's first part, and the digits run on into the next without another
 * click: '0800' gives 08 and 00. Fewer digits leave the field incomplete, which some tests do on
 * purpose.
 */
const fill = async (page: Page, field: string, digits: string) => {
  await page.getByRole('group', { name: field }).getByRole('spinbutton').first().click()
  await page.keyboard.type(digits)
}

/** Two open days of a week in winter; an approved one lies between them. */
const openWeek = (days: TimesheetDetail[]) => {
  // The first three rows of s1w5 are taken in list order and changed in place, so they keep their
  // ids; the tests later find Monday as s1w5d1 and Wednesday as s1w5d3.
  const [monday, tuesday, wednesday, ...others] = days.filter(({ timesheetId }) => timesheetId === 's1w5')
  const blank = { startTime: null, endTime: null, breakDayTime: null, status: 0 as const }
  Object.assign(monday!, blank, { weekDay: '2026-01-05T00:00:00' })
  Object.assign(tuesday!, { weekDay: '2026-01-06T00:00:00', status: 3 })
  Object.assign(wednesday!, blank, { weekDay: '2026-01-07T00:00:00' })
  // `others` comes from a filtered copy, so removing rows from `days` during the loop skips none.
  // The array itself has to stay the same one, since the backend's facts hold it.
  for (const day of others) days.splice(days.indexOf(day), 1)
}

/**
 * Compares the date part alone, so it finds the row whether its day ends in plain midnight or in
 * '.000Z'. The result is the stored row and not a copy; without such a row it is undefined despite
 * the `!`.
 */
const todayOf = ({ timesheetDetails }: Facts) =>
  timesheetDetails.find(({ timesheetId, weekDay }) => timesheetId === 's1w5' && weekDay.startsWith(inDays(0)))!

/** Yesterday, without hours, in the same timesheet as today. */
const addYesterday = (facts: Facts, more: Partial<TimesheetDetail> = {}) => {
  const { timesheets, timesheetDetails } = facts
  const today = todayOf(facts)
  // A copy of today under its own id, so it is without hours only as long as today is: call this
  // before giving today any. `more` comes last and can replace even the day.
  const yesterday = { ...today, id: 'yesterday', weekDay: dayIn(-1), ...more }
  // The timesheet has to begin early enough to hold yesterday, and also the day three days back
  // that one test asks for.
  timesheets.find(({ id }) => id === 's1w5')!.startDate = dayIn(-7)
  const others = timesheetDetails.filter(({ timesheetId }) => timesheetId !== 's1w5')
  // Replaces the content of the array and not the array, leaving s1w5 with two rows, yesterday
  // before today. Today stays the same object, so a reference taken before this call still holds.
  timesheetDetails.splice(0, Infinity, ...others, yesterday, today)
  return yesterday
}

/** A time on the phone's clock. */
const at = (days: number, time: string) => new Date(`${inDays(days)}T${time}:00+09:00`)

test('a week is filled in day by day by the clock of the assignment, and submitted', async ({ page, backend }) => {
  openWeek(backend.facts.timesheetDetails)
  await openAs(page, 'associate', '/timesheets')
  await page.getByRole('link', { name: 'Forklift operator' }).click()
  await page.getByRole('button', { name: 'Mon 05 Jan' }).click()
  await fill(page, 'Start', '0800')
  await fill(page, 'End', '1630')
  await fill(page, 'Break in total', '00')
  // Only the hours of the break are typed so far, and a half-filled field blocks the day. The next
  // digits go to its minutes: 08:00 to 16:30 less 30 minutes makes 8 hours.
  await expect(page.getByRole('button', { name: 'Submit day' })).toBeDisabled()
  await page.keyboard.type('30')
  await expect(page.getByText('8 hours 00 minutes')).toBeVisible()
  await press(page, 'Save, next day')

  // Tuesday is approved, so the next day to fill in is Wednesday.
  await expect(page.getByRole('heading', { name: 'Wednesday 07 January' })).toBeVisible()
  await fill(page, 'Start', '2200')
  await fill(page, 'End', '0600')
  await press(page, 'Submit day')
  await expect(page.getByRole('listitem')).toContainText([/Mon 05 Jan.*8h 00m.*Edit/, /Approved/, /8h 00m.*Submitted/])
  await page.getByLabel('Comment').fill('Thanks')
  await press(page, 'Submit')
  await expect(page.getByRole('heading', { name: 'Your timesheet has been submitted' })).toBeVisible()
  await expect.poll(() => route(page)).toBe('/timesheets')

  const sent = backend.callsTo(/^PATCH/).map(({ body }) => JSON.parse(body!) as object)
  // The match fails on a different number of calls, so these three are all that was sent. 08:00 in
  // the assignment's time is 13:00 UTC. Wednesday's 22:00 is 03:00 UTC on the 8th, while its 06:00
  // goes out with the date of the 7th, as 11:00 UTC. Status 0 is a saved day, 1 a submitted one.
  expect(sent).toMatchObject([
    { startTime: '2026-01-05T13:00:00.000Z', endTime: '2026-01-05T21:30:00.000Z', breakDayTime: 'PT30M', status: 0 },
    { startTime: '2026-01-08T03:00:00.000Z', endTime: '2026-01-07T11:00:00.000Z', breakDayTime: null, status: 1 },
    { id: 's1w5', status: 1, comment: 'Thanks', absentFlag: false, tenantId: 100, userId: 'u2' },
  ])
})

test('a timesheet is not submitted without a day that could not be saved, and nothing typed is lost', async ({
  page,
  backend,
}) => {
  openWeek(backend.facts.timesheetDetails)
  await openAs(page, 'associate', '/timesheet-details/s1w5')
  let fail = () => {}
  // The executor runs at once, so `fail` is the real resolver before the route can wait for it.
  // Monday's update hangs until the test calls it.
  const isFailing = new Promise<void>((resolve) => (fail = resolve))
  await page.route(/timesheet-details\/s1w5d1/, async (request) => {
    await isFailing
    await request.fulfill({ status: 500, json: {} })
  })
  // Typed before the editor opens and closes, so the comment has to outlive both that and the
  // failed submission.
  await page.getByLabel('Comment').fill('Thanks')
  const monday = page.getByRole('button', { name: 'Mon 05 Jan' })
  await monday.click()
  await expect(page.getByRole('heading', { name: 'Monday 05 January' })).toBeVisible()
  // The phone's back key closes the editor, not the page.
  await page.goBack()
  await monday.click()
  await fill(page, 'Start', '0800')
  await fill(page, 'End', '1630')
  await press(page, 'Submit day')
  await expect(page.getByRole('listitem').first()).toContainText('Submitted')
  await press(page, 'Submit')
  await expect(page.getByRole('heading', { name: 'Submitting your timesheet' })).toBeVisible()
  fail()
  await expect(monday).toBeVisible()
  // The pattern matches the path of timesheets but not that of timesheet-details, so it shows that
  // the timesheet itself has not gone out.
  expect(backend.callsTo(/^PATCH .*timesheets/)).toEqual([])
  await expect(page.getByLabel('Comment')).toHaveValue('Thanks')
  await expect(monday).toContainText(/8h 30m.*Not saved/)

  await page.unroute(/timesheet-details\/s1w5d1/)
  await monday.click()
  await expect(page.getByText('8 hours 30 minutes')).toBeVisible()
  // Saving instead of submitting also takes back the status: the day ends at 0 although it was
  // first sent off with 'Submit day'.
  await press(page, 'Save and return')
  await expect(monday).toContainText('8h 30m')
  await expect
    .poll(() => backend.facts.timesheetDetails.find(({ id }) => id === 's1w5d1'))
    .toMatchObject({ startTime: '2026-01-05T13:00:00.000Z', status: 0 })
})

test('a timesheet is submitted once its days are there, and takes with it what could not be saved', async ({
  page,
  backend,
}) => {
  openWeek(backend.facts.timesheetDetails)
  await openAs(page, 'associate', '/timesheets')
  const open = () => page.getByRole('link', { name: 'Forklift operator' }).click()
  const monday = page.getByRole('button', { name: 'Mon 05 Jan' })
  await open()
  const mend = await breakDown(page, /timesheet-details\/s1w5d1/)
  await monday.click()
  await fill(page, 'Start', '0800')
  await fill(page, 'End', '1630')
  await press(page, 'Submit day')
  await expect(page.getByText('Your entry could not be saved')).toBeVisible()
  await mend()
  await page.goBack()

  // The `$` limits this to the request for the timesheet's days; the address of the row s1w5d1
  // goes on after s1w5 and is not held.
  const release = await holdBack(page, /timesheet-details\/s1w5$/)
  await open()
  const submit = page.getByRole('button', { name: 'Submit', exact: true })
  // While the days are unknown, the timesheet could go out without Monday's unsaved hours, so the
  // button stays off.
  await expect(submit).toBeDisabled()
  release()
  await expect(monday).toContainText('8h 30m')
  await submit.click()
  await expect(page.getByRole('heading', { name: 'Your timesheet has been submitted' })).toBeVisible()
  const sent = backend.callsTo(/^PATCH/).map(({ body }) => JSON.parse(body!) as object)
  // Two calls in this order: first the day that had failed, still with the status 1 of 'Submit
  // day', then its timesheet. The broken attempt is not among the backend's calls.
  expect(sent).toMatchObject([{ id: 's1w5d1', startTime: '2026-01-05T13:00:00.000Z', status: 1 }, { id: 's1w5' }])
})

test('the hours typed last for a day are those that stay, however its updates end', async ({ page, backend }) => {
  openWeek(backend.facts.timesheetDetails)
  await openAs(page, 'associate', '/timesheet-details/s1w5')
  let end = () => {}
  const isEnding = new Promise<void>((resolve) => (end = resolve))
  let updates = 0
  await page.route(/timesheet-details\/s1w5d1/, async (request) => {
    // Only the first update hangs and fails; later ones go on to the backend. The counter is
    // raised before the wait, so it also counts an update that is still open.
    if (++updates > 1) return request.fallback()
    await isEnding
    await request.fulfill({ status: 500, json: {} })
  })
  const monday = page.getByRole('button', { name: 'Mon 05 Jan' })
  for (const hours of ['1630', '1700']) {
    await monday.click()
    await fill(page, 'Start', '0800')
    await fill(page, 'End', hours)
    await press(page, 'Save and return')
  }
  await expect(monday).toContainText('9h 00m')
  // The second save waits for the first instead of overtaking it; sent side by side, the older
  // hours could arrive last.
  expect(updates).toBe(1)
  end()
  await expect.poll(() => updates).toBe(2)
  // The message belongs to the first update. Its failure must not put 16:30 or an empty day back
  // over the 17:00 typed since, which is 9 hours from 08:00.
  await expect(page.getByText('Your entry could not be saved')).toBeVisible()
  await expect(monday).toContainText('9h 00m')
  // 17:00 in the assignment's time is 22:00 UTC, so it is the second entry that was stored.
  await expect
    .poll(() => backend.facts.timesheetDetails.find(({ id }) => id === 's1w5d1')?.endTime)
    .toBe('2026-01-05T22:00:00.000Z')
})

test('the history can be narrowed, and a failed list asked for again', async ({ page }) => {
  const mend = await breakDown(page, /user\/u2\/timesheets/)
  await openAs(page, 'associate', '/timesheets?h=true')
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await mend()
  await press(page, 'Reload')
  await expect(page.getByRole('article')).toHaveCount(4)
  await press(page, 'Filter')
  await page.getByLabel('Approved').click()
  await page.getByRole('banner').getByLabel('Close').click()
  // Closing drops the choice, and the list is as long as before. Only 'Save' applies it.
  await expect(page.getByRole('article')).toHaveCount(4)
  await press(page, 'Filter')
  await page.getByLabel('Approved').click()
  await press(page, 'Save')
  await expect(page.getByRole('article')).toHaveCount(2)
  await expect(page.getByRole('button', { name: 'Filter (2)' })).toBeVisible()
})

test('a check-in keeps its moment through a failed save, and the day can then be ended', async ({ page, backend }) => {
  const today = todayOf(backend.facts)
  const noon = new Date(`${inDays(0)}T12:00:00+09:00`)
  // A fixed time stops the clock but not the timers, so the page goes on working while the moment
  // of the check-in stays predictable.
  await page.clock.setFixedTime(noon)
  await openAs(page, 'associate', '/job/check-in/s1')
  await press(page, 'Check in')
  const mend = await breakDown(page, /timesheet-details\/s1w5d/)
  await expect(page.getByRole('group', { name: 'Check in' })).toContainText('12:00')
  await press(page, 'Save and return')
  await expect(page.getByText('Your entry could not be saved')).toBeVisible()
  await mend()
  // A minute passes before the second attempt. The check-in has to go out with 12:00, the moment
  // it was made, and not with 12:01.
  await page.clock.setFixedTime(noon.getTime() + 60_000)
  await press(page, 'Save and return')
  await expect(page.getByText('Check in: 12:00')).toBeVisible()
  expect(today).toMatchObject({ startTime: noon.toISOString(), endTime: null })

  // 00:30 UTC is 09:30 in Tokyo and the clock stands at 12:01, hence 2 hours 31 minutes: the
  // check-out reckons with the start that the backend has now, not with the noon shown before.
  today.startTime = `${inDays(0)}T00:30:00.000Z`
  await press(page, 'Check out')
  await expect(page.getByText('2 hours 31 minutes')).toBeVisible()
  // While a field shows no whole time, the one before must not go out.
  await page.getByRole('group', { name: 'Check out' }).getByRole('spinbutton').first().click()
  await page.keyboard.press('Backspace')
  await expect(page.getByRole('button', { name: 'Save and return' })).toBeDisabled()
  // 13:30 in Tokyo is 04:30 UTC. The break is not touched and is stored as 'P0D', a duration of
  // nothing.
  await page.keyboard.type('1330')
  await press(page, 'Save and return')
  await expect(page.getByText('Check out: 13:30')).toBeVisible()
  expect(today).toMatchObject({ endTime: `${inDays(0)}T04:30:00.000Z`, breakDayTime: 'P0D' })
})

test('a corrected check-in whose answer was lost is a check-in again', async ({ page, backend }) => {
  const today = todayOf(backend.facts)
  await page.clock.setFixedTime(at(0, '08:20'))
  await openAs(page, 'associate', '/job/check-in/s1')
  await press(page, 'Check in')
  await fill(page, 'Check in', '0800')
  await loseAnswers(page, backend.facts, /timesheet-details/)
  await press(page, 'Save and return')
  await expect(page.getByText('Your entry could not be saved')).toBeVisible()
  await page.unroute(/timesheet-details/)
  // The second attempt may meet the row as the first has left it. It must still store a start
  // without an end, and the card must then offer the check-out.
  await press(page, 'Save and return')
  await expect(page.getByRole('button', { name: 'Check out' })).toBeVisible()
  expect(today).toMatchObject({ startTime: at(0, '08:00').toISOString(), endTime: null })
})

// At 00:30 the entry 22:00 means last evening. In the first case it is typed at the check-in
// itself; in the second the check-in was saved at 00:30 and is moved later, together with its end.
// Both must finish with 22:00 to 06:00 on yesterday's row and nothing on today's.
for (const { when, isCorrected } of [
  { when: 'that somebody makes up for after midnight', isCorrected: false },
  { when: 'that was first recorded as after midnight', isCorrected: true },
])
  test(`a check-in of last evening ${when} leaves the coming night free`, async ({ page, backend }) => {
    const yesterday = addYesterday(backend.facts)
    const today = todayOf(backend.facts)
    await page.clock.setFixedTime(at(0, '00:30'))
    await openAs(page, 'associate', '/job/check-in/s1')
    await press(page, 'Check in')
    if (isCorrected) {
      await press(page, 'Save and return')
      await press(page, 'Check out')
      await fill(page, 'Check out', '0600')
    }
    await fill(page, 'Check in', '2200')
    await press(page, 'Save and return')
    const checkIn = page.getByRole('button', { name: 'Check in' })
    // With the shift on yesterday's row, today's is empty, so the card offers a check-in for the
    // coming night.
    await expect(checkIn).toBeVisible()
    if (!isCorrected) {
      await press(page, 'Check out')
      await fill(page, 'Check out', '0600')
      await expect(page.getByText('8 hours 00 minutes')).toBeVisible()
      await press(page, 'Save and return')
    }
    // What has been saved stays on show beside the day to come.
    await expect(page.getByText('Check out: 06:00')).toBeVisible()
    await expect(checkIn).toBeVisible()
    await expect
      .poll(() => yesterday)
      .toMatchObject({ startTime: at(-1, '22:00').toISOString(), endTime: at(0, '06:00').toISOString() })
    // Read without polling: today's row must be empty by the time yesterday's hours are stored.
    expect(today).toMatchObject({ startTime: null, endTime: null })
  })

// Three reasons why yesterday's row cannot take the evening: it has 8 hours already, it is
// approved, or it lies three days back, so that s1w5 has no row for yesterday at all.
for (const { what, hours } of [
  { what: 'has hours', hours: { startTime: at(-1, '08:00').toISOString(), endTime: at(-1, '16:00').toISOString() } },
  { what: 'is approved', hours: { status: 3 as const } },
  { what: 'was before the assignment', hours: { weekDay: dayIn(-3) } },
])
  test(`a check-in of last evening is not taken where yesterday ${what}`, async ({ page, backend }) => {
    // A copy, since the row itself would change along with the stored facts and then still equal
    // itself.
    const former = { ...addYesterday(backend.facts, hours) }
    await page.clock.setFixedTime(at(0, '00:30'))
    await openAs(page, 'associate', '/job/check-in/s1')
    // Nor do the hours of an ordinary day stay on the card.
    await expect(page.getByText(/^Check in: /)).toHaveCount(1)
    await press(page, 'Check in')
    await fill(page, 'Check in', '2200')
    await press(page, 'Save and return')
    await expect(page.getByText('Your entry could not be saved')).toBeVisible()
    // The entry is turned down before any update reaches the backend, so the row of yesterday
    // cannot have been overwritten.
    expect(backend.callsTo(/^PATCH/)).toEqual([])
    expect(backend.facts.timesheetDetails).toContainEqual(former)
    // The form is still open after the refusal. 00:15 is after midnight and before the clock's
    // 00:30, so it belongs to today.
    await fill(page, 'Check in', '0015')
    await press(page, 'Save and return')
    await expect.poll(() => todayOf(backend.facts).startTime).toBe(at(0, '00:15').toISOString())
  })

test.describe('west of Greenwich', () => {
  // One hour behind UTC. Midnight in UTC is 23:00 of the day before here, so a row's day read as a
  // moment would come out one day early.
  test.use({ timezoneId: 'Atlantic/Cape_Verde' })

  test('a check-in is recorded on its day where the backend writes days as midnight in UTC', async ({
    page,
    backend,
  }) => {
    const yesterday = addYesterday(backend.facts, { weekDay: `${dayIn(-1)}.000Z` })
    const today = todayOf(backend.facts)
    today.weekDay += '.000Z'
    // 01:30 UTC is 00:30 on this phone. The date is the same in both, and the check-in belongs to
    // the row that bears it.
    await page.clock.setFixedTime(new Date(`${inDays(0)}T01:30:00.000Z`))
    await openAs(page, 'associate', '/job/check-in/s1')
    await press(page, 'Check in')
    await expect(page.getByRole('heading', { name: dayjs(inDays(0)).format('ddd DD MMM') })).toBeVisible()
    await press(page, 'Save and return')
    await expect
      .poll(() => today)
      .toMatchObject({ weekDay: `${dayIn(0)}.000Z`, startTime: `${inDays(0)}T01:30:00.000Z` })
    expect(yesterday.startTime).toBeNull()
  })
})

test('a check-in goes out at once, and its place as soon as the phone knows that', async ({ page, backend }) => {
  const { config } = backend.facts.configuration.find(({ feature }) => feature === 'checkIn')!
  Object.assign(config!, { enableCheckInOutGeolocation: true })
  const today = todayOf(backend.facts)
  const noon = at(0, '12:00').getTime()
  await page.clock.setFixedTime(noon + 50_000)
  // Installed before the page's own scripts run. It gives no answer at first but keeps the
  // caller's callback on `window`, so the test decides when the place is known; `??=` passes over
  // the later request of the check-out.
  await page.addInitScript(() => {
    const asked = window as { tell?: () => void }
    // The first one to ask is told.
    navigator.geolocation.getCurrentPosition = (tell) => {
      asked.tell ??= () => tell({ coords: { latitude: 43.6, longitude: 0 } } as GeolocationPosition)
    }
  })
  await openAs(page, 'associate', '/job/check-in/s1')
  await press(page, 'Check in')
  await press(page, 'Save and return')
  // The start is stored while the place is still unknown, so the save does not wait for it.
  await expect.poll(() => today.startTime).toBeTruthy()
  const { startTime } = today
  // Only twenty seconds on, but from 12:00:50 to 12:01:10, so the check-out falls in another
  // minute than the check-in.
  await page.clock.setFixedTime(noon + 70_000)
  await press(page, 'Check out')
  await expect(page.getByRole('button', { name: 'Save and return' })).toBeEnabled()
  // What has changed at the backend meanwhile stays.
  today.endTime = startTime
  // Nor does one failure lose the place.
  await page.route(/timesheet-details\/s1w5$/, (request) => request.fulfill({ status: 503, json: {} }), { times: 1 })
  // Only now does the place arrive. Its update has to leave alone the end that the row got
  // meanwhile, and to get past the one 503.
  await page.evaluate(() => (window as unknown as { tell: () => void }).tell())
  await expect.poll(() => today).toMatchObject({ checkInLatitude: 43.6, checkInLongitude: 0 })
  expect(today).toMatchObject({ startTime, endTime: startTime })

  // The place has come while the check-out was open.
  await press(page, 'Save and return')
  // The check-out was opened before the place came. Saving it must write the end, 12:01:10 to the
  // second, without putting the empty place back.
  await expect.poll(() => today.endTime).toBe(new Date(noon + 70_000).toISOString())
  expect(today).toMatchObject({ startTime, checkInLatitude: 43.6, checkInLongitude: 0 })
})

test('a check-out that follows at once leaves the place of the check-in alone', async ({ page, backend }) => {
  const { config } = backend.facts.configuration.find(({ feature }) => feature === 'checkIn')!
  Object.assign(config!, { enableCheckInOutGeolocation: true })
  const today = todayOf(backend.facts)
  // Emptied first, so that the coordinates found at the end can come only from what this test
  // does.
  Object.assign(today, { checkInLatitude: null, checkInLongitude: null })
  const noon = new Date(`${inDays(0)}T12:00:00+09:00`)
  await page.clock.setFixedTime(noon)
  await page.context().grantPermissions(['geolocation'])
  await page.context().setGeolocation({ latitude: 43.6, longitude: 0 })
  await openAs(page, 'associate', '/job/check-in/s1')
  await press(page, 'Check in')
  // The check-in is held on its way while the check-out is made a minute later, so the second save
  // begins before the first has been answered.
  const release = await holdSaves(page, /timesheet-details/)
  await press(page, 'Save and return')
  await page.goBack()
  await page.clock.setFixedTime(noon.getTime() + 60_000)
  await press(page, 'Check out')
  await press(page, 'Save and return')
  release()
  await expect.poll(() => today.endTime).toBeTruthy()
  // Once the end is stored, the place must be there too: a check-out that carried an older, empty
  // copy of the row could have wiped it.
  expect(today).toMatchObject({ checkInLatitude: 43.6, checkInLongitude: 0 })
})

// Both corrections lie ahead of the clock, by 4 minutes and by 4 hours 55 minutes, and still count
// as today. In the tests above, 22:00 typed at 00:30 is taken as last evening instead.
for (const [checkIn, opened, typed] of [
  ['07:55', '07:56', '08:00'],
  ['09:00', '09:05', '14:00'],
] as const)
  test(`at ${opened} a check-in that is corrected to ${typed} is saved on its day without an end, also where one was begun`, async ({
    page,
    backend,
  }) => {
    const yesterday = addYesterday(backend.facts)
    const today = todayOf(backend.facts)
    Object.assign(today, { startTime: at(0, checkIn).toISOString(), endTime: null, breakDayTime: null })
    await page.clock.setFixedTime(at(0, opened))
    await openAs(page, 'associate', '/job/check-in/s1')
    await press(page, 'Check out')
    await fill(page, 'Check in', typed.replace(':', ''))
    // One digit and its removal leave the end begun but empty. That must neither block the save
    // nor give the row an end.
    await fill(page, 'Check out', '1')
    await page.keyboard.press('Backspace')
    await press(page, 'Save and return')
    await expect.poll(() => today).toMatchObject({ startTime: at(0, typed).toISOString(), endTime: null })
    expect(yesterday.startTime).toBeNull()
  })

test('a night shift that has begun yesterday is ended after midnight, in another week too', async ({
  page,
  backend,
}) => {
  const { timesheets, timesheetDetails } = backend.facts
  const ofWeek = timesheets.find(({ id }) => id === 's1w5')!
  // Yesterday was the last day of the week before.
  const former = { ...ofWeek, id: 'former', endDate: `${inDays(-1)}T00:00:00` }
  // Changed only after `former` was copied, so the copy keeps the old start and the new week
  // begins where the former one ends.
  ofWeek.startDate = `${inDays(0)}T00:00:00`
  timesheets.push(former)
  const night = {
    ...timesheetDetails.find(({ timesheetId }) => timesheetId === 's1w5')!,
    id: 'night',
    timesheetId: 'former',
    weekDay: former.endDate,
    startTime: `${inDays(-1)}T22:00:00+09:00`,
    endTime: null,
    breakDayTime: null,
  }
  timesheetDetails.push(night)
  await page.clock.setFixedTime(new Date(`${inDays(0)}T00:30:00+09:00`))
  await openAs(page, 'associate', '/job/check-in/s1')
  // Both buttons are on offer: today's row is free for a check-in, and the night begun at 22:00, 2
  // hours 30 minutes ago, is still open.
  await expect(page.getByRole('button', { name: 'Check in' })).toBeVisible()
  await press(page, 'Check out')
  await expect(page.getByText('2 hours 30 minutes')).toBeVisible()
  await press(page, 'Save and return')
  await expect(page.getByRole('button', { name: 'Check out' })).toHaveCount(0)
  await expect.poll(() => night.endTime).toBe(new Date(`${inDays(0)}T00:30:00+09:00`).toISOString())
})

test('the last night of an assignment is ended after midnight, and no new day begun', async ({ page, backend }) => {
  const [assignment] = backend.facts.assignments
  // The assignment ends yesterday at 23:00, so today is no longer one of its days, while the shift
  // begun at 22:00 still needs its end.
  assignment!.checkOut = `${inDays(-1)}T23:00:00+09:00`
  const night = addYesterday(backend.facts, { startTime: at(-1, '22:00').toISOString() })
  await page.clock.setFixedTime(new Date(`${inDays(0)}T06:10:00+09:00`))
  await openAs(page, 'associate', '/job/check-in/s1')
  await press(page, 'Check out')
  await fill(page, 'Check out', '0600')
  await expect(page.getByText('8 hours 00 minutes')).toBeVisible()
  await press(page, 'Save and return')
  await expect.poll(() => night.endTime).toBe(new Date(`${inDays(0)}T06:00:00+09:00`).toISOString())
  await expect(page.getByText('Check out: 06:00')).toBeVisible()
  // With the night closed and the assignment over, neither button may remain.
  await expect(page.getByRole('button', { name: /Check (in|out)/ })).toHaveCount(0)
})

test('a card that stays open over midnight goes on with the new day', async ({ page, backend }) => {
  const today = todayOf(backend.facts)
  const yesterday = addYesterday(backend.facts)
  await page.clock.setFixedTime(new Date(`${inDays(-1)}T23:50:00+09:00`))
  await openAs(page, 'associate', '/job/check-in/s1')
  await expect(page.getByRole('button', { name: 'Check in' })).toBeVisible()
  const morning = new Date(`${inDays(0)}T00:10:00+09:00`)
  // The clock jumps from 23:50 to 00:10 without a reload, so the open page has to notice the new
  // day by itself.
  await page.clock.setFixedTime(morning)
  await expect(page.getByRole('heading', { name: dayjs(inDays(0)).format('MMM DD, YYYY') })).toBeVisible()
  await press(page, 'Check in')
  await press(page, 'Save and return')
  await expect.poll(() => today.startTime).toBe(morning.toISOString())
  expect(yesterday.startTime).toBeNull()

  // A page of yesterday's hours that is opened again leads to today's.
  const checkOut = page.getByRole('button', { name: 'Check out' })
  await expect(checkOut).toBeVisible()
  // 'yesterday' is the id that `addYesterday` gives its row. Only the hash changes, so the page
  // stays loaded and has to lead on from there to the card.
  await page.evaluate(() => location.assign('#/job/check-in/s1/hours/yesterday'))
  await expect.poll(() => route(page)).toBe('/job/check-in/s1')
  await expect(checkOut).toBeVisible()
})

test('a day that the backend refuses says so, and its user can go back to what is there', async ({ page, backend }) => {
  openWeek(backend.facts.timesheetDetails)
  // This refusal stays for the whole test, so the submission at the end can succeed only because
  // the discarded day is not sent again.
  await page.route(/timesheet-details\/s1w5d1/, (request) => request.fulfill({ status: 409, json: {} }))
  await openAs(page, 'associate', '/timesheet-details/s1w5')
  const monday = page.getByRole('button', { name: 'Mon 05 Jan' })
  await monday.click()
  await fill(page, 'Start', '0800')
  await fill(page, 'End', '1630')
  await press(page, 'Save and return')
  await expect(monday).toContainText(/8h 30m.*Not saved/)
  await press(page, 'Submit')
  // The submission stops at the refused day and names it, and the list stays there so that the day
  // can be opened.
  await expect(page.getByText('Monday 05 January')).toBeVisible()
  await expect(monday).toBeVisible()

  await monday.click()
  await press(page, 'Discard these hours')
  await expect(monday).not.toContainText('8h 30m')
  await press(page, 'Submit')
  await expect(page.getByRole('heading', { name: 'Your timesheet has been submitted' })).toBeVisible()
})

test('a day whose answer alone was lost counts as saved', async ({ page, backend }) => {
  openWeek(backend.facts.timesheetDetails)
  const stored = backend.facts.timesheetDetails.find(({ id }) => id === 's1w5d1')!
  await page.route(/timesheet-details\/s1w5d1/, async (request) => {
    // Stores the hours and then answers 504, as when only the reply is lost.
    Object.assign(stored, request.request().postDataJSON())
    await request.fulfill({ status: 504, json: {} })
  })
  await openAs(page, 'associate', '/timesheet-details/s1w5')
  const monday = page.getByRole('button', { name: 'Mon 05 Jan' })
  await monday.click()
  await fill(page, 'Start', '0800')
  await fill(page, 'End', '1630')
  await press(page, 'Save and return')
  await expect(page.getByText('Your entry could not be saved')).toBeVisible()
  // The attempt is reported as failed, yet the day shows 'Edit' and not 'Not saved', because the
  // backend holds the same hours as the page.
  await expect(monday).toContainText(/8h 30m.*Edit/)
})

test('a day without an answer is sent again with its timesheet, unless it has been approved meanwhile', async ({
  page,
  backend,
}) => {
  openWeek(backend.facts.timesheetDetails)
  const [monday, wednesday] = ['s1w5d1', 's1w5d3'].map((one) =>
    backend.facts.timesheetDetails.find(({ id }) => id === one),
  )
  const silenced = new Set<string>()
  await page.route(/timesheet-details\/s1w5d/, (request) => {
    const url = request.request().url()
    // The first request for each address gets no answer at all, as the handler neither fulfils it
    // nor passes it on. A repeated one reaches the backend.
    if (silenced.has(url)) return request.fallback()
    silenced.add(url)
  })
  // Installed before the page opens, so that its timers run on this clock and can be wound forward
  // later.
  await page.clock.install()
  await openAs(page, 'associate', '/timesheet-details/s1w5')
  for (const day of ['Mon 05 Jan', 'Wed 07 Jan']) {
    await page.getByRole('button', { name: day }).click()
    await fill(page, 'Start', '0800')
    await fill(page, 'End', '1630')
    await press(page, 'Save and return')
  }
  await expect.poll(() => silenced.size).toBe(2)
  // Monday is approved with the hours 09:00 to 15:00 while its own update hangs. The 08:00 typed
  // before must not replace them; Wednesday is still open and does get its 08:00, which is 13:00
  // UTC.
  Object.assign(monday!, { startTime: '2026-01-05T14:00:00.000Z', endTime: '2026-01-05T20:00:00.000Z', status: 3 })
  await press(page, 'Submit')
  await expect(page.getByRole('heading', { name: 'Submitting your timesheet' })).toBeVisible()
  // Nobody waits longer for the former answers.
  await page.clock.fastForward(10_000)
  await expect(page.getByRole('heading', { name: 'Your timesheet has been submitted' })).toBeVisible()
  expect(monday).toMatchObject({ startTime: '2026-01-05T14:00:00.000Z', status: 3 })
  expect(wednesday).toMatchObject({ startTime: '2026-01-07T13:00:00.000Z' })
})

test('hours that are still being saved stay when the timesheet is opened again, and are submitted', async ({
  page,
  backend,
}) => {
  openWeek(backend.facts.timesheetDetails)
  const answered = later<void>()
  // Holds Monday's update until the test resolves it, then lets it through to the backend.
  await page.route(/timesheet-details\/s1w5d1/, async (request) => {
    await answered.promise
    await request.fallback()
  })
  await openAs(page, 'associate', '/timesheets')
  const open = () => page.getByRole('link', { name: 'Forklift operator' }).click()
  const monday = page.getByRole('button', { name: 'Mon 05 Jan' })
  await open()
  await monday.click()
  await fill(page, 'Start', '0800')
  await fill(page, 'End', '2000')
  await press(page, 'Save and return')
  await page.goBack()
  await open()
  // The backend does not have these hours yet, so the 12 hours shown come from the save that is
  // still under way.
  await expect(monday).toContainText('12h 00m')
  await press(page, 'Submit')
  await expect(page.getByRole('heading', { name: 'Submitting your timesheet' })).toBeVisible()
  expect(backend.callsTo(/^PATCH .*timesheets/)).toEqual([])
  answered.resolve()
  await expect(page.getByRole('heading', { name: 'Your timesheet has been submitted' })).toBeVisible()
  // One call for the day and then one for the timesheet: the waiting save is used and not repeated
  // on submission.
  expect(backend.callsTo(/^PATCH/).map(({ path }) => path.split('/').at(-1))).toEqual(['s1w5d1', 's1w5'])
})

test('in large letters what stands above the days of a rejected timesheet gives way to them', async ({ page }) => {
  await openAs(page, 'associate', '/timesheet-details/s2w1')
  // The switch stands in the part above the days. At normal size it stays in view even when the
  // last day has been scrolled to.
  const summary = page.getByRole('switch')
  await page.getByRole('listitem').last().scrollIntoViewIfNeeded()
  await expect(summary).toBeInViewport()
  // `!important` wins over the page's own font size. At half as large again, that part has to
  // scroll away and leave its room to the days.
  await page.addStyleTag({ content: 'html { font-size: 150% !important }' })
  await page.getByRole('listitem').last().scrollIntoViewIfNeeded()
  await expect(summary).not.toBeInViewport()
})

test('the answer whether anybody worked waits while its user reads the comments', async ({ page }) => {
  await openAs(page, 'associate', '/timesheet-details/s2w1', { tenantId: 117 })
  const absent = page.getByRole('switch', { name: "I didn't work at all" })
  await expect(absent).not.toBeChecked()
  await absent.click()
  await page.getByRole('button', { name: 'Comments' }).click()
  await goBack(page)
  await expect(absent).toBeChecked()
})

test('what was answered on an older visit of a timesheet ends when that is saved', async ({ page }) => {
  await openAs(page, 'associate', '/timesheet-details/s2w1', { tenantId: 117 })
  const absent = page.getByRole('switch', { name: "I didn't work at all" })
  await absent.click()
  await follow(page, '/notifications')
  // Following a link to the same timesheet starts a new visit, which does not take over the answer
  // of the older one.
  await follow(page, '/timesheet-details/s2w1')
  await expect(absent).not.toBeChecked()
  await press(page, 'Save and return')
  await expect.poll(() => route(page)).toBe('/timesheets')
  // Two steps back lead past the notifications to the first visit, where the switch had been
  // turned on. The save made on the second visit has ended that answer.
  await page.goBack()
  await page.goBack()
  await expect.poll(() => route(page)).toBe('/timesheet-details/s2w1')
  await expect(absent).not.toBeChecked()
})

test('a timesheet that is still being submitted opens as submitted, and takes its comment along', async ({
  page,
  backend,
}) => {
  openWeek(backend.facts.timesheetDetails)
  await openAs(page, 'associate', '/timesheets')
  const open = () => page.getByRole('link', { name: 'Forklift operator' }).first().click()
  await open()
  await page.getByRole('button', { name: 'Mon 05 Jan' }).click()
  await fill(page, 'Start', '0800')
  await fill(page, 'End', '1630')
  // The timesheet waits for its days, so holding Monday's save keeps the whole submission open
  // while the user leaves and comes back.
  const releaseDay = await holdSaves(page, /timesheet-details/)
  await press(page, 'Submit day')
  await page.getByLabel('Comment').fill('Thanks')
  await press(page, 'Submit')
  await page.goBack()
  await open()
  // Shown before the backend knows of it; with the button gone, the timesheet cannot be submitted
  // a second time.
  await expect(page.getByText('You have submitted this timesheet')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Submit', exact: true })).toBeHidden()
  releaseDay()
  // Exactly one call, made after the page was left and opened again, and still with the comment
  // typed there before.
  await expect.poll(() => backend.callsTo(/^PATCH .*timesheets\/s1w5$/)).toHaveLength(1)
  expect(JSON.parse(backend.callsTo(/^PATCH .*timesheets\/s1w5$/)[0]!.body!)).toMatchObject({
    status: 1,
    comment: 'Thanks',
  })
})
