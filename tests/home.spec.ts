/*
 * Drives the home page, the menu, notifications, questions, chat and framed pages in a browser,
 * and judges mostly by the route in the address's hash or by the outside address that a replaced
 * window.open has noted. Each test has a backend of its own, whose facts it may alter before the
 * page asks for them. Routes that hold or fail a request are set on the page and so come before
 * the backend's, which is set on the context; they must be in place before the step that sends the
 * request.
 */
import { expect, type Route } from '@playwright/test'
import type { Facts } from '../backend/facts/facts.ts'
import { chooseTenant, test } from './helpers/backend.ts'
import { later } from './helpers/later.ts'
import {
  breakDown,
  goBack,
  holdBack,
  openAs,
  opened,
  openMenu,
  route,
  signInButton,
  signInByForm,
  stored,
} from './helpers/steps.ts'

// Tiles and entries lead on when their icon has played: here it doesn't.
test.use({ contextOptions: { reducedMotion: 'reduce' } })

test('each tile of the home page leads to its place', async ({ page }) => {
  await openAs(page, 'associate', '/home')
  const tiles = {
    Timesheets: '/timesheets',
    Availability: '/profile/availability',
    'Search jobs': '/search',
    'Update profile': '/profile',
  }
  for (const [tile, path] of Object.entries(tiles)) {
    // The footer's tabs are buttons too, so the search stays within the main region, where a
    // tile's name can't meet a tab's.
    await page.getByRole('main').getByRole('button', { name: tile }).click()
    // Going back before the route has changed would leave the home page itself instead of the
    // tile's page.
    await expect.poll(() => route(page)).toBe(path)
    await page.goBack()
  }
})

test('each entry of the menu leads to its place, or opens a page outside', async ({ page }) => {
  // Triples the time limit: fifteen entries are opened one after another on one page.
  test.slow()
  await openAs(page, 'linked', '/mega-menu')
  const groups = {
    'My employment': {
      'My assignments': '/job/my-assignments',
      'My applications': '/job',
      'Absence requests': '/event-requests',
      'Recommended jobs': '/recommended-jobs',
      'Job alerts': '/job-alerts',
      Availability: '/profile/availability',
      'Daily pay': '/disclaimer',
      'Sick leave pay': 'https://sick-leave.example.com/',
    },
    'My information': {
      Documents: '/documents',
      'Account settings': '/account',
      'Pay stubs': 'https://payroll.example.com/start?app=lumo4',
    },
    'Help and support': { 'Contact us': '/contact-us', Branches: '/branches', Chat: '/chat', 'Show tips': '/home' },
  }
  for (const [group, entries] of Object.entries(groups)) {
    // A group is opened once for all its entries, so it has to be open still when the page comes
    // back from one of them.
    await page.getByRole('button', { name: group }).click()
    for (const [entry, place] of Object.entries(entries)) {
      await page.getByRole('region', { name: group }).getByRole('button', { name: entry }).click()
      if (place.startsWith('/')) {
        await expect.poll(() => route(page)).toBe(place)
        await page.goBack()
      } else {
        // The noted address stays until another is opened. The two outside addresses differ, so
        // the first can't pass for the second.
        await expect.poll(() => opened(page)).toBe(place)
        await expect.poll(() => route(page)).toBe('/mega-menu')
      }
    }
  }
  // The test began at the menu, so no home page lies behind it in the history: closing has to lead
  // there by itself.
  await page.getByRole('button', { name: 'Close the menu' }).click()
  await expect.poll(() => route(page)).toBe('/home')
})

test('a tap on a group of the wide menu opens its entries, another closes them', async ({ page }) => {
  // At this width the groups and their entries are links, not the buttons of the narrow menu.
  await page.setViewportSize({ width: 915, height: 412 })
  await openAs(page, 'associate', '/home')
  const group = page.getByRole('link', { name: 'My employment' })
  const entry = page.getByRole('link', { name: 'Absence requests' })
  await group.tap()
  // A mouse that rests elsewhere closes nothing.
  await page.waitForTimeout(700)
  await expect(entry).toBeVisible()
  await group.tap()
  await expect(entry).toBeHidden()
  await group.tap()
  await entry.tap()
  await expect.poll(() => route(page)).toBe('/event-requests')
})

