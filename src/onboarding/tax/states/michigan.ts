/*
 * Builds the single Michigan step: a number of dependents, an extra amount and a reason for
 * exemption. Two of the reasons open a text field of their own beneath them. The reason is kept as
 * one string while the step is filled in and is spread into named flags when the data is made.
 */
import { formatDollars } from '#/onboarding/kit/amounts.ts'
import { flags } from '#/onboarding/kit/flags.ts'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

export const STATE_TAX_FORMS_MI = stateStep('MI', {
  subtitle: false,
  button: '.continue',
  start: { numberOfDependents: '', additionalAmount: '', reason: '', wagesExample: '', locationRenaissanceZone: '' },
  items: [
    { input: 'numberOfDependents', type: 'digits', text: '.text_1' },
    { input: 'additionalAmount', type: 'amount', text: '.text_2', entry: formatDollars },
    {
      choose: 'reason',
      text: '.text_3',
      // Picking a reason empties both texts, so an example of wages typed under 'wagesExempt' does
      // not travel along after a switch to 'renaissanceZone'.
      also: () => ({ wagesExample: '', locationRenaissanceZone: '' }),
      options: [
        { value: 'expectLiabilityTax', text: '.text_4' },
        { value: 'wagesExempt', text: '.text_5', under: [{ input: 'wagesExample', text: '.text_6' }] },
        { value: 'renaissanceZone', text: '.text_7', under: [{ input: 'locationRenaissanceZone', text: '.text_8' }] },
      ],
    },
  ],
  // The reason is taken out so that it goes along as flags and not also as a raw string.
  data: ({ reason, ...answers }) => ({
    ...answers,
    ...flags(reason, ['expectLiabilityTax', 'renaissanceZone', 'wagesExempt']),
  }),
})
