/*
 * Builds the two Oregon steps. The first asks for a filing status and a number of allowances, the
 * second for an additional amount and an exemption code, with a table of the codes below. In both,
 * one helper decides when the warning shows and when the step is ready, so the two agree. The
 * lists of statuses and codes also produce the numbered text keys, which makes their order matter.
 */
import Box from '@mui/material/Box'
import { heading, words } from '#/onboarding/kit/blocks.tsx'
import { amount, oneWord, wholeNumber } from '#/onboarding/kit/entries.ts'
import { flags } from '#/onboarding/kit/flags.ts'
import { stateStep } from '#/onboarding/tax/stateStep.ts'

/**
 * The position picks the label, so 'isMarried' is shown with '.status2'.
 */
const statuses = ['isSingle', 'isMarried', 'isMarriedAtHigherRate']

/**
 * Accepts one or two digits, so '0' and '99' pass. An empty field and '100' do not, which also
 * makes the field required.
 */
const isAllowed = (allowances: string) => /^\d{1,2}$/.test(allowances)

export const STATE_TAX_FORMS_FILLING_STATUS_OR = stateStep('OR.fillingStatus', {
  button: '.timeLeftText',
  start: { status: '', allowances: '' },
  items: [
    heading('.text1'),
    { choose: 'status', options: statuses.map((value, index) => ({ value, label: `.status${1 + index}` })) },
    { warning: '.error1', when: ({ status }) => status === '' },
    { input: 'allowances', type: 'digits', text: '.text2', note: '.text3', entry: wholeNumber },
    { warning: '.error2', when: ({ allowances }) => !isAllowed(allowances) },
  ],
  ready: ({ status, allowances }) => status !== '' && isAllowed(allowances),
  data: ({ status, allowances }) => ({ ...flags(status, statuses), allowances }),
})

const codes = 'ABCDEFGHJKLM'.split('')

/**
 * An empty code is fine, as the field may be left blank. Because codes is an array, a whole entry
 * must match: 'AB' fails here, though it would be found in the plain string. Small letters fail
 * too.
 */
const isKnown = (code: string) => code === '' || codes.includes(code)

/**
 * One element made when the module loads and placed among the items as it is, which works because
 * it depends on no answers.
 */
const codeTable = (
  <Box
    component="table"
    sx={{
      borderCollapse: 'collapse',
      // The narrow column stays as wide as its heading.
      overflowWrap: 'break-word',
      fontSize: '1rem',
      lineHeight: 1.5,
      '& td, & th': { border: '1px solid', padding: '0.5rem', textAlign: 'start', verticalAlign: 'top' },
    }}
  >
    <thead>
      <tr>
        <th scope="col">{words('.tableHeading1')}</th>
        <th scope="col">{words('.tableHeading2')}</th>
      </tr>
    </thead>
    <tbody>
      {codes.map((code, index) => (
        <tr key={code}>
          <td>{words(`.tableData${1 + index}`)}</td>
          <td>{code}</td>
        </tr>
      ))}
    </tbody>
  </Box>
)

export const STATE_TAX_FORMS_WITHOLDING_EXEMPTION_OR = stateStep('OR.witholdingExemption', {
  button: '.timeLeftText',
  start: { additionalAmount: '', exemption: '' },
  items: [
    {
      input: 'additionalAmount',
      type: 'amount',
      name: 'NC.allowances.label_2',
      placeholder: 'NC.allowances.label_2',
      entry: amount,
    },
    '.text1',
    { input: 'exemption', text: '.text2', entry: oneWord() },
    { warning: '.error1', when: ({ exemption }) => !isKnown(exemption) },
    heading('.text3'),
    codeTable,
  ],
  // Of the two answers, just the code can hold the step back; the amount may stay empty.
  ready: ({ exemption }) => isKnown(exemption),
  data: (answers) => ({ ...answers, exempt: 'Exempt' }),
})
