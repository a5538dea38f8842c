/*
 * Tests the life of documents and their files: adding, refusing, saving, emptying, deleting and
 * downloading, and for candidates the CV and cover letter. Files are chosen on a page of their
 * own, so many tests go back and forth through the browser's history and check that the form
 * behind keeps what was typed. Others hold answers back or lose them to see that a late reply does
 * not disturb the document now open. Results are read twice where it matters, on the screen and in
 * the backend's facts or its record of calls. Waits for a response, a download or a popup start
 * before the step that causes them.
 */
import { expect } from '@playwright/test'
import { signIn, test } from './helpers/backend.ts'
import { later } from './helpers/later.ts'
import { addFile, chooseFile, follow, holdBack, loseAnswers, openAs, press, route } from './helpers/steps.ts'

/**
 * One byte over the limit: 3 × 1,048,576 + 1 = 3,145,729 bytes. A buffer without the last byte
 * would be exactly 3 MB and no test of the refusal.
 */
const tooLarge = Buffer.alloc(3 * 1024 * 1024 + 1)

test('a new document is saved with the files that were chosen for it, and what was typed before stays', async ({
  page,
  backend,
}) => {
  await signIn(page, 'associate')
  await page.goto('/#/documents')
  await page.getByRole('button', { name: '+ Add a document' }).click()
  await page.getByLabel('Title').fill('Forklift certificate')
  await page.getByRole('button', { name: 'Add a file' }).click()

  // Two files are refused first, one for its type and one for its size. Each refusal opens a
  // dialog that has to be closed before the next choice.
  await chooseFile(page, 'certificate.mov')
  await expect(page.getByRole('dialog')).toContainText('.jpg, .jpeg')
  await page.getByRole('button', { name: 'OK' }).click()
  await chooseFile(page, 'certificate.pdf', { buffer: tooLarge })
  await expect(page.getByRole('dialog')).toContainText('up to 3 MB')
  await page.getByRole('button', { name: 'OK' }).click()
  await chooseFile(page, 'certificate.pdf')

  await expect(page.getByText('certificate.pdf')).toBeVisible()
  await expect(page.getByLabel('Title')).toHaveValue('Forklift certificate')
  await page.getByRole('button', { name: 'Save' }).click()
  await expect(page.getByRole('heading', { name: 'Done' })).toBeVisible()
  await page.getByRole('button', { name: /Forklift certificate/ }).click()
  await expect(page.getByText('certificate.pdf')).toBeVisible()
  // Counts the whole run: neither the refused files nor the choice of the good one may have sent a
  // POST of their own besides the save.
  expect(backend.callsTo(/^POST .*document/)).toHaveLength(1)
})

/** Forms whose files are chosen on a page of their own: where, and a field with what is filled in there. */
const forms: [path: string, addButton: string, field: string, value: string][] = [
  ['/documents/add-new-document', 'Add a file', 'Title', 'Forklift certificate'],
  ['/event-requests/add', 'Add a document', 'Amount', '2'],
  ['/contact-us/add-case', 'Add a file', 'Subject', 'My hours'],
]

// Makes one test for each form. The path is part of the title, which keeps the titles apart.
for (const [path, addButton, field, value] of forms) {
  test(`a reload while a file is chosen for ${path} keeps what was typed, and names the files that are lost`, async ({
    page,
  }) => {
    await openAs(page, 'associate', path)
    await page.getByLabel(field).fill(value)
    await addFile(page, addButton, 'front.pdf')
    // Goes to the page for files a second time, so that the reload happens there, while the form
    // with its first file is out of sight.
    await press(page, addButton)
    await expect(page.getByRole('button', { name: 'Choose a file' })).toBeVisible()
    await page.reload()
    // A chosen file cannot outlive the reload as the typed text does, so the app has to name it.
    // The dialog must be closed before another file can be chosen.
    await expect(page.getByRole('dialog')).toContainText('front.pdf')
    await press(page, 'OK')
    await chooseFile(page, 'back.pdf')
    await expect(page.getByText('back.pdf')).toBeVisible()
    await expect(page.getByText('front.pdf')).toBeHidden()
    await expect(page.getByLabel(field)).toHaveValue(value)
  })
}

