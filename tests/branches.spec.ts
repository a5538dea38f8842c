/*
 * Drives the app through its branch map and checks what the user sees as well as what reaches the
 * backend. Each test settles position, map library or stored data before the app opens, since the
 * app acts on them from its first screen on. The helpers at the top build locators, which look the
 * element up afresh at each use, so one helper serves before and after a change of screen. Results
 * are read from the page, from the route, or from the facts and recorded calls of the backend
 * fixture.
 */
import { expect, type Page } from '@playwright/test'
import { chooseTenant, signIn, test } from './helpers/backend.ts'
import { expectLegible } from './helpers/legible.ts'
import { breakDown, goBack, openAs, route } from './helpers/steps.ts'

const nearOttawa = { latitude: 45.42, longitude: -75.7 }

/**
 * Comes before the app is opened, so that its first question for a position is answered at once
 * and no permission prompt stands in the way.
 */
const locate = async (page: Page, place = nearOttawa) => {
  await page.context().grantPermissions(['geolocation'])
  await page.context().setGeolocation(place)
}

const searchField = (page: Page) => page.getByLabel('Enter an address')
/**
 * Limited to the map, because the list that replaces it has buttons of the same names.
 */
const marker = (page: Page, town: string) => page.locator('#map').getByRole('button', { name: `Halvex ${town}` })
const card = (page: Page) => page.getByRole('article')
const choose = (page: Page) => page.getByRole('button', { name: 'Make this my branch' })

/**
 * The labelled field only opens the search. What is typed goes into the searchbox that appears
 * after the click, and a suggestion must then be pressed to settle the place.
 */
const searchFor = async (page: Page, typed: string, place: string) => {
  await searchField(page).click()
  await page.getByRole('searchbox').fill(typed)
  await page.getByRole('button', { name: place }).click()
}

test('shows the branches around, the hours of one and the way there', async ({ page, backend }) => {
  await locate(page)
  await openAs(page, 'candidate', '/mega-menu')
  await page.getByRole('button', { name: 'Help and support' }).click()
  await page.getByRole('button', { name: 'Branches' }).click()
  await expect(card(page)).toBeHidden()
  await marker(page, 'Ottawa').click()
  await expect(card(page)).toContainText('Monday to Friday08:00 - 17:00')
  // Also passes when the button does not exist at all. The visits that do choose a branch sign in
  // with a tenantId.
  await expect(choose(page)).toBeHidden()
  await expectLegible(page)
  // The browser's own button leads back from the way as the header's arrow does.
  for (const back of [() => goBack(page), () => page.goBack()]) {
    // Names no button, so the card must hold exactly one: Playwright refuses a click that matches
    // several.
    await card(page).getByRole('button').click()
    await expect(page.getByRole('img', { name: 'Route' })).toBeVisible()
    await back()
    await expect(card(page)).toContainText('99 Bank Street')
  }
  await goBack(page)
  await expect.poll(() => route(page)).toBe('/mega-menu')
  // One request serves the whole visit. Coming back from the way, twice here, must not load the
  // branches again.
  expect(backend.callsTo(/branch\?/)).toHaveLength(1)
})

test('a search leads by keyboard to a branch far away, and ends with a tap', async ({ page }) => {
  await locate(page)
  await openAs(page, 'candidate', '/branches')
  await searchField(page).press('Enter')
  await page.getByRole('searchbox').fill('hali')
  await page.getByRole('button', { name: 'Halifax, NS' }).press('Enter')
  await page.getByRole('button', { name: 'Halvex Dartmouth' }).press('Enter')
  await expect(card(page)).toContainText('60 Portland Street')
  // The field keeps the chosen place while branches are opened there. The tap below empties it,
  // closes the card and brings back the surroundings of the user.
  await expect(searchField(page)).toHaveValue('Halifax, NS')
  await marker(page, 'Halifax').press('Enter')
  await expect(card(page)).toContainText('1801 Hollis Street')
  await searchField(page).click()
  await expect(searchField(page)).toHaveValue('')
  await expect(card(page)).toBeHidden()
  await expect(marker(page, 'Ottawa')).toBeVisible()
})

