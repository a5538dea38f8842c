/*
 * Takes photos with a simulated camera and follows them to where they are used: a cover letter, an
 * absence, a profile photo. Most of the work lies in what goes wrong on the way, such as an upload
 * that fails or a camera closed too early. Recorded calls and stored documents show whether a
 * picture was really sent, and how often.
 */
import { expect } from '@playwright/test'
import { launchOptions } from '../chromium.ts'
import { signIn, test } from './helpers/backend.ts'
import { openAs, press } from './helpers/steps.ts'

/**
 * Chromium then supplies a generated video stream and grants access to it without asking.
 */
const camera = ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream']

// The arguments are joined by hand, since args given alone would replace the shared list instead
// of adding to it.
test.use({ launchOptions: { ...launchOptions, args: [...launchOptions.args, ...camera] } })

test('a photo of a cover letter is uploaded', async ({ page, backend }) => {
  await signIn(page, 'associate')
  await page.goto('/#/profile/cv-cover-letter')
  await page.getByRole('button', { name: 'Upload a cover letter' }).click()
  await page.getByRole('button', { name: 'Take a photo' }).click()
  // Closes the camera once without a picture, to see that it opens a second time.
  await page.getByRole('button', { name: 'Close' }).click()
  await page.getByRole('button', { name: 'Take a photo' }).click()
  await page.getByRole('button', { name: 'Take photo' }).click()
  await expect(page.getByText('coverLetter.jpg')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Replace your cover letter' })).toBeVisible()
  expect(backend.callsTo(/^POST .*document/)).toHaveLength(1)
})

test('a photo goes with an absence also where the tenant takes no other pictures', async ({ page, backend }) => {
  const { config } = backend.facts.configuration.find(({ feature }) => feature === 'AllowedDocumentExtension')!
  // Only pdf is allowed for these documents, yet the jpg from the camera must be accepted. Set
  // before the app opens and reads its configuration.
  Object.assign(config!, { documentFileTypes: { eventRequestDocuments: ['pdf'] } })
  await openAs(page, 'associate', '/event-requests')
  await press(page, 'Ask for an absence')
  await press(page, 'Add a document')
  await press(page, 'Take a photo')
  await press(page, 'Take photo')
  await expect(page.getByText(/^takenImage_.*jpg$/)).toBeVisible()
})

test('a photo that fails to arrive can be taken again', async ({ page, backend }) => {
  await signIn(page, 'associate')
  // Fails the first upload only. The second press gets through to the backend.
  await page.route(/documentRawData/, (route) => route.fulfill({ status: 500 }), { times: 1 })
  await page.goto('/#/profile/cover-letter-take-photo')
  const button = page.getByRole('button', { name: 'Take photo' })
  await button.click()
  await expect(page.getByRole('heading', { name: 'Please try again' })).toBeVisible()
  await button.click()
  await expect(page.getByText('coverLetter.jpg')).toBeVisible()
  const documents = backend.facts.accounts.find(({ id }) => id === 'u2')!.profile.documents!
  // The failed attempt must not leave a second cover letter behind.
  expect(documents.filter(({ type }) => type === 'coverLetter')).toHaveLength(1)
})

for (const { camera, path, take } of [
  { camera: 'portraits', path: '/profile/photo', take: 'Take a photo' },
  { camera: 'papers', path: '/profile/upload-document/coverLetter', take: 'Take photo' },
])
  test(`a camera for ${camera} that is closed while its picture is being made leads nobody on`, async ({
    page,
    backend,
  }) => {
    // The picture is ready when the test says so.
    await page.addInitScript(() => {
      // Holds the finished picture back until the develop event. The mark on the root element is
      // set after the callback has run, so waiting for it proves that the late picture was
      // delivered.
      HTMLCanvasElement.prototype.toBlob = (keep) =>
        document.addEventListener('develop', () => {
          keep(new Blob(['picture']))
          document.documentElement.dataset.isDeveloped = 'true'
        })
    })
    await openAs(page, 'associate', path)
    await press(page, 'Take a photo')
    const view = page.locator('.camera-container')
    await expect(view).toBeVisible()
    await press(page, take)
    await press(page, 'Close')
    await expect(view).toHaveCount(0)
    await page.evaluate(() => document.dispatchEvent(new Event('develop')))
    await expect(page.locator('[data-is-developed]')).toBeAttached()
    // The button is still there and opens the camera anew, so the late picture neither moved the
    // user on nor, as the last check shows, was uploaded.
    await press(page, 'Take a photo')
    await expect(view).toBeVisible()
    expect(backend.callsTo(/^POST .*document/)).toEqual([])
  })
