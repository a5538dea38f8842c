import { Suspense } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { type Guard, Guarded } from '#/components/guards.tsx'
import { NotReadyStep } from '#/onboarding/kit/NotReadyStep.tsx'
import type { UserData } from '#/onboarding/kit/onboardingProps.ts'
import type { ScreenName } from '#/onboarding/kit/screens.tsx'
import { WaitingPage } from '#/onboarding/kit/WaitingPage.tsx'
import { findPage } from '#/onboarding/pages.ts'
import { useOnboardingFlow } from '#/onboarding/useOnboardingFlow.ts'
import { useSession } from '#/store/session.ts'

/** All routes of the onboarding. Each page has a guard of its own, and none is for a guest. */
export default function Onboarding() {
  const [tenantId, userId] = useSession()
  const page = findPage(useLocation().pathname)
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
  const { key } = useLocation()
  const navigate = useNavigate()
  const waiting = <WaitingPage from={flow} onClose={() => void navigate('/home')} />
  if (!flow.data) return waiting
  const { progressPercent = 0, minutesToComplete = 0, stepGroups, userSteps, currentStepKey } = flow.data
  const { screen: Screen = NotReadyStep, name } = page ?? {}
  return (
    <Suspense fallback={waiting}>
      <Screen
        key={key}
        {...controls}
        name={name as ScreenName}
        percentage={progressPercent}
        minutes={Math.ceil(minutesToComplete)}
        userData={Object.assign({}, ...(userSteps ?? []).map(({ data }) => data)) as UserData}
        stepGroups={stepGroups ?? []}
        currentStepKey={currentStepKey ?? null}
        onboardingParameters={flow.data.onboardingParameters ?? {}}
        isCompleted={flow.data.isCompleted ?? false}
      />
    </Suspense>
  )
}
