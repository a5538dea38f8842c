import { heading, rich } from '#/onboarding/kit/blocks.tsx'
import { step } from '#/onboarding/kit/step.tsx'

export const DisclosureConsumerStep = step({
  ns: ['onboardingDisclosure', 'onboardingCommon'],
  keys: 'onboardingDisclosure:investigativeConsumerDisclosure',
  reads: true,
  items: [heading('.subtitle'), rich('.text', 'text', <br />, <br />, 'text', <br />, <br />, 'text')],
})
