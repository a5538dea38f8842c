/*
 * Opens a long list of screens, each as the kind of visitor who would see it, and fails on script
 * errors, on a page that vanishes again, on missing text or on poor legibility. Each pair of
 * visitor and route becomes a test of its own, so one broken screen does not hide the others. The
 * later tests look at layout: long words on narrow screens, and what comes out on paper. They
 * share a small measuring function that runs inside the page and returns plain values to the test.
 */
import { expect, type Page } from '@playwright/test'
import { inDays } from '../backend/facts/dates.ts'
import { makeFacts } from '../backend/facts/facts.ts'
import { chooseTenant, signIn, test } from './helpers/backend.ts'
import { expectLegible } from './helpers/legible.ts'

/**
 * The route to a day's hours needs the id of today's entry in the week s1w5, which changes with
 * the date. It is looked up in a set of facts made here, so it fits only as long as the backend's
 * facts get the same ids.
 */
const today = makeFacts().timesheetDetails.find(
  ({ timesheetId, weekDay }) => timesheetId === 's1w5' && weekDay.startsWith(inDays(0)),
)!

/**
 * Who opens which screens: the name of an account, a candidate to whom the news are new, a guest,
 * or nobody who has chosen a tenant yet.
 */
const visits: Record<string, string[]> = {
  nobody: ['/'],
  guest: [
    '/',
    '/idle',
    '/force-update',
    '/t-a',
    '/login',
    '/password/forgot',
    '/password/reset?tenantId=100&code=u1',
    '/account/sign-up',
    '/account/personal-details/country-picker',
    '/account/terms-of-use',
    '/account/privacy-policy',
    '/account/sms-preferences',
    '/signup/industries',
    '/signup/branches',
    '/signup/branches/search',
    '/branches',
    '/branches/search',
    '/branches?address=2400 Meadowvale Boulevard',
    '/aadlogin/token',
    '/home',
    '/mega-menu',
    '/notifications',
    '/job',
    '/search',
    '/search/fillin-locations',
    '/favorite-jobs',
    '/application/job-description/j1',
    '/profile/availability',
    '/contact-us',
    '/no/such/page',
  ],
  newcomer: ['/home'],
  associate: [
    '/home',
    '/mega-menu',
    '/notifications',
    '/faq',
    '/disclaimer',
    '/payroll/sick-leave-pay',
    '/profile/availability',
    '/documents',
    '/documents/add-new-document',
    '/documents/select-document',
    '/job/assignments',
    '/job/my-assignments',
    '/job/s1/details',
    '/job/check-in/s1',
    '/job/check-in/s1/onboarding',
    '/job/check-in/s1/send-message',
    `/job/check-in/s1/hours/${today.id}`,
    '/timesheets',
    '/timesheets?h=true',
    '/timesheet-details/s1w5',
    '/timesheet-details/s2w1',
    '/event-requests',
    '/event-requests/add',
    '/event-requests/e2',
    '/event-requests/documents/select-document',
    '/contact-us',
    '/contact-us/case-details/00004711',
    '/contact-us/case-comment/00004711',
    '/contact-us/add-case',
    '/contact-us/upload/caseAttachment',
    '/chat',
    '/chat/previous-conversation/c1',
  ],
  candidate: [
    '/search',
    '/search/results/filter',
    '/favorite-jobs',
    '/recommended-jobs',
    '/job-alerts',
    '/job-alerts/add',
    '/application/apply-for-job/j3',
    '/application/apply-for-job-personal-details/j3',
    '/application/update-cv/j3',
    '/application/add-a-cv',
    '/application/add-a-cover-letter',
    '/job',
    '/job/application/a1',
    '/job/application/a3',
    '/job/application/a1/cancel',
    '/link-account/confirm-password',
    '/account-settings/confirm-password',
    '/account',
    '/account-settings/change-country-region',
    '/account-settings/language',
    '/account-settings/terms-of-use',
    '/account-settings/privacy-policy',
    '/account-settings/notifications',
    '/account-settings/marketing-communication',
    '/account-settings/sms-preferences',
    '/account-settings/data-history',
    '/account-settings/deactivate-account',
    '/account-settings/delete-account',
    '/account-settings/unsubscribe-account',
    '/account-settings/change-email/provide-existing',
    '/account-settings/change-password/provide-existing',
    '/account-settings/touch-id',
    '/account-settings/face-id',
    '/profile',
    '/profile/personal-details',
    '/profile/photo',
    '/profile/skills',
    '/profile/skills/find-skill',
    '/profile/skills/zarvo',
    '/profile/education',
    '/profile/add-education',
    '/profile/edit-education/e1',
    '/profile/work-experience',
    '/profile/add-work-experience',
    '/profile/edit-work-experience/w2',
    '/profile/take-photo',
    '/profile/cv-cover-letter',
    '/profile/upload-document/cv',
    '/profile/upload-document/coverLetter',
    '/profile/cover-letter-take-photo',
  ],
  newhire: ['/onboarding', '/onboarding/congratulations', '/onboarding/documents'],
}

