/*
 * Declares the opening screen of the paperwork and the step that gathers the employment documents
 * as cards and is signed once for them. A card opens a page under the hub's path, and the page
 * leads back with a route state, from which the step's data tell whether the policy was read.
 */
import dayjs from 'dayjs'
import { DocumentIcon } from '#/components/icons/fixedIcons.tsx'
import { pageCard } from '#/onboarding/kit/CardButton.tsx'
import { intro } from '#/onboarding/kit/intro.tsx'
import { step } from '#/onboarding/kit/step.tsx'
import { pathOf } from '#/onboarding/kit/stepKeys.ts'

export const PAPERWORK_INTRO = intro({
  ns: 'onboardingPaperwork',
  picture: 'paperwork',
  title: 'OnboardingPaperwork.500_page.heading',
  text: 'OnboardingPaperwork.500_page.text',
})

const hub = pathOf('PAPERWORK_EMPLOYMENT')

/** Only the page that was read last can tell that it was the policy. */
const card = (title: string, page: string) =>
  pageCard(title, `${hub}/${page}`, <DocumentIcon />, { isPolicyRead: undefined })

export const PAPERWORK_EMPLOYMENT = step({
  ns: ['onboardingCommon', 'onboardingPaperwork', 'onboardingPayment'],
  keys: 'onboardingPaperwork:OnboardingPaperwork.501_employmentDocuments',
  title: '.heading',
  subtitle: '.subHeading',
  button: 'onboardingCommon:readyToESign',
  footer: 'button',
  items: [
    '.description',
    card('.cardEmployeeAcknowledgment', 'paperwork-acknowledge'),
    card('.cardEmploymendHandbook', 'handbook'),
    card('.cardHarassmentVideo', 'harassment'),
    card('.cardSafetyVideo', 'safety'),
    card('.cardBenefitsInfo', 'benefits'),
    card('.cardPrivacyInformationStatement', 'contractor'),
    card('.cardCovid19Policy', 'covid19-policy'),
    '.subsection_noncandidate_1',
    '.subsection_2',
  ],
  sign: 'onboardingCommon:dialogText2',
  // Built from the route state at the time of the call: only an explicit true counts, so a missing
  // or undefined isPolicyRead is sent as false. The date comes from the device's clock, as text
  // with a short month name.
  data: (_, { routeState }) => ({
    isCovidPolicyRead: routeState.isPolicyRead === true,
    date: dayjs().format('D MMM YYYY'),
    company: 'Halvex',
  }),
})
