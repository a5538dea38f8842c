/*
 * Keeps the common settings empty and turns on `showAbsenseReason` for tenant 100 alone.
 */
import type { AbsenceInfoConfig } from '#/lib/records/workConfig.ts'
import type { ConfigurationEntry } from './entry.ts'

export const absenceInfo: ConfigurationEntry = {
  feature: 'absenceInfo',
  config: {},
  tenants: { 100: { config: { showAbsenseReason: true } satisfies AbsenceInfoConfig } },
}
