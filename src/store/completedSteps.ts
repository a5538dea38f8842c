/** What the steps of the onboarding were completed with, by the id of their flow. `session.ts` forgets it. */
export const completedSteps = new Map<string, unknown>()
