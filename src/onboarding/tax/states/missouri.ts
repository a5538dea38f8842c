/*
 * Builds the two Missouri steps. The filing status comes from filingStatusStep, which needs just
 * the list of statuses. The second step asks for an additional and a reduced amount and offers an
 * exemption, whose reasons appear once its toggle is on.
 */
import { strictAmount } from '#/onboarding/kit/entries.ts'
import { flags } from '#/onboarding/kit/flags.ts'
import { filingStatusStep, stateStep } from '#/onboarding/tax/stateStep.ts'

export const STATE_TAX_FORMS_FILLING_STATUS_MO = filingStatusStep('MO.fillingStatus', {
  statuses: [
    { value: 'isOption1', text: '.option1' },
    { value: 'isMarried', text: '.married' },
    { value: 'isHeadOfHousehold', text: '.headOfHousehold' },
  ],
})

export const STATE_TAX_FORMS_STEP_2_MO = stateStep('MO.step2', {
  button: 'MO.fillingStatus.timeLeftText',
  start: { additionalWitholding: '', reducedWitholding: '', isExempt: false, reason: '' },
  items: [
    { input: 'additionalWitholding', type: 'amount', text: '.input1Text', entry: strictAmount },
    { input: 'reducedWitholding', type: 'amount', text: '.input2Text', entry: strictAmount },
    { toggle: 'isExempt', text: '.confirmButtonText' },
    {
      choose: 'reason',
      // The reasons follow the toggle, but switching it off does not clear a reason already
      // chosen.
      when: ({ isExempt }) => isExempt,
      isSentHidden: true,
      options: [
        { value: 'option1', text: '.checkboxText1' },
        { value: 'option2', text: '.checkboxText2' },
        { value: 'option3', text: '.checkboxText3' },
      ],
    },
  ],
  // Both amounts must be filled in, so leaving one empty blocks the step. The exemption and its
  // reason are not required.
  ready: ({ additionalWitholding, reducedWitholding }) => additionalWitholding !== '' && reducedWitholding !== '',
  // The word for the form needs the toggle and a reason together: a toggle switched on with no
  // reason picked still sends an empty string.
  data: ({ additionalWitholding, reducedWitholding, isExempt, reason }) => ({
    additionalWitholding,
    reducedWitholding,
    ...flags(reason, ['option1', 'option2', 'option3']),
    exempt: isExempt && reason ? 'EXEMPT' : '',
  }),
})
