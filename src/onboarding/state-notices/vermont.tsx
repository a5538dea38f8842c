/*
 * Declares three Vermont notices as data and hands each to stateNotice, which makes the exported
 * step from it. Strings that start with a dot stand for the notice's own texts, and the block
 * helpers arrange them in lists, insets and tables. The drug screening and credit report notices
 * are put together from fixed blocks. The healthcare one also declares its own starting answers,
 * and its ready check reads them.
 */
import Divider from '@mui/material/Divider'
import { inset, italic, item, list, paragraph, rich, table, words } from '#/onboarding/kit/blocks.tsx'
import { acknowledgement, creditReport, person } from '#/onboarding/state-notices/creditReports.tsx'
import { stateNotice } from '#/onboarding/state-notices/stateNotice.tsx'

/**
 * The drug screening notice shows these in this order, one to a row, since it wraps each name in
 * an array of its own.
 */
const substances = [
  '.heroinOpiates',
  '.adulterants',
  '.amphetamines',
  '.barbituates',
  '.benzodiazepines',
  '.buprenorphine',
  '.cannabinoids',
  '.cocaine',
  '.ecstasy',
  '.methadone',
  '.methaqualone',
  '.nitrites',
  '.opiates',
  '.oxycodone',
  '.phencyclidine',
  '.phencyclidinePCP',
  '.propoxyphene',
]

/**
 * Each inset belongs to the entry right before it, so the two have to be moved together.
 */
export const STATE_FORMS_DRUGSCREENING_VT = stateNotice('drugScreeningAuthVT', {
  subtitle: false,
  footer: 'button',
  reads: true,
  items: [
    '.text',
    '.drugTestingProcedures',
    list(
      'disc',
      item('.li01'),
      inset(table({ rows: substances.map((name) => [name]) })),
      item('.li02'),
      inset(list('disc', item('.subli02'))),
      item('.li03'),
      inset(list('disc', '.sublist1')),
      '.list1',
      inset(list('disc', '.sublist2')),
      '.list2',
    ),
  ],
  sign: 'onboardingCommon:signElectronicallyText',
})

/**
 * The shared settings are spread first, so the items given here win over any that they hold.
 */
export const STATE_FORMS_CREDIT_REPORT_DISCLOSURE_VT = stateNotice('creditReportDisclosureVT', {
  ...creditReport,
  items: [
    rich('.paragraph_0'),
    person,
    rich('.paragraph_1'),
    list('disc', '.list'),
    rich('.paragraph_2'),
    acknowledgement,
  ],
})

/** The ten choices, by the number of their text. */
const healthcareChoices = [
  'accepted',
  'refused_alreadyHave',
  'refused_IhaveNoHealthcare',
  'refused_iHaveMedicaId',
  'refused_alreadyHaveVHBE',
  'notEligible_parttime30',
  'notEligible_seasonal20',
  'notEligible_IhaveHealthcare',
  'notEligible_parttimeOrSeasonal',
  'notEligible_IhaveNoHealthcare',
].map((value, index) => ({ value, text: `.checkbox_${index + 1}` }))

/** The choices stand under three headings, and are answers to one question. */
const choices = (heading: string, from: number, to: number) => ({
  choose: 'myHealthcareChoice' as const,
  text: heading,
  options: healthcareChoices.slice(from - 1, to),
})

const whatToChoose = (
  <div>
    <strong>{words('.paragraph_2')}</strong>
    {italic(words('.paragraph_3'))}
  </div>
)

const rule = <Divider />

/**
 * The three groups write to the same answer, so a choice under one heading replaces a choice under
 * another. Their bounds count from 1 and include both ends: 2 to 5 becomes slice(1, 5), which
 * gives .checkbox_2 to .checkbox_5, the four refusals. A choice added in the middle shifts the
 * text numbers after it and these bounds.
 */
export const STATE_FORMS_HEALTHCARE_VT = stateNotice('paymentCompensationVt', {
  title: '.title',
  subtitle: '.subtitle',
  back: 'home',
  footer: 'button',
  button: '.readyToESign',
  keepReading: true,
  start: { myHealthcareChoice: '', iCertifyAboveIsTrue: false },
  items: [
    '.paragraph_1',
    whatToChoose,
    choices('.paragraph_4', 1, 1),
    choices('.paragraph_5', 2, 5),
    choices('.paragraph_6', 6, 10),
    rule,
    paragraph('.paragraph_7', <strong>{words('.paragraph_8')}</strong>, '.paragraph_9'),
    '.paragraph_10',
    { toggle: 'iCertifyAboveIsTrue', look: 'card', text: '.checkbox_11' },
  ],
  // The empty string is the starting value and means that nothing was chosen yet.
  ready: ({ myHealthcareChoice, iCertifyAboveIsTrue }) => myHealthcareChoice !== '' && iCertifyAboveIsTrue,
  sign: 'onboardingCommon:signElectronicallyText',
})
