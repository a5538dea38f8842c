/*
 * Tests that the back button of a phone, and back and forward of a browser, follow the way the
 * user came. Tables of cases (layers, views, trips, questions) are turned into one test per entry;
 * startAs signs in on an emulated phone and hands out back, which emits the event of the button.
 * Setting the hash opens a page and adds a step to the history that back has to unwind. When no
 * step is left, the app has to call App.minimizeApp, and the trips check that this comes at the
 * last press and no sooner.
 */
import { expect, type Page } from '@playwright/test'
import { test } from './helpers/backend.ts'
import { later } from './helpers/later.ts'
import { onPhone, signInAs } from './helpers/phone.ts'
import {
  addFile,
  answer,
  chooseFile,
  confirmPassword,
  fillNewPassword,
  goBack,
  openAs,
  press,
  proceed,
  route,
  signInButton,
} from './helpers/steps.ts'

test.use({ contextOptions: { reducedMotion: 'reduce' } })

/** On a phone the tokens lie where only a sign-in puts them. */
const startAs = async (page: Page, name: string, path: string) => {
  const phone = await onPhone(page, 'android')
  await signInAs(page, name)
  // Setting the hash leaves the start page below the opened one, which is why back from here ends
  // at /home.
  await page.evaluate((path) => (location.hash = path), path)
  return { ...phone, back: () => phone.emit('App.backButton', { canGoBack: true }) }
}

/** What can lie above a page: who opens it where, and how. */
const layers: [name: string, who: string, path: string, open: (page: Page) => Promise<unknown>][] = [
  ['a question', 'associate', '/event-requests/e2', (page) => press(page, 'Delete Absence request')],
  ['a list', 'associate', '/event-requests/e2', (page) => page.getByLabel('Kind of absence').click()],
  [
    'a calendar',
    'associate',
    '/event-requests/e2',
    (page) =>
      page
        .getByLabel(/^Choose a date/)
        .first()
        .click(),
  ],
  [
    'a clock',
    'associate',
    '/timesheet-details/s1w5',
    async (page) => {
      await page.getByRole('button', { name: /^Mon/ }).click()
      await page
        .getByLabel(/^Choose a time/)
        .first()
        .click()
    },
  ],
  ['a signature sheet', 'newhire', '/onboarding/i9-arbitration-agreement', (page) => press(page, 'Ready to e-sign')],
]

for (const [name, who, path, open] of layers) {
  test(`back closes ${name} and nothing else`, async ({ page }) => {
    const { back } = await startAs(page, who, path)
    await open(page)
    // The layers differ in role; first keeps the locator to one element should several match.
    const layer = page.getByRole('dialog').or(page.getByRole('listbox')).first()
    await expect(layer).toBeVisible()
    // Read while the layer is open: if the press also left the page, the comparison below would
    // fail.
    const place = route(page)
    await back()
    await expect(layer).toBeHidden()
    expect(route(page)).toBe(place)
  })
}

/** What takes a page's place without an address of its own: where it opens, how, and a button of the page below. */
const views: [name: string, who: string, path: string, open: (page: Page) => Promise<unknown>, below: string][] = [
  [
    'an answer',
    'candidate',
    '/faq',
    async (page) => {
      await press(page, 'Working with us')
      await press(page, 'Applying')
      await press(page, 'How do I apply for a job?')
    },
    'How do I apply for a job?',
  ],
  ['the camera', 'associate', '/documents/select-document', (page) => press(page, 'Take a photo'), 'Take a photo'],
  [
    'the second page of a paper',
    'newhire',
    '/onboarding/state-tax-forms-exemption-sc',
    async (page) => {
      await page.getByText('I am not exempt').click()
      await press(page, 'Continue')
    },
    'Continue',
  ],
  [
    'a chapter of a handbook',
    'newhire',
    '/onboarding/paperwork-employment/handbook',
    (page) => press(page, 'Whom to ask'),
    'Whom to ask',
  ],
]

for (const [name, who, path, open, below] of views) {
  test(`back leads from ${name} to the page from which it was opened`, async ({ page }) => {
    const { back } = await startAs(page, who, path)
    await open(page)
    // A button of the page below serves as witness: hidden while the view covers its page, visible
    // again after back.
    const button = page.getByRole('button', { name: below, exact: true })
    await expect(button).toBeHidden()
    await back()
    await expect(button).toBeVisible()
    expect(route(page)).toContain(path)
  })
}

