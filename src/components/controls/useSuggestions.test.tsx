/*
 * Drives the suggestions hook through a small component that prints its state as one word or a
 * list, so that the tests can read it from the page. The table types texts one after another and
 * compares both the result and the texts for which the source was asked. The last test holds
 * replies back to settle them in the wrong order, and then lets one fail.
 */
import { expect, test, vi } from 'vitest'
import type { TypeaheadEntry } from '#/components/controls/TypeaheadList.tsx'
import { useSuggestions } from '#/components/controls/useSuggestions.ts'
import { renderInApp } from '../../../tests/helpers/renderInApp.tsx'

const jobs = ['Nurse', 'Night nurse', 'Warehouse nurse', 'Warehouse clerk', 'Night porter']
const toEntry = (value: string) => ({ key: value, value })
/**
 * Only the job is put in lower case, so the texts in the table have to be lower case already.
 */
const entriesFor = (text: string) => jobs.filter((job) => job.toLowerCase().includes(text)).map(toEntry)
/** As with skills: every group comes, also without a line of its own. */
const groupsFor = (text: string): TypeaheadEntry[] => [
  { key: 'care', value: 'Care', items: entriesFor(text).filter(({ value }) => value.endsWith('nurse')) },
  { key: 'goods', value: 'Goods', items: [] },
]

function Suggested({ text, load }: { text: string; load: (text: string) => Promise<TypeaheadEntry[]> }) {
  const { suggestions, isLoading, hasFailed } = useSuggestions(text, { minLength: 3, load })
  // A group contributes the names of its entries, and none when it is empty; an entry without
  // items contributes its own value.
  const shown = suggestions.flatMap(({ items, value }) => items?.map((item) => item.value) ?? value)
  return <output>{isLoading ? 'loading' : hasFailed ? 'failed' : shown.join(', ') || 'nothing'}</output>
}

// For "nig" and then "night n" the source is asked once: the longer text contains the first, and
// Night nurse is left of its reply. "night x" leaves nothing, so it is asked for again.
test.each([
  { does: 'asks for three letters', typed: ['ni', 'nig'], asked: ['nig'], shown: 'Night nurse, Night porter' },
  { does: 'narrows what was found', typed: ['nig', 'night n'], asked: ['nig'], shown: 'Night nurse' },
  { does: 'looks past a blank at the end', typed: ['night', 'night '], asked: ['night'], shown: 'Night nurse' },
  { does: 'widens it again', typed: ['nig', 'night n', 'night'], asked: ['nig'], shown: 'Night nurse, Night porter' },
  {
    does: 'asks for a shorter text',
    typed: ['night', 'nig'],
    asked: ['night', 'nig'],
    shown: 'Night nurse, Night porter',
  },
  { does: 'asks for another word', typed: ['nurse', 'clerk'], asked: ['nurse', 'clerk'], shown: 'Warehouse clerk' },
  {
    does: 'asks for another word that is found in part',
    typed: ['nurse', 'warehouse'],
    asked: ['nurse', 'warehouse'],
    shown: 'Warehouse nurse, Warehouse clerk',
  },
  { does: 'asks when nothing is left', typed: ['nig', 'night x'], asked: ['nig', 'night x'], shown: 'nothing' },
  { does: 'asks when the groups are empty', typed: ['nig', 'night x'], asked: ['nig', 'night x'], from: groupsFor },
])('$does: $typed', async ({ typed, asked, shown = 'nothing', from = entriesFor }) => {
  const load = vi.fn((text: string) => Promise.resolve(from(text)))
  const screen = await renderInApp(<Suggested text="" load={load} />)
  for (const text of typed) {
    await screen.rerender(<Suggested text={text} load={load} />)
    // Each text has to settle before the next is typed; otherwise the next would cancel the
    // pending request and the list of calls would be shorter.
    await expect.element(screen.getByRole('status')).not.toHaveTextContent('loading')
  }
  await expect.element(screen.getByRole('status')).toHaveTextContent(shown)
  // Each call has one argument, so flattening gives the asked texts in order.
  expect(load.mock.calls.flat()).toEqual(asked)
})

test('drops a late reply, and asks again after a failure', async () => {
  // Holds, by text, the function that releases each reply; an entry appears only once the source
  // has been asked.
  const replies: Record<string, () => void> = {}
  const load = vi.fn((text: string) => {
    if (text === 'fail') return Promise.reject(new Error())
    return new Promise<TypeaheadEntry[]>((resolve) => (replies[text] = () => resolve([toEntry(`${text}!`)])))
  })
  const screen = await renderInApp(<Suggested text="one" load={load} />)
  const output = screen.getByRole('status')
  // The request starts after a pause. Without this wait the next text would cancel it, and there
  // would be no late reply to drop.
  await vi.waitFor(() => expect(replies.one).toBeDefined())
  await screen.rerender(<Suggested text="two" load={load} />)
  await vi.waitFor(() => expect(replies.two).toBeDefined())
  replies.two!()
  await expect.element(output).toHaveTextContent('two!')
  replies.one!()
  // That nothing changes cannot be awaited, so the late reply gets a moment in which it could have
  // done harm.
  await new Promise((resolve) => setTimeout(resolve, 50))
  expect(output.element().textContent).toBe('two!')
  await screen.rerender(<Suggested text="fail" load={load} />)
  await expect.element(output).toHaveTextContent('failed')
  await screen.rerender(<Suggested text="two" load={load} />)
  // The calls are one, two, fail and two again: the failure has replaced the earlier reply for
  // "two", so that has to be fetched anew.
  await vi.waitFor(() => expect(load).toHaveBeenCalledTimes(4))
})
