/*
 * Holds the types of absence that can be requested, some requests of one user, and the balance of
 * days. The requests name their type by id and also carry the type itself, looked up in the list,
 * so the types must be defined first.
 */
import type { EnabledAbsenceType, AbsenceRequest } from '#/lib/records/absence.ts'
import { dayIn, inDaysAt } from './dates.ts'
import type { Owned } from './owned.ts'

interface OfferedType extends EnabledAbsenceType {
  /** The only tenant that has the type. */
  tenantId?: number
}

/**
 * Two types spread this and so share a name; only their ids tell them apart.
 */
const vacation = { name: 'Vacation', unitType: 'Days' } as const
/**
 * Limits for types counted in days. A type that differs sets its member after the spread, as the
 * floating day does to lower 30 to 2.
 */
const ofDays = { minAmount: 0.5, maxAmount: 30, filterByExpectedWorkingDays: true, subtractHolidays: true }

/** The first three bear the ids by which some tenants tell that a request takes from the days that are left. */
export const eventRequestTypes: OfferedType[] = [
  { eventRequestType: { id: '00000000-0000-4000-0000-000000000001', ...vacation }, ...ofDays },
  {
    eventRequestType: { id: '00000000-0000-4000-0000-000000000002', name: 'Floating day', unitType: 'Days' },
    ...ofDays,
    maxAmount: 2,
  },
  { eventRequestType: { id: '00000000-0000-4000-0000-000000000004', ...vacation }, ...ofDays, tenantId: 196 },
  {
    eventRequestType: { id: 'appointment', name: 'Medical appointment', unitType: 'Hours' },
    minAmount: 0,
    maxAmount: 1,
  },
  {
    eventRequestType: { id: 'leave', name: 'Unpaid leave', unitType: 'Days' },
    minAmount: 1,
    maxAmount: null,
  },
  { eventRequestType: { id: 'travel', name: 'Travel to another site', unitType: 'Km' }, minAmount: 5, maxAmount: 400 },
]

/**
 * `start` and `end` are days from today, and the request is dated 20 days before its start: `e3`
 * starts at -12, so it was created at -32. An unknown type id leaves `eventRequestType` undefined
 * without an error. `more` comes last and can replace any member.
 */
const request = (
  id: string,
  typeId: string,
  status: string,
  [start, end]: [number, number],
  amount: string,
  more: Partial<AbsenceRequest> = {},
): Owned<AbsenceRequest> => ({
  id,
  userId: 'u2',
  startDate: dayIn(start),
  endDate: dayIn(end),
  amount,
  eventRequestTypeId: typeId,
  assignmentId: 's1',
  status,
  amountModified: false,
  createdAt: inDaysAt(start - 20, '15:10'),
  eventRequestType: eventRequestTypes.find(({ eventRequestType }) => eventRequestType.id === typeId)?.eventRequestType,
  eventRequestAttachments: [],
  ...more,
})

const certificate = { id: 'file1', filename: 'appointment.pdf', createdAt: inDaysAt(-2, '15:10') }

/**
 * `amount` is written by hand, not worked out from the days, and both ends count: 14 to 18 is 5
 * days. Index 0 stands for vacation, so the first type must keep its place.
 */
export const eventRequests = [
  request('e1', eventRequestTypes[0]!.eventRequestType.id, 'Submitted', [14, 18], '5', { caseNumber: '00004712' }),
  request('e2', 'appointment', 'Submitted', [3, 3], '3', {
    eventRequestAttachments: [{ attachment: { urls: [certificate] } }],
  }),
  request('e3', eventRequestTypes[0]!.eventRequestType.id, 'Approved', [-12, -11], '2'),
  request('e4', 'leave', 'Rejected', [-30, -26], '5'),
]

/** The days that every user has left. */
export const balance = { vacation: 12, floatingDays: 2 }
