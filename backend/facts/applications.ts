/*
 * Builds three sample applications of user u1, one for each stage from submitted to outcome. A
 * job's title and location are looked up by id in the jobs list, and dates count from today.
 */
import { ApplicationStatus } from '../../src/lib/enumerations.ts'
import type { Application } from '#/lib/records/assignment.ts'
import { inDaysAt } from './dates.ts'
import { jobs } from './jobs.ts'
import type { Owned } from './owned.ts'

/**
 * The first event falls on the application date: indexes 0, 1 and 2 give days -9, -7 and -5.
 */
const application = (id: string, jobId: string, status: ApplicationStatus, events: string[]): Owned<Application> => {
  // With an unknown job id the application is still built, but without title and location.
  const job = jobs.find((one) => one.id === jobId)
  return {
    id,
    userId: 'u1',
    jobId,
    job: { id: jobId, title: job?.title, location: job?.location },
    status,
    history: events.map((title, index) => ({ title, createdAt: inDaysAt(index * 2 - 9, '14:20') })),
    applicationDate: inDaysAt(-9, '14:20'),
    directions: '55 Bloor Street West, Toronto, ON',
    tenantCompany: 'Halvex Toronto',
    tenantContactPerson: 'Robin Clarke',
    tenantContactPhone: '+1 416 555 0134',
    tenantContactEmail: 'robin.clarke@example.com',
  }
}

/**
 * Each status goes with the length of its history, so change both together.
 */
export const applications = [
  application('a1', 'j5', ApplicationStatus.submitted, ['Application received']),
  application('a2', 'j13', ApplicationStatus.inProgress, ['Application received', 'Interview planned']),
  application('a3', 'j7', ApplicationStatus.outcome, ['Application received', 'Interview held', 'Job offered']),
]
