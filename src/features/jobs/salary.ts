/*
 * Gives components a function that writes a job's salary range in the current language, with the
 * period translated if there is one.
 */
import { useTranslation } from 'react-i18next'
import type { Job } from '#/lib/records/job.ts'
import { formatSalaryRange } from '#/lib/money.ts'

/** Writes a job's salary: "$18 - $22 per hour". */
export const useSalaryText = () => {
  const { t, i18n } = useTranslation('job-application')
  return ({ minSalary, maxSalary, salaryPeriod }: Job) =>
    formatSalaryRange(i18n.language, minSalary, maxSalary, salaryPeriod && t(salaryPeriod))
}
