import type { Location } from 'react-router'
import { leadsTo } from '#/lib/leadsTo.ts'
import { onboardingSteps, pathOf } from '#/onboarding/kit/stepKeys.ts'

const hub = pathOf('PAPERWORK_EMPLOYMENT')

/** Read as pages of the paperwork, which is completed for them. */
const readAtHub = ['EMPLOYMENT_HANDBOOK', 'PAPERWORK_CONTRACT']

/** Whether the route shows the step. */
const shows = (pathname: string, key: string) =>
  leadsTo({ path: pathOf(key) }, pathname) || (readAtHub.includes(key) && pathname === hub)

/**
 * The step that the user has before them, and that a completion is for. The way there names it; a route that was opened by
 * itself shows the step that is due, if that is one of its own, or else the one that it belongs to.
 */
export const stepOnShow = ({ pathname, state }: Pick<Location, 'pathname' | 'state'>, dueKey?: string | null) => {
  const { stepKey } = (state ?? {}) as { stepKey?: string }
  if (stepKey) return stepKey
  if (dueKey && shows(pathname, dueKey)) return dueKey
  return onboardingSteps.findLast(({ key }) => pathname === pathOf(key))?.key
}
