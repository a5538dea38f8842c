import type { BoardingConfirmation } from '#/lib/records/assignment.ts'
import { type Endpoints, find } from '../api.ts'
import { inDays } from '../facts/dates.ts'
import { newId, userRecords } from '../records.ts'

const user = '/tenant/:tenantId/user/:userId'

export const workEndpoints: Endpoints = (api, facts) => {
  const timesheetOf = (assignmentId: string) => {
    const today = inDays(0)
    const isCurrent = ({ startDate, endDate }: { startDate: string; endDate: string }) =>
      startDate.slice(0, 10) <= today && endDate.slice(0, 10) >= today
    const mine = facts.timesheets.filter(({ assignment }) => assignment?.id === assignmentId)
    return find(mine.filter(isCurrent), {})
  }

  api.get(`${user}/assignment/:id/boarding`, (c) => c.json(facts.boardingInstructions))
  api.patch(`${user}/assignment/:id/:boarding{onboarding|offboarding}`, async (c) =>
    c.json(Object.assign(find(facts.assignments, { id: c.req.param('id') }), await c.req.json<BoardingConfirmation>())),
  )
  userRecords(api, `${user}/assignment`, facts.assignments)
  api.post('/message', async (c) => c.json({ ...(await c.req.json<object>()), id: newId() }))

  api.get(`${user}/timesheets`, async (c, next) => {
    const { timesheetUrl } = find(facts.tenants, { id: c.req.param('tenantId') })
    return timesheetUrl ? c.json({ timesheetUrl }) : next()
  })
  api.get(`${user}/timesheets/assignment/:assignmentId`, (c) => c.json(timesheetOf(c.req.param('assignmentId'))))
  userRecords(api, `${user}/timesheets`, facts.timesheets)

  const details = `${user}/timesheet-details`
  api.get(`${details}/assignment/:assignmentId`, (c) => {
    const { id } = timesheetOf(c.req.param('assignmentId'))
    const days = facts.timesheetDetails.filter(({ timesheetId }) => timesheetId === id)
    return c.json(days.find(({ weekDay }) => weekDay.startsWith(inDays(0))) ?? null)
  })
  api.get(`${details}/:timesheetId`, (c) =>
    c.json(facts.timesheetDetails.filter(({ timesheetId }) => timesheetId === c.req.param('timesheetId'))),
  )
  userRecords(api, details, facts.timesheetDetails)
}
