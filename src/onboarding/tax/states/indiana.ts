/*
 * Collects Indiana withholding exemptions in one step and additional withholdings in a second,
 * signed one. The first step takes three counts and four yes/no answers, turns the answers into
 * words for sending, and adds everything up to a total. The second has no `data` or `ready` of its
 * own and just declares its three fields, two of which are formatted as dollars while typing.
 */
import { formatDollars, worth } from '#/onboarding/kit/amounts.ts'
import { heading } from '#/onboarding/kit/blocks.tsx'
import { only } from '#/onboarding/kit/entries.ts'
import { wordFor } from '#/onboarding/kit/flags.ts'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

export const STATE_TAX_FORMS_WITHOLDING_EXEMPTIONS_IN = stateStep('IN.witholdingExemptions', {
  button: 'OR.fillingStatus.timeLeftText',
  start: {
    claimExemption: '',
    marriedClaimExemption: '',
    exemptionDependets: '',
    overAge: false,
    blind: false,
    spouseOverAge: false,
    spouseBlind: false,
  },
  items: [
    { input: 'claimExemption', type: 'digits', text: '.text_1', entry: only(/[01]/) },
    { input: 'marriedClaimExemption', type: 'digits', text: '.text_2', entry: only(/[01]/) },
    { input: 'exemptionDependets', type: 'digits', text: '.text_3' },
    heading('.text_4'),
    { yesNo: 'overAge', text: '.text_5' },
    { yesNo: 'blind', text: '.text_6' },
    { yesNo: 'spouseOverAge', text: '.text_7' },
    { yesNo: 'spouseBlind', text: '.text_8' },
  ],
  // The counts start as empty strings so that a blank can be told from a typed 0: a 0 is an
  // answer, a blank holds the step back. The yes/no questions start as false and need no check.
  ready: ({ claimExemption, marriedClaimExemption, exemptionDependets }) =>
    claimExemption !== '' && marriedClaimExemption !== '' && exemptionDependets !== '',
  // `questions` takes whatever is left after the three counts, and `boxesChecked` counts its
  // truthy values. A field newly added to `start` would land there too and be counted once filled,
  // so it must be named in front of the rest.
  data: ({ claimExemption, marriedClaimExemption, exemptionDependets, ...questions }, context) => {
    const { overAge, blind, spouseOverAge, spouseBlind } = questions
    const boxesChecked = Object.values(questions).filter(Boolean).length
    // The flags are counted before they become words, since a word for no would be truthy as well.
    // With 1, 1, 2 and two boxes ticked, `totalDependets` is 1 + 1 + 2 + 2 = 6.
    return {
      claimExemption,
      marriedClaimExemption,
      exemptionDependets,
      overAge: wordFor(overAge, context),
      blind: wordFor(blind, context),
      spouseOverAge: wordFor(spouseOverAge, context),
      spouseBlind: wordFor(spouseBlind, context),
      boxesChecked,
      totalDependets: worth(claimExemption) + worth(marriedClaimExemption) + worth(exemptionDependets) + boxesChecked,
    }
  },
})

export const STATE_TAX_FORMS_ADDITIONAL_WITHOLDINGS_IN = stateStep('IN.additionalWitholding', {
  ns: ['onboardingPayment_states', 'onboardingCommon', 'onboardingClientForms'],
  button: 'OR.fillingStatus.timeLeftText',
  start: { additionalExemptionDependets: '', additionalWitholdingAmount: '', additionalCountyWithholding: '' },
  items: [
    { input: 'additionalExemptionDependets', type: 'digits', text: '.text_1' },
    { input: 'additionalWitholdingAmount', type: 'amount', text: '.text_2', entry: formatDollars },
    { input: 'additionalCountyWithholding', type: 'amount', text: '.text_3', entry: formatDollars },
  ],
  sign: 'onboardingClientForms:rivUrerezed.nonStandardWorkWeek.dialogTitle',
})
