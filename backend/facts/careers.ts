/*
 * Holds the sample education and work experience of user u1. Education has fixed dates, whereas
 * the last update of a work experience moves along with today.
 */
import type { EducationRecord, WorkExperienceRecord } from '#/lib/records/career.ts'
import { inDaysAt } from './dates.ts'
import type { Owned } from './owned.ts'

/**
 * Noon in UTC keeps the calendar day the same in all of Canada's time zones; midnight would show
 * as the day before.
 */
export const educations: Owned<EducationRecord>[] = [
  {
    id: 'e1',
    userId: 'u1',
    qualificationName: 'Supply chain management',
    qualificationType: 'College diploma',
    startDate: '2012-09-04T12:00:00.000Z',
    endDate: '2014-06-20T12:00:00.000Z',
  },
  {
    id: 'e2',
    userId: 'u1',
    qualificationName: 'Forklift operation',
    qualificationType: 'Certificate',
    startDate: '2019-03-11T12:00:00.000Z',
    endDate: '2019-03-22T12:00:00.000Z',
  },
  // Its end was never said.
  {
    id: 'e3',
    userId: 'u1',
    qualificationName: 'First aid',
    qualificationType: 'Course',
    startDate: '2023-10-02T12:00:00.000Z',
    endDate: null,
  },
]

/**
 * The two records cover both cases of staffingAgency. In w2 the agency name is "Other", so the
 * real name stands in otherStaffingAgencyName; in w1 both are empty.
 */
export const workExperiences: Owned<WorkExperienceRecord>[] = [
  {
    id: 'w1',
    userId: 'u1',
    company: 'Northgate Logistics',
    jobTitle: 'Team lead',
    description: 'Led eleven people in goods receipt.',
    staffingAgency: false,
    staffingAgencyName: '',
    otherStaffingAgencyName: '',
    updatedAt: inDaysAt(-40, '10:05'),
  },
  {
    id: 'w2',
    userId: 'u1',
    company: 'Marlow & Finch',
    jobTitle: 'Warehouse worker',
    description: '',
    staffingAgency: true,
    staffingAgencyName: 'Other',
    otherStaffingAgencyName: 'Harbour Staffing',
    updatedAt: inDaysAt(-300, '16:40'),
  },
]
