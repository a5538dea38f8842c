import { expect } from '@playwright/test'
import { launchOptions } from '../chromium.ts'
import { signIn, test } from './helpers/backend.ts'

const camera = ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream']

test.use({ launchOptions: { ...launchOptions, args: [...launchOptions.args, ...camera] } })

test('a photo of a cover letter is uploaded', async ({ page, backend }) => {
  await signIn(page, 'associate')
  await page.goto('/#/profile/cv-cover-letter')
  await page.getByRole('button', { name: 'Upload a cover letter' }).click()
  await page.getByRole('button', { name: 'Take a photo' }).click()
  await page.getByRole('button', { name: 'Close' }).click()
  await page.getByRole('button', { name: 'Take a photo' }).click()
  await page.getByRole('button', { name: 'Take photo' }).click()
  await expect(page.getByText('coverLetter.jpg')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Replace your cover letter' })).toBeVisible()
  expect(backend.callsTo(/^POST .*document/)).toHaveLength(1)
})

test('a photo that fails to arrive can be taken again', async ({ page, backend }) => {
  await signIn(page, 'associate')
  await page.route(/documentRawData/, (route) => route.fulfill({ status: 500 }), { times: 1 })
  await page.goto('/#/profile/cover-letter-take-photo')
  const button = page.getByRole('button', { name: 'Take photo' })
  await button.click()
  await expect(page.getByRole('heading', { name: 'Please try again' })).toBeVisible()
  await button.click()
  await expect(page.getByText('coverLetter.jpg')).toBeVisible()
  const documents = backend.facts.accounts.find(({ id }) => id === 'u2')!.profile.documents!
  expect(documents.filter(({ type }) => type === 'coverLetter')).toHaveLength(1)
})
