/*
 * Uploads files through the input that SelectFileButton renders, and checks the names that reach
 * onSelected.
 */
import { expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { SelectFileButton } from '#/components/documents/SelectFileButton.tsx'
import { renderInApp } from '../../../tests/helpers/renderInApp.tsx'

test("a file can be chosen twice, and an iPhone's photos don't share a name", async () => {
  const chosen: string[] = []
  const screen = await renderInApp(
    <SelectFileButton onSelected={(files) => chosen.push(...files.map(({ name }) => name))} />,
  )
  const input = screen.container.querySelector('input')!
  for (const name of ['cv.pdf', 'cv.pdf', 'image.jpg', 'image.jpg'])
    await userEvent.upload(input, new File(['content'], name))
  await vi.waitFor(() => expect(chosen).toHaveLength(4))
  const photo = expect.stringMatching(/^takenImage_\w{10}\.jpg$/)
  expect(chosen).toEqual(['cv.pdf', 'cv.pdf', photo, photo])
  // Four choices leave three names: the two cv.pdf count as one, while each photo has got a name
  // of its own.
  expect(new Set(chosen).size).toBe(3)
})
