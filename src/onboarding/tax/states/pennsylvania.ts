/*
 * Builds the single Pennsylvania step: two confirmations, one neighbouring state of residence, and
 * a military residency with its own field for the state. The list of neighbours drives both the
 * options and the numbered boxes in the data, so its order must stay as it is.
 */
import { heading } from '#/onboarding/kit/blocks.tsx'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

/** In the order of the certificate's boxes. */
const neighbours = ['indiana', 'maryland', 'newJersey', 'ohio', 'virginia', 'westVirginia']

export const STATE_TAX_FORMS_START_PA = stateStep('PA.stateTaxStartPA', {
  start: {
    isConfirmedLastYearQualified: false,
    isConfirmedThisYearQualified: false,
    onlyOneCheckboxAtTheTime: '',
    isConfirmedMilitaryResidency: false,
    militaryResidencyState: '',
  },
  items: [
    heading('.text_1'),
    { toggle: 'isConfirmedLastYearQualified', text: '.text_2' },
    { toggle: 'isConfirmedThisYearQualified', text: '.text_3' },
    {
      choose: 'onlyOneCheckboxAtTheTime',
      text: '.text_4',
      options: neighbours.map((value, index) => ({ value, text: `.text_${5 + index}` })),
    },
    { toggle: 'isConfirmedMilitaryResidency', text: '.text_12' },
    {
      input: 'militaryResidencyState',
      name: '.text_13',
      placeholder: '.text_13',
      // Switching the toggle off hides the field without clearing what was typed.
      when: ({ isConfirmedMilitaryResidency }) => isConfirmedMilitaryResidency,
      isSentHidden: true,
    },
  ],
  // Adds one boolean for each neighbour to the answers themselves. Choosing 'ohio', the fourth,
  // sets pdfCheckBoxPA4 to true, the other five to false and declareResident to true. With nothing
  // chosen all of these are false.
  data: (answers) => ({
    ...answers,
    declareResident: answers.onlyOneCheckboxAtTheTime !== '',
    ...Object.fromEntries(
      neighbours.map((state, index) => [`pdfCheckBoxPA${1 + index}`, state === answers.onlyOneCheckboxAtTheTime]),
    ),
  }),
})
