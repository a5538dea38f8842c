/*
 * Drives the onboarding in a browser and checks what becomes of a step while its answers are sent,
 * refused, lost, corrected or completed elsewhere. The usual path is to fix the flow with
 * `setSteps`, open a page, answer and sign, while a handler on `complete-step` decides when and
 * how the page gets its reply. The steps in `backend.facts` are shared by test and backend, so
 * setting `isDone` there stands for work that the page hasn't heard of. Handlers must be in place
 * before the tap whose request they are to catch, and a promise from `later` is resolved once the
 * state in between has been checked.
 */
import { expect, type Page } from '@playwright/test'
import { makeBackend } from '../../backend/app.ts'
import type { Facts } from '../../backend/facts/facts.ts'
import { test } from '../helpers/backend.ts'
import { later } from '../helpers/later.ts'
import { breakDown, holdBack, route } from '../helpers/steps.ts'
import { goOn, open, setSteps, sign } from '../helpers/onboardingSteps.ts'

/**
 * Bare paths without `#`: `page.goto` gets it in front, `location.hash` adds it by itself, and
 * `route(page)` is compared with the path alone.
 */
const consumerReports = '/onboarding/disclosure-investigative-consumer'
const southCarolina = '/onboarding/state-tax-forms-exemption-sc'
const readThis = 'I have read this'

/**
 * Keeps order and repetitions, so a step that was sent twice shows up as two entries. A call
 * without a body makes this throw rather than drop out of the list unseen.
 */
const sentKeys = (calls: { body: string | null }[]) =>
  calls.map(({ body }) => (JSON.parse(body!) as { key: string }).key)

/**
 * The title of the `DISCLOSURE_CONSUMER` page. Tests wait for it as the sign that the step before
 * has been left.
 */
const reading = (page: Page) => page.getByRole('heading', { name: 'Reports about you' })
const congratulations = /\/onboarding\/congratulations$/

test('answers go under the key of the step on show: after going back, after a reload, and by a link', async ({
  page,
  backend,
}) => {
  setSteps(backend.facts, 'I9_ARBITRATION_AGREEMENT', 'DISCLOSURE_CONSUMER', 'STATE_TAX_FORMS_EXEMPTION_SC')
  await open(page, '/onboarding')
  await page.getByRole('button', { name: /minutes left/ }).click()
  await goOn(page, 'Ready to e-sign')
  await sign(page)
  await reading(page).waitFor()
  await page.goBack()
  // After the reload, nothing held in the page's memory can tell which step is on show. The second
  // signature must still go to the first step, though the second one is due.
  await page.reload()
  await goOn(page, 'Ready to e-sign')
  await sign(page)
  await reading(page).waitFor()
  // Opens the third step while the second is still due. Once it is signed, the app has to return
  // to the second one instead of finishing.
  await page.goto(`/#${southCarolina}`)
  await goOn(page, 'Complete the form')
  await sign(page)
  await reading(page).waitFor()
  await goOn(page, readThis)
  await expect(page).toHaveURL(congratulations)
  // Traced through: the first step is sent twice, before and after going back, then the linked
  // third step, and the skipped second one last. A key taken from the due step would have put
  // `DISCLOSURE_CONSUMER` second.
  expect(sentKeys(backend.callsTo(/complete-step/))).toEqual([
    'I9_ARBITRATION_AGREEMENT',
    'I9_ARBITRATION_AGREEMENT',
    'STATE_TAX_FORMS_EXEMPTION_SC',
    'DISCLOSURE_CONSUMER',
  ])
})

