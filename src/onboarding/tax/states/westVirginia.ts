/*
 * Declares West Virginia's two steps: one about where the user lives, the other about the number
 * of exemptions. Both combine the answers with the user's own data, which `identity` spreads over
 * keys that begin with the given place. The first step fills the 'exemption' place; the second
 * fills 'nonExemption' and hands over the keys of the first as empty strings. Filing answers in
 * `claim1` and `claim2` decide what the second step asks and how it adds up.
 */
import { worth } from '#/onboarding/kit/amounts.ts'
import { heading } from '#/onboarding/kit/blocks.tsx'
import { inCapitals, upTo } from '#/onboarding/kit/entries.ts'
import { wordFor } from '#/onboarding/kit/flags.ts'
import type { UserData } from '#/onboarding/kit/onboardingProps.ts'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

/** The certificate has a place for those who are exempt, and another one for those who aren't. */
const identity = (place: 'exemption' | 'nonExemption', userData: UserData) => ({
  [`${place}Name`]: [userData.firstName, userData.lastName].join(' '),
  [`${place}Ssn`]: userData.ssn,
  [`${place}Address`]: userData.addressLine1,
  [`${place}City`]: userData.city,
  [`${place}State`]: userData.state,
  [`${place}ZipCode`]: userData.zipCode,
  [`${place}PreferredName`]: userData.legalName,
})

/**
 * Keeps the keys and drops the values, so the list of fields stays in `identity` alone.
 */
const emptied = (fields: object) => Object.fromEntries(Object.keys(fields).map((field) => [field, '']))

interface Residence {
  livesNearby: boolean
  livesElsewhere: boolean
  /**
   * At most two characters, in capitals; asked for only with `livesElsewhere`.
   */
  state: string
  /**
   * Asked only while both toggles above are off.
   */
  isSameAsFederal: boolean
}

/**
 * True with either toggle, also with `livesNearby` alone, for which no state is asked.
 */
const isElsewhere = ({ livesNearby, livesElsewhere }: Residence) => livesNearby || livesElsewhere

export const STATE_TAX_FORMS_START_WV = stateStep<Residence>('WV.start', {
  subtitle: '.subTitle',
  button: '.buttonText1',
  start: { livesNearby: false, livesElsewhere: false, state: '', isSameAsFederal: false },
  // A function, since the list itself depends on the answers: the question about federal
  // deductions goes, heading included, as soon as one of the toggles is on.
  items: (answers) => [
    heading('onboardingCommon:pleaseConfirm'),
    { toggle: 'livesNearby', text: '.question1' },
    { toggle: 'livesElsewhere', text: '.question2' },
    {
      input: 'state',
      text: () => 'State',
      entry: inCapitals(upTo(2)),
      when: ({ livesElsewhere }) => livesElsewhere,
      isSentHidden: true,
    },
    ...(isElsewhere(answers) ? [] : [heading('.title2'), { yesNo: 'isSameAsFederal', text: '.subTitle2' } as const]),
  ],
  data: (answers, context) => ({
    isResidentOfSomeState: isElsewhere(answers),
    selectedStateStateTaxFormWV: answers.state,
    isDeductionsSameAsFederalStateTaxFormWV: wordFor(answers.isSameAsFederal, context),
    ...identity('exemption', context.userData),
  }),
})

interface Exemptions {
  /** How many of a couple are exempt. */
  numberOfSpecificExemption: string
  /**
   * Typed digits, kept as a string; `totalOf` turns them into a number where it has to add.
   */
  numberOfExemptions: string
  isLowerIncomeConfirmed: boolean
}

/** Tells the filing statuses that count for a family. */
const hasFamily = ({ claim2 }: UserData) => claim2 === '1' || claim2 === '2'

/**
 * Returns a string in all cases. `claim1` is looked at first and wins over `claim2`.
 */
const totalOf = ({ numberOfSpecificExemption, numberOfExemptions }: Exemptions, userData: UserData) => {
  // One for the user plus the typed ones: '2' gives '3'.
  if (userData.claim1 === '1') return String(1 + worth(numberOfExemptions))
  // For a family, '2' chosen and '3' typed give '5'. For anybody else the typed text is handed on
  // unchanged.
  return hasFamily(userData) ? String(worth(numberOfSpecificExemption) + worth(numberOfExemptions)) : numberOfExemptions
}

export const STATE_TAX_FORMS_SPECIFIC_INPUTS_WV = stateStep<Exemptions>('WV.specificInputs', {
  start: { numberOfSpecificExemption: '', numberOfExemptions: '0', isLowerIncomeConfirmed: true },
  items: [
    {
      choose: 'numberOfSpecificExemption',
      text: '.text_1',
      // The same test as in `totalOf`: whoever isn't offered the choice doesn't have it counted
      // either.
      when: (_, { userData }) => hasFamily(userData),
      options: [
        { value: '1', text: '.text_2' },
        { value: '2', text: '.text_3' },
        { value: '0', text: '.text_4' },
      ],
    },
    { input: 'numberOfExemptions', type: 'digits', text: '.text_5' },
    { toggle: 'isLowerIncomeConfirmed', text: '.text_6' },
  ],
  buildsOn: ['claim1', 'claim2'],
  // `identity` is called twice with different places, so the keys don't collide and the order of
  // the two spreads doesn't matter.
  data: (answers, { userData }) => ({
    numberOfSpecificExemption: answers.numberOfSpecificExemption,
    numberOfExemptions: answers.numberOfExemptions,
    totalNumberOfExemptions: totalOf(answers, userData),
    isLowerIncomeConfirmed: answers.isLowerIncomeConfirmed,
    ...identity('nonExemption', userData),
    ...emptied(identity('exemption', userData)),
  }),
})
