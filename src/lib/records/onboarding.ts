/** How far an associate is with the onboarding of a new employment. */
export interface OnboardingFlow {
  onboardingFlowId: string
  /** Null when every step is done. */
  currentStepKey?: string | null
  progressPercent?: number
  minutesToComplete?: number
  isCompleted?: boolean
  isOnboardingFinishedWithinTenDays?: boolean
}
