/*
 * Hands testSteps a table of the clients' forms, one entry for each way through a step. An entry
 * names the step, the button that leads on, whether a signature comes after it, and the data
 * expected with the completion. Where a page needs more than its button, an answer works on it
 * first, and one entry also changes the backend's facts beforehand. The entries share nothing but
 * the date below, from which the expected months, years and days are built.
 */
import { expect } from '@playwright/test'
import { expectLegible } from '../helpers/legible.ts'
import { testSteps } from '../helpers/onboardingSteps.ts'

/**
 * Read once while the file loads, so that every expectation below speaks of the same day. The page
 * has to be on that day too.
 */
const today = new Date()
/**
 * The locale is fixed, so the month is an English word such as 'March' whatever the language of
 * the machine that runs the tests.
 */
const month = today.toLocaleString('en-US', { month: 'long' })

/** The agreement stands under a step of each client: the completion names the one that was due. */
const workWeeks = [
  'CLIENT_FORMS_NSWW',
  'CLIENT_FORMS_CVS_NON_STANDARD_WORK_WEEK',
  'CLIENT_FORMS_MCKESSON_NON_STANDARD_WORK_2',
  'CLIENT_FORMS_RADIAL_NON_STANDARD_WORKWEEK_5',
] as const

// The map yields four entries that differ only in their step. There, signs needs its 'as const':
// inside the callback a plain true would widen to boolean and no longer be the literal.
testSteps([
  { step: 'CLIENT_FORMS_INTRO', button: 'Continue', data: null },
  ...workWeeks.map((step) => ({
    step,
    button: 'Ready to e-sign',
    signs: true as const,
    data: { clientName: 'Radial', sunday: 'Sunday', saturday: 'Saturday' },
  })),
  {
    step: 'CLIENT_FORMS_NSWW',
    name: 'for a client without a name',
    // The key is removed, not emptied, and the expected data of this entry has no clientName
    // either.
    given: ({ onboardingFlows: [flow] }) => delete flow!.onboardingParameters.clientName,
    // Checks the wording that stands in for the missing name. The apostrophe is the typographic
    // one, and a straight one wouldn't match.
    answer: (page) => expect(page.getByText('The client company doesn’t plan')).toBeVisible(),
    button: 'Ready to e-sign',
    signs: true,
    data: { sunday: 'Sunday', saturday: 'Saturday' },
  },
  { step: 'CLIENT_FORMS_THERMOFISHER_NOTICE_1', button: 'Continue', data: null },
  { step: 'CLIENT_FORMS_THERMOFISHER_NOTICE_2', button: 'Continue', signs: true, data: { employer: 'HALVEX' } },
  { step: 'CLIENT_FORMS_THERMOFISHER_DISCLOSURE_1', button: 'Continue', data: null },
  { step: 'CLIENT_FORMS_THERMOFISHER_DISCLOSURE_2', button: 'Continue', signs: true, data: { employer: 'HALVEX' } },
  {
    step: 'CLIENT_FORMS_XPO_SONEPAR_EXHIBIT_B',
    button: 'Ready to e-sign',
    signs: true,
    data: { supplierNameCheckBox: true },
  },
  {
    step: 'CLIENT_FORMS_XPO_SONEPAR_ADVANTAGE_ASSOCIATE_PERSONAL',
    button: 'Sign electronically',
    signs: true,
    data: null,
  },
  {
    step: 'CLIENT_FORMS_XPO_SONEPAR_NON_DRIVING_AGREEMENT',
    button: 'Ready to e-sign',
    signs: true,
    data: null,
  },
  { step: 'CLIENT_FORMS_MCKESSON_BEELINE_1', button: 'Continue', data: null },
  {
    step: 'CLIENT_FORMS_MCKESSON_ACKNOWLEDGEMENT_3',
    button: 'Continue',
    signs: true,
    data: { month, year: String(today.getFullYear()), day: String(today.getDate()) },
  },
  {
    step: 'CLIENT_FORMS_MCKESSON_HIRERIGHT_4',
    answer: async (page) => {
      await page.getByLabel('Driver’s license number').fill('D 1')
      // Typed key by key, as on a keyboard, where fill would set the text at once. The three
      // letters 'ohi' have to end up as the code 'OH' in the data.
      await page.getByLabel('Issuing state').pressSequentially('ohi')
      // One click decides two fields of the data: isReceivingCopy becomes true and
      // isNotReceivingCopy its opposite.
      await page.getByText('Send me a copy').click()
    },
    button: 'Ready to e-sign',
    signs: true,
    data: { driversLicence: 'D 1', issuingState: 'OH', isReceivingCopy: true, isNotReceivingCopy: false },
  },
  { step: 'CLIENT_FORMS_MCKESSON_OHIO_5', button: 'Ready to e-sign', signs: true, data: null },
  {
    step: 'CLIENT_FORMS_RADIAL_TEMPORARY_WORKER_1',
    answer: (page) => page.getByRole('button', { name: 'Next page' }).click(),
    button: 'Ready to e-sign',
    signs: true,
    data: null,
  },
  {
    step: 'CLIENT_FORMS_RADIAL_USE_POLICY_2',
    answer: async (page) => {
      for (const title of ['In general', 'Data about people', 'The network']) {
        await page.getByRole('button', { name: 'Next page' }).click()
        // Waiting for the heading makes sure that the page has turned before the next click.
        // Without it, two clicks could fall on the same page.
        await page.getByRole('heading', { name: title }).waitFor()
      }
    },
    button: 'Ready to e-sign',
    signs: true,
    data: null,
  },
  {
    step: 'CLIENT_FORMS_RADIAL_MEAL_PERIOD_3',
    answer: async (page) => {
      await page.getByText('I agree to take my break').click()
      // With the click below, three clicks fall on this option. Whether a repeated click keeps the
      // choice or clears it, the third one leaves it chosen, hence 'disagree'.
      await page.getByText('I want to take my break').dblclick()
      await page.getByText('I want to take my break').click()
    },
    button: 'Ready to e-sign',
    signs: true,
    data: { agreeToWaiveMealTiming: 'disagree' },
  },
  { step: 'CLIENT_FORMS_RADIAL_ASSOCIATE_DRIVER_4', button: 'Ready to e-sign', signs: true, data: null },
  { step: 'CLIENT_FORMS_CVS_TEMPRORARY_ASSIGNMENT', button: 'Ready to e-sign', signs: true, data: null },
  { step: 'CLIENT_FORMS_CVS_ACKNOWLEDGEMENT', button: 'Continue', signs: true, data: { employer: 'HALVEX' } },
  { step: 'CLIENT_FORMS_CVS_ASSOCIATE_ATTESTATION', button: 'Continue', signs: true, data: { employer: 'HALVEX' } },
  { step: 'CLIENT_FORMS_CVS_CONSULTING_SERVICES_AGREEMENT', button: 'Continue', signs: true, data: null },
  {
    step: 'CLIENT_FORMS_CVS_NDA',
    // The sentence shows the full year and the bare day, whereas the data has the last two digits
    // of the year and a full stop after the day: 2031 becomes '31' and 7 becomes '7.'.
    answer: (page) =>
      page
        .getByText(`in ${month} ${today.getFullYear()}, on day ${today.getDate()}. It binds Robin Castillo`)
        .waitFor(),
    button: 'Continue',
    signs: true,
    data: { month, year: String(today.getFullYear()).slice(2), day: `${today.getDate()}.` },
  },
  { step: 'CLIENT_FORMS_CVS_PATIENT_AND_PROPERTY', button: 'Ready to e-sign', signs: true, data: null },
  {
    step: 'CLIENT_FORMS_CVS_CONTIGENT_WORKFORCE_GUIDE',
    answer: async (page) => {
      for (const title of ['Your assignment', 'Expenses', 'Rooms and kitchens', 'Working together']) {
        // Checked before the page is turned, so the four rounds cover the opening page and the
        // first three titles. The page under the last title is only waited for.
        await expectLegible(page)
        await page.getByRole('button', { name: 'Next' }).click()
        await page.getByRole('heading', { name: title }).waitFor()
      }
    },
    button: 'Ready to e-sign',
    signs: true,
    data: null,
  },
])
