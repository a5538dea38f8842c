import { statusOf } from '#/api/apiError.ts'
import type { OnErrorToast } from '#/api/httpClient.ts'
import type { Extras } from '#/api/verbs.ts'
import type { StoredFile } from '#/lib/records/user.ts'
import { wait } from '#/lib/wait.ts'
import { isRunning, lastReplies, nextMoment, saveRecord, savesOf } from '#/store/knownRecords.ts'

type Send<Result> = (extras: { onErrorToast: OnErrorToast }) => Promise<Result>

interface Search<Data, Result> {
  /** Reads what there is. */
  load: (extras: Extras) => Promise<Data>
  /** What there was when this save's turn came, where its caller has just read that; null where nobody can know. */
  before?: Data | null
  /** What has come of this save. What was there before is no proof. */
  find: (now: Data, before: Data) => Result | undefined
  /** Of what would be there twice if it were sent again: the values by which another try is known. */
  sent?: unknown
}

/** Nobody waits longer for an answer that will hardly come. */
const patience = 10_000

/** No answer came, or only a gateway's, which got none either. Any other one that tells of a failure is believed. */
const isUnanswered = (error: unknown) => [0, 502, 504].includes(statusOf(error)!)

/** Nobody who saves need hear that a look at what is there has failed. */
const silently = { onErrorToast: async () => null }

/**
 * Sends something whose answer can be lost on the way. Before anybody hears of that failure this looks for what was sent, and
 * so does another try with the same values: what has arrived counts as answered. `name` and `stay` are those of `saveRecord`.
 */
export const sendOnce = async <Result, Data>(
  name: string,
  stay: () => void,
  send: Send<Result>,
  { load, before, find, sent }: Search<Data, Result>,
): Promise<Result> => {
  // What can't be read, or takes long, keeps nobody from sending.
  const read = () => Promise.race([load(silently), wait(patience)]).catch(() => undefined)
  /** By their values, what was there before saves that got no answer: they may still arrive. */
  const doubtful = `unanswered ${name}`
  const doubts = (lastReplies.get(doubtful)?.data ?? new Map()) as Map<string, Data>
  const values = JSON.stringify(sent)
  const doubt = doubts.get(values)
  // Only where it may be there already, it must be looked for.
  const known = before === undefined ? await (doubt ? load({}) : read()) : before
  const late = doubt && known ? find(known, doubt) : undefined
  if (late) {
    doubts.delete(values)
    return late
  }

  let found: Result | undefined
  const onErrorToast: OnErrorToast = async (_handle, _reply, error) => {
    if (!isUnanswered(error) || !known) return undefined
    if (sent) lastReplies.set(doubtful, { data: doubts.set(values, known), askedAt: nextMoment() })
    const now = await read()
    // The next user need not hear of it.
    stay()
    found = now ? find(now, known) : undefined
    return found && null
  }
  stay()
  const result = await send({ onErrorToast }).catch((error: unknown) => {
    if (!found) throw error
    return found
  })
  // From now on an alike one is there that could be taken for one of those.
  lastReplies.delete(doubtful)
  return result
}

const withPlainLines = (text?: string | null) => text?.replaceAll('\r\n', '\n')

/** A request made of parts rewrites the ends of a text's lines. */
export const isSameText = (one?: string | null, other?: string | null) => withPlainLines(one) === withPlainLines(other)

const identityOf = (entry: object) => ('id' in entry ? String(entry.id) : JSON.stringify(entry))

/** `find` for a new entry of a list. */
export const newEntry =
  <Data, Entry extends object>(listOf: (data: Data) => Entry[] | undefined, isSent: (entry: Entry) => boolean) =>
  (now: Data, before: Data) => {
    const former = new Set(listOf(before)?.map(identityOf))
    return listOf(now)?.find((entry) => isSent(entry) && !former.has(identityOf(entry)))
  }

/** `find` for files that were added to a record. */
export const newFiles =
  <Data>(files: File[], filesOf: (data: Data) => StoredFile[]) =>
  (now: Data, before: Data) => {
    const isThere = ({ name }: File) => newEntry(filesOf, ({ filename }) => filename === name)(now, before)
    return files.length && files.every(isThere) ? now : undefined
  }

/** Saves a new record once. */
export const saveNew = <Result, Data>(
  name: string,
  send: Send<Result>,
  search: Search<Data, Result>,
  saving: Parameters<typeof saveRecord>[2] = {},
) => {
  const ahead = savesOf(name).length
  const sendInTurn = (stay: () => void) => {
    // One that went ahead and still has no answer can arrive at any time, and be taken for this one.
    const isOvertaking = savesOf(name)
      .slice(0, ahead)
      .some((save) => save.id === saving.id && isRunning(save))
    return sendOnce(name, stay, send, isOvertaking ? { ...search, before: null } : search)
  }
  return saveRecord(name, sendInTurn, saving)
}
