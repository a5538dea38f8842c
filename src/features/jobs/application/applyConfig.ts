import type { JobFactsConfig } from '#/features/jobs/application/JobFacts.tsx'
import { FeatureName, type LoginConfig } from '#/lib/records/featureConfig.ts'
import type { UserDocument, UserProfile } from '#/lib/records/user.ts'
import { hasRequiredProfileFields } from '#/lib/people.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'

export interface ApplyJobConfig extends JobFactsConfig {
  showMenuCoverLetter?: boolean
  /** Work experience is asked for, and counts in place of a CV. */
  showWorkExperience?: boolean
  /** An arrow in place of the word that leads from each row. */
  showRedArrow?: boolean
  /** What is missing is pointed out, and holds the application back. */
  showValidations?: boolean
}

export const useApplyConfig = () => useFeatureConfig<ApplyJobConfig>(FeatureName.ApplyJob)

interface Applicant {
  profile: Partial<UserProfile>
  cv?: UserDocument | null
}

/** Whether the application may go out. Only where an identity provider keeps the accounts can names be missing. */
export const isApplicationSendable = (
  { profile, cv }: Applicant,
  { showWorkExperience }: ApplyJobConfig,
  { isIdpEnabled }: Pick<LoginConfig, 'isIdpEnabled'>,
) => {
  const isKnown = !isIdpEnabled || hasRequiredProfileFields(profile)
  return isKnown && Boolean(cv ?? (showWorkExperience && profile.workExperiences?.length))
}
