import { absenceInfo } from './absenceInfo.ts'
import { accountCreation } from './accountCreation.ts'
import { accountSettings } from './accountSettings.ts'
import { accountSettingsLanguage } from './AccountSettings-Language.ts'
import { allowedDocumentExtension } from './AllowedDocumentExtension.ts'
import { applyForJob } from './applyForJob.ts'
import { assignment } from './Assignment.ts'
import { branches } from './Branches.ts'
import { caseManagement } from './CaseManagement.ts'
import { checkIn } from './checkIn.ts'
import { componentMapping } from './ComponentMapping.ts'
import type { ConfigurationEntry } from './entry.ts'
import { confirmPassword } from './confirmPassword.ts'
import { externalLinks } from './externalLinks.ts'
import { faq } from './Faq.ts'
import { footerPage } from './footerPage.ts'
import { headerIcons } from './headerIcons.ts'
import { homeAssignments } from './homeAssignments.ts'
import { idleScreen } from './IdleScreen.ts'
import { jobDescription } from './jobDescription.ts'
import { jobsArea } from './jobs.ts'
import { jobSearch } from './JobSearch.ts'
import { linkAccountForm } from './LinkAccountForm.ts'
import { localization } from './Localization.ts'
import { login } from './Login.ts'
import { megaMenu } from './MegaMenu.ts'
import { onboardingDependents } from './onboardingDependents.ts'
import { myProfile } from './myProfile.ts'
import { profiles } from './profiles.ts'
import { onboardingDirectDeposit } from './onboardingDirectDeposit.ts'
import { onboardingOtherAdjustments } from './onboardingOtherAdjustments.ts'
import { onboardingPaperCheck } from './onboardingPaperCheck.ts'
import { notificationPreference } from './notificationPreference.ts'
import { security } from './Security.ts'
import { signUp } from './signUp.ts'
import { splashCard } from './SplashCard.ts'
import { startPage } from './StartPage.ts'
import { termsOfUse } from './termsOfUse.ts'
import { timesheets } from './Timesheets.ts'
import { uploadDocument } from './UploadDocument.ts'
import { workExperience } from './WorkExperience.ts'

/** Every feature's settings, in the order in which the backend sends them. */
export const configuration: ConfigurationEntry[] = [
  absenceInfo,
  accountCreation,
  accountSettings,
  accountSettingsLanguage,
  allowedDocumentExtension,
  applyForJob,
  assignment,
  branches,
  caseManagement,
  checkIn,
  componentMapping,
  confirmPassword,
  externalLinks,
  faq,
  footerPage,
  headerIcons,
  homeAssignments,
  idleScreen,
  jobDescription,
  jobsArea,
  jobSearch,
  linkAccountForm,
  localization,
  login,
  megaMenu,
  onboardingDependents,
  myProfile,
  profiles,
  onboardingDirectDeposit,
  onboardingOtherAdjustments,
  onboardingPaperCheck,
  notificationPreference,
  security,
  signUp,
  splashCard,
  startPage,
  termsOfUse,
  timesheets,
  uploadDocument,
  workExperience,
]
