/*
 * Picks the two contact names that an assignment shows; without a first name the report-to name is
 * empty, even if a last name is recorded.
 */
import { formatFullName } from '#/lib/people.ts'
import type { Assignment } from '#/lib/records/assignment.ts'

/** To whom the associate reports on site. */
export const reportToName = ({ reportToFirstName, reportToLastName }: Assignment) =>
  reportToFirstName ? formatFullName(reportToFirstName, reportToLastName) : ''

export const clientContactName = ({ companyContactFirstName, companyContactLastName }: Assignment) =>
  formatFullName(companyContactFirstName, companyContactLastName)
