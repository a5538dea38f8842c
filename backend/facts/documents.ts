import type { UserDocument } from '#/lib/records/user.ts'
import { inDays, inDaysAt } from './dates.ts'

const document = (id: string, type: string, title: string, fileName: string, daysAgo: number): UserDocument => ({
  id,
  type,
  title,
  fileName,
  createdAt: inDaysAt(-daysAgo, '09:15'),
  updatedAt: inDaysAt(-daysAgo, '09:15'),
  expiration: null,
})

const cv = document('d1', 'cv', 'Curriculum vitae', 'cv.pdf', 60)
const licence = { ...document('d3', 'drivingLicence', 'Driving licence', 'licence.jpg', 200), expiration: inDays(400) }

const documents: Record<string, UserDocument[]> = {
  u1: [cv, document('d2', 'coverLetter', 'Cover letter', 'cover-letter.pdf', 58)],
  u2: [cv, licence, { ...document('d4', 'onboarding', 'Employee handbook', 'handbook.pdf', 39), tenantId: 100 }],
  u3: [cv, document('d5', 'id', 'Passport', 'passport.jpg', 120)],
}

export const documentsOf = (userId: string) => documents[userId] ?? []
