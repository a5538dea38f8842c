/*
 * Checks what `Loaded` draws for each state of a read, first with reads made up by hand, then with
 * `useOwnRead` and the store behind it. Entries that are already there win over a pending or
 * failed status; the placeholder and the failure are for a read that has none. Texts appear as
 * their keys, hence 'error.titleerror.button' for a title and its button.
 */
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { Loaded } from '#/components/results/Loaded.tsx'
import { auth } from '#/store/slices/auth.ts'
import { tenant } from '#/store/slices/tenant.ts'
import { store } from '#/store/store.ts'
import { renderInApp } from '../../../tests/helpers/renderInApp.tsx'
import { sessionOf } from '../../../tests/helpers/session.ts'

const show = (status: 'none' | 'pending' | 'success' | 'error', data: string[] | null) =>
  renderInApp(
    <Loaded from={{ status, data, reload: () => undefined }} placeholder="Wait" empty="Nothing here">
      {(list) => list.join()}
    </Loaded>,
  )

test.each([
  { status: 'none', data: [], shown: '' },
  { status: 'pending', data: [], shown: 'Wait' },
  { status: 'success', data: [], shown: 'Nothing here' },
  { status: 'success', data: ['a', 'b'], shown: 'a,b' },
  { status: 'error', data: [], shown: 'error.titleerror.button' },
  // What was there before a new look stays.
  { status: 'pending', data: ['a'], shown: 'a' },
  { status: 'error', data: ['a'], shown: 'a' },
] as const)('$status with $data shows "$shown"', async ({ status, data, shown }) => {
  // The copy turns the readonly list of `as const` into the mutable one that `show` takes.
  const { container } = await show(status, [...data])
  expect(container.textContent).toBe(shown)
})

test('that there is nothing stays on show while it is asked for anew', async () => {
  function Jobs() {
    const [status, setStatus] = useState<'success' | 'pending'>('success')
    const empty = <button onClick={() => setStatus('pending')}>Nothing here</button>
    return (
      <Loaded from={{ status, data: [], reload: () => undefined }} placeholder="Wait" empty={empty}>
        {() => null}
      </Loaded>
    )
  }
  const { container, getByRole } = await renderInApp(<Jobs />)
  // Status and data are now those of the table's second case, which shows 'Wait'. The difference
  // is the empty success that came before.
  await getByRole('button').click()
  expect(container.textContent).toBe('Nothing here')
})

test('a failed read is repeated by its button, and a change made here outlives an older reply', async () => {
  store.dispatch(tenant.actions.setTenant({ tenantId: 100, tenantAlias: '', tenantName: '' }))
  store.dispatch(auth.actions.auth(sessionOf('u1')))
  // Each call of `load` leaves its promise here, so the test settles the reads one by one: 0 is
  // the first, 1 the repeat after the failure, 2 the one from 'Again'.
  const replies: PromiseWithResolvers<string[]>[] = []
  const load = vi.fn(() => {
    replies.push(Promise.withResolvers())
    return replies.at(-1)!.promise
  })
  function Skills() {
    const skills = useOwnRead(load)
    return (
      <Loaded from={skills}>
        {(list) => (
          <>
            <button onClick={skills.reload}>Again</button>
            <button onClick={() => skills.set((held) => held.slice(1))}>Drop</button>
            <p>{list.join()}</p>
          </>
        )}
      </Loaded>
    )
  }
  const screen = await renderInApp(<Skills />)
  replies[0]!.reject(new Error())
  await screen.getByRole('button', { name: 'error.button' }).click()
  replies[1]!.resolve(['a', 'b', 'c'])
  await screen.getByRole('button', { name: 'Again' }).click()
  // Clicked while the third read is still open: 'a,b,c' becomes 'b,c'.
  await screen.getByRole('button', { name: 'Drop' }).click()
  // Asked for before the drop, this reply still holds 'a'; taking it over would bring the dropped
  // entry back.
  replies[2]!.resolve(['a', 'b', 'c'])
  await expect.element(screen.getByText('b,c', { exact: true })).toBeVisible()
  // Dropping an entry has caused no read of its own.
  expect(load).toHaveBeenCalledTimes(3)
})
