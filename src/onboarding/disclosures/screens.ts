import { DisclosureAuthorizationStep } from '#/onboarding/disclosures/backgroundCheck.tsx'
import {
  CaliforniaBackgroundAuthorizationScreen,
  CaliforniaConsumerDisclosureScreen,
  DisclosureCaliforniaStep,
} from '#/onboarding/disclosures/california.tsx'
import {
  DisclosureConsumer2Step,
  DisclosureConsumerStep,
  DisclosureIntroStep,
} from '#/onboarding/disclosures/consumerReports.tsx'
import { PaperworkContactStep } from '#/onboarding/disclosures/PaperworkContactStep.tsx'
import { screensByName } from '#/onboarding/kit/screens.tsx'

export default screensByName({
  DISCLOSURE_INTRO: DisclosureIntroStep,
  DISCLOSURE_CONSUMER: DisclosureConsumerStep,
  DISCLOSURE_CONSUMER_2: DisclosureConsumer2Step,
  DISCLOSURE_AUTHORIZATION: DisclosureAuthorizationStep,
  DISCLOSURE_CALIFORNIA: DisclosureCaliforniaStep,
  'disclosure-california/consumer-disclosure': CaliforniaConsumerDisclosureScreen,
  'disclosure-california/background-authorization': CaliforniaBackgroundAuthorizationScreen,
  PAPERWORK_CONTACT: PaperworkContactStep,
  'mandatory-contact-notice': PaperworkContactStep,
})
