/*
 * Builds three New York steps: questions on residence and itemizing, numbers of allowances, and
 * additional amounts. The answer on city residence reaches the second step through userData as
 * isResidentOfNYC and decides whether the city's allowances are asked for and sent. Counts and
 * amounts are typed as strings and turned into numbers by worth when the data is made.
 */
import { worth } from '#/onboarding/kit/amounts.ts'
import { link } from '#/onboarding/kit/blocks.tsx'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

/**
 * A missing field means the question is still open, while false means it was answered with no.
 * That is why the step starts from an empty object.
 */
interface Residence {
  isInCity?: boolean
  isInYonkers?: boolean
  isItemizing?: boolean
}

export const STATE_TAX_FORMS_QUESTIONS_NY = stateStep<Residence>('NY.questions', {
  title: '.start.header',
  subtitle: '.start.headerSubtitle',
  button: 'onboardingCommon:continue',
  start: {},
  items: [
    { yesNo: 'isInCity', text: '.question1' },
    { yesNo: 'isInYonkers', text: '.question2' },
    { yesNo: 'isItemizing', text: '.question3' },
  ],
  // Searches for undefined and not for falsy values, because an answer of no is false and must
  // count as given.
  ready: ({ isInCity, isInYonkers, isItemizing }) => ![isInCity, isInYonkers, isItemizing].includes(undefined),
  // Sends each answer along with its opposite, one for either box of a pair. This relies on ready,
  // since an open question would otherwise turn into true for the opposite.
  data: ({ isInCity, isInYonkers, isItemizing }) => ({
    isResidentOfNYC: isInCity,
    isNotResidentOfNYC: !isInCity,
    isResidentOfYonkers: isInYonkers,
    isNotResidentOfYonkers: !isInYonkers,
    isPlanToItemizeDeductions: isItemizing,
    isNotPlanToItemizeDeductions: !isItemizing,
  }),
})

const ns = ['onboardingPayment_states', 'validation', 'onboardingCommon']

/**
 * Gives the key of a message to look up, or false when the field is filled.
 */
const missing = (number: string) => number === '' && 'validation:mixed:required'

/**
 * Gives a function that returns the finished text where missing gives a key. The outer call must
 * therefore return the inner function and not its result.
 */
const lacksAllowances = (number: string) => number === '' && (() => 'This field is required')

export const STATE_TAX_FORMS_DEPENDENTS_NY = stateStep('NY.dependents', {
  ns,
  title: () => 'New York Form IT-2104',
  subtitle: '.headerSubtitle',
  button: () => 'Continue',
  start: { forStateAndYonkers: '', forCity: '' },
  items: [
    {
      input: 'forStateAndYonkers',
      type: 'digits',
      text: '.input1',
      placeholder: () => 'Allowances',
      error: ({ forStateAndYonkers }) => lacksAllowances(forStateAndYonkers),
    },
    {
      input: 'forCity',
      type: 'digits',
      text: '.input2',
      placeholder: () => 'Allowances',
      error: ({ forCity }) => lacksAllowances(forCity),
      // Compared strictly with true, so a missing answer hides the field just as a no does.
      when: (_, { userData }) => userData.isResidentOfNYC === true,
    },
  ],
  buildsOn: ['isResidentOfNYC'],
  // Repeats the condition under which the city field shows. Someone outside the city sends null,
  // which stays distinct from a resident who claims 0, and a number typed earlier is left out.
  data: ({ forStateAndYonkers, forCity }, { userData }) => ({
    stateExemptions: worth(forStateAndYonkers),
    numberOfAllowancesForNYC: userData.isResidentOfNYC === true ? worth(forCity) : null,
  }),
})

export const STATE_TAX_FORMS_ADJUSTMENTS_NY = stateStep('NY.adjustments', {
  ns,
  title: () => 'New York form IT-2104',
  subtitle: '.description',
  start: { nysAmount: '', nycAmount: '', yonkersAmount: '' },
  items: [
    '.subtitle',
    { input: 'nysAmount', type: 'amount', text: '.input1', error: ({ nysAmount }) => missing(nysAmount) },
    { input: 'nycAmount', type: 'amount', text: '.input2', error: ({ nycAmount }) => missing(nycAmount) },
    { input: 'yonkersAmount', type: 'amount', text: '.input3', error: ({ yonkersAmount }) => missing(yonkersAmount) },
    { help: '.needHelpCalculating', links: [link('.documentName', { address: '.link', icon: 'form' })] },
  ],
  data: ({ nysAmount, nycAmount, yonkersAmount }) => ({
    stateAdditionalWithholdingsAmount: worth(nysAmount),
    newYorkCityAmount: worth(nycAmount),
    yonkersAmount: worth(yonkersAmount),
  }),
})
