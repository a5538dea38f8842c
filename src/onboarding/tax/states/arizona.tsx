/*
 * Offers seven fixed options, an eighth with an amount of one's own, and a second checkbox instead
 * of them all. The two groups of boxes write the same `option`, so a pick in one replaces a pick
 * in the other. The `also` handlers keep option and isCheckbox2 from standing together. The first
 * checkbox can't be clicked: it is on as soon as an option is picked.
 */
import { formatDollars } from '#/onboarding/kit/amounts.ts'
import { rich, words } from '#/onboarding/kit/blocks.tsx'
import { CheckboxCard } from '#/onboarding/kit/CheckboxCard.tsx'
import { flags } from '#/onboarding/kit/flags.ts'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

/**
 * The order matters, because the index picks the text: OPTION_3 gets '.checkboxLabel1_3'.
 */
const shares = ['OPTION_1', 'OPTION_2', 'OPTION_3', 'OPTION_4', 'OPTION_5', 'OPTION_6', 'OPTION_7']
const ownAmount = 'OPTION_8'

/**
 * The amount belongs to OPTION_8 alone, so each change of choice starts it empty again.
 */
const noAmount = () => ({ extraWithheldAmount: '' })

export const STATE_TAX_FORMS_ARIZONA = stateStep('AZ', {
  subtitle: false,
  button: 'onboardingCommon:readyToESign',
  footer: 'button',
  start: { option: '', isCheckbox2: false, extraWithheldAmount: '' },
  items: [
    rich('.checkboxText'),
    {
      // Follows from the options below it.
      show: ({ option }) => (
        <CheckboxCard checkboxValue={option !== ''} checkboxText={words('.checkboxLabel1')} disabled />
      ),
    },
    {
      choose: 'option',
      look: 'box',
      columns: 3,
      also: () => ({ isCheckbox2: false, ...noAmount() }),
      options: shares.map((value, index) => ({ value, text: `.checkboxLabel1_${1 + index}` })),
    },
    {
      choose: 'option',
      look: 'box',
      also: () => ({ isCheckbox2: false, ...noAmount() }),
      options: [
        {
          value: ownAmount,
          text: '.checkboxLabel1_8',
          under: [{ input: 'extraWithheldAmount', name: '.checkboxLabel1_8', type: 'amount', entry: formatDollars }],
        },
      ],
    },
    {
      toggle: 'isCheckbox2',
      look: 'card',
      text: '.checkboxLabel2',
      also: () => ({ option: '', ...noAmount() }),
    },
  ],
  data: ({ option, isCheckbox2, extraWithheldAmount }) => ({
    ...flags(option, [...shares, ownAmount]),
    isCheckbox1: option !== '',
    isCheckbox2,
    extraWithheldAmount,
  }),
  sign: '.iCertify',
})
