/*
 * Checks that a tap still leads on when no animation player can be had.
 */
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { IconKey } from '#/components/icons/iconKey.ts'
import { TenantIcon } from '#/components/icons/TenantIcon.tsx'

// Vitest lifts this above the imports, so the icon never gets a player.
vi.mock('#/components/icons/animation/player.ts', () => ({
  getPlayer: () => undefined,
  loadPlayer: () => Promise.resolve(undefined),
}))

test('a tap acts at once while the animations are missing', async () => {
  const act = vi.fn()
  const icon = (isTapped: boolean) => (
    <TenantIcon
      tenantNumber={100}
      tenantVectorName={IconKey.HomeFooter}
      wrapperClicked={isTapped}
      wrapperCallback={act}
    />
  )
  const { rerender } = await render(icon(false))
  expect(act).not.toHaveBeenCalled()
  await rerender(icon(true))
  // Rendering again with the tap still set must not run the callback twice.
  await rerender(icon(true))
  expect(act).toHaveBeenCalledOnce()
})
