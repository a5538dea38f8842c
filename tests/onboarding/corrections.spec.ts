/*
 * Checks what happens to completed steps when an earlier answer is corrected. Each entry of a
 * table is a chain of steps whose first one is answered, passed and later answered differently.
 * The test then expects the marked steps to be shown again, in order, before the step that is due,
 * and compares the data merged from the backend's facts. The tests after the table take entries
 * from it to cover the back key, leaving for home halfway, and a value that the user set by hand.
 */
import { expect, type Page } from '@playwright/test'
import { type OnboardingStepKey, pathOf } from '#/onboarding/kit/stepKeys.ts'
import type { Facts } from '../../backend/facts/facts.ts'
import { test } from '../helpers/backend.ts'
import { given, goOn, open, openStep, reply, setSteps, sign, testOnSharedPage } from '../helpers/onboardingSteps.ts'
import { follow, route } from '../helpers/steps.ts'

/**
 * One step as the tests pass it: they wait for its page, answer, press the button and sign if need
 * be.
 */
interface Step {
  key: OnboardingStepKey
  /** The button that leads on. */
  button: string
  /**
   * Left out where nothing is signed. The signature follows the button, and it is asked for again
   * when the step is shown again.
   */
  signs?: true
  /**
   * Without it the page is sent on just as it stands. The second pass relies on that, to see what
   * the step has kept or taken over by itself.
   */
  answer?: (page: Page) => Promise<unknown>
  /** What the step has to follow by itself when the first one is corrected: without it, the step isn't shown again. */
  follows?: true
}

interface Correction {
  /**
   * Ends the test's title, and its first two letters are the state that is set in the facts, so
   * 'AL, with a count of its own' runs as 'AL'.
   */
  state: string
  /** The first one is corrected. */
  steps: Step[]
  /**
   * Takes the place of the first step's answer on the second visit, while that step's key, button
   * and signature stay the same.
   */
  correct: (page: Page) => Promise<unknown>
  /** In the merged data, by which the papers are filled in. */
  outcome: Record<string, unknown>
}

/**
 * Returns a function of the page, so that a table entry can hold it as its answer. The match is
 * exact, lest a short label such as 'Single' also hit longer texts that contain it.
 */
const tap = (text: string) => (page: Page) => page.getByText(text, { exact: true }).click()
/**
 * Replaces what the field holds, so it serves a correction as well as a first answer. The label
 * may be just a part of the full one.
 */
const fill = (label: string, text: string) => (page: Page) => page.getByLabel(label).fill(text)

const pickCounts = (children: string, others: string) => async (page: Page) => {
  // More than one button can bear this name, and a click on several matches would fail, so the
  // last one on the page is taken.
  await page.getByRole('button', { name: 'Yes', exact: true }).last().click()
  await page.getByLabel('How many of them are children').selectOption(children)
  await page.getByLabel('How many others').selectOption(others)
}

/**
 * Closes the list of steps in each test and isn't completed in the table's tests: arriving here
 * means that no step is left to follow.
 */
const due = 'DISCLOSURE_CONSUMER'

const complete = async (page: Page, { key, button, signs, answer }: Step) => {
  // Polled, because the page changes some time after the previous button. It also proves the
  // order: a step that is skipped, or one shown unexpectedly, makes the next path differ and the
  // test fail.
  await expect.poll(() => route(page)).toBe(pathOf(key))
  await answer?.(page)
  await goOn(page, button)
  if (signs) await sign(page)
}

/**
 * Lays the data of the first flow's steps over one another in their order, so a later step wins
 * where two share a key. Steps whose data is null add nothing.
 */
const merged = ({ onboardingFlows: [flow] }: Facts) =>
  Object.assign({}, ...flow!.steps.map(({ data }) => data)) as Record<string, unknown>

const federalStatus: Step = { key: 'PAYMENT_FILING_STATUS', button: 'Continue', answer: tap('Single') }
const jointly = tap('Married, filing jointly')
/**
 * Unlike pickCounts it takes no last one, so it fails if the page has more than one button named
 * exactly 'Yes'.
 */
const sameAsFederal = (page: Page) => page.getByRole('button', { name: 'Yes', exact: true }).click()

