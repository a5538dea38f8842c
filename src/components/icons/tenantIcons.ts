/*
 * Works out which picture a tenant shows for an icon key, from compact rows of words. `iconsOf`
 * looks up the tenant's row, `expand` splits it into words and follows the names of other rows
 * recursively, and `entryOf` turns a picture's name into a drawing or animation entry. Later words
 * overwrite earlier ones, so the order within a row carries meaning. A row is expanded on the
 * first request for its tenant and then kept in `expanded`, so callers share one object and must
 * not change it.
 */
import { IconKey, type IconName } from '#/components/icons/iconKey.ts'

/**
 * What a key stands for once its row is expanded: the registry to look in, and the name to look
 * for.
 */
interface TenantIconEntry {
  /**
   * `resolveIcon` looks an 'SVG' up among the drawings and a 'Lottie' among the animations.
   */
  type: 'SVG' | 'Lottie'
  /** A still drawing or an animation of that name. */
  name: string
}

/** The picture that a key usually has; a name after "~" is an animation's. A key not listed has the drawing of its own name. */
const usual: Partial<Record<IconName, string>> = {
  Back: 'BackArrowIcon',
  Notification: 'NotificationIcon',
  NotificationBadge: 'NotificationBadgeIcon',
  Close: 'CloseX',
  ArrowForward: 'ArrowForwardIcon',
  CardRight: 'ChevronRight',
  GuestFavoriteJobs: '~favJobLoggedOutAnimation',
  HomeFooter: '~homeConfig',
  JobsFooter: '~jobsConfig',
  JobsHalvexFooter: '~jobsHalvexDirectConfig',
  ChatFooter: '~chatConfig',
  PromiseSuccess: '~clockWatchConfig',
  PromiseError: '~clockWatchConfig',
  Call: '~callConfig',
  CheckIn: '~checkInConfig',
  Absence: '~absenceConfig',
  Directions: '~directionsConfig',
  MyAssignments: '~assignmentsMegaMenuConfig',
  MyApplications: '~jobsMegaMenuConfig',
  DailyPay: '~dailypayMegaMenuConfig',
  Availability: '~availabilityMegaMenuConfig',
  Timesheets: '~timesheetsMegaMenuConfig',
  SearchForJobs: '~searchJobsMegaMenuConfig',
  SeachJobsHalvexDirect: '~searchJobsMegaMenuConfig',
  SickLeave: '~sickLeavePayMegaMenuConfig',
  Jobs: '~jobsMegaMenuConfig',
  UserProfile: '~userProfileMegaMenuConfig',
  CreateAccount: '~userProfileMegaMenuConfig',
  MyShifts: '~myShiftsMegaMenuConfig',
  LinkAccount: '~linkAccountMegaMenuConfig',
  Holidays: '~holidayMegaMenuConfig',
  RecommendedJobs: '~recommendedJobsMegaMenuConfig',
  AdvancePayments: '~advancedPaymentsMegaMenuConfig',
  JobAlerts: '~jobAlertsMegaMenuConfig',
  Advantages: '~advantagesMegaMenuConfig',
  AvailabilitySmall: '~availabilitySmallMegaMenuConfig',
  Morvessa: '~morvessaMegaMenuConfig',
  Pellacor: '~pellacorMapMegaMenuConfig',
  Documents: '~documentsMegaMenuConfig',
  OnboardingDocuments: '~onboardingDocumentsMegaMenuConfig',
  AccountSettings: '~accountSettingsMegaMenuConfig',
  ContactUs: '~contactUsMegaMenuConfig',
  ContactHalvexDirect: '~contactUsMegaMenuConfig',
  Branches: '~branchesMegaMenuConfig',
  FAQ: '~faqMegaMenuConfig',
  Chat: '~chatMegaMenuConfig',
  MegaMenuChat: '~chatMegaMenuConfig',
  Discussion: '~chatMegaMenuConfig',
  MyPayroll: '~myPayRollMegaMenuConfig',
  GetPaystub: '~myPayRollMegaMenuConfig',
  ShowTips: '~showTipsConfig',
  EventRequest: '~eventRequestsConfig',
  TaskAndTime: '~taskAndTimeMegaMenuConfig',
}

/**
 * A row's words, of which a later one wins: the name of another row, a key with its usual picture, `!Key` with the still
 * drawing of its own name, or `Key=name`.
 */
