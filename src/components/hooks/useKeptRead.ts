import { type LoadOfUser, useOwnRead } from '#/components/hooks/useOwnRead.ts'

/**
 * `useOwnRead` for lists and what else is only looked at: the next visit starts from what this one has brought, while it is
 * asked for anew. The name is the reply's in the whole app, and that of its records' saves. Not for forms: they would start
 * from old values.
 */
export const useKeptRead = <Data>(load: LoadOfUser<Data>, name: string) =>
  useOwnRead(load, name, { record: name, keptAs: name })
