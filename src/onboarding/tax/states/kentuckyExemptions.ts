/*
 * Defines two longer Kentucky pages on top of the shared `signed` settings: the exemption of a
 * military spouse and the count of withholding exemptions. In both, a yes/no answer missing from
 * `start` is undefined until the user decides, which is how an open question differs from a no.
 * The first page demands a yes to each of its conditions. The second accepts either answer, then
 * turns them into numbers and a total for the form.
 */
import { oneWord } from '#/onboarding/kit/entries.ts'
import { signed } from '#/onboarding/tax/states/kentucky.ts'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

const ns = ['onboardingPayment_states', 'onboardingCommon', 'validation']

interface MilitarySpouse {
  militaryServiceMemberName: string
  militaryServiceMemberSSN: string
  spouseServiceMember?: boolean
  notAMilitaryServiceMember?: boolean
  serviceSpouseMemberHasCurrentMilitaryAssignmentInKY?: boolean
  iAndSpouseLiveOnSameAddress?: boolean
  domicileIsAStateOtherThanKentucky?: boolean
  stateNameKY: string
  spouseDomicileSameAsMine?: boolean
  presentInKYToBeWithSpouse?: boolean
}

/** The exemption holds only if all of these are true. */
const conditions = [
  'spouseServiceMember',
  'notAMilitaryServiceMember',
  'serviceSpouseMemberHasCurrentMilitaryAssignmentInKY',
  'iAndSpouseLiveOnSameAddress',
  'domicileIsAStateOtherThanKentucky',
  'spouseDomicileSameAsMine',
  'presentInKYToBeWithSpouse',
] as const

/**
 * There is no `data` here, so this page, unlike the next, does no conversion of its own answers.
 */
export const STATE_TAX_FORMS_EXEMPTION_3_KY = stateStep<MilitarySpouse>('KY.exemption3', {
  ...signed,
  ns,
  start: { militaryServiceMemberName: '', militaryServiceMemberSSN: '', stateNameKY: '' },
  items: [
    {
      input: 'militaryServiceMemberName',
      text: '.field1',
      error: ({ militaryServiceMemberName }) => !militaryServiceMemberName && 'validation:mixed:required',
    },
    {
      input: 'militaryServiceMemberSSN',
      type: 'digits',
      text: '.field2',
      // Exactly nine digits pass; with dashes or spaces the text fails.
      error: ({ militaryServiceMemberSSN }) => !/^\d{9}$/.test(militaryServiceMemberSSN) && '.ssnNotValid',
    },
    { yesNo: 'spouseServiceMember', text: '.field3' },
    { yesNo: 'notAMilitaryServiceMember', text: '.field4' },
    { yesNo: 'serviceSpouseMemberHasCurrentMilitaryAssignmentInKY', text: '.field5' },
    { yesNo: 'iAndSpouseLiveOnSameAddress', text: '.field6' },
    { yesNo: 'domicileIsAStateOtherThanKentucky', text: '.field7' },
    {
      input: 'stateNameKY',
      text: '.field8',
      entry: oneWord(),
      // Checks the length only: `OH` passes and `Ohio` does not, but the letters aren't compared
      // with a list of states.
      error: ({ stateNameKY }) => stateNameKY.length !== 2 && '.pleaseEnterTwoLettersForState',
      // Compared with false on purpose: the field is there while the question is still open and
      // goes away only after a no.
      when: ({ domicileIsAStateOtherThanKentucky }) => domicileIsAStateOtherThanKentucky !== false,
    },
    { yesNo: 'spouseDomicileSameAsMine', text: '.field9' },
    { yesNo: 'presentInKYToBeWithSpouse', text: '.field10' },
    '.disclaimer',
  ],
  // An open question counts like a no here, as undefined is falsy too. The typed fields aren't
  // part of this check; their rules are in their `error` functions.
  ready: (answers) => conditions.every((name) => answers[name]),
})

/**
 * The optional flags are the questions that must be answered; `nationalGuardExemption` is a plain
 * toggle that starts as false.
 */
