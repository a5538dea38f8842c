/*
 * Holds the table that leads from an address to a screen, and the helpers that use it during
 * start-up. A row names a path, a loader or a ready screen, the texts, and optionally a guard with
 * a fallback. Loaders keep the screens out of the first bundle. findRow looks a route up,
 * openAtHome moves known users past the start page, and the two preload functions fetch bundles
 * ahead of time. The helpers compare paths as plain strings, so a path changed in the table must
 * be changed in their lists as well.
 */
import { currentRoute, isAtStart } from '#/lib/addresses.ts'
import { lazyScreen } from '#/components/lazyScreen.ts'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { hasChosenTenant, hasSickLeavePay, isSignedIn, signedIn, usesWebTenant } from '#/components/guards.tsx'
import { type RouteRow, routeRows } from '#/components/RouteTable.tsx'
import { leadsTo } from '#/lib/leadsTo.ts'
import { isUserKnown } from '#/store/gate.ts'
import { isGuest } from '#/store/roles.ts'
import { isTouchIdEnabled } from '#/store/storage.ts'
import { store } from '#/store/store.ts'
import { webEnabledTenantIds } from '#/tenant/tenantTable.ts'

/**
 * Shared by the rows /t-a and /, which show the same page but differ in guard and in the tenant
 * picker that replaces it when the guard fails.
 */
const start = { load: () => import('#/features/home/start/StartPage.tsx'), texts: ['home', 'login', 'splash-news'] }
/**
 * Created once, outside any component: a lazy screen made during a render would be a new component
 * each time and lose its state.
 */
const TenantPicker = lazyScreen(() => import('#/app/tenantPicker/TenantPicker.tsx'), ['change-tenant'])
/**
 * Same picker, narrowed to the tenants enabled for the web and without flags.
 */
const WebTenantPicker = () => <TenantPicker tenantsToDisplay={webEnabledTenantIds} hideFlags />

/** The way to every screen. An area with routes of its own guards them itself. */
const rows = routeRows([
  { path: '/force-update', load: () => import('#/app/updates/ForceUpdateScreen.tsx'), texts: ['home'] },
  { path: '/idle', load: () => import('#/app/idle/IdleScreen.tsx') },
  {
    path: '/disclaimer',
    load: () => import('#/features/home/pay/DailyPayDisclaimerScreen.tsx'),
    texts: ['dailypay-disclaimer'],
  },
  { path: '/profile', load: () => import('#/app/routes/profile.tsx'), texts: ['my-profile'] },
  { path: '/account', load: () => import('#/app/routes/account.tsx'), texts: ['account-creation', 'account-settings'] },
  { path: '/documents', load: () => import('#/app/routes/documents.tsx'), texts: ['documents'] },
  { path: '/dev-support', load: () => import('#/app/routes/devSupport.tsx') },
  {
    path: '/search',
    load: () => import('#/app/routes/search.tsx'),
    texts: ['job-search', 'job-application', 'favorite-jobs'],
  },
  { path: '/job-alerts', load: () => import('#/app/routes/jobAlerts.tsx'), texts: ['job-alert', 'job-search'] },
  {
    path: '/account-settings',
    load: () => import('#/app/routes/accountSettings.tsx'),
    texts: ['account-settings', 'account-creation', 'login', 'biometric', 'change-tenant'],
  },
  {
    path: '/application',
    load: () => import('#/app/routes/application.tsx'),
    texts: ['job-application', 'documents', 'my-profile', 'account-creation'],
  },
  {
    path: '/recommended-jobs',
    load: () => import('#/features/jobs/list/RecommendedJobsScreen.tsx'),
    texts: ['recommended-jobs', 'job-search', 'job-application', 'favorite-jobs'],
    ...signedIn,
  },
  { path: '/chat', load: () => import('#/app/routes/chat.tsx'), texts: ['chat'] },
  { path: '/mega-menu/spinner', load: () => import('#/features/home/menu/MegaMenuSpinnerPage.tsx'), ...signedIn },
  { path: '/mega-menu', load: () => import('#/features/home/menu/MegaMenuScreen.tsx'), texts: ['home'] },
  {
    path: '/home',
    // openAtHome writes this path into the address, and both preload functions name it, so it
    // cannot be renamed here alone.
    load: () => import('#/features/home/page/HomeScreen.tsx'),
    texts: ['home', 'splash-news', 'onboardingGeneral', 'onboarding'],
  },
  {
    path: '/job',
    load: () => import('#/app/routes/job.tsx'),
    texts: ['assignment', 'application', 'application-details', 'job-application', 'check-in', 'timesheet-details'],
  },
  {
    path: '/timesheets',
    load: () => import('#/features/work/timesheets/TimesheetsScreen.tsx'),
    texts: ['timesheets'],
    ...signedIn,
  },
  {
    path: '/notifications',
    load: () => import('#/features/home/notifications/NotificationsScreen.tsx'),
    texts: ['notifications'],
  },
  {
    path: '/timesheet-details/:timesheetId',
    load: () => import('#/features/work/timesheets/TimesheetDetailsScreen.tsx'),
    texts: ['timesheet-details', 'timesheets'],
    ...signedIn,
  },
  {
    path: '/favorite-jobs',
    load: () => import('#/features/jobs/list/FavoriteJobsScreen.tsx'),
    texts: ['favorite-jobs', 'job-search', 'job-application'],
  },
  { path: '/branches', load: () => import('#/app/routes/branches.tsx'), texts: ['job-search'] },
  { path: '/signup', load: () => import('#/app/routes/signUpLookUps.tsx'), texts: ['job-search', 'account-creation'] },
  { path: '/faq', load: () => import('#/features/home/faq/FaqScreen.tsx'), texts: ['faq'], ...signedIn },
  { path: '/contact-us', load: () => import('#/app/routes/contactUs.tsx'), texts: ['case', 'documents'] },
  {
    path: '/link-account',
    load: () => import('#/app/routes/linkAccount.tsx'),
    texts: ['link-account', 'account-settings'],
  },
  {
    path: '/login',
    load: () => import('#/features/sign-in/login/LoginScreen.tsx'),
    texts: ['login', 'account-creation'],
  },
  { path: '/password', load: () => import('#/app/routes/password.tsx'), texts: ['login', 'account-creation'] },
  { path: '/verify', load: () => import('#/app/routes/verify.tsx') },
  {
    path: '/payroll/sick-leave-pay',
    load: () => import('#/features/home/pay/SickLeavePayScreen.tsx'),
    texts: ['sick-leave-pay'],
    guard: hasSickLeavePay,
    fallbackPath: '/home',
  },
  { path: '/halvex-direct', load: () => import('#/features/home/products/EmbeddedAppScreen.tsx') },
  { path: '/marketplace', load: () => import('#/features/home/products/EmbeddedAppScreen.tsx') },
  { path: '/task-and-time', load: () => import('#/features/home/products/TaskAndTimeFrame.tsx') },
  { path: '/event-requests', load: () => import('#/app/routes/absences.tsx'), texts: ['event-requests', 'documents'] },
  {
    path: '/onboarding',
    load: () => import('#/onboarding/Onboarding.tsx'),
    texts: ['onboardingGeneral', 'onboarding-keys', 'onboardingCommon'],
  },
  {
    path: '/aadlogin/token',
    load: () => import('#/features/sign-in/AzureTokenLanding.tsx'),
    texts: ['account-creation', 'login'],
  },
  { path: '/loading', screen: LoadingIndicator },
  { path: '/t-a', ...start, guard: usesWebTenant, fallback: WebTenantPicker },
  { path: '/', exact: true, ...start, guard: hasChosenTenant, fallback: TenantPicker },
])

