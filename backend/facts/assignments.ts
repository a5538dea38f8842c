/*
 * Builds sample assignments for users u2 and u3 out of three parts: a client's contact data, a job
 * and a pair of day offsets. One builder merges them and derives dates, confirmations and
 * approvers, and a last argument overrides whatever a single assignment needs different. The
 * offsets count from today, so the mix of past, running and coming assignments stays the same
 * whenever the data is loaded.
 */
import { ApproverTypeEnum } from '../../src/lib/enumerations.ts'
import type { Assignment } from '#/lib/records/assignment.ts'
import { dayIn, inDays, inDaysAt } from './dates.ts'
import type { Owned } from './owned.ts'

/**
 * Spread into each assignment at this client. The contact's first and last name also become those
 * of the client's approver.
 */
const northgate: Partial<Assignment> = {
  company: 'Northgate Logistics',
  companyEmail: 'site@northgate.example.com',
  companyContactFirstName: 'Jordan',
  companyContactLastName: 'Bell',
  companyContactPhone: '+1 905 555 0117',
  companyContactEmail: 'jordan.bell@northgate.example.com',
  contactPhone: '+1 905 555 0110',
  reportToFirstName: 'Sam',
  reportToLastName: 'Rivera',
  directions: '2400 Meadowvale Boulevard, Mississauga, ON',
  latitude: '43.6012',
  longitude: '-79.7541',
}

const mapleFoods: Partial<Assignment> = {
  company: 'Maple Foods',
  companyEmail: 'people@maplefoods.example.com',
  companyContactFirstName: 'Dana',
  companyContactLastName: 'Whitfield',
  companyContactPhone: '+1 519 555 0162',
  companyContactEmail: 'dana.whitfield@maplefoods.example.com',
  contactPhone: '+1 519 555 0160',
  reportToFirstName: 'Ines',
  reportToLastName: 'Costa',
  directions: '19 Speedvale Avenue East, Guelph, ON',
  latitude: '43.5604',
  longitude: '-80.2521',
}

/**
 * Order matters in the literal: fields after the client's win over it, and those in "more" win
 * over everything. A negative start counts as begun, so [-40, 50] has its onboarding confirmed
 * while [12, 60] has not; a start of 0 would not either. With a null end, checkOut is null but the
 * contracted end still needs a date and falls 90 days ahead. The client's approver is read from
 * "client", so a contact name overridden in "more" doesn't reach it.
 */
const assignment = (
  id: string,
  userId: string,
  job: { id: string; title: string; minSalary: number },
  client: Partial<Assignment>,
  [start, end]: [number, number | null],
  more: Partial<Assignment> = {},
): Owned<Assignment> => ({
  id,
  userId,
  jobId: job.id,
  job,
  jobTitle: job.title,
  ...client,
  onboarding: 'Before your first day',
  offboarding: 'After your last day',
  onboardingInstructionConfirmed: start < 0,
  offboardingInstructionConfirmed: false,
  checkIn: inDaysAt(start, '12:00'),
  checkOut: end === null ? null : inDaysAt(end, '20:30'),
  // Without offset: the agreed times of day are the same in summer and winter.
  contractedStartTime: `${inDays(start)}T08:00:00`,
  contractedEndTime: `${inDays(end ?? 90)}T16:30:00`,
  holidays: [
    { date: inDays(20), status: 'active' },
    { date: inDays(21), status: 'inactive' },
  ],
  recurrenceDays: ['monday', 'tuesday', 'wednesday', 'thursday', 'friday'],
  timezone: 'America/Toronto',
  associatesEditTimestamp: true,
  validateCheckInOutLocation: false,
  directApprovers: [
    { type: ApproverTypeEnum.halvexContact, approverUserFirstName: 'Robin', approverUserLastName: 'Clarke' },
    {
      type: ApproverTypeEnum.clientContact,
      approverUserFirstName: client.companyContactFirstName,
      approverUserLastName: client.companyContactLastName,
    },
  ],
  delegatedDirectApprovers: [],
  ...more,
})

/**
 * The job objects are shared, not copied: s3, s5 and s6 hold the same machine operator job, so
 * changing it in place through one changes all three.
 */
const forklift = { id: 'j1', title: 'Forklift operator', minSalary: 176 }
const production = { id: 'j3', title: 'Production worker', minSalary: 160 }
const machines = { id: 'j11', title: 'Machine operator', minSalary: 184 }

/** Approves in place of the client's contact for as long as that one is away. */
const deputy = {
  type: ApproverTypeEnum.clientContact,
  approverUserFirstName: 'Morgan',
  approverUserLastName: 'Lee',
  startDate: dayIn(-1),
  endDate: dayIn(5),
}

/**
 * The offsets cover running (s1, s2, s5), coming (s3) and ended (s4, s6) assignments. s2 has no
 * end, no supervisor's name and a deputy from yesterday until five days ahead. The workplaces
 * below refer to s1, s2 and s3 by id, so rename them in both places.
 */
export const assignments = [
  assignment('s1', 'u2', forklift, northgate, [-40, 50], { validateCheckInOutLocation: true }),
  assignment('s2', 'u2', production, mapleFoods, [-20, null], {
    reportToFirstName: '',
    reportToLastName: '',
    delegatedDirectApprovers: [deputy],
  }),
  assignment('s3', 'u2', machines, mapleFoods, [12, 60]),
  assignment('s4', 'u2', production, mapleFoods, [-160, -70]),
  assignment('s6', 'u2', machines, northgate, [-60, -1], { associatesEditTimestamp: null }),
  assignment('s5', 'u3', machines, mapleFoods, [-20, 70]),
]

/** The assignments at each of a client's workplaces, to which outside links lead. */
export const workplaces = [
  { id: 'w1', assignmentIds: ['s1'] },
  { id: 'w2', assignmentIds: ['s2', 's3'] },
]

/**
 * One pair of texts for the whole data set, kept apart from the assignments, which carry only the
 * headings and whether each instruction was confirmed.
 */
export const boardingInstructions = {
  onboardingInstruction:
    'Bring a piece of photo identification and your safety shoes. Report to the front desk fifteen minutes before your shift; your supervisor will show you around.',
  offboardingInstruction:
    'Return your badge and locker key to the front desk, and submit your last timesheet on the same day.',
}
