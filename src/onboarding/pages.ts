import type { ComponentType } from 'react'
import { type Guard, isSignedIn } from '#/components/guards.tsx'
import { lazyScreen } from '#/components/lazyScreen.ts'
import { leadsTo } from '#/components/RouteTable.tsx'
import { OnboardingCongratulations } from '#/onboarding/home/OnboardingCongratulations.tsx'
import { OnboardingHome } from '#/onboarding/home/OnboardingHome.tsx'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import { pagesOfSteps, type ScreenName } from '#/onboarding/kit/screens.tsx'
import { onboardingStepKeys, pathOf } from '#/onboarding/kit/stepKeys.ts'
import { isCandidate } from '#/store/roles.ts'

/** What the flow hands to a page; the last two are of use to its home, and to the bundles of the steps. */
export interface PageProps extends OnboardingProps {
  isCompleted: boolean
  name: ScreenName
}

interface PageRow {
  path: string
  exact?: boolean
  screen: ComponentType<PageProps>
  guard?: Guard
  /** The step, or its page, that a bundle is asked for. */
  name?: ScreenName
}

/** The bundle of a step, or of a page that belongs to one, is the first that its name begins like. */
const bundles = [
  { start: /^(GET_STARTED|I9|PAYMENT_I9)_/, screen: lazyScreen(() => import('#/onboarding/first-steps/screens.ts')) },
  { start: /^(PAYMENT|STATE_TAX)_|^dependents/, screen: lazyScreen(() => import('#/onboarding/tax/screens.ts')) },
  {
    start:
      /^EMPLOYMENT_HANDBOOK|^PAPERWORK_(CONTRACT|.._ADDENDUM)|^paperwork-employment.(handbook|contractor)|_CVS_MANUAL$/,
    screen: lazyScreen(() => import('#/onboarding/long-documents/screens.ts')),
  },
  { start: /^STATE_FORMS_/, screen: lazyScreen(() => import('#/onboarding/state-notices/screens.ts')) },
  { start: /^CLIENT_FORMS_/, screen: lazyScreen(() => import('#/onboarding/client-forms/screens.ts')) },
  { start: /./, screen: lazyScreen(() => import('#/onboarding/disclosures/screens.ts')) },
]

const documents = lazyScreen(() => import('#/onboarding/documents/OnboardingDocuments.tsx'))
const details = lazyScreen(() => import('#/onboarding/documents/OnboardingDocumentDetails.tsx'))

const rowOf = (name: ScreenName, path: string): PageRow => ({
  path,
  name,
  screen: bundles.find(({ start }) => start.test(name))!.screen,
  // What became of a check is told to whoever has been checked.
  guard: name === 'PAYMENT_I9_CONFIRMED' ? undefined : isCandidate,
})

/** The first row that matches wins: pages come before the steps whose routes theirs begin with. */
const rows = [
  { path: '/onboarding/documents/details', screen: details, guard: isSignedIn },
  ...pagesOfSteps.map((path) => rowOf(path, `/onboarding/${path}`)),
  ...onboardingStepKeys.map((key) => rowOf(key, pathOf(key))),
  { path: '/onboarding/congratulations', screen: OnboardingCongratulations },
  { path: '/onboarding/documents', screen: documents, guard: isCandidate },
  { path: '/onboarding', exact: true, screen: OnboardingHome, guard: isCandidate },
]

export const findPage = (pathname: string): PageRow | undefined => rows.find((row) => leadsTo(row, pathname))
