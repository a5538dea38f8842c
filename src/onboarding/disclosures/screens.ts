import { DisclosureConsumerStep } from '#/onboarding/disclosures/consumerReports.tsx'
import { screensByName } from '#/onboarding/kit/screens.tsx'

export default screensByName({
  DISCLOSURE_CONSUMER: DisclosureConsumerStep,
})
