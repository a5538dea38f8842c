/*
 * Defines a long guide as a single step of five pages, which share one title, one subtitle and one
 * sign text. The items of a page are listed in reading order, and their text names carry the
 * number of the page, from `.subStep1` to `.subStep5`. Two sentences with a link in them are put
 * together beforehand from three texts each and then placed among the items like the rest.
 */
import { Environment } from '#/lib/environment.ts'
import { box, heading, inset, item, link, list, rich, words } from '#/onboarding/kit/blocks.tsx'
import { step } from '#/onboarding/kit/step.tsx'

/**
 * Read once when the module loads, so `whereHoursAreEntered` is settled for the whole session.
 */
const { clientTimePortal: url } = Environment

/**
 * Without a portal address the middle piece is still shown, as plain words from the same text, so
 * the sentence stays whole. The line breaks between the pieces give no blank in JSX; what
 * separates them has to come from the texts.
 */
const whereHoursAreEntered = (
  <div>
    {words('.subStep2.paragraph_8.item1')}
    {url ? link('.subStep2.paragraph_8.item2', { url }) : words('.subStep2.paragraph_8.item2')}
    {words('.subStep2.paragraph_8.item3')}
  </div>
)

/**
 * The blank between the link and the last piece counts only because both stand on one line. With a
 * line break there JSX would drop it.
 */
const whereWorkIsOffered = (
  <div>
    {words('.subStep5.paragraph_8.item1')}
    {link('.subStep5.paragraph_8.item2', { scheme: '' })} {words('.subStep5.paragraph_8.item3')}
  </div>
)

/**
 * The step's button says `next`; only the last page names another, `readyToESign`, so a page added
 * behind it would need that button moved along. On the second page each inner list is an argument
 * of its own right behind its item: A, the list of A, B, the list of B. Move an item and its list
 * together, or the list ends up under the wrong letter.
 */
export const CLIENT_FORMS_CVS_CONTIGENT_WORKFORCE_GUIDE = step({
  ns: ['onboardingCommon', 'onboardingClientForms'],
  keys: 'onboardingClientForms:rivUrerezed.contigentWorkforceGuide',
  title: '.header',
  subtitle: '.subHeader',
  footer: 'button',
  button: 'onboardingCommon:next',
  keepReading: true,
  pages: [
    {
      items: [rich('.subStep1.paragraph_1'), list('disc', '.subStep1.list'), box(words('.subStep1.paragraph_2'))],
    },
    {
      items: [
        heading('.subStep2.assignments'),
        rich('.subStep2.paragraph_1'),
        list('disc', '.subStep2.listItem_1'),
        heading('.subStep2.appearance'),
        '.subStep2.paragraph_3',
        heading('.subStep2.dressPolicy'),
        '.subStep2.paragraph_4',
        list(
          'lower-latin',
          item('.subStep2.listItem_A'),
          inset(list('disc', item('.subStep2.listItem_A_list'))),
          item('.subStep2.listItem_B'),
          inset(list('disc', item('.subStep2.listItem_B_list'))),
        ),
        box(words('.subStep2.paragraph_5')),
        '.subStep2.paragraph_6',
        '.subStep2.paragraph_7',
        heading('.subStep2.timeKeeping'),
        whereHoursAreEntered,
        '.subStep2.paragraph_9',
      ],
    },
    {
      items: [
        heading('.subStep3.businessExpenses'),
        '.subStep3.paragraph_1',
        heading('.subStep3.attendance'),
        rich('.subStep3.paragraph_2'),
        list('disc', '.subStep3.listItem_1'),
        '.subStep3.paragraph_6',
        heading('.subStep3.assignmentCompletition'),
        '.subStep3.paragraph_7',
        heading('.subStep3.parking'),
        '.subStep3.paragraph_8',
        heading('.subStep3.siteAccess'),
        '.subStep3.paragraph_9',
        '.subStep3.paragraph_10',
        heading('.subStep3.emergencies'),
        '.subStep3.paragraph_11',
        heading('.subStep3.security'),
        '.subStep3.paragraph_12',
      ],
    },
    {
      items: [
        heading('.subStep4.facilities'),
        '.subStep4.paragraph_1',
        heading('.subStep4.nonSmokingPolicy'),
        '.subStep4.paragraph_2',
        heading('.subStep4.allRivUrerezed'),
        '.subStep4.paragraph_3',
        '.subStep4.paragraph_4',
        heading('.subStep4.personalBusiness'),
        '.subStep4.paragraph_5',
        heading('.subStep4.personalPhoneCalls'),
        '.subStep4.paragraph_6',
        '.subStep4.paragraph_7',
        '.subStep4.paragraph_8',
        '.subStep4.paragraph_9',
        heading('.subStep4.healthAndSafety'),
        '.subStep4.paragraph_10',
        heading('.subStep4.workplaceViolencePolicy'),
        rich('.subStep4.paragraph_11'),
        list('disc', '.subStep4.listItem1'),
        '.subStep4.paragraph_13',
      ],
    },
    {
      button: 'onboardingCommon:readyToESign',
      items: [
        heading('.subStep5.drugAlcoholPolicy'),
        rich('.subStep5.paragraph_1'),
        list('disc', '.subStep5.listItem_1'),
        rich('.subStep5.paragraph_3'),
        heading('.subStep5.diversity'),
        '.subStep5.paragraph_6',
        heading('.subStep5.disabilities'),
        '.subStep5.paragraph_7',
        heading('.subStep5.rivUrerezedEmployment'),
        whereWorkIsOffered,
        heading('.subStep5.causesForTermination'),
        '.subStep5.paragraph_9',
        list('disc', '.subStep5.listItem_4'),
        rich('.subStep5.paragraph_10'),
      ],
    },
  ],
  sign: '.dialogText',
})