test('an assignment leads to its place on the map, and on to the way there', async ({ page }) => {
  await locate(page)
  await openAs(page, 'associate', '/home')
  // Looked up again at each click. The home screen may offer several, hence first() there, while
  // the map must show exactly one for the plain click to work.
  const directions = page.getByRole('button', { name: 'Directions' })
  await directions.first().click()
  await expect(page.locator('#map').getByRole('button', { name: 'Marker' })).toBeVisible()
  await expect(page.getByText('2400 Meadowvale Boulevard')).toBeVisible()
  await directions.click()
  await expect(page.getByRole('img', { name: 'Route' })).toBeVisible()
  // Two steps lead back: the first only takes the route off the map, the second leaves for the
  // home screen.
  await goBack(page)
  await expect(page.getByRole('img', { name: 'Route' })).toBeHidden()
  await goBack(page)
  await expect.poll(() => route(page)).toBe('/home')
})

test('the way begins at the exact place of its user, and at the rough one only where nobody tells that', async ({
  page,
}) => {
  // Runs in the page before any of its own scripts, so the app never meets the real geolocation.
  await page.addInitScript(() => {
    // The last question is never answered.
    const exact = [{ latitude: 45.4, longitude: -75.65 }, 'refused']
    // Exact questions use up the list: the first gets 45.4, -75.65, the second a refusal, and the
    // third finds it empty, so neither callback runs. Rough questions get 45.42, -75.7 each time
    // and take nothing from the list.
    navigator.geolocation.getCurrentPosition = (answer, refuse, options) => {
      const coords = options?.enableHighAccuracy ? exact.shift() : { latitude: 45.42, longitude: -75.7 }
      if (coords === 'refused') refuse?.({} as GeolocationPositionError)
      else if (coords) answer({ coords } as GeolocationPosition)
    }
  })
  await chooseTenant(page)
  await page.goto('/#/branches')
  await marker(page, 'Ottawa').click()
  // A handle keeps hold of the array inside the page, so origins pushed later can still be read.
  // The marker pressed before this proves that the map library has loaded, without which there
  // would be no prototype to replace.
  const origins = await page.evaluateHandle(() => {
    const asked: unknown[] = []
    google.maps.DirectionsService.prototype.route = async (request) => {
      asked.push(request.origin)
      return { request } as google.maps.DirectionsResult
    }
    return asked
  })
  // One round for each exact answer: the exact place, then the rough one after the refusal, then
  // the rough one again after silence.
  for (const origin of [
    { lat: 45.4, lng: -75.65 },
    { lat: 45.42, lng: -75.7 },
    { lat: 45.42, lng: -75.7 },
  ]) {
    await card(page).getByRole('button').click()
    await expect.poll(async () => (await origins.jsonValue()).at(-1)).toEqual(origin)
    await expect(page.getByRole('img', { name: 'Route' })).toBeVisible()
    await goBack(page)
  }
})

test('without a map the branches are a list, also while nobody says where the user is', async ({ page }) => {
  await page.addInitScript(() => {
    // Keeps the answer back until the test calls sayWhere, so the list is first seen without a
    // position.
    navigator.geolocation.getCurrentPosition = (answer) => {
      Object.assign(window, { sayWhere: (coords: object) => answer({ coords } as GeolocationPosition) })
    }
  })
  await page.route(/maps\.js/, (request) => request.abort())
  await chooseTenant(page)
  await page.goto('/#/branches')
  await expect(searchField(page)).toBeVisible()
  await page.getByRole('button', { name: 'Halvex Halifax' }).click()
  await expect(card(page).getByRole('link', { name: 'Directions' })).toHaveAttribute(
    'href',
    /maps\/dir\/\?api=1&destination=44.6481,-63.5727$/,
  )
  // Distances need a position, so none may show before sayWhere is called.
  await expect(page.getByText(/ km$/)).toHaveCount(0)
  // The place is passed as an argument because this function runs in the browser, where the
  // variables of the test do not exist.
  await page.evaluate(
    (place) => (window as unknown as { sayWhere: (coords: object) => void }).sayWhere(place),
    nearOttawa,
  )
  await expect(page.getByRole('button', { name: 'Halvex Ottawa' })).toContainText('0 km')
  // With an address in the route the link leads there without a branch being pressed, and the
  // blanks arrive encoded as %20.
  await page.goto('/#/branches?address=12 rue du Port')
  await expect(page.getByRole('link', { name: 'Directions' })).toHaveAttribute(
    'href',
    /destination=12%20rue%20du%20Port$/,
  )
})

