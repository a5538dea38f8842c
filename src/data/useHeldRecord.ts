import { useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { lastReplies, nextMoment, type Reply } from '#/store/knownRecords.ts'

interface Listed {
  id: string
}

const keyOf = (name: string, id: string) => `${name} ${id}`

/** Whoever opens a record from a list hands it over, as old as the list's reply is: its page shows that until it has news. */
export const holdRecord = <Data extends Listed>(name: string, opened: Data) => {
  const list = lastReplies.get(name) as Reply<Data[]> | undefined
  const { askedAt = nextMoment(), data = [] } = list ?? {}
  const keptAs = keyOf(name, opened.id)
  // Its own page may have had news since.
  if ((lastReplies.get(keptAs)?.askedAt ?? 0) > askedAt) return
  lastReplies.set(keptAs, { data: data.find(({ id }) => id === opened.id) ?? opened, askedAt })
}

/** The record of the path's id. */
export const useHeldRecord = <Data extends Listed>(
  name: string,
  id: string,
  load: (tenantId: number, userId: string) => Promise<Data>,
) => {
  const keptAs = keyOf(name, id)
  const find = async (tenantId: number, userId: string) => {
    const found = (await load(tenantId, userId)) as Data | null | undefined
    if (!found) throw new Error(`${keptAs} is not found`)
    return found
  }
  return useOwnRead(find, id, { record: name, keptAs })
}
