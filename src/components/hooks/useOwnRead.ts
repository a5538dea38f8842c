import { useRef, useState } from 'react'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { useSession } from '#/store/session.ts'

/** What a screen reads and how far that is: its own, or made of a slice's data and status. `Loaded` shows it. */
export interface Read<Data> {
  data: Data | null | undefined
  status: RequestStatus
  /** Asks again; what is there stays on show meanwhile. */
  reload: () => void
}

export interface OwnRead<Data> extends Read<Data> {
  /** For a screen that has just changed what it had read. */
  set: (next: Data | ((held: Data) => Data)) => void
}

type Cause = string | number

/** A request that needs something first names it in front: `id && (() => …)`. */
type Load<Data> = (() => Promise<Data>) | false | 0 | '' | null | undefined

/**
 * Reads something on entering, and again when `cause` changes, and keeps it for this screen alone. A reply for an earlier
 * cause is dropped. Until there is a `load` nothing is asked.
 */
export const useRead = <Data>(load: Load<Data>, cause: Cause): OwnRead<Data> => {
  const [held, hold] = useState<{ cause: Cause; status: RequestStatus; data?: Data }>()
  const latest = useRef<{ cause: Cause }>(undefined)

  const ask = async () => {
    const asked = (latest.current = { cause })
    if (!load) return
    const keep = (status: RequestStatus, reply?: { data: Data }) => {
      if (latest.current === asked) hold((old) => ({ ...(old?.cause === cause && old), ...reply, cause, status }))
    }
    keep(RequestStatus.pending)
    try {
      keep(RequestStatus.success, { data: await load() })
    } catch {
      keep(RequestStatus.error)
    }
  }
  useOnce(ask, load ? cause : null)

  /** A tap's work can end when the screen has long gone on to another id. */
  const isCurrent = () => latest.current?.cause === cause
  const set: OwnRead<Data>['set'] = (next) => {
    if (!isCurrent()) return
    // A reply that is still on its way may not know of the change.
    latest.current = { cause }
    hold((old) => {
      const data = next instanceof Function ? next(old?.data as Data) : next
      return { cause, status: RequestStatus.success, data }
    })
  }

  const current = held?.cause === cause ? held : undefined
  return {
    data: current?.data,
    status: current?.status ?? (load ? RequestStatus.pending : RequestStatus.none),
    reload: () => void (isCurrent() && ask()),
    set,
  }
}

/** `useRead` for what belongs to the signed-in user. Nothing is asked while nobody is: a locked session keeps its role. */
export const useOwnRead = <Data>(load: (tenantId: number, userId: string) => Promise<Data>, cause: Cause = '') => {
  const [tenantId, userId] = useSession()
  return useRead(tenantId && userId ? () => load(tenantId, userId) : null, `${tenantId} ${userId} ${cause}`)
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
