/*
 * Finds the Connecticut withholding code in two pages of one step, and asks for further amounts in
 * a second step. The first page settles the status and turns isStatusChosen on, which brings up
 * the options of that status. The option picked there leads to the code through `codes`; going
 * back clears it.
 */
import Button from '@mui/material/Button'
import { stripDollars } from '#/onboarding/kit/amounts.ts'
import { amount } from '#/onboarding/kit/entries.ts'
import type { Item } from '#/onboarding/kit/row.ts'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

/** For each status the options that it offers, by their number, with the code that each leads to. */
const codes = {
  marriedFilingJointly: { 5: 'E', 6: 'A', 7: 'C', 8: 'D', 9: 'D', 10: 'D' },
  qualifyingWidow: { 19: 'E', 20: 'C', 21: 'D', 22: 'D' },
  marriedFilingSeparately: { 11: 'E', 12: 'A', 13: 'D', 14: 'D' },
  single: { 15: 'E', 16: 'F', 17: 'D', 18: 'D' },
  headOfHousehold: { 1: 'E', 2: 'B', 3: 'D', 4: 'D' },
}

/**
 * The status has to be picked already: '' has no entry in `codes`, and the cast hides that the
 * result would be undefined.
 */
const codesOf = (status: string): Partial<Record<string, string>> => codes[status as keyof typeof codes]

interface FilingStatus {
  status: string
  /** The status is settled, and its options are on show. */
  isStatusChosen: boolean
  /**
   * The number of the option as text, such as '16', or '' until one is picked.
   */
  option: string
}

const statusPage: Item<FilingStatus>[] = [
  '.text_2',
  {
    choose: 'status',
    keeps: true,
    // Picking a status turns the page at once. The labels go by position in `codes`, so
    // marriedFilingJointly has '.status_1' and headOfHousehold '.status_5', and a new order there
    // would mix them up.
    also: () => ({ isStatusChosen: true }),
    options: Object.keys(codes).map((value, index) => ({ value, label: `.status_${index + 1}` })),
  },
]

const optionsPage = (status: string): Item<FilingStatus>[] => [
  '.text_1',
  {
    choose: 'option',
    keeps: true,
    options: Object.keys(codesOf(status)).map((value) => ({ value, text: `.option_${value}` })),
  },
  {
    // The option has to go as well: option 5 kept from marriedFilingJointly would find no code
    // under single. The status itself stays picked.
    show: (_, put) => (
      <Button variant="contained" size="large" onClick={() => put({ isStatusChosen: false, option: '' })}>
        Go back
      </Button>
    ),
  },
]

export const STATE_TAX_FORMS_FILING_STATUS_CT = stateStep<FilingStatus>('CT.filingStatus', {
  button: '.timeLeftText',
  start: { status: '', isStatusChosen: false, option: '' },
  opensAnew: 'isStatusChosen',
  items: ({ status, isStatusChosen }) => (isStatusChosen ? optionsPage(status) : statusPage),
  ready: ({ option }) => option !== '',
  // For example, single with option '16' sends 'F'.
  data: ({ status, option }) => ({ witholdingCode: codesOf(status)[option] }),
})

export const STATE_TAX_FORMS_OTHER_ADJUSTMENTS_CT = stateStep('CT.otherAdjustments', {
  button: '.timeLeftText',
  start: { additionalWithholding: '$0', reducedWithholding: '$0', isClaimingMSRA: false, legalRecidence: '' },
  items: [
    { input: 'additionalWithholding', type: 'amount', text: '.text_1', entry: amount },
    { input: 'reducedWithholding', type: 'amount', text: '.text_2', entry: amount },
    { toggle: 'isClaimingMSRA', look: 'box', text: '.text_3' },
    { input: 'legalRecidence', name: '.text_3' },
  ],
  // Just the two amounts lose their dollar format; the toggle and the residence go out unchanged.
  data: ({ additionalWithholding, reducedWithholding, ...others }) => ({
    additionalWithholding: stripDollars(additionalWithholding),
    reducedWithholding: stripDollars(reducedWithholding),
    ...others,
  }),
})
