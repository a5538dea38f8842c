/*
 * Defines four form steps of one client, from plain reading to a form with entries. Each gives
 * `step` its own texts, and they share only the namespaces in `ns`. Where a form has answers,
 * `start` sets them, `ready` judges them and `data` turns them into what is handed on.
 */
import dayjs from 'dayjs'
import { heading, link, list, rich, tip } from '#/onboarding/kit/blocks.tsx'
import { inCapitals, upTo } from '#/onboarding/kit/entries.ts'
import { step } from '#/onboarding/kit/step.tsx'

const ns = ['onboardingCommon', 'onboardingClientForms']

export const CLIENT_FORMS_MCKESSON_BEELINE_1 = step({
  ns,
  keys: 'onboardingClientForms:mckesson.beeline',
  title: '.title',
  subtitle: '.subtitle',
  // The word itself, not the name of a text. This step has no `sign`, unlike the other three.
  button: () => 'Continue',
  reads: true,
  items: [
    heading('.heading_1'),
    heading('.heading_2', 3),
    list('decimal', '.list_1'),
    heading('.heading_3', 3),
    list('decimal', '.list_2'),
    tip('.paragraph_1'),
    heading('.heading_4', 3),
    list('decimal', '.list_3'),
  ],
})

export const CLIENT_FORMS_MCKESSON_ACKNOWLEDGEMENT_3 = step({
  ns,
  keys: 'onboardingClientForms:mckesson.acknowledgement',
  title: '.title',
  subtitle: '.subtitle',
  button: 'onboardingCommon:continue',
  footer: 'button',
  items: ['.paragraph1', list('decimal', '.list')],
  sign: 'onboardingCommon:iHaveReceivedReadAgree',
  // The client reads the month in English.
  data: () => {
    // One format call keeps the three parts of the same moment. 'March 2024 5' splits into month,
    // year and day; the names must follow the order of the format, and no part may have a blank in
    // it.
    const [month, year, day] = dayjs().locale('en').format('MMMM YYYY D').split(' ')
    return { month, year, day }
  },
})

/**
 * The keys of `start` are the names that the inputs and the toggle refer to, so a renamed answer
 * has to change in `start`, `items`, `ready` and `data` alike.
 */
export const CLIENT_FORMS_MCKESSON_HIRERIGHT_4 = step({
  ns,
  keys: 'onboardingClientForms:mckesson.hireright',
  title: '.title',
  subtitle: '.subtitle',
  button: 'onboardingCommon:readyToESign',
  footer: 'button',
  start: { driversLicence: '', issuingState: '', isReceivingCopy: false },
  items: [
    rich('.paragraph'),
    link('.link'),
    heading(() => 'Your Info'),
    { input: 'driversLicence', text: '.text_6' },
    { input: 'issuingState', text: '.text_7', entry: inCapitals(upTo(2)) },
    { toggle: 'isReceivingCopy', look: 'card', label: '.text_8', text: '.text_9' },
  ],
  // Both entries must be filled, though a single blank would count as filled. The toggle isn't
  // asked for, since leaving it off is an answer too.
  ready: ({ driversLicence, issuingState }) => driversLicence !== '' && issuingState !== '',
  sign: 'onboardingCommon:dialogText2',
  // The choice is handed on as two opposite flags: with the toggle off, `isReceivingCopy` is false
  // and `isNotReceivingCopy` is true. The second is derived here, so the two can't disagree.
  data: (answers) => ({ ...answers, isNotReceivingCopy: !answers.isReceivingCopy }),
})

export const CLIENT_FORMS_MCKESSON_OHIO_5 = step({
  ns,
  keys: 'onboardingClientForms:mckesson.ohioForm',
  title: '.header',
  subtitle: '.subHeader',
  button: 'onboardingCommon:readyToESign',
  footer: 'button',
  keepReading: true,
  margin: 0,
  items: [rich('.paragraph_1'), link('.link'), heading('.heading_1'), heading('.paragraph_2', 3)],
  sign: '.signElectronicalyDialogText',
})
