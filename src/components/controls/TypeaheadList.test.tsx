/*
 * Checks the typeahead list by what its caller gets: the matching entries through `onChange`, and
 * the collected tags through the button's handler. In the group test a parent feeds what was found
 * back in as the new items, so the rows on the page show the result.
 */
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { type TypeaheadEntry, TypeaheadList } from '#/components/controls/TypeaheadList.tsx'
import { renderInApp } from '../../../tests/helpers/renderInApp.tsx'

const entries = (...names: string[]): TypeaheadEntry[] => names.map((name) => ({ key: name, value: name }))
const cities = entries('Bruges', 'Brussels', 'Ghent')

test('a text is searched from its least length on', async () => {
  const onChange = vi.fn()
  const screen = await renderInApp(
    <TypeaheadList placeholder="City" items={cities} minLengthToCallback={3} onChange={onChange} />,
  )
  const input = screen.getByPlaceholder('City')
  await input.fill('br')
  // Two letters are fewer than the three asked for: the caller is still called, but with no
  // entries.
  expect(onChange).toHaveBeenLastCalledWith(expect.anything(), [])
  await input.fill('BRU')
  // Case doesn't count: 'BRU' finds Bruges and Brussels, the first two cities.
  expect(onChange).toHaveBeenLastCalledWith(expect.anything(), cities.slice(0, 2))
  await input.fill('')
  // The two calls are those for 'br' and 'BRU': emptying the field makes none.
  expect(onChange).toHaveBeenCalledTimes(2)
})

test('groups stay while they have entries or are one themselves', async () => {
  const items: TypeaheadEntry[] = [
    { key: 1, value: 'Pay', isBold: true, items: entries('When am I paid?', 'My pay stub') },
    { key: 2, value: 'Leave', isBold: true, items: entries('Holidays') },
    { key: 3, value: 'How do I stop?', items: [], isRootItem: true },
  ]
  function Search() {
    const [found, setFound] = useState(items)
    return <TypeaheadList placeholder="Search" items={found} onChange={(_event, left) => setFound(left)} />
  }
  const screen = await renderInApp(<Search />)
  const rows = () =>
    screen
      .getByRole('button')
      .elements()
      .map(({ textContent }) => textContent)
  // Two groups, their three entries and the root item make six rows, each of them a button.
  expect(rows()).toHaveLength(6)
  await screen.getByPlaceholder('Search').fill('stub')
  // 'Pay' stays for the sake of its entry, though 'stub' isn't in its own name; 'Leave' goes
  // together with its only entry.
  await vi.waitFor(() => expect(rows()).toEqual(['Pay', 'My pay stub']))
})

test('collects no more entries than allowed, the newest first', async () => {
  const done = vi.fn()
  const screen = await renderInApp(
    <TypeaheadList
      items={cities}
      initialItems={entries('Namur')}
      onChange={() => undefined}
      isMultiSelect
      maxOptionsLength={2}
      buttonLabel="Done"
      onButtonClickHandler={done}
    />,
  )
  for (const city of ['Ghent', 'Bruges', 'Bruges'])
    await screen.getByRole('button', { name: city, exact: true }).click()
  await screen.getByRole('button', { name: 'Done' }).click()
  // Bruges, tapped twice, is there once, and before Ghent because it was tapped later. Namur isn't
  // among the two.
  expect(done).toHaveBeenLastCalledWith([
    { id: 'Bruges', name: 'Bruges' },
    { id: 'Ghent', name: 'Ghent' },
  ])
  await screen.getByRole('button', { name: /delete Bruges/ }).click()
  await screen.getByRole('button', { name: /delete Ghent/ }).click()
  await expect.element(screen.getByRole('button', { name: 'Done' })).toBeDisabled()
})