test('an assignment leads to its place, its hours and its details', async ({ page }) => {
  await openAs(page, 'associate', '/home')
  await expect(page.getByRole('heading', { name: 'Forklift operator' })).toBeVisible()
  await page.getByRole('button', { name: 'Next', exact: true }).click()
  await expect(page.getByRole('heading', { name: 'Production worker' })).toBeVisible()
  await page.getByRole('button', { name: 'Previous' }).click()
  // The route is compared as it stands in the address, undecoded: the spaces of the street are "+"
  // and its commas "%2C".
  const ways = {
    Directions: '/branches?address=2400+Meadowvale+Boulevard%2C+Mississauga%2C+ON',
    'Check in': '/job/check-in/s1/hours',
    'Forklift operator': '/job/check-in/s1',
  }
  for (const [name, place] of Object.entries(ways)) {
    await page.getByRole('article').getByRole('button', { name }).click()
    await expect.poll(() => route(page)).toBe(place)
    await page.goBack()
  }
})

// Looks for text, not for an accessible name: a button with nothing but an aria-label would
// satisfy getByRole, but not getByText.
test('a brand without pictures names what can be done about an assignment', async ({ page }) => {
  await openAs(page, 'associate', '/home', { tenantId: 122 })
  for (const name of ['Call', 'Directions', 'Report an absence', 'Check in'])
    await expect(page.getByRole('article').first().getByText(name, { exact: true })).toBeVisible()
})

test('timesheets kept outside open there, and going back doesn’t open them again', async ({ page }) => {
  await openAs(page, 'associate', '/home', { tenantId: 116 })
  await expect(page.getByRole('button', { name: 'Timesheets' })).toBeVisible()
  await openMenu(page)
  // The home page's tile has the same name as the menu's entry. The close button shows that the
  // menu is up, so the click below can't hit the tile.
  await expect(page.getByRole('button', { name: 'Close the menu' })).toBeVisible()
  await page.getByRole('button', { name: 'Timesheets' }).click()
  await expect.poll(() => opened(page)).toBe('https://timesheets.example.com/')
  await expect.poll(() => route(page)).toBe('/mega-menu')
  // One step back reaches the home page only if opening the outside address has added nothing to
  // the history.
  await page.goBack()
  await expect.poll(() => route(page)).toBe('/home')
})

test('timesheets kept outside wait for their address, and open there also while it is asked for anew', async ({
  page,
}) => {
  // Set before the page opens, so that the very first request for the address is held.
  const release = await holdBack(page, /user\/u2\/timesheets$/)
  await openAs(page, 'associate', '/home', { tenantId: 116 })
  const tile = page.getByRole('button', { name: 'Timesheets' })
  await openMenu(page)
  await expect(page.getByRole('button', { name: 'Close the menu' })).toBeVisible()
  // Checked once the menu stands, so the entry is absent for want of its address and not because
  // nothing is drawn yet.
  await expect(tile).toHaveCount(0)
  release()
  await expect(tile).toBeVisible()

  // The first hold is still registered but lets requests pass since its release. This one was
  // registered later and so runs first; nobody releases it, and the repeated request stays open
  // while the tile is clicked.
  await holdBack(page, /user\/u2\/timesheets$/)
  // Listening starts before the step back, or the request could be gone before anybody waits for
  // it.
  await Promise.all([page.waitForRequest(/user\/u2\/timesheets$/), page.goBack()])
  await tile.click()
  await expect.poll(() => opened(page)).toBe('https://timesheets.example.com/')
})

test('whoever begins at the menu finds timesheets kept outside there, too', async ({ page }) => {
  // Starts at the menu, so no home page can have fetched the address beforehand.
  await openAs(page, 'associate', '/mega-menu', { tenantId: 116 })
  await page.getByRole('button', { name: 'Timesheets' }).click()
  await expect.poll(() => opened(page)).toBe('https://timesheets.example.com/')
})

test('what the features of a user add to the home page joins it when they come', async ({ page, backend }) => {
  const { user } = backend.facts.accounts.find(({ id }) => id === 'u2')!
  // Sign-in happens while this is null, so the button expected at the end can't stem from what the
  // app learned then.
  user.availableForWork = null
  await chooseTenant(page)
  const release = await holdBack(page, /user\/u2\/feature/)
  await signInByForm(page, 'associate')
  await page.waitForRequest(/user\/u2\/feature/)
  // The held request reaches the backend only after its release, so its answer is made from this
  // value and not from the null above.
  user.availableForWork = { isAvailable: true }
  await page.goto('/#/home')
  // Proves that the home page is drawn while the features are still held: what they add must join
  // a page already on show.
  await expect(page.getByRole('heading', { name: 'Alex' })).toBeVisible()
  release()
  for (const name of ['Timesheets', 'Available for work'])
    await expect(page.getByRole('main').getByRole('button', { name })).toBeVisible()
})

