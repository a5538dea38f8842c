/*
 * Builds three Maryland steps: filing status, claim of exemption, and dependents with additional
 * withholding. The exemption step has the most logic: one chosen line of the form decides which
 * further fields appear, what must be filled and which field of the data says EXEMPT. All lines
 * share one flat set of answers, so the step clears the fields of a line once the choice moves on.
 * A new line with fields of its own needs entries in `startOver`, `ready` and `data`.
 */
import { worth } from '#/onboarding/kit/amounts.ts'
import { amount } from '#/onboarding/kit/entries.ts'
import { flags } from '#/onboarding/kit/flags.ts'
import { filingStatusStep, stateStep } from '#/onboarding/tax/stateStep.ts'

export const STATE_TAX_FORMS_FILING_STATUS_MD = filingStatusStep('MD.filingStatus', {
  above: ['.text_1'],
  statuses: [
    { value: 'isSingle', text: '.checkbox_1' },
    { value: 'isMarried', text: '.checkbox_2' },
    { value: 'isMarriedAtSingleRate', text: '.checkbox_3' },
  ],
})

/** What belongs to a line of the form is forgotten with it. */
const startOver: Partial<Record<string, object>> = {
  3: { boxA: false, boxB: false, year: '' },
  4: { applied: '', isConfirmed: false },
  8: { residence: '' },
}

/**
 * Runs when either box changes. The year is asked only with both ticked, yet `data` sends it
 * regardless, so an old year would otherwise go out after one box was unticked.
 */
const noYear = () => ({ year: '' })

const exempt = (claims: boolean) => (claims ? 'EXEMPT' : '')

export const STATE_TAX_FORMS_EXEMPTION_MD = stateStep('MD.exemption', {
  button: '.timeLeftText',
  start: { line: '', boxA: false, boxB: false, year: '', applied: '', isConfirmed: false, residence: '' },
  items: [
    {
      choose: 'line',
      look: 'box',
      also: (_, was) => startOver[was.line] ?? {},
      options: [
        {
          value: '3',
          text: '.text_1',
          under: [
            { toggle: 'boxA', look: 'box', text: '.text_2', also: noYear },
            { toggle: 'boxB', look: 'box', text: '.text_3', also: noYear },
            { warning: '.text_4', when: ({ boxA, boxB }) => boxA && boxB },
            {
              input: 'year',
              type: 'digits',
              text: () => 'year effective',
              when: ({ boxA, boxB }) => boxA && boxB,
            },
          ],
        },
        {
          value: '4',
          label: '.text_5',
          under: [
            {
              choose: 'applied',
              look: 'box',
              keeps: true,
              options: [
                { value: 'appliedStateC', text: '.text_6' },
                { value: 'appliedStateV', text: '.text_7' },
                { value: 'appliedStateWV', text: '.text_8' },
              ],
            },
            { toggle: 'isConfirmed', look: 'box', text: '.text_9' },
          ],
        },
        { value: '5', label: '.text_10' },
        { value: '6', label: '.text_11' },
        { value: '7', label: '.text_12' },
        {
          value: '8',
          text: '.text_13',
          inside: [{ input: 'residence', text: () => 'enter the state of residence' }, '.text_14'],
        },
      ],
    },
  ],
  ready: ({ line, boxA, boxB, year, isConfirmed, residence }) => {
    if (line === '3') return boxA && boxB ? year !== '' : boxA || boxB
    if (line === '4') return isConfirmed
    return line === '8' ? residence !== '' : line !== ''
  },
  data: ({ line, boxA, boxB, year, applied, isConfirmed, residence }) => ({
    checkboxValue3: exempt(line === '3'),
    isABoxChecked: boxA,
    isBBoxChecked: boxB,
    yearEffective: year,
    ...flags(applied, ['appliedStateC', 'appliedStateV', 'appliedStateWV']),
    checkboxValue4: exempt(line === '4' && isConfirmed),
    checkboxValue5: exempt(line === '5'),
    checkboxValue6: exempt(line === '6'),
    checkboxValue7: exempt(line === '7'),
    checkboxValue8: exempt(line === '8'),
    stateLegalRecident: residence,
  }),
})

export const STATE_TAX_FORMS_DEPENDENTS_MD = stateStep('MD.dependents', {
  button: '.timeLeftText',
  start: { additionalWitholding: '$0', totalNumberOfExemptions: '$0' },
  items: [
    {
      input: 'totalNumberOfExemptions',
      text: '.text_1',
      // The form shows the count as if it were dollars.
      type: 'amount',
      entry: amount,
      // The text may carry a dollar sign, so its worth is tested and not the text: `$2` passes and
      // `$2.50` is refused.
      error: ({ totalNumberOfExemptions }) =>
        !Number.isInteger(worth(totalNumberOfExemptions)) && 'validation:mustBeNumber',
    },
    { input: 'additionalWitholding', text: '.text_2', type: 'amount', entry: amount },
  ],
  // Both fields start at `$0`, so this holds from the beginning and fails only when one of them
  // has been emptied.
  ready: ({ additionalWitholding, totalNumberOfExemptions }) =>
    additionalWitholding !== '' && totalNumberOfExemptions !== '',
})
