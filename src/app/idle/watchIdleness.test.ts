import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { watchIdleness } from '#/app/idle/watchIdleness.ts'

const page = new EventTarget()
const act = (name = 'pointerdown') => page.dispatchEvent(new Event(name))

beforeEach(() => {
  vi.useFakeTimers()
  vi.stubGlobal('document', page)
})
afterEach(() => vi.useRealTimers())

test('fires once for each quiet period', () => {
  const onIdle = vi.fn()
  const stop = watchIdleness(1000, onIdle)
  vi.advanceTimersByTime(900)
  act()
  vi.advanceTimersByTime(900)
  expect(onIdle).not.toHaveBeenCalled()
  vi.advanceTimersByTime(5000)
  expect(onIdle).toHaveBeenCalledOnce()
  act()
  vi.advanceTimersByTime(1000)
  expect(onIdle).toHaveBeenCalledTimes(2)
  stop()
  act()
  vi.advanceTimersByTime(5000)
  expect(onIdle).toHaveBeenCalledTimes(2)
})

test('an app opened after hours counts as idle, though its timer slept', () => {
  const onIdle = vi.fn()
  const stop = watchIdleness(1000, onIdle)
  vi.setSystemTime(Date.now() + 3_600_000)
  act('visibilitychange')
  expect(onIdle).toHaveBeenCalledOnce()
  stop()
})

test('a time-out of two months lasts two months', () => {
  const onIdle = vi.fn()
  const month = 30 * 24 * 3_600_000
  const stop = watchIdleness(2 * month, onIdle)
  vi.advanceTimersByTime(2 * month - 1)
  expect(onIdle).not.toHaveBeenCalled()
  vi.advanceTimersByTime(1)
  expect(onIdle).toHaveBeenCalledOnce()
  stop()
})
