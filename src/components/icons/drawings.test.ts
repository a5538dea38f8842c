/*
 * Renders icons from the registry to static markup and looks for pieces of text in it. Each case
 * pins down which value wins, the screen's or the drawing's own, for colour, size, view box and
 * the properties that a drawing reads.
 */
import { createElement } from 'react'
import { renderToStaticMarkup } from 'react-dom/server'
import { expect, test } from 'vitest'
import { IconRegistry, type IconStyle } from '#/components/icons/drawings.tsx'

const cases: [name: string, given: IconStyle, shown: string | RegExp, absent?: string][] = [
  ['Chat', { fillColor: 'red', width: 40 }, /width="40".*<path [^>]*fill="red"/],
  ['Chat', { fillColor: '' }, 'fill="currentColor"'],
  ['BackArrowIcon', { fillColor: 'red' }, 'fill="currentColor"', 'red'],
  ['SmsPreference', { fillColor: 'red', width: 50 }, 'width="31"', 'red'],
  ['Jobs', { height: '34px' }, 'width="34px"'],
  ['AllDone', { width: 26, viewBox: '0 0 9 9' }, 'viewBox="-2 -2 57 57"'],
  ['ShareJobIcon', { className: 'big' }, '<svg', ' width='],
  ['FingerPrint', { fillColor: 'red' }, '<svg', 'red'],
]

// Cases without a fourth entry check that the word undefined is absent, which a missing value
// would leave in a text such as the transform.
test.each(cases)('%s drawn with %o', (name, given, shown, absent = 'undefined') => {
  const markup = renderToStaticMarkup(createElement(IconRegistry[name]!, given))
  expect(markup).toMatch(shown)
  expect(markup).not.toContain(absent)
})
