/*
 * Lays out the California addendum as data: rows of a page name and its content items become
 * pages, and these feed both the index of the step and the reader that shows them. The rows hold
 * names of texts, not the texts themselves, so wording changes in the translations and only order
 * and form change here.
 */
import { heading } from '#/onboarding/kit/blocks.tsx'
import { step } from '#/onboarding/kit/step.tsx'
import { documentPages, readerOf } from '#/onboarding/long-documents/reader.tsx'
import { contents, withPages } from '#/onboarding/long-documents/withPages.tsx'

/**
 * The step and the reader both get this list. Keys without a dot name their namespace themselves,
 * such as `onboardingCommon:readyToESign`, so that namespace has to be in it.
 */
const ns = ['onboardingPaperwork', 'onboardingCommon']
const keys = 'onboardingPaperwork:OnboardingPaperwork_states.californiaAddendum'

/**
 * Fourteen names, row by row: `.tableRow_1.cell_1`, `.tableRow_1.cell_2`, `.tableRow_2.cell_1` and
 * so on. The `table` kind takes them two by two, the first pair as the heads, so the cells of a
 * row must stay next to each other.
 */
const wages = [1, 2, 3, 4, 5, 6, 7].flatMap((row) => [1, 2].map((cell) => `.tableRow_${row}.cell_${cell}`))

/**
 * An item is split at each space, hence the single spaces in the joined table row. Names with a
 * dot are looked up below the keys of the texts around them; those after the table in H210 spell
 * out `keys`, so they stay as they are wherever the page's own texts lie.
 */
const californiaAddendumPages = documentPages(keys, 101, [
  ['H202_introduction', 'trans .paragraph1'],
  ['H203_californiaPolicy', 'trans .text1', 'transUl .list1', 'trans .text2'],
  [
    'H204_leavesOfAbsence',
    'transHeading .pageh204heading',
    'trans .pageh204paragraph',
    'transSmall .pageh204paragraph1',
    'trans .pageh204paragraph2',
    'transOl .pageh204list',
    'transSmall .pageh204disc',
    'trans .pageh204paragraph3',
    'transUl .pageh204list1',
    'trans .pageh204paragraph4',
    'transUl .pageh204list2',
    'trans .pageh204paragraph5',
    'transUl .pageh204list3',
    'trans .pageh204paragraph6',
  ],
  [
    'H205_incomeReplacementLeave',
    'transHeading .pageh205heading',
    'trans .pageh205paragraph1',
    'transHeading .pageh205heading2',
    'trans .pageh205paragraph2',
    'transOl .pageh205list1',
    'trans .pageh205paragraph3',
    'transOl .pageh205list2',
    'trans .pageh205paragraph4',
    'transUl .pageh205list3',
    'trans .pageh205paragraph5',
  ],
  [
    'H207_lactationPolicies',
    'trans .pageh207paragraph1',
    'transHeading .pageh207heading',
    'trans .pageh207paragraph2',
    'transHeading .pageh207heading1',
    'trans .pageh207paragraph3',
    'transOl .pageh207list',
    'transHeading .pageh207heading2',
    'trans .pageh207paragraph4',
    'transUl .pageh207list2',
    'trans .pageh207paragraph5',
    'transHeading .pageh207heading3',
    'trans .pageh207paragraph6',
    'transUl .pageh207list3',
    'trans .pageh207paragraph7',
    'transUl .pageh207list4',
    'trans .pageh207paragraph8',
  ],
  ['H208_sanFranciscoFamilyFriendlyWorkplacePolicy', 'trans .pageh208paragraph'],
  ['H209_berkeleyFamilyFriendlyWorkplacePolicy', 'trans .pageh209paragraph'],
  [
    'H210_compensation',
    'trans .pageh210paragraph',
    `table ${wages.join(' ')}`,
    `transHeading ${keys}.pageh210heading`,
    `trans ${keys}.pageh210paragraph1`,
    `transHeading ${keys}.pageh210heading2`,
    `trans ${keys}.pageh210paragraph2`,
    `transHeading ${keys}.pageh210heading3`,
    `trans ${keys}.pageh210paragraph3`,
    `transHeading ${keys}.pageh210heading4`,
    `trans ${keys}.pageh210paragraph4`,
    `transUl ${keys}.pageh210list`,
    `trans ${keys}.pageh210paragraph5`,
    `transUl ${keys}.pageh210list1`,
    `trans ${keys}.pageh210paragraph6`,
    `transHeading ${keys}.pageh210heading5`,
    `trans ${keys}.pageh210paragraph7`,
  ],
  [
    'H211_safetyAndHealth',
    'transHeading .pageh211header',
    'trans .pageh211paragraph',
    'transHeading .pageh211header1',
    'trans .pageh211paragraph1',
  ],
  ['H212_associateHandbookAddendumAcknowledgement', 'trans .pageh212paragraph'],
  ['H213_acknowledgementAndReceipt', 'trans .pageh213paragraph'],
])

/**
 * Index and reader share one array, so what the index lists is what the reader can open.
 */
export const PAPERWORK_CA_ADDENDUM = withPages(
  step({
    ns,
    keys,
    subtitle: '.subHeader',
    button: 'onboardingCommon:readyToESign',
    footer: 'button',
    items: [heading('.title1'), contents(californiaAddendumPages)],
    sign: 'onboardingCommon:iHaveReceivedReadUnderstand',
  }),
  readerOf(californiaAddendumPages, { ns }),
)
