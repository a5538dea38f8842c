import type { Context } from 'hono'
import { type Endpoints, refuse } from './api.ts'
import { readToken } from './tokens.ts'

/** What belongs to a user is answered to that user alone. */
export const protectAccounts: Endpoints = (api, facts) => {
  const protect = (path: string, ownerOf: (c: Context) => string | undefined) =>
    api.use(path, async (c, next) => {
      const owner = ownerOf(c)
      const account = facts.accounts.find(({ id }) => id === owner)
      const authorization = c.req.header('authorization')
      // A new account gets its profile before its owner can sign in.
      const isNew = account && !account.isEmailConfirmed && !authorization
      // The verification service has no token.
      const isFromService = c.req.path.endsWith('/onboarding-flow/usverify')
      if (account && !isNew && !isFromService && (await readToken(authorization)).sub !== account.id)
        refuse(403, 'ForbiddenError')
      await next()
    })

  for (const path of ['/tenant/:tenantId/user/:userId/*', '/tenants/:tenantId/users/:userId/*', '/users/:userId/*'])
    protect(path, (c) => c.req.param('userId'))
  protect('/chats/:id/*', (c) => facts.chats.find(({ id }) => id === c.req.param('id'))?.userId)
}
