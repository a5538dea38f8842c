/*
 * Draws a picture with one marked corner and reads pixels back, to check turning, mirroring,
 * cutting and the refusal of unreadable files. It needs an environment whose canvas and image
 * decoding really work.
 */
import { expect, test } from 'vitest'
import { cutCircle, drawPicture, mirror, readPicture, turn, upright } from '#/features/profile/photo/picture.ts'

/** A white picture, 400 by 300, with a red spot at its upper left. */
const makeImage = async () => {
  const canvas = Object.assign(document.createElement('canvas'), { width: 400, height: 300 })
  const context = canvas.getContext('2d')!
  context.fillStyle = '#fff'
  context.fillRect(0, 0, 400, 300)
  context.fillStyle = '#f00'
  context.fillRect(0, 0, 40, 40)
  // Goes through a PNG file, toBlob's default, so that readPicture is tested as well and the
  // colours stay exact.
  return readPicture(await new Promise<Blob>((resolve) => canvas.toBlob((blob) => resolve(blob!))))
}

const colourAt = (canvas: HTMLCanvasElement, x: number, y: number) => {
  // Thresholds instead of exact values, because the cut picture has been through JPEG, which
  // shifts colours slightly. Green alone tells red from white.
  const [red = 0, green = 0] = canvas.getContext('2d')!.getImageData(x, y, 1, 1).data
  return red < 50 ? 'black' : green < 50 ? 'red' : 'white'
}

/**
 * Negative numbers count from the right or lower edge: -9 is pixel 391 in a width of 400. All
 * points lie within the 40 pixels of the spot, wherever it lands.
 */
const corners = {
  'upper left': [9, 9],
  'upper right': [-9, 9],
  'lower right': [-9, -9],
  'lower left': [9, -9],
} as const

test.each([
  ['as it is', upright, 'upper left'],
  ['turned', turn(upright), 'upper right'],
  ['turned thrice', turn(turn(turn(upright))), 'lower left'],
  ['mirrored', mirror(upright), 'upper right'],
  ['turned, then mirrored', mirror(turn(upright)), 'upper left'],
  ['mirrored, then turned', turn(mirror(upright)), 'lower right'],
])('a picture %s shows what the user expects', async (_name, position, spot) => {
  const canvas = document.createElement('canvas')
  // For the picture turned, then mirrored, mirror makes one quarter into three. Drawing mirrors
  // first, which puts the spot at the upper right, and three quarters to the right bring it to the
  // upper left.
  drawPicture(canvas, await makeImage(), position)
  const at = ([x, y]: readonly [number, number]) =>
    colourAt(canvas, (x + canvas.width) % canvas.width, (y + canvas.height) % canvas.height)
  // Collects every red corner, so a spot in a second place would fail too.
  expect(Object.entries(corners).flatMap(([name, corner]) => (at(corner) === 'red' ? [name] : []))).toEqual([spot])
})

test('the circle keeps the picture’s own pixels, with black around it', async () => {
  const canvas = document.createElement('canvas')
  drawPicture(canvas, await makeImage(), upright)
  // Of 400 by 300 pixels this takes 300 by 300 from pixel 100 on, which leaves the red spot out.
  const address = cutCircle(canvas, { x: 25, y: 0, width: 75, height: 100 })
  expect(address).toMatch(/^data:image\/jpeg;base64,/)
  const cut = document.createElement('canvas')
  drawPicture(cut, await readPicture(await (await fetch(address)).blob()), upright)
  expect([cut.width, cut.height]).toEqual([300, 300])
  // The radius is 150 around the centre at 150, 150. The point 5, 5 is about 205 away and so
  // black, while 150, 5 is 145 away and keeps its white.
  expect([colourAt(cut, 5, 5), colourAt(cut, 150, 5), colourAt(cut, 294, 294)]).toEqual(['black', 'white', 'black'])
})

test('what is no picture says so', async () => {
  await expect(readPicture(new Blob(['text']))).rejects.toThrow()
})
