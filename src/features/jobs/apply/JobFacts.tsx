import Box from '@mui/material/Box'
import { useTranslation } from 'react-i18next'
import { PageLocators } from '#/components/pageLocators.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useSalaryText } from '#/features/jobs/salary.ts'
import { formatDate } from '#/i18n/dates.ts'
import { ContractType, WorkingHours } from '#/lib/enumerations.ts'
import type { JobDescription } from '#/lib/records/job.ts'

/** The lines that a tenant wants to see, beside those that every job has. */
export interface JobFactsConfig {
  showWorkingHours?: boolean
  showReferenceID?: boolean
  showPostedDate?: boolean
  showCategory?: boolean
  showSubcategory?: boolean
  showStartDate?: boolean
}

interface JobFactsProps {
  job: JobDescription
  config: JobFactsConfig
  hasBoldLabels?: boolean
  /** The contract in the backend's own words, where there are any. */
  prefersContract?: boolean
}

/** The number's name; a text that is no number is the backend's own and stands as it is. */
const nameIn = (table: Record<number, string | undefined>, value: string | number | null | undefined) =>
  value === undefined || value === null || value === '' ? undefined : table[Number(value)]

const { aSalary } = PageLocators.jobDescriptionPageLocator

/** What a job is, line by line. What the backend doesn't know has none. */
export function JobFacts({ job, config, hasBoldLabels, prefersContract }: JobFactsProps) {
  const { t } = useTranslation('job-application')
  const salaryOf = useSalaryText()
  const { shiftType, contractType, minSalary, maxSalary } = job
  const hours = nameIn(WorkingHours, shiftType)
  const contract = nameIn(ContractType, contractType)

  const lines: [key: string, value: string | number | undefined | false, isShown?: boolean][] = [
    ['workingHours', hours ? t(`shiftType.${hours}`) : shiftType, config.showWorkingHours],
    ['location', job.location],
    ['referenceId', job.referenceId, config.showReferenceID],
    ['contract', (prefersContract && job.contract) || (contract && t(`contractType.${contract}`))],
    ['postedDate', formatDate(job.postedDate), config.showPostedDate],
    ['category', job.category, config.showCategory],
    ['subcategory', job.subcategory, config.showSubcategory],
    ['estimatedStartDate', job.startDate, config.showStartDate],
    // A least salary of 0 means that nothing is said about it.
    ['salary', salaryOf(job), Boolean(Number(minSalary ?? maxSalary))],
  ]
  return lines.map(
    ([key, value, isShown = true]) =>
      isShown &&
      value && (
        <AppTypography
          key={key}
          component="p"
          variant="body2"
          {...(key === 'salary' && { id: aSalary, sx: { textTransform: 'capitalize' } })}
        >
          <Box component="span" sx={{ fontWeight: hasBoldLabels ? 'bold' : undefined }}>
            {t(key)}:{' '}
          </Box>
          {value}
        </AppTypography>
      ),
  )
}
