/*
 * Keeps each document once, as a row under its owner, and derives two views from it: the entries
 * of a user's profile, and the details by document id. The entries are made at each call of
 * `documentsOf`, the details once when the module loads.
 */
import type { StoredFile, UserDocument, UserDocumentWithUrls } from '#/lib/records/user.ts'
import { inDays, inDaysAt } from './dates.ts'

/** What the backend keeps of a document beside its entry in the profile. */
export interface DocumentDetails extends Pick<UserDocumentWithUrls, 'number' | 'expiration' | 'comment'> {
  /** Only an uploaded file has a content of its own. */
  urls: (StoredFile & { content?: Uint8Array })[]
}

/**
 * Both views take a row apart by position, so a new member belongs at the end.
 */
type Row = [
  id: string,
  type: string,
  name: string,
  daysAgo: number,
  files: string[],
  details?: Partial<DocumentDetails>,
]

const cvFiles = ['curriculum-vitae.pdf']
const passport = { number: 'X4RTBPFW4', expiration: inDays(900), comment: 'Renewed last spring' }

/**
 * Ids must be unique across users, because the details are keyed by id alone and the later of two
 * would win. A file's id adds its position: `d3` has `d3-0` for the front and `d3-1` for the back.
 */
const rows: Record<string, Row[]> = {
  u1: [
    ['d1', 'cv', 'Curriculum vitae', 60, cvFiles],
    ['d2', 'coverLetter', 'cover-letter.pdf', 58, ['cover-letter.pdf']],
  ],
  u2: [
    ['d6', 'cv', 'Curriculum vitae', 60, cvFiles],
    [
      'd3',
      'drivingLicence',
      'Driving licence',
      200,
      ['licence-front.jpg', 'licence-back.jpg'],
      { number: 'D6101-40706' },
    ],
    ['d7', 'id', 'Passport', 340, ['passport.jpg'], passport],
    ['d4', 'onboarding', 'Employee handbook', 39, ['handbook.pdf']],
    ['d8', 'profilePhoto', 'Profile photo', 120, ['portrait.jpg']],
    ['d10', 'caseAttachment-case-00004711', 'delivery-note.jpg', 4, ['delivery-note.jpg']],
  ],
  u3: [
    ['d9', 'cv', 'Curriculum vitae', 60, cvFiles],
    ['d5', 'id', 'Passport', 120, ['passport.jpg'], passport],
  ],
}

/**
 * Takes days as a positive count: 60 means sixty days ago, at 09:15 UTC.
 */
const createdAt = (daysAgo: number) => inDaysAt(-daysAgo, '09:15')

/**
 * A user without rows gets an empty list. The tenant is whatever the caller passes, as rows don't
 * record one.
 */
export const documentsOf = (userId: string, tenantId: number): UserDocument[] =>
  (rows[userId] ?? []).map(([id, type, name, daysAgo]) => ({
    id,
    tenantId,
    userId,
    type,
    name,
    createdAt: createdAt(daysAgo),
  }))

/** By the document's id. */
export const documentDetails: Record<string, DocumentDetails> = Object.fromEntries(
  Object.values(rows)
    .flat()
    .map(([id, , , daysAgo, files, details]) => [
      id,
      {
        number: '',
        expiration: null,
        comment: '',
        ...details,
        urls: files.map((filename, index) => ({ id: `${id}-${index}`, filename, createdAt: createdAt(daysAgo) })),
      },
    ]),
)