test('what is typed after a look at the page for files outlives the browser’s forward button', async ({ page }) => {
  await openAs(page, 'associate', '/documents/add-new-document')
  const title = page.getByLabel('Title')
  // Locators look the element up anew at each use, so this one serves for both visits to the page
  // for files.
  const source = page.getByRole('button', { name: 'Choose a file' })
  await title.fill('Forklift')
  await press(page, 'Add a file')
  await expect(source).toBeVisible()
  await page.goBack()
  // The title changes after the page for files already has its place in the history. Going forward
  // and back again must bring this longer text, not the "Forklift" that stood there at the first
  // departure.
  await title.fill('Forklift certificate')
  await page.goForward()
  await expect(source).toBeVisible()
  await page.goBack()
  await expect(title).toHaveValue('Forklift certificate')
})

test('a stored document gets further files at once, and loses them and itself after a question', async ({
  page,
  backend,
}) => {
  await signIn(page, 'associate')
  await page.goto('/#/documents')
  await page.getByRole('button', { name: /Driving licence/ }).click()
  await page.getByLabel('Title').fill('My licence')
  await page.getByRole('button', { name: 'Add a file' }).click()
  await chooseFile(page, 'translation.pdf')
  await expect(page.getByText('translation.pdf')).toBeVisible()
  await expect(page.getByLabel('Title')).toHaveValue('My licence')

  // Looks only inside the dialog: a name given as a string also matches longer ones, so "Delete"
  // would find "Delete file" and "Delete document" on the page as well.
  const answer = (name: string) => page.getByRole('dialog').getByRole('button', { name }).click()
  await page.getByRole('button', { name: 'Delete file' }).first().click()
  await answer('Delete')
  await expect(page.getByText('licence-front.jpg')).toBeHidden()
  await expect(page.getByText('licence-back.jpg')).toBeVisible()
  // The wait begins before the click, since a download that starts sooner would be missed. It is
  // awaited only after the click, or the test would stand still here.
  const download = page.waitForEvent('download')
  // The exact name keeps out other buttons whose longer names contain the file's name.
  await page.getByRole('button', { name: 'licence-back.jpg', exact: true }).click()
  expect((await download).suggestedFilename()).toBe('licence-back.jpg')

  await page.getByRole('button', { name: 'Delete document' }).click()
  await answer('Delete')
  await expect(page.getByText('Passport')).toBeVisible()
  await expect(page.getByText('Driving licence')).toBeHidden()
  // The list could merely hide the document, so the backend's own facts are asked too.
  expect(backend.facts.documentDetails.d3).toBeUndefined()
})

test('a document stays as it is when the files or the save of another one arrive late, and after a reload', async ({
  page,
}) => {
  await signIn(page, 'associate')
  const turn = later<void>()
  // Holds the request that adds the file until the test resolves the promise, by which time
  // another document is open.
  await page.route(/addUrls$/, async (route) => {
    await turn.promise
    await route.fallback()
  })
  await page.goto('/#/documents')
  const open = (name: RegExp) => page.getByRole('button', { name }).click()
  await open(/Driving licence/)
  await page.getByRole('button', { name: 'Add a file' }).click()
  await chooseFile(page, 'late.pdf')
  await page.goBack()
  await page.goBack()
  await open(/Passport/)
  await expect(page.getByLabel('Title')).toHaveValue('Passport')
  // Starts to listen before the request is let go, so the reply cannot slip past. Only once it has
  // arrived does the check for the missing file mean something.
  const reply = page.waitForResponse(/addUrls$/)
  turn.resolve()
  await reply
  await expect(page.getByText('late.pdf')).toBeHidden()

  await page.getByRole('button', { name: 'Save' }).click()
  await expect(page.getByRole('heading', { name: 'Done' })).toBeVisible()
  // Leaves the result of the save while it is still shown, so that whatever it does later would
  // meet the other document.
  await page.goBack()
  await open(/Driving licence/)
  await expect(page.getByText('late.pdf')).toBeVisible()
  // The former save's result would have led on by now.
  await page.waitForTimeout(3500)
  await expect(page.getByText('late.pdf')).toBeVisible()

  await page.reload()
  await open(/Driving licence/)
  await expect(page.getByText('late.pdf')).toBeVisible()
})