interface Exemptions {
  status: string
  areYouOver65?: boolean
  areSpouseOver65?: boolean
  areYouLegallyBlind?: boolean
  areSpouseLegallyBlind?: boolean
  dependentsClaim: string
  nationalGuardExemption: boolean
  additionalWithholding: string
}

/**
 * Keyed by the chosen status. The two tables share no status, so at most one of them has an entry,
 * and the line of the other stays blank.
 */
const claimsOfSingles: Partial<Record<string, number>> = { 1: 1, 2: 0 }
const claimsOfMarried: Partial<Record<string, number>> = { 3: 2, 4: 1, 5: 0 }

/**
 * Two answers of yes give 8 and one gives 4. None gives an empty string instead of 0, which leaves
 * the line blank; open questions count as no.
 */
const fourForEach = (...answers: (boolean | undefined)[]) => 4 * answers.filter(Boolean).length || ''

/** The whole number that the text begins with: "3 children" are three. */
const countIn = (text: string) => Number.parseInt(text, 10) || 0

export const STATE_TAX_FORMS_FILING_STATUS_KY = stateStep<Exemptions>('KY.filingStatus', {
  ...signed,
  ns,
  start: { status: '', dependentsClaim: '', nationalGuardExemption: false, additionalWithholding: '' },
  items: [
    {
      choose: 'status',
      look: 'radio',
      text: '.question0',
      options: ['1', '2', '3', '4', '5'].map((value) => ({ value, text: `.checkboxLabel${value}` })),
    },
    { yesNo: 'areYouOver65', text: '.toggleLabel1' },
    { yesNo: 'areSpouseOver65', text: '.toggleLabel3' },
    { yesNo: 'areYouLegallyBlind', text: '.toggleLabel2' },
    { yesNo: 'areSpouseLegallyBlind', text: '.toggleLabel4' },
    {
      input: 'dependentsClaim',
      text: '.question2',
      // Text without a leading number counts as 0 and passes, so this reports only negative
      // numbers such as `-1`.
      error: ({ dependentsClaim }) => countIn(dependentsClaim) < 0 && 'validation:mustBeNumber',
    },
    { toggle: 'nationalGuardExemption', text: '.claim1' },
    { input: 'additionalWithholding', type: 'amount', text: '.question3' },
  ],
  // Looks for undefined rather than for falsy values, because a no is a full answer here.
  ready: ({ status, areYouOver65, areSpouseOver65, areYouLegallyBlind, areSpouseLegallyBlind }) =>
    status !== '' && ![areYouOver65, areSpouseOver65, areYouLegallyBlind, areSpouseLegallyBlind].includes(undefined),
  data: (answers) => {
    const { status, dependentsClaim, nationalGuardExemption, additionalWithholding } = answers
    // `??` is needed in place of `||`: status 2 is worth 0, and that 0 must be sent as a number,
    // not turned into a blank.
    const singleClaimExemption = claimsOfSingles[status] ?? ''
    const marriedClaimExemption = claimsOfMarried[status] ?? ''
    const over65 = fourForEach(answers.areYouOver65, answers.areSpouseOver65)
    const legallyBlind = fourForEach(answers.areYouLegallyBlind, answers.areSpouseLegallyBlind)
    // `Number('')` is 0, so blank lines add nothing. Without the conversion, the sum below would
    // join text instead of adding.
    const claims = [singleClaimExemption, marriedClaimExemption, over65, legallyBlind].map(Number)
    // Status 3, one person over 65, `2 children` and the national guard toggle give 0 + 2 + 4 + 0
    // + 2 + 1 = 9. The dependents are sent as typed, though only their leading number is counted.
    return {
      singleClaimExemption,
      marriedClaimExemption,
      over65,
      legallyBlind,
      dependentsClaim,
      nationalGuardExemption,
      additionalWithholding,
      totalExemptions: [...claims, countIn(dependentsClaim), Number(nationalGuardExemption)].reduce((a, b) => a + b),
    }
  },
})
