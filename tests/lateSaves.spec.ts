/*
 * Checks what the app shows and sends while a save or deletion is still under way, or after it has
 * failed. Tables of records drive loops that each register one test per entry. Most tests open a
 * page, hold the matching request, act in the form, move about the app, and then let the request
 * go and compare the page with the calls the backend has received. The hold has to be in place
 * before the button is pressed, and what is expected of the waiting state has to be checked before
 * the release.
 */
import { expect, type Page } from '@playwright/test'
import { addDocument } from '../backend/endpoints/documents.ts'
import { test } from './helpers/backend.ts'
import { addFile, answer, breakDown, holdSaves, loseAnswers, openAs, press, route } from './helpers/steps.ts'

type Entry = [label: string, text: string]

/** A record that is opened from its list, changed in its form and saved there. */
interface Row {
  record: string
  /**
   * Left out for a candidate, which the loop over the rows fills in.
   */
  owner?: string
  list: string
  /** In the list, before and after the first save. */
  row: RegExp
  saveButton: string
  /**
   * Matches the address of one stored record, with its id at the end, except for the profile,
   * whose address has none.
   */
  request: RegExp
  /** What the two saves change. The second can go out as it is. */
  first: Entry
  /**
   * Without it the second save goes out from the reopened form untouched, so the amount of 2 in it
   * can only come from what that form was showing.
   */
  second?: Entry
  /** What the second save sends, among the rest. */
  sent: Record<string, unknown>
}

const rows: Row[] = [
  {
    record: 'skill',
    list: '/profile/skills',
    row: /Forklift/,
    saveButton: 'Update',
    request: /skills\/\d+$/,
    first: ['Years', '7'],
    second: ['Months', '3'],
    sent: { years: 7, months: 3 },
  },
  {
    record: 'work experience',
    list: '/profile/work-experience',
    row: /Marlow/,
    saveButton: 'Update',
    request: /workExperience\/[^/]+$/,
    first: ['Job title', 'Foreman'],
    second: ['Company', 'Norwood'],
    sent: { jobTitle: 'Foreman', company: 'Norwood' },
  },
  {
    record: 'job alert',
    list: '/job-alerts',
    row: /Toronto/,
    saveButton: 'Save job alert',
    request: /job-alert\/[^/]+$/,
    first: ['Name of the alert', 'Desks in Toronto'],
    second: ['How often', 'Every day'],
    sent: { name: 'Desks in Toronto', frequencyId: 'daily' },
  },
  {
    record: 'document',
    owner: 'associate',
    list: '/documents',
    row: /Identity document/,
    saveButton: 'Save',
    request: /document\/[^/]+$/,
    first: ['Number', 'K 777'],
    second: ['Title', 'My passport'],
    sent: { number: 'K 777', name: 'My passport' },
  },
  {
    record: 'request for an absence',
    owner: 'associate',
    list: '/event-requests',
    row: /Medical appointment/,
    saveButton: 'Update',
    request: /request\/[^/]+$/,
    first: ['Amount', '2'],
    sent: { amount: '2' },
  },
  {
    record: 'profile',
    list: '/profile',
    row: /Personal details/,
    saveButton: 'Done',
    request: /userProfile$/,
    first: ['First name', 'Ada'],
    second: ['Street', '4 Elm Street'],
    sent: { firstName: 'Ada', street: '4 Elm Street' },
  },
]

/** Types a text, or chooses it where the field offers a list. */
const enter = async (page: Page, [label, text]: Entry) => {
  const field = page.getByLabel(label)
  // A combobox is opened and clicked instead of filled. The option is found by part of its name,
  // so the text must fit just one of the options on offer.
  if ((await field.getAttribute('role')) !== 'combobox') return field.fill(text)
  await field.click()
  await page.getByRole('option', { name: text }).click()
}

/** The members of a record, sent as JSON or as a form. */
const membersOf = (body: string | null) =>
  body?.startsWith('{')
    ? (JSON.parse(body) as object)
    : Object.fromEntries([...(body ?? '').matchAll(/; name="(\w+)"\r\n\r\n(.*)\r/g)].map(([, ...member]) => member))

