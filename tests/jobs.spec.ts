/*
 * Plays through searching, favourites, job alerts, applications and job descriptions in a browser,
 * with a backend whose facts the tests can change beforehand and inspect afterwards. A test signs
 * in or chooses a tenant, moves between pages by their fragments, and compares what the page shows
 * with backend.facts and with the calls the backend received. Moving by fragment leaves the app
 * loaded, so what it holds in memory carries over from page to page until a test reloads it.
 * Several tests hold back, drop or refuse answers to see what the app does in the meantime, and
 * there the order of the steps matters.
 */
import { SortOrder } from '../src/lib/enumerations.ts'
import { expect, type Page } from '@playwright/test'
import { commonPassword } from '../backend/facts/accounts.ts'
import { chooseTenant, signIn, test } from './helpers/backend.ts'
import { later } from './helpers/later.ts'
import {
  answer,
  chooseFile,
  follow,
  holdBack,
  holdSaves,
  openAs,
  opened,
  press,
  route,
  signInButton,
  signInByForm,
  loseAnswers,
} from './helpers/steps.ts'

/**
 * The field is filled even when no title is given, so search(page) clears an earlier title and
 * looks for all jobs.
 */
const search = async (page: Page, title = '') => {
  await page.getByLabel('Job title or keyword').fill(title)
  await page.getByRole('button', { name: 'Search', exact: true }).click()
}

const choosePlace = async (page: Page, typed: string, place?: string) => {
  await page.getByLabel('Location').click()
  await page.getByRole('searchbox').fill(typed)
  if (place) await page.getByRole('button', { name: place, exact: true }).click()
  // Quick taps lead back one step.
  await page.getByRole('button', { name: 'Done' }).dblclick()
}

const found = (page: Page) => page.getByRole('heading', { name: 'Jobs found' })
const cards = (page: Page) => page.getByRole('article')
/**
 * The text matches as a part and in any letter case, so "Administrative" finds the card of the
 * administrative assistant.
 */
const card = (page: Page, title: string) => cards(page).filter({ hasText: title })

/** On, or off again. */
const switchTrades = async (page: Page) => {
  await page.getByRole('button', { name: 'Filter' }).click()
  await page.getByRole('button', { name: 'Category' }).click()
  await page.getByRole('switch', { name: /^Trades/ }).click()
  // The category choice has its own confirmation, and Save then confirms the filter as a whole;
  // both presses are needed before the list changes.
  await page.getByRole('button', { name: 'Apply changes' }).click()
  await page.getByRole('button', { name: 'Save' }).click()
}

/**
 * The name stops matching once the job has been applied for, since the button then reads "You have
 * applied for this job". Tests look for that text separately.
 */
const applyButton = (page: Page) => page.getByRole('button', { name: 'Apply for this job' })

test('a guest searches, filters, sorts, scrolls on, and applies after signing in', async ({ page, backend }) => {
  // Triples the time limit, as this test goes all the way from a guest's search to a sent
  // application.
  test.slow()
  await chooseTenant(page)
  await page.goto('/#/search')
  await search(page)
  await expect(found(page)).toHaveText('Jobs found (34)')
  // The list grows while it is scrolled, so hovering, scrolling and counting are repeated
  // together. The short limit of 500 ms makes a count that is still too low lead to another scroll
  // instead of a long wait.
  await expect(async () => {
    await cards(page).last().hover()
    await page.mouse.wheel(0, 2000)
    await expect(cards(page)).toHaveCount(34, { timeout: 500 })
  }).toPass()

  await page.getByRole('button', { name: 'Filter' }).click()
  await page.getByRole('button', { name: 'Relevance' }).click()
  await page.getByRole('button', { name: 'Category' }).click()
  // Here Trades is pressed as a button, which opens the categories below it such as Welding;
  // switchTrades uses the switch of the same name to take the whole group.
  await page.getByRole('button', { name: /^Trades/ }).click()
  await page.getByRole('switch', { name: /^Welding/ }).click()
  await page.getByRole('button', { name: 'Apply changes' }).click()
  await expect(page.getByRole('button', { name: 'Category Trades' })).toBeVisible()
  await page.getByRole('button', { name: 'Save' }).click()
  await expect(found(page)).toHaveText('Jobs found (1)')
  // Earlier searches were recorded as well, so the last one is taken: it is the request that
  // carries the order and category just saved.
  const sent = JSON.parse(backend.callsTo(/^POST .*job\/search/).at(-1)!.body!) as object
  expect(sent).toMatchObject({ orderBy: 1 })

  await page.getByRole('button', { name: /^Welder/ }).click()
  await expect(page.getByText('Weld steel frames')).toBeVisible()
  await applyButton(page).click()
  await expect(page.getByText('apply for this job')).toBeVisible()
  await signInButton(page).click()
  await page.getByLabel('Email address').fill('candidate@example.com')
  await page.getByLabel('Password', { exact: true }).fill(commonPassword)
  await signInButton(page).click()

  // Signing in leads back to the job the guest wanted to apply for, not to a start page.
  await expect(page.getByText('Weld steel frames')).toBeVisible()
  await applyButton(page).click()
  await expect(page.getByText('Curriculum vitae')).toBeVisible()
  // The second click of the pair must not send a second application, which the count of POST calls
  // below confirms.
  await applyButton(page).dblclick()
  await expect(page.getByText('Your application is on its way')).toBeVisible()
  expect(backend.callsTo(/^POST .*application$/)).toHaveLength(1)
  await page.getByRole('button', { name: 'My applications' }).click()
  await expect.poll(() => route(page)).toBe('/job')
  await expect(page.getByRole('heading', { name: /^Welder/ })).toBeVisible()
  await page.goto('/#/application/apply-for-job/j4')
  await expect(page.getByRole('button', { name: 'You have applied for this job' })).toBeDisabled()
})