test('a second tap sends nothing, and a refused reply or one without a flow is told, and leaves the answers for another try', async ({
  page,
  backend,
}) => {
  setSteps(backend.facts, 'STATE_TAX_FORMS_EXEMPTION_SC')
  // The first reply has status 200 but holds HTML, as a network's login page would, so the status
  // alone must not count as success.
  const replies = [
    { status: 200, body: '<html>Welcome to the network of this café</html>' },
    { status: 500, json: { errorName: 'InternalError' } },
  ]
  let asked = 0
  await page.route(/complete-step/, (call) => {
    // The third request finds no entry at index 2, gets `undefined` and falls through to the
    // backend, which completes the step.
    const reply = replies[asked++]
    return reply ? call.fulfill(reply) : call.fallback()
  })
  await open(page, southCarolina)
  await page.getByText('I live in another state').click()
  await page.getByPlaceholder('State where you live').fill('GA')
  for (const tries of [1, 2, 3]) {
    await goOn(page, 'Complete the form')
    await page.getByRole('dialog').getByRole('button', { name: 'Sign electronically' }).dblclick()
    // A second request from the double click would push `asked` beyond `tries`. Should it come
    // after this poll has passed, the next round or the final count of 3 catches it.
    await expect.poll(() => asked).toBe(tries)
    // The third reply is a proper one, so the page moves on and has neither an alert nor a field
    // left to look at.
    if (tries === 3) break
    await expect(page.getByRole('alert')).toBeVisible()
    await expect(page.getByPlaceholder('State where you live')).toHaveValue('GA')
  }
  await expect(page).toHaveURL(congratulations)
  expect(asked).toBe(3)
})

test('what is being sent can’t be corrected any more, and after a failure it can', async ({ page }) => {
  // Holds the reply open so that the page can be looked at while its answers are under way.
  const reply = later<void>()
  await page.route(/complete-step/, async (call) => {
    await reply.promise
    await call.fulfill({ status: 500, json: {} })
  })
  await open(page, southCarolina)
  await page.getByText('I live in another state').click()
  const state = page.getByPlaceholder('State where you live')
  await state.fill('GA')
  await goOn(page, 'Complete the form')
  await sign(page)
  await expect(state).toBeDisabled()
  await expect(page.getByRole('checkbox').first()).toBeDisabled()
  reply.resolve()
  // `fill` waits until the field can be edited, so this line passes only after the failure has
  // unlocked the form.
  await state.fill('NC')
  await expect(page.getByText('I live in another state')).toBeVisible()
})

/**
 * The handler neither answers nor passes the request on, so the page waits without end and the
 * backend doesn't hear of it. The step therefore becomes done only where a test sets it so.
 * `page.unroute` lets later requests through.
 */
const silence = (page: Page) => page.route(/complete-step/, () => undefined)

/** Each way in which a step can be done while its page is open; `finish` does it at the backend. */
const doneUnheard: Record<string, (page: Page, finish: () => void, calls: (pattern: RegExp) => object[]) => unknown> = {
  'before a reload that cuts the answer off': async (page, finish) => {
    await silence(page)
    await goOn(page, readThis)
    // Done before the reload, so the first flow the new page fetches already has the step as done.
    finish()
    await page.reload()
  },
  'after a reload, since the backend was still at work': async (page, finish, calls) => {
    await silence(page)
    await goOn(page, readThis)
    await page.reload()
    // One request for the flow came with the opening, the second with the reload. Finishing the
    // step before that second one would make this the same case as the one above.
    await expect.poll(() => calls(/onboarding-flow$/).length).toBe(2)
    finish()
  },
  'after a reload, when the backend had been at work for so long that the step was open again': async (
    page,
    finish,
  ) => {
    await silence(page)
    await goOn(page, readThis)
    // Installed before the reload, so that the timers of the reloaded page run on this clock and
    // the long wait can be skipped.
    await page.clock.install()
    // The wait for the response starts together with the reload, since the response may arrive
    // before `reload` returns.
    await Promise.all([page.waitForResponse(/onboarding-flow$/), page.reload()])
    await expect(page.getByRole('progressbar')).toBeVisible()
    // Sixteen seconds lie beyond the time for which a step that may still be done is held back, so
    // the progress bar gives way to the paper, open for a new try.
    await page.clock.runFor(16_000)
    await reading(page).waitFor()
    finish()
    // Gives the page's timers a chance to run after the step was finished, so that it can find out
    // and move on.
    await page.clock.runFor(3000)
  },
  'with an answer that is lost': async (page, finish) => {
    await page.route(/complete-step/, (call) => {
      // The work is done before the connection breaks. To the page this looks like any network
      // failure, so it can't conclude from the error that the step is still open.
      finish()
      return call.abort()
    })
    await goOn(page, readThis)
  },
  'with an answer that never comes, by whoever looks at the app again': async (page, finish) => {
    await silence(page)
    await goOn(page, readThis)
    finish()
    // The event alone imitates coming back to the app. Nothing is really hidden in between, and
    // the page isn't loaded anew.
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange', { bubbles: true })))
  },
  'with an answer that never comes, by whoever turns back to home and forward again': async (page, finish) => {
    await reading(page).waitFor()
    // Leaves and enters again through home, so that home lies right before the step in the history
    // and `goBack` leads there.
    await page.getByRole('button', { name: 'Close' }).click()
    await page.getByRole('button', { name: '3 minutes left' }).click()
    await silence(page)
    await goOn(page, readThis)
    finish()
    await page.goBack()
    // The shorter time proves that home has heard of the finished step. Only then is going forward
    // to its old history entry a test of anything.
    await page.getByRole('button', { name: '2 minutes left' }).waitFor()
    await page.goForward()
  },
  'on another phone, by whoever goes on from home': async (page, finish) => {
    await reading(page).waitFor()
    // Finished while the page is open but without any request from it, so the page has nothing of
    // its own to await.
    finish()
    await page.getByRole('button', { name: 'Close' }).click()
    await page.getByRole('button', { name: /minutes left/ }).click()
  },
  'on another phone, by whoever goes on from home before the news of it': async (page, finish) => {
    await reading(page).waitFor()
    finish()
    const news = later<void>()
    // Holds back the flow, so home goes on with its old list and leads to the step that is already
    // done.
    await page.route(/onboarding-flow$/, async (call) => {
      await news.promise
      await call.fallback()
    })
    await page.getByRole('button', { name: 'Close' }).click()
    await page.getByRole('button', { name: /minutes left/ }).click()
    await expect(page).toHaveURL(`/#${consumerReports}`)
    // Until the news arrives, the address is that of the old step but no title may show; otherwise
    // its empty form would flash up.
    await expect(page.getByRole('heading', { level: 1 })).toBeHidden()
    news.resolve()
  },
}

