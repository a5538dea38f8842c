import { deepCopy, withoutNulls } from '#/lib/objects.ts'
import type { OnboardingFlow } from '#/lib/records/onboarding.ts'
import type { CompletedForm, UserData } from '#/onboarding/kit/onboardingProps.ts'
import { completedSteps } from '#/store/completedSteps.ts'

interface CompletedStep {
  /** The answers of the steps before it, with what has been corrected in them since. */
  earlier: UserData
  /** Those that it was completed by. While it is sent for the first time, there are none. */
  wentBy?: UserData
  sent: UserData
  form?: CompletedForm
  /** Nobody is led there again. */
  isRefused?: boolean
}

/**
 * By their keys, in the order in which they were first completed. A place of work in another state has steps of its own, some
 * with the same keys.
 */
const stepsOf = ({ onboardingFlowId, onboardingParameters }: OnboardingFlow) => {
  const flowInState = `${onboardingFlowId} ${onboardingParameters?.state ?? ''}`
  const steps = (completedSteps.get(flowInState) ?? new Map()) as Map<string, CompletedStep>
  completedSteps.set(flowInState, steps)
  return steps
}

/** To every paper null is the same as nothing; a later null still takes back an earlier answer. */
const merge = (...answers: (object | null | undefined)[]) => withoutNulls(Object.assign({}, ...answers) as UserData)

const allAnswers = ({ userSteps = [] }: OnboardingFlow) => merge(...userSteps.map(({ data }) => data))

/** The names whose answers are others now. As text: a number can have come back as one, and nothing as null or ''. */
const changesIn = (names: string[], was: UserData, now: UserData) =>
  names.filter((name) => [was[name]].join() !== [now[name]].join())

/** Whether an answer that the completed step has copied, or counted with, has been corrected since. */
const hasToFollow = ({ form, wentBy, earlier }: CompletedStep) =>
  form !== undefined && wentBy !== undefined && changesIn(form.buildsOn, wentBy, earlier).length > 0

/** What the screen of a step knows of the others, and its own form, if that has to follow a correction. */
export const answersFor = (flow: OnboardingFlow, key = '') => {
  const step = stepsOf(flow).get(key)
  if (!step?.form) return { userData: allAnswers(flow) }
  return hasToFollow(step)
    ? { userData: step.earlier, formToFollow: step.form }
    : { userData: merge(step.earlier, step.sent) }
}

/** The first completed step that has to follow a correction, or else the one that is due. */
export const nextStep = (flow: OnboardingFlow) =>
  [...stepsOf(flow)].find(([, step]) => hasToFollow(step) && !step.isRefused)?.[0] ?? flow.currentStepKey

/** Notes that a step is sent, and returns what to call when the backend has taken or refused it. */
export const noteSending = (flow: OnboardingFlow, key: string, data: object | null, form?: CompletedForm) => {
  const steps = stepsOf(flow)
  const known = steps.get(key)
  const step: CompletedStep = known?.wentBy ? known : { earlier: allAnswers(flow), sent: {} }
  steps.set(key, step)
  const wentBy = step.earlier
  // Looked at again without a correction, it has begun with answers of its own.
  const start = hasToFollow(step) ? undefined : step.form?.start

  const taken = () => {
    const sent = deepCopy(data ?? {}) as UserData
    const [was, now] = [merge(step.earlier, step.sent), merge(step.earlier, sent)]
    let corrected = changesIn(Object.keys({ ...step.sent, ...sent }), was, now)
    const all = [...steps.values()]
    for (const later of all.slice(all.indexOf(step) + 1)) {
      later.earlier = { ...later.earlier, ...Object.fromEntries(corrected.map((name) => [name, now[name]])) }
      // Those behind go by its own answer of that name.
      corrected = corrected.filter((name) => !(name in later.sent))
    }
    Object.assign(step, { wentBy, sent, form: form && { ...form, start: start ?? form.start }, isRefused: false })
  }
  const refused = () => {
    step.isRefused = true
  }
  return { taken, refused }
}