for (const { record, owner = 'candidate', list, row, saveButton, request, first, second, sent } of rows)
  test(`a ${record} that is still being saved opens as it will be, and the next save keeps that`, async ({
    page,
    backend,
  }) => {
    // Counts changes that have reached the backend. It is a function because each poll needs a
    // fresh look at the calls.
    const saves = () => backend.callsTo(/^(PATCH|PUT) /)
    const open = () =>
      page
        .getByRole('button', { name: row })
        .or(page.getByRole('link', { name: row }))
        .first()
        .click()
    await openAs(page, owner, list)
    const release = await holdSaves(page, request)
    await open()
    await enter(page, first)
    await press(page, saveButton)
    await page.goBack()
    await open()
    // The first save is still held here, so the backend has not stored the new value yet. The form
    // has to take it from the save under way.
    await expect(page.getByLabel(first[0])).toHaveValue(first[1])
    if (second) await enter(page, second)
    release()
    // The second save waits until the first has arrived. Otherwise their order would be open, and
    // the entry at index 1 below might not be the second one.
    await expect.poll(() => saves().length).toBe(1)
    await press(page, saveButton)
    await expect.poll(() => saves().length).toBe(2)
    // For a skill, the years of 7 were typed before the first save and the months of 3 after it.
    // Both must be in the second body, which shows that the reopened form did not fall back to the
    // old years. Other members may be there too.
    expect(membersOf(saves()[1]!.body)).toMatchObject(sent)
  })

/** A record that is made on one page, and listed on another. */
interface NewRecord {
  record: string
  owner: string
  form: string
  fill: (page: Page) => Promise<unknown>
  sendButton: string
  /**
   * Its source is also placed behind "^POST .*" to count the calls, so it must not begin with an
   * anchor of its own.
   */
  request: RegExp
  list: string
  /**
   * Must not occur in the list beforehand, because one test expects to find it nowhere until the
   * save is released.
   */
  shown: string
  /** Of the form, when it stays on the way back: it begins anew. */
  field?: string
}

const newRecords: NewRecord[] = [
  {
    record: 'work experience',
    owner: 'candidate',
    form: '/profile/add-work-experience',
    fill: async (page) => {
      await enter(page, ['Company', 'Quay Foods'])
      await enter(page, ['Job title', 'Packer'])
    },
    sendButton: 'Add',
    request: /workExperience$/,
    list: '/profile/work-experience',
    shown: 'Quay Foods',
  },
  {
    record: 'comment',
    owner: 'associate',
    form: '/contact-us/case-comment/00004711',
    fill: (page) => page.getByRole('textbox').fill('It has come.'),
    sendButton: 'Send comment',
    request: /comments$/,
    list: '/contact-us/case-details/00004711',
    shown: 'It has come.',
  },
  {
    record: 'case',
    owner: 'associate',
    form: '/contact-us/add-case',
    fill: async (page) => {
      await enter(page, ['Subject', 'Where are my gloves?'])
      await enter(page, ['Kind of request', 'Question'])
      await enter(page, ['Topic', 'Something else'])
      await enter(page, ['What it is about', 'I left them at the site.\nCan I have new ones?'])
      // The file's name is looked for again after the save, to see that the emptied form has
      // dropped the attachment as well.
      await addFile(page, 'Add a file', 'letter.pdf')
    },
    sendButton: 'Save',
    request: /cases$/,
    list: '/contact-us',
    shown: 'Where are my gloves?',
    field: 'Subject',
  },
  {
    record: 'absence',
    owner: 'associate',
    form: '/event-requests/add',
    fill: async (page) => {
      await enter(page, ['Kind of absence', 'Unpaid leave'])
      await enter(page, ['Amount', '1'])
      await addFile(page, 'Add a document', 'letter.pdf')
    },
    sendButton: 'Send request',
    request: /request$/,
    list: '/event-requests',
    shown: 'Unpaid leave',
    field: 'Amount',
  },
  {
    record: 'skill',
    owner: 'candidate',
    form: '/profile/skills/find-skill',
    fill: async (page) => {
      // The search text is only the start of the name; pressing the result is what picks the
      // skill.
      await page.getByPlaceholder('Search').fill('wel')
      await press(page, 'Welding')
      await enter(page, ['Months', '5'])
    },
    sendButton: 'Add',
    request: /skills$/,
    list: '/profile/skills',
    shown: 'Welding',
    field: 'Months',
  },
  {
    record: 'job alert',
    owner: 'candidate',
    form: '/job-alerts/add',
    fill: async (page) => {
      await enter(page, ['Name of the alert', 'Nursing'])
      await enter(page, ['How often', 'Every day'])
      await enter(page, ['How to reach you', 'By email'])
    },
    sendButton: 'Create job alert',
    request: /job-alert$/,
    list: '/job-alerts',
    shown: 'Nursing',
    field: 'Name of the alert',
  },
  {
    record: 'document',
    owner: 'associate',
    form: '/documents/add-new-document',
    fill: async (page) => {
      await enter(page, ['Kind of document', 'Driving licence'])
      await enter(page, ['Title', 'Truck licence'])
      await addFile(page, 'Add a file', 'letter.pdf')
    },
    sendButton: 'Save',
    request: /document/,
    list: '/documents',
    shown: 'Truck licence',
    field: 'Title',
  },
]

