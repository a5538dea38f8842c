import dayjs from 'dayjs'
import { useSyncExternalStore } from 'react'

/** A phone that has slept runs no timer at midnight, but goes on with one that beats. */
const listen = (note: () => void) => {
  const beat = setInterval(note, 1000)
  return () => clearInterval(beat)
}

/** The phone's date, "2030-01-31": a page that stays open is drawn anew when the next day begins. */
export const useToday = () => useSyncExternalStore(listen, () => dayjs().format('YYYY-MM-DD'))
