/*
 * Keeps support cases with their comments and attachments. A case is found by its user and number
 * together, so a number under the wrong user is a 404. Attachments are not stored on the case:
 * they are documents of the user, tied to it by a type that contains the case number.
 */
import { type Endpoints, find, matches } from '../api.ts'
import type { StoredCase } from '../facts/cases.ts'
import { addDocument, documentsOfUser, removeDocument, toUrl } from './documents.ts'

/** The list says nothing of the comments. */
const sent = (stored: StoredCase) => {
  // Builds a new object without the two fields, so the stored case keeps its owner and comments.
  const { comments: _, userId: _owner, ...supportCase } = stored
  return supportCase
}

/** Support cases: what the user asks, and what an agent answers. */
export const caseEndpoints: Endpoints = (api, facts) => {
  const path = '/tenants/:tenantId/users/:userId/cases'
  // Adding and deleting an attachment both use this type, so it must stay the same for stored
  // documents to be found.
  const attachmentType = (caseNumber: string) => `caseAttachment-case-${caseNumber}`
  const caseOf = ({ userId, number }: { userId: string; number: string }) =>
    find(facts.cases, { userId, caseNumber: number })

  api.get(path, (c) => {
    // Cases of all users share one list. The categories are spread into the reply beside the
    // user's own cases.
    const own = facts.cases.filter((one) => matches(one, { userId: c.req.param('userId') }))
    return c.json({ cases: own.map(sent), ...facts.caseCategories })
  })
  api.post(path, async (c) => {
    // The form is multipart: the attachment is set apart, and the remaining fields are read as
    // texts.
    const { attachment, ...texts } = await c.req.parseBody<Record<string, string | File>>()
    const { subject, description, caseType, caseReason } = texts as Record<string, string>
    // The next number is the highest of all users plus one: from '00000041' comes 41, then 42,
    // then '00000042'.
    const numbers = facts.cases.map(({ caseNumber }) => Number(caseNumber))
    const added: StoredCase = {
      userId: c.req.param('userId'),
      caseNumber: String(Math.max(...numbers) + 1).padStart(8, '0'),
      subject: subject ?? '',
      description: description ?? '',
      caseType: caseType ?? '',
      caseReason: caseReason ?? '',
      caseStatus: 'NEW',
      createdAt: new Date().toISOString(),
      comments: [],
    }
    // New cases go to the front, so the list reads from newest to oldest; comments are added the
    // same way.
    facts.cases.unshift(added)
    if (attachment instanceof File)
      addDocument(facts, c.req.param(), attachmentType(added.caseNumber), attachment.name, [await toUrl(attachment)])
    return c.json(sent(added))
  })
  api.patch(`${path}/:number`, async (c) => {
    const { caseStatus } = await c.req.json<{ caseStatus: string }>()
    // Only the status is taken from the body; other fields in it have no effect.
    return c.json(sent(Object.assign(caseOf(c.req.param()), { caseStatus })))
  })

  api.get(`${path}/:number/comments`, (c) => c.json(caseOf(c.req.param()).comments))
  api.post(`${path}/:number/comments`, async (c) => {
    const { comment } = await c.req.json<{ comment: string }>()
    // The name is copied into the comment, so a later change of the profile does not alter old
    // comments.
    const { firstName, lastName } = find(facts.accounts, { id: c.req.param('userId') }).profile
    const added = { firstName, lastName, comment, createdAt: new Date().toISOString() }
    caseOf(c.req.param()).comments.unshift(added)
    return c.json(added)
  })
  api.delete(`${path}/:number/attachments/:id`, (c) => {
    const { userId, id } = c.req.param()
    // Called for its 404: the document must belong to this very case before it is removed. Without
    // this line, the path of one case could delete any other document of the user.
    find(documentsOfUser(facts, userId), { id, type: attachmentType(caseOf(c.req.param()).caseNumber) })
    return c.json(removeDocument(facts, userId, id))
  })
}
