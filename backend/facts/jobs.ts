import { ContractType } from '../../src/lib/enumerations.ts'
import type { Job } from '#/lib/records/job.ts'
import { inDays } from './dates.ts'

const job = (
  id: string,
  title: string,
  company: string,
  location: string,
  category: string,
  [minSalary, maxSalary]: [number, number],
  daysAgo: number,
  more: Partial<Job> = {},
): Job => ({
  id,
  title,
  company,
  location,
  category,
  minSalary,
  maxSalary,
  salaryPeriod: 'hour',
  contractType: ContractType.temporary,
  shiftType: 'Day',
  postedDate: inDays(-daysAgo),
  ...more,
})

const permanent = { contractType: ContractType.permanent, salaryPeriod: 'year' }

export const jobs: Job[] = [
  job('j1', 'Forklift operator', 'Northgate Logistics', 'Mississauga, ON', 'Warehouse', [22, 26], 1),
  job('j2', 'Order picker', 'Northgate Logistics', 'Brampton, ON', 'Warehouse', [19, 21], 1, { shiftType: 'Night' }),
  job('j3', 'Production worker', 'Maple Foods', 'Guelph, ON', 'Production', [20, 23], 2),
  job('j4', 'Welder', 'Harbour Steelworks', 'Hamilton, ON', 'Trades', [31, 38], 2),
  job('j5', 'Administrative assistant', 'Lakeview Clinic', 'Toronto, ON', 'Office', [24, 27], 3),
  job('j6', 'Accounts payable clerk', 'Brightwater Energy', 'Calgary, AB', 'Finance', [26, 30], 4),
  job('j7', 'Customer service agent', 'Wren Telecom', 'Montréal, QC', 'Customer service', [21, 24], 5, {
    shiftType: 'Evening',
  }),
  job('j8', 'Registered nurse', 'Lakeview Clinic', 'Toronto, ON', 'Health care', [82000, 96000], 6, permanent),
  job('j9', 'Electrician', 'Bayside Builders', 'Halifax, NS', 'Trades', [33, 41], 7),
  job('j10', 'Delivery driver', 'Swift Parcel', 'Ottawa, ON', 'Transport', [21, 25], 8),
  job('j11', 'Machine operator', 'Maple Foods', 'Guelph, ON', 'Production', [23, 27], 9, { shiftType: 'Night' }),
  job('j12', 'Software tester', 'Ferrow Systems', 'Vancouver, BC', 'Technology', [68000, 84000], 10, permanent),
  job('j13', 'Receptionist', 'Alder & Finch', 'Toronto, ON', 'Office', [20, 23], 12),
  job('j14', 'Site cleaner', 'Bayside Builders', 'Dartmouth, NS', 'Facilities', [18, 20], 14),
  job('j15', 'Payroll specialist', 'Brightwater Energy', 'Calgary, AB', 'Finance', [61000, 72000], 15, permanent),
  job('j16', 'Kitchen assistant', 'Harvest Table', 'Québec, QC', 'Hospitality', [18, 20], 18, { shiftType: 'Evening' }),
]

export const favoriteJobs: { userId: string; jobId: string }[] = [
  { userId: 'u1', jobId: 'j5' },
  { userId: 'u1', jobId: 'j13' },
  { userId: 'u2', jobId: 'j1' },
]
