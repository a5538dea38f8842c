/*
 * Holds the steps that are not tied to one client: the intro to the client forms and the agreement
 * on a non-standard working week. The agreement takes the client's name from the onboarding
 * parameters, both for its text and for its data, and shows a fixed table below the text. Further
 * step names are exported for the same agreement.
 */
import Box from '@mui/material/Box'
import { rich, words } from '#/onboarding/kit/blocks.tsx'
import { intro } from '#/onboarding/kit/intro.tsx'
import { step } from '#/onboarding/kit/step.tsx'

export const CLIENT_FORMS_INTRO = intro({
  ns: 'onboardingClientForms',
  picture: 'clientForms',
  title: 'intro.heading',
  text: 'intro.description',
})

/**
 * Each number makes one row out of two texts: 1 reads `.tableRow1_1` and `.tableRow2_1`. The
 * header is the table's first row, so the coloured `nth-of-type(2)` is the row of number 1;
 * another row above it would shift the colour.
 */
const rows = [1, 2, 3, 4, 5, 6, 7, 8]

/** How a week is counted; where it begins and ends stands out. */
const weekTable = (
  <Box
    component="table"
    sx={{
      borderCollapse: 'collapse',
      lineHeight: 1.5,
      '& td, & th': { border: '1px solid #000', padding: '0.5rem', textAlign: 'start', verticalAlign: 'top' },
      '& th, & tr:nth-of-type(2) td:first-of-type, & tr:last-of-type td:last-of-type': { color: 'error.dark' },
    }}
  >
    <tbody>
      <tr>
        <th colSpan={2}>{words('.tableHeader')}</th>
      </tr>
      {rows.map((row) => (
        <tr key={row}>
          <td>{words(`.tableRow1_${row}`)}</td>
          <td>{words(`.tableRow2_${row}`)}</td>
        </tr>
      ))}
    </tbody>
  </Box>
)

/** The agreement that several clients ask for, under a step of each. */
export const CLIENT_FORMS_NSWW = step({
  ns: ['onboardingClientForms', 'onboardingCommon'],
  keys: 'onboardingClientForms:nonStandardWorkingWeekForm',
  title: '.title',
  subtitle: false,
  button: 'onboardingCommon:readyToESign',
  footer: 'button',
  items: [
    {
      show: (_, __, { onboardingParameters: { clientName } }) => {
        // Without a word the translation would show its own.
        const name = clientName || ' '
        // The name is handed over three times, once for each place between the first and the last
        // piece.
        return rich('.text1', 'content_p1', name, name, name, 'content_p2')
      },
    },
    '.text2',
    weekTable,
  ],
  sign: '.signElectronicallyText',
  // The name goes in as it is, without the blank that stands in for it on the page. The weekdays
  // are fixed English words, whatever the language.
  data: (_, { onboardingParameters: { clientName } }) => ({ clientName, sunday: 'Sunday', saturday: 'Saturday' }),
})

/**
 * The same object under another name, not a copy: a change to the agreement reaches every client
 * that uses it.
 */
export const CLIENT_FORMS_CVS_NON_STANDARD_WORK_WEEK = CLIENT_FORMS_NSWW

export const CLIENT_FORMS_MCKESSON_NON_STANDARD_WORK_2 = CLIENT_FORMS_NSWW

export const CLIENT_FORMS_RADIAL_NON_STANDARD_WORKWEEK_5 = CLIENT_FORMS_NSWW
