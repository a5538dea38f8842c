import type { ConfigurationEntry } from './entry.ts'

/** Poland's timesheets are kept by an outside service, whose address the timesheet endpoint gives. */
export const timesheets: ConfigurationEntry = {
  feature: 'Timesheets',
  config: { useLocalTimesheets: true },
  tenants: { 116: { config: { useLocalTimesheets: false } } },
}
