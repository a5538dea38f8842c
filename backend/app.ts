/*
 * Puts one Hono app together from the areas' endpoints, all working on the same facts, so a write
 * in one area shows in the reads of another. The REST paths lie under `/rwmBackend`, the identity
 * provider under `/idp`. Registration order is running order: the mail hook wraps everything, then
 * comes the protection of accounts, then the areas.
 */
import { Hono } from 'hono'
import { accountEndpoints } from './endpoints/account.ts'
import { authEndpoints } from './endpoints/auth.ts'
import { branchEndpoints } from './endpoints/branches.ts'
import { caseEndpoints } from './endpoints/cases.ts'
import { chatEndpoints } from './endpoints/chat.ts'
import { configurationEndpoints } from './endpoints/configuration.ts'
import { documentEndpoints } from './endpoints/documents.ts'
import { homeEndpoints } from './endpoints/home.ts'
import { identityProvider } from './identity-provider/endpoints.ts'
import { jobEndpoints } from './endpoints/jobs.ts'
import { linkAccountEndpoints } from './endpoints/linkAccount.ts'
import { onboardingEndpoints } from './endpoints/onboarding.ts'
import { tenantEndpoints } from './endpoints/tenants.ts'
import { textEndpoints } from './endpoints/texts.ts'
import { workEndpoints } from './endpoints/work.ts'
import { profileEndpoints } from './endpoints/profile.ts'
import { protectAccounts } from './protectAccounts.ts'
import { makeFacts } from './facts/facts.ts'
import type { Mail } from './facts/mails.ts'

/**
 * Where two areas answer the same path, the one that stands first here wins.
 */
const areas = [
  textEndpoints,
  configurationEndpoints,
  tenantEndpoints,
  authEndpoints,
  accountEndpoints,
  documentEndpoints,
  caseEndpoints,
  chatEndpoints,
  profileEndpoints,
  linkAccountEndpoints,
  homeEndpoints,
  jobEndpoints,
  branchEndpoints,
  workEndpoints,
  onboardingEndpoints,
]

/** The stand-in for the REST backend and for the identity provider; its replies come from the facts and change them. */
export const makeBackend = (facts = makeFacts(), onMail?: (mail: Mail) => void) => {
  // Some paths of the app begin with a slash of their own, after the one that ends the base address.
  const app = new Hono({ getPath: (request) => new URL(request.url).pathname.replace(/\/{2,}/g, '/') })
  // The mails counted before the handler ran are skipped, so `onMail` gets those added since. It
  // receives a copy whose link is absolute, on the origin of the request; the facts keep the
  // relative one.
  app.use(async ({ req }, next) => {
    const sent = facts.mails.length
    await next()
    for (const mail of facts.mails.slice(sent)) onMail?.({ ...mail, link: new URL(mail.link, req.url).href })
  })
  const api = app.basePath('/rwmBackend')
  // This has to precede the areas: a handler that answers ends the chain, and a check registered
  // after it would not run.
  protectAccounts(api, facts)
  for (const area of areas) area(api, facts)
  identityProvider(app.basePath('/idp'), facts)
  // Reached when no route matches. A record that `find` misses throws its own 404 and leaves no
  // warning here.
  app.notFound((c) => {
    console.warn(`The stand-in backend has no answer for ${c.req.method} ${c.req.path}`)
    return c.json({ errorName: 'NotFoundError', message: 'NotFoundError' }, 404)
  })
  return app
}
