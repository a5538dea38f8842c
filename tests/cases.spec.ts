/*
 * Follows a case through its life: raised with a file, commented on, closed, opened again. The
 * tests work through the screens and then compare with the calls and facts of the backend, so that
 * a screen which merely looks right is not enough. Many of them disturb the flow on purpose, with
 * double clicks, held or failing requests and detours to other screens, to see that nothing typed
 * is lost and nothing is sent twice. Changes to the configuration come before the app is opened.
 */
import { expect } from '@playwright/test'
import { chooseTenant, test } from './helpers/backend.ts'
import { addFile, breakDown, goBack, holdSaves, openAs, press, route } from './helpers/steps.ts'

test('a case is raised with a file, keeps what was typed on the way to it, and is found by its topic', async ({
  page,
  backend,
}) => {
  await openAs(page, 'associate', '/contact-us')
  await page.getByRole('button', { name: 'Ask us something' }).click()
  await page.getByLabel('Subject').fill('Where are my gloves?')
  await page.getByLabel('Kind of request').click()
  await page.getByRole('option', { name: 'Question' }).click()
  // Both files go through the same button, and the second takes the place of the first.
  for (const name of ['first.pdf', 'note.pdf']) {
    await addFile(page, 'Add a file', name)
  }
  // A new case has one file.
  await expect(page.getByText('first.pdf')).toBeHidden()
  await expect(page.getByLabel('Subject')).toHaveValue('Where are my gloves?')
  await page.getByLabel('Topic').click()
  await page.getByRole('option', { name: 'Something else' }).click()
  await page.getByLabel('What it is about').fill('I left them at the site.')
  // The second click must not raise a second case, which the count of POST calls below confirms.
  await page.getByRole('button', { name: 'Save' }).dblclick()

  await expect(page.getByRole('link', { name: /gloves/ })).toBeVisible()
  expect(backend.callsTo(/^POST .*cases/)).toHaveLength(1)
  const filter = page.getByRole('combobox')
  await filter.selectOption('Something else')
  await expect(page.getByRole('article')).toHaveCount(1)
  // No case has this topic.
  await filter.selectOption('This app')
  // The case about the gloves is still listed under this choice, as the next step opens it from
  // here.
  await expect(page.getByRole('article')).toHaveCount(1)
  await page.getByRole('link', { name: /gloves/ }).click()
  await expect(page.getByText('note.pdf')).toBeVisible()

  await page.goto('/#/contact-us')
  await page.getByRole('button', { name: 'Ask us something' }).click()
  // Once sent, the draft is gone. A new case starts without the old subject and file.
  await expect(page.getByLabel('Subject')).toHaveValue('')
  await expect(page.getByText('note.pdf')).toBeHidden()
})

test('nobody is led away from a case while it is being sent, to find it there once more', async ({ page }) => {
  await openAs(page, 'associate', '/contact-us/add-case')
  const addButton = page.getByRole('button', { name: 'Add a file' })
  // Written as const, so that each pair keeps its two known strings as a tuple.
  for (const [field, option] of [
    ['Kind of request', 'Question'],
    ['Topic', 'Something else'],
  ] as const) {
    await page.getByLabel(field).click()
    await page.getByRole('option', { name: option }).click()
  }
  await page.getByLabel('Subject').fill('My hours')
  await page.getByLabel('What it is about').fill('One is missing.')
  // Enabled before the save, so that being disabled afterwards can only come from the save under
  // way.
  await expect(addButton).toBeEnabled()
  // Saves that match wait until release is called, which gives the test time to look at the screen
  // in between.
  const release = await holdSaves(page, /cases$/)
  await press(page, 'Save')
  await expect(addButton).toBeDisabled()
  release()
  await expect.poll(() => route(page)).toBe('/contact-us')
})

