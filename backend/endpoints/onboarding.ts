import { type Endpoints, find, refuse } from '../api.ts'
import { completeStep, flowOf } from '../facts/onboardingFlows.ts'

export const onboardingEndpoints: Endpoints = (api, facts) => {
  const path = '/tenants/:tenantId/users/:userId/onboarding-flow'
  const flowOfUser = (userId: string) => facts.onboardingFlows.find((flow) => flow.userId === userId)

  api.on('GET', [path, `${path}/home`], (c) => {
    const flow = flowOfUser(c.req.param('userId'))
    return c.json(flow ? flowOf(flow) : null)
  })
  api.get('/tenants/:tenantId/routing-numbers/:number', (c) => {
    const bankName = facts.banks[c.req.param('number')]
    return c.json(bankName ? { bankName } : null)
  })
  api.post(`${path}/complete-step`, async (c) => {
    const flow = find(facts.onboardingFlows, { userId: c.req.param('userId') })
    const { key, data } = await c.req.json<{ key: string; data: Record<string, unknown> | null }>()
    if (!completeStep(flow, key, data)) refuse(404, 'NotFoundError')
    return c.json(flowOf(flow))
  })
}
