/*
 * Holds the sample support cases of two users, together with the categories that their codes refer
 * to. A case stores the short codes, and the category tables lead from a code to the path of its
 * text. Comments are kept with the case here, written as plain lines to which a helper adds author
 * and time.
 */
import type { CaseComment, SupportCase, UserCases } from '#/lib/records/case.ts'
import { inDaysAt } from './dates.ts'

/** The backend's keys, each with the path of its text. */
export const caseCategories: Omit<UserCases, 'cases'> = {
  caseType: { QST: 'caseType.question', PRB: 'caseType.problem', REQ: 'caseType.request' },
  caseReason: {
    PAY: 'caseReason.pay',
    TIM: 'caseReason.timesheet',
    ABS: 'caseReason.absence',
    ASG: 'caseReason.assignment',
    APP: 'caseReason.app',
    OTH: 'caseReason.other',
  },
  caseStatus: { NEW: 'caseStatus.new', WIP: 'caseStatus.inProgress', CLO: 'caseStatus.closed' },
}

/** A case with its comments, which the backend sends apart from it. */
export interface StoredCase extends Omit<SupportCase, 'caseComments'> {
  /**
   * The owner's id, by which a case can be matched to its user.
   */
  userId: string
  /**
   * Newest first, as "talk" returns them; an empty list means nobody has answered yet.
   */
  comments: CaseComment[]
}

/**
 * Writes the lines with an even index, so each talk opens with the agent.
 */
const agent = { firstName: 'Jordan', lastName: 'Belanger' }
/**
 * Signs every second line, whatever the case's userId. Only cases of u2 have comments so far; a
 * talk for another user would need another name.
 */
const associate = { firstName: 'Alex', lastName: 'Tremblay' }

/** Agent and associate in turn; the newest comment is the first. */
const talk = (daysAgo: number, lines: string[]): CaseComment[] =>
  lines
    .map((comment, index) => ({
      ...(index % 2 ? associate : agent),
      comment,
      createdAt: inDaysAt(-daysAgo, `14:${10 + index}`),
    }))
    .toReversed()

/**
 * Each code must be a key in caseCategories, or its text can't be found. Case numbers are strings
 * to keep their leading zeros. Comments lie a minute apart: the seven lines of the bonus case run
 * from 14:10 to 14:16, and the one of 14:16 comes first. A talk can have fifty lines at most,
 * since the next would get the minute 60.
 */
export const cases: StoredCase[] = [
  {
    userId: 'u2',
    caseNumber: '00004712',
    subject: 'Holiday in two weeks',
    description: 'Can I take the whole week off?',
    createdAt: inDaysAt(-2, '09:05'),
    caseType: 'REQ',
    caseReason: 'ABS',
    caseStatus: 'NEW',
    comments: [],
  },
  {
    userId: 'u2',
    caseNumber: '00004711',
    subject: 'Hours of last Wednesday',
    description: 'My timesheet came back. I worked until 23:15 that day because a delivery was late.',
    createdAt: inDaysAt(-5, '13:40'),
    caseType: 'PRB',
    caseReason: 'TIM',
    caseStatus: 'WIP',
    comments: talk(4, [
      'Thank you for letting us know. Do you have a photo of the delivery note?',
      'Yes, I have added it to this case.',
    ]),
  },
  {
    userId: 'u2',
    caseNumber: '00004598',
    subject: 'Bonus missing on my payslip',
    description: 'The night bonus of the first week is not on the payslip.',
    createdAt: inDaysAt(-64, '16:20'),
    caseType: 'QST',
    caseReason: 'PAY',
    caseStatus: 'CLO',
    comments: talk(60, [
      'We are looking into it. Which nights were these?',
      'Monday to Thursday of the first week.',
      'Thank you. The client has confirmed three of the four nights.',
      'I was there on all four. The team lead can confirm it.',
      'You are right, the fourth night was booked on another day.',
      'Will it come with the next payslip?',
      'Yes, all four nights will be paid with the next payslip.',
    ]),
  },
  {
    userId: 'u1',
    caseNumber: '00004655',
    subject: 'Changing my first name',
    description: 'My first name is misspelt in an application.',
    createdAt: inDaysAt(-20, '11:00'),
    caseType: 'REQ',
    caseReason: 'OTH',
    caseStatus: 'CLO',
    comments: [],
  },
]
