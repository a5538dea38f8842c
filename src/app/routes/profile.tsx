/*
 * Maps the paths below /profile to screens for career, documents, photo, availability and skills.
 * Each row can name the texts that its screen needs; the main table already names my-profile for
 * the whole area, which is why the last row lists none. Most screens are imported directly and
 * arrive together with this module, while two come through a load function of their own.
 */
import { signedIn } from '#/components/guards.tsx'
import { areaRoutes } from '#/components/RouteTable.tsx'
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

/**
 * Longer paths stand above the shorter ones that they begin with: skills/edit before skills,
 * availability/select-reason before availability, and the empty path at the end. A new row belongs
 * above its shorter neighbours. Career rows name documents next to their own texts, so a screen
 * moved to another row must take both names along.
 */
export default areaRoutes([
  { path: 'work-experience', screen: WorkExperienceListScreen, texts: ['work-experience', 'documents'], ...signedIn },
  {
    path: 'add-work-experience',
    screen: AddWorkExperienceScreen,
    texts: ['work-experience', 'documents'],
    ...signedIn,
  },
  {
    path: 'edit-work-experience/:id',
    screen: EditWorkExperienceScreen,
    texts: ['work-experience', 'documents'],
    ...signedIn,
  },
  { path: 'education', screen: EducationListScreen, texts: ['education', 'documents'], ...signedIn },
  { path: 'add-education', screen: AddEducationScreen, texts: ['education', 'documents'], ...signedIn },
  { path: 'edit-education/:id', screen: EditEducationScreen, texts: ['education', 'documents'], ...signedIn },
  { path: 'personal-details', screen: PersonalDetailsForm, texts: ['account-creation'], ...signedIn },
  { path: 'cv-cover-letter', screen: CvAndCoverLetterScreen, texts: ['documents'], ...signedIn },
  { path: 'upload-document/cv', screen: CvUploadScreen, texts: ['documents'], ...signedIn },
  { path: 'upload-document/coverLetter', screen: CoverLetterUploadScreen, texts: ['documents'], ...signedIn },
  { path: 'cover-letter-take-photo', screen: CoverLetterPhotoScreen, texts: ['documents'], ...signedIn },
  { path: 'photo', screen: ProfilePhotoScreen, texts: ['photo'], ...signedIn },
  { path: 'take-photo', screen: TakePhotoScreen, texts: ['photo'], ...signedIn },
  // Cropper and calendar are heavy, and few need them.
  {
    path: 'crop-photo',
    // The import runs when load is called, not with the profile module. A direct import of this
    // screen at the top would pull the cropper into the bundle of the whole area.
    load: () => import('#/features/profile/photo/CropPhotoScreen.tsx'),
    texts: ['photo', 'documents'],
    ...signedIn,
  },
  { path: 'availability/select-reason', screen: UnavailabilityReasonScreen, texts: ['availability'] },
  {
    path: 'availability',
    // Covers the calendar only. The reason screen has its own row above with a direct import, so
    // opening it does not call this load.
    load: () => import('#/features/profile/availability/AvailabilityScreen.tsx'),
    texts: ['availability'],
  },
  { path: 'skills/find-skill', screen: FindSkillScreen, texts: ['skills'], ...signedIn },
  { path: 'skills/zarvo', screen: SkillSampleScreen, texts: ['skills'], ...signedIn },
  { path: 'skills/edit', screen: EditSkillScreen, texts: ['skills'], ...signedIn },
  { path: 'skills/add', screen: AddSkillScreen, texts: ['skills'], ...signedIn },
  { path: 'skills', screen: SkillsScreen, texts: ['skills'], ...signedIn },
  { path: '', screen: MyProfileScreen, ...signedIn },
])
