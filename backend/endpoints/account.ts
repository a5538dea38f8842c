import { type Endpoints, find } from '../api.ts'

export const accountEndpoints: Endpoints = (api, facts) => {
  api.get('/tenant/:tenantId/user/:userId', (c) => c.json(find(facts.accounts, { id: c.req.param('userId') }).user))
}
