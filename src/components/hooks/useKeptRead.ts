import { type LoadOfUser, type OwnRead, useOwnRead } from '#/components/hooks/useOwnRead.ts'

/** A read that has something to show until its reply is there. */
export const startingFrom = <Data>(read: OwnRead<Data>, earlier: Data | null | undefined): OwnRead<Data> => ({
  ...read,
  data: read.data === undefined ? earlier : read.data,
  set: (next) => read.set(next instanceof Function ? (held) => next(held ?? (earlier as Data)) : next),
})

/**
 * `useOwnRead` for lists and what else is only looked at: the next visit starts from what this one has brought, while it is
 * asked for anew. The name is the reply's in the whole app, and that of its records' saves. Not for forms: they would start
 * from old values.
 */
export const useKeptRead = <Data>(load: LoadOfUser<Data>, name: string) =>
  useOwnRead(load, name, { record: name, keptAs: name })