const rows: Record<string, string> = {
  frame: 'Back Notification NotificationBadge Close ArrowForward CardRight',
  mark: 'Back=ChevronLeft Notification=BookmarkIcon NotificationBadge=BookmarkBadgeIcon Close ArrowForward=DecreaseIndentArrowMirrored CardRight',
  own: 'UserName Password FingerPrint TermsAndCondition Privacy Language DataHistory DeActivateAccountWaiting Marketing DeActivateAccount SmsPreference NotificationBlack PersonalDetails CoverLetterCv WorkExperience Education Skills',
  tabs: 'HomeFooter JobsFooter ChatFooter',
  clock: 'PromiseSuccess PromiseError',
  tick: 'PromiseSuccess=~promiseSuccessTickConfig PromiseError=~promiseErrorTickConfig',
  card: 'Call CheckIn Absence Directions',
  help: 'AccountSettings ContactUs Branches FAQ',
  94: 'Back Notification NotificationBadge Close GuestFavoriteJobs own tabs clock card help MyAssignments MyApplications DailyPay SearchForJobs SickLeave Jobs UserProfile LinkAccount RecommendedJobs JobAlerts AvailabilitySmall Morvessa MegaMenuChat MyPayroll CreateAccount GetPaystub ShowTips OnboardingDocuments Comment AllDone ShareJobIcon Privacy=TermsAndCondition',
  101: '94',
  99: 'frame GuestFavoriteJobs tabs clock card help MyApplications Availability RecommendedJobs JobAlerts Advantages AvailabilitySmall Pellacor Chat AllDone CardRight=ArrowForwardIcon MegaMenuChat=Chat',
  115: 'frame GuestFavoriteJobs own clock card help MyAssignments MyApplications DailyPay Availability Timesheets SearchForJobs SickLeave Jobs UserProfile LinkAccount Holidays RecommendedJobs AdvancePayments JobAlerts Advantages AvailabilitySmall Morvessa Pellacor Documents Chat MyPayroll CreateAccount GetPaystub ShowTips Comment CardRight=ArrowForwardIcon Privacy=TermsAndCondition',
  100: '115 tabs MegaMenuChat AllDone Marketing=DeActivateAccountWaiting',
  102: 'frame GuestFavoriteJobs clock card help MyAssignments MyApplications Timesheets SearchForJobs Jobs UserProfile LinkAccount RecommendedJobs JobAlerts Morvessa MegaMenuChat MyPayroll CreateAccount GetPaystub TaskAndTime CardRight=ArrowForwardIcon',
  139: 'frame GuestFavoriteJobs=~GuestFavoriteJobs HomeFooter JobsFooter PromiseSuccess MyAssignments Timesheets UserProfile Holidays AccountSettings EventRequest Discussion',
  106: '139 GuestFavoriteJobs PromiseError CardRight=ArrowForwardIcon !AccountSettings Discussion=~contactUsMegaMenuConfig',
  116: '139 UserName SearchForJobs LinkAccount MyPayroll CreateAccount',
  196: '139 SeachJobsHalvexDirect MyShifts JobsHalvexFooter ContactHalvexDirect',
  197: '139 TaskAndTime',
  117: 'frame own tabs tick LinkAccount RecommendedJobs ShowTips Comment !Call !CheckIn !Absence !Directions !MyAssignments !MyApplications !Availability !Timesheets !SearchForJobs !Jobs !UserProfile !AccountSettings !ContactUs !Branches !FAQ !Chat !MyPayroll !CreateAccount Back=ChevronLeft NotificationBadge=BookmarkBadgeIcon GuestFavoriteJobs=FavoriteJobs Password=PasswordIcon TermsAndCondition=Terms PersonalDetails=PersonalDetailsIcon JobAlerts=Jobs AvailabilitySmall=Availability GetPaystub=MyPayroll MegaMenuChat=Chats',
  121: 'mark own tabs tick',
  122: '121',
  123: '121',
  124: 'mark tabs tick',
  134: 'frame GuestFavoriteJobs tick',
  135: 'frame own tick',
  137: 'UserName',
  174: 'UserName',
}

/**
 * The "~" marks the kind and is cut off: '~homeConfig' becomes a Lottie named 'homeConfig', while
 * 'CloseX' becomes an SVG under its full name.
 */
const entryOf = (picture: string): TenantIconEntry =>
  picture.startsWith('~') ? { type: 'Lottie', name: picture.slice(1) } : { type: 'SVG', name: picture }

/**
 * A key that is absent has no picture for that tenant, which `resolveIcon` answers with an empty
 * result.
 */
type Icons = Partial<Record<IconKey, TenantIconEntry>>

/**
 * Merges the words from left to right into a new object. For 106, '139' sets GuestFavoriteJobs to
 * the animation 'GuestFavoriteJobs', and the next word, plain GuestFavoriteJobs, puts the usual
 * 'favJobLoggedOutAnimation' over it. Words must be parted by exactly one space: an empty word
 * doesn't match the pattern below, and taking its parts would throw.
 */
const expand = (row: string): Icons =>
  Object.assign(
    {},
    ...row.split(' ').map((word): Icons => {
      // Row names are tested before keys, so a row must not be named like a key. They stay apart
      // because row names are lower-case words or tenant ids, while the keys in the rows start
      // with a capital. A row that led back to itself would recurse without end.
      if (Object.hasOwn(rows, word)) return expand(rows[word]!)
      // 'Back=ChevronLeft' gives '', 'Back' and 'ChevronLeft'; '!Call' gives '!', 'Call' and ''.
      // The cast means that the compiler doesn't check the words, so a misspelt key shows only
      // when the tests or the app run.
      const [, isStill, name, picture] = /^(!?)(\w+)=?(.*)$/.exec(word) as unknown as [string, string, IconName, string]
      // A picture named in the row wins, then the usual one unless "!" rules it out, then the
      // key's own name. So 'Call' becomes the animation 'callConfig', '!Call' the drawing 'Call',
      // and 'Comment', which has no usual picture, the drawing 'Comment'. It takes `||`, as a
      // picture left out is an empty string, not undefined.
      return { [IconKey[name]]: entryOf(picture || (!isStill && usual[name]) || name) }
    }),
  ) as Icons

/**
 * Filled by `iconsOf`. An id given as a number or as a string finds the same place, as object keys
 * are strings, and the empty result of an unlisted tenant is kept too.
 */
const expanded: Partial<Record<string, Icons>> = {}

/** The tenant's picture of each key. A tenant or key that isn't listed shows none. */
export const iconsOf = (tenantId: string | number) =>
  (expanded[tenantId] ??= rows[tenantId] ? expand(rows[tenantId]) : {})
