/*
 * Declares three payment steps: the choice of how the yearly tax statement is delivered, the terms
 * of electronic pay, and a survey that has to be opened first. The first and the last keep an
 * answer that decides both the button's text and whether the step is ready.
 */
import { bold, box, heading, link, list, muted, rich, runs } from '#/onboarding/kit/blocks.tsx'
import { step } from '#/onboarding/kit/step.tsx'

const ns = ['onboardingPayment', 'onboardingCommon']

/** The states with words of their own on how the yearly statement is delivered. */
const optInStates = ['HI']
const optOutStates = ['DE', 'MN', 'OR']

export const PAYMENT_YEAR_END_TAX = step({
  ns,
  keys: 'onboardingPayment:yearEndTax',
  button: ({ choice }, { t, isPageLoading }) =>
    t(`onboardingPayment:yearEndTax.${choice && !isPageLoading ? 'buttonText' : 'buttonText2'}`),
  start: { choice: '' },
  items: (_, { userProfile }) => {
    const state = userProfile?.state ?? ''
    // Someone in HI gets yes, no and optIn; in MN it is yes, no and optOut. An unknown state
    // becomes '' and gets the first two alone.
    const choices = [
      'yes',
      'no',
      ...(optInStates.includes(state) ? ['optIn'] : []),
      ...(optOutStates.includes(state) ? ['optOut'] : []),
    ]
    const options = choices.map((value) => ({ value, label: `.${value}`, text: `.${value}Text` }))
    return ['.subtitle', { choose: 'choice', options }]
  },
  ready: ({ choice }) => choice !== '',
  // An SSN of '000-12-3456' is sent as '3456', and a missing one as ''. For optIn and optOut both
  // flags are false, so only yearEndTaxStatement tells them apart.
  data: ({ choice }, { userData: { ssn } }) => ({
    yearEndTaxStatement: choice,
    lastFourDigitsOfSsn: typeof ssn === 'string' ? ssn.replaceAll('-', '').slice(-4) : '',
    isAgreeToConsent: choice === 'yes',
    isNotConsent: choice === 'no',
  }),
})

export const PAYMENT_TERMS = step({
  ns: ['onboardingPayment', 'onboarding', 'onboardingCommon'],
  keys: 'onboardingPayment:termsOfElectronicPay',
  footer: 'button',
  reads: true,
  items: [
    muted('.allPaystubs'),
    heading('.subtitle'),
    list('disc', '.list'),
    box(heading('.subtitle2', 3), rich('.text')),
  ],
  sign: 'onboardingCommon:dialogText2',
})

export const PAYMENT_WOTC = step({
  ns,
  keys: 'onboardingPayment:wotc',
  button: ({ isSurveyVisited }, { t }) =>
    t(`onboardingPayment:wotc.${isSurveyVisited ? 'buttonText' : 'pleaseViewTheLinkToContinue'}`),
  start: { isSurveyVisited: false },
  items: [
    rich('.text', ...runs(3, 'text')),
    bold('.pleaseTakeTheSurveyNow'),
    {
      // Opening the link is what sets the answer; nothing here checks that the survey was filled
      // in.
      show: (_, put) => box(link('.link', { scheme: '', icon: 'page', onOpen: () => put({ isSurveyVisited: true }) })),
    },
  ],
  ready: ({ isSurveyVisited }) => isSurveyVisited,
})
