export interface OnboardingStepGroup {
  stepGroup: string
  minutesToComplete: number
  /** The step at which the group goes on. */
  nextGroupStep: string
}

/** What the employment decides: the state of its place of work, and the company that the hire is sent to. */
export interface OnboardingParameters {
  state?: string
  clientName?: string
}

interface OnboardingUserStep {
  /** What the step's screen has sent; the backend adds what it knows itself. */
  data: Record<string, unknown> | null
}

/** How far a new hire is with the onboarding of an employment. Home gets it without the steps. */
export interface OnboardingFlow {
  onboardingFlowId: string
  /** Null when every step is done. */
  currentStepKey?: string | null
  progressPercent?: number
  minutesToComplete?: number
  stepGroups?: OnboardingStepGroup[]
  userSteps?: OnboardingUserStep[]
  onboardingParameters?: OnboardingParameters
  isCompleted?: boolean
  isOnboardingFinishedWithinTenDays?: boolean
}