test('an application that is still on its way is not sent again', async ({ page, backend }) => {
  await openAs(page, 'candidate', '/application/apply-for-job/j4')
  const answered = later<void>()
  // Just the POST waits for the promise; other methods go straight on. With fallback the call is
  // passed to handlers registered earlier instead of going directly to the network.
  await page.route(/application$/, async (call) => {
    if (call.request().method() === 'POST') await answered.promise
    await call.fallback()
  })
  await applyButton(page).click()
  await expect(page.getByText('Weld steel frames')).toBeHidden()
  // This changes nothing but the fragment, so the app is not reloaded and can still know that an
  // application is under way.
  await page.goto('/#/application/job-description/j4')
  await expect(page.getByText('Weld steel frames')).toBeVisible()
  // While the answer is outstanding the button keeps its old name but cannot be pressed; the new
  // name appears after the promise is resolved.
  await expect(applyButton(page)).toBeDisabled()
  answered.resolve()
  await expect(page.getByRole('button', { name: 'You have applied for this job' })).toBeDisabled()
  expect(backend.callsTo(/^POST .*application$/)).toHaveLength(1)
})

test('an application whose answer is lost has been sent', async ({ page, backend }) => {
  await openAs(page, 'candidate', '/application/apply-for-job/j4')
  await loseAnswers(page, backend.facts, /application$/)
  // The number is read before the press, so the check does not depend on how many applications the
  // facts begin with.
  const before = backend.facts.applications.length
  await applyButton(page).click()
  await expect(page.getByRole('heading', { name: 'Your application is on its way' })).toBeVisible()
  // The backend has stored the application although its answer never reached the page, so the
  // heading above tells the truth and nobody needs to send it again.
  expect(backend.facts.applications).toHaveLength(before + 1)
})

test('a chosen place is searched at once, and the form says what the jobs were searched with', async ({
  page,
  backend,
}) => {
  await signIn(page, 'candidate')
  await page.goto('/#/search')
  await choosePlace(page, 'hamil', 'Hamilton, ON')
  await expect(found(page)).toHaveText('Jobs found (2)')
  await page.getByLabel('Job title or keyword').fill('welder')
  await page.getByRole('button', { name: 'Search', exact: true }).dblclick()
  await expect(found(page)).toHaveText('Jobs found (1)')
  // One call came from choosing the place and one from the double click on Search, whose second
  // click adds none.
  expect(backend.callsTo(/job\/search/)).toHaveLength(2)

  // Nothing is asked again on the way back from a job.
  await page.getByRole('button', { name: /^Welder/ }).click()
  await page.getByRole('button', { name: 'Close' }).click()
  await expect(page.getByLabel('Location')).toHaveValue('Hamilton, ON')
  expect(backend.callsTo(/job\/search/)).toHaveLength(2)

  await page.goto('/#/home')
  await page.getByRole('main').getByRole('button', { name: 'Search jobs' }).click()
  await page.getByRole('button', { name: 'All jobs in Hamilton, ON' }).dblclick()
  // The title "welder" had narrowed the place from 2 jobs to 1; the button for all jobs in
  // Hamilton drops the title and keeps the place, so both are back.
  await expect(found(page)).toHaveText('Jobs found (2)')
  await expect(page.getByLabel('Location')).toHaveValue('Hamilton, ON')
})

