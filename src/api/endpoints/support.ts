/*
 * Sends a user's support cases, their comments and attachments to the backend, and reads them and
 * the chats back. Cases are addressed by tenant, user and case number. Opening a case is the one
 * call that builds a form, because a file can come with it; the other writes send plain objects.
 */
import { formOf } from '#/api/endpoints/documents.ts'
import { path } from '#/api/path.ts'
import { type Extras, get, getList, type Id, patch, post, remove } from '#/api/verbs.ts'
import type { CaseComment, NewCase, UserCases } from '#/lib/records/case.ts'
import type { ChatConversation } from '#/lib/records/chat.ts'
import type { StoreUpdate } from '#/store/storeUpdate.ts'

export const supportEndpoints = {
  fetchCases: (t: Id, u: Id, s?: Extras) => get<Partial<UserCases>>(path`tenants/${t}/users/${u}/cases`, s),
  // The five fields are picked by name, so anything else the form object holds stays behind. A new
  // field must be added to both lines below to be sent. The attachment may be undefined.
  createCase: (t: Id, u: Id, form: NewCase & { attachment?: File }, s?: Extras) => {
    const { description, caseReason, caseType, subject, attachment } = form
    const parts = { description, caseReason, caseType, subject, attachment }
    return post(path`tenants/${t}/users/${u}/cases`, formOf([], parts), s)
  },
  updateCase: (t: Id, u: Id, number: Id, body: { caseStatus: string }, s?: StoreUpdate) =>
    patch(path`tenants/${t}/users/${u}/cases/${number}`, body, s),
  addCaseComment: (t: Id, u: Id, number: Id, body: { comment: string }, s?: Extras) =>
    post(path`tenants/${t}/users/${u}/cases/${number}/comments`, body, s),
  getAllCaseComments: (t: Id, u: Id, number: Id, s?: Extras) =>
    getList<CaseComment>(path`tenants/${t}/users/${u}/cases/${number}/comments`, s),
  deleteCaseAttachment: (t: Id, u: Id, number: Id, id: Id) =>
    remove(path`tenants/${t}/users/${u}/cases/${number}/attachments/${id}`),

  // Chats are found by user alone, and their details by chat id alone: neither address names a
  // tenant.
  fetchChatConversations: (u: Id, s?: StoreUpdate) => getList<ChatConversation>(path`users/${u}/chats`, s),
  fetchChatDescription: (id: Id, s?: StoreUpdate) => get<{ details: string }>(path`chats/${id}/details`, s),
}
