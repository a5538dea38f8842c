/*
 * Builds a user's full name and greeting, and checks a profile for its required fields.
 */
import type { UserProfile } from '#/lib/records/user.ts'
import type { Translate } from '#/lib/translate.ts'

export const formatFullName = (first?: string | null, last?: string | null) => `${first ?? ''} ${last ?? ''}`.trim()

export const getGreeting = (name: string | null | undefined, translate: Translate, hour = new Date().getHours()) => {
  // Hours 4 to 11 are morning and 12 to 16 afternoon; 2 at night still counts as evening.
  const part = hour >= 4 && hour < 12 ? 'goodMorning' : hour >= 12 && hour < 17 ? 'goodAfternoon' : 'goodEvening'
  return `${translate(`home.${part}`)}${name ? ` ${name}` : ''},`
}

/**
 * An empty text counts as missing.
 */
export const hasRequiredProfileFields = (profile: Partial<UserProfile>) =>
  Boolean(profile.firstName && profile.lastName && profile.postCode)
