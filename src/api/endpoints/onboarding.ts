import { formOf } from '#/api/endpoints/documents.ts'
import { path } from '#/api/path.ts'
import { get, type Id, patch, post, remove } from '#/api/verbs.ts'
import type { OnboardingFlow } from '#/lib/records/onboarding.ts'
import type { StoreUpdate } from '#/store/storeUpdate.ts'

interface NewCase {
  description: string
  caseReason: string
  caseType: string
  subject: string
  attachment?: File
}

export const onboardingEndpoints = {
  getOnboardingFlow: (t: Id, u: Id) => get<OnboardingFlow | null>(path`tenants/${t}/users/${u}/onboarding-flow`),
  getOnboardingFlowForHome: (t: Id, u: Id) =>
    get<OnboardingFlow | null>(path`tenants/${t}/users/${u}/onboarding-flow/home`),
  onboardingCompleteStep: (t: Id, u: Id, onboardingFlowId: Id, key: string, data: unknown) =>
    post<OnboardingFlow | null>(path`tenants/${t}/users/${u}/onboarding-flow/complete-step`, {
      onboardingFlowId,
      key,
      data,
    }),
  /** Answers a number that no bank has with an empty reply, or with a text. */
  onboardingValidateRoutingNumber: (t: Id, number: Id) =>
    get<{ bankName?: string } | string | null>(path`tenants/${t}/routing-numbers/${number}`),
  onboardingValidateDistrictNumber: (t: Id, number: Id) => get(path`tenants/${t}/ohio-school-districts/${number}`),
  sendOnboardingPdfToMail: (t: Id, u: Id, documentUrlId: Id) =>
    post(
      path`tenants/${t}/users/${u}/send-onboarding-email`,
      { documentUrlId },
      // The failure has a message of its own.
      { onErrorToast: async (_handle, _reply, { message }) => !message || { title: 'Error', message } },
    ),
  sendOnboardingData: (body: object, s?: StoreUpdate) => post('onboarding', body, s),

  fetchCases: (t: Id, u: Id, s?: StoreUpdate) => get(path`tenants/${t}/users/${u}/cases`, s),
  createCase: (t: Id, u: Id, { description, caseReason, caseType, subject, attachment }: NewCase, s?: StoreUpdate) =>
    post(
      path`tenants/${t}/users/${u}/cases`,
      formOf([], { description, caseReason, caseType, subject, attachment }),
      s,
    ),
  updateCase: (t: Id, u: Id, number: Id, body: object, s?: StoreUpdate) =>
    patch(path`tenants/${t}/users/${u}/cases/${number}`, body, s),
  addCaseComment: (t: Id, u: Id, number: Id, body: { comment: string }, s?: StoreUpdate) =>
    post(path`tenants/${t}/users/${u}/cases/${number}/comments`, body, s),
  getAllCaseComments: (t: Id, u: Id, number: Id, s?: StoreUpdate) =>
    get(path`tenants/${t}/users/${u}/cases/${number}/comments`, s),
  deleteCaseAttachment: (t: Id, u: Id, number: Id, id: Id) =>
    remove(path`tenants/${t}/users/${u}/cases/${number}/attachments/${id}`),

  fetchChatConversations: (u: Id, s?: StoreUpdate) => get(path`users/${u}/chats`, s),
  fetchChatDescription: (id: Id, s?: StoreUpdate) => get(path`chats/${id}/details`, s),
}
