import i18next from 'i18next'
import { useNavigate } from 'react-router'
import { timesheetUrlOf } from '#/data/userLinks.ts'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { defaultLanguages, toBackendLanguageCode } from '#/i18n/languages.ts'
import { findFeatureConfig } from '#/store/featureConfig.ts'
import { branch } from '#/store/slices/branch.ts'
import { job } from '#/store/slices/job.ts'
import { megaMenu } from '#/store/slices/megaMenu.ts'
import { type RootState, store } from '#/store/store.ts'
import { openInAppBrowser } from '#/tenant/openInAppBrowser.ts'
import type { IconKey } from '#/components/icons/iconKey.ts'

interface Destination {
  /** Without a path only an outside page can be opened, or the caller acts itself. */
  path?: string
  icon: IconKey
}

const to = (icon: IconKey, path?: string): Destination => ({ icon, path })

/**
 * Where tiles and menu entries lead, by the ids that the backend's configuration names. Some places have several ids,
 * and some paths no screen yet.
 */
const destinations: Partial<Record<string, Destination>> = {
  jobSearch: to('SearchForJobs', '/search'),
  jobSearchHalvexDirect: to('SeachJobsHalvexDirect', '/halvex-direct/job-matches'),
  jobSearchMarketplace: to('SearchForJobs', '/marketplace/search'),
  createAccount: to('CreateAccount', '/account/sign-up'),
  userProfile: to('UserProfile', '/profile'),
  updateProfile: to('UserProfile', '/profile'),
  availability: to('Availability', '/profile/availability'),
  timeSheets: to('Timesheets', '/timesheets'),
  timesheets: to('Timesheets', '/timesheets'),
  eventRequests: to('EventRequest', '/event-requests'),
  taskAndTime: to('TaskAndTime', '/task-and-time'),
  linkPayroll: to('LinkAccount', '/link-account'),
  myOnboardingDocuments: to('OnboardingDocuments', '/onboarding/documents'),
  myPayrollInfo: to('MyPayroll'),
  availableForWork: to('AvailabilitySmall'),

  myEmployment_dailypay: to('DailyPay', '/disclaimer'),
  myEmployment_jobs: to('MyApplications', '/job'),
  myEmployment_holidayRequest: to('Holidays', '/holiday-request'),
  myEmployment_eventRequest: to('Holidays', '/event-requests'),
  myEmployment_advancePayments: to('AdvancePayments', '/advance-payments'),
  myEmployment_assignments: to('MyAssignments', '/job/my-assignments'),
  myEmployment_myShifts: to('MyShifts', '/halvex-direct/my-shifts'),
  myEmployment_myOnboardingDocuments: to('OnboardingDocuments', '/onboarding/documents'),
  myEmployment_recommendedJobs: to('RecommendedJobs', '/recommended-jobs'),
  myEmployment_jobAlerts: to('JobAlerts', '/job-alerts'),
  myEmployment_availability: to('AvailabilitySmall', '/profile/availability'),
  myEmployment_advantages: to('Advantages', '/advantages'),
  myEmployment_pellacorMap: to('Pellacor', '/pellacor-map'),
  myEmployment_morvessa: to('Morvessa', '/morvessa'),
  myEmployment_sickLeavePay: to('SickLeave', '/payroll/sick-leave-pay'),
  myInformation_linkAccount: to('LinkAccount', '/link-account'),
  myInformation_getPayStub: to('GetPaystub', '/get-pay-stub'),
  myInformation_documents: to('Documents', '/documents'),
  myInformation_accountSettings: to('AccountSettings', '/account'),
  helpAndSupport_contactUs: to('ContactUs', '/contact-us'),
  helpAndSupport_discussion: to('Discussion', '/contact-us'),
  helpAndSupport_contactUs_halvexDirect: to('ContactHalvexDirect', '/halvex-direct/contact-us'),
  helpAndSupport_branches: to('Branches', '/branches'),
  helpAndSupport_faq: to('FAQ', '/faq'),
  helpAndSupport_chat: to('MegaMenuChat', '/chat'),
  helpAndSupport_showTips: to('ShowTips', '/home'),
}

interface ExternalLinks {
  myPayRollInfo?: { myPayRollInfoURL?: string }
}

const payrollSite = ({ featureConfiguration }: RootState) => {
  const links = findFeatureConfig(FeatureName.ExternalLinks, featureConfiguration.featureConfigs)?.config
  return (links as ExternalLinks | undefined)?.myPayRollInfo?.myPayRollInfoURL
}

/** The payroll site takes the user and the language behind its own address, joined as they stand. */
const payrollOfUser = (state: RootState) => {
  const site = payrollSite(state)
  const languages = state.featureConfiguration.localization?.languages ?? defaultLanguages
  const current = languages.find(({ code }) => code === i18next.language)?.short ?? 'Eng'
  return site && `${site}&PSid=${state.auth.user?.email}?languageCd=${toBackendLanguageCode(current)}`
}

interface OutsidePage {
  address: string
  options?: Record<string, string>
}

const page = (address?: string | null, options?: OutsidePage['options']) => (address ? { address, options } : undefined)

/** Nobody lands in the payroll as somebody else has left it: the phone may have changed hands without a new sign-in. */
const payrollPage = (address?: string) => page(address, { clearcache: 'yes' })

const timesheetSite = (state: RootState) => page(timesheetUrlOf(state))

/** The outside pages that take the place of a screen while they are known, by the destination's id. */
const outsidePages: Partial<Record<string, (state: RootState) => OutsidePage | undefined>> = {
  timeSheets: timesheetSite,
  timesheets: timesheetSite,
  myPayrollInfo: (state) => payrollPage(state.auth.userProfile?.payStubUrl || payrollOfUser(state)),
  myInformation_getPayStub: (state) => payrollPage(payrollSite(state)),
  myEmployment_sickLeavePay: (state) => page(state.megaMenu.sickLeaveUrl),
}

/** What the screens behind some destinations must find in the store. */
const preparations: Partial<Record<string, () => unknown>> = {
  jobSearch: () => store.dispatch(job.actions.resetJobsState()),
  helpAndSupport_branches: () => store.dispatch(branch.actions.setBranchNavigation(false)),
  helpAndSupport_showTips: () => store.dispatch(megaMenu.actions.setShowTips(true)),
}

/** Nothing for an id that the app doesn't know: its entry isn't shown. */
export const findDestination = (id: string) => (Object.hasOwn(destinations, id) ? destinations[id] : undefined)

export const pathOf = (id: string) =>
  id === 'helpAndSupport_contactUs' && store.getState().featureConfiguration.branches?.personalBranchEnabled
    ? '/contact-us/branch'
    : findDestination(id)?.path

/** Leads from a tile or menu entry to its screen or outside page; the user returns from both by `backPath`. */
export const useDestinations = () => {
  const navigate = useNavigate()
  return (id: string, state: { backPath: string; fromHelpAndSupport?: boolean }) => {
    const outside = outsidePages[id]?.(store.getState())
    if (outside) {
      void openInAppBrowser(outside.address, outside.options)
      return navigate('/mega-menu/spinner', { state })
    }
    preparations[id]?.()
    const path = pathOf(id)
    return path && navigate(path, { state })
  }
}
