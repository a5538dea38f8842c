/*
 * Asks for the tax filing status, once for the federal form and once for the state's. Both steps
 * share the texts, the ready check and the list of statuses, which the state's form may extend or
 * shorten. The state step can start with the federal answer, read back from the flags in the
 * user's data.
 */
import { heading } from '#/onboarding/kit/blocks.tsx'
import type { UserData } from '#/onboarding/kit/onboardingProps.ts'
import type { Context } from '#/onboarding/kit/row.ts'
import { step } from '#/onboarding/kit/step.tsx'
import {
  claimsOf,
  type FilingStatus,
  ifSameAsFederal,
  stateFormOf,
  stateFormTitle,
} from '#/onboarding/tax/stateForms.ts'

interface Answers {
  status: FilingStatus | ''
}

const option = (value: FilingStatus, number: number) => ({
  value,
  label: `onboardingPayment:filingStatus.checkboxLabel${number}`,
  text: `onboardingPayment:filingStatus.checkboxText${number}`,
})

const statuses = [
  option('single', 1),
  option('marriedFilingJointly', 2),
  option('marriedFilingSeparately', 3),
  option('headOfHousehold', 4),
]

const common = {
  ns: ['onboardingPayment'],
  keys: 'onboardingPayment:filingStatus',
  ready: ({ status }: Answers) => status !== '',
}

export const PAYMENT_FILING_STATUS = step<Answers>({
  ...common,
  start: { status: '' },
  items: [heading('.subtitle'), { choose: 'status', options: statuses }],
  // The flags are stored with a double l, "Filling", unlike the status values, and federalStatus
  // reads them back under those names. Head of household counts as 'S' in the federal code.
  data: ({ status }) => ({
    single: status === 'single',
    marriedFillingSeparately: status === 'marriedFilingSeparately',
    marriedFillingJointly: status === 'marriedFilingJointly',
    headOfHousehold: status === 'headOfHousehold',
    federalTaxFilingStatus: status === 'marriedFilingJointly' || status === 'marriedFilingSeparately' ? 'M' : 'S',
  }),
})

/** What was answered on the federal form, if the answers for the state are the same. */
const federalStatus = (userData: UserData): Answers['status'] => {
  if (!userData.isDeductionsSameAsFederal) return ''
  if (userData.single === true) return 'single'
  if (userData.marriedFillingJointly === true) return 'marriedFilingJointly'
  if (userData.marriedFillingSeparately === true) return 'marriedFilingSeparately'
  return userData.headOfHousehold === true ? 'headOfHousehold' : ''
}

const noExemption = {
  value: 'noPersonalExemption',
  label: 'onboardingPayment:filingStatus_2.checkboxLabel5',
  text: () => 'If you claim no personal exemption for yourself and wish to withhold at the highest rate.',
}

const statusesOf = (context: Context) => {
  const form = stateFormOf(context)
  // Without a form for the state, the four common statuses are offered unchanged.
  return [
    ...(form?.noPersonalExemption ? [noExemption] : []),
    ...statuses.filter(({ value }) => !form?.noSeparateFiling || value !== 'marriedFilingSeparately'),
  ]
}

/**
 * The fields named in buildsOn are the four that federalStatus reads, so a new status has to be
 * added in both places.
 */
export const STATE_TAX_FORMS_FILING_STATUS = step<Answers>({
  ...common,
  title: stateFormTitle,
  start: (context) => {
    const status = federalStatus(context.userData)
    // A federal answer that the state doesn't offer is dropped: marriedFilingSeparately becomes ''
    // where the form has noSeparateFiling, and the step isn't ready until the user picks another.
    return { status: statusesOf(context).some(({ value }) => value === status) ? status : '' }
  },
  items: (_, context) => [heading('.subtitle'), { choose: 'status', options: statusesOf(context) }],
  buildsOn: ifSameAsFederal('single', 'marriedFillingJointly', 'marriedFillingSeparately', 'headOfHousehold'),
  // An empty status spreads to nothing, so claims are only looked up for a chosen one.
  data: ({ status }, context) => ({
    stateFilingStatus: status,
    ...(status && claimsOf(stateFormOf(context), status)),
  }),
})

/**
 * The same step object under a second key, so a change to one applies to both.
 */
export const STATE_TAX_FORMS_FILING_STATUSW4 = STATE_TAX_FORMS_FILING_STATUS
