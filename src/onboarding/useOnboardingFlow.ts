import { startTransition, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react'
import { type NavigateOptions, useLocation, useNavigate } from 'react-router'
import { currentRoute } from '#/lib/addresses.ts'
import { errorNameOf, isOutage, statusOf } from '#/api/apiError.ts'
import { apiService } from '#/api/apiService.ts'
import { networkToast } from '#/api/toastRules.ts'
import { quiet } from '#/api/verbs.ts'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { useOwnRead } from '#/components/hooks/useOwnRead.ts'
import { refreshProfile } from '#/data/profile.ts'
import type { OnboardingFlow } from '#/lib/records/onboarding.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { nextStep, noteSending } from '#/onboarding/earlierAnswers.ts'
import type { CompletedForm, OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import { pathOf } from '#/onboarding/kit/stepKeys.ts'
import { keepStepMemory, readStepMemory } from '#/onboarding/stepMemory.ts'
import { stepOnShow } from '#/onboarding/stepOnShow.ts'
import { useStepDoneMeanwhile } from '#/onboarding/useStepDoneMeanwhile.ts'
import { keepForNextStart, showErrorToast } from '#/store/toasts.ts'

const home = '/onboarding'
const congratulations = '/onboarding/congratulations'

/** A reply without a flow is a failure, whatever its status says: a public network answers with a page of its own. */
const checked = (reply: OnboardingFlow | null) => {
  if (!reply?.onboardingFlowId) throw new Error('The backend has answered without an onboarding flow')
  return reply
}

/** Whoever has no papers yet has no flow: the backend says so with null. */
const readFlow = async (tenantId: number, userId: string, isThere: boolean) => {
  // What is there stays on show when it can't be asked for anew: that troubles nobody.
  const reply = await apiService.getOnboardingFlow(tenantId, userId, isThere ? quiet : undefined)
  return reply === null ? null : checked(reply)
}

interface SentStep {
  key: string
  wasDue: boolean
}

const lostCorrection = { title: 'common:lostCorrection.title', message: 'common:lostCorrection.text' }

/** The user's onboarding: the one place that reads it from the backend and completes its steps. */
export const useOnboardingFlow = () => {
  const navigate = useNavigate()
  const location = useLocation()
  const asUser = useAsUser()
  const isThere = useRef(false)
  const read = useOwnRead((tenantId, userId) => readFlow(tenantId, userId, isThere.current))
  const [sent, setSent] = useState<SentStep[]>([])
  const awaited = useRef(sent)
  const sentAlone = useRef<SentStep>(undefined)
  const isShown = useIsShown(home)
  const notePapers = useProfileUpdate()

  const dueKey = read.data?.currentStepKey
  // The answer can be slow or lost: that another step is due by now tells as much.
  const onTheirWay = useMemo(() => sent.filter(({ key, wasDue }) => !wasDue || key === dueKey), [sent, dueKey])
  const isBeingSent = onTheirWay.length > 0
  // Only the step itself is closed meanwhile, and home while it would lead there.
  const isPageLoading = onTheirWay.some(({ key }) => key === (stepOnShow(location, dueKey) ?? dueKey))
  // Until the next page stands, a tap would answer the former one again.
  useEffect(() => {
    awaited.current = onTheirWay
  }, [onTheirWay])
  useEffect(() => {
    isThere.current = Boolean(read.data)
  }, [read.data])

  const openStep = (stepKey?: string | null, options?: NavigateOptions) => {
    if (stepKey) void navigate(pathOf(stepKey), { ...options, state: { stepKey } })
    else if (currentRoute() !== congratulations) void navigate(congratulations, options)
  }
  const isStepOver = useStepDoneMeanwhile(read, isBeingSent, (dueKey) => openStep(dueKey, { replace: true }))

  // Another phone may have gone on meanwhile: the flow that is there would lead from home to a step that is done.
  const isNewsDue = location.pathname === home && read.status !== RequestStatus.pending
  useOnce(() => isNewsDue && read.reload(), location.key)
  useReturn(read.reload)

  const goBack: OnboardingProps['goBack'] = (stepKey, refetches) => {
    if (refetches) read.reload()
    void navigate(stepKey ? pathOf(stepKey) : home, { replace: true, state: stepKey && { stepKey } })
  }

  const complete = async (data: object | null = null, form?: CompletedForm) => {
    const flow = read.data
    if (!flow) return
    const key = stepOnShow(location, flow.currentStepKey)
    if (!key) return goBack()
    if (awaited.current.some((other) => other.key === key)) return
    const own = { key, wasDue: key === flow.currentStepKey }
    sentAlone.current = awaited.current.length === 0 ? own : undefined
    awaited.current = [...awaited.current, own]
    setSent((others) => [...others, own])
    const end = () => setSent((all) => all.filter((one) => one !== own))
    // That a step is done, or that its first answers may have arrived, says nothing about the later ones.
    const isCorrection = !own.wasDue || readStepMemory().sent?.key === key
    const forgetToast = isCorrection ? keepForNextStart(lostCorrection) : undefined
    const { taken, refused } = noteSending(flow, key, data, form)
    const at = Date.now()
    if (own.wasDue) keepStepMemory({ sent: { key, at } })
    // A read that is still on its way doesn't know of this step.
    read.set(flow)
    /** Whoever has turned to something else meanwhile is left in peace. */
    const isWaiting = () =>
      isShown.current && awaited.current.includes(own) && [location.pathname, congratulations].includes(currentRoute())
    // Elsewhere nobody would know what has failed.
    const onErrorToast = async () => (isCorrection && !isWaiting() ? lostCorrection : undefined)
    const step = { onboardingFlowId: flow.onboardingFlowId, key, data }
    try {
      const reply = await asUser((t, u) => apiService.onboardingCompleteStep(t, u, step, { onErrorToast }))
      // To the client this was a success.
      if (!reply?.onboardingFlowId) showErrorToast(networkToast)
      const next = checked(reply)
      notePapers()
      forgetToast?.()
      taken()
      // What was sent or read meanwhile may have made it old news.
      const isNewest = sentAlone.current === own && awaited.current.includes(own)
      const leadsOn = isWaiting()
      // Together, or the old page comes alive again before it goes.
      startTransition(() => {
        if (isNewest || leadsOn) read.set(next)
        end()
        if (leadsOn) openStep(nextStep(next))
        if (!isNewest) read.reload()
      })
    } catch (error) {
      // The rest of it may repeat what the user has answered.
      console.error('err', errorNameOf(error) ?? String(error))
      if (statusOf(error) && !isOutage(error)) refused()
      // A reload fails the request too, but leaves no time for this: the backend may have got it.
      setTimeout(() => {
        forgetToast?.()
        // By now the same step may have been sent anew. Without an answer nobody knows what has become of this try.
        if (readStepMemory().sent?.at === at) keepStepMemory({ sent: statusOf(error) ? undefined : { key, at: 0 } })
      }, 1000)
      end()
      // The result of a check leads on without waiting.
      if (isWaiting() && currentRoute() !== location.pathname)
        void navigate(location, { replace: true, state: location.state })
      // The answer alone may have been lost.
      if (isShown.current) read.reload()
    }
  }

  const flow = isStepOver ? { ...read, data: undefined, status: RequestStatus.pending } : read
  return { flow, isPageLoading, goBack, changeToNextStep: complete }
}

/** Runs when the app comes back into view, or the network. */
const useReturn = (onReturn: () => void) => {
  const follow = useEffectEvent(() => {
    if (document.visibilityState === 'visible') onReturn()
  })
  useEffect(() => {
    const listener = () => follow()
    for (const event of ['visibilitychange', 'online']) window.addEventListener(event, listener)
    return () => {
      for (const event of ['visibilitychange', 'online']) window.removeEventListener(event, listener)
    }
  }, [])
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
