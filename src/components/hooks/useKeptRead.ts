import { type LoadOfUser, useOwnRead } from '#/components/hooks/useOwnRead.ts'

/**
 * `useOwnRead` for lists and the like: the next visit starts from what this one has brought, while it is asked for anew. The
 * name is the reply's in the whole app, and that of its records' saves. A form that starts from it takes the news over where
 * its user has changed nothing.
 */
export const useKeptRead = <Data>(load: LoadOfUser<Data>, name: string) =>
  useOwnRead(load, name, { record: name, keptAs: name })
