import dayjs from 'dayjs'

/** A date some days from today by this machine's clock, as the backend writes dates: "2030-01-31". */
export const inDays = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD')

/** A day as a date-time without offset, so that it is the same day everywhere: "2030-01-31T00:00:00". */
export const dayIn = (days: number) => `${inDays(days)}T00:00:00`

/** A moment some days from today, at a time of that day (UTC): "2030-01-31T08:30:00.000Z". */
export const inDaysAt = (days: number, time: string) => `${inDays(days)}T${time}:00.000Z`
