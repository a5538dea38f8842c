/*
 * Defines two steps of a state's tax certificate, one for dependents and one for other
 * adjustments. Both begin with the federal amounts when isDeductionsSameAsFederal is true, and
 * then name those federal fields in buildsOn. On the way out each writes its amounts under two
 * names, such as deductionsTotal and deductionsTotalW4. The steps are linked by claim4: the
 * dependents step sends the number of dependents in it, and the adjustments step joins it with the
 * filing status in claim6.
 */
import { Environment } from '#/lib/environment.ts'
import { formatCurrency } from '#/lib/money.ts'
import { stripDollars, worth } from '#/onboarding/kit/amounts.ts'
import { heading, link } from '#/onboarding/kit/blocks.tsx'
import type { UserData } from '#/onboarding/kit/onboardingProps.ts'
import { step } from '#/onboarding/kit/step.tsx'
import { type Adjustments, adjustments } from '#/onboarding/tax/configured.ts'
import {
  countsData,
  type Dependents,
  dependentsItems,
  isComplete,
  isOpen,
  noCounts,
  workOut,
} from '#/onboarding/tax/dependents.ts'
import { ifSameAsFederal, stateFormTitle } from '#/onboarding/tax/stateForms.ts'

/** An amount of the federal form as the fields of the state's show it. */
const shown = (amount: unknown) => (amount === undefined ? '' : formatCurrency(worth(amount), 'en-US'))

/** Begins with what the federal form says, if the answers are the same, and with no number picked if they aren't. */
const countsOf = (userData: UserData) => {
  if (userData.isDeductionsSameAsFederal === false) return noCounts
  // Undefined means that the question has no answer yet: the counts then come from an empty
  // federal form instead of from noCounts.
  const federal = userData.isDeductionsSameAsFederal ? userData : {}
  const counts = { ...noCounts, underAge: String(worth(federal.underAge)), overAge: String(worth(federal.overAge)) }
  const amounts = workOut(counts)
  // An amount that the federal form has goes first; shown gives '' for undefined, and then the
  // amount from workOut fills the gap.
  return {
    ...counts,
    deductionsUnderAge: shown(federal.deductionsUnderAge) || amounts.deductionsUnderAge,
    deductionsOverAge: shown(federal.deductionsOverAge) || amounts.deductionsOverAge,
    deductionsTotal: shown(federal.deductionsTotal) || amounts.deductionsTotal,
  }
}

export const STATE_TAX_FORMS_DEPENDENTS = step<Dependents>({
  ns: ['onboardingCommon', 'validation', 'onboardingPayment'],
  keys: 'onboardingPayment:dependents',
  title: stateFormTitle,
  button: (answers, { t }) =>
    t(isOpen(answers) ? 'onboardingCommon:continue' : 'onboardingPayment:dependents.buttonText1'),
  start: ({ userData }) => {
    const isSame = userData.isDeductionsSameAsFederal === true
    // With the same answers, an underAge of 1 and an overAge of 0 give hasDependents true, while
    // isClaiming needs isConfirmedIncomeLimit to be true. In the other cases the step starts as
    // claiming, without dependents.
    return {
      isClaiming: !isSame || userData.isConfirmedIncomeLimit === true,
      hasDependents: isSame && worth(userData.underAge) + worth(userData.overAge) > 0,
      ...countsOf(userData),
    }
  },
  items: (answers, context) => {
    const fresh = countsOf(context.userData)
    const url = Environment.stateWorksheet
    const links = url ? [link('.documentName', { url, icon: 'form' })] : []
    return [heading('.subtitle'), ...dependentsItems(answers, context, { fresh, links })]
  },
  ready: (answers) => !isOpen(answers) || isComplete(answers),
  buildsOn: ifSameAsFederal(
    'isConfirmedIncomeLimit',
    'underAge',
    'overAge',
    'deductionsUnderAge',
    'deductionsOverAge',
    'deductionsTotal',
  ),
  data: (answers) => {
    // While the form is closed the flag goes out alone, without counts or amounts.
    if (!isOpen(answers)) return { isConfirmedIncomeLimitStateTax: false }
    const counts = countsData(answers)
    // With an underAge of 2 and an overAge of 1, claim4 is '3'. It has to be text, since
    // combinedClaim reads a value of another type as '0'.
    return {
      ...counts,
      isConfirmedIncomeLimitStateTax: true,
      claim4: String(counts.underAge + counts.overAge),
      stateExemptions: counts.deductionsTotal,
      deductionsUnderAgeW4: counts.deductionsUnderAge,
      deductionsOverAgeW4: counts.deductionsOverAge,
      deductionsTotalW4: counts.deductionsTotal,
    }
  },
})

