/*
 * Builds the two Massachusetts withholding steps by handing stateStep a description of starting
 * answers, items and the data to send. The first step collects exemption counts as strings and
 * adds them up in one helper, which feeds both the sum on screen and the sum in the data, so the
 * two cannot differ. The second takes an extra amount and a status, and spreads the status into
 * named flags.
 */
import { formatDollars, worth } from '#/onboarding/kit/amounts.ts'
import { type Entry, onlyOrNothing } from '#/onboarding/kit/entries.ts'
import { flags } from '#/onboarding/kit/flags.ts'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

const ns = ['onboardingPayment_states', 'onboardingCommon', 'common']

/**
 * Serves as the starting answers and as the source of the Counts type, so a new count added here
 * must also be added to total and to data.
 */
const noExemptions = { personalExemption: '', spouseExemption: '', qualifiedDependents: '' }

type Counts = typeof noExemptions

const total = ({ personalExemption, spouseExemption, qualifiedDependents }: Counts) =>
  worth(personalExemption) + worth(spouseExemption) + worth(qualifiedDependents)

/**
 * Anything above ten is replaced by '10', so '12' becomes '10' while '7' and '10' stay as typed.
 * '00' needs its own test because its value does not exceed ten.
 */
const upToTen: Entry = (typed) => (typed === '00' || worth(typed) > 10 ? '10' : typed)

interface Exemptions extends Counts {
  /** Who has been in the field must fill it; others may pass it by. */
  wasEntered: boolean
}

const lacksOwn = ({ wasEntered, personalExemption }: Exemptions) => wasEntered && personalExemption === ''

export const STATE_TAX_FORMS_EXEMPTION_MA = stateStep<Exemptions>('MA.exemption', {
  ns,
  button: 'common:continue',
  start: { ...noExemptions, wasEntered: false },
  items: [
    {
      input: 'personalExemption',
      type: 'digits',
      text: '.text_1',
      entry: onlyOrNothing(/[01]/, 1),
      focus: { wasEntered: true },
    },
    { warning: () => 'Cannot be emtpy', when: lacksOwn },
    { input: 'spouseExemption', type: 'digits', text: '.text_2', entry: onlyOrNothing(/[45]/, 1) },
    { input: 'qualifiedDependents', type: 'digits', text: '.text_3', entry: upToTen },
    { output: total, text: '.text_4' },
  ],
  // Asks the same question as the warning, so the message and the block come and go together.
  ready: (answers) => !lacksOwn(answers),
  // The keys are listed one by one to keep wasEntered, which matters on screen only, out of the
  // data.
  data: (answers) => ({
    personalExemption: answers.personalExemption,
    spouseExemption: answers.spouseExemption,
    qualifiedDependents: answers.qualifiedDependents,
    countAllowancesMN: total(answers),
  }),
})

export const STATE_TAX_FORMS_OTHER_ADJUSTMENTS_MA = stateStep('MA.otherAdjustment', {
  ns,
  button: 'common:continue',
  start: { additionalWitholding: '', status: '' },
  items: [
    { input: 'additionalWitholding', type: 'amount', text: '.text_1', entry: formatDollars },
    {
      choose: 'status',
      options: [
        { value: 'headOfHousehold', text: '.checkbox_1' },
        { value: 'blind', text: '.checkbox_2' },
        { value: 'spouseBlind', text: '.checkbox_3' },
        { value: 'fullTimeStudent', text: '.checkbox_4' },
      ],
    },
  ],
  sign: '.dialogTitle',
  // These names repeat the option values above, so renaming an option means changing both lists.
  data: ({ additionalWitholding, status }) => ({
    additionalWitholding,
    ...flags(status, ['headOfHousehold', 'blind', 'spouseBlind', 'fullTimeStudent']),
  }),
})
