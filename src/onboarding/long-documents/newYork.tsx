/*
 * Lays out the New York addendum by sections, each with one or more titled pages. The sections are
 * flattened into one run of numbered pages for the reader, while the index groups the same pages
 * again under the headings of their sections. The order in `sections` therefore decides both the
 * index and the reading order.
 */
import { heading } from '#/onboarding/kit/blocks.tsx'
import { step } from '#/onboarding/kit/step.tsx'
import type { ContentItem } from '#/onboarding/long-documents/content.tsx'
import { type DocumentPage, readerOf } from '#/onboarding/long-documents/reader.tsx'
import { contents, withPages } from '#/onboarding/long-documents/withPages.tsx'

/**
 * The last namespace is here for the text that the reader gets as `next`.
 */
const ns = ['onboardingPaperwork', 'onboardingCommon', 'onboardingGeneral']
const keys = 'onboardingPaperwork:OnboardingPaperwork_states.newYorkAddendum'

/** The sections of the index, and their pages by the text that is the title. */
const sections: Record<string, [title: string, ...ContentItem[]][]> = {
  introduction: [['title', 'trans .subtitle1']],
  supplementToPolicyAgainstDiscrimination: [
    [
      'subtitle1',
      'trans .content1.paragraph_1',
      'trans .content1.paragraph_2',
      'link .content1.link1',
      'trans .content1.paragraph_3',
      'trans .content1.paragraph_4.paragraph_4_1',
      'trans .content1.paragraph_4.paragraph_4_2',
      'link .content1.paragraph_4.link1',
      'trans .content1.paragraph_4.paragraph_4_3',
      'link .content1.paragraph_4.link2',
      'trans .content1.paragraph_4.paragraph_4_4',
      'trans .content1.paragraph_4.paragraph_4_5',
      'link .content1.paragraph_4.link3',
      'trans .content1.paragraph_4.paragraph_4_6',
      'trans .content1.paragraph_4.paragraph_4_7',
      'link .content1.paragraph_4.link4',
      'trans .content1.paragraph_4.paragraph_4_8',
      'trans .content1.paragraph_4.paragraph_4_9',
      'link .content1.paragraph_4.link5',
      'trans .content1.paragraph_4.paragraph_4_10',
    ],
    ['subtitle2', 'trans .content2'],
    ['subtitle3', 'trans .content3'],
    ['subtitle4', 'trans .content4'],
    ['subtitle5', 'trans .content5'],
  ],
  timeOffFromNY: [
    ['subtitle1', 'trans .content1.paragraph_1', 'link .content1.link1', 'trans .content1.paragraph_2'],
    ['subtitle2', 'trans .content2'],
    ['subtitle3', 'trans .content3'],
    [
      'subtitle4',
      'trans .content4.paragraph_1',
      'trans .content4.paragraph_2',
      'link .content4.link1',
      'trans .content4.paragraph_3',
    ],
    ['subtitle5', 'trans .content5'],
  ],
  lactationPolicies: [
    ['subtitle1', 'trans .content1'],
    ['subtitle2', 'trans .content2'],
  ],
  workSchedules: [
    ['subtitle1', 'trans .content1'],
    ['subtitle2', 'trans .content2'],
    ['subtitle3', 'trans .content3'],
    ['subtitle4', 'trans .content4'],
  ],
  associateHandbookAddendumAcknowledgement: [['title', 'trans .content']],
}

/**
 * Numbers are given after flattening, so they run on through the sections: the introduction is
 * page 1, the five pages of the next section are 2 to 6, and the last page is 18. Numbering inside
 * the first step would begin at 1 in each section. `keys` stays on the page, as its dotted names
 * lie below the section, and the title lives on only in the full key of the heading.
 */
const newYorkAddendumPages = Object.entries(sections)
  .flatMap(([section, pages]) => pages.map(([title, ...content]) => ({ keys: `${keys}.${section}`, title, content })))
  .map(({ title, ...page }, index): DocumentPage => ({ ...page, page: index + 1, heading: `${page.keys}.${title}` }))

/**
 * Filtering keeps the numbers from the whole run, so the index of `timeOffFromNY` leads to 7 to
 * 11. Pages are matched by their whole `keys`, which has to be built here just as it is above, or
 * the section's list would be empty. Each section needs a `title` text for its heading, even where
 * its pages use other titles.
 */
export const PAPERWORK_NY_ADDENDUM = withPages(
  step({
    ns,
    keys,
    subtitle: false,
    button: 'onboardingCommon:readyToESign',
    footer: 'button',
    items: Object.keys(sections).flatMap((section) => [
      heading(`.${section}.title`),
      contents(newYorkAddendumPages.filter((page) => page.keys === `${keys}.${section}`)),
    ]),
    sign: 'onboardingCommon:iHaveReceivedReadUnderstand',
  }),
  readerOf(newYorkAddendumPages, { ns, next: 'onboardingGeneral:progress.next', isTitleInBody: true }),
)
