/*
 * Drives the result screen through the app on a fake clock, checking when each result shows, which
 * callbacks run, and what becomes of a user who leaves early. The rows of times follow from
 * useRequestResult: a result shows 2000 ms after the first drawing at the earliest, and its
 * callback comes 3000 ms later. The last two tests take the screen away before its end, once from
 * outside and once by its own button.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { Route, Routes } from 'react-router'
import { PromiseRequestScreen } from '#/components/results/PromiseRequestScreen.tsx'
import { toastr } from '#/store/slices/toastr.ts'
import { store } from '#/store/store.ts'
import { renderInApp } from '../../../tests/helpers/renderInApp.tsx'

// The fake clock has to be there before a test draws or calls after(), because the hook measures
// with Date.now() and its waits have to move with the same clock.
beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const after = (milliseconds: number, fails = false) =>
  new Promise<void>((resolve, reject) => setTimeout(fails ? reject : resolve, milliseconds))

const texts = { title: 'Saving', successText: 'Saved', errorText: 'Failed' }

// A success shows at the latest of its settling, minTimeout and 2000 ms: settling at 0 with a
// minTimeout of 4000 gives 4000. A failure skips minTimeout, so settling at 100 gives 2000.
// Without a promise only the 2000 ms count.
test.each([
  { settled: 100, shown: 2000 },
  { settled: 2500, shown: 2500 },
  { settled: 0, minTimeout: 4000, shown: 4000 },
  { settled: 100, fails: true, minTimeout: 4000, shown: 2000 },
  { settled: undefined, shown: 2000 },
])('$settled ms, failure $fails, least $minTimeout ms: the result shows after $shown ms', async (row) => {
  const { settled, fails = false, minTimeout, shown } = row
  const promise = settled === undefined ? undefined : after(settled, fails)
  const callbacks = { onAwaited: vi.fn(), onSuccess: vi.fn(), onError: vi.fn() }
  const calls = () => Object.values(callbacks).map(({ mock }) => mock.calls.length)
  // Kept in one constant so that drawing it again passes the same promise, which must not be
  // awaited a second time.
  const drawn = (
    <PromiseRequestScreen {...texts} {...callbacks} promise={promise} minTimeout={minTimeout} subtitle="By you">
      <button>On</button>
    </PromiseRequestScreen>
  )
  const screen = await renderInApp(drawn)
  const title = screen.getByRole('heading')
  await vi.advanceTimersByTimeAsync(shown - 20)
  await screen.rerender(drawn)
  expect(title.element().textContent).toBe('Saving')

  await vi.advanceTimersByTimeAsync(40)
  await expect.element(title).toHaveTextContent(fails ? 'Failed' : 'Saved')
  expect(screen.getByText('By you').elements()).toHaveLength(fails ? 0 : 1)
  // WayBack would need 10 seconds to add a button, so the one found here is the child, which a
  // failure doesn't show.
  expect(screen.getByRole('button').elements()).toHaveLength(fails ? 0 : 1)
  // onAwaited has run by now, while the callback of the result still has its 3000 ms to wait.
  expect(calls()).toEqual([1, 0, 0])

  await vi.advanceTimersByTimeAsync(3000)
  expect(calls()).toEqual([1, fails ? 0 : 1, fails ? 1 : 0])
})

test('a screen that was left calls back, but leads nowhere', async () => {
  const onSuccess = vi.fn()
  const screen = (isShown: boolean) => (
    <Routes>
      <Route
        path="/"
        element={isShown && <PromiseRequestScreen {...texts} shouldGoBack backPath="/done" onSuccess={onSuccess} />}
      />
      <Route path="/done" element="Elsewhere" />
    </Routes>
  )
  const { container, rerender } = await renderInApp(screen(true))
  await rerender(screen(false))
  // Past the 2000 ms until the result and the 3000 ms until onSuccess, so a late navigation to
  // /done would have happened by now.
  await vi.advanceTimersByTimeAsync(6000)
  expect(onSuccess).toHaveBeenCalledOnce()
  expect(container.textContent).toBe('')

  await rerender(screen(true))
  await vi.advanceTimersByTimeAsync(2100)
  await vi.waitFor(() => expect(container.textContent).toBe('Elsewhere'))
})

test.each([
  { fails: false, told: { success: { title: 'Saved' } } },
  { fails: true, told: { error: { title: 'Failed' } } },
])(
  'whoever doesn’t want to wait any longer goes back, and is told of the end there: $told',
  async ({ fails, told }) => {
    // The store is shared by the rows, and a toast left from the one before could pass for this
    // one's.
    store.dispatch(toastr.actions.clear())
    const promise = after(30_000, fails)
    const screen = await renderInApp(
      <Routes>
        <Route path="/" element={<PromiseRequestScreen {...texts} promise={promise} next={{ path: '/done' }} />} />
        <Route path="/list" element="The list" />
        <Route path="/done" element="Elsewhere" />
      </Routes>,
      { pathname: '/', state: { backPath: '/list' } },
    )
    // WayBack offers its button after 10,000 ms: at 9,900 there is none, at 10,100 it can be
    // clicked.
    await vi.advanceTimersByTimeAsync(9_900)
    expect(screen.getByRole('button').elements()).toHaveLength(0)
    await vi.advanceTimersByTimeAsync(200)
    await screen.getByRole('button').click()
    await expect.element(screen.getByText('The list')).toBeVisible()
    // The request ends at 30,000 ms on the clock and its callback is due at 33,000; this reaches
    // 40,100, so next has had its chance to lead to /done.
    await vi.advanceTimersByTimeAsync(30_000)
    expect(store.getState().toastr).toMatchObject(told)
    await expect.element(screen.getByText('The list')).toBeVisible()
  },
)
