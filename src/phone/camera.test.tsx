/*
 * Films random noise with takePicture and checks that the JPEG which comes back keeps to the byte
 * limit and has the expected width; it needs a browser's own canvas, video and JPEG encoder.
 */
import { expect, test } from 'vitest'
import { takePicture } from '#/phone/camera.ts'

/** A camera that sees what a JPEG holds worst. */
const filmNoise = async (width: number, height: number) => {
  const canvas = document.createElement('canvas')
  Object.assign(canvas, { width, height })
  const context = canvas.getContext('2d')!
  const noise = context.createImageData(width, height)
  // getRandomValues throws when asked for more than 65,536 bytes at once, so the 1200 × 800 × 4 =
  // 3,840,000 bytes are filled piece by piece.
  for (let start = 0; start < noise.data.length; start += 65_536)
    crypto.getRandomValues(noise.data.subarray(start, start + 65_536))
  context.putImageData(noise, 0, 0)
  const video = document.createElement('video')
  Object.assign(video, { srcObject: canvas.captureStream(), muted: true })
  await video.play()
  return video
}

test.each([
  { limit: 'without need', maxBytes: 10_000_000, width: 1200 },
  { limit: 'only where it must be', maxBytes: 300_000, width: 600 },
])('a picture fits the limit, and is made smaller $limit', async ({ maxBytes, width }) => {
  const picture = await takePicture(await filmNoise(1200, 800), maxBytes)
  expect(picture.size).toBeLessThanOrEqual(maxBytes)
  expect(picture.type).toBe('image/jpeg')
  // A width of 600 means one halving, after the three qualities at 1200 were all too large.
  expect((await createImageBitmap(picture)).width).toBe(width)
})
