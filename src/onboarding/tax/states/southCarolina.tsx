/*
 * Declares a form step of two pages about exemption from South Carolina's tax. The first page
 * takes the claim and one of three reasons, the second a number of allowances and an additional
 * amount. `selected` steers the way through: `turns` and the first page's button both go by it.
 * The `also` functions empty answers that hang on one just changed, and `data` makes one flat
 * record from both pages.
 */
import { formatDollars } from '#/onboarding/kit/amounts.ts'
import { heading, link } from '#/onboarding/kit/blocks.tsx'
import { flags } from '#/onboarding/kit/flags.ts'
import { step } from '#/onboarding/kit/step.tsx'

/**
 * Asked at each call instead of once on loading, so an app left open over New Year doesn't keep
 * naming the old year.
 */
const currentYear = () => new Date().getFullYear()

/**
 * A state typed under 'stateOfResidence' must not go along with another reason, so a new choice
 * empties it.
 */
const noDomicile = () => ({ stateOfDomicile: '' })

export const STATE_TAX_FORMS_EXEMPTION_SC = step({
  ns: ['onboardingPayment', 'onboardingCommon', 'onboardingPayment_states'],
  keys: 'onboardingPayment_states:SC',
  start: { claimExemption: true, selected: '', stateOfDomicile: '', numberOfAllowances: '', additionalAmount: '' },
  sign: 'onboardingCommon:signElectronicallyText',
  pages: [
    {
      title: 'SC.exemption.title',
      subtitle: 'SC.exemption.subtitle',
      // Has to agree with `turns` below: 'notExempt' leads on to the allowances, while the other
      // choices, and none at all, end the form here.
      button: ({ selected }, { t }) =>
        t(selected === 'notExempt' ? 'onboardingCommon:continue' : 'onboardingCommon:completeForm'),
      items: [
        heading('onboardingCommon:pleaseConfirm'),
        {
          toggle: 'claimExemption',
          text: (_, { t }) => t('onboardingPayment_states:SC.exemption.question', { currentYear: currentYear() }),
          // The choice is hidden without the claim. Left filled, a former 'notExempt' would still
          // lead to the second page.
          also: () => ({ selected: '', stateOfDomicile: '' }),
        },
        {
          choose: 'selected',
          when: ({ claimExemption }) => claimExemption,
          also: noDomicile,
          options: [
            {
              value: 'refund',
              // In 2031 this names 2031 and 2030.
              text: (_, { t }) =>
                t('onboardingPayment_states:SC.exemption.option_1', {
                  currentYear: currentYear(),
                  previousYear: currentYear() - 1,
                }),
            },
            {
              value: 'stateOfResidence',
              text: '.exemption.option_2',
              under: [{ input: 'stateOfDomicile', placeholder: '.exemption.input_1_placeholder' }],
            },
            { value: 'notExempt', text: '.exemption.option_3' },
          ],
        },
      ],
    },
    {
      title: 'SC.allowances.title',
      subtitle: 'SC.allowances.subtitle',
      button: 'onboardingCommon:completeForm',
      items: [
        {
          input: 'numberOfAllowances',
          type: 'digits',
          text: '.allowances.input_1',
          placeholder: '.allowances.input_1_placeholder',
        },
        {
          input: 'additionalAmount',
          text: '.allowances.input_2',
          placeholder: '.allowances.input_2_placeholder',
          type: 'amount',
          entry: formatDollars,
        },
        {
          help: '.allowances.help.title',
          links: [
            link('.allowances.help.documentName', {
              address: '.allowances.help.documentLink',
              scheme: '',
              icon: 'form',
            }),
          ],
        },
      ],
    },
  ],
  turns: ({ selected }) => selected === 'notExempt',
  // The names given to `flags` have to match the values of the options above. Allowances and
  // amount are part of the record on either way, as empty strings if nobody has filled them in.
  data: ({ claimExemption, selected, stateOfDomicile, numberOfAllowances, additionalAmount }) => ({
    claimExemption,
    ...flags(selected, ['refund', 'stateOfResidence', 'notExempt']),
    stateOfDomicile,
    numberOfAllowances,
    additionalAmount,
  }),
})
