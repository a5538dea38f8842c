/*
 * Reports usage to two receivers: the page's data layer, which takes every record, and a tracker,
 * which takes only dimensions and page views. Events pass through `pushGaEvent` and `push` to the
 * data layer, while `setDimensions` writes to both. The tracker exists only after `initAnalytics`,
 * and sends once `loadTracker` has been called; before that, calls meant for it are skipped. In
 * end-to-end tests neither receiver gets anything.
 */
import { startTracker, type Tracker } from '#/api/reports/tracker.ts'
import { currentRoute } from '#/lib/addresses.ts'
import { Environment } from '#/lib/environment.ts'
import { getDevicePlatform, isPhone } from '#/phone/platform.ts'
import { getRole } from '#/store/roles.ts'
import { getStoredTenantId } from '#/store/storage.ts'

export const AnalyticsCategory = {
  navigation: 'navigation',
  login: 'login',
  signup: 'signUp',
  forms: 'forms',
  ecommerce: 'ecommerce',
  config: 'config',
  search: 'search',
  operation: 'operation',
  error: 'error',
  scroll: 'scroll',
  pushNotificationRegistration: 'pushNotificationRegistration',
} as const

/**
 * The `as const` on these helpers keeps the exact text in the type: `tab('history')` has the type
 * "tab - history", not just string.
 */
const header = (name: string) => `header - ${name}` as const
const home = (name: string) => `home - ${name}` as const
const footer = (name: string) => `footer - ${name}` as const
const tab = (name: string) => `tab - ${name}` as const
export const megaMenuAction = (name: string) => `mega-menu - ${name}` as const

export const AnalyticsAction = {
  applications: tab('applications'),
  assignments: tab('assignments'),
  current: tab('current'),
  history: tab('history'),
  headerBack: header('back'),
  headerLanguage: header('language'),
  headerFavoriteJobs: header('favorite-job'),
  headerNotifications: header('alert-job'),
  homeLogin: home('login'),
  homeAzureLogin: home('azure-login'),
  homeAzureSignup: home('azure-signup'),
  homeSignup: home('sign-up'),
  homeSkip: home('skip'),
  homeCancel: home('cancel'),
  homeAssignment: home('assignment'),
  homeDirections: home('directions'),
  homeCheckin: home('checkin'),
  homeAvailability: home('availability'),
  homeTimesheet: home('timesheet'),
  homeEventRequest: home('event-request'),
  homeSearch: home('search'),
  homeTaskAndTime: home('task-and-time'),
  homeProfile: home('profile'),
  megaMenuJobSearch: megaMenuAction('job-search'),
  megaMenuCreateAccount: megaMenuAction('create-account'),
  megaMenuUpdateProfile: megaMenuAction('update-profile'),
  megaMenuAvailability: megaMenuAction('availability'),
  megaMenuTimesheets: megaMenuAction('timesheets'),
  megaMenuLogin: megaMenuAction('login'),
  megaMenuLogout: megaMenuAction('logout'),
  megaMenuMyShifts: megaMenuAction('my-shifts'),
  megaMenuJobMatches: megaMenuAction('job-matches'),
  footerHome: footer('home'),
  footerJobs: footer('jobs'),
  footerChat: footer('chat'),
  footerMegaMenu: footer('open-mega-menu'),
  footerCloseMegaMenu: footer('close-mega-menu'),
  loginSignin: 'login - sign-in',
  loginForgotPassword: 'login - forgot-password',
  pushNotificationError: 'Notification - push notification error',
  delete: 'delete',
  applyForJob: 'apply for a job',
  sendApplication: 'send application',
  viewJobDesc: 'view job description',
  uploadCv: 'upload cv',
  clickOnBranchSearch: 'click on search branch',
  clickOnIndustrySearch: 'click on search industry',
  selectedIndustriesCount: 'selected industries count',
  selectedLocationCount: 'selected location count',
  clickOnJobSearch: 'click on search job',
  clickOnJobSearchNextPage: 'click on search job next page',
  clickOnLocationFillIn: 'click on fill in location',
  noResults: 'no results',
  jobResultsCount: 'job result count',
  filterApplicationStatus: 'filter - application status',
  validationOk: 'validation - ok',
  validationKo: 'validation - ko',
  jsError: 'js error',
  apiError: 'api error',
  deviceFileError: 'device file error',
  accountExpire: 'Link account expired',
  accountNotFound: 'Link account not found',
  accountAuthentication: 'Link account authentication',
  employeeNotValid: 'Employee not valid to link account',
  otpNotValid: 'Otp is not valid to link account',
  accountFound: 'Link account found',
  accountDeleted: 'User account deleted',
} as const

export const ProfileAnalyticsAction = {
  addWorkExperience: 'work-experience - add',
  editWorkExperience: 'work-experience - edit',
  personalDetails: 'personal-details',
  emailVerification: 'email-verification',
} as const

