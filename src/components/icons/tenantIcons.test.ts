import { expect, test } from 'vitest'
import { documents } from '#/components/icons/animation/documents.ts'
import { IconKey, type IconName } from '#/components/icons/iconKey.ts'
import { resolveIcon } from '#/components/icons/resolveIcon.ts'
import { TenantIconMap } from '#/components/icons/tenantIcons.ts'

/** The pictures of each key, with the tenants that show them; "~" marks an animation. */
const pictures: Partial<Record<IconName, Record<string, string>>> = {
  Back: { BackArrowIcon: '94 99 100 101 102 106 115 116 134 135 139 196 197', ChevronLeft: '117 121 122 123 124' },
  Notification: {
    NotificationIcon: '94 99 100 101 102 106 115 116 117 134 135 139 196 197',
    BookmarkIcon: '121 122 123 124',
  },
  NotificationBadge: {
    NotificationBadgeIcon: '94 99 100 101 102 106 115 116 134 135 139 196 197',
    BookmarkBadgeIcon: '117 121 122 123 124',
  },
  Close: { CloseX: '94 99 100 101 102 106 115 116 117 121 122 123 124 134 135 139 196 197' },
  ArrowForward: {
    ArrowForwardIcon: '99 100 102 106 115 116 117 134 135 139 196 197',
    DecreaseIndentArrowMirrored: '121 122 123 124',
  },
  GuestFavoriteJobs: {
    '~favJobLoggedOutAnimation': '94 99 100 101 102 106 115 134',
    '~GuestFavoriteJobs': '116 139 196 197',
    FavoriteJobs: '117',
  },
  CardRight: { ArrowForwardIcon: '99 100 102 106 115', ChevronRight: '116 117 121 122 123 124 134 135 139 196 197' },
  UserName: { UserName: '94 100 101 115 116 137 174', UserNameEmail: '117 121 122 123 135' },
  Password: { Password: '94 100 101 115', PasswordIcon: '117', PasswordField: '121 122 123 135' },
  FingerPrint: { FingerPrint: '94 100 101 115 117 121 122 123 135' },
  TermsAndCondition: { TermsAndCondition: '94 100 101 115 121 122 123 135', Terms: '117' },
  Privacy: { TermsAndCondition: '94 100 101 115', Privacy: '117', PrivacyIcon: '121 122 123 135' },
  Language: { Language: '94 100 101 115 117 121 122 123 135' },
  DataHistory: { DataHistory: '94 100 101 115 117 121 122 123 135' },
  DeActivateAccountWaiting: { DeActivateAccountWaiting: '94 100 101 115 117 121 122 123 135' },
  Marketing: { Marketing: '94 101 115 117', DeActivateAccountWaiting: '100', Megaphone: '121 122 123 135' },
  DeActivateAccount: { DeActivateAccount: '94 100 101 115 117 121 122 123 135' },
  SmsPreference: { SmsPreference: '94 100 101 115 117 121 122 123 135' },
  NotificationBlack: { NotificationBlack: '94 100 101 115 117 121 122 123 135' },
  PersonalDetails: { PersonalDetails: '94 100 101 115 121 122 123 135', PersonalDetailsIcon: '117' },
  CoverLetterCv: { CoverLetterCv: '94 100 101 115 117 121 122 123 135' },
  WorkExperience: { WorkExperience: '94 100 101 115 117 121 122 123 135' },
  Education: { Education: '94 100 101 115 117 121 122 123 135' },
  Skills: { Skills: '94 100 101 115 117 121 122 123 135' },
  MyAssignments: { '~assignmentsMegaMenuConfig': '94 100 101 102 106 115 116 139 196 197', MyAssignments: '117' },
  MyApplications: { '~jobsMegaMenuConfig': '94 99 100 101 102 115', MyApplications: '117' },
  DailyPay: { '~dailypayMegaMenuConfig': '94 100 101 115' },
  Availability: { '~availabilityMegaMenuConfig': '99 100 115', Availability: '117' },
  Timesheets: { '~timesheetsMegaMenuConfig': '100 102 106 115 116 139 196 197', Timesheets: '117' },
  SearchForJobs: { '~searchJobsMegaMenuConfig': '94 100 101 102 115 116', SearchForJobs: '117' },
  SeachJobsHalvexDirect: { '~searchJobsMegaMenuConfig': '196' },
  SickLeave: { '~sickLeavePayMegaMenuConfig': '94 100 101 115' },
  Jobs: { '~jobsMegaMenuConfig': '94 100 101 102 115', Jobs: '117' },
  UserProfile: { '~userProfileMegaMenuConfig': '94 100 101 102 106 115 116 139 196 197', UserProfile: '117' },
  MyShifts: { '~myShiftsMegaMenuConfig': '196' },
  LinkAccount: { '~linkAccountMegaMenuConfig': '94 100 101 102 115 116 117' },
  Holidays: { '~holidayMegaMenuConfig': '100 106 115 116 139 196 197' },
  RecommendedJobs: { '~recommendedJobsMegaMenuConfig': '94 99 100 101 102 115 117' },
  AdvancePayments: { '~advancedPaymentsMegaMenuConfig': '100 115' },
  JobAlerts: { '~jobAlertsMegaMenuConfig': '94 99 100 101 102 115', Jobs: '117' },
  Advantages: { '~advantagesMegaMenuConfig': '99 100 115' },
  AvailabilitySmall: { '~availabilitySmallMegaMenuConfig': '94 99 100 101 115', Availability: '117' },
  Morvessa: { '~morvessaMegaMenuConfig': '94 100 101 102 115' },
  Pellacor: { '~pellacorMapMegaMenuConfig': '99 100 115' },
  Documents: { '~documentsMegaMenuConfig': '100 115' },
  AccountSettings: {
    '~accountSettingsMegaMenuConfig': '94 99 100 101 102 115 116 139 196 197',
    AccountSettings: '106 117',
  },
  ContactUs: { '~contactUsMegaMenuConfig': '94 99 100 101 102 115', ContactUs: '117' },
  Branches: { '~branchesMegaMenuConfig': '94 99 100 101 102 115', Branches: '117' },
  FAQ: { '~faqMegaMenuConfig': '94 99 100 101 102 115', FAQ: '117' },
  Chat: { '~chatMegaMenuConfig': '99 100 115', Chat: '117' },
  MegaMenuChat: { '~chatMegaMenuConfig': '94 100 101 102', Chat: '99', Chats: '117' },
  MyPayroll: { '~myPayRollMegaMenuConfig': '94 100 101 102 115 116', MyPayroll: '117' },
  CreateAccount: { '~userProfileMegaMenuConfig': '94 100 101 102 115 116', CreateAccount: '117' },
  GetPaystub: { '~myPayRollMegaMenuConfig': '94 100 101 102 115', MyPayroll: '117' },
  ShowTips: { '~showTipsConfig': '94 100 101 115 117' },
  HomeFooter: { '~homeConfig': '94 99 100 101 106 116 117 121 122 123 124 139 196 197' },
  JobsFooter: { '~jobsConfig': '94 99 100 101 106 116 117 121 122 123 124 139 196 197' },
  JobsHalvexFooter: { '~jobsHalvexDirectConfig': '196' },
  ChatFooter: { '~chatConfig': '94 99 100 101 117 121 122 123 124' },
  Comment: { Comment: '94 100 101 115 117' },
  PromiseSuccess: {
    '~clockWatchConfig': '94 99 100 101 102 106 115 116 139 196 197',
    '~promiseSuccessTickConfig': '117 121 122 123 124 134 135',
  },
  PromiseError: {
    '~clockWatchConfig': '94 99 100 101 102 106 115',
    '~promiseErrorTickConfig': '117 121 122 123 124 134 135',
  },
  ContactHalvexDirect: { '~contactUsMegaMenuConfig': '196' },
  EventRequest: { '~eventRequestsConfig': '106 116 139 196 197' },
  Discussion: { '~contactUsMegaMenuConfig': '106', '~chatMegaMenuConfig': '116 139 196 197' },
  Call: { '~callConfig': '94 99 100 101 102 115', Call: '117' },
  CheckIn: { '~checkInConfig': '94 99 100 101 102 115', CheckIn: '117' },
  Absence: { '~absenceConfig': '94 99 100 101 102 115', Absence: '117' },
  Directions: { '~directionsConfig': '94 99 100 101 102 115', Directions: '117' },
  TaskAndTime: { '~taskAndTimeMegaMenuConfig': '102 197' },
  AllDone: { AllDone: '94 99 100 101' },
  ShareJobIcon: { ShareJobIcon: '94 101' },
  OnboardingDocuments: { '~onboardingDocumentsMegaMenuConfig': '94 101' },
}

/** What tenants name but nobody has drawn: their places stay empty. */
const undrawn = [
  'UserNameEmail',
  'PasswordField',
  'PrivacyIcon',
  'Megaphone',
  'DecreaseIndentArrowMirrored',
  '~GuestFavoriteJobs',
]

const tenants = [...Object.keys(TenantIconMap.icons), '89', '109']

test.each(Object.keys(IconKey) as IconName[])('%s has its picture in every tenant', (key) => {
  const expected = Object.entries(pictures[key] ?? {}).flatMap(([name, ids]) => ids.split(' ').map((id) => [id, name]))
  const pictureOf: Record<string, string> = Object.fromEntries(expected)
  for (const tenant of tenants) {
    const entry = TenantIconMap.icons[tenant]?.[IconKey[key]]
    const name = entry && (entry.type === 'Lottie' ? `~${entry.name}` : entry.name)
    expect(name, `tenant ${tenant}`).toBe(pictureOf[tenant])
    const { drawing, animation } = resolveIcon(IconKey[key], tenant)
    const isDrawn = Boolean(drawing ?? documents[animation?.document ?? ''])
    expect(isDrawn, `tenant ${tenant} draws ${name}`).toBe(Boolean(name && !undrawn.includes(name)))
  }
})
