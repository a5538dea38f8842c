import { defaultJobAlertCriteria } from '../../src/lib/enumerations.ts'
import type { JobAlert } from '#/lib/records/job.ts'
import type { Owned } from '../records.ts'

export const jobAlerts: Owned<JobAlert & { id: string }>[] = [
  {
    id: 'ja1',
    userId: 'u1',
    name: 'Office work in Toronto',
    frequencyId: 'weekly',
    alertTypeId: 'email',
    filterMetadata: JSON.stringify({ ...defaultJobAlertCriteria, title: 'assistant', location: 'Toronto, ON' }),
  },
]