/** The record of an event in the page's data layer, which the tag manager reads. */
export interface AnalyticsEvent {
  event?: string
  eventCategory?: string
  eventAction?: string
  eventLabel?: string
  eventValue?: number
  eventNonInteraction?: boolean
  ecommerce?: object
  errorType?: string
  errorCode?: number
  errorDescription?: string
}

/** The data-layer fields that the tracker takes as well, under names of its own. */
const trackerFields = {
  userId: 'userId',
  userType: 'dimension1',
  tenantId: 'dimension2',
  pageEnvironment: 'dimension3',
  pageURL: 'dimension4',
  pageDomain: 'dimension5',
}
/**
 * Built from the keys of `trackerFields`, so a dimension can't be passed to `setDimensions`
 * without a tracker name to go with it.
 */
type Dimensions = Partial<Record<keyof typeof trackerFields, string | null>>

declare global {
  interface Window {
    /**
     * Optional because the page may not have created it yet; `push` does so when needed.
     */
    dataLayer?: object[]
  }
}

/**
 * Stays undefined in end-to-end tests, hence the optional calls on it throughout.
 */
let tracker: Tracker | undefined

const push = (record: object) => {
  // An array that is there already is kept and extended, so records pushed before by other scripts
  // survive.
  if (!Environment.isEndToEndTest) (window.dataLayer ??= []).push(record)
}

const setDimensions = (dimensions: Dimensions) => {
  push(dimensions)
  // The same values go out under the tracker's names: `{ tenantId: '100' }` is pushed as it is,
  // but set on the tracker as `{ dimension2: '100' }`.
  tracker?.set(
    Object.fromEntries(
      Object.entries(dimensions).map(([name, value]) => [trackerFields[name as keyof Dimensions], value]),
    ),
  )
}

/** Runs once, before any screen or request. */
export const initAnalytics = () => {
  if (Environment.isEndToEndTest) return
  const isProduction = Environment.prefix === 'p'
  // The tracker must be assigned before the dimensions are set, or tenant and environment would
  // reach the data layer alone. `currentAddress` is a constant declared further down, so this
  // function can't be called while the module is still loading.
  tracker = startTracker(Environment.analyticsId, !isProduction, currentAddress())
  setDimensions({ tenantId: getStoredTenantId(), pageEnvironment: isProduction ? 'Production' : 'Staging' })
}

/** Lets the tracker send, once the user sees something. */
export const loadTracker = () => tracker?.load()

export const setAnalyticsUser = (userId?: string | null) => {
  const userType = getRole()
  // Without a role nothing is sent, and the dimensions set earlier stay as they are. With a role
  // but no user, `userId` is pushed as undefined, which takes the place of an earlier user's id.
  if (userType) setDimensions({ userId: userId ?? undefined, userType })
}

/** The page's address with its route, cleaned in the same way. */
const currentAddress = () => {
  // `origin` and `pathname` leave out the query string, so what stands between "?" and "#" never
  // gets into the reports.
  const { origin, pathname } = window.location
  const route = currentRoute()
  return `${origin}${pathname}${route && `#${route}`}`
}

export const trackPageView = () => {
  const pageURL = currentAddress()
  const { pathname, hostname } = window.location
  // Outside any route the path of the page itself is reported.
  const path = currentRoute() || pathname
  // Set before the page view goes out, so that the tracker already has the new address by then.
  setDimensions({
    pageURL,
    pageDomain: isPhone ? `${getDevicePlatform()}.${Environment.prefix}` : hostname,
  })
  // Takes the last event's values out of the tag manager, so that they don't stick to the new
  // page. The undefined `event` here also overrides the "gaEvent" that `pushGaEvent` puts in, so
  // this record names no event.
  pushGaEvent({
    errorType: undefined,
    errorCode: undefined,
    errorDescription: undefined,
    event: undefined,
    eventCategory: undefined,
    eventAction: undefined,
    eventLabel: undefined,
    eventValue: undefined,
    eventNonInteraction: undefined,
  })
  // Runs after the current code has finished. Path and address were read beforehand, so a
  // navigation in between doesn't change what is reported.
  setTimeout(() => tracker?.pageView(path, pageURL))
}

/**
 * The record is spread last, so an `event` in it wins over "gaEvent", even when it is undefined.
 */
export const pushGaEvent = (record: AnalyticsEvent) => push({ event: 'gaEvent', ...record })

/**
 * Arguments left out are still pushed, as undefined, and so is `ecommerce`: otherwise values of an
 * earlier event would be taken for part of this one.
 */
export const trackEvent = (
  eventCategory: string,
  eventAction?: string,
  eventLabel?: string,
  eventValue?: number,
  eventNonInteraction?: boolean,
) => pushGaEvent({ eventCategory, eventAction, eventLabel, eventValue, eventNonInteraction, ecommerce: undefined })

export const pushDataLayerValue = (field: string, value: unknown) => push({ [field]: value })

/** A value once pushed stays in the tag manager until another takes its place. */
export const clearDataLayerValue = (field: string) => push({ [field]: undefined })
