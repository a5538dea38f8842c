/*
 * Serves assignments, timesheets with their days, and absence requests. Each of these lists is
 * also handed to userRecords, after the special routes on the same path, because Hono lets the
 * first matching route answer. Timesheets count as current by today's date, which both the
 * timesheet and the day of an assignment depend on. Absence requests arrive as forms, and
 * readRequest turns them into records for both creating and changing.
 */
import type { Context } from 'hono'
import type { BoardingConfirmation } from '#/lib/records/assignment.ts'
import type { AbsenceRequest } from '#/lib/records/absence.ts'
import { type Endpoints, find, matches } from '../api.ts'
import { inDays } from '../facts/dates.ts'
import { newId, userRecords, withTenant } from '../records.ts'

const user = '/tenant/:tenantId/user/:userId'

/** An absence request as its form sends it: texts, and the newly picked files. */
const readRequest = async (c: Context): Promise<Partial<AbsenceRequest>> => {
  // With "all", a field sent several times becomes an array, while one sent once stays a single
  // value.
  const { attachments = [], ...texts } = await c.req.parseBody({ all: true })
  const {
    startDate,
    endDate,
    eventRequestAttachments = '[]',
    amountModified,
    ...others
  } = texts as Record<string, string>
  // A moment lies on a day of UTC, wherever this machine stands; a stored day comes back as it was.
  const day = (text = '') => `${(text.includes('GMT') ? new Date(text).toISOString() : text).slice(0, 10)}T00:00:00`
  const kept = JSON.parse(eventRequestAttachments) as AbsenceRequest['eventRequestAttachments'] & object
  // Brings both shapes, one file or several, into one list and drops texts sent under the same
  // name.
  const files = [attachments].flat().filter((file) => file instanceof File)
  // Only the names are kept, not the bytes of the files.
  const urls = files.map(({ name }) => ({ id: newId(), filename: name, createdAt: new Date().toISOString() }))
  // For example, 23:30 at GMT-0500 is 04:30 UTC and so lands on the next day. Newly sent files
  // form one further attachment behind those kept; without any, the kept list stays as it is.
  return {
    ...others,
    startDate: day(startDate),
    endDate: day(endDate),
    amountModified: Boolean(amountModified),
    eventRequestAttachments: urls.length ? [...kept, { attachment: { urls } }] : kept,
  }
}

export const workEndpoints: Endpoints = (api, facts) => {
  const timesheetOf = (assignmentId: string) => {
    const today = inDays(0)
    // The first ten characters of an ISO date sort as text in the order of time. Both ends count:
    // a timesheet from the 3rd to the 9th is found on the 9th but not on the 10th.
    return facts.timesheets.find(
      ({ assignment, startDate, endDate }) =>
        assignment?.id === assignmentId && startDate.slice(0, 10) <= today && endDate.slice(0, 10) >= today,
    )
  }

  api.get(`${user}/assignment/workplace/:workplaceId`, (c) => {
    // An unknown workplace has no assignment ids, so the answer is an empty list.
    const { assignmentIds = [] } = facts.workplaces.find(({ id }) => id === c.req.param('workplaceId')) ?? {}
    const own = facts.assignments.filter((one) => matches(one, { userId: c.req.param('userId') }))
    return c.json(own.filter(({ id }) => assignmentIds.includes(id)).map((one) => withTenant(c, one)))
  })
  // A type without a tenant is open to all tenants. The id becomes a text because path parameters
  // are texts.
  api.get(`${user}/assignment/:id/enabled-event-request-type`, (c) =>
    c.json(facts.eventRequestTypes.filter(({ tenantId }) => !tenantId || String(tenantId) === c.req.param('tenantId'))),
  )
  api.get(`${user}/assignment/:id/boarding`, (c) => c.json(facts.boardingInstructions))
  // The pattern lets only these two words through, and both confirmations are merged into the same
  // assignment.
  api.patch(`${user}/assignment/:id/:boarding{onboarding|offboarding}`, async (c) =>
    c.json(Object.assign(find(facts.assignments, { id: c.req.param('id') }), await c.req.json<BoardingConfirmation>())),
  )
  userRecords(api, `${user}/assignment`, facts.assignments)
  api.post('/message', async (c) => c.json({ ...(await c.req.json<object>()), id: newId() }))

  // A tenant with a timesheetUrl gets that address instead of a list. For the others next() passes
  // the request on to the routes that userRecords adds below, so this has to be registered before
  // them.
  api.get(`${user}/timesheets`, async (c, next) => {
    const { timesheetUrl } = find(facts.tenants, { id: c.req.param('tenantId') })
    return timesheetUrl ? c.json({ timesheetUrl }) : next()
  })
  api.get(`${user}/timesheets/assignment/:assignmentId`, (c) => {
    const timesheet = timesheetOf(c.req.param('assignmentId'))
    return c.json(timesheet ? withTenant(c, timesheet) : null)
  })
  userRecords(api, `${user}/timesheets`, facts.timesheets)

  const details = `${user}/timesheet-details`
  const daysOf = (c: Context, timesheetId?: string) =>
    facts.timesheetDetails.filter((day) => day.timesheetId === timesheetId).map((day) => withTenant(c, day))
  api.get(`${details}/assignment/:assignmentId`, (c) => {
    const days = daysOf(c, timesheetOf(c.req.param('assignmentId'))?.id)
    // Of the current timesheet's days, the one whose weekDay starts with today's date, or null.
    return c.json(days.find(({ weekDay }) => weekDay.startsWith(inDays(0))) ?? null)
  })
  // The last part is a timesheet's id here, but a day's own id in the PATCH below.
  api.get(`${details}/:timesheetId`, (c) => c.json(daysOf(c, c.req.param('timesheetId'))))
  // A day is kept as it is sent: what isn't in the body is gone.
  api.patch(`${details}/:id`, async (c) => {
    const { id, userId } = c.req.param()
    const day = find(facts.timesheetDetails, { id, userId })
    // Emptied in place, because the list in facts must go on holding this same object. The body
    // has to bring id and userId again, or the day can't be found by them later.
    for (const name of Object.keys(day)) delete day[name as keyof typeof day]
    return c.json(withTenant(c, Object.assign(day, await c.req.json<typeof day>())))
  })
  userRecords(api, details, facts.timesheetDetails)

  // An unknown id gives undefined, and the JSON then has no eventRequestType.
  const typeOf = ({ eventRequestTypeId }: Partial<AbsenceRequest>) =>
    facts.eventRequestTypes.find(({ eventRequestType }) => eventRequestType.id === eventRequestTypeId)?.eventRequestType
  api.post(`${user}/request`, async (c) => {
    const values = await readRequest(c)
    // The form's values come first, so it can't set the id, owner, status or creation time.
    const request = {
      ...values,
      id: newId(),
      userId: c.req.param('userId'),
      status: 'Submitted',
      createdAt: new Date().toISOString(),
      eventRequestType: typeOf(values),
    }
    // Put at the front, so the newest request comes first in the stored list.
    facts.eventRequests.unshift(request)
    return c.json(request)
  })
  api.patch(`${user}/request/:id`, async (c) => {
    const values = await readRequest(c)
    const request = find(facts.eventRequests, { id: c.req.param('id'), userId: c.req.param('userId') })
    // The type is looked up again so that it agrees with the id just sent.
    return c.json(Object.assign(request, values, { eventRequestType: typeOf(values) }))
  })
  userRecords(api, `${user}/request`, facts.eventRequests)
  api.get(`${user}/balance`, (c) => c.json(facts.balance))
}
