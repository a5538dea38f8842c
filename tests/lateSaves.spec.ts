import { expect, type Page } from '@playwright/test'
import { test } from './helpers/backend.ts'
import { later } from './helpers/later.ts'
import { openAs, press } from './helpers/steps.ts'

type Entry = [label: string, text: string]

/** A record that is opened from its list, changed in its form and saved there. */
interface Row {
  record: string
  list: string
  /** In the list, before and after the first save. */
  row: RegExp
  saveButton: string
  request: RegExp
  /** What the two saves change. */
  first: Entry
  second: Entry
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
]

/** Types a text, or chooses it where the field offers a list. */
const enter = async (page: Page, [label, text]: Entry) => {
  const field = page.getByLabel(label)
  if ((await field.getAttribute('role')) !== 'combobox') return field.fill(text)
  await field.click()
  await page.getByRole('option', { name: text }).click()
}

/** Lets the answers to saves wait: none reaches the backend before. */
const holdSaves = async (page: Page, address: RegExp) => {
  const released = later<void>()
  await page.route(address, async (request) => {
    if (request.request().method() !== 'GET') await released.promise
    await request.fallback()
  })
  return () => released.resolve()
}

for (const { record, list, row, saveButton, request, first, second, sent } of rows)
  test(`a ${record} that is still being saved opens as it will be, and the next save keeps that`, async ({
    page,
    backend,
  }) => {
    const saves = () => backend.callsTo(/^(PATCH|PUT) /)
    const open = () =>
      page
        .getByRole('button', { name: row })
        .or(page.getByRole('link', { name: row }))
        .first()
        .click()
    await openAs(page, 'candidate', list)
    const release = await holdSaves(page, request)
    await open()
    await enter(page, first)
    await press(page, saveButton)
    await page.goBack()
    await open()
    await expect(page.getByLabel(first[0])).toHaveValue(first[1])
    await enter(page, second)
    release()
    await expect.poll(() => saves().length).toBe(1)
    await press(page, saveButton)
    await expect.poll(() => saves().length).toBe(2)
    expect(JSON.parse(saves()[1]!.body!)).toMatchObject(sent)
  })
