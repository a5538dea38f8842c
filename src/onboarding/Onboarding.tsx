import { Suspense } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { type Guard, Guarded } from '#/components/guards.tsx'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import { Loaded } from '#/components/results/Loaded.tsx'
import type { OnboardingFlow } from '#/lib/records/onboarding.ts'
import { NotReadyStep } from '#/onboarding/kit/NotReadyStep.tsx'
import { OnboardingHeader } from '#/onboarding/kit/OnboardingHeader.tsx'
import type { UserData } from '#/onboarding/kit/onboardingProps.ts'
import { OnboardingTemplate } from '#/onboarding/kit/OnboardingTemplate.tsx'
import type { ScreenName } from '#/onboarding/kit/screens.tsx'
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
  const waiting = <WaitingPage flow={flow} />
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

function WaitingPage({ flow }: { flow: Read<OnboardingFlow> }) {
  const navigate = useNavigate()
  return (
    <OnboardingTemplate isPlain header={<OnboardingHeader look="plain" onClose={() => void navigate('/home')} />}>
      <Loaded from={flow}>{() => null}</Loaded>
    </OnboardingTemplate>
  )
}