test('what is emptied of a stored document is gone from it, and what was empty stays out of the request', async ({
  page,
  backend,
}) => {
  await openAs(page, 'associate', '/documents')
  const empty = async (name: RegExp, fields: string[]) => {
    await page.getByRole('button', { name }).click()
    for (const field of fields) await page.getByLabel(field).fill('')
  }
  await empty(/Passport/, ['Number', 'Comment'])
  // The date is made of spinbuttons, not of one text field that could be filled with nothing. So
  // the first part is clicked, everything selected and deleted by keyboard, which has to clear the
  // whole date.
  await page.getByRole('spinbutton').first().click()
  await page.keyboard.press('ControlOrMeta+a')
  await page.keyboard.press('Backspace')
  await press(page, 'Save')
  await expect.poll(() => backend.facts.documentDetails.d7).toMatchObject({ number: '', expiration: '', comment: '' })

  // The save leads back to the list by itself. Looking for the next document before that would
  // search the form.
  await expect.poll(() => route(page)).toBe('/documents')
  await empty(/Driving licence/, ['Number'])
  await press(page, 'Save')
  await expect.poll(() => backend.facts.documentDetails.d3!.number).toBe('')
  // Only the number was emptied here. The comment and the expiration had been empty before, so
  // their names may not appear in the request's body at all, not even with an empty value.
  expect(backend.callsTo(/^PATCH .*d3$/)[0]!.body).not.toMatch(/"(comment|expiration)"/)
})

test.describe('where midnight lies on the day before in UTC', () => {
  test.use({ timezoneId: 'Europe/Warsaw' })

  test('a document expires on its day, and still does after a new comment', async ({ page, backend }) => {
    const { d7 } = backend.facts.documentDetails
    // Warsaw is one hour ahead of UTC in early March, so 23:00 on the 4th in UTC is midnight on
    // the 5th there. A form that took the day from the UTC string would show March 4th.
    const expiration = '2031-03-04T23:00:00.000Z'
    d7!.expiration = expiration
    await openAs(page, 'associate', '/documents')
    await page.getByRole('button', { name: /Passport/ }).click()
    await expect(page.getByRole('group', { name: 'Valid until' })).toContainText('March 5th, 2031')
    await page.getByLabel('Comment').fill('In the drawer')
    await press(page, 'Save')
    // The time must come back to the character: a save that moved it by the hour between the zones
    // would fail here. The variable still points at the object taken from the facts above, so the
    // poll sees a change made within that object.
    await expect.poll(() => d7).toMatchObject({ comment: 'In the drawer', expiration })
  })
})

test('what reached a document although its answer was lost can be taken back', async ({ page, backend }) => {
  await openAs(page, 'associate', '/documents')
  await page.getByRole('button', { name: /Driving licence/ }).click()
  const comment = page.getByLabel('Comment')
  await comment.fill('Oops')
  // From here on a save still changes the backend's facts, as the check of "Oops" shows, but the
  // page sees a network error. The form is already loaded and filled by then.
  await loseAnswers(page, backend.facts, /document\/d3$/)
  await press(page, 'Save')
  await expect(page.getByText('Network error')).toBeVisible()
  const { d3 } = backend.facts.documentDetails
  expect(d3!.comment).toBe('Oops')
  await page.unroute(/document\/d3$/)
  // The comment is back to what the form first loaded. A form that sent only what differs from
  // that state would send nothing, and "Oops" would stay stored.
  await comment.fill('')
  await press(page, 'Save')
  await expect.poll(() => d3!.comment).toBe('')
})

test('an older visit of a document’s form shows what a newer one has saved', async ({ page }) => {
  await openAs(page, 'associate', '/documents')
  const title = page.getByLabel('Title')
  const open = () => page.getByRole('button', { name: /Passport/ }).click()
  await open()
  await title.fill('Old title')
  // Leaves the form without saving, so an older visit with "Old title" remains in the history
  // behind the newer one.
  await follow(page, '/documents')
  await open()
  await title.fill('Passport of 2026')
  await press(page, 'Save')
  await expect(page.getByRole('button', { name: /Passport of 2026/ })).toBeVisible()
  await page.goBack()
  await expect(title).toHaveValue('Passport of 2026')
})

test('of two documents tapped in a row the last one opens', async ({ page }) => {
  await openAs(page, 'associate', '/documents')
  // Only the answer for the first document is held back. The second one can load and open in the
  // meantime.
  const release = await holdBack(page, /document-with-urls\/d3/)
  await page.getByRole('button', { name: /Driving licence/ }).click()
  await page.getByRole('button', { name: /Passport/ }).click()
  await expect(page.getByLabel('Title')).toHaveValue('Passport')
  const late = page.waitForResponse(/document-with-urls\/d3/)
  release()
  await late
  // Asked again after the late answer has come in, because the same check above passed while that
  // answer was still held.
  await expect(page.getByLabel('Title')).toHaveValue('Passport')
})