test('whoever signed in to apply for a job comes back to it, once', async ({ page }) => {
  // Runs at every load of a document. The mark that signing in leaves in session storage keeps a
  // later load from planting the path again.
  await page.addInitScript(() => {
    if (!sessionStorage.getItem('remembered')) localStorage.setItem('applyForJob', '/application/job-description/j1')
  })
  await openAs(page, 'candidate', '/home', { tenantId: 117 })
  await expect.poll(() => route(page)).toBe('/application/job-description/j1')
  // The remembered path must be used up by now, or the home page would lead to the job a second
  // time.
  await page.goto('/#/home')
  await expect(page.getByRole('heading', { name: /Casey/ })).toBeVisible()
})

test('the payroll tile names the user and the language to the payroll site', async ({ page }) => {
  await openAs(page, 'linked', '/mega-menu')
  await page.getByRole('button', { name: 'My payroll' }).click()
  const address = 'https://payroll.example.com/start?app=lumo4&PSid=linked@example.com?languageCd=ENG'
  await expect.poll(() => opened(page)).toBe(address)
})

test('a guest is offered what needs no account, and the way to one', async ({ page }) => {
  // Stores a tenant but neither token nor role, which makes the app start with a guest.
  await chooseTenant(page)
  await page.goto('/#/mega-menu')
  await expect(page.getByRole('button', { name: 'Sign out' })).toHaveCount(0)
  await signInButton(page).click()
  await expect.poll(() => route(page)).toBe('/login')
})

test('the branch hears that an associate is available; a failure brings the question back', async ({
  page,
  backend,
}) => {
  await openAs(page, 'associate', '/home')
  await page.getByRole('button', { name: 'Available for work' }).click()
  const mend = await breakDown(page, '**/availability')
  const submit = page.getByRole('button', { name: 'Submit' })
  await submit.click()
  // Waits for the first request to fail before it takes the route off; otherwise the first click
  // might already succeed.
  await mend()
  await submit.click()
  await expect(page.getByText('Your branch knows that you are available')).toBeVisible()
  // The failed attempt was answered on the page's route and never reached the backend: two clicks
  // on the button, one recorded call.
  expect(backend.callsTo(/^PUT tenant\/100\/associate\/u2\/availability/)).toHaveLength(1)
})

test('news open once for each group of them, tips whenever they are wanted', async ({ page }) => {
  // Other tests store "user-1" as seen and so meet no news. With "older" the group counts as new,
  // and the stored value becomes "user-1" once it has been gone through.
  await openAs(page, 'candidate', '/home', { news: 'older' })
  await expect(page.getByRole('heading', { name: 'A fresh look' })).toBeVisible()
  await page.getByRole('button', { name: 'Next' }).click()
  await page.getByRole('button', { name: 'Next' }).click()
  await page.getByRole('button', { name: 'Let’s go' }).click()
  await expect.poll(() => stored(page)).toMatchObject({ splashNews: 'user-1' })

  await openMenu(page)
  await page.getByRole('button', { name: 'Help and support' }).click()
  await page.getByRole('button', { name: 'Show tips' }).click()
  await expect(page.getByRole('heading', { name: 'Search by place' })).toBeVisible()
  await page.getByRole('button', { name: 'Close' }).click()
  await expect(page.getByRole('heading', { name: 'Search by place' })).toBeHidden()
})

test('whoever asks for tips where there are none still gets the news', async ({ page, backend }) => {
  // Takes away the tips alone. The news stay, and "older" marks them as not yet seen, so there is
  // something to show instead.
  backend.facts.news.user.newsTips = []
  await openAs(page, 'candidate', '/mega-menu', { news: 'older' })
  await page.getByRole('button', { name: 'Help and support' }).click()
  await page.getByRole('button', { name: 'Show tips' }).click()
  await expect(page.getByRole('heading', { name: 'A fresh look' })).toBeVisible()
})

