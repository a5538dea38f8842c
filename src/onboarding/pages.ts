/*
 * Decides which screen and which guard belong to a path of the onboarding. Every route is a row in
 * one ordered list, and findPage returns the first that fits. Rows of steps share one lazily
 * loaded component per folder and carry a name that tells it which screen to show, while the home
 * and the document pages have components of their own and need no name.
 */
import type { ComponentType } from 'react'
import { type Guard, isSignedIn } from '#/components/guards.tsx'
import { lazyScreen } from '#/components/lazyScreen.ts'
import { leadsTo } from '#/lib/leadsTo.ts'
import { OnboardingCongratulations } from '#/onboarding/home/OnboardingCongratulations.tsx'
import { OnboardingHome } from '#/onboarding/home/OnboardingHome.tsx'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import { onboardingSteps, pathOf, type StepFolder } from '#/onboarding/kit/stepKeys.ts'
import { isCandidate } from '#/store/roles.ts'

/** What the flow hands to a page; the last two are of use to its home, and to the bundles of the steps. */
interface PageProps extends OnboardingProps {
  isCompleted: boolean
  name: string
}

/**
 * A row without a guard carries no check of its own, as with the congratulations.
 */
interface PageRow {
  path: string
  /**
   * Only the home sets this: its path is the beginning of all the others.
   */
  exact?: boolean
  screen: ComponentType<PageProps>
  guard?: Guard
  /** What the bundle of a folder calls the screen. */
  name?: string
}

/**
 * One component per folder, made once and shared by its rows, so steps of the same folder differ
 * only in the name they are given. The Record type makes a new folder a type error until its
 * bundle is added here.
 */
const bundles: Record<StepFolder, ComponentType<PageProps>> = {
  'first-steps': lazyScreen(() => import('#/onboarding/first-steps/screens.ts')),
  disclosures: lazyScreen(() => import('#/onboarding/disclosures/screens.ts')),
  'long-documents': lazyScreen(() => import('#/onboarding/long-documents/screens.ts')),
  'state-notices': lazyScreen(() => import('#/onboarding/state-notices/screens.ts')),
  tax: lazyScreen(() => import('#/onboarding/tax/screens.ts')),
  'client-forms': lazyScreen(() => import('#/onboarding/client-forms/screens.ts')),
}

const documents = lazyScreen(() => import('#/onboarding/documents/OnboardingDocuments.tsx'))
const details = lazyScreen(() => import('#/onboarding/documents/OnboardingDocumentDetails.tsx'))

/**
 * The name must be one that the folder's screens.ts lists, since it is the only thing that tells
 * two rows of a bundle apart. For the generated rows it is the step key itself, such as
 * PAYMENT_DEPENDENTS in the folder tax.
 */
const rowOf = (path: string, folder: StepFolder, name: string): PageRow => ({
  path,
  name,
  screen: bundles[folder],
  // What became of a check is told to whoever has been checked.
  guard: name === 'PAYMENT_I9_CONFIRMED' ? undefined : isCandidate,
})

/** The first row that matches wins: pages come before the steps whose routes theirs begin with. */
const rows = [
  { path: '/onboarding/documents/details', screen: details, guard: isSignedIn },
  rowOf('/onboarding/disclosure-california/consumer-disclosure', 'disclosures', 'CaliforniaConsumerDisclosureScreen'),
  rowOf(
    '/onboarding/disclosure-california/background-authorization',
    'disclosures',
    'CaliforniaBackgroundAuthorizationScreen',
  ),
  rowOf('/onboarding/mandatory-contact-notice', 'disclosures', 'PAPERWORK_CONTACT'),
  rowOf('/onboarding/dependents', 'tax', 'PAYMENT_DEPENDENTS'),
  rowOf('/onboarding/paperwork-employment/handbook', 'long-documents', 'EMPLOYMENT_HANDBOOK'),
  rowOf('/onboarding/paperwork-employment/contractor', 'long-documents', 'PAPERWORK_CONTRACT'),
  rowOf('/onboarding/paperwork-employment/paperwork-acknowledge', 'disclosures', 'PaperworkAcknowledgeScreen'),
  rowOf('/onboarding/paperwork-employment/harassment', 'disclosures', 'HarassmentVideoScreen'),
  rowOf('/onboarding/paperwork-employment/safety', 'disclosures', 'SafetyVideoScreen'),
  rowOf('/onboarding/paperwork-employment/benefits', 'disclosures', 'BenefitsScreen'),
  rowOf('/onboarding/paperwork-employment/covid19-policy', 'disclosures', 'Covid19PolicyScreen'),
  ...onboardingSteps.map(({ key, folder }) => rowOf(pathOf(key), folder, key)),
  { path: '/onboarding/congratulations', screen: OnboardingCongratulations },
  { path: '/onboarding/documents', screen: documents, guard: isCandidate },
  { path: '/onboarding', exact: true, screen: OnboardingHome, guard: isCandidate },
]

/**
 * Gives undefined when no row fits, which the caller has to handle. Order settles overlaps:
 * "/onboarding/documents/details" has to stay ahead of "/onboarding/documents".
 */
export const findPage = (pathname: string): PageRow | undefined => rows.find((row) => leadsTo(row, pathname))
