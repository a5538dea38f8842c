import type { UserDocument } from '#/lib/records/user.ts'
import { inDaysAt } from './dates.ts'

type Row = [id: string, type: string, name: string, daysAgo: number]

const cv: Row = ['d1', 'cv', 'Curriculum vitae', 60]

const documents: Record<string, Row[]> = {
  u1: [cv, ['d2', 'coverLetter', 'Cover letter', 58]],
  u2: [cv, ['d3', 'drivingLicence', 'Driving licence', 200], ['d4', 'onboarding', 'Employee handbook', 39]],
  u3: [cv, ['d5', 'id', 'Passport', 120]],
}

export const documentsOf = (userId: string, tenantId: number): UserDocument[] =>
  (documents[userId] ?? []).map(([id, type, name, daysAgo]) => ({
    id,
    tenantId,
    userId,
    type,
    name,
    createdAt: inDaysAt(-daysAgo, '09:15'),
  }))
