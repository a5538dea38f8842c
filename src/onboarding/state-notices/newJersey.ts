/*
 * Defines three New Jersey notices. The first two are only read, while the third asks for a
 * signature.
 */
import { centred, heading, inset, italic, item, link, list, paragraph, rich } from '#/onboarding/kit/blocks.tsx'
import { stateNotice } from '#/onboarding/state-notices/stateNotice.tsx'

/**
 * The lists nest three deep: numbers, then letters, then a marker in parentheses. Each inset
 * belongs beneath the item before it, so ".list11" details ".list1".
 */
export const STATE_FORMS_CONSCIENTIOUS_NJ = stateNotice('employeeProtectionActNJ', {
  keepReading: true,
  items: [
    list(
      'decimal',
      item('.list1'),
      inset(list('lower-latin', '.list11', inset(list('in-parentheses', '.list111')))),
      item('.li2'),
    ),
    rich('.forMoreInfo'),
    rich('.notice'),
  ],
})

export const STATE_FORMS_FREEOFGENDER_NJ = stateNotice('paymentFreeOfGenderNJ', {
  subtitle: false,
  back: 'home',
  keepReading: true,
  items: [
    italic(paragraph('.subHeading')),
    heading('.federalLaw'),
    rich('.paragraph1'),
    paragraph('.content_text_4', link('.content_link_1')),
    heading('.newJerseyLaw'),
    rich('.paragraph2'),
    paragraph('.content_text_8', link('.content_link_2'), '.content_text_9', link('.content_link_3')),
    centred(heading('.notice')),
  ],
})

/**
 * The only one of the three with a sign text, and so with a button text of its own.
 */
export const STATE_FORMS_GENDEREQUITY_NJ = stateNotice('acknowledgmentOfReceiptsNJ', {
  subtitle: false,
  back: 'home',
  footer: 'button',
  button: '.readyToESign',
  items: ['.iAcknowledge', list('decimal', '.list1'), '.iHaveRead'],
  sign: 'onboardingCommon:dialogText2',
})
