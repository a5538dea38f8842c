/*
 * Finds the onboarding page for the current path, checks who may see it and draws its screen with
 * the data of the user's flow. `Onboarding` sets the guard and hands the page to `Flow`, which
 * shows a waiting page until the flow has data, and again while the screen suspends.
 */
import { Suspense } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { type Guard, Guarded } from '#/components/guards.tsx'
import { EmptyList } from '#/components/results/EmptyList.tsx'
import { withoutNulls } from '#/lib/objects.ts'
import { answersFor } from '#/onboarding/earlierAnswers.ts'
import { NotReadyStep } from '#/onboarding/kit/NotReadyStep.tsx'
import { WaitingPage } from '#/onboarding/kit/WaitingPage.tsx'
import { findPage } from '#/onboarding/pages.ts'
import { stepOnShow } from '#/onboarding/stepOnShow.ts'
import { useOnboardingFlow } from '#/onboarding/useOnboardingFlow.ts'
import { useSession } from '#/store/session.ts'

/** All routes of the onboarding. Each page has a guard of its own, and none is for a guest. */
export default function Onboarding() {
  // The two ids serve as the key of `Flow`: another tenant or user mounts it anew, so no state of
  // the last one stays.
  const [tenantId, userId] = useSession()
  const page = findPage(useLocation().pathname)
  // The page's own guard is asked only once there is a user id. A path without a page passes for a
  // signed-in user and ends at `NotReadyStep` with an empty name.
  const guard: Guard = (state) => state.auth.userId && (!page?.guard || page.guard(state))
  return (
    <Guarded guard={guard} fallbackPath="/">
      <Flow key={`${tenantId} ${userId}`} page={page} />
    </Guarded>
  )
}

/** Hands the user's onboarding to the page, which begins anew at each visit: two steps can share a screen. */
function Flow({ page }: { page: ReturnType<typeof findPage> }) {
  const { flow, ...controls } = useOnboardingFlow()
  const location = useLocation()
  const navigate = useNavigate()
  const { t } = useTranslation('common')
  const close = () => void navigate('/home', { replace: true })
  const waiting = <WaitingPage from={flow} empty={<EmptyList isPart title={t('nothingToSign')} />} onClose={close} />
  if (!flow.data) return waiting
  const { progressPercent = 0, minutesToComplete = 0, stepGroups, currentStepKey } = flow.data
  const { screen: Screen = NotReadyStep, name = '' } = page ?? {}
  // The order of the props counts: what `answersFor` returns wins over `name`, `percentage` and
  // `minutes` and loses to those below it. Minutes are rounded up, so 2.1 becomes 3.
  return (
    <Suspense fallback={waiting}>
      <Screen
        key={location.key}
        {...controls}
        name={name}
        percentage={progressPercent}
        minutes={Math.ceil(minutesToComplete)}
        {...answersFor(flow.data, stepOnShow(location, currentStepKey))}
        stepGroups={stepGroups ?? []}
        currentStepKey={currentStepKey ?? null}
        onboardingParameters={withoutNulls(flow.data.onboardingParameters ?? {})}
        isCompleted={flow.data.isCompleted ?? false}
      />
    </Suspense>
  )
}