/** The certificate of the states that go by the federal form. */
const likeFederal = (dependents: OnboardingStepKey, follows?: true): Step[] => [
  federalStatus,
  { key: 'STATE_TAX_FORMS_START', button: 'Continue', answer: sameAsFederal, follows: true },
  { key: 'STATE_TAX_FORMS_FILING_STATUS', button: 'Continue', follows: true },
  { key: dependents, button: 'Continue', follows },
  { key: 'STATE_TAX_FORMS_ADJUSTMENTS', button: 'Continue', answer: fill('Extra amount', '20'), follows: true },
]

/**
 * An outcome lists only the keys that matter, as further ones are ignored. It mixes values that
 * come from the correction with values that a later step has to keep: in the first entry the
 * status turns to married while the 2 allowances stay.
 */
const corrections: Correction[] = [
  {
    state: 'CA',
    steps: [
      federalStatus,
      {
        key: 'STATE_TAX_FORMS_ALOWANCES_CA',
        button: 'Next',
        answer: fill('Number of allowances', '2'),
        follows: true,
      },
    ],
    correct: jointly,
    outcome: { single: false, marriedFillingJointly: true, claimingAllowances: '2' },
  },
  {
    state: 'IL',
    steps: [
      { key: 'STATE_TAX_FORMS_ALOWANCES_IL', button: 'Next', answer: fill('How many of these allowances', '2500') },
      {
        key: 'STATE_TAX_FORMS_DEDUCTIONS_IL',
        button: 'Next',
        // Given on the first pass only. When the step is shown again nobody repeats it, yet the
        // outcome still expects isOver65 to be true.
        answer: (page) => reply(page, 'Are you 65 or older?'),
        follows: true,
      },
    ],
    correct: fill('How many of these allowances', '4500'),
    outcome: { isOver65: true, numberOfTotalAllowances: '4500', stepSeven: '5', numberOfAdditionalAllowances: '6' },
  },
  {
    state: 'MS',
    steps: [
      {
        key: 'STATE_TAX_FORMS_FILLING_STATUS_MS',
        button: 'Next',
        answer: async (page) => {
          await page.getByText('only one of you works').click()
          await page.getByLabel('How many dependents').fill('0')
        },
      },
      {
        key: 'STATE_TAX_FORMS_STEP_2_MS',
        button: 'Next',
        answer: fill('Additional amount', '10'),
        follows: true,
      },
    ],
    // Both the status and the count change. The additional 10 of the next step isn't entered again
    // and still has to come out as '$10'.
    correct: async (page) => {
      await page.getByText('Head of a family').click()
      await page.getByLabel('How many dependents').fill('1')
    },
    outcome: { totalAmount: '11000', additionalAmount: '$10' },
  },
  {
    state: 'GA',
    steps: [
      { key: 'STATE_TAX_FORMS_FILING_STATUS_GA', button: 'Complete the form', answer: tap('Single') },
      { key: 'STATE_TAX_FORMS_DEPENDENTS_EXTENDED', button: 'Continue' },
      { key: 'STATE_TAX_FORMS_ADJUSTMENTS_GA', button: 'Next', answer: fill('Deductions', '1000'), follows: true },
    ],
    // The last step of this chain is shown again, but the one between isn't marked, so the test
    // fails if it appears.
    correct: (page) => page.getByText('Married, one earns').click(),
    outcome: { standardDeduction: '6000', lineC: '5000' },
  },
  {
    state: 'DC',
    steps: [
      { key: 'STATE_TAX_FORMS_ALOWANCES_DC', button: 'Next', answer: fill('Number of your dependents', '2') },
      {
        key: 'STATE_TAX_FORMS_ADITIONAL_ALOWANCES_DC',
        button: 'Next',
        answer: fill('Deductions that you expect', '6000'),
        follows: true,
      },
      { key: 'STATE_TAX_FORMS_EXEMPTION_DC', button: 'Next' },
    ],
    correct: fill('Number of your dependents', '3'),
    outcome: { filingSeparatly: '6000', divide: 2000 },
  },
  {
    state: 'WV',
    steps: [
      { key: 'STATE_TAX_FORMS_FILING_STATUS', button: 'Continue', answer: tap('Single') },
      { key: 'STATE_TAX_FORMS_START_WV', button: 'Next' },
      {
        key: 'STATE_TAX_FORMS_SPECIFIC_INPUTS_WV',
        button: 'Next',
        answer: fill('How many exemptions', '2'),
        follows: true,
      },
    ],
    correct: jointly,
    outcome: { claim2: '2', numberOfExemptions: '2', totalNumberOfExemptions: '2' },
  },
  {
    state: 'MN',
    steps: [
      {
        key: 'STATE_TAX_FORMS_ALLOWANCES_AND_EXEMPTION_MN',
        button: 'Next',
        answer: async (page) => {
          await page.getByLabel('I claim allowances').click()
          await page.getByLabel('How many dependents').fill('3')
        },
      },
      {
        key: 'STATE_TAX_FORMS_OTHER_ADJUSTMENTS_MN',
        button: 'Ready to e-sign',
        signs: true,
        answer: fill('Additional amount', '12'),
        follows: true,
      },
    ],
    // The count goes from 3 to 5 and is expected as a number. The step after it is then signed a
    // second time, with its 12 untouched.
    correct: async (page) => {
      await page.getByLabel('I claim allowances').click()
      await page.getByLabel('How many dependents').fill('5')
    },
    outcome: { minnesotaAllowancesNumber: 5, additionalWitholding: '$12' },
  },
  {
    state: 'CO',
    steps: [
      federalStatus,
      { key: 'STATE_TAX_FORMS_START_W4', button: 'Continue', answer: sameAsFederal, follows: true },
      { key: 'STATE_TAX_FORMS_FILING_STATUSW4', button: 'Continue', follows: true },
      { key: 'STATE_TAX_FORMS_DEPENDENTSW4', button: 'Continue' },
      { key: 'STATE_TAX_FORMS_OTHER_ADJUSTMENTSW4', button: 'Continue', answer: fill('Extra amount', '20') },
    ],
    correct: jointly,
    outcome: { singleOrMarriedW4: false, marriedFilingJointlyW4: true, extraWithholding: '20' },
  },
  {
    state: 'AL',
    steps: likeFederal('STATE_TAX_FORMS_DEPENDENTS'),
    correct: jointly,
    outcome: { stateFilingStatus: 'marriedFilingJointly', claim2: 'M', claim6: 'M-0', extraWithholding: '20' },
  },
  {
    state: 'AL, with a count of its own',
    steps: [
      { key: 'PAYMENT_DEPENDENTS', button: 'Continue', answer: pickCounts('2', '1') },
      { key: 'STATE_TAX_FORMS_START', button: 'Continue', answer: sameAsFederal, follows: true },
      {
        key: 'STATE_TAX_FORMS_DEPENDENTS',
        button: 'Continue',
        // The federal step says 2 children and 1 other, and here the children are set to 3 by
        // hand. After the correction to 1 and 0 the children stay 3, while the others, never
        // touched here, follow to 0.
        answer: (page) => page.getByLabel('How many of them are children').selectOption('3'),
        follows: true,
      },
    ],
    correct: pickCounts('1', '0'),
    outcome: { underAge: 3, overAge: 0, deductionsTotal: 6000, deductionsTotalW4: 6000 },
  },
  {
    state: 'AR',
    steps: likeFederal('STATE_TAX_FORMS_DEPENDENTS_AR', true),
    correct: jointly,
    outcome: { claim1: '', claim2: 'M', totalExemptions: 2, claim6: 'M-0' },
  },
]

