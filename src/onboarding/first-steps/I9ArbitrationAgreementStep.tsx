/*
 * Declares an agreement to be signed, with no input of its own: a text that names the user, then
 * two headed sections in page order. The second list mixes text keys with ready-made li elements,
 * because those set a link or a mail address between two runs of words.
 */
import { heading, link, list, mailLink, Rich, rich, words } from '#/onboarding/kit/blocks.tsx'
import { step } from '#/onboarding/kit/step.tsx'

export const I9_ARBITRATION_AGREEMENT = step({
  ns: ['onboardingDisclosure', 'onboardingCommon'],
  keys: '502_voluntaryDispute',
  title: '.title',
  subtitle: '.subtitle',
  button: '.readyToESign',
  footer: 'button',
  keepReading: true,
  sign: 'onboardingCommon:iHaveReceivedReadAgree',
  items: [
    {
      // filter(Boolean) drops a missing part before joining, so a first name alone leaves no stray
      // blank and two missing names give an empty text.
      show: (_, __, { userData: { firstName, lastName } }) => (
        <Rich text=".text_1" values={{ legalName: [firstName, lastName].filter(Boolean).join(' ') }} />
      ),
    },
    heading('.sectionHeading_1'),
    list('lower-latin', '.list_1'),
    '.text_2',
    list(
      'decimal',
      <li>
        {words('.list_2_1_1')} {link('.list_2_1_linkTitle', { address: '.list_2_1_link', scheme: '', isAnchor: true })}
        {words('.list_2_1_2')}
      </li>,
      '.list_2_part1',
      <li>
        {words('.list_2_9_1')} {mailLink('.list_2_email')}
        {words('.list_2_9_2')}
      </li>,
      '.list_2_part2',
    ),
    heading('.sectionHeading_2'),
    rich('.text_3'),
  ],
})
