import { currentRoute, isAtStart } from '#/lib/addresses.ts'
import { lazyScreen } from '#/components/lazyScreen.ts'
import { hasChosenTenant, hasSickLeavePay, isSignedIn, usesWebTenant } from '#/components/guards.tsx'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import type { RouteRow } from '#/components/RouteTable.tsx'
import { leadsTo } from '#/lib/leadsTo.ts'
import { isUserKnown } from '#/store/gate.ts'
import { isGuest } from '#/store/roles.ts'
import { isTouchIdEnabled } from '#/store/storage.ts'
import { store } from '#/store/store.ts'
import { webEnabledTenantIds } from '#/tenant/tenantTable.ts'

const StartScreen = lazyScreen(() => import('#/features/home/start/StartPage.tsx'), ['home', 'login', 'splash-news'])
const TenantPicker = lazyScreen(() => import('#/app/tenantPicker/TenantPicker.tsx'), ['change-tenant'])
const WebTenantPicker = () => <TenantPicker tenantsToDisplay={webEnabledTenantIds} hideFlags />

const signedIn = { guard: isSignedIn, fallbackPath: '/' }

/** The way to every screen. An area with routes of its own guards them itself. */
export const rows: RouteRow[] = [
  { path: '/force-update', screen: lazyScreen(() => import('#/app/updates/ForceUpdateScreen.tsx'), ['home']) },
  { path: '/idle', screen: lazyScreen(() => import('#/app/idle/IdleScreen.tsx')) },
  {
    path: '/disclaimer',
    screen: lazyScreen(() => import('#/features/home/pay/DailyPayDisclaimerScreen.tsx'), ['dailypay-disclaimer']),
  },
  {
    path: '/profile',
    screen: lazyScreen(() => import('#/app/routes/profile.tsx'), ['my-profile']),
  },
  {
    path: '/account',
    screen: lazyScreen(() => import('#/app/routes/account.tsx'), ['account-creation', 'account-settings']),
  },
  { path: '/documents', screen: lazyScreen(() => import('#/app/routes/documents.tsx'), ['documents']) },
  { path: '/dev-support', screen: lazyScreen(() => import('#/app/routes/devSupport.tsx')) },
  {
    path: '/search',
    screen: lazyScreen(() => import('#/app/routes/search.tsx'), ['job-search', 'job-application', 'favorite-jobs']),
  },
  { path: '/job-alerts', screen: lazyScreen(() => import('#/app/routes/jobAlerts.tsx'), ['job-alert', 'job-search']) },
  {
    path: '/account-settings',
    screen: lazyScreen(
      () => import('#/app/routes/accountSettings.tsx'),
      ['account-settings', 'account-creation', 'login', 'biometric', 'change-tenant'],
    ),
  },
  {
    path: '/application',
    screen: lazyScreen(
      () => import('#/app/routes/application.tsx'),
      ['job-application', 'documents', 'my-profile', 'account-creation'],
    ),
  },
  {
    path: '/recommended-jobs',
    screen: lazyScreen(
      () => import('#/features/jobs/list/RecommendedJobsScreen.tsx'),
      ['recommended-jobs', 'job-search', 'job-application', 'favorite-jobs'],
    ),
    ...signedIn,
  },
  { path: '/chat', screen: lazyScreen(() => import('#/app/routes/chat.tsx'), ['chat']) },
  {
    path: '/mega-menu/spinner',
    screen: lazyScreen(() => import('#/features/home/menu/MegaMenuSpinnerPage.tsx')),
    ...signedIn,
  },
  { path: '/mega-menu', screen: lazyScreen(() => import('#/features/home/menu/MegaMenuScreen.tsx'), ['home']) },
  {
    path: '/home',
    screen: lazyScreen(
      () => import('#/features/home/page/HomeScreen.tsx'),
      ['home', 'splash-news', 'onboardingGeneral', 'onboarding'],
    ),
  },
  {
    path: '/job',
    screen: lazyScreen(
      () => import('#/app/routes/job.tsx'),
      ['assignment', 'application', 'application-details', 'job-application', 'check-in', 'timesheet-details'],
    ),
  },
  {
    path: '/timesheets',
    screen: lazyScreen(() => import('#/features/work/timesheets/TimesheetsScreen.tsx'), ['timesheets']),
    ...signedIn,
  },
  {
    path: '/notifications',
    screen: lazyScreen(() => import('#/features/home/notifications/NotificationsScreen.tsx'), ['notifications']),
  },
  {
    path: '/timesheet-details/:timesheetId',
    screen: lazyScreen(
      () => import('#/features/work/timesheets/TimesheetDetailsScreen.tsx'),
      ['timesheet-details', 'timesheets'],
    ),
    ...signedIn,
  },
  {
    path: '/favorite-jobs',
    screen: lazyScreen(
      () => import('#/features/jobs/list/FavoriteJobsScreen.tsx'),
      ['favorite-jobs', 'job-search', 'job-application'],
    ),
  },
  { path: '/branches', screen: lazyScreen(() => import('#/app/routes/branches.tsx'), ['job-search']) },
  {
    path: '/signup',
    screen: lazyScreen(() => import('#/app/routes/signUpLookUps.tsx'), ['job-search', 'account-creation']),
  },
  { path: '/faq', screen: lazyScreen(() => import('#/features/home/faq/FaqScreen.tsx'), ['faq']), ...signedIn },
  { path: '/contact-us', screen: lazyScreen(() => import('#/app/routes/contactUs.tsx'), ['case', 'documents']) },
  {
    path: '/link-account',
    screen: lazyScreen(() => import('#/app/routes/linkAccount.tsx'), ['link-account', 'account-settings']),
  },
  {
    path: '/login',
    screen: lazyScreen(() => import('#/features/sign-in/login/LoginScreen.tsx'), ['login', 'account-creation']),
  },
  { path: '/password', screen: lazyScreen(() => import('#/app/routes/password.tsx'), ['login', 'account-creation']) },
  { path: '/verify', screen: lazyScreen(() => import('#/app/routes/verify.tsx')) },
  {
    path: '/payroll/sick-leave-pay',
    screen: lazyScreen(() => import('#/features/home/pay/SickLeavePayScreen.tsx'), ['sick-leave-pay']),
    guard: hasSickLeavePay,
    fallbackPath: '/home',
  },
  { path: '/halvex-direct', screen: lazyScreen(() => import('#/features/home/products/EmbeddedAppScreen.tsx')) },
  { path: '/marketplace', screen: lazyScreen(() => import('#/features/home/products/EmbeddedAppScreen.tsx')) },
  { path: '/task-and-time', screen: lazyScreen(() => import('#/features/home/products/TaskAndTimeFrame.tsx')) },
  {
    path: '/event-requests',
    screen: lazyScreen(() => import('#/app/routes/absences.tsx'), ['event-requests', 'documents']),
  },
  {
    path: '/onboarding',
    screen: lazyScreen(
      () => import('#/onboarding/Onboarding.tsx'),
      ['onboardingGeneral', 'onboarding-keys', 'onboardingCommon'],
    ),
  },
  {
    path: '/aadlogin/token',
    screen: lazyScreen(() => import('#/features/sign-in/AzureTokenLanding.tsx'), ['account-creation', 'login']),
  },
  { path: '/loading', screen: LoadingIndicator },
  { path: '/t-a', screen: StartScreen, guard: usesWebTenant, fallback: WebTenantPicker },
  { path: '/', exact: true, screen: StartScreen, guard: hasChosenTenant, fallback: TenantPicker },
]

