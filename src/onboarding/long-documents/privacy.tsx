/*
 * Builds the employee and contractor privacy notice as one step with an index and thirteen pages.
 * The rows of texts become page records, and those same records feed both the index entries and
 * the reader, so the two cannot list different pages. Choosing an entry opens the reader at that
 * page's number, and closing it leads back to the index.
 */
import { heading, muted, rich } from '#/onboarding/kit/blocks.tsx'
import { returnButton } from '#/onboarding/kit/ReturnButton.tsx'
import { step } from '#/onboarding/kit/step.tsx'
import { pathOf } from '#/onboarding/kit/stepKeys.ts'
import type { ContentItem } from '#/onboarding/long-documents/content.tsx'
import { type DocumentPage, readerOf } from '#/onboarding/long-documents/reader.tsx'
import { contents, withPages } from '#/onboarding/long-documents/withPages.tsx'

const ns = ['onboardingPaperwork', 'onboardingCommon']
const keys = 'onboardingPaperwork:OnboardingPaperwork.employeeAndContractorPrivacyInformation'
const hub = pathOf('PAPERWORK_EMPLOYMENT')

/**
 * A row's position decides its page number, so a row added or moved in the middle shifts the
 * heading keys of all that follow.
 */
const sections: ContentItem[][] = [
  ['trans .page1'],
  ['trans .text1', 'transUl .list1', 'transUlNested .list1_1', 'transUl .list1_rest_1'],
  ['body1 .103Section1', 'transOl .list2', ['transOlNested .list2_1', { list_type: 'a' }]],
  ['trans .page4'],
  ['trans .page5'],
  ['trans .page6content', 'transUl .page6list', 'transUlNested .page6listNested', 'transUl .page6list2'],
  ['body1 .107Section1'],
  ['trans .page8paragraph', 'transUl .page8list', 'trans .page8paragraph1'],
  ['trans .page9paragraph'],
  ['trans .page10paragraph'],
  ['body1 .111Section1'],
  ['trans .page12paragraph'],
  ['body1 .113Section1'],
]

/**
 * Row 0 becomes page 101 and row 12 page 113; row 2 thus takes its title from "103Heading". The
 * numbers must stay consecutive, because the reader turns the page by adding one.
 */
const privacyInformationPages = sections.map((content, index): DocumentPage => {
  const page = 101 + index
  return { page, heading: `${keys}.${page}Heading`, keys, content }
})

export const PAPERWORK_CONTRACT = withPages(
  step({
    ns,
    keys: 'onboardingPaperwork:OnboardingPaperwork.508_employeeContractor',
    title: '.heading',
    subtitle: '.subHeading',
    isDetail: true,
    footer: false,
    back: hub,
    items: [
      // The date of the notice reads the same in every language.
      muted('.lastUpdated', 'May 5, 2020'),
      rich('.text1'),
      heading('.section_2_heading'),
      contents(privacyInformationPages),
      heading('.acknowledgment'),
      muted('.signature'),
      returnButton('onboardingCommon:done', hub),
    ],
  }),
  readerOf(privacyInformationPages, { ns }),
)