for (const [how, happens] of Object.entries(doneUnheard)) {
  test(`a step doesn’t open again empty once it was done ${how}`, async ({ page, backend }) => {
    setSteps(backend.facts, 'DISCLOSURE_CONSUMER', 'STATE_TAX_FORMS_EXEMPTION_SC')
    // This is the very object the backend reads, not a copy, so setting `isDone` below changes
    // what its next reply says.
    const [step] = backend.facts.onboardingFlows[0]!.steps
    await open(page, consumerReports)
    await happens(page, () => void (step!.isDone = true), backend.callsTo)
    // The click waits for the next step's form to appear, which gives the app time to move on
    // before the route is read.
    await page.getByText('I live in another state').click()
    expect(route(page)).toBe(southCarolina)
    // The step that follows is open, whatever has become of the answer.
    await page.getByPlaceholder('State where you live').fill('GA')
  })
}

test('a paper is signed with the keyboard alone, also after a failure, and the next page begins at its title', async ({
  page,
  backend,
}) => {
  setSteps(backend.facts, 'I9_ARBITRATION_AGREEMENT', 'DISCLOSURE_CONSUMER')
  await open(page, '/onboarding/i9-arbitration-agreement')
  const button = page.getByRole('button', { name: 'Ready to e-sign' })
  // Expects the focus on the button that opens the dialog: Enter opens it, one Tab reaches the
  // control that signs, and Enter presses that.
  const signWithKeys = async () => {
    await page.keyboard.press('Enter')
    await page.getByRole('dialog').waitFor()
    await page.keyboard.press('Tab')
    await page.keyboard.press('Enter')
  }
  const repair = await breakDown(page, /complete-step/)
  await button.focus()
  await signWithKeys()
  await expect(page.getByRole('alert')).toBeVisible()
  // The second round calls `signWithKeys` without focusing anything first, so it depends on the
  // focus having come back here after the failure.
  await expect(button).toBeFocused()
  await repair()
  await signWithKeys()
  await expect(reading(page)).toBeFocused()
})

