/*
 * Declares the opening screen of the disclosures and the two steps on consumer reports, as plain
 * descriptions handed to intro and step. None of them passes start, sign or data, so no answer is
 * set up here.
 */
import { heading, rich } from '#/onboarding/kit/blocks.tsx'
import { intro } from '#/onboarding/kit/intro.tsx'
import { step } from '#/onboarding/kit/step.tsx'

export const DISCLOSURE_INTRO = intro({
  ns: 'onboardingDisclosure',
  picture: 'disclosures',
  title: 'intro.title',
  text: 'intro.description',
  refetches: true,
})

export const DISCLOSURE_CONSUMER = step({
  ns: ['onboardingDisclosure', 'onboardingCommon'],
  keys: 'onboardingDisclosure:investigativeConsumerDisclosure',
  reads: true,
  items: [heading('.subtitle'), rich('.text', 'text', <br />, <br />, 'text', <br />, <br />, 'text')],
})

export const DISCLOSURE_CONSUMER_2 = step({
  ns: ['onboardingDisclosure'],
  keys: 'onboardingDisclosure:consumerDisclosure',
  items: [rich('.page')],
})
