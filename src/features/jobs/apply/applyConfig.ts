import type { JobFactsConfig } from '#/features/jobs/apply/JobFacts.tsx'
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
  /** Missing parts are pointed out, and hold the application back. */
  showValidations?: boolean
}

export const useApplyConfig = () => useFeatureConfig<ApplyJobConfig>(FeatureName.ApplyJob)

interface Applicant {
  profile: Partial<UserProfile>
  cv?: UserDocument | null
}

type Login = Pick<LoginConfig, 'isIdpEnabled'>

/** An identity provider's accounts can lack what the app's own sign-up asks for. */
export const isIdentified = (profile: Partial<UserProfile>, { isIdpEnabled }: Login) =>
  !isIdpEnabled || hasRequiredProfileFields(profile)

export const isApplicationSendable = (
  { profile, cv }: Applicant,
  { showWorkExperience }: ApplyJobConfig,
  login: Login,
) => isIdentified(profile, login) && Boolean(cv ?? (showWorkExperience && profile.workExperiences?.length))