test('messages load as the list is scrolled, are followed once, and go when closed', async ({ page, backend }) => {
  const { notifications } = backend.facts
  // A function, because the facts change during the test: the count must be taken at the end, with
  // the added message and without the removed one.
  const own = () => notifications.filter(({ userId }) => userId === 'u2').length
  // Two irregular records: a message without content must not break the list, and one that doesn't
  // say whether it can be closed can be closed all the same.
  notifications.findLast(({ userId }) => userId === 'u2')!.message = null
  delete notifications.find(({ id }) => id === 'n4')!.message!.isCloseable
  await openAs(page, 'associate', '/notifications')
  const first = page.getByRole('article').filter({ hasText: 'Your timesheet is due' })
  await first.getByRole('button', { name: 'Open my timesheets' }).click()
  await expect.poll(() => route(page)).toBe('/timesheets')
  await expect(first).toBeHidden()
  // A newer message comes in while the list is off the screen: a copy of the last record, put in
  // front with its own id and user. Coming back must show it, so the list can't simply be the one
  // from before.
  notifications.unshift({ ...notifications.at(-1)!, id: 'new', userId: 'u2' })
  await page.goBack()
  await expect(page.getByRole('article').first()).toContainText('Your accounts are linked')
  await expect(first.getByRole('button', { name: 'Open my timesheets' })).toBeDisabled()

  // The second click of the pair must not send a second request; the count of DELETE calls below
  // is one.
  await first.getByRole('button', { name: 'Close' }).dblclick()
  await expect(first).toBeHidden()
  expect(notifications.some(({ id }) => id === 'n4')).toBe(false)
  expect(backend.callsTo(/^DELETE .*notifications/)).toHaveLength(1)

  // What was closed moves the next page: none of its messages is skipped.
  await page.getByRole('article').last().scrollIntoViewIfNeeded()
  await expect(page.getByRole('article')).toHaveCount(own())
})

test('a message to all guests stays, and nobody hears that it is gone', async ({ page }) => {
  await chooseTenant(page)
  await page.goto('/#/notifications')
  const close = page.getByRole('article').first().getByRole('button', { name: 'Close' })
  await close.click()
  // What is read out comes half a second late.
  await page.waitForTimeout(1000)
  await expect(close).toBeVisible()
  await expect(page.getByText('Removed')).toHaveCount(0)
})

test('messages that the home page has asked for replace no newer ones when they come late', async ({ page }) => {
  const answer = later<void>()
  const hold = (request: Route) => answer.promise.then(() => request.fulfill({ json: { result: [] } }))
  // Holds one request only, the home page's. The next one, from the list of messages, passes to
  // the backend and is answered first.
  await page.route(/u2\/notifications/, hold, { times: 1 })
  await Promise.all([page.waitForRequest(/u2\/notifications/), openAs(page, 'associate', '/home')])
  // Changes the hash within the same document. A reload would drop the home page's pending
  // request, and no late answer could arrive.
  await page.evaluate(() => (location.hash = '/notifications'))
  const message = page.getByRole('heading', { name: 'Your timesheet is due' })
  await expect(message).toBeVisible()
  // Listens before the answer is let go, or it might pass unnoticed.
  const late = page.waitForResponse(/u2\/notifications/)
  answer.resolve()
  await (await late).finished()
  // The message is visible already, so the check below would pass at once. The pause gives the app
  // time to take in the late, empty list, which would remove the message if it won.
  await page.waitForTimeout(300)
  await expect(message).toBeVisible()
})

test('messages that could not be loaded are no empty list, and are asked for again', async ({ page }) => {
  // Has no limit of times: a repeat by the app itself fails as well, and the list can't fill
  // before the button is pressed.
  await page.route(/users\/u1\/notifications/, (request) => request.fulfill({ status: 500, json: {} }))
  await openAs(page, 'candidate', '/notifications')
  const retry = page.getByRole('button', { name: 'Reload' })
  await expect(retry).toBeVisible()
  await page.unroute(/users\/u1\/notifications/)
  await retry.click()
  await expect(page.getByRole('article').first()).toBeVisible()
})