test('files of a case are opened, added and deleted, and no other case shows them', async ({ page, backend }) => {
  await openAs(page, 'associate', '/contact-us/case-details/00004711')
  // The wait starts before the click and is awaited after it. Started later, it could miss the
  // download.
  const download = page.waitForEvent('download')
  await page.getByRole('button', { name: 'delivery-note.jpg', exact: true }).click()
  expect((await download).suggestedFilename()).toBe('delivery-note.jpg')
  await page.getByRole('button', { name: 'Delete file' }).click()
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click()
  await expect(page.getByText('delivery-note.jpg')).toBeHidden()

  await addFile(page, 'Add a file', 'note.pdf')
  const { documents = [] } = backend.facts.accounts.find(({ id }) => id === 'u2')!.profile
  // Reads the backend's own record: the deleted file has left it and only the added one remains.
  // Types are compared by their beginning, as more may follow it.
  expect(documents.filter(({ type }) => type.startsWith('caseAttachment')).map(({ name }) => name)).toEqual([
    'note.pdf',
  ])
  await goBack(page)
  await page.getByRole('link', { name: /Holiday/ }).click()
  // Waits for the other case to show first, since a file is also hidden on a page that is still
  // empty.
  await expect(page.getByText('00004712')).toBeVisible()
  await expect(page.getByText('note.pdf')).toBeHidden()
})

test('comments come three at a time, and a new one is sent without its blanks', async ({ page, backend }) => {
  await openAs(page, 'associate', '/contact-us/case-details/00004598')
  const comments = page.getByRole('article')
  const more = page.getByRole('button', { name: 'Show more comments' })
  // Seven comments in steps of three: 3, then 6, then the last one makes 7, and the button goes as
  // nothing is left to show.
  await expect(comments).toHaveCount(3)
  await more.click()
  await expect(comments).toHaveCount(6)
  await more.click()
  await expect(comments).toHaveCount(7)
  await expect(more).toBeHidden()

  await page.getByRole('link', { name: 'Add a comment' }).click()
  const send = page.getByRole('button', { name: 'Send comment' })
  await send.click()
  await expect(page.getByText('Please write a few words')).toBeVisible()
  // Blanks alone count as no comment. The list of bodies below holds a single entry, so this press
  // sent nothing.
  await page.getByLabel('Your comment').fill('  ')
  await send.click()
  await page.getByLabel('Your comment').fill(' Thank you! ')
  await send.click()
  await expect(page.getByText('Thank you!', { exact: true })).toBeVisible()
  // It shows before it is sent.
  await expect
    .poll(() => backend.callsTo(/^POST .*comments/).map(({ body }) => body))
    .toEqual(['{"comment":"Thank you!"}'])
})

test('a new comment shows, also when the list of comments fails after it was sent', async ({ page }) => {
  await openAs(page, 'associate', '/contact-us/case-details/00004598')
  await expect(page.getByRole('article')).toHaveCount(3)
  await press(page, 'Add a comment')
  await page.getByLabel('Your comment').fill('Thank you!')
  // Only reading the list fails. Other methods fall through to the handlers registered earlier, so
  // the comment itself is still stored. Set up after the first three comments have shown, or the
  // screen could not have loaded them.
  await page.route(/comments$/, (request) =>
    request.request().method() === 'GET' ? request.fulfill({ status: 500, json: {} }) : request.fallback(),
  )
  await press(page, 'Send comment')
  // The new comment stands first and carries the name of its user, though the list could not be
  // read again.
  await expect(page.getByRole('article').first()).toHaveText(/Alex Tremblay.*Thank you!/)
})

test('Done does what the choice shows: it closes a case, opens it again, or changes nothing', async ({
  page,
  backend,
}) => {
  await openAs(page, 'associate', '/contact-us')
  // Opens the case, picks the answers one after the other and presses Done. Without answers it
  // presses Done on an untouched choice. It ends on the list, where the next call has to begin.
  const settle = async (...answers: string[]) => {
    await page.getByRole('link', { name: /Hours/ }).click()
    for (const answer of answers) {
      await page.getByRole('combobox').click()
      await page.getByRole('option', { name: answer }).click()
    }
    await page.getByRole('button', { name: 'Done' }).click()
    await expect.poll(() => route(page)).toBe('/contact-us')
  }
  const card = page.getByRole('link', { name: /Hours/ })
  await settle('Yes, this is settled')
  await expect(card).toContainText('Closed')
  await settle('Not yet')
  await expect(card).toContainText('In progress')
  await settle('Yes, this is settled', 'Leave it as it is')
  await settle()
  // Closing and opening again make one call each. The third round returns to leaving things as
  // they are and the fourth chooses nothing, so both add none and the total stays at 2.
  expect(backend.callsTo(/^PATCH .*cases/)).toHaveLength(2)
})

