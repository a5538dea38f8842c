import { parseJson } from '#/lib/json.ts'

/** The form of an onboarding step that copies earlier answers, or counts with them, as it was completed. */
export interface CompletedForm {
  answers: object
  /** The answers that it had begun with. */
  start: object
  /** The names of those earlier answers. */
  buildsOn: string[]
}

export interface BuiltStep extends CompletedForm {
  /** What the earlier answers were. */
  basis: string
  /** The names of what the step has sent. */
  sent: string[]
}

/**
 * What outlives a reload: the step that was due when the user last had one before them, and the due one that was sent
 * without an answer so far. A correction that is sent meanwhile changes neither. Also the steps that follow a correction.
 */
interface StepMemory {
  onboardingFlowId?: string
  dueKey?: string | null
  sent?: { key: string; at: number }
  built?: Partial<Record<string, BuiltStep>>
}

const name = 'onboardingStep'

export const readStepMemory = () => parseJson<StepMemory>(sessionStorage.getItem(name)) ?? {}

export const keepStepMemory = (change: StepMemory) => {
  const known = readStepMemory()
  const { onboardingFlowId = known.onboardingFlowId } = change
  const isSameFlow = onboardingFlowId === known.onboardingFlowId
  sessionStorage.setItem(name, JSON.stringify({ ...(isSameFlow && known), ...change }))
}

export const forgetSteps = () => sessionStorage.removeItem(name)
