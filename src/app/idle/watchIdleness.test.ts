/*
 * Drives the idle watch with a fake clock and a bare event target in place of the document, so
 * that minutes and months pass at once. Activity is noted before each test, because a watch begins
 * by comparing the time since the last one. Each test ends its own watch.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { watchIdleness } from '#/app/idle/watchIdleness.ts'
import { noteActivity } from '#/store/activity.ts'
import { stubStorage } from '../../../tests/helpers/storage.ts'

const page = new EventTarget()
const act = (name = 'pointerdown') => page.dispatchEvent(new Event(name))
const minute = 60_000

beforeEach(() => {
  vi.useFakeTimers()
  stubStorage()
  vi.stubGlobal('document', page)
  noteActivity()
})
afterEach(() => vi.useRealTimers())

test('whoever touches the app after it was left alone starts no new time, but who is let in does', () => {
  const onIdle = vi.fn()
  let stop = watchIdleness(10 * minute, onIdle)
  // The touch at minute 9 moves the end from minute 10 to minute 19, so nothing has happened by
  // minute 18. The touch after the limit calls back again instead of noting activity.
  vi.advanceTimersByTime(9 * minute)
  act()
  vi.advanceTimersByTime(9 * minute)
  expect(onIdle).not.toHaveBeenCalled()
  vi.advanceTimersByTime(50 * minute)
  expect(onIdle).toHaveBeenCalledOnce()
  act()
  expect(onIdle).toHaveBeenCalledTimes(2)

  stop()
  // Has to come before the new watch, which would otherwise find no time left and call back at
  // once.
  noteActivity()
  stop = watchIdleness(10 * minute, onIdle)
  vi.advanceTimersByTime(9 * minute)
  expect(onIdle).toHaveBeenCalledTimes(2)
  vi.advanceTimersByTime(minute)
  expect(onIdle).toHaveBeenCalledTimes(3)
  stop()
  act()
  expect(onIdle).toHaveBeenCalledTimes(3)
})

test('an app opened after hours counts as idle, though its timer slept', () => {
  const onIdle = vi.fn()
  const stop = watchIdleness(minute, onIdle)
  // This moves the clock without firing timers, so the one call must come from the event.
  vi.setSystemTime(Date.now() + 60 * minute)
  act('visibilitychange')
  expect(onIdle).toHaveBeenCalledOnce()
  stop()
})

test('a time-out of two months lasts two months', () => {
  const onIdle = vi.fn()
  const month = 30 * 24 * 60 * minute
  const stop = watchIdleness(2 * month, onIdle)
  // Two months are 5,184,000,000 ms, beyond the longest single timer of 2,147,483,647 ms: the
  // watch gets there with two full timers and a third of 889,032,706 ms.
  vi.advanceTimersByTime(2 * month - 1)
  expect(onIdle).not.toHaveBeenCalled()
  vi.advanceTimersByTime(1)
  expect(onIdle).toHaveBeenCalledOnce()
  stop()
})
