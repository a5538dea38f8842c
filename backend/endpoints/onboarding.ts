/*
 * Takes new hires through their onboarding flow. Both the app's own steps and the return from the
 * verification service go through complete, which updates the stored flow and files a PDF when a
 * paper is done. Those PDFs are ordinary documents of type "onboarding", which filesOf gathers for
 * the check on duplicates and for mailing. The app gets the flow as flowOf presents it, not as it
 * is stored.
 */
import type { Context } from 'hono'
import { type Endpoints, find, refuse } from '../api.ts'
import { completeStep, flowOf, type OnboardingFacts, paperDoneWith } from '../facts/onboardingFlows.ts'
import { readFile } from '../files.ts'
import { newId } from '../records.ts'
import { addDocument } from './documents.ts'

/** The steps that leave a PDF of their own are those for which there is a title. */
const titlesOfPapers = () =>
  (JSON.parse(readFile('texts/en-US/onboarding-keys/stepKeys.json')!.toString()) as { stepKeys: object }).stepKeys

export const onboardingEndpoints: Endpoints = (api, facts) => {
  const user = '/tenants/:tenantId/users/:userId'
  const path = `${user}/onboarding-flow`
  // Missing documents or details count as no files, so a user who has finished no paper yet gets
  // an empty list.
  const filesOf = (userId: string) =>
    (find(facts.accounts, { id: userId }).profile.documents ?? [])
      .filter(({ type }) => type === 'onboarding')
      .flatMap(({ id }) => facts.documentDetails[id]?.urls ?? [])

  /** The app's test page plays the verification service. */
  const reply = (c: Context, flow: OnboardingFacts) =>
    c.json(flowOf(flow, new URL('/usverify-post.html', c.req.url).href))

  const complete = (owner: { tenantId: string; userId: string }, key: string, data: Record<string, unknown> | null) => {
    const flow = find(facts.onboardingFlows, { userId: owner.userId })
    // Refusing here keeps a step that couldn't be completed from leaving a paper.
    if (!completeStep(flow, key, data)) refuse(404, 'NotFoundError')
    const paper = paperDoneWith(flow, key, titlesOfPapers())
    const name = `${paper}.pdf`
    // Not every step finishes a paper, and then the name above goes unused. Comparing names keeps
    // a repeated step from filing the same PDF twice. The entry has no content, so a download
    // falls back to a sample file.
    if (paper && !filesOf(owner.userId).some(({ filename }) => filename === name))
      addDocument(facts, owner, 'onboarding', name, [
        { id: newId(), filename: name, createdAt: new Date().toISOString() },
      ])
    return flow
  }

  // A user without a flow gets null instead of an error: most accounts need no onboarding.
  api.on('GET', [path, `${path}/home`], (c) => {
    const flow = facts.onboardingFlows.find(({ userId }) => userId === c.req.param('userId'))
    return flow ? reply(c, flow) : c.json(null)
  })
  api.get('/tenants/:tenantId/routing-numbers/:number', (c) => {
    const bankName = facts.banks[c.req.param('number')]
    // An unknown bank is null, while an unknown school district below is an empty object.
    return c.json(bankName ? { bankName } : null)
  })
  api.get('/tenants/:tenantId/ohio-school-districts/:number', (c) => {
    const name = facts.schoolDistricts[c.req.param('number')]
    return c.json(name ? { name } : {})
  })
  api.post(`${path}/complete-step`, async (c) => {
    const { key, data } = await c.req.json<{ key: string; data: Record<string, unknown> | null }>()
    return reply(c, complete(c.req.param(), key, data))
  })
  /** The verification service sends its result from the new hire's browser, and leads them back to the app. */
  api.post(`${path}/usverify`, (c) => {
    complete(c.req.param(), 'I9_FORMS_USVERIFY', { i9OnFile: true })
    // Status 303 makes the browser follow with a GET; a 307 would repeat the POST at the app's
    // address.
    return c.redirect('/onboarding', 303)
  })
  api.post(`${user}/send-onboarding-email`, async (c) => {
    const { documentUrlId } = await c.req.json<{ documentUrlId: string }>()
    const { userId } = c.req.param()
    // Only the user's own onboarding files are searched, so other documents can't be mailed this
    // way.
    const { filename } = find(filesOf(userId), { id: documentUrlId })
    const { email } = find(facts.accounts, { id: userId }).user
    // The mail is kept in facts and carries a link to the documents page, not the file.
    facts.mails.push({ to: email, subject: `Your document ${filename}`, link: '/#/onboarding/documents' })
    return c.json({})
  })
}