for (const { state, steps, correct, outcome } of corrections) {
  testOnSharedPage(
    `a corrected answer is followed by the completed steps that build on it: ${state}`,
    async ({ page, backend }) => {
      // The facts are prepared before the page is opened, so that the app starts out with these
      // steps and this state.
      setSteps(backend.facts, ...steps.map(({ key }) => key), due)
      given(state.slice(0, 2))(backend.facts)
      await openStep(page, pathOf(steps[0]!.key))
      for (const step of steps) await complete(page, step)
      await page.getByRole('heading', { name: 'Reports about you' }).waitFor()
      await follow(page, pathOf(steps[0]!.key))
      // The same step with its answer exchanged, so what differs from the first pass is the
      // correction alone.
      await complete(page, { ...steps[0]!, answer: correct })
      // Marked steps are only confirmed, without an answer. As complete waits for each path, they
      // have to come in the order of the list.
      for (const step of steps) if (step.follows) await complete(page, { ...step, answer: undefined })
      await expect.poll(() => route(page)).toBe(pathOf(due))
      expect(merged(backend.facts)).toMatchObject(outcome)
    },
  )
}

/** The phone's back key, once the page is there. */
const backTo = async (page: Page, key: OnboardingStepKey, content: string) => {
  await page.goBack()
  await expect.poll(() => route(page)).toBe(pathOf(key))
  // The path can change before the content does, so a text of the page is awaited too. It may
  // occur more than once, hence the first match.
  await page.getByText(content).first().waitFor()
}

