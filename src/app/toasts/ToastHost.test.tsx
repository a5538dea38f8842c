/*
 * Runs `ToastHost` in a rendered app against the real store: `raise` dispatches into the mailbox,
 * and the tests look at the alerts that appear. The store is shared by both tests, so a message
 * left in the mailbox by one would turn up in the next.
 */
import { expect, test, vi } from 'vitest'
import { ToastHost } from '#/app/toasts/ToastHost.tsx'
import { toastr } from '#/store/slices/toastr.ts'
import { store } from '#/store/store.ts'
import { renderInApp } from '../../../tests/helpers/renderInApp.tsx'

const { showError, showSuccess } = toastr.actions
const raise = (kind: typeof showError | typeof showSuccess, title: string, message = '') =>
  store.dispatch(kind({ title, message }))

test('shows one toast of a kind at a time, as written, and empties the mailbox', async () => {
  // Raised before the host is mounted, so no subscriber hears it; the host's timer has to find it.
  raise(showSuccess, 'Saved: all of it.')
  const screen = await renderInApp(<ToastHost />)
  await expect.element(screen.getByText('Saved: all of it.')).toBeVisible()
  raise(showError, 'First', 'Please try again.')
  // Without a title this is cleared from the mailbox but not shown, so "First" stays and the count
  // below is two: one success and one error.
  raise(showError, '', 'without a title')
  await expect.element(screen.getByText('First')).toBeVisible()
  await expect.element(screen.getByText('Please try again.')).toBeVisible()
  expect(screen.getByRole('alert').all()).toHaveLength(2)
  expect(store.getState().toastr).toEqual({ error: { title: '', message: '' }, success: { title: '', message: '' } })
  await screen.getByText('First').click()
  await expect.element(screen.getByText('First')).not.toBeInTheDocument()
})

test('tells each failure and each success, also one that says the same as the toast on show', async () => {
  const screen = await renderInApp(<ToastHost />)
  const toast = (title: string) => screen.getByRole('alert').filter({ hasText: title })
  for (const kind of [showError, showSuccess]) {
    raise(kind, 'First')
    await expect.element(toast('First')).toBeVisible()
    // Keeps the DOM element itself, since the text can't tell the two toasts apart. Once it is
    // disconnected, a new toast has been mounted in its place.
    const first = toast('First').element()
    raise(kind, 'First')
    // Only what comes anew is read out.
    await vi.waitFor(() => expect(first.isConnected).toBe(false))
    await expect.element(toast('First')).toBeVisible()
    raise(kind, 'Second')
    await expect.element(toast('Second')).toBeVisible()
    await expect.element(toast('First')).not.toBeInTheDocument()
  }
})
