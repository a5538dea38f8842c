/*
 * Renders markup that mixes shapes with an event handler and a script, and checks that only the
 * shapes and their attributes arrive in the page.
 */
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { SvgMarkupIcon } from '#/components/icons/SvgMarkupIcon.tsx'

test('keeps the shapes of a drawing and takes everything active out of it', async () => {
  const markup =
    '<g transform="scale(2)" onload="alert(1)"><path id="mark" fill="#FFF" d="M0 0h9v9Z"/><script>alert(1)</script></g>'
  const { container } = await render(<SvgMarkupIcon path={markup} viewBox="0 0 24 24" />)
  await vi.waitFor(() => expect(container.querySelector('path')).not.toBeNull())
  // The attributes come in the order of the component's own list, which this string relies on.
  expect(container.innerHTML).toContain('transform="scale(2)"><path id="mark" fill="#FFF" d="M0 0h9v9Z"></path></g>')
  expect(container.innerHTML).not.toMatch(/onload|script/)
})