test('a map whose key is refused once it shows gives way to the list', async ({ page }) => {
  await locate(page)
  await chooseTenant(page)
  await page.goto('/#/branches')
  // Waits until the map is up, so that the refusal comes after a successful start and not in place
  // of it.
  await expect(marker(page, 'Ottawa')).toBeVisible()
  // Google Maps calls this global function when it rejects a key. Calling it by hand brings about
  // the same moment.
  await page.evaluate(() => window.gm_authFailure!())
  await expect(page.locator('#map')).toHaveCount(0)
  await page.getByRole('button', { name: 'Halvex Ottawa' }).click()
  await expect(card(page).getByRole('link', { name: 'Directions' })).toBeVisible()
})

test('a branch becomes that of the profile, which stays as it is else', async ({ page, backend }) => {
  await signIn(page, 'candidate', { tenantId: 101 })
  // The record itself is kept, not a copy, as the checks below read from it what the saves have
  // changed.
  const { profile } = backend.facts.accounts[0]!
  await page.goto('/#/branches')
  await searchFor(page, 'hami', 'Hamilton, ON')
  // Changed elsewhere since the start of the app.
  profile.street = '7 Harbour Road'
  // The clone holds the new street and leaves out the branch, the one thing allowed to change.
  // Saving the profile as it was at the start would bring back the old street and fail the
  // comparison below.
  const { branch: _, ...others } = structuredClone(profile)
  await page.getByRole('button', { name: 'Halvex Hamilton' }).click()
  const mend = await breakDown(page, /userProfile$/)
  await choose(page).click()
  // After the failure the button can be used again, and the record still has its former branch.
  await expect(choose(page)).toBeEnabled()
  expect(profile.branch).toMatchObject({ id: 'b1' })
  await mend()
  await choose(page).dblclick()
  await expect.poll(() => route(page)).toBe('/home')
  expect(profile).toMatchObject({ ...others, tenantId: 101, branch: { id: 'b4' } })
  // Neither the failed attempt nor the second click of the pair adds to the count.
  expect(backend.callsTo(/^PUT .*userProfile/)).toHaveLength(1)
  await page.goto('/#/branches')
  await expect(card(page)).toContainText('Halvex Hamilton')
})

test('the profile gets back the branch that was chosen for it', async ({ page, backend }) => {
  await locate(page)
  // Whose details are complete has a branch for good.
  delete backend.facts.accounts[0]!.profile.postCode
  await openAs(page, 'candidate', '/profile/personal-details', { tenantId: 101 })
  // Typed but not saved, so it has to survive the trip to the map and back.
  await page.getByLabel('Street').fill('9 Elgin Street')
  await page.getByLabel('Branch').click()
  // Leaving the search again leads back to the picker.
  await searchField(page).click()
  await page.getByRole('button', { name: 'Close' }).click()
  await marker(page, 'Ottawa').click()
  await choose(page).click()
  await expect(page.getByLabel('Branch')).toHaveValue('K1P 5G4, Ottawa, 99 Bank Street')
  await expect(page.getByLabel('Street')).toHaveValue('9 Elgin Street')
  // Here the choice only fills the form. Nothing is stored, unlike on the branches screen, where
  // choosing saves at once.
  expect(backend.callsTo(/^PUT .*userProfile/)).toEqual([])
})

test("the sign-up's search asks for an address, and again after a failure", async ({ page, backend }) => {
  await chooseTenant(page)
  await page.goto('/#/signup/branches/search')
  const search = page.getByRole('button', { name: 'Search' })
  await search.click()
  await expect(page.getByText('Enter a town')).toBeVisible()
  // An empty field is answered on the spot, without a request.
  expect(backend.callsTo(/branch\?/)).toEqual([])
  const mend = await breakDown(page, /branch\?/)
  await searchField(page).fill('québec')
  await search.click()
  // The hint goes as soon as there is an address to search for, even though this request fails.
  await expect(page.getByText('Enter a town')).toBeHidden()
  await mend()
  await searchField(page).press('Enter')
  await expect(page.getByRole('button', { name: 'Halvex Québec' })).toBeVisible()
  await searchField(page).fill('nowhere')
  await searchField(page).press('Enter')
  await expect(page.getByText('We found no branch there')).toBeVisible()
})
