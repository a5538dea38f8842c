import { type LoadOfUser, useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { lastReplies, nextMoment, type Reply } from '#/store/knownRecords.ts'

interface Listed {
  id: string
}

const keyOf = (name: string, id: string) => `${name} ${id}`

/** Whoever opens a record from a list hands it over, as old as the list's reply is: its page needn't ask for it. */
export const holdRecord = <Data extends Listed>(name: string, opened: Data) => {
  const list = lastReplies.get(name) as Reply<Data[]> | undefined
  const { askedAt = nextMoment(), data = [] } = list ?? {}
  lastReplies.set(keyOf(name, opened.id), { data: data.find(({ id }) => id === opened.id) ?? opened, askedAt })
}

/** The record of the path's id, asked for unless it has been opened before. */
export const useHeldRecord = <Data extends Listed>(name: string, id: string, load: LoadOfUser<Data>) => {
  const keptAs = keyOf(name, id)
  return useOwnRead(!lastReplies.has(keptAs) && load, id, { record: name, keptAs })
}
