/*
 * Holds a manual as sections of pages and shows it behind a step that is signed. The sections are
 * flattened into one array, in which each page learns its section's number and whether it is the
 * first or last there. The index lists the first page of each section by its position in that
 * array; the view opens at this position and walks on until the section ends. The blocks are made
 * once, as the module loads, and find their texts through the provider that the view puts around
 * them.
 */
import Box from '@mui/material/Box'
import { createElement, Fragment, type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { WarningTriangleIcon } from '#/components/icons/fixedIcons.tsx'
import { Environment } from '#/lib/environment.ts'
import {
  bold,
  Framed,
  heading,
  inset,
  item,
  link,
  list,
  paragraph,
  rich,
  small,
  tip,
  words,
} from '#/onboarding/kit/blocks.tsx'
import { step } from '#/onboarding/kit/step.tsx'
import { StepPage } from '#/onboarding/kit/StepPage.tsx'
import { stepTexts, StepTextsProvider } from '#/onboarding/kit/texts.tsx'
import { example } from '#/onboarding/long-documents/ExampleCard.tsx'
import { contents, type PageViewProps, withPages } from '#/onboarding/long-documents/withPages.tsx'

/**
 * Every translation key below carries its namespace, directly or through `manual`, so the order
 * here doesn't decide where a text is found.
 */
const ns = ['onboardingCommon', 'onboardingClientForms']
/**
 * The index has its texts below `.mainPage`, each page below its own `keys`: on the first page,
 * `.paragraph_1` becomes this path followed by `.FieldGlasManualPage1.paragraph_1`.
 */
const manual = 'onboardingClientForms:rivUrerezed.manual'

/**
 * Puts several texts into one frame, as the page before the questions does with two. The text's
 * name is the React key, so a name may occur only once in a warning.
 */
const warning = (...texts: string[]) => (
  <Framed icon={<WarningTriangleIcon />}>
    {texts.map((text) => (
      <Fragment key={text}>{small(text)}</Fragment>
    ))}
  </Framed>
)

/**
 * Read once, as the module loads. Without an address, the second section shows the same text as
 * plain words instead of a mail link.
 */
const support = Environment.clientTimePortalSupport

/**
 * The names count from 1: `questions(9)` asks for `.paragraph_1Question` and `.paragraph_1Answer`
 * up to 9. The count has to match the translations, as nothing here checks that a text exists.
 * Both pages of questions can begin at 1 because their `keys` differ.
 */
const questions = (count: number) =>
  Array.from({ length: count }, (_, index) => (
    <Box
      key={index}
      sx={{ display: 'grid', gap: '0.5rem', paddingBottom: '1.25rem', borderBottom: 1, borderColor: 'divider' }}
    >
      <strong>Q. {words(`.paragraph_${index + 1}Question`)}</strong>
      <span>
        <strong>A.</strong> {words(`.paragraph_${index + 1}Answer`)}
      </span>
    </Box>
  ))

/**
 * A page as it is written down. Its number, heading and place in the section aren't given here but
 * follow from where it stands in `manualSections`.
 */
interface ManualPage {
  /** Where its texts lie in the manual. */
  keys: string
  /**
   * Either true or left out; the view hands it to `StepPage` as it is.
   */
  keepReading?: true
  /** The text of its button, where that is the same in every language. */
  button?: string
  /**
   * The view spreads these as separate children, so blocks without a React key cause no warning.
   * They are made outside any component and can't call hooks themselves.
   */
  items: ReactNode[]
}

/**
 * The outer order numbers the sections, the inner one is the order in which the button leads
 * through the pages. A section put in between moves the numbers of all after it, and with them the
 * `.mainPage.item` texts that are their headings: the second section takes `item2`. Positions in
 * the flattened array move too, but are worked out anew from this one.
 */
const manualSections: ManualPage[][] = [
  [
    {
      keys: 'FieldGlasManualPage1',
      keepReading: true,
      button: 'Done',
      items: [
        bold('.paragraph_1'),
        rich('.paragraph_2'),
        list('disc', '.list'),
        small('.paragraph_4'),
        tip('.icon_text'),
      ],
    },
  ],
  [
    {
      keys: 'FieldGlasManualPage2_step1',
      items: [
        heading('.paragraph_1_bold'),
        small('.paragraph_2_example'),
        example('.paragraph_3_example', 'ExampleOfEmailFromFieldgrass'),
        heading('.paragraph_4'),
        list('disc', '.list', inset(support ? link('.link', { url: `mailto:${support}` }) : words('.link'))),
        warning('.icon_text'),
      ],
    },
    {
      keys: 'FieldGlasManualPage2_step2',
      keepReading: true,
      items: [
        heading('.paragraph_1_bold'),
        heading('.paragraph_2_bold'),
        list('disc', '.list_1.item1', inset(list('decimal', '.list_1.subitem1')), '.list_1.item2'),
        small('.paragraph_3_example'),
        example('.paragraph_4_example', 'ExampleOfFieldglassRegistration'),
        heading('.paragraph_5_bold'),
        list('disc', '.list_2.item1'),
        small('.paragraph_6_example'),
        example('.paragraph_7_example', 'ExampleOfFieldglassDesktop-1'),
      ],
    },
    {
      keys: 'FieldGlasManualPage2_step3',
      items: [
        heading('.paragraph_1_bold'),
        list(
          'disc',
          <li>
            <strong>{words('.list_1.item1_url')}</strong>: {link('.list_1.item1_link', { scheme: '' })}
          </li>,
          '.list_1.item2',
        ),
        small('.paragraph_3_example'),
        example('.paragraph_4_example', 'ExampleOfFieldglassDesktop'),
      ],
    },
  ],
  [
    {
      keys: 'FieldGlasManualPage3',
      items: [
        heading('.subtitle'),
        rich('.paragraph_1'),
        rich('.paragraph_2'),
        rich('.paragraph_3'),
        list('decimal', '.list'),
        rich('.paragraph_5_example'),
        example('.paragraph_6_example', 'ExampleOfFieldgrassHomePage-2'),
        warning('.icon_text'),
      ],
    },
  ],
  [
    { keys: 'FieldGlasManualPage4_step1', items: [heading('.paragraph_1_bold'), list('disc', '.list')] },
    {
      keys: 'FieldGlasManualPage4_step2',
      items: [
        heading('.subtitle'),
        rich('.paragraph'),
        example('.paragraph_5_example', 'ExampleOfFieldgrassHomePage-1'),
      ],
    },
    {
      keys: 'FieldGlasManualPage4_step3',
      keepReading: true,
      items: [
        heading('.paragraph_big'),
        list(
          'decimal',
          item('.paragraph_1'),
          inset(warning('.paragraph_1_icon')),
          <li>
            {small('.paragraph_2_notbold')}
            {bold('.paragraph_2_bold')}
            {list('disc', item('.paragraph_2_list1'))}
            {warning('.paragraph_2_icon')}
            {list('disc', '.paragraph_2_list2')}
          </li>,
          '.paragraph_3',
          inset(list('disc', '.list_1')),
        ),
        small('.paragraph_7_example'),
        example('.paragraph_8_example', 'ExampleofAccessTimeSheet-NonCaliforniaResidents'),
      ],
    },
    {
      keys: 'FieldGlasManualPage4_step4',
      keepReading: true,
      items: [
        heading('.paragraph_big'),
        list(
          'decimal',
          item('.paragraph_1'),
          inset(warning('.paragraph_1_icon')),
          <li>
            {small('.paragraph_2_notbold')}
            {bold('.paragraph_2_bold')}
            {paragraph(<strong>2a.</strong>, '.paragraph_2_list1')}
            {paragraph('.paragraph_2_list1plus')}
            {paragraph(<strong>2b.</strong>, '.paragraph_2_list2')}
            {paragraph('.paragraph_2_list2plus')}
            {paragraph('.paragraph_2_list2plus1')}
          </li>,
          '.list',
          inset(list('disc', '.list_1')),
        ),
        small('.paragraph_6_example'),
        example('.paragraph_7_example', 'ExampleofAccessTimeSheet-CaliforniaResidents'),
      ],
    },
    {
      keys: 'FieldGlasManualPage4_step5',
      items: [
        heading('.paragraph_big'),
        small('.paragraph'),
        rich('.paragraph_1_example'),
        example('.paragraph_2_example', 'ExampleofTimeSheetList'),
      ],
    },
    {
      keys: 'FieldGlasManualPage4_step6',
      items: [
        heading('.paragraph_big'),
        small('.paragraph'),
        list('disc', '.list'),
        small('.paragraph_1_example'),
        example('.paragraph_2_example', 'ExampleofEditRejectedTimeSheet'),
      ],
    },
  ],
  [
    {
      keys: 'FieldGlasManualPage5',
      keepReading: true,
      items: [
        warning('.icon_text1', '.icon_text2'),
        heading('.paragraph_big'),
        paragraph('.paragraph_1notbold1', <strong>{words('.paragraph_1bold')}</strong>),
        list('decimal', '.list_1.item1'),
        small('.list_1.list_2_example'),
        example('.list_1.list_2_example2', 'ExampleOfFieldgrassHomePage'),
        // Goes on after the two items above the example.
        list({ marker: 'decimal', start: 3 }, '.list_1.item_2'),
        rich('.paragraph_2'),
      ],
    },
  ],
  [
    { keys: 'FieldGlasManualPage6FAQ1', keepReading: true, items: questions(9) },
    { keys: 'FieldGlasManualPage6FAQ2', keepReading: true, items: questions(7) },
  ],
]

/**
 * The position in this array is what the index passes on and the view counts by. The six sections
 * begin at 0, 1, 4, 5, 11 and 12; the page at 5 has the number 4, as it opens the fourth section.
 * First and last are found by identity, and a section of one page is both.
 */
const pages = manualSections.flatMap((section, index) =>
  section.map((page) => ({
    ...page,
    number: index + 1,
    heading: `${manual}.mainPage.item${index + 1}`,
    isFirst: page === section[0],
    isLast: page === section.at(-1),
  })),
)

/** Shows the pages of a section one after the other; the last one leads back to the index. */
function ManualPageView({ activePage, onClose, flow }: PageViewProps) {
  // This `t` serves the full keys of title and button; the blocks take theirs from the provider.
  // `activePage` only sets where the view begins, later turns are its own state. The `key` on
  // `StepPage` mounts it anew for each page, so nothing it remembers of one page carries over to
  // the next. Counting up can't run past the array, because the manual's last page is also the
  // last of its section and closes instead. Going back closes the section from whichever page is
  // on show.
  const { t } = useTranslation(ns)
  const [index, turnTo] = useState(activePage)
  const { keys, number, heading: title, isLast, items, keepReading, button } = pages[index]!
  return (
    <StepTextsProvider value={stepTexts(t, `${manual}.${keys}`)}>
      <StepPage
        key={index}
        ns={ns}
        flow={flow}
        look="detail"
        title={`${number}. ${t(title)}`}
        subtitle={t(`${manual}.mainPage.subHeader2`)}
        onBack={onClose}
        keepReading={keepReading}
        footer="button"
        buttonText={button ?? t(isLast ? 'onboardingCommon:done' : 'onboardingCommon:next')}
        onNext={() => (isLast ? onClose() : turnTo(index + 1))}
      >
        {createElement(Fragment, null, ...items)}
      </StepPage>
    </StepTextsProvider>
  )
}

/**
 * The position has to be taken before the other pages are dropped: the third section opens at 4,
 * while counting the first pages alone would give 2 and open a page of the second section.
 */
export const CLIENT_FORMS_CVS_MANUAL = withPages(
  step({
    ns,
    keys: `${manual}.mainPage`,
    subtitle: '.subHeader',
    button: 'onboardingCommon:readyToESign',
    footer: 'button',
    items: [
      bold('.content_text'),
      contents(pages.flatMap((page, index) => (page.isFirst ? [{ ...page, page: index }] : []))),
    ],
    sign: 'onboardingCommon:signElectronicallyText',
  }),
  ManualPageView,
)
