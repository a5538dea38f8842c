/*
 * Playwright tests of a candidate's applications: the list by stage, cancelling, and how fresh an
 * opened application is. A test shapes backend.facts, the data behind the backend's answers, then
 * signs in with openAs and works through the page by roles and labels. Because those facts are
 * live, a test can also change them midway, or read them afterwards together with the recorded
 * calls to see what really reached the backend.
 */
import { expect } from '@playwright/test'
import { test } from './helpers/backend.ts'
import { answer, breakDown, openAs, route } from './helpers/steps.ts'

test('applications show by their stage, a few at a time', async ({ page, backend }) => {
  const [submitted] = backend.facts.applications
  // None is in progress.
  backend.facts.applications.splice(1, 1)
  // Copies of the submitted application make three of that stage: the original, Baker and Cook.
  for (const title of ['Baker', 'Cook'])
    backend.facts.applications.push({ ...submitted!, id: title, job: { id: 'j5', title } })
  await openAs(page, 'candidate', '/job')
  await expect(page.getByRole('heading', { name: 'Submitted (3)' })).toBeVisible()
  // The heading counts all three, though Cook, the third, is not drawn until more are loaded.
  await expect(page.getByRole('heading', { name: 'Cook' })).toHaveCount(0)
  await page.getByRole('button', { name: 'Load more' }).click()
  await expect(page.getByRole('heading', { name: 'Cook' })).toBeVisible()

  const filter = page.getByRole('combobox', { name: 'Filter' })
  await filter.selectOption('Outcome')
  await expect(page.getByRole('heading', { name: 'Submitted (3)' })).toHaveCount(0)
  await filter.selectOption('In progress')
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click()
  // With nothing in progress the choice is refused by a dialog, and the filter falls back to the
  // stage chosen before.
  await expect(filter).toHaveValue('outcome')
})

test('cancelling takes back the application of the address, once, and only when the backend agrees', async ({
  page,
  backend,
}) => {
  await openAs(page, 'candidate', '/job')
  await page.getByRole('button', { name: 'Receptionist' }).click()
  await expect(page.getByRole('heading', { name: 'What has happened so far' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Cancel this application' })).toHaveCount(0)
  // The application opened last is another one.
  await page.evaluate(() => location.assign('#/job/application/a1'))
  await page.getByRole('button', { name: 'Cancel this application' }).click()
  await answer(page, 'Yes')

  const mend = await breakDown(page, /application\/a1$/)
  await page.getByLabel('Your reason').fill('I found another job.')
  const cancel = page.getByRole('button', { name: 'Cancel the application' })
  await cancel.click()
  await expect(page.getByRole('heading', { name: 'Cancelling your application' })).toBeVisible()
  await expect(page.getByLabel('Your reason')).toHaveValue('I found another job.')
  // The failed request must leave all three applications in place.
  expect(backend.facts.applications).toHaveLength(3)

  await mend()
  // A double click must send one request: the count of DELETE calls below is 1, the earlier failed
  // attempt not being among them.
  await cancel.dblclick()
  await expect(page.getByRole('heading', { name: 'has been cancelled' })).toBeVisible()
  await expect.poll(() => route(page)).toBe('/job')
  expect(backend.facts.applications.map(({ id }) => id)).toEqual(['a2', 'a3'])
  expect(backend.callsTo(/^DELETE/)).toHaveLength(1)
  await expect(page.getByRole('heading', { name: 'Submitted' })).toHaveCount(0)
})

test('an application that was opened before shows what has become of it', async ({ page, backend }) => {
  await openAs(page, 'candidate', '/job')
  await page.getByRole('button', { name: 'Receptionist' }).click()
  await expect(page.getByRole('heading', { name: 'What has happened so far' })).toBeVisible()
  const { id, history } = backend.facts.applications.find(({ job }) => job?.title === 'Receptionist')!
  // This is the backend's own array, so the push changes what the next request for the application
  // is answered with.
  history!.push({ createdAt: new Date().toISOString(), title: 'You are invited' })
  await page.getByRole('link', { name: 'Back' }).click()
  await page.goto(`/#/job/application/${id}`)
  await expect(page.getByText('You are invited')).toBeVisible()

  // Nor does an older list bring the former state back.
  await breakDown(page, /user\/u1\/application/)
  await page.getByRole('link', { name: 'Back' }).click()
  await page.getByRole('button', { name: 'Receptionist' }).click()
  await expect(page.getByText('You are invited')).toBeVisible()
})

test('where several jobs can be applied for at once, applications lead to their jobs', async ({ page, backend }) => {
  const [first, second] = backend.facts.applications
  first!.history = [{ createdAt: new Date().toISOString(), title: 'Application received' }]
  // With no history the date comes from applicationDate. Noon UTC is still January 5 in zones from
  // UTC-12 to UTC+11.
  Object.assign(second!, { history: [], applicationDate: '2026-01-05T12:00:00Z' })
  // Under this tenant an entry of the list opens the description of its job instead of the
  // application itself.
  await openAs(page, 'candidate', '/job', { tenantId: 117 })
  await expect(page.getByText('Applied today')).toBeVisible()
  await expect(page.getByText('Applied on Jan 5, 2026')).toBeVisible()
  await page.getByRole('button', { name: 'Administrative assistant' }).click()
  await expect.poll(() => route(page)).toBe('/application/job-description/j5')
})
