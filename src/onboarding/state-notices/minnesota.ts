import { heading, rich } from '#/onboarding/kit/blocks.tsx'
import { stateNotice } from '#/onboarding/state-notices/stateNotice.tsx'

export const STATE_FORMS_UNEMPLOYMENT_MN = stateNotice('paymentUnemploymentMn', {
  subtitle: false,
  footer: 'button',
  reads: true,
  items: [rich('.paragraph1'), heading('.ifYouFailToComply')],
  sign: '.iHaveReceivedACopy',
  // The backend expects the list, though nobody is asked for a state.
  data: () => ({ selectedState: [] }),
})
