import { FeatureName } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'

/** What a tenant leaves out of the support cases. */
interface CaseManagementConfig {
  /** All but the list. */
  removeCaseManagement?: boolean
  hideCreateCase?: boolean
  hideFilter?: boolean
  hideStatus?: boolean
  hideCaseAttachment?: boolean
  hideDoneButton?: boolean
  hideCaseResolveSelect?: boolean
  /** The list's title, in place of the usual one. */
  screenName?: string
}

export const useCaseConfig = () => useFeatureConfig<CaseManagementConfig>(FeatureName.CaseManagement)