// Entries without a field are left out, as these tests need one to compare before and after the
// return. That is also why the field can be asserted as present below.
for (const { record, owner, form, fill, sendButton, request, list, shown, field } of newRecords.filter(
  ({ field }) => field,
))
  test(`whoever returns to the form of a new ${record} that is still being sent goes on as if they had stayed`, async ({
    page,
    backend,
  }) => {
    // Empties the array in place, so that the backend, which holds the same array, starts without
    // any absences that could be taken for the new one.
    backend.facts.eventRequests.length = 0
    await openAs(page, owner, form)
    const release = await holdSaves(page, request)
    await fill(page)
    // Read before sending, so that the value after the return is compared with what the field
    // really held, whatever form it gave to the typed text.
    const typed = await page.getByLabel(field!).inputValue()
    await press(page, sendButton)
    // Only the part after the # changes, so the document is not reloaded and the app keeps its
    // memory of the request that is being held.
    await page.goto(`/#${list}`)
    await expect(page.getByRole('banner')).toBeVisible()
    await page.goBack()
    await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible()
    await expect(page.getByLabel(field!)).toHaveValue(typed)
    // An inert ancestor takes the field out of reach of clicks and keys, so nothing can be changed
    // or sent a second time while the first request is open.
    expect(await page.getByLabel(field!).evaluate((input) => Boolean(input.closest('[inert]')))).toBe(true)
    release()
    await expect.poll(() => route(page)).toBe(list)
    await expect(page.getByText(shown).first()).toBeVisible()
    // For a skill the pattern becomes "^POST .*skills$". One match means that coming back to the
    // form did not send the record again.
    expect(backend.callsTo(new RegExp(`^POST .*${request.source}`))).toHaveLength(1)
  })

for (const { record, owner, form, fill, sendButton, request, list, shown, field } of newRecords)
  test(`a new ${record} joins its list when it is saved, also when the list is open by then, and is sent once`, async ({
    page,
    backend,
  }) => {
    backend.facts.eventRequests.length = 0
    await openAs(page, owner, form)
    const release = await holdSaves(page, request)
    await fill(page)
    await press(page, sendButton)
    await page.goto(`/#${list}`)
    await expect(page.getByRole('banner')).toBeVisible()
    // The list is already open and still lacks the record. What appears after the release
    // therefore has to come in without another visit to the list.
    await expect(page.getByText(shown)).toHaveCount(0)
    release()
    await expect(page.getByText(shown).first()).toBeVisible()
    // The other forms do not stay on the way back, so there is nothing to find empty.
    if (!field) return
    await page.goBack()
    await expect(page.getByLabel(field)).toHaveValue('')
    await expect(page.getByText('letter.pdf')).toHaveCount(0)
  })

for (const { record, owner, form, fill, sendButton, request, list, shown } of newRecords)
  test(`a new ${record} whose answer is lost counts as sent, and is there once`, async ({ page, backend }) => {
    backend.facts.eventRequests.length = 0
    await openAs(page, owner, form)
    await loseAnswers(page, backend.facts, request)
    await fill(page)
    await press(page, sendButton)
    // Leaving the form is the sign that the app has taken the record as sent. Moving on sooner
    // would hide whether it left by itself.
    await expect.poll(() => route(page)).not.toBe(form)
    await page.goto(`/#${list}`)
    await expect(page.getByText(shown).first()).toBeVisible()
    await expect(page.getByText('Network error')).toHaveCount(0)
  })