const frameShifts = async (page: Page) => {
  await page.route('https://shifts.example.com/**', (request) =>
    request.fulfill({ contentType: 'text/html', body: '<a href="#more">More</a> <a href="#all">All</a>' }),
  )
  // The frame attached last is taken for the framed page. Its hash is empty until a link is
  // followed, then #more or #all.
  const place = () => new URL(page.frames().at(-1)!.url()).hash
  const follow = async (name: string) => {
    await page.frameLocator('#iframe-id').getByRole('link', { name }).click()
    await expect.poll(place).toBe(`#${name.toLowerCase()}`)
  }
  return { place, follow }
}

/** Two links followed within the framed page. */
const readShifts = async (page: Page) => {
  const { follow } = await frameShifts(page)
  await page.evaluate(() => (location.hash = '/halvex-direct/my-shifts'))
  await follow('More')
  await follow('All')
}

interface Trip {
  name: string
  who: string
  /** The pages on the way to where the trip begins. */
  from: string[]
  go: (page: Page) => Promise<unknown>
  /** The heading of the page on which the trip ends, and of those that each press of back shows then; the start page has but its button. */
  shows: (string | RegExp)[]
}

/**
 * The headings in shows read from the top of the history down. For the new document they are New
 * document, Documents, then the start page, matched by /^Good/: three presses, of which the third
 * minimizes the app. The pages visited on the way to choose files must have left no step behind.
 */
const trips: Trip[] = [
  {
    name: 'two files for a new document, and its save',
    who: 'associate',
    from: ['/documents'],
    go: async (page) => {
      await press(page, '+ Add a document')
      await page.getByLabel('Title').fill('Forklift certificate')
      await addFile(page, 'Add a file', 'front.pdf')
      // The reload drops what the app holds in memory, so the way back must still be right when a
      // second file is added after it.
      await page.reload()
      await addFile(page, 'Add a file', 'back.pdf')
    },
    shows: ['New document', 'Documents', /^Good/],
  },
  {
    name: 'a file for an absence',
    who: 'associate',
    from: ['/event-requests', '/event-requests/e2'],
    go: (page) => addFile(page, 'Add a document', 'letter.pdf'),
    shows: ['Absence request', 'Absence requests', /^Good/],
  },
  {
    name: 'a new CV',
    who: 'candidate',
    from: ['/profile', '/profile/cv-cover-letter'],
    go: async (page) => {
      await press(page, 'Replace your CV')
      await chooseFile(page, 'new-cv.pdf')
      await expect(page.getByRole('button', { name: 'Done' })).toBeVisible()
    },
    shows: ['CV', 'Profile', /^Good/],
  },
  {
    name: 'a country and industries for the profile',
    who: 'associate',
    from: ['/profile', '/profile/personal-details'],
    go: async (page) => {
      await page.getByLabel('Country').click()
      await page.getByPlaceholder('Search').fill('pol')
      await page.reload()
      await page.getByPlaceholder('Search').fill('pol')
      await press(page, 'Poland')
      await expect(page.getByLabel('Country')).toHaveValue('Poland')
      await page.getByLabel('Industries').click()
      await page.getByPlaceholder(/industry/i).fill('log')
      await press(page, 'Logistics and warehousing')
      await press(page, 'Done')
      await expect(page.getByText('Logistics and warehousing')).toBeVisible()
      // Checked again after the second picker, whose return must not undo the country chosen
      // before.
      await expect(page.getByLabel('Country')).toHaveValue('Poland')
    },
    shows: ['Personal details', 'Profile', /^Good/],
  },
  {
    name: 'a work experience that is saved, and another that is deleted',
    who: 'candidate',
    from: ['/profile', '/profile/work-experience'],
    go: async (page) => {
      await press(page, 'Add work experience')
      await page.getByLabel('Company').fill('Quay Foods')
      await page.getByLabel('Job title').fill('Packer')
      await press(page, 'Add')
      await page.getByRole('link', { name: /Quay Foods/ }).click()
      await press(page, 'Delete Work experience')
      await press(page, 'Yes')
      await expect(page.getByText('Quay Foods')).toBeHidden()
    },
    shows: ['Work experience', 'Profile', /^Good/],
  },
  {
    name: 'an application that is cancelled, with its page also further down',
    who: 'candidate',
    from: ['/job', '/job/application/a1', '/faq', '/job/application/a1'],
    // The history is now start page, Jobs, a1, questions, a1. Cancelling takes away both visits to
    // a1 and the questions page between them, so that Jobs is on show with the start page right
    // below it.
    go: async (page) => {
      await press(page, 'Cancel this application')
      await press(page, 'Yes')
      await press(page, 'Cancel the application')
      await expect(page.getByRole('heading', { name: 'has been cancelled' })).toBeVisible()
    },
    shows: ['Jobs', /^Good/],
  },
  {
    name: 'an application that is sent, and taken back',
    who: 'candidate',
    from: ['/search', '/application/job-description/j4'],
    go: async (page) => {
      // Both pages have a button of the same name, so the heading is awaited to keep the second
      // press from landing on the first page.
      for (const shown of ['Job description', 'Application']) {
        await expect(page.getByRole('heading', { level: 1, name: shown, exact: true })).toBeVisible()
        await press(page, 'Apply for this job')
      }
      await press(page, 'My applications')
      await page.getByRole('heading', { name: /^Welder/ }).click()
      await press(page, 'Cancel this application')
      await press(page, 'Yes')
      await press(page, 'Cancel the application')
      await expect(page.getByRole('heading', { name: 'has been cancelled' })).toBeVisible()
    },
    shows: ['Jobs', 'Job description', 'Search jobs', /^Good/],
  },
  {
    name: 'a new email address',
    who: 'candidate',
    from: ['/account', '/account-settings/change-email/provide-existing'],
    go: async (page) => {
      await expect(page.getByRole('heading', { name: 'Your email address now' })).toBeVisible()
      await page.getByLabel('Email address').fill('candidate@example.com')
      await proceed(page)
      await page.getByLabel('New email address', { exact: true }).fill('casey@example.com')
      await page.getByLabel('New email address, once more').fill('casey@example.com')
      await proceed(page)
      await confirmPassword(page)
      // Of the steps for the change none stays in the history: after Done come the settings, then
      // the start page.
      await press(page, 'Done')
    },
    shows: ['Account settings', /^Good/],
  },
  {
    name: 'a sign-out',
    who: 'associate',
    from: ['/documents', '/event-requests/e2', '/mega-menu'],
    // None of the three pages may be reached after signing out: the sign-in page has nothing below
    // it, so the first press leaves the app.
    go: async (page) => {
      await press(page, 'Sign out')
      await answer(page, 'Yes')
    },
    shows: ['Sign in'],
  },
  {
    name: 'links to the page on show',
    who: 'associate',
    from: ['/event-requests', '/faq'],
    go: async (page) => {
      // Three spellings of the address of the page already open; none may add a step, or back
      // would show the same page twice.
      for (const ending of ['', '/', '#utm_source=mail'])
        await page.evaluate(
          (url) => window.phone.emit('App.appUrlOpen', { url }),
          `https://app.example.com/faq${ending}`,
        )
    },
    shows: ['Questions and answers', 'Absence requests', /^Good/],
  },
  {
    name: 'links within a framed page, and an absence that is taken back above it',
    who: 'associate',
    from: ['/event-requests'],
    // Above the list lie the framed page, with two steps of its own, and then e2. Deleting e2
    // returns to the list opened earlier and drops all of these, so the steps within the frame
    // cost no press.
    go: async (page) => {
      await readShifts(page)
      await page.evaluate(() => (location.hash = '/event-requests/e2'))
      await press(page, 'Delete Absence request')
      await answer(page, 'Delete')
    },
    shows: ['Absence requests', /^Good/],
  },
  {
    name: 'a page that leads back by its arrow',
    who: 'associate',
    from: ['/event-requests', '/event-requests/e2'],
    go: goBack,
    shows: ['Absence requests', /^Good/],
  },
]

