/*
 * Declares the payment introduction, the choice of a payment method and the consent to the money
 * network. Choosing a card sends the method straight to the flow, which decides what comes next.
 * The consent page leads back to that choice and sends the user's initials once it is completed.
 */
import { RedArrowIcon } from '#/components/icons/fixedIcons.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { bold, rich, runs } from '#/onboarding/kit/blocks.tsx'
import { CardButton } from '#/onboarding/kit/CardButton.tsx'
import { intro } from '#/onboarding/kit/intro.tsx'
import type { UserData } from '#/onboarding/kit/onboardingProps.ts'
import { step } from '#/onboarding/kit/step.tsx'

export const PAYMENT_INTRO = intro({
  ns: 'onboardingPayment',
  picture: 'payment',
  title: 'intro.title',
  text: 'intro.description',
})

/** The states whose residents may have their pay sent as a check. */
const paperCheckStates = ['NY', 'NH', 'PR']

/**
 * The number picks the texts: PAPER_CHECK shows option3, title3 and text3. It is tied to the
 * method and not to its place, so hiding a card doesn't shift the others.
 */
const methods = [
  { paymentMethod: 'DIRECT_DEPOSIT', number: 1 },
  { paymentMethod: 'MONEY_NETWORK', number: 2 },
  { paymentMethod: 'PAPER_CHECK', number: 3 },
]

/**
 * Only the paper check depends on the state. A user without one gets '' here, which isn't in the
 * list, and so sees two cards.
 */
const isOffered = ({ paymentMethod }: (typeof methods)[number], { state = '' }: UserData) =>
  paymentMethod !== 'PAPER_CHECK' || paperCheckStates.includes(state)

export const PAYMENT_METHOD = step({
  ns: ['onboardingPayment', 'onboardingCommon'],
  keys: 'onboardingPayment:paymentMethod',
  footer: false,
  items: [
    '.subtitle',
    {
      // The click is both the answer and the way on, which is why the step has no footer and keeps
      // no answers.
      show: (_, __, { t, userData, changeToNextStep }) =>
        methods
          .filter((method) => isOffered(method, userData))
          .map(({ paymentMethod, number }) => (
            <CardButton key={paymentMethod} onClick={() => changeToNextStep({ paymentMethod })}>
              <span style={{ display: 'flex', alignItems: 'center', justifyContent: 'space-between', gap: '1rem' }}>
                <span>
                  <AppTypography variant="caption" component="span" sx={{ display: 'block', fontWeight: 'bold' }}>
                    {t(`onboardingPayment:paymentMethod.option${number}`)}
                  </AppTypography>
                  <AppTypography variant="h3" component="span" sx={{ display: 'block' }}>
                    {t(`onboardingPayment:paymentMethod.title${number}`)}
                  </AppTypography>
                </span>
                <RedArrowIcon />
              </span>
              <span>{t(`onboardingPayment:paymentMethod.text${number}`)}</span>
            </CardButton>
          )),
    },
  ],
})

/**
 * A missing name adds nothing: a first name alone gives one letter, and no names at all give ''.
 * The direct deposit step relies on that empty string to fall back to the stored initials.
 */
export const initialsOf = ({ firstName = '', lastName = '' }: UserData) => firstName.charAt(0) + lastName.charAt(0)

export const PAYMENT_METHOD_NETWORK = step({
  ns: ['onboardingPayment', 'onboardingCommon'],
  keys: 'onboardingPayment:moneyNetworkService',
  subtitle: false,
  back: 'PAYMENT_METHOD',
  isDetail: true,
  footer: 'button',
  items: [rich('.text', ...runs(6)), bold('.iHaveConsented')],
  sign: 'onboardingPayment:common.dialogText',
  signButton: 'onboardingPayment:common.dialogButtonText',
  data: (_, { userData }) => ({ moneyNetworkService: true, initialsMN: initialsOf(userData) }),
})
