// The build's stand-in backend reads this, too, before the short paths are known.
import { numbered, type ValueOf } from './constantTable.ts'

/**
 * Leads both ways: `ContractType.fixedTerm` is 1 and `ContractType[1]` is `fixedTerm`. `namesOf`
 * lists `all` with the others, so a list of real contract types has to leave it out.
 */
export const ContractType = numbered({
  all: -1,
  permanent: 0,
  fixedTerm: 1,
  temporary: 2,
  trainee: 3,
  internship: 4,
  freelance: 5,
})
/**
 * Bears the table's name, so one import serves as value and type. It comes to the numbers -1 to 5;
 * `ValueOf` skips the numeric index, which would add the names and `undefined`.
 */
export type ContractType = ValueOf<typeof ContractType>

/**
 * `fullTime` is 0 and `all` is -1, so a test for truth would drop the first and let the second
 * pass: compare with `undefined` instead.
 */
export const WorkingHours = numbered({ all: -1, fullTime: 0, morning: 1, afternoon: 2, night: 3, partTime: 4 })
export type WorkingHours = ValueOf<typeof WorkingHours>

/**
 * Monday is 0 here, but `Date.getDay()` starts with Sunday: `(getDay() + 6) % 7` leads from one to
 * the other, so Sunday's 0 becomes 6.
 */
export const Weekday = numbered({
  weekday: -1,
  monday: 0,
  tuesday: 1,
  wednesday: 2,
  thursday: 3,
  friday: 4,
  saturday: 5,
  sunday: 6,
})
export type Weekday = ValueOf<typeof Weekday>

export const SortOrder = numbered({ date: 0, relevance: 1 })
export type SortOrder = ValueOf<typeof SortOrder>

/** What a new job search or job alert starts from. Screens take a deep copy, never the record itself. */
export const defaultJobAlertCriteria = {
  title: '',
  location: '',
  days: [Weekday.monday, Weekday.tuesday, Weekday.wednesday, Weekday.thursday, Weekday.friday] as Weekday[],
  salary: undefined as number | undefined,
}

export const ApplicationStatus = numbered({ submitted: 0, inProgress: 1, outcome: 2 })
export type ApplicationStatus = ValueOf<typeof ApplicationStatus>

export const BoardingType = numbered({ Onboarding: 0, Offboarding: 1 })
export type BoardingType = ValueOf<typeof BoardingType>

/** The kind of an FAQ entry. */
export const ItemType = numbered({ group: 0, item: 1 })
export type ItemType = ValueOf<typeof ItemType>

/** `Aproved` is the backend's spelling: text keys are built from it. */
export const StatusType = numbered({ Open: 0, Submitted: 1, Rejected: 2, Aproved: 3, Expired: 4, Overdue: 5 })
export type StatusType = ValueOf<typeof StatusType>

/**
 * Looking up a number gives the name exactly as spelled here, capital included:
 * `TimesheetPeriod[1]` is `Current`. Renaming a member changes any text key built from it.
 */
export const TimesheetPeriod = numbered({ Previous: 0, Current: 1, Upcoming: 2 })
export type TimesheetPeriod = ValueOf<typeof TimesheetPeriod>

export const AbsenceReason = numbered({ Sickness: 0, Timeoff: 1 })
export type AbsenceReason = ValueOf<typeof AbsenceReason>

/**
 * Texts need no `numbered`, so there is no way back from value to name. Without `as const` the
 * type below would widen to any string.
 */
export const RepeatFrequency = { RepeatEveryWeek: 'repeatEveryWeek', RepeatEveryMonth: 'repeatEveryMonth' } as const
export type RepeatFrequency = ValueOf<typeof RepeatFrequency>

/**
 * Names and values differ in their first letter: `sick` is a value, but looking it up as a name
 * finds nothing.
 */
export const ReasonsUnAvailability = { Sick: 'sick', Booked: 'booked', Halvex: 'halvex', Vacation: 'vacation' } as const
export type ReasonsUnAvailability = ValueOf<typeof ReasonsUnAvailability>

export const ApproverTypeEnum = { halvexContact: 'halvexContact', clientContact: 'clientContact' } as const
export type ApproverTypeEnum = ValueOf<typeof ApproverTypeEnum>

/**
 * Each name equals its value here, so a value can also serve as a key of the table.
 */
export const UserDocumentType = {
  cv: 'cv',
  coverLetter: 'coverLetter',
  profilePhoto: 'profilePhoto',
  id: 'id',
  drivingLicence: 'drivingLicence',
  other: 'other',
  caseAttachment: 'caseAttachment',
  onboarding: 'onboarding',
  eventRequestAttachment: 'eventRequestAttachment',
} as const
export type UserDocumentType = ValueOf<typeof UserDocumentType>

/** The `actionType` of a notification's action. */
export const ButtonKind = { button: 'button', link: 'link' } as const
export type ButtonKind = ValueOf<typeof ButtonKind>

export const DevicePlatform = { android: 'android', ios: 'ios', web: 'web' } as const
export type DevicePlatform = ValueOf<typeof DevicePlatform>