test('the second tap of an impatient finger neither signs nor turns a page', async ({ page, backend }) => {
  await open(page, southCarolina)
  await page.getByText('I am not exempt').click()
  await page.getByRole('button', { name: 'Continue' }).dblclick()
  await expect(page.getByLabel('How many allowances')).toBeVisible()
  // A dialog opened by the second tap may take a moment to appear, and `toBeHidden` would pass at
  // once before it does.
  await page.waitForTimeout(500)
  await expect(page.getByRole('dialog')).toBeHidden()
  const button = await page.getByRole('button', { name: 'Complete the form' }).boundingBox()
  // Clicks at a point of the screen, so the second tap hits whatever has come to lie there after
  // the first, be it the dialog or what surrounds it.
  await page.mouse.dblclick(button!.x + button!.width / 2, button!.y + button!.height / 2, { delay: 20 })
  await page.waitForTimeout(300)
  // An open dialog and an empty list of calls together show that the second tap neither closed the
  // dialog nor signed in it.
  await expect(page.getByRole('dialog')).toBeVisible()
  expect(backend.callsTo(/complete-step/)).toEqual([])
})

const corrected = 'STATE_TAX_FORMS_EXEMPTION_SC'

/** Goes back to a step that is done, corrects it and signs. */
const correct = async (page: Page, state: string) => {
  // Needs the form to be on show and open, and returns after the signature without waiting for the
  // outcome, which differs from caller to caller.
  await page.getByText('I live in another state').click()
  await page.getByPlaceholder('State where you live').fill(state)
  await goOn(page, 'Complete the form')
  await sign(page)
}

test('a correction that a reload cuts off is told, and its step stays open for another try', async ({
  page,
  backend,
}) => {
  setSteps(backend.facts, corrected, 'DISCLOSURE_CONSUMER')
  const told = page.getByRole('alert').getByText('Your correction may not have arrived')
  await open(page, southCarolina)
  await correct(page, 'GA')
  await reading(page).waitFor()
  // The first round has completed the step at the backend, so what is sent from here on is a
  // correction. After the reload the step counts as done either way, and that alone doesn't show
  // that `NC` was lost.
  await page.goBack()
  await silence(page)
  await correct(page, 'NC')
  await page.reload()
  await expect(told).toBeVisible()
  await page.unroute(/complete-step/)
  await correct(page, 'NC')
  await reading(page).waitFor()
  expect(backend.facts.onboardingFlows[0]!.steps[0]!.data).toMatchObject({ stateOfDomicile: 'NC' })
  // A second reload makes sure that the notice doesn't come back once the correction has been
  // answered.
  await page.reload()
  await reading(page).waitFor()
  await expect(told).toBeHidden()
})

test('a step that was done without an answer can be corrected while that is still awaited', async ({
  page,
  backend,
}) => {
  setSteps(backend.facts, corrected, 'DISCLOSURE_CONSUMER')
  const [step] = backend.facts.onboardingFlows[0]!.steps
  await open(page, southCarolina)
  await silence(page)
  await correct(page, 'GA')
  // Sets the step to done but stores no data, so the `NC` found at the end can only stem from the
  // correction.
  step!.isDone = true
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange', { bubbles: true })))
  await reading(page).waitFor()
  await page.unroute(/complete-step/)
  // Changes the hash alone, which keeps the document and its waiting request alive. A reload would
  // cut that request off and test something else.
  await page.evaluate((path) => void (location.hash = path), southCarolina)
  await correct(page, 'NC')
  await reading(page).waitFor()
  expect(step!.data).toMatchObject({ stateOfDomicile: 'NC' })
})

test('a second try is told too when it is cut off, though the first one has arrived', async ({ page, backend }) => {
  setSteps(backend.facts, corrected, 'DISCLOSURE_CONSUMER')
  await open(page, southCarolina)
  await page.getByText('I live in another state').waitFor()
  // With the flow out of reach too, the page can't find out after the failure whether the first
  // try has arrived.
  await page.route(/onboarding-flow$/, (call) => call.abort())
  await page.route(/complete-step/, (call) => call.abort())
  await correct(page, 'GA')
  await expect(page.getByRole('alert')).toBeVisible()
  await page.waitForTimeout(1500)
  // From here on the backend counts the first try as arrived. A flow that says "done" therefore
  // proves nothing about the second try, which carries `NC` instead of `GA`.
  backend.facts.onboardingFlows[0]!.steps[0]!.isDone = true
  await silence(page)
  // The form has stayed on the page with its choice made, so only the state is changed here
  // instead of running through `correct` again.
  await page.getByPlaceholder('State where you live').fill('NC')
  await goOn(page, 'Complete the form')
  await sign(page)
  // The reloaded page needs the flow to show anything of the step, while the second signature
  // remains unanswered.
  await page.unroute(/onboarding-flow$/)
  await page.reload()
  await expect(page.getByText('Your correction may not have arrived')).toBeVisible()
})

