/*
 * Checks in which order saves go out, what a reply shows while they are under way, and who hears
 * of their end. Tests hand `saveRecord` functions that note their call and return promises which
 * the test settles itself. After each step they let pending promises run, then compare what has
 * gone out or what `withSaves` makes of a reply.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import {
  changed,
  forgetRecords,
  nextMoment,
  saveRecord,
  savesOf,
  whenSaved,
  without,
  withSaves,
} from '#/store/knownRecords.ts'
import { auth } from '#/store/slices/auth.ts'
import { store } from '#/store/store.ts'
import { later } from '../../tests/helpers/later.ts'
import { sessionOf } from '../../tests/helpers/session.ts'

const name = 'skills'
/**
 * A timer fires after the promise callbacks already queued, so a save whose turn has come has
 * called its `send` by then.
 */
const aMoment = () => new Promise((resolve) => setTimeout(resolve))

beforeEach(() => {
  // Saves live in the module: one left unanswered by an earlier test would hold up the next save
  // of its record.
  forgetRecords()
  store.dispatch(auth.actions.auth(sessionOf('u1')))
})

/** Saves that the test answers, and what has gone out of them. */
const sender = () => {
  const sent: string[] = []
  const answers: Record<string, ReturnType<typeof later<void>>> = {}
  const send = (what: string) => () => {
    sent.push(what)
    // An answer exists only once its `send` has run, so let the queue run before settling one.
    return (answers[what] = later<void>()).promise
  }
  return { sent, answers, send }
}

test('saves of one record go out one after the other, past a refused one, as new ones do, and a silent one holds up no other record', async () => {
  const { sent, answers, send } = sender()
  saveRecord(name, send('a'), { id: 'a' }).catch(() => undefined)
  void saveRecord(name, send('a again'), { id: 'a' })
  void saveRecord(name, send('b'), { id: 'b' })
  void saveRecord(name, send('new'))
  void saveRecord(name, send('another new'))
  await aMoment()
  // Saves without an id count as one queue, so the second new one waits for the first.
  expect(sent).toEqual(['a', 'b', 'new'])
  answers.a!.reject(new Error())
  await aMoment()
  expect(sent.at(-1)).toBe('a again')
  answers.new!.resolve()
  await aMoment()
  expect(sent.at(-1)).toBe('another new')
})

test('a save waits for a silent one of its record for ten seconds, and counts from then on', async () => {
  vi.useFakeTimers()
  const { sent, answers, send } = sender()
  const to = (text: string) => ({ id: 'a', change: changed('a', { text }) })
  saveRecord(name, send('first'), to('first')).catch(() => undefined)
  const saving = saveRecord(name, send('second'), to('second'))
  // Only the last running save of a record is waited for, so the silent first one doesn't block
  // this.
  const all = whenSaved(name)
  await vi.advanceTimersByTimeAsync(9_900)
  expect(sent).toEqual(['first'])
  // 9.9 seconds fall short of the patience of 10, 10.1 exceed it.
  await vi.advanceTimersByTimeAsync(200)
  expect(sent).toEqual(['first', 'second'])
  vi.useRealTimers()
  answers.second!.resolve()
  await saving
  await all
  // The first save still runs and would lay its text over this reply, had the end of the second
  // not dropped its change.
  const reply = { data: { id: 'a', text: 'second' }, askedAt: nextMoment() }
  expect(withSaves(reply, savesOf(name))).toMatchObject({ text: 'second' })
})

test('a record is deleted once, also when its user asks for it again before the answer', async () => {
  const { sent, answers, send } = sender()
  // With `changeAfter` alone, a repeated call gets the running promise back and its own `send` is
  // never called.
  const deletion = { id: 'a', changeAfter: without('a') }
  const both = [saveRecord(name, send('first'), deletion), saveRecord(name, send('second'), deletion)]
  await aMoment()
  answers.first!.resolve()
  await Promise.all(both)
  expect(sent).toEqual(['first'])
})

test('what waits its turn when its user leaves is not sent for the next one', async () => {
  const { sent, answers, send } = sender()
  const first = saveRecord(name, send('a'), { id: 'a' })
  first.catch(() => undefined)
  const waiting = saveRecord(name, send('a again'), { id: 'a' })
  await aMoment()
  // The user is compared before a request and after its answer, so both saves reject.
  store.dispatch(auth.actions.auth(sessionOf('u2')))
  answers.a!.resolve()
  await expect(waiting).rejects.toThrow()
  await expect(first, 'what follows a save is not for the next user').rejects.toThrow()
  expect(sent).toEqual(['a'])
})

test.each([
  { name: 'asked for before it ended', hasEnded: false, isRefused: false, shown: 'new' },
  { name: 'asked for after it had ended', hasEnded: true, isRefused: false, shown: 'old' },
  { name: 'whose save is refused', hasEnded: false, isRefused: true, shown: 'old' },
])('a reply $name says "$shown"', async ({ hasEnded, isRefused, shown }) => {
  const { answers, send } = sender()
  // If this is moment 5, the save ends at 6 and a later reply asks at 7: only the 5 still gets the
  // change laid over it.
  const early = nextMoment()
  const saving = saveRecord(name, send('a'), { id: 'a', change: changed('a', { text: 'new' }) }).catch(() => undefined)
  const textOf = (askedAt: number) => withSaves({ data: [{ id: 'a', text: 'old' }], askedAt }, savesOf(name))![0]!.text
  expect(textOf(early)).toBe('new')
  await aMoment()
  if (isRefused) answers.a!.reject(new Error())
  else answers.a!.resolve()
  await saving
  expect(textOf(hasEnded ? nextMoment() : early)).toBe(shown)
})

test('whoever waits for some records hears of their failure, and doesn’t wait for others', async () => {
  const { answers, send } = sender()
  saveRecord(name, send('a'), { id: 'a' }).catch(() => undefined)
  saveRecord(name, send('b'), { id: 'b' }).catch(() => undefined)
  await whenSaved(name, ['c'])
  // Taken while the save still runs, since ended ones are passed over; b stays unanswered
  // throughout.
  const both = whenSaved(name, ['a'])
  await aMoment()
  answers.a!.reject(new Error('refused'))
  await expect(both).rejects.toThrow('refused')
})
