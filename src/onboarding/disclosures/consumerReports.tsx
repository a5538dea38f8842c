import { heading, rich } from '#/onboarding/kit/blocks.tsx'
import { intro } from '#/onboarding/kit/intro.tsx'
import { step } from '#/onboarding/kit/step.tsx'

export const DisclosureIntroStep = intro({
  ns: 'onboardingDisclosure',
  picture: 'disclosures',
  title: 'intro.title',
  text: 'intro.description',
  refetches: true,
})

export const DisclosureConsumerStep = step({
  ns: ['onboardingDisclosure', 'onboardingCommon'],
  keys: 'onboardingDisclosure:investigativeConsumerDisclosure',
  reads: true,
  items: [heading('.subtitle'), rich('.text', 'text', <br />, <br />, 'text', <br />, <br />, 'text')],
})

export const DisclosureConsumer2Step = step({
  ns: ['onboardingDisclosure'],
  keys: 'onboardingDisclosure:consumerDisclosure',
  items: [rich('.page')],
})
