import { randomUUID } from 'node:crypto'
import { expect, type Page } from '@playwright/test'
import { type OnboardingStepKey, pathOf } from '#/onboarding/kit/stepKeys.ts'
import type { Facts } from '../../backend/facts/facts.ts'
import { signIn, test } from './backend.ts'
import { expectLegible } from './legible.ts'

interface StepVisit {
  step: OnboardingStepKey
  /** What the step is answered with; a second visit of a step says in its name what is different. */
  name?: string
  /** Alters what the backend knows before the page asks. */
  given?: (facts: Facts) => unknown
  /** What is given is asked for only when the app starts. */
  startsAnew?: true
  answer?: (page: Page) => Promise<unknown>
  /** The button that leads on. */
  button: string
  /** The step ends with a signature. */
  signs?: true
  /** What the backend gets. */
  data: object | null
  /** The step that the answer leads to. */
  next?: OnboardingStepKey
}

/**
 * A test whose page goes from one test to the next: starting the app takes as long as going through a step. A test that
 * fails takes its page with it, and the next one starts the app anew.
 */
export const testOnSharedPage = test.extend<object, { sharedPage: Page }>({
  sharedPage: [
    async ({ browser }, use, { project }) => {
      const context = await browser.newContext(project.use)
      await use(await context.newPage())
      await context.close()
    },
    { scope: 'worker' },
  ],
  page: async ({ sharedPage }, runTest) => {
    await runTest(sharedPage)
    // The test's backend goes on answering until the next one takes its place.
    await sharedPage.unrouteAll({ behavior: 'ignoreErrors' })
    sharedPage.removeAllListeners('console')
  },
})

/** The new hire has these steps to do, and no other. What the app knows of a former test's flow isn't for this one. */
export const setSteps = ({ onboardingFlows: [flow] }: Facts, ...keys: OnboardingStepKey[]) => {
  flow!.onboardingFlowId = randomUUID()
  flow!.steps = keys.map((key) => ({ key, stepGroup: 'PAYMENT', isDone: false, data: null }))
}

/** The hire works in this state, and has answered these things before. */
export const given =
  (state: string, answers: object = {}) =>
  ({ onboardingFlows: [flow] }: Facts) => {
    flow!.onboardingParameters.state = state
    Object.assign(flow!.known, answers)
  }

export const open = async (page: Page, path: string, who = 'newhire') => {
  await signIn(page, who, { tenantId: 101 })
  await page.emulateMedia({ reducedMotion: 'reduce' })
  await page.goto(`/#${path}`)
}

/** Opens a step in the app that an earlier test has started, or starts it. */
export const openStep = async (page: Page, path: string) => {
  if (page.url() === 'about:blank') return open(page, path)
  // The onboarding is asked for anew by whoever comes from elsewhere.
  await page.mouse.move(0, 0)
  await page.goto('/#/nowhere')
  await page.getByRole('navigation', { name: 'Main navigation' }).waitFor()
  await page.goto(`/#${path}`)
}

/** Answers a question with one of its buttons. */
export const reply = (page: Page, question: string, word: 'Yes' | 'No' = 'Yes') =>
  page.getByRole('group', { name: question }).getByRole('button', { name: word }).click()

/** Reads the page to its end, and presses the button that leads on. */
export const goOn = async (page: Page, button: string) => {
  await page.getByRole('button', { name: button, exact: true }).waitFor()
  await page.evaluate(() => scrollTo(0, document.documentElement.scrollHeight))
  await page.getByRole('button', { name: button, exact: true }).click()
}

export const sign = (page: Page) =>
  page.getByRole('dialog').getByRole('button', { name: 'Sign electronically' }).click()

/** A test for each visit: the page is legible, and completing it sends what was answered under the step's own key. */
export const testSteps = (visits: StepVisit[]) => {
  for (const { step, name, given, startsAnew, answer, button, signs, data, next } of visits) {
    // An answer that takes its time would reach into the next test.
    const testVisit = startsAnew || process.env.SLOW ? test : testOnSharedPage
    testVisit([step, name].filter(Boolean).join(': '), async ({ page, backend }) => {
      setSteps(backend.facts, step)
      given?.(backend.facts)
      await openStep(page, pathOf(step))
      await page.getByRole('heading', { level: 1 }).waitFor()
      await answer?.(page)
      await expectLegible(page)
      await goOn(page, button)
      if (signs) await sign(page)
      await expect.poll(() => backend.callsTo(/complete-step/).length).toBe(1)
      const [call] = backend.callsTo(/complete-step/)
      const { onboardingFlowId } = backend.facts.onboardingFlows[0]!
      expect(JSON.parse(call!.body!)).toEqual({ onboardingFlowId, key: step, data })
      await expect(page).toHaveURL(`/#${next ? pathOf(next) : '/onboarding/congratulations'}`)
    })
  }
}