/** Tells when a page that had been drawn gives way to a spinner again: React hides it until it has all it needs. */
const reportWaits = (page: Page) =>
  page.addInitScript(() => {
    // Looks for a direct child of the app's frame that gets an inline "display: none !important".
    // The reported error arrives in the test as a "pageerror" event and so joins the other faults.
    const watcher = new MutationObserver((changes) => {
      for (const { target } of changes)
        if (target instanceof HTMLElement && target.matches('.app > [style*="display: none !important"]'))
          reportError(new Error('The page vanished again: name its texts in the route table'))
    })
    // Naming an attribute to filter by turns on the watch for attributes. Observing the document
    // itself works before the page has any elements, which is when this script runs.
    watcher.observe(document, { subtree: true, attributeFilter: ['style'] })
  })

for (const [visitor, routes] of Object.entries(visits))
  for (const route of routes)
    test(`${visitor} at ${route}: complete, legible and inside the page`, async ({ page }) => {
      const faults: string[] = []
      // Must listen before the first navigation, or errors thrown while the page starts would be
      // lost.
      page.on('pageerror', ({ message }) => faults.push(message))
      await reportWaits(page)
      // Most names of visitors are names of accounts and go straight to the sign-in. The
      // exceptions are the guest, who only has a tenant, the newcomer, a candidate without news
      // seen, and nobody, who gets no preparation.
      if (visitor === 'guest') await chooseTenant(page)
      else if (visitor === 'newcomer') await signIn(page, 'candidate', { news: 'none' })
      else if (visitor !== 'nobody') await signIn(page, visitor)
      // What is still fading in has no colours to judge.
      await page.emulateMedia({ reducedMotion: 'reduce' })
      await page.goto(`/#${route}`)
      await page.waitForLoadState('networkidle')
      // An empty page would pass the checks below without a fault, so at least one word character
      // has to be there first.
      await expect(page.locator('#root')).toContainText(/\w/)
      expect(faults).toEqual([])
      await expectLegible(page)
    })

/** What sticks out of the screen, but for headings that end in an ellipsis. */
const cutTexts = (page: Page) =>
  page.evaluate(() => {
    const found: string[] = []
    // Text nodes are measured, not elements, because a box can fit the screen while the word in it
    // runs over the edge.
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
    const range = document.createRange()
    while (texts.nextNode()) {
      range.selectNodeContents(texts.currentNode)
      // With an ellipsis the range still measures the full text, so such a heading would count as
      // cut although it is shortened on purpose.
      const isShortened = getComputedStyle(texts.currentNode.parentElement!).textOverflow === 'ellipsis'
      // With a window 400 pixels wide, a text ending at 401 is reported and one ending at 400 is
      // not.
      if (!isShortened && range.getBoundingClientRect().right > innerWidth) found.push(texts.currentNode.textContent!)
    }
    return found
  })

test('a word that is wider than the phone wraps, wherever it comes from', async ({ page, backend }) => {
  const word = 'Unterzeichnungsbestätigung_der_Zusammenarbeitsvereinbarung.pdf'
  const { applications, jobs, notifications } = backend.facts
  // The jobs within applications are changed as well as those in the list, so the word also
  // reaches the screen of an application.
  for (const job of [...jobs, ...applications.map(({ job }) => job!)])
    Object.assign(job, { title: word, location: word })
  for (const { message } of notifications) Object.assign(message!, { title: word, body: word })
  await signIn(page, 'candidate')
  for (const path of [
    '/notifications',
    '/recommended-jobs',
    '/application/job-description/j1',
    '/job/application/a1',
  ]) {
    await page.goto(`/#${path}`)
    // The word must be on the screen before anything is measured: a page still loading has nothing
    // that could stick out.
    await expect(page.getByRole('main').getByText(word).first()).toBeVisible()
    // The path is given as the message, so a failure tells which screen it was.
    expect(await cutTexts(page), path).toEqual([])
  }
})

for (const width of [412, 1280])
  test(`a page of ${width} pixels is printed to its end`, async ({ page }) => {
    await page.setViewportSize({ width, height: 800 })
    await signIn(page, 'candidate')
    await page.goto('/#/recommended-jobs')
    // The button shows that the list is drawn. Before that the page might be short enough to fit
    // by itself.
    await expect(page.getByRole('button', { name: 'Load more' })).toBeVisible()
    await page.emulateMedia({ media: 'print' })
    const cut = () =>
      page.getByRole('main').evaluate((main) => {
        // Either of the two elements could scroll and so cut the print. A content 2000 pixels high
        // in a frame of 800 would give 1200, and zero means that nothing is hidden.
        const frames = [main, main.parentElement!]
        return frames.map(({ scrollHeight, clientHeight }) => scrollHeight - clientHeight)
      })
    await expect.poll(cut).toEqual([0, 0])
  })

test('a short page takes one sheet of paper, a list of jobs as many as it needs', async ({ page }) => {
  await signIn(page, 'candidate')
  // Counts the page objects in the raw PDF. The word boundary leaves out "/Type /Pages", the node
  // that only groups them, and latin1 turns each byte into one character, so binary parts do no
  // harm.
  const sheets = async () => (await page.pdf({ format: 'A4' })).toString('latin1').match(/\/Type \/Page\b/g)!.length
  await page.goto('/#/application/job-description/j4')
  await expect(page.getByText('Weld steel frames')).toBeVisible()
  expect(await sheets()).toBe(1)
  await page.goto('/#/search')
  await page.getByRole('button', { name: 'Search', exact: true }).click()
  await expect(page.getByRole('article').first()).toBeVisible()
  // Three sheets or more prove that the list runs on over the paper and is not cut after the first
  // screen.
  expect(await sheets()).toBeGreaterThan(2)
})
