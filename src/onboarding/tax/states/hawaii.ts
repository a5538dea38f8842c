import { isNumber } from '#/onboarding/kit/amounts.ts'
import { heading, link } from '#/onboarding/kit/blocks.tsx'
import { flags } from '#/onboarding/kit/flags.ts'
import type { Item } from '#/onboarding/kit/row.ts'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

const statuses = ['single', 'married', 'marriedWithhold', 'certifiedDisabledPerson', 'nonresidentMilitarySpouse']

const fieldOf = (status: string) => `${status}HI`

export const StateTaxFilingStatusHiStep = stateStep('HI.filingStatus', {
  button: 'onboardingCommon:completeForm',
  start: { status: '' },
  items: [
    heading('.heading'),
    {
      choose: 'status',
      options: statuses.map((status) => ({ value: fieldOf(status), label: `.${status}`, text: `.${status}Text` })),
    },
  ],
  ready: ({ status }) => status !== '',
  data: ({ status }) => flags(status, statuses.map(fieldOf)),
})

interface Adjustments {
  totalNumberOfAllowances?: string
  additionalAmount?: string
}

const number = (input: keyof Adjustments, text: string): Item<Adjustments> => ({
  input,
  type: 'amount',
  text,
  error: (answers) => !isNumber(answers[input]) && 'validation:mustBeNumber',
})

export const StateTaxAdjustmentsHiStep = stateStep<Adjustments>('HI.otherAdjustments', {
  ns: ['onboardingPayment_states', 'onboardingCommon', 'validation', 'common'],
  button: 'common:continue',
  start: {},
  items: [
    heading('.heading'),
    number('totalNumberOfAllowances', '.inputLabel_1'),
    number('additionalAmount', '.inputLabel_2'),
    { help: '.needHelp', links: [link('.pdf', { address: '.documentLink', icon: 'form' })] },
  ],
  data: ({ totalNumberOfAllowances = 0, additionalAmount = 0 }) => ({ totalNumberOfAllowances, additionalAmount }),
})