test('a new document that is lost on the way does not pass for one of its title from another device', async ({
  page,
  backend,
}) => {
  const { owner, form, fill, sendButton, request } = newRecords.find(({ record }) => record === 'document')!
  await openAs(page, owner, form)
  await fill(page)
  // Added after the form was filled and before it is sent, so a look at the stored documents finds
  // the same kind and title although this form's own request never arrived.
  addDocument(backend.facts, { tenantId: 100, userId: 'u2' }, 'drivingLicence', 'Truck licence', [])
  // Only the POST is cut off. Reads whose address matches the same pattern go on, so the app can
  // still see the document from the other device.
  await page.route(request, (call) => (call.request().method() === 'POST' ? call.abort() : call.fallback()))
  await press(page, sendButton)
  await expect(page.getByText("That didn't work").or(page.getByRole('alert')).first()).toBeVisible()
  // The failure must keep the user on the form with the title in place, ready for another attempt.
  await expect.poll(() => route(page)).toBe(form)
  await expect(page.getByLabel('Title')).toHaveValue('Truck licence')
})

for (const { record, owner = 'candidate', list, row, request, word } of [
  {
    record: 'education',
    list: '/profile/education',
    row: /Forklift operation/,
    request: /education\/e2$/,
    word: 'Yes',
  },
  {
    record: 'document',
    owner: 'associate',
    list: '/documents',
    row: /Passport/,
    request: /document\/d7$/,
    word: 'Delete',
  },
  { record: 'job alert', list: '/job-alerts', row: /Toronto/, request: /job-alert\/[^/]+$/ },
])
  test(`a deleted ${record} leaves its list, and nobody on its page`, async ({ page }) => {
    // Playwright dismisses native dialogs when nobody listens, which would call the deletion off.
    // Entries without a word have no button to press in the page and depend on this.
    page.on('dialog', (dialog) => dialog.accept())
    await openAs(page, owner, list)
    const release = await holdSaves(page, request)
    const stored = page.getByRole('button', { name: row }).or(page.getByRole('link', { name: row }))
    // Fits "Delete" and "Delete document" but not "Delete file". Locators are looked up anew at
    // each use, so both of these serve before and after the change of page.
    const deletion = page.getByRole('button', { name: /^Delete(?! file)/ })
    await stored.click()
    await deletion.click()
    if (word) await page.getByRole('dialog').getByRole('button', { name: word, exact: true }).click()
    await page.goto(`/#${list}`)
    // The deletion is still held, so the record can be opened once more. After the release the app
    // has to lead away from this page by itself.
    await stored.click()
    await expect(deletion).toBeVisible()
    release()
    await expect.poll(() => route(page)).toBe(list)
    await expect(stored).toHaveCount(0)
  })

for (const { record, list, remove, request, shown } of [
  {
    record: 'application',
    list: '/job',
    remove: async (page: Page) => {
      await page.getByRole('button', { name: 'Administrative assistant' }).click()
      await press(page, 'Cancel this application')
      await answer(page, 'Yes')
      await press(page, 'Cancel the application')
    },
    request: /application\/a1$/,
    shown: 'Administrative assistant',
  },
  {
    record: 'message',
    list: '/notifications',
    remove: (page: Page) => page.getByRole('button', { name: /^Close Three new jobs/ }).click(),
    request: /notifications\/n2$/,
    shown: 'Three new jobs near Toronto',
  },
])
  test(`a deleted ${record} can be deleted again before the answer has come, and that is no failure`, async ({
    page,
    backend,
  }) => {
    await openAs(page, 'candidate', list)
    const release = await holdSaves(page, request)
    await remove(page)
    // The visit to another page, awaited through its link, makes sure that the list is left and
    // opened afresh before the second deletion.
    await page.goto('/#/profile')
    await expect(page.getByRole('link', { name: /Personal details/ })).toBeVisible()
    await page.goto(`/#${list}`)
    await remove(page)
    release()
    await expect(page.getByText(shown)).toHaveCount(0)
    await expect.poll(() => route(page)).toBe(list)
    // Two deletions were asked for on the page, yet only one may reach the backend: the second has
    // to join the first.
    expect(backend.callsTo(/^DELETE/)).toHaveLength(1)
    await expect(page.getByRole('alert')).toHaveCount(0)
  })

