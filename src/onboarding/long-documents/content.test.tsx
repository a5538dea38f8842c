/*
 * Renders list items of four kinds with a stand-by translator and compares the text of each `li`,
 * in document order, with the lines of its case.
 */
import type { TFunction } from 'i18next'
import { expect, test } from 'vitest'
import { stepTexts, StepTextsProvider } from '#/onboarding/kit/texts.tsx'
import { type ContentItem, renderContentItem } from '#/onboarding/long-documents/content.tsx'
import { renderInApp } from '../../../tests/helpers/renderInApp.tsx'

/** Each text is its own name; one of them would run a script. */
const t = ((key: string) => (key === '.unsafe' ? 'unsafe<img src="" onerror="alert()">' : key.slice(1))) as TFunction

/**
 * A nested list stands inside an item of an outer one, so 'onetwo' comes first, then its own two
 * items. `ol` joins its texts in pairs.
 */
const cases: [item: ContentItem, ...lines: string[]][] = [
  ['ol .name .about .other .more', 'nameabout', 'othermore'],
  ['ul .one .unsafe', 'one', 'unsafe'],
  ['nested_ol .one .two', 'onetwo', 'one', 'two'],
  ['detailed_ul .name .line .line2 .print', 'namelineline2print'],
]

test.each(cases)('%j is a list of its texts', async (item, ...lines) => {
  // Without the provider, `useStepTexts` throws.
  const { container } = await renderInApp(
    <StepTextsProvider value={stepTexts(t)}>{renderContentItem(item)}</StepTextsProvider>,
  )
  expect([...container.querySelectorAll('li')].map(({ textContent }) => textContent)).toEqual(lines)
  // An image has no text, so the comparison above wouldn't notice one that kept its handler.
  expect(container.querySelector('[onerror]')).toBeNull()
})