test('answers are found by search and category, without what could run in them', async ({ page, backend }) => {
  const answer = backend.facts.faq.find(({ id }) => id === 'q1')!
  // The markup carries a handler that would rename the document when its picture fails to load;
  // the title therefore tells whether it ran. The words must still read "Ask us" across the tag.
  answer.questionDetails = 'Ask <b>us</b><img src="x" onerror="document.title = \'stolen\'">'
  // A category may come with null instead of a list of children, and the page has to bear it.
  backend.facts.faq.find(({ id }) => id === 'g2')!.children = null
  await openAs(page, 'candidate', '/faq')
  await page.getByLabel('Search').click()
  await page.getByRole('searchbox').fill('branch')
  await page.getByRole('button', { name: 'How do I reach my branch?' }).click()
  await expect(page.getByText('Ask us')).toBeVisible()
  expect(await page.title()).not.toBe('stolen')
  // Two layers are open, the answer and the search beneath it, and each takes a press of its own.
  await page.getByRole('button', { name: 'Close' }).click()
  await page.getByRole('button', { name: 'Close' }).click()

  await page.getByRole('button', { name: 'Working with us' }).click()
  await page.getByRole('button', { name: 'Applying' }).click()
  await page.getByRole('button', { name: 'How do I apply for a job?' }).click()
  await expect(page.getByRole('button', { name: 'When will I hear back?' })).toBeVisible()
  await page.getByRole('button', { name: 'Close' }).click()
  // An answer opened from a category closes to that category, not to the start of the questions.
  await expect(page.getByRole('heading', { name: 'Applying' })).toBeVisible()
})

/**
 * Replaces the feature's whole config, not just its part on questions. Has to be called before the
 * page opens and asks for it.
 */
const keepFaqOutside = ({ configuration }: Facts) => {
  configuration.find(({ feature }) => feature === 'externalLinks')!.config = { faq: { loadExternalSearchFAQ: true } }
}

test('questions kept outside open there', async ({ page, backend }) => {
  keepFaqOutside(backend.facts)
  await openAs(page, 'associate', '/faq')
  await expect.poll(() => opened(page)).toBe('https://www.example.com/faq')
  // Nothing of the app lies behind this route in the history, so the menu takes its place once the
  // outside page is open.
  await expect.poll(() => route(page)).toBe('/mega-menu')
})

test('a user for whom no questions are kept anywhere can go back', async ({ page, backend }) => {
  keepFaqOutside(backend.facts)
  // The same setting as in the test before, but this user gets no outside address. The page
  // explains itself, and its back button leads home although the visit began here.
  await openAs(page, 'candidate', '/faq')
  await expect(page.getByText('not ready yet')).toBeVisible()
  await goBack(page)
  await expect.poll(() => route(page)).toBe('/home')
})

test('a way tapped twice is one step back', async ({ page }) => {
  await openAs(page, 'associate', '/home')
  // If both taps added to the history, one step back would end at the notifications again.
  await page.getByLabel('Notifications').first().dblclick()
  await expect.poll(() => route(page)).toBe('/notifications')
  await page.goBack()
  await expect.poll(() => route(page)).toBe('/home')
})

test('the chat leads back to where it was opened, however often its tab is tapped', async ({ page }) => {
  await openAs(page, 'associate', '/timesheets')
  const chat = page.getByRole('contentinfo').getByRole('button', { name: 'Chat' })
  await chat.click()
  await expect(page.getByRole('heading', { name: 'Chat' })).toBeVisible()
  // A second tap on the tab already on show must not count as a step, or going back would stay in
  // the chat.
  await chat.click()
  await goBack(page)
  await expect.poll(() => route(page)).toBe('/timesheets')
})

test('a framed product learns once who the user is, and no other page does; a wide screen leads back from it', async ({
  page,
}) => {
  const isOnItsWay = page.getByText('Loading…')
  await page.route('https://shifts.example.com/**', async (request) => {
    // Keeps the frame's document back until the loading text has been seen, which proves that it
    // appears at all.
    await isOnItsWay.waitFor()
    await request.fulfill({
      contentType: 'text/html',
      body: `<ol></ol><script>
        onmessage = ({ data }) => document.querySelector('ol').append(Object.assign(document.createElement('li'), { textContent: data.userId }))
        for (const _ of [1, 2]) parent.postMessage({ action: 'RequestFirebaseToken' }, '*')
      </script>`,
    })
  })
  await openAs(page, 'associate', '/halvex-direct/my-shifts')
  await expect(isOnItsWay).toHaveCount(0)
  // The framed page asks twice and lists each answer. Given an array, the check compares the whole
  // list: two answers would read "u2", "u2" and fail.
  await expect(page.frameLocator('#iframe-id').getByRole('listitem')).toHaveText(['u2'])
  await page.setViewportSize({ width: 1280, height: 900 })
  await goBack(page)
  await expect.poll(() => route(page)).toBe('/home')
})

