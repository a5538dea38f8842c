/*
 * Includes five profile sections and a banner. Tenant 116 empties `included` and excludes
 * education instead, and 117 hides the banner.
 */
import type { ConfigurationEntry } from './entry.ts'

const all = ['personalDetails', 'profileCoverLetter', 'profileWorkExperience', 'profileEducation', 'profileSkills']

export const profiles: ConfigurationEntry = {
  feature: 'profiles',
  config: { profiles: { included: all, excluded: [] }, showProfileBanner: true },
  tenants: {
    116: { config: { profiles: { included: [], excluded: ['profileEducation'] } } },
    117: { config: { showProfileBanner: false } },
  },
}
