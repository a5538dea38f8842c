import { Hono } from 'hono'

/** The stand-in for the REST backend, with facts of its own for each call. */
export const makeBackend = () => {
  const app = new Hono().basePath('/rwmBackend')
  app.get('/tenant/:tenantId', (c) => c.json({ id: Number(c.req.param('tenantId')), alias: '', isEnabled: true }))
  return app
}