for (const { record, form, choose, button, request, field } of [
  {
    record: 'check-in',
    form: '/job/check-in/s1',
    choose: (page: Page) => press(page, 'Check in'),
    button: 'Save and return',
    request: /timesheet-details/,
    field: (page: Page) => page.getByRole('group', { name: 'Check out' }),
  },
  {
    record: 'case',
    form: '/contact-us/case-details/00004711',
    choose: (page: Page) => enter(page, ['Has this been settled?', 'Yes, this is settled']),
    button: 'Done',
    request: /cases\/00004711$/,
    field: (page: Page) => page.getByRole('combobox'),
  },
])
  test(`the form of a ${record} stays as it is while it is saved`, async ({ page }) => {
    await openAs(page, 'associate', form)
    const release = await holdSaves(page, request)
    await choose(page)
    // Taken after the choice and before the save, so the comparison covers the form just as it was
    // sent.
    const [place, shown] = [route(page), await field(page).innerText()]
    // The wait starts before the press and is awaited after it; started later, it could miss a
    // request that goes out at once.
    const sent = page.waitForRequest((one) => one.method() === 'PATCH')
    await press(page, button)
    await sent
    // Compared once, without retries, because the form must be unchanged at this very moment,
    // while the answer is held back.
    expect(await field(page).innerText()).toBe(shown)
    release()
    await expect.poll(() => route(page)).not.toBe(place)
  })

for (const { form, choose, button, sent } of [
  {
    form: '/account-settings/sms-preferences',
    choose: (page: Page) => page.getByRole('checkbox').click(),
    button: 'Save changes',
    sent: { smsPreferences: true },
  },
  {
    form: '/account-settings/marketing-communication',
    choose: (page: Page) => page.getByRole('checkbox').last().click(),
    button: 'Save changes',
    sent: { notifications: true },
  },
  {
    form: '/account-settings/data-history',
    choose: (page: Page) => page.getByLabel('Send me my data').click(),
    button: 'Send request',
    sent: { portability: true },
  },
  {
    form: '/profile/personal-details',
    choose: (page: Page) => enter(page, ['First name', 'Ada']),
    button: 'Done',
    sent: { firstName: 'Ada' },
  },
])
  test(`a save on ${form} leaves alone what was changed elsewhere since the start of the app`, async ({
    page,
    backend,
  }) => {
    // This is the backend's own object, not a copy. The change made below acts as one from another
    // device, and the save is seen in it as well.
    const { profile } = backend.facts.accounts[0]!
    await openAs(page, 'candidate', form)
    await choose(page)
    // None of the four entries sends these two members. A save that wrote back the whole profile
    // as read at the start would undo them.
    const elsewhere = { street: '7 Harbour Road', dataAccess: true }
    Object.assign(profile, elsewhere)
    await press(page, button)
    await expect.poll(() => profile).toMatchObject(sent)
    expect(profile).toMatchObject(elsewhere)
  })

test('a consent waits for a newer profile, and stays as chosen while that cannot be read', async ({
  page,
  backend,
}) => {
  await openAs(page, 'candidate', '/account-settings/sms-preferences')
  await page.getByRole('checkbox').click()
  // The pattern asks for a query after the name, so it breaks reading the profile. It is set after
  // the page has opened, so the first read still succeeds.
  const mend = await breakDown(page, /userProfile\?/)
  await press(page, 'Save changes')
  await expect(page.getByText("That didn't work")).toBeVisible()
  // Without a newer profile nothing may be written, since the save would rest on outdated values.
  expect(backend.callsTo(/^PUT /)).toEqual([])
  await mend()
  // The checkbox is not touched again, so the consent stored below proves that the choice outlived
  // the failure.
  await press(page, 'Save changes')
  await expect(page.getByText('Your settings have been saved')).toBeVisible()
  expect(backend.facts.accounts[0]!.profile).toMatchObject({ smsPreferences: true, firstName: 'Casey' })
})
