import { Hono } from 'hono'
import { accountEndpoints } from './endpoints/account.ts'
import { authEndpoints } from './endpoints/auth.ts'
import { configurationEndpoints } from './endpoints/configuration.ts'
import { homeEndpoints } from './endpoints/home.ts'
import { identityProvider } from './endpoints/identityProvider.ts'
import { jobEndpoints } from './endpoints/jobs.ts'
import { profileEndpoints } from './endpoints/profile.ts'
import { tenantEndpoints } from './endpoints/tenants.ts'
import { textEndpoints } from './endpoints/texts.ts'
import { workEndpoints } from './endpoints/work.ts'
import { makeFacts } from './facts/facts.ts'

const areas = [
  textEndpoints,
  configurationEndpoints,
  tenantEndpoints,
  authEndpoints,
  accountEndpoints,
  profileEndpoints,
  homeEndpoints,
  jobEndpoints,
  workEndpoints,
]

/** The stand-in for the REST backend and for the identity provider; its replies come from the facts and change them. */
export const makeBackend = (facts = makeFacts()) => {
  // Some paths of the app begin with a slash of their own, after the one that ends the base address.
  const app = new Hono({ getPath: (request) => new URL(request.url).pathname.replace(/\/{2,}/g, '/') })
  const api = app.basePath('/rwmBackend')
  for (const area of areas) area(api, facts)
  identityProvider(app.basePath('/idp'), facts)
  app.notFound((c) => {
    console.warn(`The stand-in backend has no answer for ${c.req.method} ${c.req.path}`)
    return c.json({ errorName: 'NotFoundError', message: 'NotFoundError' }, 404)
  })
  return app
}
