import { startTransition, useEffect, useRef, useState } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { currentRoute } from '#/lib/addresses.ts'
import { errorNameOf } from '#/api/apiError.ts'
import { apiService } from '#/api/apiService.ts'
import { networkToast } from '#/api/toastRules.ts'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { refreshProfile } from '#/data/profile.ts'
import type { OnboardingFlow } from '#/lib/records/onboarding.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import { pathOf } from '#/onboarding/kit/stepKeys.ts'
import { stepOnShow } from '#/onboarding/stepOnShow.ts'
import { showErrorToast } from '#/store/toasts.ts'

const home = '/onboarding'
const congratulations = '/onboarding/congratulations'

/** A reply without a flow is a failure, whatever its status says: a public network answers with a page of its own. */
const checked = (reply: OnboardingFlow | null) => {
  if (!reply?.onboardingFlowId) throw new Error('The backend has answered without an onboarding flow')
  return reply
}

/** Whoever has no papers yet has no flow: the backend says so with null. */
const readFlow = async (tenantId: number, userId: string) => {
  const reply = await apiService.getOnboardingFlow(tenantId, userId)
  return reply === null ? null : checked(reply)
}

/** The user's onboarding: the one place that reads it from the backend and completes its steps. */
export const useOnboardingFlow = () => {
  const navigate = useNavigate()
  const location = useLocation()
  const asUser = useAsUser()
  const read = useOwnRead(readFlow)
  const [isPageLoading, setLoading] = useState(false)
  const isBusy = useRef(false)
  const isShown = useIsShown()
  const notePapers = useProfileUpdate()

  // Until the next page stands, a tap would answer the former one again.
  useEffect(() => {
    isBusy.current = isPageLoading
  }, [isPageLoading])

  const openStep = (stepKey?: string | null) => {
    if (stepKey) void navigate(pathOf(stepKey), { state: { stepKey } })
    else if (currentRoute() !== congratulations) void navigate(congratulations)
  }

  const goBack: OnboardingProps['goBack'] = (stepKey, refetches) => {
    if (refetches) read.reload()
    void navigate(stepKey ? pathOf(stepKey) : home, { replace: true, state: stepKey && { stepKey } })
  }

  const complete = async (data: object | null) => {
    const flow = read.data
    if (!flow || isBusy.current) return
    const key = stepOnShow(location, flow.currentStepKey)
    if (!key) return goBack()
    isBusy.current = true
    setLoading(true)
    // A read that is still on its way doesn't know of this step.
    read.set(flow)
    /** Whoever has turned to something else meanwhile is left in peace. */
    const isWaiting = () => isShown.current && [location.pathname, congratulations].includes(currentRoute())
    try {
      const reply = await asUser((t, u) => apiService.onboardingCompleteStep(t, u, flow.onboardingFlowId, key, data))
      // To the client this was a success.
      if (!reply?.onboardingFlowId) showErrorToast(networkToast)
      const next = checked(reply)
      notePapers()
      // Together, or the old page comes alive again before it goes.
      startTransition(() => {
        read.set(next)
        setLoading(false)
        if (isWaiting()) openStep(next.currentStepKey)
      })
    } catch (error) {
      // The rest of it may repeat what the user has answered.
      console.error('err', errorNameOf(error) ?? String(error))
      setLoading(false)
      // The result of a check leads on without waiting.
      if (isWaiting() && currentRoute() !== location.pathname)
        void navigate(location, { replace: true, state: location.state })
    }
  }

  const changeToNextStep: OnboardingProps['changeToNextStep'] = (data = null) => void complete(data)

  // While the flow is asked for anew, the one that is there leads to steps that may be done.
  const flow = { ...read, data: read.status === RequestStatus.pending ? undefined : read.data }
  return { flow, isPageLoading, goBack, changeToNextStep }
}

/** Signed papers are among the user's documents, to which the menu leads: whoever leaves finds them there. */
const useProfileUpdate = () => {
  const hasCompleted = useRef(false)
  useEffect(
    () => () => {
      if (hasCompleted.current) refreshProfile().catch(() => undefined)
    },
    [],
  )
  return () => {
    hasCompleted.current = true
  }
}
