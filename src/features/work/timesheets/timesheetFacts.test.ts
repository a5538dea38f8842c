/*
 * Checks which timesheets each tab lists, how periods and approvers are named, which days open for
 * editing and which ran past the contracted time. Dates are counted from today where a rule
 * depends on the present, and are fixed where only the text or the time zone matters. The made-up
 * timesheets carry the name of their status as id, which lets whole lists be compared by readable
 * names.
 */
import dayjs from 'dayjs'
import { expect, test } from 'vitest'
import { approverName, findExtraHours, mayOpenDay } from '#/features/work/timesheets/timesheetFacts.ts'
import { currentTimesheets, periodText, timesheetHistory } from '#/features/work/timesheets/timesheetLists.ts'
import { StatusType } from '#/lib/enumerations.ts'
import type { Timesheet, TimesheetDetail } from '#/lib/records/timesheet.ts'

const { Open, Submitted, Rejected, Aproved, Expired, Overdue } = StatusType
/**
 * Midnight without a zone, relative to today, so the cases hold on whatever date the tests run.
 */
const dayIn = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DDT00:00:00')
/**
 * The lists keep the order of their input, so this order is also the one expected below.
 */
const statuses = [Open, Submitted, Rejected, Aproved, Expired, Overdue]
/**
 * `StatusType[status]` uses the reverse mapping of a numeric enum, from the value back to its
 * name.
 */
const sheet = (status: StatusType, start: number, end: number): Timesheet => ({
  id: StatusType[status]!,
  status,
  startDate: dayIn(start),
  endDate: dayIn(end),
})

test('each tab lists its own states and days', () => {
  const names = (list: Timesheet[]) => list.map(({ id }) => id)
  // Each span yields one timesheet per status. The first ends today and still counts as current,
  // the second ended yesterday and the third begins tomorrow.
  const [running, over, coming] = [
    [-3, 0],
    [-9, -1],
    [1, 7],
  ].map(([start, end]) => statuses.map((status) => sheet(status, start!, end!)))
  expect(names(currentTimesheets(running!))).toEqual(['Open', 'Submitted', 'Rejected', 'Aproved', 'Overdue'])
  expect(currentTimesheets([...over!, ...coming!])).toEqual([])
  // With no status chosen, the history still leaves out the open, rejected and overdue ones.
  expect(names(timesheetHistory(over!, []).previous)).toEqual(['Submitted', 'Aproved', 'Expired'])
  const narrowed = timesheetHistory([...over!, ...coming!], [Aproved])
  expect(names(narrowed.previous)).toEqual(['Aproved'])
  // The approved timesheet that is over and the one still to come are both found, though only the
  // first is listed as previous.
  expect(narrowed.found).toHaveLength(2)
})

// The last two aren't well-formed language tags: one has a space, the other a subtag of nine
// letters. `toLocaleDateString` throws for them, which leads to the English months.
test.each(['en-US', 'no locale', 'monthLang'])('a period is readable with the locale "%s"', (locale) => {
  const period = { ...sheet(Open, 0, 0), startDate: '2021-03-01T00:00:00', endDate: '2021-03-07T00:00:00' }
  expect(periodText(period, locale)).toBe('01 Mar 2021 - 07 Mar 2021')
})

// The order of precedence is the contact on site, then a deputy whose period includes today, then
// the first usual approver. A deputy whose time is over is passed by, and with nobody given the
// name is empty.
test.each<[assignment: object, name: string]>([
  [{ reportToLastName: 'Rivera', directApprovers: [{ approverUserFirstName: 'Robin' }] }, 'Rivera'],
  [{ directApprovers: [{ approverUserFirstName: 'Robin', approverUserLastName: 'Clarke' }] }, 'Robin Clarke'],
  [
    {
      directApprovers: [{ approverUserFirstName: 'Robin' }],
      delegatedDirectApprovers: [
        { approverUserFirstName: 'Past', startDate: dayIn(-9), endDate: dayIn(-1) },
        { approverUserFirstName: 'Morgan', startDate: dayIn(-1), endDate: dayIn(0) },
      ],
    },
    'Morgan',
  ],
  [{}, ''],
])('%o is approved by "%s"', (assignment, name) => {
  expect(approverName({ id: 's1', ...assignment })).toBe(name)
})

const day: TimesheetDetail = { id: 'd1', weekDay: dayIn(0) }
/**
 * Being truthy is enough for this value to unlock a day that already has a start time.
 */
const editable = { timesheet: { assignment: { associatesEditTimestamp: 1 } } }

// Both statuses count. A submitted timesheet still opens a day that is itself open, whereas an
// approved timesheet opens none, and a submitted or approved day stays shut in an open timesheet.
test.each([
  [Open, day, true],
  [Submitted, { ...day, status: Open }, true],
  [Aproved, day, false],
  [Open, { ...day, status: Submitted }, false],
  [Open, { ...day, status: Aproved }, false],
  [Open, { ...day, startTime: '2026-03-02T08:00' }, false],
  [Rejected, { ...day, startTime: '2026-03-02T08:00', status: Rejected, ...editable }, true],
])('in a timesheet of status %i, %o can be opened: %s', (status, one, opens) => {
  expect(mayOpenDay(sheet(status, 0, 6), one)).toBe(opens)
})

test('only days longer than the contracted time are named, in summer and winter', () => {
  // Toronto is five hours behind UTC in January and four in July, so 13:00 and 21:00 UTC become
  // 08:00 and 17:00. Each instant needs the offset of its own date for the span to be 9 hours.
  const timesheet = {
    ...sheet(Rejected, -7, -1),
    assignment: {
      id: 's1',
      timezone: 'America/Toronto',
      contractedStartTime: '2026-01-05T13:00:00.000Z',
      contractedEndTime: '2026-07-31T21:00:00.000Z',
    },
  }
  const worked = (date: string, end: string) => ({ ...day, startTime: `${date}T08:00`, endTime: `${date}T${end}` })
  // Monday has exactly the contracted 540 minutes and isn't named; Tuesday has 570 and is. The
  // plain `day` passed along with them has no times and counts as 0.
  const [monday, tuesday] = [worked('2026-03-02', '17:00'), worked('2026-03-03', '17:30')]
  expect(findExtraHours(timesheet, [monday, tuesday, day])).toEqual({
    weekdays: ['Tuesday'],
    start: '08:00',
    end: '17:00',
  })
  expect(findExtraHours(timesheet, [monday])).toBeUndefined()
})