test('a correction without an answer keeps nobody from the step that is due, and its failure is told there', async ({
  page,
  backend,
}) => {
  setSteps(backend.facts, corrected, 'DISCLOSURE_CONSUMER', 'DISCLOSURE_DRUG')
  backend.facts.onboardingFlows[0]!.steps[0]!.isDone = true
  const answer = later<void>()
  await page.route(/complete-step/, async (call) => {
    // Tells the requests apart by the key in their body: the correction is held and then dropped,
    // while the step that is due reaches the backend as usual.
    if (!call.request().postData()!.includes(corrected)) return call.fallback()
    await answer.promise
    await call.abort()
  })
  await open(page, southCarolina)
  await correct(page, 'NC')
  await page.getByRole('button', { name: 'Close' }).click()
  await page.getByRole('button', { name: '3 minutes left' }).click()
  await goOn(page, readThis)
  const next = page.getByRole('heading', { name: 'Drug testing' })
  await next.waitFor()
  // Released only after the next step is on show, so the failure reaches a page that has nothing
  // to do with the correction.
  answer.resolve()
  await expect(page.getByText('Your correction may not have arrived')).toBeVisible()
  // The notice must not pull the user back to the corrected step.
  await expect(next).toBeVisible()
})

/** Signs the due step, goes back to the one before it and answers that anew; both wait for their answers. */
const sendBoth = async (page: Page, facts: Facts) => {
  // Two separate promises let a test choose the order of the answers, and their value the outcome:
  // `true` for success, `false` for a refusal.
  const earlier = later<boolean>()
  const due = later<boolean>()
  await open(page, consumerReports)
  await goOn(page, readThis)
  await page.route(/complete-step/, async (call) => {
    const request = call.request()
    const refusal = { status: 500, json: {} }
    // The due step reaches the backend only after its release. A refusal thus leaves it undone
    // there as well.
    if (request.postData()!.includes(corrected)) return (await due.promise) ? call.fallback() : call.fulfill(refusal)
    // What this one says of the due step is old when it comes last.
    const [method, headers, body] = [request.method(), await request.allHeaders(), request.postData()]
    // Runs the request against the same facts at once but holds back the reply. The reply was made
    // while the due step was still open and says so even if it is delivered after that step's own
    // answer. Even where the page is told of a refusal, the backend has taken this one.
    const reply = await makeBackend(facts).request(request.url(), { method, headers, body })
    const json: unknown = await reply.json()
    return call.fulfill((await earlier.promise) ? { json } : refusal)
  })
  await correct(page, 'GA')
  // The order matters: the due step is sent first and stays under way while the one before it is
  // answered again.
  await page.goBack()
  await goOn(page, readThis)
  const answer = async (step: typeof due, isDone: boolean) => {
    // Starts to listen before the promise is resolved, or the response could slip by. The half
    // second after it gives the page time to react, so that checks which pass at once don't look
    // too early.
    const answered = page.waitForResponse(/complete-step/)
    step.resolve(isDone)
    await answered
    await page.waitForTimeout(500)
  }
  return {
    answerEarlier: (isDone = true) => answer(earlier, isDone),
    answerDue: (isDone = true) => answer(due, isDone),
    dueData: () => facts.onboardingFlows[0]!.steps[1]!.data,
  }
}

