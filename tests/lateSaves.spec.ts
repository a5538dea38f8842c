import { expect, type Page } from '@playwright/test'
import { test } from './helpers/backend.ts'
import { later } from './helpers/later.ts'
import { openAs, press } from './helpers/steps.ts'

/** A record that is opened from its list, changed in its form and saved there. */
interface Row {
  record: string
  list: string
  /** In the list, before and after the first save. */
  row: RegExp
  saveButton: string
  request: RegExp
  /** The fields that the two saves change, with what is typed. */
  first: [label: string, text: string]
  second: [label: string, text: string]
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
    row: /Marlow|Norwood/,
    saveButton: 'Update',
    request: /workExperience\/[^/]+$/,
    first: ['Job title', 'Foreman'],
    second: ['Company', 'Norwood'],
    sent: { jobTitle: 'Foreman', company: 'Norwood' },
  },
]

/** Lets the answers to saves wait; a save reaches the backend only when it is answered. */
const holdSaves = async (page: Page, address: RegExp) => {
  const answered = later<void>()
  await page.route(address, async (request) => {
    if (request.request().method() !== 'GET') await answered.promise
    await request.fallback()
  })
  return () => answered.resolve()
}

for (const { record, list, row, saveButton, request, first, second, sent } of rows)
  test(`a ${record} that is still being saved shows what is saved, and the next save keeps it`, async ({
    page,
    backend,
  }) => {
    await openAs(page, 'candidate', list)
    const release = await holdSaves(page, request)
    const open = () =>
      page
        .getByRole('button', { name: row })
        .or(page.getByRole('link', { name: row }))
        .first()
        .click()
    await open()
    await page.getByLabel(first[0]).fill(first[1])
    await press(page, saveButton)
    await page.goBack()
    await open()
    await expect(page.getByLabel(first[0])).toHaveValue(first[1])
    await page.getByLabel(second[0]).fill(second[1])
    release()
    await expect.poll(() => backend.callsTo(/^(PATCH|PUT) /).length).toBe(1)
    await expect(page.getByLabel(second[0])).toHaveValue(second[1])
    await press(page, saveButton)
    await expect.poll(() => backend.callsTo(/^(PATCH|PUT) /).length).toBe(2)
    expect(JSON.parse(backend.callsTo(/^(PATCH|PUT) /)[1]!.body!)).toMatchObject(sent)
  })
