import type { ReasonsUnAvailability, RepeatFrequency } from '#/lib/enumerations.ts'

/** A day on which the user has said that they can't work. */
export interface UnavailabilityEntry {
  /** In ISO form or in a date format of the app. */
  date: string
  reason: ReasonsUnAvailability
}

/** What the reason screen offers for the chosen days. */
export interface UnavailabilityOffer {
  reasons: ReasonsUnAvailability[]
  /** A repetition is offered. */
  hasRepeatEveryWeek: boolean
  hasRepeatName: RepeatFrequency | ''
  defaultValue: ReasonsUnAvailability
}
