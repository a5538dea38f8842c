import type { Application } from '#/lib/records/assignment.ts'

/** The application's events, the newest first. */
export const newestFirst = ({ history }: Application) =>
  (history ?? []).toSorted((one, other) => Date.parse(other.createdAt) - Date.parse(one.createdAt))
