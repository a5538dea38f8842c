/*
 * Gathers the facts of the separate modules into one object, takes the `Facts` type from it and
 * hands out deep copies. The modules run once, on import, so a date that they work out then is the
 * same in every copy, however late it is made.
 */
import { accounts } from './accounts.ts'
import { applications } from './applications.ts'
import { assignments, boardingInstructions, workplaces } from './assignments.ts'
import { associateRecords } from './associateRecords.ts'
import { banks } from './banks.ts'
import { branches } from './branches.ts'
import { caseCategories, cases } from './cases.ts'
import { chats } from './chats.ts'
import { educations, workExperiences } from './careers.ts'
import { configuration } from './configuration/all.ts'
import { documentDetails } from './documents.ts'
import { balance, eventRequests, eventRequestTypes } from './eventRequests.ts'
import { faq } from './faq.ts'
import { grants } from './grants.ts'
import { jobAlerts } from './jobAlerts.ts'
import { favoriteJobs, jobs } from './jobs.ts'
import { mails } from './mails.ts'
import { news } from './news.ts'
import { notificationPreference } from './notificationPreference.ts'
import { notifications } from './notifications.ts'
import { onboardingFlows } from './onboardingFlows.ts'
import { cities, countries, industries } from './places.ts'
import { schoolDistricts } from './schoolDistricts.ts'
import { userSkills } from './skills.ts'
import { tenants } from './tenants.ts'
import { timesheetDetails, timesheets } from './timesheets.ts'
import { unavailability } from './unavailability.ts'
import { update } from './update.ts'

/**
 * Must hold data only: `structuredClone` throws on a function, which is why `documentsOf` isn't
 * here though `documentDetails` is. The object is cloned in one go, so members that share an
 * object still share it within a copy: a request and its entry in `eventRequestTypes` have the
 * same `eventRequestType`, and a change to one shows in the other.
 */
const initial = {
  accounts,
  applications,
  assignments,
  associateRecords,
  balance,
  banks,
  boardingInstructions,
  branches,
  caseCategories,
  cases,
  chats,
  cities,
  configuration,
  countries,
  documentDetails,
  educations,
  eventRequests,
  eventRequestTypes,
  faq,
  favoriteJobs,
  grants,
  industries,
  jobAlerts,
  jobs,
  mails,
  news,
  notificationPreference,
  notifications,
  onboardingFlows,
  schoolDistricts,
  tenants,
  timesheetDetails,
  timesheets,
  unavailability,
  update,
  userSkills,
  workExperiences,
  workplaces,
}

/** All that the stand-in backend knows. */
export type Facts = typeof initial

/** A fresh record of facts: what one backend changes, no other sees. */
export const makeFacts = (): Facts => structuredClone(initial)
