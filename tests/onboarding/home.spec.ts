/*
 * Checks what surrounds the single steps: the list of tasks on home, the way out of the
 * onboarding, and the archive of signed papers. The tests write flows, profile documents and
 * document details straight into `backend.facts` before opening a page, then go through the app as
 * a user would. A document needs both an entry in the profile, which puts it on the list, and
 * details under the same id, which supply its files.
 */
import { expect } from '@playwright/test'
import type { UserDocument } from '#/lib/records/user.ts'
import { test } from '../helpers/backend.ts'
import { expectLegible } from '../helpers/legible.ts'
import { breakDown, holdBack, openMenu, route } from '../helpers/steps.ts'
import { goOn, open, setSteps, sign } from '../helpers/onboardingSteps.ts'

test('home shows what is done, open and later, and each entry leads to the step that is due', async ({
  page,
  backend,
}) => {
  const [flow] = backend.facts.onboardingFlows
  // Completes one group and leaves the others open, so that done, open and later entries appear
  // side by side.
  for (const step of flow!.steps) step.isDone = step.stepGroup === 'GET_STARTED'
  // Home shows this group under its bare key, `EXTRAS`, and as locked while earlier tasks are
  // open.
  flow!.steps.push({ key: 'PAYMENT_CRYPTO', stepGroup: 'EXTRAS', isDone: false, data: null })
  await open(page, '/onboarding')
  const entries = page.getByRole('listitem')
  // The name of the group and its state are separate texts that run together here: "Get started"
  // and "Done".
  await expect(entries.nth(0)).toHaveText('Get startedDone')
  await expect(entries.nth(1)).toHaveText('Your right to workOpen')
  await expect(entries.last()).toHaveText('EXTRASComplete the open tasks first')
  await expectLegible(page)
  // Even the entry of a finished group leads to the step that is due, not back into its own steps.
  await entries.first().getByRole('button').click()
  await expect(page.getByRole('heading', { name: 'Your right to work', level: 1 })).toBeVisible()
  expect(route(page)).toBe('/onboarding/i9-forms-details')

  await page.getByRole('button', { name: 'Close' }).click()
  await entries.first().waitFor()
  const leave = page.getByRole('banner').getByRole('button', { name: 'Close' })
  // Closing asks first. "Keep going" must leave home as it was, so that the same button can ask a
  // second time.
  await leave.click()
  await page.getByRole('button', { name: 'Keep going' }).click()
  await expect(page.getByRole('dialog')).toBeHidden()
  await leave.click()
  await page.getByRole('button', { name: 'Finish later' }).click()
  await expect(page).toHaveURL(/#\/home$/)
})

test('a signed paper is found in the menu, opened and mailed; then the onboarding says that it is over', async ({
  page,
  backend,
}) => {
  setSteps(backend.facts, 'I9_ARBITRATION_AGREEMENT')
  const { profile } = backend.facts.accounts.find(({ id }) => id === 'h1')!
  // Has no `name`, and its details below list no files. The list must still show it, under a
  // general title.
  const nameless = { id: 'd0', tenantId: 101, userId: 'h1', type: 'onboarding', createdAt: '2026-01-05' }
  profile.documents!.push(nameless as UserDocument)
  backend.facts.documentDetails.d0 = { urls: [] }
  await open(page, '/onboarding/i9-arbitration-agreement')
  await goOn(page, 'Ready to e-sign')
  await sign(page)
  await page.getByRole('heading', { name: 'Congratulations' }).waitFor()
  await page.getByRole('button', { name: 'Close' }).click()
  await expect(page.getByRole('heading', { name: 'We are looking through your papers' })).toBeVisible()
  await expectLegible(page)
  await page.getByRole('button', { name: 'Done' }).click()

  await openMenu(page)
  await page.getByRole('button', { name: 'My employment' }).click()
  await page.getByRole('button', { name: 'Onboarding documents' }).click()
  const search = page.getByLabel('Search your documents')
  const paper = page.getByRole('heading', { name: 'Agreement on settling disputes' })
  await expect(page.getByRole('heading', { name: 'Onboarding document' })).toBeVisible()
  await search.fill('handbook')
  await expect(paper).toBeHidden()
  // The capitals show that the search ignores case and looks at the title on display, "Agreement
  // on settling disputes".
  await search.fill('SETTLING')
  await paper.dblclick()
  await page.getByRole('button', { name: 'Send me this' }).waitFor()
  await expectLegible(page)
  // Starts waiting before the click, or a quick download could be missed.
  const download = page.waitForEvent('download')
  await page.getByRole('button', { name: 'I9_ARBITRATION_AGREEMENT.pdf' }).click()
  expect((await download).suggestedFilename()).toBe('I9_ARBITRATION_AGREEMENT.pdf')

  const send = page.getByRole('button', { name: 'Send me this by email' })
  const repair = await breakDown(page, /send-onboarding-email/)
  await send.click()
  await expect(page.getByRole('alert')).toHaveCount(1)
  await repair()
  await send.click()
  await expect(page.getByText('We have sent the document')).toBeVisible()
  // The comparison covers the whole array, so the failed first try must not have left a mail
  // behind.
  expect(backend.facts.mails).toEqual([expect.objectContaining({ to: 'newhire@example.com' })])
  await page.reload()
  await expect(search).toBeVisible()
  expect(route(page)).toBe('/onboarding/documents')
})

test('of two signed papers tapped in a row, the last one opens', async ({ page, backend }) => {
  const { profile } = backend.facts.accounts.find(({ id }) => id === 'h1')!
  for (const name of ['PAPERWORK_CONTACT', 'DISCLOSURE_DRUG']) {
    const paper = { id: name, name: `${name}.pdf`, tenantId: 101, userId: 'h1', type: 'onboarding' }
    profile.documents!.push(paper as UserDocument)
    backend.facts.documentDetails[name] = { urls: [{ id: name, filename: `${name}.pdf`, createdAt: '2026-01-05' }] }
  }
  // Both details are held back before either paper is tapped, so the test alone decides which
  // arrives first.
  const releases = [
    await holdBack(page, /document.*PAPERWORK_CONTACT/),
    await holdBack(page, /document.*DISCLOSURE_DRUG/),
  ]
  await open(page, '/onboarding/documents')
  await page.getByText('PAPERWORK_CONTACT.pdf').click()
  await page.getByText('DISCLOSURE_DRUG.pdf').click()
  const former = page.waitForResponse(/PAPERWORK_CONTACT/)
  // Lets the paper tapped first arrive first. An app that opens whatever comes in would now show
  // `PAPERWORK_CONTACT`, although the last tap was on `DISCLOSURE_DRUG`.
  releases[0]!()
  await former
  releases[1]!()
  await page.getByRole('button', { name: 'Send me this by email' }).waitFor()
  await expect(page.getByRole('button', { name: 'DISCLOSURE_DRUG.pdf' })).toBeVisible()
})