test('a choice waits while its user adds a comment to the case, and no longer than that', async ({ page, backend }) => {
  await openAs(page, 'associate', '/contact-us')
  const choice = page.getByRole('combobox', { name: 'Has this been settled?' })
  const open = () => page.getByRole('link', { name: /Hours/ }).click()
  const choose = async () => {
    await choice.click()
    await page.getByRole('option', { name: 'Yes, this is settled' }).click()
  }
  await open()
  await choose()
  await goBack(page)
  await open()
  // Going back to the list drops a choice that was not confirmed, whereas the trip to the comment
  // form below keeps it.
  await expect(choice).not.toHaveText('Yes, this is settled')

  await choose()
  await page.getByRole('link', { name: 'Add a comment' }).click()
  await page.getByLabel('Your comment').fill('Thank you!')
  await page.getByRole('button', { name: 'Send comment' }).click()
  await expect(choice).toHaveText('Yes, this is settled')
  await page.getByRole('button', { name: 'Done' }).click()
  await expect(page.getByRole('link', { name: /Hours/ })).toContainText('Closed')
  // Only Done sends the choice. Neither the abandoned one nor the comment in between changes the
  // case's state.
  expect(backend.callsTo(/^PATCH .*cases/)).toHaveLength(1)
})

test('what the backend refuses stays on the screen, to be sent again', async ({ page, backend }) => {
  await openAs(page, 'associate', '/contact-us/case-details/00004712')
  await page.getByRole('link', { name: 'Add a comment' }).click()
  await page.getByLabel('Your comment').fill('Two weeks, please')
  // Broken only once the form is open and filled, so that the failure hits the sending and not the
  // loading of the case.
  const repair = await breakDown(page, /cases\/00004712/)
  const send = page.getByRole('button', { name: 'Send comment' })
  await send.click()
  await expect(page.getByRole('alert')).toBeVisible()
  await expect(page.getByLabel('Your comment')).toHaveValue('Two weeks, please')
  await repair()
  await send.click()
  await expect(page.getByRole('article')).toHaveText(/Two weeks, please/)
  // The refused attempt left nothing behind, and sending again added the comment once.
  expect(backend.facts.cases.find(({ caseNumber }) => caseNumber === '00004712')?.comments).toHaveLength(1)
})

test('where a tenant has the list alone, its cases lead nowhere', async ({ page, backend }) => {
  const { config } = backend.facts.configuration.find(({ feature }) => feature === 'CaseManagement')!
  // Changes the entry inside the facts in place, before the app asks for its configuration.
  Object.assign(config!, { removeCaseManagement: true })
  await openAs(page, 'associate', '/contact-us')
  // Waits for a case to show, because the counts of zero below would also hold on a page that has
  // not loaded.
  await expect(page.getByRole('article').first()).toBeVisible()
  await expect(page.getByRole('main').getByRole('link')).toHaveCount(0)
  await expect(page.getByRole('button', { name: 'Ask us something' })).toHaveCount(0)
})

test('a case that the user does not have leads to the list', async ({ page }) => {
  await openAs(page, 'associate', '/contact-us/case-details/1')
  // No case has the number 1 here, so the app goes to the list instead of showing empty details.
  await expect.poll(() => route(page)).toBe('/contact-us')
})

for (const { isOffered, path } of [
  { isOffered: true, path: '/contact-us' },
  { isOffered: false, path: '/home' },
])
  test(`a guest who wants to ask something is led to ${path}`, async ({ page, backend }) => {
    const branches = backend.facts.configuration.find(({ feature }) => feature === 'Branches')!
    // Sets the option for the guest role alone. With true the guest stays on the contact screen
    // and is offered the search for a branch, with false the home screen takes its place.
    branches.roles = { guest: { config: { personalBranchEnabled: isOffered } } }
    await chooseTenant(page)
    await page.goto('/#/contact-us')
    await expect.poll(() => route(page)).toBe(path)
    // The button is pressed only in the first case, as the other guest has already been led home.
    if (isOffered) await page.getByRole('button', { name: 'Find your branch' }).click()
    if (isOffered) await expect.poll(() => route(page)).toBe('/branches')
  })
