/*
 * Compares, for each animation document, the still picture of FirstFrame with what the player
 * draws. Both are rendered side by side, turned into pixels on a canvas and compared byte by byte
 * with a small tolerance.
 */
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-react'
import { documents } from '#/components/icons/animation/documents.ts'
import { FirstFrame } from '#/components/icons/animation/FirstFrame.tsx'
import { loadPlayer } from '#/components/icons/animation/player.ts'

const side = 200

/** What the eye sees of a drawing: its pixels on a grey ground, on which black and white both show. */
const pixelsOf = async (svg: SVGSVGElement) => {
  // As an image the svg is parsed as XML, which needs the namespace. The fixed size gives both
  // pictures equally many pixels.
  svg.setAttribute('xmlns', 'http://www.w3.org/2000/svg')
  svg.setAttribute('width', String(side))
  svg.setAttribute('height', String(side))
  const image = new Image()
  image.src = `data:image/svg+xml,${encodeURIComponent(svg.outerHTML)}`
  await image.decode()
  const context = new OffscreenCanvas(side, side).getContext('2d')!
  context.fillStyle = '#808080'
  context.fillRect(0, 0, side, side)
  context.drawImage(image, 0, 0)
  return context.getImageData(0, 0, side, side).data
}

test.each(Object.entries(documents))('%s rests on the picture with which it begins to move', async (_, animation) => {
  const play = await loadPlayer()
  const { container } = await render(
    <>
      <FirstFrame animation={animation!} />
      <div
        ref={(box) => {
          if (box) play!(box, animation!)
        }}
      />
    </>,
  )
  // Document order puts FirstFrame's svg first and the player's second.
  const [still, moving] = await Promise.all(Array.from(container.querySelectorAll('svg'), pixelsOf))
  // Counts colour channels that differ by more than 48 of 255. Divided by four channels a pixel,
  // the sum must stay below 40 for the 40,000 pixels.
  const differences = still!.reduce((sum, value, at) => sum + (Math.abs(value - moving![at]!) > 48 ? 1 : 0), 0)
  expect(differences / 4).toBeLessThan(side * side * 0.001)
  expect(new Set(still).size).toBeGreaterThan(1)
})
