/*
 * Fills in the forms of the profile as a user would and compares what the backend is sent with
 * what the page shows afterwards. Most tests sign in, open a form, leave it for a picker or
 * another page, and check what is still there on return. `breakDown`, `holdSaves` and `holdBack`
 * make matching calls fail or wait, and give back a function that ends this, so they must be
 * called before the step that sends the call. `backend.facts` is shared, live data: tests change
 * it to prepare a case or to act as another device, and read saved values from it.
 */
import { expect, type Page } from '@playwright/test'
import { sampleFile } from '../backend/sampleFile.ts'
import { signIn, test } from './helpers/backend.ts'
import { breakDown, chooseFile, follow, goBack, holdBack, holdSaves, openAs, press, route } from './helpers/steps.ts'

/**
 * A missing call or an empty body gives an empty object instead of an error, so a check can be
 * polled before the call has been made.
 */
const bodyOf = (call?: { body: string | null }) => JSON.parse(call?.body ?? '{}') as Record<string, unknown>

test('personal details outlive the ways to the pickers, and a refused save', async ({ page, backend }) => {
  await openAs(page, 'associate', '/profile/personal-details')
  await page.getByLabel('Street and number').fill('8 Rue Saint-Paul')
  await page.getByLabel('Country').click()
  await page.getByPlaceholder('Search').fill('pol')
  await page.getByRole('button', { name: 'Poland' }).click()
  // The calling code follows the chosen country although its own field was not touched.
  await expect(page.getByLabel('Code', { exact: true })).toHaveValue('PL +48')

  await page.getByLabel('Industries').click()
  await page.getByPlaceholder(/industry/i).fill('log')
  await page.getByRole('button', { name: /Logistics/ }).click()
  await page.getByRole('button', { name: 'Done' }).click()
  await expect(page.getByText('Logistics and warehousing')).toBeVisible()
  // The street was typed before two pickers were opened, and each of them takes the place of the
  // form.
  await expect(page.getByLabel('Street and number')).toHaveValue('8 Rue Saint-Paul')

  const mend = await breakDown(page, /userProfile$/)
  const save = page.getByRole('button', { name: 'Done' })
  await save.click()
  await expect(page.getByRole('alert').first()).toBeVisible()
  await expect(page.getByLabel('Country')).toHaveValue('Poland')
  await mend()
  await save.click()
  await expect(page.getByRole('heading', { name: 'Your profile is up to date' })).toBeVisible()
  // Save is pressed twice, but one call is expected: the attempt during the breakdown doesn't
  // reach the backend's list. A second entry would mean that the form was sent twice.
  const [saved, again] = backend.callsTo(/^PUT .*userProfile$/)
  expect(again).toBeUndefined()
  expect(bodyOf(saved)).toMatchObject({
    street: '8 Rue Saint-Paul',
    countryId: 'c3',
    callingCodeCountryId: 'c3',
    phone: '5145550177',
    industries: ['i10'],
  })
  // With everything saved there is nothing left to send, so the button closes.
  await expect(save).toBeDisabled()
  await goBack(page)
  await expect.poll(() => route(page)).toBe('/profile')
})

/** Chooses a country in the personal details. */
const pickCountry = async (page: Page, name: string) => {
  await page.getByLabel('Country').click()
  // Keyboards add a blank behind what they suggest.
  await page.getByPlaceholder('Search').fill(`${name} `)
  await press(page, name)
  // Waits until the form is back with the new value, so that the caller's next step doesn't still
  // meet the picker.
  await expect(page.getByLabel('Country')).toHaveValue(name)
}

/**
 * Adds to the industries chosen before and doesn't replace them. The associate starts with none:
 * one round gives `['i10']` in the test above, two rounds give two entries in the test below.
 */
const pickIndustry = async (page: Page, name: string) => {
  await page.getByLabel('Industries').click()
  await page.getByPlaceholder(/industry/i).fill(name)
  await page.getByRole('button', { name }).click()
  await press(page, 'Done')
  await expect(page.getByText(name)).toBeVisible()
}

