import type { Context, Hono } from 'hono'
import { find, matches, remove } from './api.ts'

let lastId = 1000
/** An id that no other record has. */
export const newId = () => `r${++lastId}`

const pageSize = 10

/** The records from an offset on, with what a caller needs to ask for more. */
export const resultPage = <T>(records: T[], offset: string | number = 0, size = pageSize) => {
  const end = Number(offset) + size
  return {
    result: records.slice(end - size, end),
    total: records.length,
    hasMore: end < records.length,
    nextIndex: end,
  }
}

const now = () => new Date().toISOString()

const named = (c: Context) => ({ id: c.req.param('id'), userId: c.req.param('userId') })

/** The record as the backend sends it: it names the tenant that has asked. */
export const withTenant = <T extends object>(c: Context, record: T) => ({
  ...record,
  tenantId: Number(c.req.param('tenantId')),
})

/** The usual endpoints of a user's records under a path with ":userId": list, one, add, change and remove. */
export const userRecords = <T extends { id: string; userId: string }>(api: Hono, path: string, records: T[]) => {
  api.get(path, (c) =>
    c.json(
      records
        .filter((record) => matches(record, { userId: c.req.param('userId') }))
        .map((record) => withTenant(c, record)),
    ),
  )
  api.get(`${path}/:id`, (c) => c.json(withTenant(c, find(records, named(c)))))
  api.post(path, async (c) => {
    const record = { ...(await c.req.json<T>()), id: newId(), userId: c.req.param('userId')!, updatedAt: now() }
    records.push(record)
    return c.json(withTenant(c, record))
  })
  api.on(['PUT', 'PATCH'], `${path}/:id`, async (c) =>
    c.json(withTenant(c, Object.assign(find(records, named(c)), await c.req.json<Partial<T>>(), { updatedAt: now() }))),
  )
  api.delete(`${path}/:id`, (c) => c.json(remove(records, named(c))))
}
