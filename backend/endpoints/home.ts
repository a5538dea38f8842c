/*
 * Serves what surrounds the job search: news, questions, notifications, availability, daily pay
 * and the state of app and backend. Most answers come straight from facts, and writes change those
 * same objects, so later reads show them. Daily pay takes two steps: one route hands out a token
 * with an address, and the other plays the provider that receives the token.
 */
import { type Endpoints, find, remove } from '../api.ts'
import { resultPage } from '../records.ts'

export const homeEndpoints: Endpoints = (api, facts) => {
  api.get('/tenants/:tenantId/guest/news', (c) => c.json(facts.news.guest))
  api.get('/tenants/:tenantId/users/:userId/news', (c) => c.json(facts.news.user))
  api.get('/tenant/:tenantId/user/:userId/faq', (c) => c.json(facts.faq))
  api.get('/faq', (c) => c.json({ FAQUrl: 'https://www.example.com/faq' }))

  // Guests have notifications too, kept under the user id "guest".
  const notificationsOf = (userId: string) => facts.notifications.filter((one) => one.userId === userId)
  const notifications = '/tenants/:tenantId/users/:userId/notifications'
  api.get('/tenants/:tenantId/guest/notifications', (c) => c.json(resultPage(notificationsOf('guest'))))
  api.get(notifications, (c) => {
    const own = notificationsOf(c.req.param('userId'))
    // The total comes after the page's own fields and so wins over one of the same name. It counts
    // the unread ones of the whole list, not of the page: 30 notifications with 4 unread give 4.
    return c.json({ ...resultPage(own, c.req.query('offset')), total: own.filter(({ isRead }) => !isRead).length })
  })
  api.on(['POST', 'DELETE'], `${notifications}/token`, (c) => c.json(true))
  api.get(`${notifications}/preferences`, (c) => c.json(facts.notificationPreference))
  // Fields that the body leaves out keep their values.
  api.put(`${notifications}/preferences`, async (c) =>
    c.json(Object.assign(facts.notificationPreference, await c.req.json<object>())),
  )
  api.patch(`${notifications}/:id`, (c) =>
    c.json(Object.assign(find(facts.notifications, { id: c.req.param('id') }), { isRead: true, disabled: true })),
  )
  api.delete(`${notifications}/:id`, (c) =>
    c.json({ ...remove(facts.notifications, { id: c.req.param('id') }), disabled: true }),
  )

  const availability = '/tenant/:tenantId/associate/:userId/availability'
  // An unset availability is sent as null, because undefined has no form in JSON.
  api.get(availability, (c) =>
    c.json(find(facts.accounts, { id: c.req.param('userId') }).user.availableForWork ?? null),
  )
  api.put(availability, async (c) => {
    const { user } = find(facts.accounts, { id: c.req.param('userId') })
    // isAvailable comes first, so it is only a default that the body can override.
    user.availableForWork = { isAvailable: true, ...(await c.req.json<{ date: string }>()) }
    return c.json(user.availableForWork)
  })
  api.post('/tenants/:tenantId/users/:userId/sick-leave-url', (c) =>
    c.json({ sickLeaveUrl: 'https://sick-leave.example.com/' }),
  )
  // The address is built on that of the request, so it fits whatever host and port the app used.
  api.get('/tenants/:tenantId/users/:userId/daily-pay', (c) =>
    c.json({ token: 'development', url: new URL('/rwmBackend/daily-pay-provider', c.req.url).href }),
  )
  api.post('/daily-pay-provider', async (c) => {
    const { token } = await c.req.parseBody()
    return c.html(
      `<!doctype html><title>Daily Pay</title><p>${token === 'development' ? 'Welcome to daily pay.' : 'Unknown user.'}`,
    )
  })
  api.get('/update', (c) => c.json(facts.update))
  api.get('/health', (c) => c.json({ status: 'ok', version: '1.0.0', service: 'Stand-in backend' }))
}
