/*
 * Counts how often `EndOfList` asks for a page: while the window fills, on scrolling, after a
 * failure and when the list changes. `List` gives it a scrolling box and adds two entries per
 * loaded page. `aMoment` is both the time a page takes and the pause in which a call too many
 * would show.
 */
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { EndOfList } from '#/components/progress/EndOfList.tsx'
import { renderInApp } from '../../../tests/helpers/renderInApp.tsx'

/** A list whose entries fill a third of the window each, two a page. */
function List({ load, length }: { load: () => Promise<unknown>; length: number }) {
  const [shown, setShown] = useState(0)
  return (
    <div style={{ maxHeight: 300, overflow: 'auto' }}>
      {Array.from({ length: shown }, (_, index) => (
        <div key={index} style={{ height: 100.1 }}>
          {index}
        </div>
      ))}
      <EndOfList hasMore={shown < length} load={() => load().then(() => setShown(shown + 2))} />
    </div>
  )
}

const aMoment = () => new Promise((resolve) => setTimeout(resolve, 150))

test('pages load until the window is full, and then one for each scroll to the end', async () => {
  const load = vi.fn(aMoment)
  const { container } = await renderInApp(<List load={load} length={8} />)
  const list = container.firstElementChild!
  // Four entries and the end itself. Two pages are 400.4 pixels high, which pushes the end out of
  // the 300 in view.
  await vi.waitFor(() => expect(list.childElementCount).toBe(5))
  await aMoment()
  expect(load).toHaveBeenCalledTimes(2)
  // Eight entries are four pages, so the last scroll finds `hasMore` false and loads nothing.
  for (const pages of [3, 4, 4]) {
    list.scrollTo(0, list.scrollHeight)
    await vi.waitFor(() => expect(load).toHaveBeenCalledTimes(pages))
    await aMoment()
    await aMoment()
  }
})

test('a page that fails is not asked for again and again, but on a tap', async () => {
  const load = vi.fn(() => Promise.reject(new Error()))
  const screen = await renderInApp(<List load={load} length={8} />)
  await aMoment()
  // A failure leaves `pages` as it was, so no new observer starts that would report the end again.
  expect(load).toHaveBeenCalledOnce()
  await screen.getByRole('button').click()
  expect(load).toHaveBeenCalledTimes(2)
})

test('a new list starts anew, whatever still loads for the former one', async () => {
  // Never settles, so only the change of `list` can lead to the second call.
  const load = vi.fn(() => new Promise(() => {}))
  const end = (list: string) => <EndOfList hasMore load={load} list={list} placeholder="More is coming" />
  const screen = await renderInApp(end('Ghent'))
  await expect.element(screen.getByText('More is coming')).toBeVisible()
  await screen.rerender(end('Bruges'))
  await vi.waitFor(() => expect(load).toHaveBeenCalledTimes(2))
})
