import { deepCopy, withoutNulls } from '#/lib/objects.ts'
import type { OnboardingFlow } from '#/lib/records/onboarding.ts'
import type { UserData } from '#/onboarding/kit/onboardingProps.ts'
import { type BuiltStep, type CompletedForm, keepStepMemory, readStepMemory } from '#/store/stepMemory.ts'

/** Where the step's data lies in the flow, which names no steps. */
const placeOf = ({ userSteps = [] }: OnboardingFlow, { sent }: BuiltStep) =>
  userSteps.findLastIndex(({ data }) => data && sent.every((name) => name in data))

/** The answers that a step goes by. Its own, and later ones, can be copies of what has been corrected since. */
const answersBefore = (flow: OnboardingFlow, step?: BuiltStep) => {
  const place = step ? placeOf(flow, step) : -1
  const steps = flow.userSteps?.slice(0, place < 0 ? undefined : place) ?? []
  // To every paper null is the same as nothing; a later null still takes back an earlier answer.
  return withoutNulls(Object.assign({}, ...steps.map(({ data }) => data)) as UserData)
}

/** As text: a number can come back as one from a backend that has stored it. */
const basisOf = (answers: UserData, names: string[]) => names.map((name) => answers[name]).join('|')

/** Whether an answer that the completed step has copied, or counted with, is another one by now. */
const isOutdated = (flow: OnboardingFlow, step: BuiltStep) =>
  placeOf(flow, step) >= 0 && basisOf(answersBefore(flow, step), step.buildsOn) !== step.basis

const builtStep = (key?: string) => readStepMemory().built?.[key ?? '']

/** What the screen of a step knows of the others, and its own form, if that has to follow a correction. */
export const answersFor = (flow: OnboardingFlow, key?: string) => {
  const step = builtStep(key)
  const formToFollow = step && isOutdated(flow, step) ? step : undefined
  return { userData: answersBefore(flow, formToFollow), formToFollow }
}

/** The completed step that has to follow a correction, or else the one that is due. */
export const nextStep = (flow: OnboardingFlow) =>
  Object.entries(readStepMemory().built ?? {}).find(([, step]) => isOutdated(flow, step!))?.[0] ?? flow.currentStepKey

/** `flow` is the one that the step went by. */
export const keepForm = (flow: OnboardingFlow, key: string, data: object | null, form: CompletedForm) => {
  const sent = Object.keys(withoutNulls(deepCopy(data ?? {})))
  const former = builtStep(key)
  const basis = basisOf(answersBefore(flow, former), form.buildsOn)
  // Looked at again without a correction, it has begun with answers of its own.
  const { start } = former && !isOutdated(flow, former) ? former : form
  keepStepMemory({ built: { ...readStepMemory().built, [key]: { ...form, start, sent, basis } } })
}