test('a title that was typed but not searched is searched when its user comes back from a job or the filter', async ({
  page,
}) => {
  await chooseTenant(page)
  await page.goto('/#/search')
  await search(page)
  // The title is typed without pressing Search, so the list still shows all jobs and its first
  // card need not be a nurse.
  await page.getByLabel('Job title or keyword').fill('nurse')
  await cards(page).first().getByRole('button').first().click()
  await page.getByRole('button', { name: 'Close' }).click()
  await expect(found(page)).toHaveText('Jobs found (1)')
  await expect(card(page, 'Registered nurse')).toBeVisible()
  await expect(page.getByLabel('Job title or keyword')).toHaveValue('nurse')
  // The same again by way of the filter: saving there also takes up the typed title, which gives
  // the 2 jobs for "driver" in place of the 1 for "nurse".
  await page.getByLabel('Job title or keyword').fill('driver')
  await page.getByRole('button', { name: 'Filter' }).click()
  await page.getByRole('button', { name: 'Relevance' }).click()
  await page.getByRole('button', { name: 'Save' }).click()
  await expect(found(page)).toHaveText('Jobs found (2)')
  await expect(page.getByLabel('Job title or keyword')).toHaveValue('driver')
})

test('a filter that leaves nothing of another search can be taken off', async ({ page }) => {
  await chooseTenant(page)
  await page.goto('/#/search')
  await search(page)
  await switchTrades(page)
  await expect(found(page)).toHaveText('Jobs found (4)')
  await search(page, 'driver')
  // The filter stays on from search to search: 4 jobs are in Trades, none of them matches
  // "driver", and the result is empty. Switching Trades off brings back the 2 drivers, so the
  // filter must stay reachable with no jobs in the list.
  await expect(found(page)).toHaveText('Jobs found (0)')
  await switchTrades(page)
  await expect(found(page)).toHaveText('Jobs found (2)')
})

