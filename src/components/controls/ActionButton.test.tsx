/*
 * Checks that a plain action button and a form's submit button send only once when their handler
 * has moved the history on, until the new location is noted as drawn.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { ActionButton } from '#/components/controls/ActionButton.tsx'
import { FormBuilder } from '#/components/forms/FormBuilder.tsx'
import { currentLocation, noteDrawn, pageHistory } from '#/store/pageHistory.ts'
import { renderInApp } from '../../../tests/helpers/renderInApp.tsx'

const start = currentLocation()
// The history outlives a single run, so each one puts back the location it began with.
afterEach(() => pageHistory.replace(start))

test.each([
  ['a button', (send: () => unknown) => <ActionButton onClick={send}>Send</ActionButton>],
  [
    'a form',
    (send: () => unknown) => (
      <FormBuilder fields={[]} isDirty={false} submitButton={{ buttonText: 'Send' }} onSubmit={send} />
    ),
  ],
])('%s that has led on sends nothing more while the next page is on its way', async (_name, draw) => {
  noteDrawn(start)
  const send = vi.fn(async () => pageHistory.push('/next'))
  const screen = await renderInApp(draw(send))
  const button = screen.getByRole('button', { name: 'Send' })
  await button.click()
  // Enabled again, the button no longer holds back the second click by its loading state: only the
  // page still to be drawn does.
  await expect.element(button).toBeEnabled()
  await button.click()
  expect(send).toHaveBeenCalledOnce()
  noteDrawn(currentLocation())
  await button.click()
  expect(send).toHaveBeenCalledTimes(2)
})
