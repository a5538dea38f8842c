const day = 24 * 60 * 60 * 1000

/** A date some days from today, as the backend writes dates: "2030-01-31". */
export const inDays = (days: number) => new Date(Date.now() + days * day).toISOString().slice(0, 10)

/** A moment some days from today, at a time of that day (UTC): "2030-01-31T08:30:00.000Z". */
export const inDaysAt = (days: number, time: string) => `${inDays(days)}T${time}:00.000Z`
