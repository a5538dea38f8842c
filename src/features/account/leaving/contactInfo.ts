/** How long a deactivated account isn't written to; the first two steps hand it on. */
export const forTime = 'dontContactMeForPeriodOfTime'
export const forGood = 'dontContactMeAtAll'
export type ContactInfo = typeof forTime | typeof forGood
