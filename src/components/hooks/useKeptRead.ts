import { useEffect } from 'react'
import { type OwnRead, useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { lastReplies } from '#/store/lastReplies.ts'

/** A read that has something to show until its reply is there. */
export const startingFrom = <Data>(read: OwnRead<Data>, earlier: Data | null | undefined): OwnRead<Data> => ({
  ...read,
  data: read.data === undefined ? earlier : read.data,
  set: (next) => read.set(next instanceof Function ? (held) => next(held ?? (earlier as Data)) : next),
})

/**
 * `useOwnRead` for lists and what else is only looked at: the next visit starts from what this one has brought, while it is
 * asked for anew. The name is the reply's in the whole app. Not for forms: they would start from old values.
 */
export const useKeptRead = <Data>(load: (tenantId: number, userId: string) => Promise<Data>, name: string) => {
  const read = useOwnRead(load, name)
  useEffect(() => {
    if (read.data !== undefined) lastReplies.set(name, read.data)
  }, [read.data, name])
  return startingFrom(read, lastReplies.get(name) as Data | undefined)
}

/** For a change that makes the last reply wrong: the next visit waits for the new one. */
export const forgetReply = (name: string) => void lastReplies.delete(name)
