import { isOutage } from '#/api/apiError.ts'
import type { OnErrorToast } from '#/api/httpClient.ts'
import type { StoredFile } from '#/lib/records/user.ts'
import { wait } from '#/lib/wait.ts'
import { lastEndOf, lastReplies, nextMoment, saveRecord, savesOf } from '#/store/knownRecords.ts'

type Send<Result> = (extras: { onErrorToast: OnErrorToast }) => Promise<Result>

interface Search<Data, Result> {
  /** The records' name, as for `saveRecord`. */
  name: string
  /** Reads what there is. */
  load: () => Promise<Data>
  /** What was there before, where that isn't what the last visit of a list has brought. */
  before?: Data
  /** What has come of this save. What was there before is no proof. */
  find: (now: Data, before: Data) => Result | undefined
  /** Of what would be there twice if it were sent again: the values by which another try is known. */
  sent?: unknown
}

/** Nobody waits longer for an answer that will hardly come. */
const patience = 10_000

/** What the last visit has brought, unless something has been saved since. */
const lastReply = (name: string) => {
  const reply = lastReplies.get(name)
  return reply && reply.askedAt > lastEndOf(savesOf(name)) ? reply.data : undefined
}

/**
 * Sends something whose answer can be lost on the way. Before anybody hears of that failure this looks for what was sent, and
 * so does another try with the same values: what has arrived counts as answered.
 */
export const sendOnce = async <Result, Data>(
  send: Send<Result>,
  { name, load, before, find, sent }: Search<Data, Result>,
): Promise<Result> => {
  /** After a lost answer this keeps what was there before: the save may still arrive. */
  const doubtful = `${name} ${JSON.stringify(sent)}`
  const doubt = lastReplies.get(doubtful)?.data as Data | undefined
  // What can't be read, or takes long, keeps nobody from sending.
  const read = () => Promise.race([load(), wait(patience)]).catch(() => undefined)
  const known = doubt ?? before ?? (lastReply(name) as Data | undefined) ?? (await read())
  let found = doubt && find(await load(), doubt)

  const onErrorToast: OnErrorToast = async (_handle, _reply, error) => {
    if (!isOutage(error) || !known) return undefined
    if (sent) lastReplies.set(doubtful, { data: known, askedAt: nextMoment() })
    const now = await read()
    found = now ? find(now, known) : undefined
    return found && null
  }
  const result =
    found ??
    (await send({ onErrorToast }).catch((error: unknown) => {
      if (!found) throw error
      return found
    }))
  lastReplies.delete(doubtful)
  return result
}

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
  search: Omit<Search<Data, Result>, 'name'>,
  saving?: Parameters<typeof saveRecord>[2],
) => saveRecord(name, () => sendOnce(send, { name, ...search }), saving)
