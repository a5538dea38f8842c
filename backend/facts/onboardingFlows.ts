import type { OnboardingParameters } from '#/lib/records/onboarding.ts'
import { emailOf, type Hire, hires, phoneOf, stepsOf } from './hires.ts'

interface HireStep {
  key: string
  /** What the app names the group by. */
  stepGroup: string
  isDone: boolean
  data: Record<string, unknown> | null
}

/** A new hire's way through the paperwork. */
export interface OnboardingFacts {
  userId: string
  onboardingFlowId: string
  onboardingParameters: OnboardingParameters
  /** What the backend knows of the person before the first step. */
  known: Record<string, unknown>
  steps: HireStep[]
}

const openStep = (stepGroup: string, key: string): HireStep => ({ key, stepGroup, isDone: false, data: null })

const openSteps = (groups: Record<string, string[]>) =>
  Object.entries(groups).flatMap(([stepGroup, keys]) => keys.map((key) => openStep(stepGroup, key)))

const flowOfHire = (hire: Hire, index: number): OnboardingFacts => {
  const { state, client, city, zipCode } = hire
  const [firstName = '', lastName = ''] = hire.name.split(' ')
  const home = {
    phone: phoneOf(hire, index),
    mobilePhoneNumber: phoneOf(hire, index),
    addressLine1: `${12 + index} Orchard Lane`,
    city,
    state,
    zipCode,
  }
  const ssn = `900-00-${4010 + index}`
  return {
    userId: `h${index + 1}`,
    onboardingFlowId: `f${index + 1}`,
    onboardingParameters: { state, clientName: client },
    known: { firstName, lastName, email: emailOf(hire), ssn, ...home },
    steps: openSteps(stepsOf(hire)),
  }
}

/** The candidate whose application has led to a job. Whoever works in Canada has no tax forms of a state. */
const flowOfCandidate: OnboardingFacts = {
  userId: 'u1',
  onboardingFlowId: 'f0',
  onboardingParameters: {},
  known: { firstName: 'Casey', lastName: 'Moreau', email: 'candidate@example.com' },
  steps: openSteps({
    GET_STARTED: ['GET_STARTED_INTRO', 'GET_STARTED_OFFER', 'GET_STARTED_SIGNATURE'],
    PAPERWORK: ['PAPERWORK_INTRO', 'PAPERWORK_EMPLOYMENT', 'PAPERWORK_CONTACT'],
  }),
}

export const onboardingFlows: OnboardingFacts[] = [...hires.map(flowOfHire), flowOfCandidate]

/** Steps with an answer that decides which one follows. */
const forks: Partial<Record<string, { answer: string; next: Partial<Record<string, string>> }>> = {
  PAYMENT_METHOD: {
    answer: 'paymentMethod',
    next: {
      DIRECT_DEPOSIT: 'PAYMENT_METHOD_DEPOSIT',
      MONEY_NETWORK: 'PAYMENT_METHOD_NETWORK',
      PAPER_CHECK: 'PAYMENT_METHOD_PAPERCHECK',
    },
  },
  STATE_TAX_FORMS_EXEMPTION_KY: {
    answer: 'examption_reason',
    next: {
      0: 'STATE_TAX_FORMS_FILING_STATUS_KY',
      1: 'STATE_TAX_FORMS_EXEMPTION_1_KY',
      2: 'STATE_TAX_FORMS_EXEMPTION_2_KY',
      3: 'STATE_TAX_FORMS_EXEMPTION_3_KY',
      4: 'STATE_TAX_FORMS_EXEMPTION_4_KY',
      5: 'STATE_TAX_FORMS_FILING_STATUS_KY',
    },
  },
}

/** Whoever answers anew has another step before them than at first. */
const followAnswer = ({ steps }: OnboardingFacts, { key, stepGroup, data }: HireStep) => {
  const fork = forks[key]
  if (!fork) return
  const others = steps.filter((step) => !Object.values(fork.next).includes(step.key))
  const next = fork.next[String(data?.[fork.answer])]
  const place = others.findIndex((step) => step.key === key) + 1
  steps.splice(0, steps.length, ...others.toSpliced(place, 0, ...(next ? [openStep(stepGroup, next)] : [])))
}

export const completeStep = (flow: OnboardingFacts, key: string, data: HireStep['data']) => {
  const step = flow.steps.find((one) => one.key === key)
  if (!step) return false
  Object.assign(step, { isDone: true, data })
  followAnswer(flow, step)
  return true
}

/** The PDF that a step leaves: one of its own, or that of a tax certificate, which takes several steps. */
const paperOf = (key: string, titles: object) => {
  if (key in titles) return key
  if (key.endsWith('W4') || /^PAYMENT_(FILING_STATUS|DEPENDENTS|OTHER_ADJUSTMENTS)$/.test(key)) return 'W4'
  return key.startsWith('STATE_TAX_FORMS') ? 'STATE_WITHHOLDING' : undefined
}

/** The name of the PDF that is complete with this step. */
export const paperDoneWith = ({ steps }: OnboardingFacts, key: string, titles: object) => {
  const paper = paperOf(key, titles)
  return steps.some((step) => !step.isDone && paperOf(step.key, titles) === paper) ? undefined : paper
}

const minutesOf = (steps: HireStep[]) => steps.filter(({ isDone }) => !isDone).length * 1.5

/** The flow as the app gets it. */
export const flowOf = (
  { steps, known, onboardingFlowId, onboardingParameters }: OnboardingFacts,
  linkToForm: string,
) => {
  const next = steps.find(({ isDone }) => !isDone)
  const names = [...new Set(steps.map(({ stepGroup }) => stepGroup))]
  return {
    onboardingFlowId,
    currentStepKey: next?.key ?? null,
    progressPercent: Math.round((100 * steps.filter(({ isDone }) => isDone).length) / steps.length),
    minutesToComplete: minutesOf(steps),
    stepGroups: names.map((stepGroup) => {
      const own = steps.filter((step) => step.stepGroup === stepGroup)
      const { key } = own.find(({ isDone }) => !isDone) ?? own.at(-1)!
      return { stepGroup, minutesToComplete: minutesOf(own), nextGroupStep: key }
    }),
    userSteps: [{ data: { ...known, linkToForm } }, ...steps.map(({ data }) => ({ data }))],
    onboardingParameters,
    isCompleted: !next,
    isOnboardingFinishedWithinTenDays: !next,
  }
}
