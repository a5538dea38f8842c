import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import { type EntrySelection, FeatureName } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'

interface JobSearchConfig {
  /** The fields "jobSearchTitle" and "jobSearchLocation". */
  formInputFields?: FormFieldDescription[]
  /** Names of `SortOrder`. */
  sortBy?: EntrySelection
  /** The categories of the filter. */
  filterBy?: EntrySelection
  enableSorting?: boolean
  /** How many characters of a place must be typed before any is suggested. */
  minAutoFillLength?: number
  showPreviousJobSearches?: boolean
  showJobAlerts?: boolean
  showRecommendedJobs?: boolean
}

export const useJobSearchConfig = () => useFeatureConfig<JobSearchConfig>(FeatureName.JobSearch)
