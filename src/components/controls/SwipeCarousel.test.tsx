/*
 * Draws two slides under a parent that holds the active index, and turns them by their dots to see
 * which ones fade in.
 */
import { useState } from 'react'
import { expect, test } from 'vitest'
import { SwipeCarousel } from '#/components/controls/SwipeCarousel.tsx'
import { renderInApp } from '../../../tests/helpers/renderInApp.tsx'

function Slides() {
  const [active, setActive] = useState(0)
  return (
    <SwipeCarousel active={active} onActive={setActive}>
      <p>One</p>
      <p>Two</p>
    </SwipeCarousel>
  )
}

test('the first slide stands there at once, and each that is turned to fades in', async () => {
  const screen = await renderInApp(<Slides />)
  // The animation is on the element around the slide, which is keyed by the active index: each
  // turn mounts it anew and starts the fade again.
  const fades = (text: string) => screen.getByText(text).element().parentElement!.getAnimations().length > 0
  expect(fades('One')).toBe(false)
  const [first, second] = screen.getByRole('button').elements() as HTMLElement[]
  second!.click()
  await expect.poll(() => fades('Two')).toBe(true)
  first!.click()
  await expect.poll(() => fades('One')).toBe(true)
})