test('of several choices and corrections in the personal details the last one counts, today and on the next visit', async ({
  page,
  backend,
}) => {
  const details = '/profile/personal-details'
  // The profile is opened first so that it lies behind the details in the history, and going back
  // from them leads there.
  await openAs(page, 'associate', '/profile')
  await page.goto(`/#${details}`)
  const street = page.getByLabel('Street and number')
  const before = await street.inputValue()
  await street.fill('8 Rue Saint-Pual')
  await pickCountry(page, 'Poland')
  // The street is corrected between two visits to the picker. If the second return restored what
  // was kept at the first, `Saint-Pual` would come back.
  await street.fill('8 Rue Saint-Paul')
  await pickCountry(page, 'Germany')
  await pickIndustry(page, 'Logistics and warehousing')
  await pickIndustry(page, 'Health care')
  await press(page, 'Done')
  await expect(page.getByRole('heading', { name: 'Your profile is up to date' })).toBeVisible()
  const saved = bodyOf(backend.callsTo(/^PUT .*userProfile$/)[0])
  expect(saved).toMatchObject({ street: '8 Rue Saint-Paul' })
  expect(saved.industries).toHaveLength(2)

  await goBack(page)
  await page.getByRole('link', { name: /Personal details/ }).click()
  await expect(page.getByLabel('Country')).toHaveValue('Germany')
  await expect(street).toHaveValue('8 Rue Saint-Paul')
  // Given up, after a look at the countries.
  await street.fill(before)
  await page.getByLabel('Country').click()
  await expect(page.getByPlaceholder('Search')).toBeVisible()
  await page.goBack()
  await expect(street).toHaveValue(before)
  await goBack(page)
  await page.getByRole('link', { name: /Personal details/ }).click()
  // The form was left without saving, so its draft is dropped: the page shows the saved street
  // again, not the older one typed last, and has nothing to save.
  await expect(street).toHaveValue('8 Rue Saint-Paul')
  await expect(page.getByRole('button', { name: 'Done' })).toBeDisabled()
})

test('what was typed while personal details are saved stays to be saved, and no field overwrites what another device has changed', async ({
  page,
  backend,
}) => {
  // The first account is the candidate's. The object is used by reference, so assigning to it acts
  // as another device, and reading it later shows what was saved.
  const { profile } = backend.facts.accounts[0]!
  await openAs(page, 'candidate', '/profile/personal-details')
  const done = page.getByRole('button', { name: 'Done' })
  const isSaved = page.getByRole('heading', { name: 'Your profile is up to date' })
  const release = await holdSaves(page, /userProfile$/)
  await page.getByLabel('First name').fill('Ada')
  // Changed after the form was loaded. If the save sent the street that the form still shows, this
  // value would be lost.
  profile.street = '7 Harbour Road'
  await done.click()
  // Typed while the first save is held, so it isn't part of that save and must stay in the form as
  // unsaved.
  await page.getByLabel('Last name').fill('Lake')
  await page.getByLabel('Country').click()
  await expect(page.getByPlaceholder('Search')).toBeVisible()
  await page.goBack()
  // The page is there with its header, closed until the save has ended.
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible()
  await expect(page.getByRole('heading', { name: 'Personal details' })).toBeVisible()
  release()
  await expect(isSaved).toBeVisible()
  // The first confirmation has to go before the second save. Otherwise the check after that save
  // could be met by the old message.
  await expect(isSaved).toBeHidden()
  await expect(page.getByLabel('Street')).toHaveValue('7 Harbour Road')
  await expect(page.getByLabel('Last name')).toHaveValue('Lake')
  profile.street = '9 Quay Street'
  await done.click()
  await expect(isSaved).toBeVisible()
  // Three sources meet here: the first name from the first save, the last name from the second,
  // and the street from the other device, which neither save may overwrite.
  expect(profile).toMatchObject({ firstName: 'Ada', lastName: 'Lake', street: '9 Quay Street' })
})

test.describe('in another zone', () => {
  // In May this zone is 12 hours ahead of UTC. Midnight on May 18 is noon on May 17 in UTC, so a
  // date turned into UTC on its way would arrive as the day before.
  test.use({ timezoneId: 'Pacific/Auckland' })

  test('a date of birth stays the day that it is', async ({ page, backend }) => {
    await signIn(page, 'candidate')
    await page.goto('/#/profile/personal-details')
    const day = page.getByRole('group', { name: 'Date of birth' })
    await expect(day).toContainText('May 17, 1994')
    // Raises the day from 17 to 18, which gives the form something to save.
    await day.getByRole('spinbutton', { name: 'Day' }).press('ArrowUp')
    await page.getByRole('button', { name: 'Done' }).click()
    await expect.poll(() => bodyOf(backend.callsTo(/^PUT .*userProfile$/)[0]).dateOfBirth).toMatch(/^1994-05-18/)
  })
})

