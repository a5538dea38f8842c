/*
 * Declares two separate steps for Virginia: one counts exemptions, the other takes an additional
 * withholding. In the first, small functions work out the counts from the answers, and both the
 * outputs on the page and `data` call them, so what the user sees and what is handed over can't
 * differ.
 */
import { worth } from '#/onboarding/kit/amounts.ts'
import { heading } from '#/onboarding/kit/blocks.tsx'
import { asNumbers } from '#/onboarding/kit/flags.ts'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

/**
 * `Answers` is derived from these values, so a new field needs a start value here. The typed
 * numbers are strings, the yes/no answers booleans.
 */
const start = {
  claimYourself: '0',
  spouseCertificate: '0',
  numberOfDependants: '0',
  overAge: false,
  spouseOverAge: false,
  legallyBlind: false,
  spouseLegallyBlind: false,
}

type Answers = typeof start

/**
 * Decides on the warnings only; `ready` below sets the same upper limit of 1 for itself, so change
 * both together.
 */
const isNoneOrOne = (typed: string) => worth(typed) === 0 || worth(typed) === 1

/**
 * '1', '0' and '2' make 3.
 */
const personal = ({ claimYourself, spouseCertificate, numberOfDependants }: Answers) =>
  worth(claimYourself) + worth(spouseCertificate) + worth(numberOfDependants)

/**
 * Each yes counts one, so the result runs from 0 to 4. With `overAge` and `legallyBlind` it is 2,
 * which on top of 3 personal exemptions gives a total of 5.
 */
const forAgeAndBlindness = ({ overAge, spouseOverAge, legallyBlind, spouseLegallyBlind }: Answers) =>
  [overAge, spouseOverAge, legallyBlind, spouseLegallyBlind].filter(Boolean).length

const total = (answers: Answers) => personal(answers) + forAgeAndBlindness(answers)

export const STATE_TAX_FORMS_EXEMPTION_VA = stateStep<Answers>('VA.exemption', {
  button: 'WV.specificInputs.buttonText',
  start,
  items: [
    { input: 'claimYourself', type: 'digits', text: '.text_1' },
    { warning: '.error', when: ({ claimYourself }) => !isNoneOrOne(claimYourself) },
    { input: 'spouseCertificate', type: 'digits', text: '.text_2' },
    { warning: '.error', when: ({ spouseCertificate }) => !isNoneOrOne(spouseCertificate) },
    { input: 'numberOfDependants', type: 'digits', text: '.text_3' },
    { output: personal, text: '.text_4' },
    heading('.text_5'),
    { yesNo: 'overAge', text: '.text_6' },
    { yesNo: 'spouseOverAge', text: '.text_7' },
    heading('.text_8'),
    { yesNo: 'legallyBlind', text: '.text_9' },
    { yesNo: 'spouseLegallyBlind', text: '.text_10' },
    { output: forAgeAndBlindness, text: '.text_11' },
    { output: total, text: '.text_12' },
  ],
  ready: ({ claimYourself, spouseCertificate }) => worth(claimYourself) <= 1 && worth(spouseCertificate) <= 1,
  data: (answers) => {
    // Taking the four yes/no answers out leaves the three typed numbers in `claims`, still as
    // strings. The four go through `asNumbers` instead of being handed over as booleans.
    const { overAge, spouseOverAge, legallyBlind, spouseLegallyBlind, ...claims } = answers
    return {
      ...claims,
      ...asNumbers({ overAge, spouseOverAge, legallyBlind, spouseLegallyBlind }),
      countExemptionForBlindessAndAge: forAgeAndBlindness(answers),
      countPersonalExemption: personal(answers),
      countTotalExemptions: total(answers),
    }
  },
})

/**
 * The two toggles exclude each other: touching one sets the other to false. Both may stay off, as
 * at the start.
 */
export const STATE_TAX_FORMS_ADDITIONAL_WITHHOLDING_VA = stateStep('VA.additionalWitholding', {
  button: 'RI.allowances.buttonText',
  start: { subjectToVirginia: false, notSubjectToVirginia: false, additionalWitholding: '' },
  items: [
    { input: 'additionalWitholding', type: 'amount', text: '.text_1' },
    { toggle: 'subjectToVirginia', text: '.text_2', also: () => ({ notSubjectToVirginia: false }) },
    { toggle: 'notSubjectToVirginia', text: '.text_3', also: () => ({ subjectToVirginia: false }) },
  ],
  sign: 'onboardingCommon:signElectronicallyText',
})
