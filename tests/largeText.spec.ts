/*
 * Doubles the text size and checks, under two designs, that no field in the main area cuts its
 * letters or has its label lying on them. The size is set by an init script, which acts on
 * documents loaded afterwards, so it has to be registered before the page opens. The measuring
 * runs inside the page and returns the labels of failing fields, so an empty list is a pass.
 */
import { expect, type Page } from '@playwright/test'
import { test } from './helpers/backend.ts'
import { openAs } from './helpers/steps.ts'

/** As a phone's text size does it: letters and lines grow, and no length that is given in other units. */
const enlargeText = (page: Page, percent: number) =>
  page.addInitScript((percent) => {
    document.addEventListener('DOMContentLoaded', () => {
      document.documentElement.style.setProperty('text-size-adjust', `${percent}%`, 'important')
    })
  }, percent)

/** The fields whose frame cuts their letters, or whose label lies on these. */
const crampedFields = (page: Page) =>
  page.getByRole('main').evaluate((main) => {
    const middleOf = (element: Element) => {
      const { top, height } = element.getBoundingClientRect()
      return top + height / 2
    }
    return [...main.querySelectorAll('label')].flatMap((label) => {
      const field = label.control
      if (!field?.matches('input:not([aria-hidden=true]), select')) return []
      const letters = Number.parseFloat(getComputedStyle(field).fontSize)
      const { paddingTop, paddingBottom } = getComputedStyle(field)
      const room = field.clientHeight - Number.parseFloat(paddingTop) - Number.parseFloat(paddingBottom)
      // With letters of 32px the limit is 36.8px: a room of 36px is too low, one of 37px is
      // enough.
      const isLow = room < 1.15 * letters
      const isFilled = (field as HTMLInputElement).value !== ''
      // An empty field is left out, since its label has no letters to lie on. With letters of
      // 32px, the label's middle must be at least 25.6px above the field's.
      const isCovered = isFilled && middleOf(field) - middleOf(label) < 0.8 * letters
      return isLow || isCovered ? [label.textContent] : []
    })
  })

for (const componentsVersion of [1, 2])
  test(`fields of design ${componentsVersion} grow with the phone's text size`, async ({ page, backend }) => {
    for (const { record } of backend.facts.tenants) record.appConfig = { ...record.appConfig, componentsVersion }
    await enlargeText(page, 200)
    await openAs(page, 'associate', '/profile/personal-details')
    await expect(page.getByLabel('First name')).toHaveValue('Alex')
    expect(await crampedFields(page)).toEqual([])
    await page.goto('/#/account-settings/language')
    await expect(page.getByRole('combobox')).toHaveValue('en-US')
    expect(await crampedFields(page)).toEqual([])
  })
