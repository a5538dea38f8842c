/*
 * Renders a marked-up text through `rich` in the app, with a translation function that gives the
 * same text for any key, and follows its link. Entities must come out as signs, in the text and in
 * the address.
 */
import type { TFunction } from 'i18next'
import { expect, test, vi } from 'vitest'
import { rich } from '#/onboarding/kit/blocks.tsx'
import { stepTexts, StepTextsProvider } from '#/onboarding/kit/texts.tsx'
import { renderInApp } from '../../../tests/helpers/renderInApp.tsx'

const outside = 'https://example.com/policy?a=1&b=2'

const text = `Terms &amp;&nbsp;rules: <0>first</0>, <a href="${outside.replace('&', '&amp;')}" onclick="alert()">the policy</a>`

test.each([
  ['with numbered parts', [<em key="0">part</em>]],
  ['without', []],
])('a text %s keeps the links and the signs that it holds', async (_how, parts) => {
  // The click must reach `window.open` with the unescaped address; the mock keeps a window from
  // opening.
  const open = vi.spyOn(window, 'open').mockReturnValue(null)
  const t = (() => text) as unknown as TFunction
  const screen = await renderInApp(
    <StepTextsProvider value={stepTexts(t)}>{rich('.text', ...parts)}</StepTextsProvider>,
  )
  expect(screen.container.textContent).toContain('Terms &\u00A0rules: ')
  const link = screen.getByRole('link', { name: 'the policy' })
  await expect.element(link).toHaveAttribute('href', outside)
  await link.click()
  expect(open.mock.calls[0]?.[0]).toBe(outside)
  open.mockRestore()
})
