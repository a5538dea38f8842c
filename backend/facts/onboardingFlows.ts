/** How far each new associate is with the onboarding. */
export const onboardingFlows = [
  {
    userId: 'u2',
    onboardingFlowId: 'f1',
    currentStepKey: 'GET_STARTED_INTRO' as string | null,
    progressPercent: 35,
    minutesToComplete: 25,
    stepGroups: [],
    userSteps: [],
    onboardingParameters: { state: 'CA', clientName: 'Northgate Logistics' },
    isCompleted: false,
    isOnboardingFinishedWithinTenDays: false,
  },
]
