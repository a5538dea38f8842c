import { wait } from '#/lib/wait.ts'
import { store } from '#/store/store.ts'

/**
 * What the app knows of the user's records beyond one visit of a screen, by name: the newest replies, and what has been
 * saved since they were asked for. `session.ts` forgets it.
 */

export interface Reply<Data = unknown> {
  data: Data
  askedAt: number
}

type Id = string | number

/** Makes the new record of the known one, or the new list. Nothing is left of a record that has been deleted. */
type Change = (known: never) => unknown

interface Save {
  id?: Id
  change?: Change
  entry?: unknown
  ending: Promise<unknown>
  /** No reply knows of a save that is still on its way. */
  endedAt: number
}

/** The next visit of a screen starts from these. */
export const lastReplies = new Map<string, Reply>()

const saves = new Map<string, Save[]>()
const none: Save[] = []
const listeners = new Set<() => void>()

let moments = 0
/** Puts requests and the ends of saves in their order. */
export const nextMoment = () => ++moments

export const savesOf = (name: string) => saves.get(name) ?? none

export const listenToSaves = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

const keep = (name: string, next: Save[]) => {
  saves.set(name, next)
  for (const listener of listeners) listener()
}

export const forgetRecords = () => {
  lastReplies.clear()
  saves.clear()
}

export const isRunning = ({ endedAt }: Save) => endedAt === Infinity

export const lastEndOf = (all: Save[]) =>
  Math.max(0, ...all.filter((save) => !isRunning(save)).map(({ endedAt }) => endedAt))

/** What a reply says, with all that it doesn't know of yet. */
export const withSaves = <Data>({ data, askedAt }: Reply<Data>, all: Save[]) =>
  all
    .filter(({ endedAt }) => endedAt > askedAt)
    .reduce<Data | undefined>((known, { change }) => (known && change ? (change(known as never) as Data) : known), data)

interface Saving {
  /**
   * Saves of the same record go out one after the other, each with all that the former says. New ones have no id, and do so
   * among themselves: none can be taken for another.
   */
  id?: Id
  /** It waits also for the last save of this one, which says something of the same. */
  after?: Id
  /** Shows at once wherever the record does, until the backend refuses. */
  change?: Change
  /** Shows when the backend has agreed. */
  changeAfter?: Change
  /** What the user has typed, for `unsavedEntry`. */
  entry?: unknown
}

/** Nobody waits longer for the answer to a former save, which may never come. */
const patience = 10_000

const isOf = (id?: Id) => (save: Save) => id !== undefined && save.id === id

/** What was typed last for a record, until that is saved: also after a failure. */
export const unsavedEntry = (name: string, id: Id) => savesOf(name).findLast(isOf(id))?.entry

/**
 * Saves something of the user's records of that name. Whatever shows them is asked for anew when that has ended. A `send` that
 * waits for something first calls `stay` right before its request goes out.
 */
export const saveRecord = <Result>(
  name: string,
  send: (stay: () => void) => Promise<Result>,
  { id, after, change, changeAfter = change, entry }: Saving = {},
) => {
  const user = store.getState().auth.userId
  /** Whoever has left saves nothing under the next user's name, and what follows a save is not for that one either. */
  const stay = () => {
    if (store.getState().auth.userId !== user) throw new Error('The user has left')
  }
  const former = savesOf(name).findLast((save) => save.id === id || isOf(after)(save))
  // A deletion shows only when it has ended. Whoever asks for it again until then gets the same answer.
  if (id !== undefined && changeAfter && !change && former && isRunning(former) && !former.change)
    return former.ending as Promise<Result>
  const inTurn = async () => {
    if (former) await Promise.race([former.ending.catch(() => undefined), wait(patience)])
    stay()
    const result = await send(stay)
    stay()
    return result
  }
  const ending = inTurn()
  const save: Save = { id, change, entry, ending, endedAt: Infinity }
  const end = (isSaved: boolean) => {
    const all = savesOf(name)
    const own = all.findIndex((one) => one.ending === ending)
    /** A former save that is still without an answer says what was true before. */
    const isOutdated = (one: Save, index: number) => isSaved && index < own && isOf(id)(one) && isRunning(one)
    const outcome = isSaved ? { change: changeAfter, entry: undefined } : { change: undefined }
    const ended = { ...save, ...outcome, endedAt: nextMoment() }
    const next = all.map((one, index) => (isOutdated(one, index) ? { ...one, change: undefined } : one))
    // The user may have left.
    if (own >= 0) keep(name, next.with(own, ended))
  }
  keep(name, [...savesOf(name), save])
  ending.then(
    () => end(true),
    () => end(false),
  )
  return ending
}

/** Resolves when these records are saved, or all of that name; rejects when the last save of one fails. */
export const whenSaved = (name: string, ids?: Id[]) =>
  Promise.all(
    savesOf(name)
      .filter((save, index, all) => isRunning(save) && !all.slice(index + 1).some(isOf(save.id)))
      .filter(({ id }) => !ids || ids.includes(id!))
      .map(({ ending }) => ending),
  )

interface Identified {
  id?: Id
}

const hasId = (id: Id) => (one: Identified) => String(one.id) === String(id)

/** For a list of records and for the record itself. */
export const changed =
  (id: Id, values: object) =>
  <Data extends Identified>(known: Data | Data[]) => {
    const change = (one: Data) => (hasId(id)(one) ? { ...one, ...values } : one)
    return Array.isArray(known) ? known.map(change) : change(known)
  }

/** The same for a record that is deleted. */
export const without =
  (id: Id) =>
  <Data extends Identified>(known: Data | Data[]) => {
    if (Array.isArray(known)) return known.filter((one) => !hasId(id)(one))
    return hasId(id)(known) ? undefined : known
  }
