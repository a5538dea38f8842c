import { isSignedIn } from '#/components/guards.tsx'
import { lazyScreen } from '#/components/lazyScreen.ts'
import { written } from '#/components/page/written.tsx'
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
const AvailabilityScreen = lazyScreen(
  () => import('#/features/profile/availability/AvailabilityScreen.tsx'),
  ['availability'],
)
const CropPhotoScreen = lazyScreen(() => import('#/features/profile/photo/CropPhotoScreen.tsx'), ['photo', 'documents'])

const signedIn = { guard: isSignedIn, fallbackPath: '/' }

const rows = [
  { path: 'work-experience', screen: written(WorkExperienceListScreen, ['work-experience', 'documents']), ...signedIn },
  {
    path: 'add-work-experience',
    screen: written(AddWorkExperienceScreen, ['work-experience', 'documents']),
    ...signedIn,
  },
  {
    path: 'edit-work-experience/:id',
    screen: written(EditWorkExperienceScreen, ['work-experience', 'documents']),
    ...signedIn,
  },
  { path: 'education', screen: written(EducationListScreen, ['education', 'documents']), ...signedIn },
  { path: 'add-education', screen: written(AddEducationScreen, ['education', 'documents']), ...signedIn },
  { path: 'edit-education/:id', screen: written(EditEducationScreen, ['education', 'documents']), ...signedIn },
  { path: 'personal-details', screen: written(PersonalDetailsForm, ['account-creation']), ...signedIn },
  { path: 'cv-cover-letter', screen: written(CvAndCoverLetterScreen, ['documents']), ...signedIn },
  { path: 'upload-document/cv', screen: written(CvUploadScreen, ['documents']), ...signedIn },
  { path: 'upload-document/coverLetter', screen: written(CoverLetterUploadScreen, ['documents']), ...signedIn },
  { path: 'cover-letter-take-photo', screen: written(CoverLetterPhotoScreen, ['documents']), ...signedIn },
  { path: 'photo', screen: written(ProfilePhotoScreen, ['photo']), ...signedIn },
  { path: 'take-photo', screen: written(TakePhotoScreen, ['photo']), ...signedIn },
  { path: 'crop-photo', screen: CropPhotoScreen, ...signedIn },
  { path: 'availability/select-reason', screen: written(UnavailabilityReasonScreen, ['availability']) },
  { path: 'availability', screen: AvailabilityScreen },
  { path: 'skills/find-skill', screen: written(FindSkillScreen, ['skills']), ...signedIn },
  { path: 'skills/zarvo', screen: written(SkillSampleScreen, ['skills']), ...signedIn },
  { path: 'skills/edit', screen: written(EditSkillScreen, ['skills']), ...signedIn },
  { path: 'skills/add', screen: written(AddSkillScreen, ['skills']), ...signedIn },
  { path: 'skills', screen: written(SkillsScreen, ['skills']), ...signedIn },
  { path: '', screen: MyProfileScreen, ...signedIn },
]

export default function ProfileRoutes() {
  return <RouteTable rows={rows} />
}
