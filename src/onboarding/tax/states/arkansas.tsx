/*
 * Asks for the dependents on the Arkansas certificate, with an extra yes-or-no question placed
 * before the shared items. The claim fields for the filing status, found in userData, decide the
 * personal exemptions. data adds these to the number of dependents, or sends them alone while the
 * form isn't open.
 */
import { worth } from '#/onboarding/kit/amounts.ts'
import { heading, link } from '#/onboarding/kit/blocks.tsx'
import { wordFor } from '#/onboarding/kit/flags.ts'
import type { UserData } from '#/onboarding/kit/onboardingProps.ts'
import {
  countsData,
  type Dependents,
  dependentsItems,
  isComplete,
  isOpen,
  noDependents,
} from '#/onboarding/tax/dependents.ts'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

interface Answers extends Dependents {
  isQualified: boolean
}

/** What the filing status entitles to: one of its three fields is filled. */
const personalExemptions = (userData: UserData) => {
  // A claim2 of 'M' leads to numberOfExemptionsAR2, whose '2' counts as 2. If none of the three
  // claims is filled, the result is 0.
  const filled = ['1', '2', '3'].find((number) => userData[`claim${number}`])
  return filled ? worth(userData[`numberOfExemptionsAR${filled}`]) : 0
}

export const STATE_TAX_FORMS_DEPENDENTS_AR = stateStep<Answers>('AR.dependents', {
  ns: ['onboardingPayment_states', 'validation', 'onboardingCommon', 'onboardingPayment'],
  // The button asks to complete the form just while it is open with something missing; `ready`
  // below uses the same two tests.
  button: (answers, { t }) =>
    t(`onboardingCommon:${isOpen(answers) && !isComplete(answers) ? 'completeForm' : 'continue'}`),
  start: { ...noDependents, isQualified: false },
  items: (answers, context) => [
    heading('onboardingCommon:pleaseConfirm'),
    ...dependentsItems<Answers>(answers, context, {
      before: [
        { yesNo: 'isQualified', text: '.qualifyQ' },
        { help: '.viewQualify', links: [link('.qualifyLinkName', { address: '.qualifyLink', icon: 'form' })] },
      ],
      links: [link('.documentName', { address: '.documentLink', icon: 'form' })],
    }),
  ],
  ready: (answers) => !isOpen(answers) || isComplete(answers),
  buildsOn: ['claim1', 'claim2', 'claim3'],
  data: (answers, context) => {
    const exemptions = personalExemptions(context.userData)
    // An earlier yes stops counting once isClaiming is turned off.
    const isQualified = answers.isClaiming && answers.isQualified
    const common = { isConfirmedIncomeLimit: isOpen(answers), incomeValue: wordFor(isQualified, context) }
    if (!isOpen(answers)) return { ...common, totalExemptions: exemptions }
    const counts = countsData(answers)
    const numberOfDependents = counts.overAge + counts.underAge
    // With an underAge of 1, an overAge of 2 and 2 personal exemptions, numberOfDependents is '3'
    // and stateExemptions is '5'.
    return {
      ...common,
      incomeValueYes: isQualified,
      incomeValueNo: !isQualified,
      numberOfDependents: String(numberOfDependents),
      stateExemptions: String(numberOfDependents + exemptions),
      ...counts,
    }
  },
})
