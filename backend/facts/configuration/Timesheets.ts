import type { TimesheetsConfig } from '#/lib/records/workConfig.ts'
import type { ConfigurationEntry } from './entry.ts'

const differing = (config: TimesheetsConfig) => ({ config })

export const timesheets: ConfigurationEntry = {
  feature: 'Timesheets',
  config: { useLocalTimesheets: true, isTimesheetEnabled: true } satisfies TimesheetsConfig,
  tenants: {
    101: differing({ useTimeBreak: true }),
    106: differing({ hideApprover: true, hideNightShiftLabel: true }),
    // Poland's timesheets are kept by an outside service, whose address the timesheet endpoint gives.
    116: differing({ useLocalTimesheets: false }),
    117: differing({ useCaseManagementForComments: true }),
    139: differing({ hideAbsence: true }),
  },
}
