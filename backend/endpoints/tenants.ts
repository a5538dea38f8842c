/*
 * Shows and changes tenants. Facts wrap each tenant's record together with values that aren't sent
 * as part of it, such as latestVersion, so the routes unwrap the record first.
 */
import { type Endpoints, find } from '../api.ts'

export const tenantEndpoints: Endpoints = (api, facts) => {
  // The brand isn't looked at: each one gets all tenants.
  api.get('/brands/:brand', (c) => c.json(facts.tenants.map(({ record }) => record)))
  api.get('/tenant/:tenantId', (c) => c.json(find(facts.tenants, { id: c.req.param('tenantId') }).record))
  api.patch('/tenant/:tenantId', async (c) => {
    const tenant = find(facts.tenants, { id: c.req.param('tenantId') })
    return c.json(Object.assign(tenant.record, await c.req.json<object>()))
  })
  api.get('/tenants/:tenantId/force-update/:platform', (c) =>
    c.json({ latestVersion: find(facts.tenants, { id: c.req.param('tenantId') }).latestVersion }),
  )
}
