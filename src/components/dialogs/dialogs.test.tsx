/*
 * Tests the dialogs in a real browser, mostly for when they close and what they ignore. They keep
 * an open flag of their own, so several tests leave the caller's flag at true and check that the
 * dialog goes away regardless. Where a dialog must not react, the tests wait a fixed time before
 * they look.
 */
import { expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { ConfirmDialog } from '#/components/dialogs/ConfirmDialog.tsx'
import { FullScreenModal } from '#/components/dialogs/FullScreenModal.tsx'
import { HintLinkModal } from '#/components/dialogs/HintLinkModal.tsx'
import { renderInApp } from '../../../tests/helpers/renderInApp.tsx'

test('a question closes itself on every answer, and opens again when it is asked again', async () => {
  const [yes, no] = [vi.fn(), vi.fn()]
  const ask = (open: boolean) => <ConfirmDialog open={open} title="Delete?" onYesClick={yes} onNoClick={no} />
  const screen = await renderInApp(ask(true))
  const dialog = screen.getByRole('dialog', { name: 'Delete?' })
  // The dialog follows the caller's flag only when it changes, so asking again takes a false
  // before the true. Waiting first proves that the answer alone has closed it.
  const askAgain = async () => {
    await expect.element(dialog).not.toBeInTheDocument()
    await screen.rerender(ask(false))
    await screen.rerender(ask(true))
  }

  await expect.element(screen.getByRole('button', { name: 'Yes' })).toHaveFocus()
  await userEvent.keyboard('{Escape}')
  await askAgain()
  // Escape closes the question without counting as either answer.
  expect(yes.mock.calls.length + no.mock.calls.length).toBe(0)
  await screen.getByRole('button', { name: 'No' }).click()
  await askAgain()
  await screen.getByRole('button', { name: 'Yes' }).click()
  await askAgain()
  expect([yes.mock.calls.length, no.mock.calls.length]).toEqual([1, 1])
})

test('a question that sends something stays until that has succeeded, and is sent once', async () => {
  // One entry for each sending, so that the test decides when and how each ends.
  const answers: PromiseWithResolvers<void>[] = []
  const send = vi.fn(() => {
    answers.push(Promise.withResolvers<void>())
    return answers.at(-1)!.promise
  })
  const screen = await renderInApp(<ConfirmDialog open title="Delete?" onYesClick={send} onNoClick={() => undefined} />)
  const yes = screen.getByRole('button', { name: 'Yes' })
  const button = yes.element() as HTMLElement
  // Clicks the element directly, twice in a row, with no wait in between for the first tap to
  // disable the button.
  const tapTwice = () => [button, button].forEach((one) => one.click())

  tapTwice()
  await expect.element(screen.getByRole('button', { name: 'No' })).toBeDisabled()
  // The spinner stands where the word was.
  await expect.element(yes).toHaveStyle({ color: 'rgba(0, 0, 0, 0)' })
  // While the answer is under way Escape has no effect; the refusal that follows must find the
  // question still open.
  await userEvent.keyboard('{Escape}')
  answers[0]!.reject(new Error('Refused'))
  await expect.element(yes).toHaveFocus()
  // Two taps, one sending: the second came while the first was running.
  expect(send).toHaveBeenCalledOnce()

  // After the refusal the same question takes an answer again, which brings the count to two.
  tapTwice()
  answers[1]!.resolve()
  await vi.waitFor(() => expect(screen.getByRole('dialog').elements()).toHaveLength(0))
  expect(send).toHaveBeenCalledTimes(2)
})

test('a question that fades away takes no second answer', async () => {
  const yes = vi.fn()
  const screen = await renderInApp(<ConfirmDialog open title="Delete?" onYesClick={yes} />)
  const button = screen.getByRole('button', { name: 'Yes' }).element() as HTMLElement
  button.click()
  button.click()
  // Long enough for the closed state to be rendered, while the element is still held for a third
  // tap during or after the fade.
  await new Promise((resolve) => setTimeout(resolve, 50))
  button.click()
  expect(yes).toHaveBeenCalledOnce()
})

test('an explanation closes only through its button', async () => {
  const screen = await renderInApp(
    <HintLinkModal
      label="Help"
      modalTitle="Your branch"
      modalDescription="The nearest"
      modalButtonLabel="Understood"
    />,
  )
  await screen.getByRole('button', { name: 'Help' }).click()
  const dialog = screen.getByRole('dialog', { name: 'Your branch' })
  await expect.element(dialog).toBeVisible()
  await userEvent.keyboard('{Escape}')
  // A point near the corner of the container lies beside the panel, where a tap would close an
  // ordinary dialog.
  await userEvent.click(document.querySelector('.MuiDialog-container')!, { position: { x: 5, y: 5 } })
  // A dialog that was closing would still be visible while it fades, so the check waits until that
  // would be over.
  await new Promise((resolve) => setTimeout(resolve, 400))
  await expect.element(dialog).toBeVisible()
  await screen.getByRole('button', { name: 'Understood' }).click()
  await expect.element(dialog).not.toBeInTheDocument()
})

test('each slide of a panel says whether it can be closed', async () => {
  const close = vi.fn()
  // With show false the array alone decides: slide 0 can be closed, slide 1 cannot.
  const slide = (currentSlide: number) => (
    <FullScreenModal
      isOpen
      title="News"
      onCloseModal={close}
      closeButton={{ show: false, icon: 'x', ariaLabel: 'Close', dynamicShowButton: [true, false], currentSlide }}
    />
  )
  const screen = await renderInApp(slide(1))
  await expect.element(screen.getByRole('dialog', { name: 'News' })).toBeVisible()
  await expect.element(screen.getByRole('button', { name: 'Close' })).not.toBeInTheDocument()
  await screen.rerender(slide(0))
  await screen.getByRole('button', { name: 'Close' }).click()
  expect(close).toHaveBeenCalledOnce()
  // isOpen is still true here, so the panel has closed through its own flag.
  await expect.element(screen.getByRole('dialog')).not.toBeInTheDocument()
})
