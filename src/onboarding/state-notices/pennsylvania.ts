/*
 * Defines Pennsylvania's workers' compensation notice: two paragraphs around a list, signed at the
 * end, with a way back to the home.
 */
import { list, rich } from '#/onboarding/kit/blocks.tsx'
import { stateNotice } from '#/onboarding/state-notices/stateNotice.tsx'

export const STATE_FORMS_COMPENSATION_PA = stateNotice('paymentCompensationPa', {
  title: '.title',
  subtitle: '.subtitle',
  back: 'home',
  footer: 'button',
  button: '.readyToESign',
  reads: true,
  items: [rich('.paragraph1'), list('disc', '.list1'), rich('.paragraph2')],
  sign: 'onboardingCommon:dialogText2',
})
