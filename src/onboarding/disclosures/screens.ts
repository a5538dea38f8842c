/*
 * Gathers the screens of the disclosures and the paperwork into one table and exports what
 * screensByName makes of it. Steps stand under their step keys in capitals, detail pages under a
 * path of two parts, the hub's and the page's own. The screens themselves are defined in the
 * neighbouring modules; only their names are settled here.
 */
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
import { DisclosureDrugStep } from '#/onboarding/disclosures/drugTesting.tsx'
import { PaperworkEmploymentStep, PaperworkIntroStep } from '#/onboarding/disclosures/employmentDocuments.tsx'
import {
  BenefitsScreen,
  Covid19PolicyScreen,
  HarassmentVideoScreen,
  PaperworkAcknowledgeScreen,
  SafetyVideoScreen,
} from '#/onboarding/disclosures/employmentPages.tsx'
import { PaperworkContactStep } from '#/onboarding/disclosures/PaperworkContactStep.tsx'
import { DisclosureFcraStep } from '#/onboarding/disclosures/summaryOfRights.tsx'
import { screensByName } from '#/onboarding/kit/screens.tsx'

/**
 * The second part of a path has to agree with the one that the hub's card uses: the card for
 * `${hub}/consumer-disclosure` needs the entry ending in 'consumer-disclosure'. Renaming one
 * without the other leaves the card without its screen. The contact step is entered twice, so it
 * can be reached by its step key and by a name of its own.
 */
export default screensByName({
  DISCLOSURE_INTRO: DisclosureIntroStep,
  DISCLOSURE_CONSUMER: DisclosureConsumerStep,
  DISCLOSURE_CONSUMER_2: DisclosureConsumer2Step,
  DISCLOSURE_AUTHORIZATION: DisclosureAuthorizationStep,
  DISCLOSURE_FCRA: DisclosureFcraStep,
  DISCLOSURE_DRUG: DisclosureDrugStep,
  DISCLOSURE_CALIFORNIA: DisclosureCaliforniaStep,
  'disclosure-california/consumer-disclosure': CaliforniaConsumerDisclosureScreen,
  'disclosure-california/background-authorization': CaliforniaBackgroundAuthorizationScreen,
  PAPERWORK_INTRO: PaperworkIntroStep,
  PAPERWORK_EMPLOYMENT: PaperworkEmploymentStep,
  'paperwork-employment/paperwork-acknowledge': PaperworkAcknowledgeScreen,
  'paperwork-employment/harassment': HarassmentVideoScreen,
  'paperwork-employment/safety': SafetyVideoScreen,
  'paperwork-employment/benefits': BenefitsScreen,
  'paperwork-employment/covid19-policy': Covid19PolicyScreen,
  PAPERWORK_CONTACT: PaperworkContactStep,
  'mandatory-contact-notice': PaperworkContactStep,
})
