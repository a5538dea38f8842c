import { parseJson } from '#/lib/json.ts'

/**
 * What outlives a reload: the step that was due when the user last had one before them, and the due one that was sent
 * without an answer so far. A correction that is sent meanwhile changes neither.
 */
interface StepMemory {
  onboardingFlowId?: string
  dueKey?: string | null
  sent?: { key: string; at: number }
}

const name = 'onboardingStep'

export const readStepMemory = () => parseJson<StepMemory>(sessionStorage.getItem(name)) ?? {}

export const keepStepMemory = (change: StepMemory) =>
  sessionStorage.setItem(name, JSON.stringify({ ...readStepMemory(), ...change }))
