/*
 * Leads through linking an account to an employee record. No step remembers the one before:
 * search, employee id, sending a code and creating the account each find the record again from the
 * same four personal details. Creating the account writes to the record, while the final POST
 * changes the user's role.
 */
import { type Endpoints, find, matches, refuse } from '../api.ts'
import { oneTimeCode } from '../facts/associateRecords.ts'
import { roleIds } from '../facts/roles.ts'

interface Search {
  firstName: string
  lastName: string
  postalCode: string
  ssnContractorId: string
}

const path = '/tenants/:tenantId/users/:userId/link-account'

/** Finds a person's employee record, proves that it is theirs and links it to their account. */
export const linkAccountEndpoints: Endpoints = (api, facts) => {
  const recordOf = ({ firstName, lastName, postalCode, ssnContractorId }: Search) => {
    // Postal codes lose spaces and hyphens before the comparison: "K1A 0B1" is looked up as
    // "K1A0B1".
    const wanted = { firstName, lastName, ssnContractorId, postalCode: postalCode.replace(/\W/g, '') }
    return facts.associateRecords.find((record) => matches(record, wanted))
  }

  api.post(`${path}/search-associate`, async (c) => {
    const record = recordOf(await c.req.json<Search>())
    // Finding nobody is a normal result here, told by an empty object rather than an error.
    if (!record) return c.json({})
    const { isExpired, UserID, OTPEmail } = record
    // An expired record gives away nothing but that it has expired.
    return c.json({ data: isExpired ? { isExpired } : { UserID, OTPEmail } })
  })
  api.post(`${path}/auth-employee-id`, async (c) => {
    const body = await c.req.json<Search & { employeeId: string }>()
    return c.json({ data: recordOf(body)?.employeeId === body.employeeId })
  })
  api.post(`${path}/create-otp`, async (c) => c.json(Boolean(recordOf(await c.req.json<Search>()))))
  api.post(`${path}/validate-otp`, async (c) =>
    c.json({ data: (await c.req.json<{ otpCode: string }>()).otpCode === oneTimeCode }),
  )
  api.post(`${path}/create-account`, async (c) => {
    const body = await c.req.json<Search & { email: string }>()
    const record = recordOf(body) ?? refuse(404, 'NotFoundError')
    // This is the stored record, so the next search-associate answers with the new UserID.
    record.UserID = body.email
    return c.json(true)
  })
  api.post(path, (c) => {
    const { user } = find(facts.accounts, { id: c.req.param('userId') })
    // Id and name of the role are changed together; the feature configuration of a user goes by
    // the name.
    return c.json(Object.assign(user, { roleId: roleIds.linkedAssociate, role: { name: 'linkedAssociate' } }))
  })
}
