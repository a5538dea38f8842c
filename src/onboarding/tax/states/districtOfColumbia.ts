/*
 * Covers three steps of the DC certificate: allowances, additional allowances and exemption. The
 * first sends numberOfTotalAllowances, by which the second divides its own result, so the
 * allowances have to be known before it. The exemption step stands apart and opens its questions
 * one after another as the answers call for them.
 */
import { inCents, roundHalfUp, worth } from '#/onboarding/kit/amounts.ts'
import { inCapitals, upTo } from '#/onboarding/kit/entries.ts'
import { asNumbers } from '#/onboarding/kit/flags.ts'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

/**
 * Apart from numberOfDependents the values are booleans. data relies on that when it hands the
 * rest to asNumbers, so another text or number added here must be taken out there too.
 */
const noAllowances = {
  yourself: false,
  headOfHousehold: false,
  overAge: false,
  blind: false,
  numberOfDependents: '0',
  filingJointly: false,
  partnerOverAge: false,
  partnerBlind: false,
}

/** What is claimed for the partner stands on the form, but doesn't count. */
const totalAllowances = (answers: typeof noAllowances) => {
  const { yourself, headOfHousehold, overAge, blind, numberOfDependents } = answers
  // With '2' dependents and both yourself and blind turned on, the total is 4.
  return worth(numberOfDependents) + [yourself, headOfHousehold, overAge, blind].filter(Boolean).length
}

export const STATE_TAX_FORMS_ALOWANCES_DC = stateStep('DC.Allowance', {
  button: 'IL.Step1Allowances.buttonText',
  start: noAllowances,
  items: [
    { toggle: 'yourself', text: '.text_1' },
    { toggle: 'headOfHousehold', text: '.text_2' },
    { toggle: 'overAge', text: '.text_3' },
    { toggle: 'blind', text: 'IL.deductions.text_5' },
    { input: 'numberOfDependents', type: 'digits', text: '.text_4' },
    { toggle: 'filingJointly', text: '.text_5' },
    { toggle: 'partnerOverAge', text: '.text_6' },
    { toggle: 'partnerBlind', text: '.text_7' },
    { output: totalAllowances, text: '.text_8' },
  ],
  // The total is worked out again by the function that shows it on the page, so what is sent
  // agrees with what was seen. The partner's three switches go out as well, though they aren't in
  // the total.
  data: (answers) => {
    const { numberOfDependents, ...switches } = answers
    return {
      numberOfTotalAllowances: String(totalAllowances(answers)),
      numberOfBasicPersonalAllowance: '0',
      countPersonalAllowances: '0',
      numberOfDependents,
      ...asNumbers(switches),
    }
  },
})

export const STATE_TAX_FORMS_ADITIONAL_ALOWANCES_DC = stateStep('DC.aditionalAllowance', {
  button: '.continue',
  start: { filingSeparatly: '0', deduction: '0' },
  items: [
    { input: 'deduction', type: 'amount', text: '.text_1' },
    { input: 'filingSeparatly', type: 'amount', text: '.text_2' },
  ],
  buildsOn: ['numberOfTotalAllowances'],
  data: ({ filingSeparatly, deduction }, { userData }) => {
    const subtractedValue = inCents(worth(filingSeparatly) - worth(deduction))
    // With '5000' for filingSeparatly, '3000' for deduction and 4 allowances, 2000 / 4 gives 500.
    // With 0 allowances the division gives Infinity or NaN, which is why the result is tested for
    // being finite below.
    const divide = roundHalfUp(subtractedValue / worth(userData.numberOfTotalAllowances))
    return {
      filingSeparatly,
      deduction,
      subtractedValue,
      multiply: inCents(1675 * subtractedValue),
      // Whoever claims no allowances has nothing to share it among.
      divide: Number.isFinite(divide) ? divide : null,
    }
  },
})

interface Exemption {
  isClaiming: boolean
  /**
   * Undefined until answered, which is something other than a no.
   */
  isDomiciled?: boolean
  nameOfDomicile: string
  isStudent?: boolean
}

export const STATE_TAX_FORMS_EXEMPTION_DC = stateStep<Exemption>('DC.exemption', {
  button: '.continue',
  start: { isClaiming: false, nameOfDomicile: '' },
  // The items are a function of the answers because the conditions below read isClaiming and
  // isDomiciled from here.
  items: ({ isClaiming, isDomiciled }) => [
    { toggle: 'isClaiming', text: '.text_1' },
    {
      yesNo: 'isDomiciled',
      text: '.text_2',
      when: () => isClaiming,
      // A new answer empties the name, so that one typed after a yes doesn't remain after a no.
      also: () => ({ nameOfDomicile: '' }),
    },
    {
      input: 'nameOfDomicile',
      text: '.text_3',
      entry: inCapitals(upTo(2)),
      when: () => isClaiming && isDomiciled === true,
      isSentHidden: true,
    },
    { yesNo: 'isStudent', text: '.text_4', when: () => isClaiming },
  ],
  // Each question fills a pair of fields. Comparing with true and false leaves both of them false
  // while the question is unanswered.
  data: ({ isClaiming, isDomiciled, nameOfDomicile, isStudent }) => ({
    isIClaimExemptions: isClaiming,
    nameOfDomicile,
    fullTimeStudentYes: isStudent === true,
    fullTimeStudentNo: isStudent === false,
    domicileStateYes: isDomiciled === true,
    domicileStateNo: isDomiciled === false,
  }),
})
