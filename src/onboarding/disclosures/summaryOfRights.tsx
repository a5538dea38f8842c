/*
 * Lays out the summary of rights as a step: an introduction with links in a frame, a list of
 * rights, and a numbered list of the offices in charge. Small helpers turn a number into the text
 * keys of a right or an office, so the numbers here have to match the names in the translations.
 * Points that don't fit the pattern are written out in place.
 */
import Divider from '@mui/material/Divider'
import { box, entry, heading, item, link, list, paragraph, rich, runs, words } from '#/onboarding/kit/blocks.tsx'
import { step } from '#/onboarding/kit/step.tsx'

/** A right with its title and text, by its number: `.li1` and `.text1`. */
const right = (number: number) => entry(`.li${number}`, `.text${number}`)

/** A right that names an address within its text. */
const rightWithLink = (number: number) =>
  entry(`.li${number}`, paragraph(`.text${number}`, link(`.link${number}`), `.text${number}AfterLink`))

/** An office, in a frame: whom it looks after, and where it is. */
const office = (number: number) =>
  box(<strong>{words(`.cardWithBorder_${number}.title`)}</strong>, words(`.cardWithBorder_${number}.paragraph_1`))

/**
 * Like office, but with a lettered list in place of the paragraph, for a frame that names several
 * offices.
 */
const offices = (number: number) =>
  box(
    <strong>{words(`.cardWithBorder_${number}.title`)}</strong>,
    list('lower-latin', `.cardWithBorder_${number}.li_1`),
  )

/**
 * The first two offices are written out because they have lettered lists; the others follow from
 * their number by fixed distances. Number 3 gives '.li_17', '.paragraph_12' and frame 3, and
 * number 9 gives '.li_23', '.paragraph_18' and frame 9. Adding a point in the middle shifts these
 * distances.
 */
export const DISCLOSURE_FCRA = step({
  ns: ['onboardingDisclosure', 'onboardingCommon'],
  keys: 'onboardingDisclosure:backgroundFCRA',
  reads: true,
  items: [
    heading('.subtitle'),
    '.p1',
    box(
      words('.forMoreInformation.text'),
      link('.forMoreInformation.link'),
      words('.forMoreInformation.textAfterLink'),
      <Divider />,
      words('.forMoreInformationEsp.text'),
      link('.forMoreInformationEsp.link'),
      words('.forMoreInformationEsp.textAfterLink'),
    ),
    list(
      'disc',
      right(1),
      entry('.li2', '.text2', list('circle', ...[1, 2, 3, 4, 5].map((bullet) => item(`.bullet2${bullet}`)))),
      rightWithLink(3),
      right(4),
      right(5),
      right(6),
      rightWithLink(7),
      right(8),
      right(9),
      <li>
        {words('.li10')}
        <div>
          <strong>
            {words('.upperCaseText10')} {words('.p10')}
          </strong>
        </div>
        {rich('.text10', ...runs(3))}
      </li>,
      entry('.li11', '.p111'),
      rightWithLink(12),
    ),
    heading('.p2'),
    list(
      'decimal',
      <li>
        {words('.li_13')}
        {list('lower-latin', '.li_14')}
        {offices(1)}
      </li>,
      <li>
        {words('.li_15')}
        {paragraph('.paragraph_11')}
        {list('lower-latin', '.li_16')}
        {offices(2)}
      </li>,
      ...[3, 4, 5, 6, 7, 8, 9].map((number) => (
        <li key={number}>
          {words(`.li_${number + 14}`)}
          {paragraph(`.paragraph_${number + 9}`)}
          {office(number)}
        </li>
      )),
    ),
  ],
})
