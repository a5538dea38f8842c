/*
 * Asks for the California allowances and sends the answers under their own names, together with
 * the filing status from userData. Nothing is worked out from the amounts on the way.
 */
import { formatDollars } from '#/onboarding/kit/amounts.ts'
import { heading, link } from '#/onboarding/kit/blocks.tsx'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

/**
 * The keys of `start` are also the names of the fields sent, since data spreads the answers as
 * they are; renaming one changes what goes out. claimExemption and meetConditions exclude each
 * other through `also`, which sets the other one to false. Both may stay off.
 */
export const STATE_TAX_FORMS_ALOWANCES_CA = stateStep('CA', {
  button: 'WV.specificInputs.buttonText',
  start: {
    regularWithholding: '',
    estimatedDeductions: '',
    claimingAllowances: '',
    additionalAmount: '',
    claimExemption: false,
    meetConditions: false,
  },
  items: [
    heading('.text_1'),
    { input: 'regularWithholding', type: 'digits', text: '.text_2' },
    { input: 'estimatedDeductions', type: 'digits', text: '.text_3' },
    { input: 'claimingAllowances', type: 'digits', text: '.text_4' },
    { input: 'additionalAmount', type: 'amount', text: '.text_5', entry: formatDollars },
    heading('.text_6'),
    { toggle: 'claimExemption', text: '.text_7', also: () => ({ meetConditions: false }) },
    { toggle: 'meetConditions', text: '.text_8', also: () => ({ claimExemption: false }) },
    { help: '.needHelp', links: [link('.linkTitle', { address: '.link', scheme: '', icon: 'form' })] },
  ],
  buildsOn: ['single', 'headOfHousehold', 'marriedFillingJointly'],
  // The filing status of the federal form stands on this one too.
  data: (answers, { userData: { single, headOfHousehold, marriedFillingJointly } }) => ({
    ...answers,
    single,
    headOfHousehold,
    marriedFillingJointly,
  }),
})