/** The answers of the federal form that the state's begins with: none, if they aren't the same. */
const federalAdjustments = ({ isDeductionsSameAsFederal, ...userData }: UserData) => {
  if (!isDeductionsSameAsFederal) return {}
  return {
    otherIncome: userData.otherIncome,
    deductions: userData.deductions,
    extraWithholding: userData.extraWithholdingW4,
  }
}

const startOf = (userData: UserData): Adjustments => {
  const { otherIncome, deductions, extraWithholding } = federalAdjustments(userData)
  // `|| undefined` leaves the field empty for a 0 or an empty text, where shown would format them
  // as an amount.
  return {
    otherIncome: shown(otherIncome || undefined),
    deductions: shown(deductions || undefined),
    extraWithholding: shown(extraWithholding || undefined),
  }
}

/** "M-2": what the filing status claims, and the number of dependents. */
const combinedClaim = ({ claim2, claim3, claim4 }: UserData) => {
  // claim2 goes before claim3, and claim1 isn't looked at. For New York, 'marriedFilingSeparately'
  // leaves claim2 '' and puts 'MS' in claim3, so a claim4 of '2' gives "MS-2". A false counts as
  // filled, because just undefined and '' are passed over.
  const status = [claim2, claim3].find((claim) => claim !== undefined && claim !== '') as string | boolean | undefined
  // One state keeps a flag of this name, which is no number.
  const count = typeof claim4 === 'string' && claim4 ? claim4 : '0'
  return status === undefined ? '' : `${status}-${count}`
}

export const STATE_TAX_FORMS_ADJUSTMENTS = step<Adjustments>({
  ns: ['onboardingPayment', 'validation'],
  keys: 'onboardingPayment:adjustments',
  title: stateFormTitle,
  start: ({ userData }) => startOf(userData),
  items: (_, context) => [
    heading('.subtitle'),
    '.optional',
    ...adjustments(context),
    {
      help: '.needHelpCalculating',
      links: [link('.documentName', { address: '.documentLink', icon: 'form' })],
    },
  ],
  ready: true,
  buildsOn: (answers, context) => [
    'claim2',
    'claim3',
    'claim4',
    ...ifSameAsFederal('otherIncome', 'deductions', 'extraWithholdingW4')(answers, context),
  ],
  data: (answers, { userData }) => {
    // The starting texts are worked out again from userData, so that `sent` can tell an untouched
    // field from an edited one by comparing texts.
    const start = startOf(userData)
    const federal = federalAdjustments(userData)
    // A value of the federal form that was left as it was goes on as the number that it is.
    const sent = (name: keyof Adjustments) =>
      answers[name] === start[name] ? (federal[name] ?? '') : stripDollars(answers[name])
    const [otherIncome, deductions, extraWithholding] = [
      sent('otherIncome'),
      sent('deductions'),
      sent('extraWithholding'),
    ]
    // claim5 is taken from the text of the field and falls back to '0', whereas extraWithholding
    // may be the federal value or ''.
    return {
      otherIncome,
      deductions,
      extraWithholding,
      claim5: stripDollars(answers.extraWithholding) || '0',
      claim6: combinedClaim(userData),
      otherIncomeW4: otherIncome,
      deductionsW4: deductions,
      extraWithholdingW4: extraWithholding,
    }
  },
})

export const STATE_TAX_FORMS_DEPENDENTSW4 = STATE_TAX_FORMS_DEPENDENTS

export const STATE_TAX_FORMS_OTHER_ADJUSTMENTSW4 = STATE_TAX_FORMS_ADJUSTMENTS