test('a CV is replaced and deleted, and the way back leads where the list was opened', async ({ page, backend }) => {
  await signIn(page, 'candidate')
  await page.goto('/#/profile/cv-cover-letter')
  await page.getByRole('button', { name: 'Replace your CV' }).click()
  await chooseFile(page, 'letter.txt')
  // The refusal names the kinds of file allowed for a CV, a different list from the one for
  // documents above.
  await expect(page.getByRole('dialog')).toContainText('.pdf, .doc, .docx, .odt')
  await page.getByRole('button', { name: 'OK' }).click()
  await chooseFile(page, 'new-cv.pdf')
  await expect(page.getByRole('button', { name: 'Done' })).toBeVisible()
  await expect(page.getByText('Curriculum vitae')).toBeHidden()

  // The last of the delete buttons belongs to the new CV, as its disappearance shows below.
  await page.getByRole('button', { name: 'Delete' }).last().click()
  await page.getByRole('button', { name: 'Yes' }).click()
  await expect(page.getByText('new-cv.pdf')).toBeHidden()
  await expect(page.getByRole('button', { name: 'Upload your CV' })).toBeVisible()
  // One DELETE in all, from the button: replacing the CV did not send another.
  expect(backend.callsTo(/^DELETE .*document/)).toHaveLength(1)
})

test('a CV comes from OneDrive, whose sign-in cuts its window off from the app', async ({ page, backend }) => {
  // The answers below stand in for other origins. Without these headers the browser would not let
  // the app's scripts read them.
  const open = { 'Access-Control-Allow-Origin': '*', 'Access-Control-Allow-Headers': '*' }
  const content = 'https://files.example.com/cv'
  // The handler belongs to the context, not the page: the sign-in opens in a new window, and a
  // handler on the page would not catch that window's first request.
  await page.context().route(/login\.microsoftonline\.com.*authorize/, (route) => {
    const { searchParams } = new URL(route.request().url())
    // Sends back the state exactly as it came, next to a code, in the fragment of the address the
    // app asked for.
    const back = `${searchParams.get('redirect_uri')}#code=one-time&state=${searchParams.get('state')}`
    // This header cuts the link between the window and the one that opened it. The app can
    // therefore not reach into the window to read the address, and the code has to get back to it
    // in another way.
    const headers = { 'Cross-Origin-Opener-Policy': 'same-origin' }
    const body = `<a href="${back}">Yes</a>`
    return route.fulfill({ contentType: 'text/html', headers, body })
  })
  const answer = (pattern: RegExp, json: object) =>
    page.route(pattern, (route) => route.fulfill({ headers: open, json }))
  await answer(/oauth2\/v2\.0\/token/, { access_token: 'one-token', expires_in: 3600 })
  await answer(/root\/children/, {
    value: [{ id: 'o1', name: 'drive-cv.pdf', size: 4, '@microsoft.graph.downloadUrl': content }],
  })
  await page.route(content, (route) => route.fulfill({ headers: open, body: 'text' }))
  await signIn(page, 'candidate', { tenantId: 101 })
  await page.goto('/#/profile/cv-cover-letter')
  await page.getByRole('button', { name: 'Replace your CV' }).click()
  const popup = page.waitForEvent('popup')
  await page.getByRole('button', { name: 'One Drive' }).click()
  const window = await popup
  // The window closes soon after the link is followed, so the wait for it has to exist before the
  // click.
  const closed = window.waitForEvent('close')
  await window.getByRole('link', { name: 'Yes' }).click()
  await closed
  await page.getByRole('button', { name: 'drive-cv.pdf' }).click()
  await expect(page.getByText('drive-cv.pdf')).toBeVisible()
  expect(backend.callsTo(/^POST .*document/)).toHaveLength(1)
})

test('a window of OneDrive’s sign-in that the browser keeps open says that it has served', async ({ page }) => {
  await page.goto('/one-drive.html#state=1')
  await expect(page.getByText('You can close this window now.')).toBeVisible()
})

test('without a camera the user can go on another way', async ({ page }) => {
  await signIn(page, 'candidate')
  await page.goto('/#/profile/upload-document/coverLetter')
  await page.getByRole('button', { name: 'Take a photo' }).click()
  await expect(page.getByRole('alert')).toContainText('choose another way')
  await page.getByRole('button', { name: 'Close' }).click()
  await expect(page.getByRole('button', { name: 'Choose a file' })).toBeVisible()
})