test.describe('a step stays closed until its own answer has come, whatever else is sent', () => {
  // `sendBoth` relies on this order: it begins at the first step, corrects the second, and reads
  // its data at index 1.
  test.beforeEach(({ backend }) => setSteps(backend.facts, 'DISCLOSURE_CONSUMER', corrected, 'DISCLOSURE_DRUG'))
  const state = (page: Page) => page.getByText('I live in another state')
  const next = (page: Page) => page.getByRole('heading', { name: 'Drug testing' })
  const done = (page: Page) => page.getByRole('button', { name: readThis })

  test('a correction is answered first', async ({ page, backend }) => {
    const { answerEarlier, answerDue, dueData } = await sendBoth(page, backend.facts)
    // This answer still has the second step as open. The app goes there but must not offer the
    // form, because that step's own answers are under way.
    await answerEarlier()
    expect(route(page)).toBe(southCarolina)
    await expect(state(page)).toBeHidden()
    // However long it takes: the page is there again by then, and closed.
    await state(page).waitFor()
    await expect(page.getByRole('checkbox').first()).toBeDisabled()
    await answerDue()
    await next(page).waitFor()
    expect(dueData()).toMatchObject({ stateOfDomicile: 'GA' })
  })

  test('a correction is answered last', async ({ page, backend }) => {
    const { answerEarlier, answerDue } = await sendBoth(page, backend.facts)
    await answerDue()
    // The due step is through, but the page on show waits for its own answer and stays locked
    // until that comes.
    await expect(done(page)).toBeDisabled()
    await answerEarlier()
    await next(page).waitFor()
  })

  test('a correction fails', async ({ page, backend }) => {
    const { answerEarlier, answerDue } = await sendBoth(page, backend.facts)
    await answerEarlier(false)
    await expect(done(page)).toBeEnabled()
    await page.getByRole('button', { name: 'Close Reports' }).click()
    // The failed correction unlocks its own page, yet home can't lead on, since the due step has
    // not been answered.
    await expect(page.getByRole('button', { name: '3 minutes left' })).toBeDisabled()
    await answerDue()
    await page.getByRole('button', { name: '2 minutes left' }).click()
    await next(page).waitFor()
  })

  test('the due step fails', async ({ page, backend }) => {
    const { answerEarlier, answerDue } = await sendBoth(page, backend.facts)
    await answerDue(false)
    // A refusal of the due step must not unlock the page of the other one, whose answer is still
    // to come.
    await expect(done(page)).toBeDisabled()
    await answerEarlier()
    // Takes away the held replies, so the new try reaches the backend directly.
    await page.unroute(/complete-step/)
    await correct(page, 'NC')
    await next(page).waitFor()
  })

  test('the app is reloaded', async ({ page, backend }) => {
    const { answerEarlier } = await sendBoth(page, backend.facts)
    await answerEarlier()
    await page.reload()
    // The due step was never answered, and after the reload it may still be done. A fixed wait is
    // needed, as `toBeHidden` would pass on a page that has yet to load.
    await page.waitForTimeout(3000)
    await expect(state(page)).toBeHidden()
  })
})

// Each step is paired with the button by which its page is left, since the two pages differ in
// that.
for (const [step, wayOut] of [
  ['DISCLOSURE_CONSUMER', 'Close'],
  ['STATE_FORMS_HARASSMENT_NY', 'Back'],
] as const) {
  test(`who has left the step by “${wayOut}” while it was sent is left in peace, and finds it done`, async ({
    page,
    backend,
  }) => {
    setSteps(backend.facts, step, 'STATE_TAX_FORMS_EXEMPTION_SC')
    const answer = await holdBack(page, /complete-step/)
    await open(page, '/onboarding')
    await page.getByRole('button', { name: '3 minutes left' }).click()
    await goOn(page, readThis)
    await page.getByRole('button', { name: wayOut }).click()
    await expect(page.getByRole('button', { name: '3 minutes left' })).toBeVisible()
    answer()
    await expect(page.getByRole('button', { name: '2 minutes left' })).toBeVisible()
    // Allows for a late jump to the next step, which the answer could set off after home has
    // already shown the new time.
    await page.waitForTimeout(500)
    expect(route(page)).toBe('/onboarding')
  })
}

test('a paper can be completed once it has been read to its end, on a screen that holds it whole at once', async ({
  page,
}) => {
  await open(page, consumerReports)
  const done = page.getByRole('button', { name: readThis })
  const readOn = page.getByRole('button', { name: 'Keep reading' })
  await expect(done).toBeDisabled()
  // How many taps lead to the end isn't fixed, so this repeats until the paper can be completed.
  // The failed click is swallowed because "Keep reading" is gone once the end is reached.
  await expect(async () => {
    await readOn.click({ timeout: 500 }).catch(() => undefined)
    await expect(done).toBeEnabled({ timeout: 500 })
  }).toPass()
  await expect(readOn).toBeHidden()
  await page.evaluate(() => scrollTo(0, 0))
  // Having once been at the end isn't enough: back at the top, the paper is locked again.
  await expect(done).toBeDisabled()
  await expect(readOn).toBeVisible()
  // At a height of 1800 the paper fits without scrolling, so there is no end left to scroll to and
  // the button must open by itself.
  await page.setViewportSize({ width: 400, height: 1800 })
  await expect(done).toBeEnabled()
})

