/*
 * Asks why a Kentucky employee is exempt and defines further pages for the details, each ending in
 * a signature. The status page keeps its choice as a digit in text form, which decides whether a
 * state must be named. The later pages spread `signed`, which gives them the same titles, button,
 * signature and way back; the steps in `kentuckyExemptions.ts` use it too.
 */
import { flags } from '#/onboarding/kit/flags.ts'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

/** The answer that the field for a state belongs to. */
const elsewhere = { reason: '2' }

export const STATE_TAX_FORMS_EXEMPTION_KY = stateStep('KY.exemptionStatusStep1', {
  title: '.header',
  subtitle: '.description',
  button: 'onboardingCommon:continue',
  start: { reason: '', examptionStateKY: '' },
  items: [
    {
      choose: 'reason',
      text: (_, { t }) => `${t('onboardingPayment_states:KY.exemptionStatusStep1.question')}: `,
      options: [
        { value: '1', text: '.status1' },
        {
          value: '2',
          text: '.status2',
          inside: [{ input: 'examptionStateKY', text: '.state', tap: elsewhere, also: () => elsewhere }],
        },
        { value: '3', text: '.status3' },
        { value: '4', text: '.status4' },
        { value: '5', text: '.status5' },
      ],
    },
  ],
  // Status 2 is the one that needs more: its state has to be filled in. The field sits inside that
  // option, and tapping or changing it selects status 2 through `elsewhere`, so a typed state
  // doesn't stay with another status.
  ready: ({ reason, examptionStateKY }) => reason !== '2' || examptionStateKY !== '',
  // The reason is sent twice, as a number and as named flags: status 3 gives `examption_reason` 3
  // and passes `examptionReason3` as the name to match.
  data: ({ reason, examptionStateKY }) => ({
    examption_reason: Number(reason),
    examptionStateKY,
    ...flags(`examptionReason${reason}`, [
      'examptionReason1',
      'examptionReason2',
      'examptionReason3',
      'examptionReason4',
    ]),
  }),
})

/** The pages that follow from the status. They lead back to it, for those who have taken the wrong one. */
export const signed = {
  title: '.header',
  subtitle: '.description',
  button: 'onboardingCommon:readyToESign',
  footer: 'button',
  back: 'STATE_TAX_FORMS_EXEMPTION_KY',
  sign: 'onboardingCommon:signElectronicallyText',
} as const

export const STATE_TAX_FORMS_EXEMPTION_1_KY = stateStep('KY.exemption1', { ...signed, items: ['.statement'] })

export const STATE_TAX_FORMS_EXEMPTION_2_KY = stateStep('KY.exemption2', { ...signed, items: ['.statement'] })

const reciprocalStates = ['1', '2', '3', '4', '5', '6', '7']

/**
 * `signed` is spread first, so that a property written after it would win over the shared one.
 */
export const STATE_TAX_FORMS_EXEMPTION_4_KY = stateStep('KY.exemption4', {
  ...signed,
  start: { state: '' },
  items: [
    {
      choose: 'state',
      text: '.disclaimer',
      look: 'radio',
      keeps: true,
      options: reciprocalStates.map((value) => ({ value, text: `.option${value}` })),
    },
  ],
  ready: ({ state }) => state !== '',
  // The texts hold the codes of the states, the same in every language.
  data: ({ state }, { t }) =>
    Object.fromEntries(
      reciprocalStates.map((one) => {
        // The translated code becomes part of the key that is sent, so editing one of these texts
        // renames a field of the data. Each of the seven needs its own code, or a later one would
        // overwrite an earlier one.
        const code = t(`onboardingPayment_states:KY.exemption4.value${one}`).toUpperCase()
        // Each of the states gets a key, true for the chosen one and false for the others.
        return [`exemption${code}ky`, one === state]
      }),
    ),
})
