/*
 * Defines the step for the California forms and the two detail pages that its cards open. The step
 * is the hub: it is signed there once, for both forms, and the pages lead back to it. The wish for
 * a copy is asked for on the first page, travels back as route state under
 * iWantToReceiveCopyCADisclosure, and is read from there when the step puts its data together.
 */
import { CaliforniaFormIcon } from '#/components/icons/fixedIcons.tsx'
import { heading, link, muted, rich } from '#/onboarding/kit/blocks.tsx'
import { pageCard } from '#/onboarding/kit/CardButton.tsx'
import { returnButton } from '#/onboarding/kit/ReturnButton.tsx'
import { step } from '#/onboarding/kit/step.tsx'
import { pathOf } from '#/onboarding/kit/stepKeys.ts'

const hub = pathOf('DISCLOSURE_CALIFORNIA')

export const DISCLOSURE_CALIFORNIA = step({
  ns: ['onboardingDisclosure', 'onboardingCommon'],
  keys: 'onboardingDisclosure:californiaForms',
  footer: 'button',
  items: [
    '.text',
    pageCard('.caConsumerDisclosure', `${hub}/consumer-disclosure`, <CaliforniaFormIcon />),
    pageCard('.caBackgroundAuthorization', `${hub}/background-authorization`, <CaliforniaFormIcon />),
  ],
  sign: 'onboardingCommon:iHaveReceivedReadUnderstand',
  // The request for a copy is made on the first form; whoever hasn't returned from it has said nothing.
  data: (_, { routeState: { iWantToReceiveCopyCADisclosure } }) => ({ iWantToReceiveCopyCADisclosure }),
})

/**
 * The answer leaves this page only as route state. The button hands over true or false, while the
 * ordinary way back carries undefined, so that leaving without the button doesn't count as a no.
 */
export const CaliforniaConsumerDisclosureScreen = step({
  ns: ['onboardingDisclosure', 'onboarding'],
  keys: 'onboardingDisclosure:californiaForms.disclosure',
  isDetail: true,
  footer: false,
  back: { to: hub, state: { iWantToReceiveCopyCADisclosure: undefined } },
  start: { iWantToReceiveCopyCADisclosure: false },
  items: [
    heading('.text'),
    rich('.paragraph1'),
    { toggle: 'iWantToReceiveCopyCADisclosure', look: 'card', text: '.checkboxText', note: '.note' },
    muted('onboardingDisclosure:californiaForms.signatureWillBeInherited'),
    { show: (answers) => returnButton('.buttonText', hub, answers) },
  ],
})

/**
 * Asks for nothing, so both ways back name the hub without a state.
 */
export const CaliforniaBackgroundAuthorizationScreen = step({
  ns: ['onboardingDisclosure', 'onboardingCommon'],
  keys: 'onboardingDisclosure:californiaForms.authorization',
  isDetail: true,
  footer: false,
  back: hub,
  items: [
    heading('.text'),
    rich('.paragraph1', 'paragraphText', link('.link1', { isAnchor: true, scheme: '' }), 'paragraphText'),
    muted('onboardingDisclosure:californiaForms.signatureWillBeInherited'),
    returnButton('.buttonText', hub),
  ],
})