test('what is chosen right after a reset of the filter counts, and an alert’s reset leaves the user’s search alone', async ({
  page,
  backend,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  await openAs(page, 'candidate', '/search')
  await search(page, 'driver')
  await button('Filter').click()
  // Search calls are held from here on, which keeps the reset unfinished while the next two
  // buttons are pressed. The force option is needed there because an ordinary click would wait
  // until a button can be used.
  const release = await holdBack(page, /job\/search/)
  await button('Reset').click()
  // Neither counts before the reset does.
  for (const name of ['Relevance', 'Save']) await button(name).click({ force: true })
  release()
  await button('Relevance').click()
  await button('Save').click()
  // The reset has also emptied the title "driver", so all 34 jobs are found again, now in the
  // order chosen after it.
  await expect(found(page)).toHaveText('Jobs found (34)')
  const sent = backend.callsTo(/job\/search/).map(({ body }) => JSON.parse(body!) as object)
  expect(sent.at(-1)).toMatchObject({ title: '', orderBy: SortOrder.relevance })

  // Gives the user's own search a title that differs from the alert's, so that a mix-up between
  // the two would show at the end.
  await search(page, 'welder')
  await expect(found(page)).toHaveText('Jobs found (1)')
  await page.goto('/#/job-alerts')
  await page.getByRole('link', { name: 'Office work' }).click()
  await page.getByRole('button', { name: 'View the search' }).click()
  await button('Reset').click()
  await button('Save').click()
  await button('Save job alert').click()
  await expect(page.getByRole('link', { name: 'Office work' })).toBeVisible()
  // The alert's own criteria are emptied by its reset, while the search page below still has
  // "welder" and its 1 job.
  expect(JSON.parse(backend.facts.jobAlerts[0]!.filterMetadata!)).toMatchObject({ title: '', location: '' })
  await page.goto('/#/search')
  await expect(page.getByLabel('Job title or keyword')).toHaveValue('welder')
  await expect(found(page)).toHaveText('Jobs found (1)')
})

test('a job says when it was posted, however the backend writes that', async ({ page, backend }) => {
  // Month and day could be swapped in this date: read month first it is 5 March, as expected
  // below, and read day first it would be 3 May.
  backend.facts.jobs.find(({ title }) => title === 'Electrician')!.postedDate = '03/05/2024 16:30'
  await chooseTenant(page)
  await page.goto('/#/search')
  await search(page, 'Electrician')
  await expect(card(page, 'Electrician')).toContainText('Posted Mar 5, 2024')
  await page.getByRole('button', { name: /^Electrician/ }).click()
  await expect(page.getByText('Posted: Mar 5, 2024')).toBeVisible()
})

test('a search that fails can be tried again', async ({ page }) => {
  await chooseTenant(page)
  await page.goto('/#/search')
  // The handler serves one call and is then gone, so the first search fails and the one started by
  // Reload reaches the backend.
  await page.route(/job\/search/, (request) => request.abort(), { times: 1 })
  await search(page, 'nurse')
  await page.getByRole('button', { name: 'Reload' }).click()
  await expect(card(page, 'Registered nurse')).toBeVisible()
  await expect(page.getByLabel('Job title or keyword')).toHaveValue('nurse')
})

test('jobs are counted also where the backend names no total, and where there are none', async ({ page }) => {
  // With no total named, the count has to come from the jobs that were sent, here 1. The
  // recommended jobs answer lacks even the list, which must count as 0 and not break the page.
  const withoutTotal = { hasMore: false, nextIndex: 0, result: [{ id: 'j3', title: 'Nurse' }] }
  await page.route(/job\/search/, (request) => request.fulfill({ json: withoutTotal }))
  await page.route(/recommended-jobs$/, (request) => request.fulfill({ json: { hasMore: false } }))
  await openAs(page, 'candidate', '/search')
  await search(page, 'nurse')
  await expect(found(page)).toHaveText('Jobs found (1)')
  await page.goto('/#/recommended-jobs')
  await expect(page.getByRole('heading', { name: 'Jobs that suit you (0)' })).toBeVisible()
})

test('a heart counts on every list at once, and the list stands where it was left', async ({ page, backend }) => {
  const job = backend.facts.jobs.find(({ title }) => title === 'Electrician')!
  // A very long title fills the card, and the heart must still be in view beside it. The card is
  // found as before, because the title still begins with "Electrician".
  job.title += ' for houses, schools, hospitals and all that the town will build until the end of next year'
  await signIn(page, 'candidate')
  await page.goto('/#/search')
  await search(page)
  const electrician = card(page, 'Electrician')
  await electrician.scrollIntoViewIfNeeded()
  await expect(electrician.getByRole('button', { name: 'Add to favourites' })).toBeInViewport()
  // A double click counts as one wish: the heart stays set instead of turning back, and a single
  // POST is recorded at the end.
  await electrician.getByRole('button', { name: 'Add to favourites' }).dblclick()
  await expect(electrician.getByRole('button', { name: 'Remove from favourites' })).toBeVisible()
  await electrician.getByRole('button', { name: /^Electrician/ }).click()
  await page.getByRole('button', { name: 'Close' }).click()
  // Closing the job brings back the list at its former scroll position, so the card is in view
  // without scrolling again.
  await expect(electrician).toBeInViewport()

  await page.getByRole('button', { name: 'Favourite jobs' }).click()
  // The candidate starts with two favourites, the receptionist and the administrative assistant,
  // and the electrician makes three.
  await expect(cards(page)).toHaveCount(3)
  await page.getByRole('button', { name: /^Receptionist/ }).click()
  await page.getByRole('button', { name: 'Close' }).click()
  // Opening and closing a job from the favourites must not change where Back leads, which is still
  // the search.
  await expect(page.getByRole('link', { name: 'Back' })).toHaveAttribute('href', '#/search')
  for (const title of ['Electrician', 'Receptionist', 'Administrative assistant']) {
    // The next job takes the place under the finger.
    await card(page, title).getByRole('button', { name: 'Remove from favourites' }).dblclick()
  }
  await expect(page.getByText('You have no favourite jobs yet')).toBeVisible()
  // The entry left over belongs to another user, so removing hearts has touched none but the
  // candidate's own.
  await expect.poll(() => backend.facts.favoriteJobs).toEqual([{ userId: 'u2', jobId: 'j1' }])
  // Three jobs were removed by double clicks, and three calls show that no second click removed a
  // job twice or hit the one that moved up.
  expect(backend.callsTo(/^DELETE .*favorite-job/)).toHaveLength(3)
  expect(backend.callsTo(/^POST .*favorite-job/)).toHaveLength(1)
})

test('whoever closes the filter as a guest still finds their hearts and recommended jobs after signing in', async ({
  page,
}) => {
  await chooseTenant(page)
  await page.goto('/#/search')
  await search(page)
  await page.getByRole('button', { name: 'Filter' }).click()
  await page.getByRole('button', { name: 'Close' }).click()
  await signInByForm(page, 'candidate')
  await expect.poll(() => route(page)).toBe('/home')
  await page.goto('/#/search')
  // The administrative assistant is among the candidate's favourites from the start, so the heart
  // shows that the list a guest had loaded now reflects the user who signed in.
  await expect(card(page, 'Administrative').getByRole('button', { name: 'Remove from favourites' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Recommended jobs' })).toBeVisible()
})

test('a heart without an answer holds up no other, and a refused one turns back', async ({ page, backend }) => {
  await signIn(page, 'candidate')
  const answers = ['none', 'refusal']
  await page.route(/favorite-job$/, async (request) => {
    // Calls other than POST give false and take nothing from the queue. The first POST takes
    // "none" and is left hanging, the second takes "refusal" and gets a 500, and the third finds
    // the queue empty and goes on to the backend.
    const answer = request.request().method() === 'POST' && answers.shift()
    if (answer === 'refusal') await request.fulfill({ status: 500, json: {} })
    else if (!answer) await request.fallback()
  })
  await page.goto('/#/search')
  await search(page)
  const heart = (title: string, name = 'Remove from favourites') => card(page, title).getByRole('button', { name })
  const titles = ['Forklift operator', 'Order picker', 'Production worker']
  for (const title of titles) await heart(title, 'Add to favourites').click()
  // The refused heart turns back, while the one without an answer stays set, as the list of
  // favourites shows below.
  await expect(heart('Order picker', 'Add to favourites')).toBeVisible()
  await page.getByRole('button', { name: 'Favourite jobs' }).click()
  for (const title of ['Forklift operator', 'Production worker']) await expect(heart(title)).toBeVisible()
  await expect(card(page, 'Order picker')).toHaveCount(0)
  // Three entries were there before, two of the candidate and one of another user. Only the
  // production worker is added, since the forklift operator's call never reached the backend and
  // the order picker's was refused.
  await expect.poll(() => backend.facts.favoriteJobs).toHaveLength(4)
})

test('an alert keeps what it looks for, unless that is changed by its own filter', async ({ page, backend }) => {
  // The criteria are kept as JSON text and parsed anew at each call, so former stays a separate
  // snapshot to compare with later states.
  const criteria = () => JSON.parse(backend.facts.jobAlerts[0]!.filterMetadata!) as { title: string }
  const former = criteria()
  await signIn(page, 'candidate')
  await page.goto('/#/search')
  // Leaves another search in the app first; were the alert's form to take its criteria from there,
  // "welder" would turn up in the alert.
  await search(page, 'welder')
  await page.goto('/#/job-alerts')
  await page.getByRole('link', { name: 'Office work' }).click()
  await page.getByLabel('Name of the alert').fill('Desks')
  await page.getByRole('button', { name: 'Save job alert' }).click()
  await expect(page.getByRole('link', { name: 'Desks' })).toBeVisible()
  expect(criteria()).toEqual(former)

  await page.getByRole('link', { name: 'Desks' }).click()
  // What was typed waits while its user looks at the search, whether that is changed or not.
  await page.getByLabel('Name of the alert').fill('Desk jobs')
  for (const way of ['Close Filter', 'Save']) {
    await page.getByRole('button', { name: 'View the search' }).click()
    await page.getByRole('button', { name: 'Relevance' }).click()
    await page.getByRole('button', { name: way, exact: true }).click()
    await expect(page.getByLabel('Name of the alert')).toHaveValue('Desk jobs')
    await expect(page.getByRole('button', { name: 'Save job alert' })).toBeEnabled()
  }
  await page.getByRole('button', { name: 'Save job alert' }).click()
  await expect(page.getByRole('link', { name: 'Desk jobs' })).toBeVisible()
  // Closing the filter discarded the order chosen in the first round, and Save in the second round
  // kept it. The title is still the alert's own, not "welder".
  expect(criteria()).toMatchObject({ title: former.title, orderBy: SortOrder.relevance })
})

for (const hasAlerts of [false, true])
  test(`a new alert looks for what was searched, also after a reload on the way: with others there ${hasAlerts}`, async ({
    page,
    backend,
  }) => {
    // Emptying the array in place keeps it the same object, so whoever holds a reference to it
    // sees no alerts either.
    if (!hasAlerts) backend.facts.jobAlerts.length = 0
    await openAs(page, 'candidate', '/search')
    // The button reads "Create job alert" or "Edit job alerts" depending on whether alerts exist,
    // and this pattern matches both.
    const create = page.getByRole('button', { name: /job alert/i })
    // Before the alerts are known the button opens a new one.
    if (hasAlerts) await expect(create).toBeVisible()
    await search(page, 'assistant')
    await create.click()
    // With alerts present the button leads to their list first, and a second press there opens the
    // new one. The reload in between checks that the search to be saved is not lost on the way.
    if (hasAlerts) {
      await expect(page.getByRole('link', { name: 'Office work' })).toBeVisible()
      await page.reload()
      await create.click()
    }
    const name = page.getByLabel('Name of the alert')
    await name.fill('Mine')
    // The reload now hits the form itself; whatever becomes of the name typed so far, the alert
    // must still carry the title that was searched.
    await page.reload()
    await name.fill('Assistants')
    for (const field of ['How often', 'How to reach you']) {
      await page.getByLabel(field).click()
      await page.getByRole('option').first().click()
    }
    await page.getByRole('button', { name: 'Create job alert' }).click()
    await expect.poll(() => backend.facts.jobAlerts.at(-1)?.name).toBe('Assistants')
    // The metadata is JSON text, so the title is looked for in its written form, quotes included.
    expect(backend.facts.jobAlerts.at(-1)!.filterMetadata).toContain('"title":"assistant"')
  })

test('what was typed of a new alert is still there after another search', async ({ page }) => {
  await openAs(page, 'candidate', '/job-alerts')
  await press(page, 'Create job alert')
  const name = page.getByLabel('Name of the alert')
  await name.fill('Mine')
  await follow(page, '/search')
  await search(page, 'assistant')
  // Waits until the search page offers its alert button again, so that going back starts from a
  // page that has settled.
  await expect(page.getByRole('button', { name: 'Create job alert' })).toBeVisible()
  await page.goBack()
  await expect(name).toHaveValue('Mine')
})

test('an alert for all jobs takes over nothing from the filter of the last search', async ({ page, backend }) => {
  const [alert] = backend.facts.jobAlerts
  // An alert without title, place or categories looks for all jobs, so anything switched on in it
  // later must have come from elsewhere.
  alert!.filterMetadata = JSON.stringify({ title: '', location: '' })
  await openAs(page, 'candidate', '/search')
  await search(page)
  await switchTrades(page)
  await expect(found(page)).toBeVisible()

  // Setting the fragment from within keeps the app running, with the Trades filter of the last
  // search still in its memory.
  await page.evaluate(() => (location.hash = '/job-alerts'))
  await page.getByRole('link', { name: 'Office work' }).click()
  await page.getByRole('button', { name: 'View the search' }).click()
  await page.getByRole('button', { name: 'Relevance' }).click()
  await page.getByRole('button', { name: 'Save', exact: true }).click()
  await page.getByRole('button', { name: 'Save job alert' }).click()
  // Waiting for "Trades" proves that the saved criteria have arrived and list the category.
  // Without that wait the next check could pass on the old text, which names no categories at all.
  await expect.poll(() => alert!.filterMetadata).toContain('"Trades"')
  expect(alert!.filterMetadata).not.toContain('"enabled":true')
})

test('each alert’s form and search stay with their own alert while others are created and deleted', async ({
  page,
  backend,
}) => {
  test.slow()
  const { jobAlerts } = backend.facts
  // Copies of the first alert under new ids, so all three start with the same criteria, and a
  // change that ends up in the wrong alert shows in the comparison at the end.
  for (const name of ['Welding', 'Driving']) jobAlerts.push({ ...jobAlerts[0]!, id: name, name })
  // Playwright dismisses dialogs when nobody listens, which would turn a question about deleting
  // or leaving into a no.
  page.on('dialog', (dialog) => dialog.accept())
  const name = page.getByLabel('Name of the alert')
  const save = page.getByRole('button', { name: 'Save job alert' })
  const open = (alert: string) => page.getByRole('link', { name: alert }).click()
  const openSearch = () => page.getByRole('button', { name: 'View the search' }).click()
  const saveSearch = async () => {
    await page.getByRole('button', { name: 'Relevance' }).click()
    await page.getByRole('button', { name: 'Save', exact: true }).click()
  }
  await openAs(page, 'candidate', '/job-alerts')
  // Saves are held from here, so the new alert and the deletion are both still pending while the
  // test moves on to other alerts.
  const release = await holdSaves(page, /job-alert/)

  await page.getByRole('button', { name: 'Create job alert' }).click()
  await name.fill('Nursing')
  for (const [field, option] of [
    ['How often', 'Every day'],
    ['How to reach you', 'By email'],
  ] as const) {
    await page.getByLabel(field).click()
    await page.getByRole('option', { name: option }).click()
  }
  await page.getByRole('button', { name: 'Create job alert' }).click()
  // Leaves the form before its save has been answered; the late answer must not pull the user back
  // or fill another form.
  await page.goto('/#/job-alerts')
  await open('Driving')
  await page.getByRole('button', { name: 'Delete' }).click()
  await page.goto('/#/job-alerts')

  await open('Welding')
  await name.fill('Welding ships')
  await openSearch()
  // The creation and the deletion finish now, while the search of "Welding" is open and its new
  // name is typed but not saved.
  release()
  // Driving is gone and Nursing stands at the end. Welding keeps its old name here, because
  // "Welding ships" has so far been typed only into the form.
  await expect
    .poll(() => jobAlerts.map((alert) => alert.name))
    .toEqual(['Office work in Toronto', 'Welding', 'Nursing'])
  await page.goto('/#/job-alerts')
  await open('Office work')
  await expect(name).toHaveValue('Office work in Toronto')
  await page.goBack()
  await expect(page.getByRole('link', { name: 'Nursing' })).toBeVisible()
  // The first step back led from Office work to the list, and this one leads on to the search of
  // "Welding" that was left open.
  await page.goBack()
  await saveSearch()
  await expect(name).toHaveValue('Welding ships')
  // The reload drops the unsaved name, so the form shows "Welding" again. The order chosen in the
  // search is not lost, as the final comparison finds it in this alert.
  await page.reload()
  await expect(name).toHaveValue('Welding')
  await name.fill('Welding ships')
  await save.click()
  await expect(page.getByRole('link', { name: 'Welding ships' })).toBeVisible()
  const orders = jobAlerts.map((alert) => [
    alert.name,
    (JSON.parse(alert.filterMetadata!) as { orderBy?: SortOrder }).orderBy,
  ])
  // One order per alert shows that nothing was mixed up: the first keeps its date order, Welding
  // has the new one, and Nursing, created without a search, has none.
  expect(orders).toEqual([
    ['Office work in Toronto', SortOrder.date],
    ['Welding ships', SortOrder.relevance],
    ['Nursing', undefined],
  ])
})

test('an alert that was changed elsewhere shows that, and has nothing to save', async ({ page, backend }) => {
  await openAs(page, 'candidate', '/job-alerts')
  const alert = page.getByRole('link', { name: 'Office work' })
  await expect(alert).toBeVisible()
  // Changes the record after the list has been shown, so the page still holds the old name when
  // the alert is opened.
  Object.assign(backend.facts.jobAlerts[0]!, { name: 'Office work in Ottawa' })
  await alert.click()
  await expect(page.getByLabel('Name of the alert')).toHaveValue('Office work in Ottawa')
  // The new name came from the backend and not from the user, so it counts as the saved state and
  // leaves nothing to save.
  await expect(page.getByRole('button', { name: 'Save job alert' })).toBeDisabled()
})

test('a search becomes a job alert, which can be renamed and deleted', async ({ page, backend }) => {
  test.slow()
  const saved = () => expect(page.getByText('Your job alert is set')).toBeVisible()
  backend.facts.jobAlerts.length = 0
  page.on('dialog', (dialog) => dialog.accept())
  await signIn(page, 'candidate')
  await page.goto('/#/search')
  await search(page, 'driver')
  await page.getByRole('button', { name: 'Create job alert' }).click()
  await page.getByLabel('Name of the alert').fill('Driving')
  await page.getByLabel('How often').click()
  await page.getByRole('option', { name: 'Every day' }).click()
  await page.getByLabel('How to reach you').click()
  await page.getByRole('option', { name: 'By email' }).click()
  await page.getByRole('button', { name: 'Create job alert' }).click()
  await saved()

  await page.getByRole('link', { name: 'Driving' }).click()
  await page.getByLabel('Name of the alert').fill('Vans and trucks')
  await page.getByRole('button', { name: 'Save job alert' }).click()
  await saved()
  const [alert] = backend.facts.jobAlerts
  expect(alert).toMatchObject({ name: 'Vans and trucks', frequencyId: 'daily', alertTypeId: 'email' })
  // Renaming leaves the criteria as they were: the title is still the one searched for before the
  // alert was created.
  expect(JSON.parse(alert!.filterMetadata!)).toMatchObject({ title: 'driver', userId: 'u1' })

  await page.goto('/#/search')
  await page.getByRole('button', { name: 'Edit job alerts' }).click()
  await page.getByRole('link', { name: 'Vans and trucks' }).click()
  await page.getByRole('button', { name: 'Delete' }).click()
  await expect(page.getByText('You have no job alerts yet')).toBeVisible()
  // Deleting from the alert's form leads back to the list of alerts, which is empty now.
  expect(route(page)).toBe('/job-alerts')
})

test('a CV and a cover letter are added on the way to an application', async ({ page, backend }) => {
  test.slow()
  // Adding a document leads back to the application, so the return of its button serves as the
  // sign that the upload is done.
  const upload = async () => {
    await chooseFile(page, 'mine.pdf')
    await expect(applyButton(page)).toBeVisible()
  }
  const profile = backend.facts.accounts.find(({ id }) => id === 'u1')!.profile
  profile.documents = []
  // Work experience would count in place of a CV.
  backend.facts.workExperiences.length = 0
  await signIn(page, 'candidate')
  await page.goto('/#/application/apply-for-job/j3')
  // Without a CV the application cannot be sent, and the page says what is missing. The button
  // becomes usable as soon as the CV is uploaded, so the cover letter is optional.
  await expect(applyButton(page)).toBeDisabled()
  await expect(page.getByText('Add a CV')).toBeVisible()

  await page.getByRole('link', { name: 'Add CV' }).click()
  await page.getByRole('button', { name: 'Upload your CV' }).click()
  await upload()
  await expect(applyButton(page)).toBeEnabled()
  await page.getByRole('link', { name: 'Add Cover letter' }).click()
  await upload()
  await page.getByRole('button', { name: 'Delete' }).click()
  await answer(page, 'Yes')
  await expect(page.getByRole('link', { name: 'Add Cover letter' })).toBeVisible()
  // Delete was pressed with both documents there and must have removed the letter alone.
  expect(profile.documents.map(({ type }) => type)).toEqual(['cv'])

  // Cancelling asks first, and Stop confirms it; the user then lands on the description of the
  // same job.
  await page.getByRole('button', { name: 'Cancel' }).click()
  await page.getByRole('button', { name: 'Stop' }).click()
  await expect(page.getByText('Fill and seal containers')).toBeVisible()
})

test('a job’s text stays in its box, shows no form, and opens its links above the app', async ({ page, backend }) => {
  const wide = Array.from({ length: 12 }, (_, index) => `<td>Department${index}</td>`).join('')
  // A description with things that could disturb the page around it: a form and a paragraph laid
  // over everything, a style sheet, an id and a class that the app uses itself, deep quotes,
  // content that is too wide, and a tall table aligned to the left.
  backend.facts.jobs.find(({ id }) => id === 'j3')!.description = `
    <form action="https://elsewhere.example/" style="position: fixed; inset: 0; z-index: 9999; background: #fff">
      <label>Your password <input type="password" name="password"></label><button>Go on</button>
    </form>
    <style>.feature { display: none }</style>
    <p id="root" class="MuiBackdrop-root" style="position: fixed; inset: 0; color: rgb(200, 0, 0)">Urgent</p>
    ${'<blockquote>'.repeat(12)}Quoted${'</blockquote>'.repeat(12)}
    <table><tr>${wide}</tr></table><pre>${'wide '.repeat(60)}</pre>
    <a href="https://elsewhere.example/shifts">The shifts</a> <a href="mailto:jobs@example.com">Write to us</a>
    <a href="/jobs">All jobs</a> <a href="#duties">The duties</a>
    <a id="privacy-link"></a><table align="left"><tr><td height="900">Tall</td></tr></table>`
  await openAs(page, 'candidate', '/application/job-description/j3')
  const urgent = page.getByText('Urgent')
  await expect(urgent).toHaveCSS('color', 'rgb(200, 0, 0)')
  // Harmless styling such as the colour is kept, while the fixed position that would cover the app
  // is dropped.
  await expect(urgent).toHaveCSS('position', 'static')
  // The paragraph brought the same id along, so a count of 1 means that it was taken off and the
  // app's own element is the one found.
  await expect(page.locator('#root')).toHaveCount(1)
  await expect(page.locator('form, input, .MuiBackdrop-root')).toHaveCount(0)
  // The first number is how far the main area overflows sideways and must be 0; the second is the
  // table's own width. Together they show that the wide table was kept at full size but scrolls
  // within its box.
  const widths = await page
    .getByRole('main')
    .evaluate((main) => [main.scrollWidth - main.clientWidth, main.querySelector('table')!.scrollWidth])
  expect(widths[0]).toBe(0)
  expect(widths[1]).toBeGreaterThan(500)
  const tall = page.getByRole('table').filter({ hasText: 'Tall' })
  // A table aligned to the left floats, and a float does not stretch an ordinary parent. A height
  // above 900 shows that the box encloses it, so the text below is not overlapped.
  expect(await tall.evaluate((table) => table.parentElement!.clientHeight)).toBeGreaterThan(900)

  await expect(page.getByRole('link', { name: 'Write to us' })).toHaveAttribute('href', 'mailto:jobs@example.com')
  // These two addresses are relative and would lead within the app or change its route, so
  // pressing them must open nothing.
  for (const name of ['All jobs', 'The duties']) await page.getByRole('link', { name }).click()
  expect(await opened(page)).toBeUndefined()
  await page.getByRole('link', { name: 'The shifts' }).click()
  await expect.poll(() => opened(page)).toBe('https://elsewhere.example/shifts')
  // This link belongs to the app, and the description contains an empty link with the id
  // privacy-link. The app's own link must still open the privacy page.
  await page.getByRole('link', { name: 'Click here' }).click()
  await expect.poll(() => opened(page)).toBe('https://www.example.com/en/candidate-privacy')
  // After all these presses the app still shows the same job, as links open above it and do not
  // replace it.
  expect(route(page)).toBe('/application/job-description/j3')

  // Nothing that gets into the page can turn its relative addresses elsewhere.
  const base = await page.evaluate(() => {
    // A base element normally changes document.baseURI, and with it where relative addresses lead.
    // Here it is added from within the page and must have no effect.
    document.head.append(Object.assign(document.createElement('base'), { href: 'https://elsewhere.example/' }))
    return document.baseURI
  })
  expect(base).not.toContain('elsewhere')
})