test('a flow or a paper that could not be had is asked for again, and nobody signs a page of keys', async ({
  page,
  context,
}) => {
  // Read at the moment of each request, so flipping it changes the replies without setting up the
  // route again.
  let isBroken = true
  await context.route(/onboarding-flow$|onboardingDisclosure\.json/, (call) =>
    isBroken ? call.fulfill({ status: 500, json: {} }) : call.fallback(),
  )
  await open(page, consumerReports)
  const again = page.getByRole('button', { name: 'Reload' })
  await again.waitFor()
  isBroken = false
  await again.click()
  await reading(page).waitFor()

  isBroken = true
  // Removes the text stored by the successful load, so the next one has to ask for it again and
  // meets the failure.
  await page.evaluate(() => localStorage.removeItem('lumo4_101_en-US-onboardingDisclosure'))
  await page.reload()
  await again.waitFor()
})

test('whoever has no papers is told so; with a job, there are papers to sign', async ({ page, backend }) => {
  // Empties the array in place and keeps what was in it, so the same flows can be put back further
  // down.
  const papers = backend.facts.onboardingFlows.splice(0)
  await open(page, '/job/application/a3', 'candidate')
  await page.getByRole('link', { name: 'Accept and sign' }).click()
  await expect(page.getByText('There is nothing to sign yet.')).toBeVisible()
  backend.facts.onboardingFlows.push(...papers)
  await page.reload()
  await expect(page.getByRole('heading', { name: 'Become part of the team' })).toBeVisible()
})

test('only a candidate has an onboarding', async ({ page }) => {
  await open(page, consumerReports, 'associate')
  await expect(page).toHaveURL(/#\/home$|#\/$/)
})

test('a step that was refused after its user had left opens again without a wait', async ({ page, backend }) => {
  setSteps(backend.facts, 'DISCLOSURE_CONSUMER')
  const refuse = later<void>()
  await page.route(/complete-step/, async (call) => {
    await refuse.promise
    await call.fulfill({ status: 500, json: { errorName: 'InternalError' } })
  })
  await open(page, consumerReports)
  await goOn(page, readThis)
  await page.goto('/#/home')
  await page.getByRole('link', { name: 'Continue' }).waitFor()
  // Set up before the release, so the refusal can't arrive unnoticed. The step is opened again
  // only after the page has received it.
  const refusal = page.waitForResponse(/complete-step/)
  refuse.resolve()
  await refusal
  await page.goto(`/#${consumerReports}`)
  // One that may still be done after all is held back for ten seconds.
  await expect(reading(page)).toBeVisible({ timeout: 8000 })
})

test('a step opened from home doesn’t stay once it was done on another phone', async ({ page, backend }) => {
  setSteps(backend.facts, 'DISCLOSURE_INTRO', 'DISCLOSURE_CONSUMER', 'STATE_TAX_FORMS_EXEMPTION_SC')
  const [first, second] = backend.facts.onboardingFlows[0]!.steps
  const returnToApp = () =>
    page.evaluate(() => document.dispatchEvent(new Event('visibilitychange', { bubbles: true })))
  await open(page, '/onboarding')
  await page.getByRole('button', { name: '5 minutes left' }).waitFor()
  first!.isDone = true
  // Home learns here that the first step is done. Its time falls from 5 to 3 minutes, and its
  // button now leads to the second step.
  await returnToApp()
  await page.getByRole('button', { name: '3 minutes left' }).click()
  await reading(page).waitFor()
  // The second step is finished while its page is open, having been entered from home. Coming back
  // to the app has to move on to the third.
  second!.isDone = true
  await returnToApp()
  await expect(page.getByText('I live in another state')).toBeVisible()
})