export const findRow = (route: string) => rows.find((row) => leadsTo(row, route))

const waysIn = ['/', '/t-a', '/login', '/account', '/signup', '/password', '/verify', '/aadlogin/token']
const waits = ['/idle', '/loading', '/force-update']

/** Opens also to those who are locked out: it shows nothing of the user whom the phone knows. */
export const isOpenToAll = ({ path }: RouteRow) => [...waysIn, ...waits].includes(path)

/** A user has no use for the start page, unless it must recognise them first. */
const skipsStart = () => isAtStart() && !isTouchIdEnabled()

export const openAtHome = () => {
  if (skipsStart() && !isGuest()) window.history.replaceState(window.history.state, '', '#/home')
}

/** Fetches the bundle of the screen on which the app will open, while the start-up signs the known user in. */
export const preloadFirstScreen = async () => {
  const route = skipsStart() && isUserKnown() ? '/home' : currentRoute() || '/'
  const row = findRow(route)
  const passes = !row?.guard || (row.guard === isSignedIn ? isUserKnown() : row.guard(store.getState()))
  await (passes ? row?.screen : row.fallback)?.preload?.()
}

const usualNext = ['/home', '/mega-menu', '/login']

/** Fetches what users mostly open next, while they look at the first screen. */
export const preloadNextScreens = () => {
  for (const { path, screen } of rows) if (usualNext.includes(path)) screen.preload?.().catch(() => undefined)
}
