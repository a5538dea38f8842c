/*
 * Checks which addresses a route row fits, and what the table does with a refused or unknown one.
 * The first cases ask `leadsTo` directly; the others draw the table inside the app and look at
 * what a visitor would see.
 */
import { beforeEach, expect, test } from 'vitest'
import { Link, useLocation } from 'react-router'
import { RouteTable } from '#/components/RouteTable.tsx'
import { leadsTo } from '#/lib/leadsTo.ts'
import { renderInApp } from '../../tests/helpers/renderInApp.tsx'

// A path fits whole segments: "/job" takes "/job/check-in/7" but not "/job-alerts". A parameter
// must be filled, and an exact path takes nothing below it.
test.each([
  { path: '/job', pathname: '/job/check-in/7', fits: true },
  { path: '/job', pathname: '/job-alerts', fits: false },
  { path: '/account', pathname: '/account-settings', fits: false },
  { path: '/timesheet-details/:id', pathname: '/timesheet-details/12', fits: true },
  { path: '/timesheet-details/:id', pathname: '/timesheet-details', fits: false },
  { path: '/', exact: true, pathname: '/', fits: true },
  { path: '/', exact: true, pathname: '/home', fits: false },
])('$path leads to $pathname: $fits', ({ pathname, fits, ...row }) => {
  expect(Boolean(leadsTo(row, pathname))).toBe(fits)
})

// The refused route is kept in local storage, so without this one test's entry could reach the
// next.
beforeEach(() => localStorage.clear())

const Where = () => <p>at {useLocation().pathname}</p>

test('a refused visitor is led away, and the refused route is kept for after the sign-in', async () => {
  const rows = [
    { path: '/open', screen: () => <Link to="/closed">Go on</Link>, guard: () => true, testsOnce: true },
    { path: '/closed', screen: Where, guard: () => false, fallbackPath: '/start', testsOnce: true },
    { path: '/start', screen: Where },
  ]
  const page = await renderInApp(<RouteTable rows={rows} />, { pathname: '/open' })
  await page.getByText('Go on').click()
  await expect.element(page.getByText('at /start')).toBeVisible()
  // `getDefaultPathname` takes the route from this same key after a sign-in.
  expect(localStorage.getItem('attemptedPath')).toBe('/closed')
})

test('an address without a screen says so, and leads back', async () => {
  // "/elsewhere" fits no given row, so it falls to the catch-all that `RouteTable` appends last.
  const page = await renderInApp(<RouteTable rows={[{ path: '/open', screen: Where }]} />, { pathname: '/elsewhere' })
  await expect.element(page.getByRole('heading', { name: 'notFound.title' })).toBeVisible()
  await expect.element(page.getByRole('button', { name: 'header.back' })).toBeVisible()
})
