/*
 * Takes the notices and consents of single states through testSteps, one entry for each step. Most
 * entries need nothing but their button and expect null as data, and read and signed hold what
 * these share. The others add clicks, prepared facts or data of their own. Such fields stand after
 * the spread because the later value wins; before it, the shared null would replace the expected
 * data.
 */
import { expect } from '@playwright/test'
import { testSteps } from '../helpers/onboardingSteps.ts'

const read = { button: 'I have read this', data: null }
/**
 * Without as const the type of signs would widen to boolean, which doesn't fit where the literal
 * true is asked for.
 */
const signed = { button: 'Ready to e-sign', signs: true as const, data: null }

testSteps([
  { step: 'STATE_FORMS_HARASSMENT', ...read },
  { step: 'STATE_FORMS_FAMILY_LEAVE_DC', ...read },
  { step: 'STATE_FORMS_FAMILY_LEAVE_NY', ...read },
  { step: 'STATE_FORMS_CONSCIENTIOUS_NJ', ...read },
  { step: 'STATE_FORMS_FREEOFGENDER_NJ', ...read },
  { step: 'STATE_FORMS_HARASSMENT_NY', ...read },
  { step: 'STATE_FORMS_LACTATION_NY', ...read },
  { step: 'STATE_FORMS_CORRECTION_NY', ...read },
  { step: 'STATE_FORMS_BREAKS_CO', ...signed },
  { step: 'STATE_FORMS_DRUGSCREENING_VT', ...signed },
  { step: 'STATE_FORMS_FAMILY_LEAVE_MA', ...signed },
  { step: 'STATE_FORMS_COMPENSATION_PA', ...signed },
  { step: 'STATE_FORMS_FAMILY_LEAVE_WA', ...signed },
  { step: 'STATE_FORMS_GENDEREQUITY_NJ', ...signed },
  { step: 'STATE_FORMS_UNEMPLOYMENT_MN', ...signed, data: { selectedState: [] } },
  { step: 'STATE_FORMS_NOTICE_NC', ...signed, data: { selectedState: [] } },
  {
    step: 'STATE_FORMS_COMPENSATION_TX',
    ...signed,
    answer: async (page) => {
      for (const title of ['Choosing your doctor', 'In an emergency', 'The counties of the network']) {
        await page.getByRole('button', { name: 'Next page' }).click()
        // Waiting for each heading keeps the next click from falling on the page before.
        await page.getByRole('heading', { name: title }).waitFor()
      }
      // The list has to be complete: Texas has 254 counties.
      await expect(page.getByRole('listitem')).toHaveCount(254)
      await page.getByRole('button', { name: 'Next page' }).click()
    },
  },
  {
    step: 'STATE_FORMS_HEALTHCARE_VT',
    ...signed,
    answer: async (page) => {
      // The second choice takes the place of this one, so two boxes remain checked: the choice and
      // the confirmation.
      await page.getByText('I have no health insurance.', { exact: true }).click()
      await page.getByText('I have accepted').click()
      await page.getByText('I confirm').click()
      await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2)
    },
    data: { myHealthcareChoice: 'accepted', iCertifyAboveIsTrue: true },
  },
  {
    step: 'STATE_FORMS_CREDIT_REPORT_DISCLOSURE_VT',
    ...signed,
    answer: async (page) => {
      // The number is shown with dashes but expected in the data as bare digits.
      await expect(page.getByText('803-555-0110')).toBeVisible()
      await page.getByText('I agree that').click()
    },
    data: {
      firstName: 'Robin',
      lastName: 'Castillo',
      address: '12 Orchard Lane',
      phone: '8035550110',
      agreement: true,
    },
  },
  {
    step: 'STATE_FORMS_CONSUMER_CREDIT_REPORT_CA',
    name: 'without what the flow doesn’t know',
    ...signed,
    given: ({ onboardingFlows: [flow] }) => {
      // Name, address and phone are gone with this, so the data consists of the unticked agreement
      // alone.
      flow!.known = {}
    },
    data: { agreement: false },
  },
  {
    step: 'STATE_FORMS_CONSUMER_CREDIT_NY',
    ...signed,
    data: { agencyData: 'Robin 12 Orchard Lane 8035550110', isChecked: false },
  },
])
