import { useEffect, useMemo, useRef, useState } from 'react'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { useSaves } from '#/components/hooks/useSaves.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { lastReplies, nextMoment, type Reply, withSaves } from '#/store/knownRecords.ts'
import { useSession } from '#/store/session.ts'

/** What a screen reads and how far that is: its own, or made of a slice's data and status. `Loaded` shows it. */
export interface Read<Data> {
  data: Data | null | undefined
  status: RequestStatus
  /** Asks again; what is there stays on show meanwhile. */
  reload: () => void
}

export interface OwnRead<Data> extends Read<Data> {
  /** It has been deleted: what was known of it stays on show until the page has closed. */
  isGone: boolean
  /** For a screen that has just changed what it had read. */
  set: (next: Data | ((held: Data) => Data)) => void
}

type Cause = string | number

/** A request that needs something first names it in front: `id && (() => …)`. */
type Load<Data> = (() => Promise<Data>) | false | 0 | '' | null | undefined
export type LoadOfUser<Data> = ((tenantId: number, userId: string) => Promise<Data>) | false | undefined

interface ReadOptions {
  /** The name under which `saveRecord` saves what is read: it shows here at once, and is asked for anew. */
  record?: string
  /** The name under which the next visit finds what this one has brought. */
  keptAs?: string
}

/**
 * Reads something on entering, and again when `cause` changes, and keeps it for this screen alone. A reply for an earlier
 * cause is dropped. Until there is a `load` nothing is asked.
 */
export const useRead = <Data>(load: Load<Data>, cause: Cause, options: ReadOptions = {}): OwnRead<Data> => {
  const { record, keptAs = '' } = options
  const [held, hold] = useState<{ cause: Cause; status: RequestStatus; reply?: Reply<Data> }>()
  const latest = useRef<{ cause: Cause }>(undefined)
  const current = held?.cause === cause ? held : undefined

  const reply = current?.reply ?? (lastReplies.get(keptAs) as Reply<Data> | undefined)
  const [saves, lastEnd] = useSaves(record)
  const known = useMemo(() => reply && withSaves(reply, saves), [reply, saves])
  const isGone = known === undefined && reply?.data !== undefined
  useEffect(() => {
    if (keptAs && current?.reply) lastReplies.set(keptAs, current.reply)
  }, [keptAs, current?.reply])

  const ask = async () => {
    const asked = (latest.current = { cause })
    if (!load || isGone) return
    const askedAt = nextMoment()
    const keep = (status: RequestStatus, news?: { reply: Reply<Data> }) => {
      if (latest.current === asked) hold((old) => ({ ...(old?.cause === cause && old), ...news, cause, status }))
    }
    keep(RequestStatus.pending)
    try {
      keep(RequestStatus.success, { reply: { data: await load(), askedAt } })
    } catch {
      keep(RequestStatus.error)
    }
  }
  useOnce(ask, load ? `${cause} ${lastEnd}` : null)

  /** A tap's work can end when the screen has long gone on to another id. */
  const isCurrent = () => latest.current?.cause === cause
  const set: OwnRead<Data>['set'] = (next) => {
    if (!isCurrent()) return
    // A reply that is still on its way may not know of the change.
    latest.current = { cause }
    hold((old) => {
      const data = next instanceof Function ? next((old?.reply ?? reply)?.data as Data) : next
      return { cause, status: RequestStatus.success, reply: { data, askedAt: nextMoment() } }
    })
  }

  return {
    data: isGone ? reply.data : known,
    status: current?.status ?? (load ? RequestStatus.pending : reply ? RequestStatus.success : RequestStatus.none),
    isGone,
    reload: () => void (isCurrent() && ask()),
    set,
  }
}

/** `useRead` for what belongs to the signed-in user. Nothing is asked while nobody is: a locked session keeps its role. */
export const useOwnRead = <Data>(load: LoadOfUser<Data>, cause: Cause = '', options?: ReadOptions) => {
  const [tenantId, userId] = useSession()
  return useRead(
    load && tenantId && userId && (() => load(tenantId, userId)),
    `${tenantId} ${userId} ${cause}`,
    options,
  )
}

/** Several reads as one: it is there when all of them are, and asks again for those that failed. */
export const joinReads = (...reads: Read<unknown>[]): Read<true> => {
  const missing = reads.filter(({ data }) => data === undefined)
  const failed = missing.filter(({ status }) => status === RequestStatus.error)
  return {
    data: missing.length === 0 || undefined,
    status: (failed[0] ?? missing[0])?.status ?? RequestStatus.success,
    reload: () => {
      for (const { reload } of failed) reload()
    },
  }
}
