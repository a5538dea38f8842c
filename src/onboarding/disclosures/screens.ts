import { DisclosureConsumerStep, DisclosureIntroStep } from '#/onboarding/disclosures/consumerReports.tsx'
import { screensByName } from '#/onboarding/kit/screens.tsx'

export default screensByName({
  DISCLOSURE_INTRO: DisclosureIntroStep,
  DISCLOSURE_CONSUMER: DisclosureConsumerStep,
})
