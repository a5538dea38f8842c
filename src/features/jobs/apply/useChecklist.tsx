/*
 * Turns the profile, the two documents and the tenant's settings into the rows of the
 * application's checklist. Each row carries its label, its present value and the path where it is
 * completed. The rows do not wait for the reads: a document without data has no value and offers
 * to add one. The reads are returned beside the rows, so that the caller can tell loading from
 * absence.
 */
import { useTranslation } from 'react-i18next'
import { getTenantIcon } from '#/components/icons/getTenantIcon.tsx'
import { IconKey } from '#/components/icons/iconKey.ts'
import { PageLocators } from '#/components/pageLocators.ts'
import { useUserDocument } from '#/data/documents.ts'
import { useUserProfile } from '#/data/profile.ts'
import { isIdentified, useApplyConfig } from '#/features/jobs/apply/applyConfig.ts'
import type { ChecklistItem } from '#/features/jobs/apply/ChecklistRow.tsx'
import { UserDocumentType } from '#/lib/enumerations.ts'
import { formatFullName } from '#/lib/people.ts'
import {
  type ComponentMappingConfig,
  FeatureName,
  type LoginConfig,
  type UploadDocumentConfig,
} from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'

const { aPersonalDetailsButton, aResumeButton, aWorkExperienceButton } = PageLocators.applyForJobPageLocator

const icon = (key: IconKey) => getTenantIcon(key, { fillColor: '#000' })

/** What an application is made of, and where the user completes each part. Names, jobs and documents come in one reply. */
export const useChecklist = (jobId: string) => {
  const { t } = useTranslation(['job-application', 'common'])
  const profile = useUserProfile()
  const cv = useUserDocument(UserDocumentType.cv)
  const coverLetter = useUserDocument(UserDocumentType.coverLetter)
  const { showMenuCoverLetter, showWorkExperience } = useApplyConfig()
  const login = useFeatureConfig<LoginConfig>(FeatureName.Login)
  // The cover letter needs both its menu setting and a type that is not listed here. A missing
  // list rules nothing out.
  const { unsupportedTypes } = useFeatureConfig<UploadDocumentConfig>(FeatureName.UploadDocument)
  // Where this is 'personalDetails', the details are edited within the application, with the job's
  // id in the path; any other value leads to the profile's own screen.
  const { personalDetails } = useFeatureConfig<ComponentMappingConfig>(FeatureName.ComponentMapping)

  // Without a loaded profile all three are undefined, and isIdentified judges an empty object in
  // its place.
  const { firstName, lastName, workExperiences } = profile.data ?? {}
  const edit = t('common:edit')
  // Only the document rows can say this; those that come from the profile offer to edit even when
  // they are empty.
  const add = `+ ${t('common:add')}`
  // Rows that are switched off leave false or undefined in their place. Work experience joins the
  // job titles: 'Welder' and 'Driver' become 'Welder, Driver', and an empty list becomes an empty
  // text.
  const items: (ChecklistItem | false | undefined)[] = [
    {
      id: aPersonalDetailsButton,
      icon: icon(IconKey.PersonalDetails),
      label: t('personalDetails'),
      value: formatFullName(firstName, lastName),
      isIncomplete: !isIdentified(profile.data ?? {}, login),
      link:
        personalDetails === 'personalDetails'
          ? `/application/apply-for-job-personal-details/${jobId}`
          : '/profile/personal-details',
      actionText: edit,
      validationKey: 'profileDetail',
    },
    {
      id: aResumeButton,
      icon: icon(IconKey.CoverLetterCv),
      label: t('cvLinkedIn'),
      value: cv.data?.name,
      link: `/application/update-cv/${jobId}`,
      actionText: cv.data ? edit : add,
      validationKey: 'resume',
    },
    showMenuCoverLetter &&
      !unsupportedTypes?.includes(UserDocumentType.coverLetter) && {
        label: t('coverLetter'),
        value: coverLetter.data?.name,
        link: '/application/add-a-cover-letter',
        actionText: coverLetter.data ? edit : add,
        document: coverLetter.data,
      },
    showWorkExperience && {
      id: aWorkExperienceButton,
      icon: icon(IconKey.WorkExperience),
      label: t('workExperience'),
      value: workExperiences?.map(({ jobTitle }) => jobTitle).join(', '),
      link: '/profile/work-experience',
      actionText: edit,
      validationKey: 'workExperience',
    },
  ]
  // The filter drops the gaps but does not narrow the type, hence the cast.
  return { items: items.filter((item) => Boolean(item)) as ChecklistItem[], profile, cv, coverLetter }
}
