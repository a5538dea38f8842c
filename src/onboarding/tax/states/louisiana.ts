/*
 * Builds the single Louisiana step, which takes two numbered blocks and an extra amount, and
 * derives a filing status from the first block when sending.
 */
import { formatDollars, stripDollars } from '#/onboarding/kit/amounts.ts'
import { heading, list, rich } from '#/onboarding/kit/blocks.tsx'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

interface Answers {
  blockA?: string
  blockB?: string
  additionalWithholding?: string
}

/** What each number of block A says of the filing status. */
const statuses = ['none', 'single', 'married']

export const STATE_TAX_FORMS_LA = stateStep<Answers>('LA', {
  ns: ['onboardingPayment_states', 'onboardingCommon', 'validation'],
  subtitle: false,
  start: {},
  items: [
    heading('.subtitle1'),
    list('disc', '.inputtext1'),
    {
      input: 'blockA',
      type: 'digits',
      name: '.inputlabel1',
      // The limit follows the length of `statuses`: 0 to 2 pass and 3 is refused. An untouched
      // block gives NaN, for which the comparison is false, so it shows no error.
      error: ({ blockA }) => Number(blockA) >= statuses.length && 'validation:provideFollowingValues',
    },
    heading('.subtitle2'),
    list('disc', '.inputtext2'),
    { input: 'blockB', type: 'digits', name: '.inputlabel2' },
    rich('.inputtext3'),
    {
      input: 'additionalWithholding',
      type: 'amount',
      name: '.inputlabel3',
      entry: formatDollars,
    },
  ],
  // The text `0` is truthy, so block A of 0 gives `none`. An untouched block sends null as the
  // status, an emptied one an empty string. The amount loses its dollar formatting only if there
  // is one.
  data: ({ blockA, blockB, additionalWithholding }) => ({
    blockA,
    blockB: blockB ?? 0,
    additionalWithholding: additionalWithholding && stripDollars(additionalWithholding),
    selectStatus: blockA ? statuses[Number(blockA)] : (blockA ?? null),
  }),
})
