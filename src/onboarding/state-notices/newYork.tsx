/*
 * Defines five New York notices: family leave, harassment, lactation, corrections and consumer
 * credit. Four only present texts, lists and links; the consumer credit one also shows the
 * person's data, takes an answer and builds a record from both. Small components here shape parts
 * that stand inside a longer text.
 */
import type { ReactNode } from 'react'
import { heading, inset, item, link, list, paragraph, rich } from '#/onboarding/kit/blocks.tsx'
import type { UserData } from '#/onboarding/kit/onboardingProps.ts'
import { PersonalData } from '#/onboarding/state-notices/creditReports.tsx'
import { hubMail, stateNotice } from '#/onboarding/state-notices/stateNotice.tsx'

/** A heading at the beginning of its line. */
const InlineHeading = ({ children }: { children: ReactNode }) => <h3 style={{ display: 'inline' }}>{children}</h3>

/**
 * The same link text serves three places, in ".youMayObtain", ".list4_3" and the closing block, so
 * a change to it shows in all of them; ".list4_4" has a link of its own.
 */
export const STATE_FORMS_FAMILY_LEAVE_NY = stateNotice('paidFamilyLeaveNY', {
  subtitle: false,
  keepReading: true,
  items: [
    rich('.text0'),
    list('disc', '.list1'),
    heading('.eligibility', 3),
    list('disc', '.list2'),
    '.text2',
    rich('.benefits'),
    rich('.rightsAndProtections'),
    list('disc', '.list3'),
    rich('.requestProcess'),
    list('decimal', '.list5'),
    rich('.youMayObtain', 'paragraphText', link('.paidFamilyLeaveLink')),
    rich('.disputes'),
    '.disputesText',
    rich('.complaints'),
    '.complaintsText',
    list(
      'decimal',
      item('.list4_1'),
      item('.list4_2'),
      item('.list4_3', 'paragraphText', link('.paidFamilyLeaveLink'), 'paragraphText'),
      item('.list4_4', 'paragraphText', link('.paidFamilyLeaveLink1')),
    ),
    rich(
      '.forMoreInformation',
      <InlineHeading>paragraphText{link('.paidFamilyLeaveLink')}</InlineHeading>,
      <br />,
      <br />,
      'paragraphText',
      <br />,
      'paragraphText',
      <br />,
      <InlineHeading>paragraphText</InlineHeading>,
    ),
  ],
})

/**
 * The two links at the end take their address from a second text key, so the visible words and the
 * target are translated separately and both keys must exist.
 */
export const STATE_FORMS_HARASSMENT_NY = stateNotice('paymentHarassmentNy', {
  subtitle: false,
  back: 'home',
  items: [
    '.paragraph1',
    heading('.title1'),
    '.text1',
    heading('.title2'),
    '.text2',
    heading('.title3'),
    list('disc', '.list1'),
    heading('.title4'),
    '.text4',
    heading('.title5'),
    '.text5',
    heading('.title6'),
    paragraph('.text6', link('.text6_link_text', { address: '.text6_link' })),
    paragraph('.text7', link('.text7_link_text', { address: '.text7_link' })),
  ],
})

/**
 * Joins the parentheses and the mail link into one element, so that they count as a single part
 * among those handed to rich.
 */
const HubMailInParentheses = () => <>({hubMail})</>

export const STATE_FORMS_LACTATION_NY = stateNotice('paymentLactationNy', {
  subtitle: false,
  back: 'home',
  items: [
    heading('.title1'),
    '.text1',
    heading('.title2'),
    '.text2p1',
    '.text2p2',
    '.text2p3',
    heading('.title3'),
    rich('.text3p1', 'paragraphText', <HubMailInParentheses />, 'paragraphText'),
    '.text3p2',
    heading('.title4'),
    '.text4',
    heading('.title5'),
    rich('.text5', 'paragraphText', <HubMailInParentheses />, 'paragraphText'),
  ],
})

/**
 * The inset stands between ".list31" and ".list32" so that its lettered points fall under the
 * first of the two numbered items. That is why the items are listed singly here, while the other
 * lists take one key.
 */
export const STATE_FORMS_CORRECTION_NY = stateNotice('paymentCorrectionNy', {
  subtitle: '.subHeading',
  back: 'home',
  items: [
    heading('.title1'),
    rich('.paragraph1'),
    list('decimal', '.list1'),
    rich('.paragraph2'),
    rich('.paragraph3'),
    list('decimal', '.list2'),
    rich('.paragraph4'),
    list('decimal', item('.list31'), inset(list('lower-latin', '.list311')), item('.list32')),
    rich('.paragraph5'),
    rich('.paragraph6'),
    list('decimal', '.list4'),
  ],
})

/** The data that stand for a person. */
const personalData = ({ firstName, addressLine1, mobilePhoneNumber }: UserData) =>
  [firstName, addressLine1, mobilePhoneNumber].join(' ')

/**
 * Unlike California's notice, this one has its own answer, isChecked, and shows the first name
 * alone. The toggle has to use the same field that start sets to false and data reads.
 */
export const STATE_FORMS_CONSUMER_CREDIT_NY = stateNotice('consumerCreditReportDisclosureNY', {
  title: '.title',
  subtitle: '.subtitle',
  button: 'onboardingCommon:readyToESign',
  footer: 'button',
  start: { isChecked: false },
  items: [
    rich('.text1_1'),
    { show: (_, __, { userData }) => <PersonalData name={userData.firstName} userData={userData} /> },
    rich('.text1_2'),
    list('disc', '.list'),
    rich('.text2'),
    { toggle: 'isChecked', look: 'card', text: '.text2' },
  ],
  sign: '.signElectronicallyText',
  // The person travels as one string: first name "A", address "B" and phone "C" give "A B C". A
  // missing part leaves its place empty, so without the address two spaces stand between "A" and
  // "C". The phone number goes in unformatted.
  data: ({ isChecked }, { userData }) => ({ agencyData: personalData(userData), isChecked }),
})
