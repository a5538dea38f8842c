import { rich } from '#/onboarding/kit/blocks.tsx'
import { stateNotice } from '#/onboarding/state-notices/stateNotice.tsx'

export const StateNoticeHarassmentStep = stateNotice('harassmentPrevention', {
  subtitle: false,
  keepReading: true,
  items: ['.text', rich('.subtitle'), rich('.trainingText')],
})
