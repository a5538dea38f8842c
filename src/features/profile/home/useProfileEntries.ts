import type { Read } from '#/components/hooks/useOwnRead.ts'
import { IconKey } from '#/components/icons/iconKey.ts'
import { PageLocators } from '#/components/pageLocators.ts'
import { educations, workExperiences } from '#/data/career.ts'
import { useUserDocument } from '#/data/documents.ts'
import { useSkills } from '#/data/skills.ts'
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

const isComing = ({ data, status }: Read<unknown>) => !data && status === RequestStatus.pending

/** The parts of the profile with what is in them. Only what has arrived can be incomplete. */
export const useProfileEntries = (name: string, selection: EntrySelection = {}): ProfileEntry[] => {
  const cv = useUserDocument(UserDocumentType.cv).data
  // Nobody asks for an excluded part.
  const isShown = (id: string) => isNotExcluded(selection, id)
  const jobs = workExperiences.useAll(isShown('profileWorkExperience'))
  const schools = educations.useAll(isShown('profileEducation'))
  const skills = useSkills(isShown('profileSkills'))

  const jobTitles = jobs.status === RequestStatus.none ? '' : jobs.data?.map(({ jobTitle }) => jobTitle).join(',')
  // Either of them tells enough.
  const lacksBoth = cv === null && jobTitles === ''
  const hasIncomplete = schools.data?.some((education) => !isComplete(education, educationFields))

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
      isLoading: isComing(jobs),
      problem: lacksBoth && 'validation:applyForJob:error:workExperience',
      id: aWorkExperienceButton,
      errorId: aWorkExperienceError,
    },
    {
      featureConfigId: 'profileEducation',
      icon: IconKey.Education,
      heading: 'education',
      path: '/profile/education',
      text: latestOf(schools.data ?? [])?.qualificationName ?? '',
      isLoading: isComing(schools),
      problem: hasIncomplete && 'validation:special.missingMandatoryInformation',
      id: 'profileEducation',
    },
    {
      featureConfigId: 'profileSkills',
      icon: IconKey.Skills,
      heading: 'skills',
      path: '/profile/skills',
      text: skills.data?.userSkills[0]?.name,
      isLoading: isComing(skills),
      id: 'profileSkills',
    },
  ]
}
