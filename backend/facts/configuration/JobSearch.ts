/*
 * Describes the job search: its two input fields, sorting, filters and the lists shown beside it.
 * Tenant 117 alone reloads the description of a job.
 */
import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import type { ConfigurationEntry } from './entry.ts'

/**
 * Title is free text while location is a "fillIn" field; the labels are translation keys.
 */
const formInputFields: FormFieldDescription[] = [
  { name: 'jobSearchTitle', label: 'translate__job-search:job-search.title', inputType: 'text' },
  { name: 'jobSearchLocation', label: 'translate__job-search:job-search.location', inputType: 'fillIn' },
]

export const jobSearch: ConfigurationEntry = {
  feature: 'JobSearch',
  config: {
    formInputFields,
    sortBy: { included: ['date', 'relevance'] },
    filterBy: { included: ['category'] },
    enableSorting: true,
    minAutoFillLength: 3,
    useFilter: true,
    reloadJobDescription: false,
    showPreviousJobSearches: true,
    showJobAlerts: true,
    showRecommendedJobs: true,
  },
  // Norway's search sends jobs without their description.
  tenants: { 117: { config: { reloadJobDescription: true } } },
}
