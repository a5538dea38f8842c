/*
 * Defines the general harassment prevention notice, three texts to read with nothing to sign.
 */
import { rich } from '#/onboarding/kit/blocks.tsx'
import { stateNotice } from '#/onboarding/state-notices/stateNotice.tsx'

export const STATE_FORMS_HARASSMENT = stateNotice('harassmentPrevention', {
  subtitle: false,
  keepReading: true,
  items: ['.text', rich('.subtitle'), rich('.trainingText')],
})
