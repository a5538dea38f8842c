import { isOutage } from '#/api/apiError.ts'
import { path } from '#/api/path.ts'
import { type Extras, get, type Id, post } from '#/api/verbs.ts'
import type { OnboardingFlow } from '#/lib/records/onboarding.ts'
import type { StoreUpdate } from '#/store/storeUpdate.ts'

/** A refusal only says that nobody has the number: the screen tells that. */
const asQuestion: Extras = { onErrorToast: async (_handle, reply) => (isOutage(reply) ? undefined : null) }

export const onboardingEndpoints = {
  getOnboardingFlow: (t: Id, u: Id, extras?: Extras) =>
    get<OnboardingFlow | null>(path`tenants/${t}/users/${u}/onboarding-flow`, extras),
  getOnboardingFlowForHome: (t: Id, u: Id) =>
    get<OnboardingFlow | null>(path`tenants/${t}/users/${u}/onboarding-flow/home`),
  onboardingCompleteStep: (t: Id, u: Id, step: { onboardingFlowId: Id; key: string; data: unknown }, extras?: Extras) =>
    post<OnboardingFlow | null>(path`tenants/${t}/users/${u}/onboarding-flow/complete-step`, step, extras),
  /** Answers a number that no bank has with an empty reply, or with a text. */
  onboardingValidateRoutingNumber: (t: Id, number: Id) =>
    get<{ bankName?: string } | string | null>(path`tenants/${t}/routing-numbers/${number}`, asQuestion),
  onboardingValidateDistrictNumber: (t: Id, number: Id) =>
    get<{ name?: string } | null>(path`tenants/${t}/ohio-school-districts/${number}`, asQuestion),
  sendOnboardingPdfToMail: (t: Id, u: Id, documentUrlId: Id) =>
    post(
      path`tenants/${t}/users/${u}/send-onboarding-email`,
      { documentUrlId },
      // The failure has a message of its own.
      { onErrorToast: async (_handle, _reply, { message }) => !message || { title: 'Error', message } },
    ),
  sendOnboardingData: (body: object, s?: StoreUpdate) => post('onboarding', body, s),
}