test('daily pay hands its token over by post, and only to an address that keeps it secret', async ({ page }) => {
  const handOff = (url: string) => page.goto(`/daily-pay/index.html?token=development&url=${encodeURIComponent(url)}`)
  await handOff('http://daily-pay.example.com/')
  await expect(page.getByText('can’t be trusted')).toBeVisible()
  // Built from the address of the page on show, so it needs the visit before it. The path falls
  // under the backend's route, which answers with the welcome.
  await handOff(new URL('/rwmBackend/daily-pay-provider', page.url()).href)
  await expect(page.getByText('Welcome to daily pay.')).toBeVisible()
})

test.describe('while the icons play', () => {
  // Overrides the reduced motion set at the head of the file, for this group alone, so that
  // navigation waits for the icons again.
  test.use({ contextOptions: { reducedMotion: 'no-preference' } })

  for (const { kind, start, first, last, path } of [
    { kind: 'tabs', start: '/home', first: 'footer [aria-label=Chat]', last: 'footer [aria-label=Jobs]', path: '/job' },
    {
      kind: 'actions of an assignment',
      start: '/home',
      first: '[aria-label="Check in"]',
      last: '[aria-label="Report an absence"]',
      path: '/event-requests',
    },
    {
      kind: 'entries of the menu',
      start: '/mega-menu',
      first: '#myEmployment_jobAlerts',
      last: '#myEmployment_assignments',
      path: '/job/my-assignments',
    },
  ])
    test(`of two ${kind} tapped in a row the last one opens`, async ({ page }) => {
      await openAs(page, 'associate', start)
      // Being in the document is enough: the menu's groups are not opened here, and a click from a
      // script needs no visible element.
      await page.locator(last).waitFor({ state: 'attached' })
      await page.evaluate(
        (buttons) => {
          // Both clicks fall into one task of the page, so the second surely comes while the first
          // icon plays. Clicks sent by Playwright would lie further apart.
          for (const button of buttons) document.querySelector<HTMLElement>(button)!.click()
        },
        [first, last],
      )
      // Waits for the first change of route, whatever it is, then compares once. Polling for the
      // expected path would also accept a detour: with the tabs, "/chat" before "/job".
      await expect.poll(() => route(page)).not.toBe(start)
      expect(route(page)).toBe(path)
    })

  for (const [name, path] of [
    ['Chat', '/chat'],
    ['Home', '/home'],
    ['Availability', '/profile/availability'],
  ] as const)
    test(`a tap on "${name}" leads on while the page of a former tap is on its way, and also when that arrives`, async ({
      page,
    }) => {
      await openAs(page, 'associate', '/home')
      // Holds the texts that the jobs page needs, so that it stays on its way after the tap.
      const release = await holdBack(page, /i18n.*job/)
      await page.getByRole('button', { name: 'Jobs', exact: true }).tap()
      await expect(page.getByLabel('Loading')).toBeVisible()
      await page.getByRole('button', { name, exact: true }).tap()
      release()
      await expect.poll(() => route(page)).toBe(path)
      // The route alone isn't enough: for "Home" it may be right from the start. Once the loading
      // sign is gone, the released page has had its chance to take over, and the route is compared
      // again.
      await expect(page.getByLabel('Loading')).toBeHidden()
      expect(route(page)).toBe(path)
    })

  test('a tab gives way to a link tapped right after it, whose page is still on its way', async ({ page }) => {
    await openAs(page, 'associate', '/home')
    // The script below takes the tab from the document without waiting, and would throw if it
    // weren't there yet.
    await expect(page.getByRole('contentinfo').getByRole('button', { name: 'Chat' })).toBeVisible()
    const release = await holdBack(page, /i18n.*faq/)
    // Tab and link follow each other within one task, so the link comes while the tab's icon still
    // plays.
    await page.evaluate(() => {
      document.querySelector<HTMLElement>('footer [aria-label=Chat]')!.click()
      location.hash = '/faq'
    })
    // Leaves the tab time to lead on late, while the page of the link is still held; if it did,
    // the questions would not appear after the release.
    await page.waitForTimeout(1000)
    release()
    await expect(page.getByRole('button', { name: 'Working with us' })).toBeVisible()
  })
})