/**
 * The first matching row wins, so order matters where several could match: /mega-menu/spinner
 * stands above /mega-menu. The result is undefined when no row leads to the route, and callers
 * must expect that.
 */
export const findRow = (route: string) => rows.find((row) => leadsTo(row, route))

/**
 * These are paths of rows, not full addresses: /password stands for its whole area, including
 * /password/forgot. Adding an entry opens everything below it to users who are locked out.
 */
const waysIn = ['/', '/t-a', '/login', '/account', '/signup', '/password', '/verify', '/aadlogin/token']
const waits = ['/idle', '/loading', '/force-update']

/** Opens also to those who are locked out: it shows nothing of the user whom the phone knows. */
export const isOpenToAll = ({ path }: RouteRow) => [...waysIn, ...waits].includes(path)

/** A user has no use for the start page, unless it must recognise them first. */
const skipsStart = () => isAtStart() && !isTouchIdEnabled()

export const openAtHome = () => {
  // Replacing the entry keeps the history state and leaves no start page to go back to. The
  // browser fires no hashchange event for it, so whatever reads the address has to do so
  // afterwards.
  if (skipsStart() && !isGuest()) window.history.replaceState(window.history.state, '', '#/home')
}

/** Fetches the bundle of the screen on which the app will open, while the start-up signs the known user in. */
export const preloadFirstScreen = async () => {
  // Predicts where the app will open. At the start address, a known user without Touch ID gets
  // /home; with Touch ID on, the start page stays, because it must recognise them first. An empty
  // current route counts as "/".
  const route = skipsStart() && isUserKnown() ? '/home' : currentRoute() || '/'
  const row = findRow(route)
  // A missing row or guard counts as passed. Sign-in is still under way at this moment, so
  // isSignedIn could fail for a user who is about to be signed in; isUserKnown answers for it. The
  // guard is recognised by identity, so a wrapped copy of isSignedIn would be asked directly.
  // Other guards get the current state.
  const passes = !row?.guard || (row.guard === isSignedIn ? isUserKnown() : row.guard(store.getState()))
  // Fetches the fallback when the guard fails, since that is what will show. Without a row, a
  // fallback or a preload method there is nothing to wait for. A failed fetch rejects, and the
  // caller has to handle it.
  await (passes ? row?.screen : row.fallback)?.preload?.()
}

const usualNext = ['/home', '/mega-menu', '/login']

/** Fetches what users mostly open next, while they look at the first screen. */
export const preloadNextScreens = () => {
  // Compares whole paths, so /mega-menu is fetched but /mega-menu/spinner is not. Nobody waits for
  // these fetches, and each failure is swallowed: this is only a head start, and guards are not
  // asked.
  for (const { path, screen } of rows) if (usualNext.includes(path)) screen.preload?.().catch(() => undefined)
}
