import type { OnboardingParameters, OnboardingStepGroup } from '#/lib/records/onboarding.ts'
import type { OnboardingStepKey } from '#/onboarding/kit/stepKeys.ts'

/** The signature that a new hire adopts in one of the first steps; each signed step shows it. */
interface ESignature {
  legalName: string
  initials: string
  /** Missing in brands without signature fonts. */
  fontFamily?: string
}

/** The answers of all steps so far, laid over one another, with what the backend knows of the person. */
export interface UserData extends Partial<ESignature> {
  firstName?: string
  lastName?: string
  email?: string
  addressLine1?: string
  mobilePhoneNumber?: string
  /** The two letters of the state in the latest address. */
  state?: string
  /** Where the verification service has the person's form. */
  linkToForm?: string
  authorizedRepEmail?: string
  [answer: string]: unknown
}

/** The form of a step that copies earlier answers, or counts with them, as it was completed. */
export interface CompletedForm {
  answers: object
  /** The answers that it had begun with. */
  start: object
  /** The names of those earlier answers. */
  buildsOn: string[]
}

/** What the flow hands to each of its screens. */
export interface OnboardingProps {
  /** Leads to an earlier step, or to the onboarding's home, which can ask the backend for the flow anew. */
  goBack: (stepKey?: OnboardingStepKey, refetches?: boolean) => void
  /** Completes the step with its answers and leads to the next one. While it runs, a further call does nothing. */
  changeToNextStep: (data?: object | null, form?: CompletedForm) => void
  /** How much of the whole flow is done. */
  percentage: number
  minutes: number
  userData: UserData
  /** The step was completed like this, and an earlier answer has been corrected since. */
  formToFollow?: CompletedForm
  stepGroups: OnboardingStepGroup[]
  currentStepKey: string | null
  /** A completion is under way. */
  isPageLoading: boolean
  onboardingParameters: OnboardingParameters
}
