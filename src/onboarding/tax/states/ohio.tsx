/*
 * Builds the two Ohio steps. The first finds the school district, asks about dependence, marital
 * status and dependents, and adds up the exemptions. The second picks one ground for exemption.
 * Both open with a confirmation toggle that is on from the start, and share whileConfirmed to tie
 * their questions to it.
 */
import { formatDollars, worth } from '#/onboarding/kit/amounts.ts'
import { heading } from '#/onboarding/kit/blocks.tsx'
import { flags } from '#/onboarding/kit/flags.ts'
import { type District, SchoolDistrict } from '#/onboarding/tax/states/SchoolDistrict.tsx'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

interface Dependents extends District {
  isConfirmedIncomeLimit: boolean
  isDependent: boolean
  isSingle: boolean
  numberOfDependents: string
  /**
   * Undefined until something is entered, which ready relies on to notice an untouched field.
   */
  additionalAmount?: string
}

/**
 * Spread into items of both steps, so its parameter asks for nothing but the one flag that both
 * kinds of answers have. The const assertion keeps isSentHidden typed as true and not as a plain
 * boolean.
 */
const whileConfirmed = {
  when: ({ isConfirmedIncomeLimit }: { isConfirmedIncomeLimit: boolean }) => isConfirmedIncomeLimit,
  isSentHidden: true,
} as const

/** Who depends on somebody, or is single, has one exemption less. */
const exemption = (isLost: boolean) => (isLost ? '0' : '1')

export const STATE_TAX_FORMS_DEPENDENTS_OH = stateStep<Dependents>('OH.dependents', {
  button: 'onboardingCommon:completeForm',
  start: {
    districtNumber: '',
    districtOfResidence: '',
    isConfirmedIncomeLimit: true,
    isDependent: false,
    isSingle: false,
    numberOfDependents: '',
  },
  items: [
    heading('onboardingCommon:pleaseConfirm'),
    { show: ({ districtNumber }, put) => <SchoolDistrict number={districtNumber} onChange={put} /> },
    { output: ({ districtOfResidence }) => districtOfResidence, text: '.schoolDistrict' },
    { toggle: 'isConfirmedIncomeLimit', text: '.question' },
    { yesNo: 'isDependent', text: '.iAmDependent', ...whileConfirmed },
    { yesNo: 'isSingle', text: '.iAmSingle', ...whileConfirmed },
    {
      input: 'numberOfDependents',
      type: 'digits',
      text: '.howMany',
      placeholder: () => 'Please answer',
      ...whileConfirmed,
    },
    {
      input: 'additionalAmount',
      type: 'amount',
      text: '.additionalTax',
      placeholder: 'NC.allowances.label_2',
      entry: formatDollars,
      ...whileConfirmed,
    },
  ],
  // An untouched additional amount is undefined and blocks the step. The toggle is not consulted,
  // so the questions it hides are still required.
  ready: ({ districtOfResidence, numberOfDependents, additionalAmount }) =>
    districtOfResidence !== '' && numberOfDependents !== '' && additionalAmount !== undefined,
  // The two single exemptions are made as strings, sent like that, and turned back into numbers
  // for the sum. A dependent who is not single and has three dependents gets 0 + 1 + 3 = 4.
  data: (answers) => {
    const dependantValue = exemption(answers.isDependent)
    const singleValue = exemption(answers.isSingle)
    return {
      districtNumber: answers.districtNumber,
      dependantValue,
      singleValue,
      numberOfDependents: answers.numberOfDependents,
      stateExemptions: worth(answers.additionalAmount),
      isConfirmedIncomeLimit: answers.isConfirmedIncomeLimit,
      districtOfResidence: answers.districtOfResidence,
      witholdingExemptions: Number(dependantValue) + Number(singleValue) + worth(answers.numberOfDependents),
    }
  },
})

/**
 * Each name is an option value and a flag in the data, and its position picks the text, from
 * '.question_1' to '.question_5'. Reordering the list would put the wrong text beside a ground.
 */
const grounds = ['fullYearResident', 'residentMillitaryOutsideOhio', 'nonresidentMilitaryInOhio', 'spouse', 'exempt']

export const STATE_TAX_FORMS_EXEMPTION_OH = stateStep('OH.exemption', {
  button: 'onboardingCommon:completeForm',
  start: { isConfirmedIncomeLimit: true, ground: '' },
  items: [
    heading('onboardingCommon:pleaseConfirm'),
    { toggle: 'isConfirmedIncomeLimit', text: '.question' },
    {
      choose: 'ground',
      ...whileConfirmed,
      options: grounds.map((value, index) => ({ value, text: `.question_${index + 1}` })),
    },
  ],
  // Reuses the list the options came from, so a new ground needs no change here.
  data: ({ ground, isConfirmedIncomeLimit }) => ({ ...flags(ground, grounds), isConfirmedIncomeLimit }),
  sign: '.signatureAcknowledgement',
})