test.describe('a completed step follows the correction in the end', () => {
  const { steps } = corrections[0]!
  // Skips the federal status and keeps the second step, the one with the allowances that has to
  // follow.
  const [, california] = steps
  const allowances = (page: Page) => page.getByLabel('Number of allowances')
  const paper = (page: Page) => page.getByRole('heading', { name: 'Reports about you' })
  // Brings a test to the point where the status has been corrected and the allowances are shown
  // again but not yet confirmed. A further step stands behind the due one, so that there is
  // somewhere to go once that is read.
  const correctAfter = async (page: Page, facts: Facts) => {
    setSteps(facts, ...steps.map(({ key }) => key), due, 'DISCLOSURE_DRUG')
    await open(page, pathOf('PAYMENT_FILING_STATUS'))
    for (const step of steps) await complete(page, step)
    await paper(page).waitFor()
    await backTo(page, california!.key, 'Number of allowances')
    // Reached by the back key the field is expected empty. The earlier 2 is expected in it only
    // after the correction, when the step is shown in order to follow.
    await expect(allowances(page)).toHaveValue('')
    await backTo(page, 'PAYMENT_FILING_STATUS', 'Single')
    await complete(page, { ...federalStatus, answer: jointly })
    await expect(allowances(page)).toHaveValue('2')
  }

  test('its user turns back once more and decides otherwise', async ({ page, backend }) => {
    await correctAfter(page, backend.facts)
    await backTo(page, 'PAYMENT_FILING_STATUS', 'Single')
    await complete(page, { ...federalStatus, answer: tap('Head of household') })
    // A second correction, made while the first is still unconfirmed, brings the same step up
    // again with its 2.
    await expect(allowances(page)).toHaveValue('2')
    await backTo(page, 'PAYMENT_FILING_STATUS', 'Single')
    // As it was at first: there is nothing to follow.
    await complete(page, federalStatus)
    // The due paper comes straight after the status, without the allowances in between.
    await paper(page).waitFor()
  })

  test('its user goes on from home with the step that is due', async ({ page, backend }) => {
    await correctAfter(page, backend.facts)
    // Leaves while the allowances are still waiting to be confirmed.
    await page.getByRole('button', { name: 'Close' }).click()
    await page.getByRole('button', { name: '3 minutes left' }).click()
    // This is the button of the due step. Only once that is passed do the allowances come up
    // again, and the drug testing step waits until they are confirmed.
    await goOn(page, 'I have read this')
    await expect(allowances(page)).toHaveValue('2')
    await complete(page, { ...california!, answer: undefined })
    await page.getByRole('heading', { name: 'Drug testing' }).waitFor()
    expect(merged(backend.facts)).toMatchObject({ single: false, marriedFillingJointly: true })
  })
})

test('a completed step keeps the count of its own when it is looked at again, and in a later correction', async ({
  page,
  backend,
}) => {
  // Found by its full title in the table, so changing that title there breaks this test.
  const { steps, correct } = corrections.find(({ state }) => state === 'AL, with a count of its own')!
  const [federal, start, dependents] = steps
  // A locator is looked up anew at each use. The federal step has a field with the same label, so
  // it matters which page is open when it is read.
  const children = page.getByLabel('How many of them are children')
  setSteps(backend.facts, ...steps.map(({ key }) => key), due)
  given('AL')(backend.facts)
  await open(page, pathOf(steps[0]!.key))
  for (const step of steps) await complete(page, step)
  await page.getByRole('heading', { name: 'Reports about you' }).waitFor()
  await backTo(page, dependents!.key, 'How many of them are children')
  await expect(children).toHaveValue('3')
  // Confirming without a change must not turn the 3 into a mere copy of the federal count: the
  // later correction would then overwrite it.
  await complete(page, { ...dependents!, answer: undefined })
  await page.getByRole('heading', { name: 'Reports about you' }).waitFor()
  await follow(page, pathOf(federal!.key))
  await complete(page, { ...federal!, answer: correct })
  await complete(page, { ...start!, answer: undefined })
  // Needed before the field is read, because a field with this label on the federal page could
  // otherwise be taken for this one.
  await expect.poll(() => route(page)).toBe(pathOf(dependents!.key))
  // The federal count is 1 by now, and the step's own 3 has to outlast it.
  await expect(children).toHaveValue('3')
})
