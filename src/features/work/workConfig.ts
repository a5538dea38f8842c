/*
 * Pairs the features of the work screens with the types of their settings, so that callers needn't
 * name either; the type argument is erased at run time, so nothing here checks the settings
 * against it.
 */
import { FeatureName } from '#/lib/records/featureConfig.ts'
import type {
  AbsenceInfoConfig,
  AssignmentConfig,
  CheckInConfig,
  JobsConfig,
  TimesheetsConfig,
} from '#/lib/records/workConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'

export const useJobsConfig = () => useFeatureConfig<JobsConfig>(FeatureName.Jobs)
export const useAssignmentConfig = () => useFeatureConfig<AssignmentConfig>(FeatureName.Assignment)
export const useCheckInConfig = () => useFeatureConfig<CheckInConfig>(FeatureName.CheckIn)
export const useTimesheetsConfig = () => useFeatureConfig<TimesheetsConfig>(FeatureName.Timesheets)
export const useAbsenceInfoConfig = () => useFeatureConfig<AbsenceInfoConfig>(FeatureName.AbsenseInfo)
