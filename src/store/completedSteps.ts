/** What the steps of the onboarding were completed with, by their flow and its state. `session.ts` forgets it. */
export const completedSteps = new Map<string, unknown>()
