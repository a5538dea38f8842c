import { apiService } from '#/api/apiService.ts'
import { useKeptRead } from '#/components/hooks/useKeptRead.ts'
import { IconKey } from '#/components/icons/iconKey.ts'
import { PageLocators } from '#/components/pageLocators.ts'
import { useUserDocument } from '#/data/documents.ts'
import { educationFields, isComplete } from '#/features/profile/career/isComplete.ts'
import { UserDocumentType } from '#/lib/enumerations.ts'
import type { EducationRecord } from '#/lib/records/career.ts'
import type { EntrySelection } from '#/lib/records/featureConfig.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { isNotExcluded } from '#/store/featureConfig.ts'

export interface ProfileEntry {
  /** By which the configuration knows it. */
  featureConfigId: string
  icon: IconKey
  /** The key of its heading, below "profile.". */
  heading: string
  path: string
  /** What the user has entered there. */
  text?: string
  /** That is still to come. */
  isLoading?: boolean
  /** The key of the message that takes its place while something is missing. */
  problem?: string | false
  id: string
  errorId?: string
}

const { aPersonalDetailsButton, aResumeButton, aResumeError, aWorkExperienceButton, aWorkExperienceError } =
  PageLocators.profilePageLocators

/** The record that ended last; of equal ones the first. */
const latestOf = (records: EducationRecord[]) =>
  records.reduce<EducationRecord | undefined>(
    (kept, record) => (kept && !(Date.parse(record.endDate ?? '') > Date.parse(kept.endDate ?? '')) ? kept : record),
    undefined,
  )

const fetchSkills = async (tenantId: number, userId: string) =>
  (await apiService.fetchUserSkills(tenantId, userId)).userSkills

/** What the user has entered in a part of the profile, and whether it is still to come. Nobody asks for an excluded one. */
const useEntered = <Record>(
  selection: EntrySelection,
  id: string,
  load: (tenantId: number, userId: string) => Promise<Record[]>,
) => {
  const { data, status } = useKeptRead(
    async (tenantId, userId) => (isNotExcluded(selection, id) ? load(tenantId, userId) : []),
    id,
  )
  return [data, !data && status === RequestStatus.pending] as const
}

/** The parts of the profile with what is in them. Only what has arrived can be incomplete. */
export const useProfileEntries = (name: string, selection: EntrySelection = {}): ProfileEntry[] => {
  const cv = useUserDocument(UserDocumentType.cv).data
  const [jobs, areJobsLoading] = useEntered(selection, 'profileWorkExperience', apiService.fetchWorkExperiences)
  const [educations, areEducationsLoading] = useEntered(selection, 'profileEducation', apiService.fetchEducations)
  const [skills, areSkillsLoading] = useEntered(selection, 'profileSkills', fetchSkills)

  const jobTitles = jobs?.map(({ jobTitle }) => jobTitle).join(',')
  // Either of them tells enough.
  const lacksBoth = cv === null && jobTitles === ''
  const hasIncomplete = educations?.some((education) => !isComplete(education, educationFields))

  return [
    {
      featureConfigId: 'personalDetails',
      icon: IconKey.PersonalDetails,
      heading: 'personalDetails',
      path: '/profile/personal-details',
      text: name,
      id: aPersonalDetailsButton,
    },
    {
      featureConfigId: 'profileCoverLetter',
      icon: IconKey.CoverLetterCv,
      heading: 'cv',
      path: '/profile/cv-cover-letter',
      text: cv?.name,
      problem: lacksBoth && 'validation:applyForJob:error:resume',
      id: aResumeButton,
      errorId: aResumeError,
    },
    {
      featureConfigId: 'profileWorkExperience',
      icon: IconKey.WorkExperience,
      heading: 'workExperience',
      path: '/profile/work-experience',
      text: jobTitles,
      isLoading: areJobsLoading,
      problem: lacksBoth && 'validation:applyForJob:error:workExperience',
      id: aWorkExperienceButton,
      errorId: aWorkExperienceError,
    },
    {
      featureConfigId: 'profileEducation',
      icon: IconKey.Education,
      heading: 'education',
      path: '/profile/education',
      text: latestOf(educations ?? [])?.qualificationName ?? '',
      isLoading: areEducationsLoading,
      problem: hasIncomplete && 'validation:special.missingMandatoryInformation',
      id: 'profileEducation',
    },
    {
      featureConfigId: 'profileSkills',
      icon: IconKey.Skills,
      heading: 'skills',
      path: '/profile/skills',
      text: skills?.[0]?.name,
      isLoading: areSkillsLoading,
      id: 'profileSkills',
    },
  ]
}