for (const { name, who, from, go, shows } of trips) {
  test(`after ${name}, each press of back shows another page, and the last one leaves the app`, async ({ page }) => {
    const { back, callsTo } = await startAs(page, who, from[0]!)
    // The first page is opened by startAs; the others follow one by one, each after a banner is
    // visible.
    for (const path of from.slice(1)) {
      await expect(page.getByRole('banner')).toBeVisible()
      await page.evaluate((path) => (location.hash = path), path)
    }
    await go(page)
    for (const name of shows) {
      // A press that comes before the page is drawn is ignored.
      await expect(page.getByRole('heading', { level: 1, name, exact: true }).or(signInButton(page))).toBeVisible()
      // Checked before each press: the app may not have been left while pages are still to be
      // shown.
      expect(await callsTo('App.minimizeApp')).toEqual([])
      await back()
    }
    await expect.poll(() => callsTo('App.minimizeApp')).toHaveLength(1)
  })
}

/** Requests whose answer leads on: where each is sent, and how. */
const questions: [name: string, path: string, request: RegExp, ask: (page: Page) => Promise<unknown>][] = [
  ['a notification', '/notifications', /PATCH .*notifications/, (page) => press(page, 'Open my timesheets')],
  [
    'an address that is taken',
    '/account/sign-up',
    /verify-nam-email-registered/,
    async (page) => {
      const repeated = page.getByLabel('Email address, once more')
      await repeated.focus()
      await page.getByLabel('Email address', { exact: true }).fill('candidate@example.com')
      // No button is pressed: filling the field and moving on from it is enough to send the
      // question.
      await repeated.focus()
    },
  ],
  [
    'a new password',
    '/password/reset?tenantId=100&code=u1',
    /reset-password/,
    async (page) => {
      await fillNewPassword(page, 'Another-2027')
      await page.locator('button[type=submit]').click()
    },
  ],
]

