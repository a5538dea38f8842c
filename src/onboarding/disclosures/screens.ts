import { DisclosureAuthorizationStep } from '#/onboarding/disclosures/backgroundCheck.tsx'
import { DisclosureConsumerStep, DisclosureIntroStep } from '#/onboarding/disclosures/consumerReports.tsx'
import { PaperworkContactStep } from '#/onboarding/disclosures/PaperworkContactStep.tsx'
import { screensByName } from '#/onboarding/kit/screens.tsx'

export default screensByName({
  DISCLOSURE_INTRO: DisclosureIntroStep,
  DISCLOSURE_CONSUMER: DisclosureConsumerStep,
  DISCLOSURE_AUTHORIZATION: DisclosureAuthorizationStep,
  PAPERWORK_CONTACT: PaperworkContactStep,
  'mandatory-contact-notice': PaperworkContactStep,
})
