import { heading, list } from '#/onboarding/kit/blocks.tsx'
import { stateNotice } from '#/onboarding/state-notices/stateNotice.tsx'

export const STATE_FORMS_NOTICE_NC = stateNotice('paymentNoticeNc', {
  subtitle: false,
  footer: 'button',
  reads: true,
  items: [heading('.header1'), '.text1', '.text2', list('disc', '.list1')],
  sign: '.text3',
  // The backend expects the list, though nobody is asked for a state.
  data: () => ({ selectedState: [] }),
})
