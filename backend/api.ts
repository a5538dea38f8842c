import { Hono } from 'hono'
import { HTTPException } from 'hono/http-exception'
import type { ContentfulStatusCode } from 'hono/utils/http-status'
import type { Facts } from './facts/facts.ts'

/** Answers an area's endpoints from the facts. */
export type Endpoints = (api: Hono, facts: Facts) => void

/** Ends a request with one of the backend's errors. */
export const refuse = (status: ContentfulStatusCode, errorName: string, details: object = {}): never => {
  throw new HTTPException(status, { res: Response.json({ errorName, message: errorName, ...details }, { status }) })
}

type Values = Record<string, unknown>

/** The one record that has these values; without it the request ends with a 404. */
export const find = <T extends object>(records: T[], values: Values): T =>
  records.find((record) => matches(record, values)) ?? refuse(404, 'NotFoundError')

/** Records match by text: an id in a path is a text, in the facts often a number. */
export const matches = (record: object, values: Values) =>
  Object.entries(values).every(([name, value]) => String(record[name as keyof typeof record]) === String(value))

/** Takes a record out of its list. */
export const remove = <T extends object>(records: T[], values: Values) =>
  records.splice(records.indexOf(find(records, values)), 1)[0]
