/*
 * Puts a list of 1000 rows in a scroll box 300 pixels high and records which rows get rendered.
 * `Row` reports its renders to `drawn`, and `Names` holds the records and replaces one when it is
 * tapped.
 */
import { memo, useState } from 'react'
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { useSteady } from '#/components/hooks/useSteady.ts'
import { LongList } from '#/components/lists/LongList.tsx'

const drawn = vi.fn()
/**
 * `memo` skips a row whose item and handler are unchanged, so `mark` must keep its identity across
 * renders.
 */
const Row = memo(function Row({ item, onTap }: { item: { name: string }; onTap: (item: { name: string }) => void }) {
  drawn(item.name)
  return <button onClick={() => onTap(item)}>{item.name}</button>
})

function Names() {
  const [names, setNames] = useState(() => Array.from({ length: 1000 }, (_, index) => ({ name: `row ${index}` })))
  const mark = useSteady((item: object) =>
    setNames(names.map((one) => (one === item ? { name: `${one.name} marked` } : one))),
  )
  return (
    <div data-testid="list" style={{ display: 'grid', height: 300, overflow: 'auto' }}>
      <LongList items={names} rowHeight={20}>
        {(item) => <Row key={item.name.split(' ')[1]} item={item} onTap={mark} />}
      </LongList>
    </div>
  )
}

test('draws only the rows near the user, and after a change only those that changed', async () => {
  const { getByText, getByTestId } = await render(<Names />)
  // Row 19 ends the first group of twenty, which is drawn at once; row 500 is far below.
  await expect.element(getByText('row 19')).toBeInTheDocument()
  expect(getByText('row 500').query()).toBeNull()

  const list = getByTestId('list').element()
  list.scrollTop = list.scrollHeight
  await expect.element(getByText('row 999')).toBeVisible()
  expect(getByText('row 500').query()).toBeNull()

  // Forgets the earlier renders, so that only those from the two taps on count.
  drawn.mockClear()
  await getByText('row 998').click()
  await getByText('row 997').click()
  await expect.element(getByText('row 997 marked')).toBeVisible()
  // The second tap must build on the first: with outdated names, row 998 would lose its mark and
  // be drawn again.
  expect(drawn.mock.calls.flat()).toEqual(['row 998 marked', 'row 997 marked'])
})
