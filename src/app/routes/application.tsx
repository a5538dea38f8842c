/*
 * Assigns the steps of a job application to their paths. Guests may read a job's description,
 * while each step after it needs a signed-in user. The description, the two application forms and
 * the CV update carry the job's id in the path; the two upload pages don't, so they can't learn
 * the job from their address.
 */
import { signedIn } from '#/components/guards.tsx'
import { areaRoutes } from '#/components/RouteTable.tsx'
import { ApplyForJobScreen } from '#/features/jobs/apply/ApplyForJobScreen.tsx'
import { JobDescriptionScreen } from '#/features/jobs/apply/JobDescriptionScreen.tsx'
import { UpdateCvScreen } from '#/features/jobs/apply/UpdateCvScreen.tsx'
import { AddCoverLetterScreen, AddCvScreen } from '#/features/jobs/apply/uploads.ts'
import { PersonalDetailsForm } from '#/features/profile/personal-details/PersonalDetailsForm.tsx'

/**
 * The personal details form belongs to the profile feature and is used here as it is: changes to
 * it reach the application too.
 */
export default areaRoutes([
  { path: 'job-description/:jobId', screen: JobDescriptionScreen },
  { path: 'apply-for-job-personal-details/:jobId', screen: PersonalDetailsForm, ...signedIn },
  { path: 'apply-for-job/:jobId', screen: ApplyForJobScreen, ...signedIn },
  { path: 'update-cv/:jobId', screen: UpdateCvScreen, ...signedIn },
  { path: 'add-a-cv', screen: AddCvScreen, ...signedIn },
  { path: 'add-a-cover-letter', screen: AddCoverLetterScreen, ...signedIn },
])