test('a photo is chosen, cropped and found on the profile, also after a failure', async ({ page, backend }) => {
  await signIn(page, 'candidate')
  await page.goto('/#/profile')
  await page.getByRole('link', { name: 'Casey Moreau' }).first().click()
  await chooseFile(page, 'a.png', { mimeType: 'image/png' })
  await expect(page.getByRole('alert')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Save' })).toBeDisabled()
  // The first file was refused with an alert. This one has the bytes of a real picture, so it can
  // be turned and saved.
  const buffer = Buffer.from(await sampleFile('portrait.jpg'))
  await chooseFile(page, 'b.jpg', { mimeType: 'image/jpeg', buffer })
  await page.getByRole('button', { name: 'Turn' }).click()

  const mend = await breakDown(page, /photo$/)
  await page.getByRole('button', { name: 'Save' }).click()
  await expect(page.getByRole('heading', { name: "That didn't work" })).toBeVisible()
  await mend()
  await page.getByRole('button', { name: 'Save' }).click()
  await expect(page.getByRole('banner').getByText('Profile', { exact: true })).toBeVisible()
  await expect(page.locator('.MuiAvatar-img')).toBeVisible()
  // Save was pressed twice, and the failed attempt doesn't count.
  expect(backend.callsTo(/^PATCH .*photo$/)).toHaveLength(1)
})

test('an education is completed, and its mark goes', async ({ page }) => {
  await signIn(page, 'candidate')
  await page.goto('/#/profile')
  await page.getByRole('link', { name: /Education.*missing/ }).click()
  await page.getByRole('link', { name: /First aid/ }).click()
  const update = page.getByRole('button', { name: 'Update' })
  await expect(update).toBeDisabled()
  const end = page.getByRole('group', { name: 'End date' })
  await end.getByRole('spinbutton', { name: 'Month' }).click()
  // The field moves on by itself from part to part: `10` is the month, `01` the day and `2023` the
  // year.
  await page.keyboard.type('10012023')
  await expect(update).toBeDisabled()
  // One day makes the difference: with October 1 the button stays closed, with October 2 the
  // record can be saved.
  await end.getByRole('spinbutton', { name: 'Day' }).press('ArrowUp')
  await update.click()
  await page.getByRole('button', { name: 'Done' }).click()
  await expect(page.getByRole('link', { name: /^Education.*First aid/ })).toBeVisible()
})

test('an agency is asked for only where there was one, and a refused record stays as typed', async ({
  page,
  backend,
}) => {
  await signIn(page, 'candidate', { tenantId: 101 })
  await page.goto('/#/profile/work-experience')
  await page.getByRole('link', { name: 'Add work experience' }).click()
  const add = page.getByRole('button', { name: 'Add', exact: true })
  const other = page.getByLabel('Name of the other agency')
  await page.getByLabel('Company').fill('Quay Foods')
  await page.getByLabel('Job title').fill('Packer')
  await expect(add).toBeEnabled()
  // Switching the agency on makes a choice necessary. Choosing another agency then makes its name
  // necessary too, so the button opens only after both.
  await page.getByRole('switch').click()
  await expect(add).toBeDisabled()
  await page.getByRole('combobox', { name: 'Agency' }).click()
  await page.getByRole('option', { name: 'Another agency' }).click()
  await expect(add).toBeDisabled()
  await other.fill('Harbour Staffing')

  const mend = await breakDown(page, /workExperience$/)
  await add.click()
  await expect(page.getByRole('heading', { name: "That didn't work" })).toBeVisible()
  await expect(other).toHaveValue('Harbour Staffing')
  await mend()
  await add.click()
  // The tenant wants three at most.
  await expect(page.getByRole('link', { name: /Quay Foods/ })).toBeVisible()
  // A link can't be disabled as a button can, so its state is read from the attribute.
  await expect(page.getByRole('link', { name: 'Add work experience' })).toHaveAttribute('aria-disabled', 'true')
  // The choice of another agency is sent as the fixed word `Other`, and what was typed goes into a
  // field of its own.
  expect(bodyOf(backend.callsTo(/^POST .*workExperience/)[0])).toMatchObject({
    staffingAgency: true,
    staffingAgencyName: 'Other',
    otherStaffingAgencyName: 'Harbour Staffing',
  })

  await page.getByRole('link', { name: /Quay Foods/ }).click()
  await page.getByRole('button', { name: 'Delete' }).click()
  await page.getByRole('button', { name: 'Yes' }).click()
  // The older record is still listed, so just the chosen one was deleted.
  await expect(page.getByRole('link', { name: /Northgate/ })).toBeVisible()
  await expect(page.getByText('Quay Foods')).toBeHidden()
})

test('the name of another agency stays open to whoever returns', async ({ page }) => {
  await openAs(page, 'candidate', '/profile/add-work-experience', { tenantId: 101 })
  const other = page.getByLabel('Name of the other agency')
  await page.getByRole('switch').click()
  await page.getByRole('combobox', { name: 'Agency' }).click()
  await page.getByRole('option', { name: 'Another agency' }).click()
  await other.fill('Harbour')
  await follow(page, '/notifications')
  // Makes sure that the form has really been left before going back to it.
  await expect(other).toBeHidden()
  await page.goBack()
  await expect(other).toHaveValue('Harbour')
  // The name can be typed only while another agency is chosen, so an open field shows that this
  // choice came back as well as the text.
  await expect(other).toBeEnabled()
})

test('a skill is found in the catalogue, added, changed and deleted', async ({ page, backend }) => {
  // Playwright dismisses a browser dialog that has no listener, which would answer no. The
  // listener must be there before the first dialog opens.
  page.on('dialog', (dialog) => void dialog.accept())
  await signIn(page, 'associate')
  // Without a chosen skill there is nothing to change.
  await page.goto('/#/profile/skills/edit')
  await expect(page).toHaveURL(/skills$/)
  await page.getByRole('button', { name: 'Add a skill' }).click()
  const search = page.getByPlaceholder('Search')
  // Capital letters find `Packing` too, so the search ignores case.
  await search.fill('PAC')
  await expect(page.getByRole('button', { name: 'Packing' })).toBeVisible()
  await search.fill('wel')
  await page.getByRole('button', { name: 'Production' }).click()
  await page.getByRole('button', { name: 'Welding' }).click()

  await page.getByLabel('Months').fill('12')
  const add = page.getByRole('button', { name: 'Add', exact: true })
  await expect(add).toBeDisabled()
  await page.getByLabel('Months').fill('11')
  await page.getByRole('combobox', { name: 'Level' }).click()
  await page.getByRole('option', { name: 'Expert' }).click()
  const mend = await breakDown(page, /skills$/)
  await add.click()
  await expect(page.getByRole('heading', { name: "That didn't work" })).toBeVisible()
  await expect(page.getByLabel('Months')).toHaveValue('11')
  await mend()
  await add.click()
  await page.getByRole('button', { name: /Welding/ }).click()
  // `toEqual` refuses further fields, so the names seen in the form are not sent along, just the
  // ids, and the months as a number.
  expect(bodyOf(backend.callsTo(/^POST .*skills/)[0])).toEqual({ skillId: '303', skillLevelId: '3', months: 11 })

  await page.getByLabel('Months').fill('0')
  await page.getByRole('button', { name: 'Update' }).click()
  await page.getByRole('button', { name: /Welding/ }).click()
  // Zero months are left out of the call instead of being sent as `0`.
  expect(bodyOf(backend.callsTo(/^PATCH .*skills/)[0])).toEqual({ skillId: '303', skillLevelId: '3' })
  await page.getByRole('button', { name: 'Delete' }).click()
  await expect(page.getByText("You haven't added any skills yet.")).toBeVisible()
})

test('level and months of a new skill outlive a look at the catalogue, and the choice of another skill', async ({
  page,
}) => {
  await openAs(page, 'associate', '/profile/skills')
  const choose = async (search: string, name: string) => {
    await page.getByPlaceholder('Search').fill(search)
    await press(page, name)
  }
  const close = page.getByRole('banner').getByRole('button', { name: 'Close' })
  const [skill, months] = [page.getByRole('textbox', { name: 'Skill' }), page.getByLabel('Months')]
  const level = page.getByRole('combobox', { name: 'Level' })
  await press(page, 'Add a skill')
  await choose('wel', 'Welding')
  await months.fill('5')
  await level.click()
  await page.getByRole('option', { name: 'Expert' }).click()

  await skill.click()
  // Closing the catalogue without a choice returns to the form with its skill, level and months as
  // they were.
  await close.click()
  await expect(level).toHaveText('Expert')
  await skill.click()
  await choose('pac', 'Packing')
  await expect(skill).toHaveValue('Packing')
  await expect(level).toHaveText('Expert')
  await expect(months).toHaveValue('5')

  // A language has other levels.
  await skill.click()
  await choose('fre', 'French')
  // The level is dropped because it doesn't exist for the new skill, while the months mean the
  // same for both and stay.
  await expect(level).not.toHaveText('Expert')
  await expect(months).toHaveValue('5')
  // One step leads from the form to the list, although the catalogue was opened several times in
  // between.
  await close.click()
  await expect.poll(() => route(page)).toBe('/profile/skills')
})

test('a month of six weeks is shown to its last day', async ({ page }) => {
  // August 2026 begins on a Saturday, so its 31 days touch six weeks whether these start on Sunday
  // or Monday.
  await page.clock.setFixedTime('2026-08-03T10:00:00')
  await openAs(page, 'associate', '/profile/availability')
  // The last match is taken because the calendar may also show the 31st of July. A ratio of 1 asks
  // for the whole cell, not just an edge of it.
  await expect(page.getByRole('gridcell', { name: '31', exact: true }).last()).toBeInViewport({ ratio: 1 })
})

test('days off are chosen, given a reason and found in the calendar', async ({ page, backend }) => {
  await signIn(page, 'associate')
  await page.clock.setFixedTime('2026-05-04T10:00:00')
  backend.facts.unavailability = [{ userId: 'u2', date: '2026-05-06', reason: 'vacation' }]
  await page.goto('/#/profile/availability')
  const day = (name: string | RegExp) => page.getByRole('gridcell', { name, exact: true })
  const save = page.getByRole('button', { name: "I can't work on these days" })
  // Neither what was declared before nor today.
  await day(/I am on holiday/).click({ force: true })
  // `force` clicks without waiting for the cell to be enabled. A plain click on a closed day would
  // wait until the test ran out of time.
  await day('4').first().click({ force: true })
  await expect(save).toBeHidden()
  // The later day is chosen first, and the heading below still runs from 07 to 08, so the order of
  // the taps doesn't matter.
  await day('8').click()
  await day('7').click()
  await save.click()
  await expect(page.getByRole('heading', { name: '07 - 08 May' })).toBeVisible()
  await expect(page.getByText('Repeat every week')).toBeVisible()
  await page.getByRole('radio', { name: 'I am ill' }).check()
  // Repeating is offered for the reason that is chosen at first, but not for an illness.
  await expect(page.getByText('Repeat every week')).toBeHidden()

  const mend = await breakDown(page, /unavailability$/)
  const send = page.getByRole('button', { name: 'Save' })
  await send.click()
  await expect(page.getByRole('alert').first()).toBeVisible()
  await mend()
  await send.click()
  await expect(day(/I am ill/)).toHaveCount(2)
  // The days are sent as text in English form, and the tenant's settings for the reasons travel
  // with them.
  expect(bodyOf(backend.callsTo(/^POST .*unavailability/)[0])).toMatchObject({
    dates: ['May 7, 2026', 'May 8, 2026'],
    reason: 'sick',
    unavailabilityReasons: { hasRepeatEveryWeek: true, defaultValue: 'booked' },
  })
  // Sent days aren't chosen any more.
  await expect(save).toBeHidden()
  // The design is asked for once, not by each day.
  expect(backend.callsTo(/^GET tenant\/100$/)).toHaveLength(1)

  // It takes touches once a second tap on the button can no longer be meant.
  await page.getByRole('grid').hover()
  // The position is measured after the hover has found the calendar ready. The pointer then moves
  // 200 pixels to the left, which turns to the next month.
  const box = (await page.getByRole('grid').boundingBox())!
  await page.mouse.move(box.x + 250, box.y + 100)
  await page.mouse.down()
  await page.mouse.move(box.x + 50, box.y + 100)
  await page.mouse.up()
  await expect(page.getByText('June 2026')).toBeVisible()
})

test('a day off that has been declared can not be declared again before the calendar shows it', async ({
  page,
  backend,
}) => {
  await page.clock.setFixedTime('2026-05-04T10:00:00')
  backend.facts.unavailability = [{ userId: 'u2', date: '2026-05-06', reason: 'vacation' }]
  // Holds back the list of declared days, so the calendar is shown before it knows that the 6th is
  // taken.
  const release = await holdBack(page, /unavailability$/)
  await openAs(page, 'associate', '/profile/availability')
  const save = page.getByRole('button', { name: "I can't work on these days" })
  for (const day of ['6', '8']) await page.getByRole('gridcell', { name: day, exact: true }).first().click()
  await expect(save).toBeDisabled()
  release()
  await save.click()
  // Both the 6th and the 8th were chosen. Once the list has arrived the 6th falls out, and the
  // heading names the 8th alone.
  await expect(page.getByRole('heading', { name: '08 May' })).toBeVisible()
})

test('dates of a French user are sent with English names, and come back as the same days', async ({
  page,
  backend,
}) => {
  await signIn(page, 'associate')
  await page.clock.setFixedTime('2026-12-04T10:00:00')
  backend.facts.accounts.find(({ id }) => id === 'u2')!.profile.preferredLanguage = 'fr-CA'
  backend.facts.documentDetails.d7!.expiration = '2027-02-01'
  backend.facts.unavailability = []
  await page.goto('/#/profile/availability')
  // The calendar of December may begin with the 30th of November, so the last match is the one
  // that is meant.
  await page.getByRole('gridcell', { name: '30', exact: true }).last().click()
  await page.getByRole('button', { name: 'Je ne peux pas travailler' }).click()
  await page.getByRole('button', { name: 'Enregistrer' }).click()
  await expect(page.getByRole('gridcell', { name: '30, J’ai un autre travail' })).toBeVisible()
  // The order is that of the user's language, day before month, but the name of the month is
  // English. The English user's days above read `May 7, 2026`.
  expect(bodyOf(backend.callsTo(/^POST .*unavailability/)[0])).toMatchObject({ dates: ['30 Dec 2026'] })

  await page.goto('/#/documents')
  await page.getByRole('button', { name: /Passport/ }).click()
  // In this order the first part of the date is the day, so one step up turns February 1 into
  // February 2.
  await page.getByRole('spinbutton').first().press('ArrowUp')
  await page.getByRole('button', { name: 'Enregistrer' }).click()
  await expect.poll(() => backend.facts.documentDetails.d7!.expiration).toBe('2 Feb 2027')
})

test('on the way to an application the details are completed, and lead back to it', async ({ page, backend }) => {
  await signIn(page, 'associate', { tenantId: 117 })
  await page.goto('/#/application/apply-for-job/j3')
  await page.getByRole('link', { name: 'Edit Personal details' }).click()
  // The code begins with a zero and is expected back with it, so it has to be kept as text.
  await page.getByLabel('Postal code').fill('0150')
  // The picker returns to the profile's own address.
  await page.getByLabel('Country').click()
  await page.getByPlaceholder('Search').fill('ger')
  await page.getByRole('button', { name: 'Germany' }).click()
  await page.getByRole('button', { name: 'Done' }).click()
  // Saving by itself leads back to the application here, without a step back in the history.
  await expect(page).toHaveURL(/apply-for-job\/j3$/)
  expect(backend.facts.accounts.find(({ id }) => id === 'u2')?.profile).toMatchObject({ postCode: '0150' })
})

test('what was typed on the way to an application outlives the choice of a country, there and through a restart', async ({
  page,
  backend,
}) => {
  await openAs(page, 'associate', '/application/apply-for-job/j3', { tenantId: 101 })
  await page.getByRole('link', { name: 'Edit Personal details' }).click()
  const street = page.getByLabel('Street and number')
  await street.fill('8 Rue Saint-Paul')
  await page.getByLabel('Postal code').fill('0150')
  // Typing runs on from the month through the day to the year: `Feb`, `03`, `1990`.
  await page.getByRole('spinbutton', { name: 'Month' }).pressSequentially('Feb031990')
  await pickCountry(page, 'Poland')
  await expect(street).toHaveValue('8 Rue Saint-Paul')
  // Changes the street after the first picker, so that the second return has to bring this version
  // and not the earlier one.
  await street.fill('9 Rue Saint-Paul')
  await page.getByLabel('Country').click()
  await page.getByPlaceholder('Search').fill('Ger')
  // Reloads while the picker is open. What the form held in memory is gone, so the street, postal
  // code and date must come from what was kept outside it.
  await page.reload()
  await page.getByPlaceholder('Search').fill('Ger')
  await press(page, 'Germany')
  await expect(street).toHaveValue('9 Rue Saint-Paul')
  await press(page, 'Done')
  await expect(page.getByRole('heading', { name: 'Your profile is up to date' })).toBeVisible()
  const sent = bodyOf(backend.callsTo(/^PUT .*userProfile$/)[0])
  expect(sent).toMatchObject({ street: '9 Rue Saint-Paul', postCode: '0150' })
  expect(sent.dateOfBirth).toMatch(/^1990-02-03/)
  await expect(page.getByRole('button', { name: 'Done' })).toBeDisabled()
  // One step back leaves the form, although two pickers were opened from it, so they leave nothing
  // behind in the history.
  await page.goBack()
  await expect.poll(() => route(page)).toBe('/application/apply-for-job/j3')
})

test('what one visit of the personal details has saved ends what an older one holds, and no other form', async ({
  page,
}) => {
  await openAs(page, 'associate', '/application/apply-for-job/j3', { tenantId: 101 })
  const street = page.getByLabel('Street and number')
  await page.getByRole('link', { name: 'Edit Personal details' }).click()
  await street.fill('1 Old Street')
  // Leaves the first visit with unsaved text. It stays in the history, and the last step of this
  // test returns to it.
  await follow(page, '/profile/add-work-experience')
  await page.getByLabel('Company').fill('Quay Foods')
  await follow(page, '/profile/personal-details')
  // A new visit starts from the saved values and doesn't take over the draft of the older one.
  await expect(street).not.toHaveValue('1 Old Street')
  await street.fill('2 New Street')
  await page.getByLabel('Postal code').fill('0150')
  await press(page, 'Done')
  await expect(page.getByRole('heading', { name: 'Your profile is up to date' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Done' })).toBeDisabled()
  await page.goBack()
  // Saving the details has ended just the drafts of that form. The half-filled work experience is
  // still there.
  await expect(page.getByLabel('Company')).toHaveValue('Quay Foods')
  await page.goBack()
  // This is the first visit again. Its `1 Old Street` is older than what has been saved since, so
  // the saved street is shown.
  await expect(street).toHaveValue('2 New Street')
})

test('a second tap on the chosen country leaves alone what was typed', async ({ page }) => {
  await openAs(page, 'associate', '/profile/personal-details')
  const street = page.getByLabel('Street and number')
  await street.fill('8 Rue Saint-Paul')
  await page.getByLabel('Phone number').fill('+48 512 345 678')
  // The second click comes while the picker is opening, and the one on the country while it is
  // closing. Neither may act twice or reset the form.
  await page.getByLabel('Country').dblclick()
  await page.getByPlaceholder('Search').fill('Poland')
  await page.getByRole('button', { name: 'Poland' }).dblclick()
  await expect(page.getByLabel('Country')).toHaveValue('Poland')
  await expect(street).toHaveValue('8 Rue Saint-Paul')
  // Its calling code stands beside it now.
  await expect(page.getByLabel('Phone number')).toHaveValue('512345678')
})

test('the form of a skill shows that one for its whole visit', async ({ page }) => {
  await openAs(page, 'associate', '/profile/skills')
  const [skill, months] = [page.getByLabel('Skill', { exact: true }), page.getByLabel('Months')]
  await press(page, 'Add a skill')
  await page.getByPlaceholder('Search').fill('wel')
  await press(page, 'Welding')
  await months.fill('5')
  await follow(page, '/profile/skills')
  await press(page, 'Add a skill')
  await page.getByPlaceholder('Search').fill('pac')
  // The second visit begins with empty months, although the first one, with 5, is still in the
  // history.
  await press(page, 'Packing')
  await expect(skill).toHaveValue('Packing')
  await expect(months).toHaveValue('')
  await page.goBack()
  // The first step back leads to the list, the second to the form that was opened before it.
  await page.goBack()
  await expect(skill).toHaveValue('Welding')
  await expect(months).toHaveValue('5')
})

test('days that were chosen are there for whoever returns to the calendar', async ({ page }) => {
  await page.clock.setFixedTime('2026-05-04T10:00:00')
  await openAs(page, 'associate', '/profile/availability')
  const day = page.getByRole('gridcell', { name: '8', exact: true })
  await day.click()
  await follow(page, '/notifications')
  await expect(day).toBeHidden()
  await page.goBack()
  // The calendar was gone in between, so the choice has to come from what was kept for this visit.
  await expect(day).toHaveAttribute('aria-selected', 'true')
})

test('a stored name or phone that nobody could type holds no new address back', async ({ page, backend }) => {
  const { profile } = backend.facts.accounts[0]!
  // Only the street is changed below. The names go back unaltered, and the number is shown as
  // `416-555-0142` and saved as `4165550142`, without the country's own code.
  Object.assign(profile, { firstName: 'Nguyễn', lastName: 'O’Brien', phone: '+1 416 555 0142' })
  await openAs(page, 'candidate', '/profile/personal-details')
  await expect(page.getByLabel('Phone')).toHaveValue('416-555-0142')
  await page.getByLabel('Street').fill('7 Harbour Road')
  await press(page, 'Done')
  await expect(page.getByRole('heading', { name: 'Your profile is up to date' })).toBeVisible()
  expect(profile).toMatchObject({ firstName: 'Nguyễn', lastName: 'O’Brien', phone: '4165550142' })
})

test('a phone number of another country keeps its calling code, whatever country is looked at', async ({
  page,
  backend,
}) => {
  const { profile } = backend.facts.accounts[0]!
  profile.phone = '+47 41 55 01 42'
  await openAs(page, 'candidate', '/profile/personal-details')
  const phone = page.getByLabel('Phone number')
  /** What is changed while the form is still being saved builds on what was typed. */
  const save = async () => {
    const confirmation = page.getByRole('heading', { name: 'Your profile is up to date' })
    await press(page, 'Done')
    await expect(confirmation).toBeVisible()
    // Waits for the message to go, so that the next call of this helper can't take it for its own.
    await expect(confirmation).toBeHidden()
  }
  await page.getByLabel('Street').fill('7 Harbour Road')
  await save()
  // The number's code differs from that of the user's country, so it is kept in front, and just
  // the blanks are taken out.
  expect(profile).toMatchObject({ street: '7 Harbour Road', phone: '+4741550142' })

  await phone.fill('+48 512 345 678')
  await pickCountry(page, 'Poland')
  await expect(phone).toHaveValue('512345678')
  await pickCountry(page, 'Canada')
  // With Poland chosen, `+48` stands beside the number and is cut off. With Canada it would be
  // lost, so it returns to the number itself, and goes again with Poland.
  await expect(phone).toHaveValue('+48512345678')
  await pickCountry(page, 'Poland')
  await save()
  expect(profile).toMatchObject({ countryId: 'c3', phone: '512345678' })
  await pickCountry(page, 'Canada')
  // After the save the number stays bare when Canada is chosen, unlike before it, when the code
  // came back into the field.
  await expect(phone).toHaveValue('512345678')
})

test('whoever types on while the details are saved stays with them', async ({ page, backend }) => {
  await openAs(page, 'associate', '/application/apply-for-job/j3', { tenantId: 117 })
  await page.getByRole('link', { name: 'Edit Personal details' }).click()
  const [postCode, street] = [page.getByLabel('Postal code'), page.getByLabel('Street')]
  const release = await holdSaves(page, /userProfile$/)
  await postCode.fill('0150')
  await press(page, 'Done')
  // Typed after the first save was sent, so that save doesn't contain it. The form has to stay
  // open when it ends, or the street would be lost.
  await street.fill('4 Elm Street')
  release()
  // The first save has not led back to the application. This second one sends the street and then
  // does.
  await press(page, 'Done')
  await expect(page).toHaveURL(/apply-for-job\/j3$/)
  expect(backend.facts.accounts.find(({ id }) => id === 'u2')?.profile).toMatchObject({
    postCode: '0150',
    street: '4 Elm Street',
  })
})

test('a profile without CV and work experience says so, until there is one of them', async ({ page, backend }) => {
  // Empties the list in place, so whoever else holds the same array sees it empty too.
  backend.facts.workExperiences.length = 0
  const { profile } = backend.facts.accounts.find(({ id }) => id === 'u1')!
  const documents = profile.documents
  profile.documents = []
  await signIn(page, 'candidate')
  await page.goto('/#/profile')
  await expect(page.getByText('Add a CV')).toBeVisible()
  await expect(page.getByText('Add your work experience')).toBeVisible()
  profile.documents = documents
  await page.reload()
  await expect(page.getByText('Curriculum vitae')).toBeVisible()
  // The work experience is still empty at this point. The CV alone is enough to end both requests.
  await expect(page.getByText('Add your work experience')).toBeHidden()
})
