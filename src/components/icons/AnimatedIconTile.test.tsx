/*
 * Browser tests of when a tile runs its action: after the icon's animation, at once where nothing
 * can play, and at once if the tile unmounts in between. The tenant id picks the case: 100 has an
 * animated icon, 117 a still one and 89 none.
 */
import { type ReactNode, useState } from 'react'
import { Provider } from 'react-redux'
import { beforeAll, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { AnimatedIconTile } from '#/components/icons/AnimatedIconTile.tsx'
import { loadPlayer } from '#/components/icons/animation/player.ts'
import { IconKey } from '#/components/icons/iconKey.ts'
import { setStoredTenantId } from '#/store/storage.ts'
import { store } from '#/store/store.ts'
import { BrandProvider } from '#/tenant/BrandProvider.tsx'

beforeAll(async () => {
  // TenantIcon calls back at once while `getPlayer()` gives nothing, so without this wait the
  // animated cases would act at the tap.
  await loadPlayer()
})

const inApp = (children: ReactNode) => (
  <Provider store={store}>
    <BrandProvider>{children}</BrandProvider>
  </Provider>
)

/** Lasts a third of a second where it is animated. */
const tile = (tenantId: number, action: () => void) => {
  setStoredTenantId(tenantId)
  return render(inApp(<AnimatedIconTile iconName={IconKey.SearchForJobs} title="Search" wrapperCallback={action} />))
}

test('an animated tile acts once, when its animation has ended, however often it is tapped', async () => {
  const act = vi.fn()
  const { getByRole } = await tile(100, act)
  const button = getByRole('button').element() as HTMLElement
  const start = performance.now()
  button.click()
  // 100 ms lies well within the animation, so the action must still be waiting.
  await new Promise((resolve) => setTimeout(resolve, 100))
  expect(act).not.toHaveBeenCalled()
  button.click()
  // Starts at a path inside the svg and bubbles up to the button, as a tap on the drawing itself
  // does.
  button.querySelector('path')!.dispatchEvent(new MouseEvent('click', { bubbles: true }))
  await vi.waitFor(() => expect(act).toHaveBeenCalled())
  expect(performance.now() - start).toBeGreaterThan(250)
  // Longer than another run of the animation, so an action caused by the extra taps would show up
  // by now.
  await new Promise((resolve) => setTimeout(resolve, 400))
  expect(act).toHaveBeenCalledOnce()

  // Once finished, the tile takes a tap again.
  button.click()
  await vi.waitFor(() => expect(act).toHaveBeenCalledTimes(2))
})

test.each([
  ['a still icon', 117],
  ['no icon', 89],
])('a tile with %s acts once, at once', async (_, tenantId) => {
  const act = vi.fn()
  const { getByRole } = await tile(tenantId, act)
  await getByRole('button').click()
  expect(act).toHaveBeenCalledOnce()
  await getByRole('button').click()
  expect(act).toHaveBeenCalledTimes(2)
})

test('a tile that goes while its animation plays acts at once', async () => {
  const act = vi.fn()
  const { getByRole, unmount } = await tile(100, act)
  ;(getByRole('button').element() as HTMLElement).click()
  // The unmount comes before the animation can end, so this call can't stem from its completion.
  await unmount()
  expect(act).toHaveBeenCalledOnce()
})

test('the action of the moment counts, not that of the tap', async () => {
  setStoredTenantId(100)
  const acted: string[] = []
  function Page() {
    // Each render makes a callback that closes over its own `day`: the tap happens under "today",
    // and Next replaces the callback before the animation ends.
    const [day, setDay] = useState('today')
    return (
      <>
        <AnimatedIconTile iconName={IconKey.SearchForJobs} title="Search" wrapperCallback={() => acted.push(day)} />
        <button onClick={() => setDay('tomorrow')}>Next</button>
      </>
    )
  }
  const { getByRole } = await render(inApp(<Page />))
  // In one go: the animation would end between two clicks of a slow machine.
  for (const name of ['Search', 'Next']) (getByRole('button', { name }).element() as HTMLElement).click()
  await vi.waitFor(() => expect(acted).toEqual(['tomorrow']))
})
