/*
 * Builds three Minnesota steps: filing status, allowances or exemption, and other adjustments. The
 * second step holds two toggles that switch each other off, and its items and data follow
 * whichever is on. When allowances are claimed, their sum is sent as countAllowancesMN. The third
 * step reads that key from userData to prefill its own number, so it has to come after the second
 * to find a value there.
 */
import { formatDollars, worth } from '#/onboarding/kit/amounts.ts'
import { heading } from '#/onboarding/kit/blocks.tsx'
import { oneWord, onlyOrNothing, upTo } from '#/onboarding/kit/entries.ts'
import { flags } from '#/onboarding/kit/flags.ts'
import type { Item } from '#/onboarding/kit/row.ts'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

export const STATE_TAX_FORMS_FILING_STATUS_MN = stateStep('MN.fillingStatus', {
  button: 'onboardingCommon:completeForm',
  start: { showsChoices: true, status: '' },
  items: [
    heading('onboardingCommon:pleaseConfirm'),
    { toggle: 'showsChoices', text: '.incomeContent' },
    {
      choose: 'status',
      // Hiding the choices leaves status as it is, since the toggle changes showsChoices and
      // nothing else here.
      when: ({ showsChoices }) => showsChoices,
      isSentHidden: true,
      options: [
        { value: 'single', text: '.checkbox_1' },
        { value: 'married', text: '.checkbox_2' },
        { value: 'marriedSingleRate', text: '.checkbox_3' },
      ],
    },
  ],
  // Looks at status alone, so a status is needed whether or not the choices are showing.
  ready: ({ status }) => status !== '',
  data: ({ status }) => flags(status, ['single', 'married', 'marriedSingleRate']),
})

/**
 * Gives the certificate its empty counts and the Allowances type its fields. A count added here
 * also has to be added to total and to the list of inputs.
 */
const noAllowances = {
  dependantClaim: '',
  singleOneJob: '',
  marriedWorking: '',
  numberOfDependant: '',
  headOfHouseholdMN: '',
}

type Allowances = typeof noAllowances

/**
 * The fields are named one by one, so the other answers of the certificate can be passed in
 * without being counted. Counts of '1', '1', '0', '2' and '1' give 5. The reduce needs no starting
 * value because the list is never empty. Since map also passes the index, a second parameter added
 * to worth would receive it here.
 */
const total = ({ dependantClaim, singleOneJob, marriedWorking, numberOfDependant, headOfHouseholdMN }: Allowances) =>
  [dependantClaim, singleOneJob, marriedWorking, numberOfDependant, headOfHouseholdMN]
    .map(worth)
    .reduce((sum, count) => sum + count)

interface Certificate extends Allowances {
  /** At most one of these two flags is set. */
  hasAllowances: boolean
  isExempt: boolean
  reason: string
  /**
   * Sent only with the reason 'militaryServiceMember', under which it is asked.
   */
  stateOfDomicile: string
}

const one = onlyOrNothing(/1/, 1)
const twoDigits = onlyOrNothing(/\d{1,2}/, 2)

const allowances: Item<Certificate>[] = [
  { input: 'dependantClaim', type: 'digits', text: '.text_2', entry: one },
  { input: 'singleOneJob', type: 'digits', text: '.text_3', entry: one },
  { input: 'marriedWorking', type: 'digits', text: '.text_4', entry: onlyOrNothing(/[01]/, 1) },
  { input: 'numberOfDependant', type: 'digits', text: '.text_5', entry: twoDigits },
  { input: 'headOfHouseholdMN', type: 'digits', text: '.text_6', entry: one },
  { output: total, text: '.text_7' },
]

const reasons: Item<Certificate> = {
  choose: 'reason',
  options: [
    { value: 'claimExempt', text: '.text_9' },
    { value: 'notClaimExempt', text: '.text_10' },
    {
      value: 'militaryServiceMember',
      text: '.text_11',
      under: [{ input: 'stateOfDomicile', text: '.text_12', entry: oneWord(upTo(2)) }],
    },
    { value: 'americanIndian', text: '.text_13' },
    { value: 'memberOfMinnesotaGuard', text: '.text_14' },
    { value: 'militaryPension', text: '.text_15' },
  ],
}

export const STATE_TAX_FORMS_ALLOWANCES_AND_EXEMPTION_MN = stateStep<Certificate>('MN.allowancesAndExemption', {
  start: { hasAllowances: false, isExempt: false, ...noAllowances, reason: '', stateOfDomicile: '' },
  // A function instead of a fixed list, because the rows depend on the answers: the allowance
  // inputs appear under the first toggle and the reasons under the second. Each toggle clears the
  // other flag through also, which keeps both groups from showing at once.
  items: ({ hasAllowances, isExempt }) => [
    { toggle: 'hasAllowances', text: '.text_1', also: () => ({ isExempt: false }) },
    ...(hasAllowances ? allowances : []),
    { toggle: 'isExempt', text: '.text_8', also: () => ({ hasAllowances: false }) },
    ...(isExempt ? [reasons] : []),
  ],
  // The rest pattern leaves exactly the five counts, so any field added to the certificate must be
  // named here or it will be sent as a count. With neither toggle on, the second branch runs and
  // minnesotaExemption is false. A domicile typed before switching to another reason is replaced
  // by an empty string.
  data: ({ hasAllowances, isExempt, reason, stateOfDomicile, ...counts }) =>
    hasAllowances
      ? { minnesotaAllowances: true, ...counts, countAllowancesMN: total(counts) }
      : {
          minnesotaExemption: isExempt,
          ...flags(reason, [
            'claimExempt',
            'notClaimExempt',
            'militaryServiceMember',
            'americanIndian',
            'memberOfMinnesotaGuard',
            'militaryPension',
          ]),
          stateOfDomicile: reason === 'militaryServiceMember' ? stateOfDomicile : '',
        },
})

interface OtherAdjustments {
  /** A number as long as it stems from the allowances. */
  minnesotaAllowancesNumber: string | number
  additionalWitholding: string
}

export const STATE_TAX_FORMS_OTHER_ADJUSTMENTS_MN = stateStep<OtherAdjustments>('MN.otherAdjustment', {
  // The nullish operator keeps a total of 0 as 0, where a plain "or" would turn it into an empty
  // field. Only null or undefined starts the input empty.
  start: ({ userData }) => ({
    minnesotaAllowancesNumber: (userData.countAllowancesMN as number | null | undefined) ?? '',
    additionalWitholding: '',
  }),
  items: [
    { input: 'minnesotaAllowancesNumber', type: 'digits', text: '.text_1', entry: twoDigits },
    { input: 'additionalWitholding', type: 'amount', text: '.text_2', entry: formatDollars },
  ],
  buildsOn: ['countAllowancesMN'],
  sign: '.dialogTitle',
})
