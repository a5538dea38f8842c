import { type Endpoints, find } from '../api.ts'

export const accountEndpoints: Endpoints = (api, facts) => {
  const accountOf = (userId: string) => find(facts.accounts, { id: userId })

  api.get('/tenant/:tenantId/user/:userId', (c) =>
    c.json({ ...accountOf(c.req.param('userId')).user, tenantId: Number(c.req.param('tenantId')) }),
  )
  api.get('/tenant/:tenantId/user/:userId/userProfile', (c) =>
    c.json({ ...accountOf(c.req.param('userId')).profile, tenantId: Number(c.req.param('tenantId')) }),
  )
  api.on(['PUT', 'PATCH'], '/tenant/:tenantId/user/:userId/userProfile', async (c) =>
    c.json(Object.assign(accountOf(c.req.param('userId')).profile, await c.req.json<object>())),
  )
}