for (const [name, path, request, ask] of questions) {
  test(`whoever has gone back from ${name} stays there when the answer comes`, async ({ page, backend }) => {
    const { back } = await startAs(page, 'associate', path)
    const answered = later<void>()
    let sent = false
    await page.route(/rwmBackend/, async (call) => {
      // Method and address are tested as one string, so that a pattern with PATCH can tell the
      // change from a plain reading. Requests that don't match go straight on.
      if (request.test(`${call.request().method()} ${call.request().url()}`)) {
        sent = true
        await answered.promise
      }
      await call.fallback()
    })
    await ask(page)
    await expect.poll(() => sent).toBe(true)
    await back()
    await expect.poll(() => route(page)).toBe('/home')
    answered.resolve()
    await expect.poll(() => backend.callsTo(request)).not.toEqual([])
    // That something does not happen can't be polled for; half a second gives the answer time to
    // act before the route is read again.
    await page.waitForTimeout(500)
    expect(route(page)).toBe('/home')
  })
}

test('in a browser, forward leads on again after the app’s own arrow, and what a trip has brought stays', async ({
  page,
}) => {
  await openAs(page, 'associate', '/profile')
  const shows = (name: string) => expect(page.getByRole('heading', { level: 1, name, exact: true })).toBeVisible()
  await shows('Profile')
  await page.evaluate(() => (location.hash = '/profile/personal-details'))
  const country = page.getByLabel('Country')
  await country.click()
  await page.getByPlaceholder('Search').fill('pol')
  await press(page, 'Poland')
  await expect(country).toHaveValue('Poland')
  // The picker was closed by going back, not by opening the form anew, so its page still lies
  // ahead. Returning from it without a choice keeps Poland.
  await page.goForward()
  await shows('Choose a country')
  await page.goBack()
  await expect(country).toHaveValue('Poland')
  await goBack(page)
  await shows('Profile')
  await page.goForward()
  await shows('Personal details')
  await page.goBack()
  await shows('Profile')
  await page.goBack()
  // Profile was the first page opened, so one step further back is the blank page the tab began
  // with, and no stray step lies between.
  expect(page.url()).toBe('about:blank')
})

test('back leads through what is framed, then out of it', async ({ page }) => {
  const { place, follow } = await frameShifts(page)
  const { back } = await startAs(page, 'associate', '/halvex-direct/my-shifts')
  await follow('More')
  await follow('All')
  // After More and All the frame stands at #all; two presses lead to #more and then to no hash,
  // and only the third leaves the framed page.
  for (const former of ['#more', '']) {
    await back()
    await expect.poll(place).toBe(former)
  }
  await back()
  await expect.poll(() => route(page)).toBe('/home')
})

test('after more pages than the browser keeps, each press of back shows another until the app is left', async ({
  page,
}) => {
  const { back, callsTo } = await startAs(page, 'associate', '/notifications')
  await page.evaluate(async () => {
    // The start is /notifications, even numbers go to /faq and odd ones back, so each turn changes
    // the hash. Setting the same hash again would fire no popstate, and the promise would wait for
    // ever.
    for (let index = 0; index < 60; index++) {
      const isThere = new Promise((resolve) => addEventListener('popstate', resolve, { once: true }))
      location.hash = index % 2 ? '/notifications' : '/faq'
      await isThere
    }
  })
  let presses = 0
  while (!(await callsTo('App.minimizeApp')).length) {
    const name = route(page) === '/faq' ? 'Questions and answers' : 'Notifications'
    await expect(page.getByRole('heading', { level: 1, name })).toBeVisible()
    const former = route(page)
    await back()
    // The press that leaves the app is exempt, as it has no further page to show.
    if (!(await callsTo('App.minimizeApp')).length) expect(route(page)).not.toBe(former)
    expect(++presses).toBeLessThan(60)
  }
  // Together with the bound in the loop this allows 31 to 59 presses: the app is not left early,
  // and the loop can't run on if it isn't left at all.
  expect(presses).toBeGreaterThan(30)
})
