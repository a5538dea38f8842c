/*
 * Maps the names of icon configurations to light entries: which document to play, at what size,
 * and what happens afterwards. The rows are a compact table that is expanded once at import into
 * AnimationRegistry. Documents are named by string only, so no drawing is loaded here. Once a
 * picture has played, completeAnimation takes its entry, reports the footer event if there is one
 * and then navigates.
 */
import { AnalyticsAction, AnalyticsCategory, trackEvent } from '#/api/reports/analytics.ts'

export interface AnimationEntry {
  /** The name of its document. */
  document?: string
  width?: string
  height?: string
  /** The part of the document to show. */
  viewBox?: string
  shouldAutoPlay?: boolean
  /** What the footer reports, and where it leads, when a picture without a control of its own has played. */
  footerEvent?: string
  path?: string
}

/**
 * The names are separated by single spaces, and each gets an entry of its own. If a name appears
 * twice, the later row wins. The size is width and height, also split at a space.
 */
type Row = [names: string, document: string, size?: string, more?: Omit<AnimationEntry, 'document'>]

const tab = '36px 36px'

/**
 * The document strings have to match the keys exported by the documents files; the type is a plain
 * string, so a misspelt one still compiles. The same document may appear at several sizes or with
 * several paths.
 */
const rows: Row[] = [
  ['dailypayMegaMenuConfig', 'paychecks', '42px 34px'],
  [
    'availabilityMegaMenuConfig timesheetsMegaMenuConfig availabilityConfig timesheetsConfig',
    'timesheets',
    '84px 34px',
  ],
  ['searchJobsMegaMenuConfig', 'searchJobs', '110px 34px'],
  ['sickLeavePayMegaMenuConfig', 'sickLeavePay', '27px 34px'],
  ['userProfileMegaMenuConfig userProfileConfig', 'updateProfile', '75px 34px'],
  ['jobsMegaMenuConfig', 'zeroJobs', '90px 50px'],
  ['assignmentsMegaMenuConfig myShiftsMegaMenuConfig', 'myAssignments', '55px 50px'],
  ['linkAccountMegaMenuConfig', 'linkAccount', '34px 30px'],
  ['linkPayrollConfig', 'linkAccount', '30px 30px'],
  ['holidayMegaMenuConfig', 'holidayRequest', '34px 30px'],
  ['eventRequestsConfig', 'eventRequests', '34px 34px'],
  ['advancedPaymentsMegaMenuConfig', 'advancedPayments', '90px 50px'],
  ['myPayRollMegaMenuConfig taskAndTimeMegaMenuConfig', 'advancedPayments', '110px 38px'],
  ['myPayrollInfoConfig', 'advancedPayments', '100px 34px'],
  ['recommendedJobsMegaMenuConfig', 'recommendedJobs', '90px 50px'],
  ['jobAlertsMegaMenuConfig', 'jobAlerts', '60px 50px'],
  ['availabilitySmallMegaMenuConfig', 'availability', '80px 50px'],
  ['advantagesMegaMenuConfig', 'advantages', '58px 50px'],
  ['pellacorMapMegaMenuConfig', 'pellacorMap', '54px 50px'],
  ['morvessaMegaMenuConfig', 'morvessa', '60px 50px'],
  ['documentsMegaMenuConfig onboardingDocumentsMegaMenuConfig', 'documents', '50px 50px'],
  ['accountSettingsMegaMenuConfig', 'accountSettings', '63px 50px'],
  ['contactUsMegaMenuConfig', 'contactUs', '90px 50px'],
  ['branchesMegaMenuConfig', 'branches', '80px 50px'],
  ['faqMegaMenuConfig', 'faq', '50px 46px'],
  ['chatMegaMenuConfig', 'chatMenu', '90px 50px'],
  ['searchJobsConfig', 'searchJobs', '110px 34px', { path: '/search' }],
  ['searchJobsHalvexDirectConfig', 'searchJobs', '110px 34px', { path: '/halvex-direct/job-matches' }],
  ['searchJobsMarketplaceAppConfig', 'searchJobs', '110px 34px', { path: '/marketplace/search' }],
  ['taskAndTimeAppConfig', 'advancedPayments', '110px 34px', { path: '/task-and-time' }],
  ['callConfig', 'call'],
  ['checkInConfig', 'checkIn'],
  ['absenceConfig', 'absence'],
  ['directionsConfig', 'directions'],
  ['homeConfig', 'navHome', tab, { footerEvent: AnalyticsAction.footerHome, path: '/home' }],
  ['jobsConfig', 'navJobs', tab, { footerEvent: AnalyticsAction.footerJobs, path: '/job' }],
  [
    'jobsHalvexDirectConfig',
    'navJobs',
    tab,
    { footerEvent: AnalyticsAction.footerJobs, path: '/halvex-direct/my-shifts' },
  ],
  ['jobsMarketplaceAppConfig', 'navJobs', tab, { footerEvent: AnalyticsAction.footerJobs, path: '/marketplace/jobs' }],
  ['chatConfig', 'chat', tab, { footerEvent: AnalyticsAction.footerChat, path: '/chat' }],
  ['showTipsConfig', 'lightBulb', '5.625rem 3.125rem', { viewBox: '175 0 500 600' }],
  ['favJobLoggedOutAnimation', 'favouritesIntro', '120px 50px'],
  ['clockWatchConfig', 'stopwatch', ' 100%', { shouldAutoPlay: true }],
  ['promiseSuccessTickConfig', 'done', '14rem 10rem', { shouldAutoPlay: true }],
  ['promiseErrorTickConfig', 'error', '10rem 10rem', { shouldAutoPlay: true }],
]

const entryOf = ([, document, size = '', more]: Row): AnimationEntry => {
  // A leading space leaves the width out: ' 100%' splits into an empty text and '100%', so only
  // the height is set. Without a size, the empty default yields neither.
  const [width, height] = size.split(' ')
  // The || turns empty text into undefined, so that no blank length is passed on. more comes last
  // and would override the fields before it.
  return { document, width: width || undefined, height: height || undefined, ...more }
}

/** The animations that tenants' icons name; the light data of each, without its drawing. */
export const AnimationRegistry: Partial<Record<string, AnimationEntry>> = Object.fromEntries(
  rows.flatMap((row) => row[0].split(' ').map((name) => [name, entryOf(row)])),
)

/** What a picture does by itself when it has played. The tabs' pictures stay on the page that they lead to. */
export const completeAnimation = (
  { footerEvent, path }: AnimationEntry,
  navigate: (path: string) => void,
  label?: string,
  currentPath?: string,
) => {
  // Reported before navigating, and also when the tab's page is already open.
  if (footerEvent) trackEvent(AnalyticsCategory.navigation, footerEvent, label)
  // Only entries with a footerEvent stay put when currentPath equals their path exactly.
  // searchJobsConfig has none, so it navigates to /search even from /search. Without a path
  // nothing happens.
  if (path && !(footerEvent && path === currentPath)) navigate(path)
}
