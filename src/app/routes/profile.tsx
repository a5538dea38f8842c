import { isSignedIn } from '#/components/guards.tsx'
import { lazyScreen } from '#/components/lazyScreen.ts'
import { RouteTable } from '#/components/RouteTable.tsx'
import { AddEducationScreen, EditEducationScreen, EducationListScreen } from '#/features/profile/career/education.tsx'
import {
  AddWorkExperienceScreen,
  EditWorkExperienceScreen,
  WorkExperienceListScreen,
} from '#/features/profile/career/workExperience.tsx'
import { UnavailabilityReasonScreen } from '#/features/profile/availability/UnavailabilityReasonScreen.tsx'
import { CoverLetterPhotoScreen } from '#/features/profile/cv/CoverLetterPhotoScreen.tsx'
import { CvAndCoverLetterScreen } from '#/features/profile/cv/CvAndCoverLetterScreen.tsx'
import { CoverLetterUploadScreen, CvUploadScreen } from '#/features/profile/documents/uploads.ts'
import { PersonalDetailsForm } from '#/features/profile/personal-details/PersonalDetailsForm.tsx'
import { MyProfileScreen } from '#/features/profile/home/MyProfileScreen.tsx'
import { ProfilePhotoScreen } from '#/features/profile/photo/ProfilePhotoScreen.tsx'
import { TakePhotoScreen } from '#/features/profile/photo/TakePhotoScreen.tsx'
import { FindSkillScreen } from '#/features/profile/skills/FindSkillScreen.tsx'
import { AddSkillScreen, EditSkillScreen } from '#/features/profile/skills/SkillFormScreen.tsx'
import { SkillSampleScreen } from '#/features/profile/skills/SkillSampleScreen.tsx'
import { SkillsScreen } from '#/features/profile/skills/SkillsScreen.tsx'

// Calendar and cropper are heavy, and few need them.
const AvailabilityScreen = lazyScreen(() => import('#/features/profile/availability/AvailabilityScreen.tsx'))
const CropPhotoScreen = lazyScreen(() => import('#/features/profile/photo/CropPhotoScreen.tsx'))

const signedIn = { guard: isSignedIn, fallbackPath: '/' }

const rows = [
  { path: 'work-experience', screen: WorkExperienceListScreen, ...signedIn },
  { path: 'add-work-experience', screen: AddWorkExperienceScreen, ...signedIn },
  { path: 'edit-work-experience/:id', screen: EditWorkExperienceScreen, ...signedIn },
  { path: 'education', screen: EducationListScreen, ...signedIn },
  { path: 'add-education', screen: AddEducationScreen, ...signedIn },
  { path: 'edit-education/:id', screen: EditEducationScreen, ...signedIn },
  { path: 'personal-details', screen: PersonalDetailsForm, ...signedIn },
  { path: 'cv-cover-letter', screen: CvAndCoverLetterScreen, ...signedIn },
  { path: 'upload-document/cv', screen: CvUploadScreen, ...signedIn },
  { path: 'upload-document/coverLetter', screen: CoverLetterUploadScreen, ...signedIn },
  { path: 'cover-letter-take-photo', screen: CoverLetterPhotoScreen, ...signedIn },
  { path: 'photo', screen: ProfilePhotoScreen, ...signedIn },
  { path: 'take-photo', screen: TakePhotoScreen, ...signedIn },
  { path: 'crop-photo', screen: CropPhotoScreen, ...signedIn },
  { path: 'availability/select-reason', screen: UnavailabilityReasonScreen },
  { path: 'availability', screen: AvailabilityScreen },
  { path: 'skills/find-skill', screen: FindSkillScreen, ...signedIn },
  { path: 'skills/zarvo', screen: SkillSampleScreen, ...signedIn },
  { path: 'skills/edit', screen: EditSkillScreen, ...signedIn },
  { path: 'skills/add', screen: AddSkillScreen, ...signedIn },
  { path: 'skills', screen: SkillsScreen, ...signedIn },
  { path: '', screen: MyProfileScreen, ...signedIn },
]

export default function ProfileRoutes() {
  return <RouteTable rows={rows} />
}
