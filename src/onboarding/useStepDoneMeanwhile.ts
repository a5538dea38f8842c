import { useEffect, useEffectEvent, useState } from 'react'
import { useLocation } from 'react-router'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import type { OnboardingFlow } from '#/lib/records/onboarding.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { keepStepMemory, readStepMemory } from '#/onboarding/stepMemory.ts'
import { stepOnShow } from '#/onboarding/stepOnShow.ts'

/** How long the backend may be at work on a step whose answer a reload has cut off, in milliseconds. */
const patience = 15_000
const pause = 1500

const cutOffAt = (reload: number) => {
  const { sent } = readStepMemory()
  return sent && sent.at < reload && Date.now() - sent.at < patience ? sent : undefined
}

/**
 * Whether the step on show is over: it was due, and has been done before a reload, without an answer, or on another phone.
 * Opened again it would be empty, and signing it would wipe what it holds. `onDone` leads to the one that is due. Whoever
 * has gone back to a step was there when another one was due.
 */
export const useStepDoneMeanwhile = (read: Read<OnboardingFlow>, onDone: (dueKey?: string | null) => void) => {
  const { data: flow, status, reload } = read
  const location = useLocation()
  const [openedAt] = useState(Date.now)
  const cutOff = cutOffAt(openedAt)

  const known = readStepMemory()
  const isKnown = flow && flow.onboardingFlowId === known.onboardingFlowId
  const shownKey = isKnown ? stepOnShow(location, known.dueKey) : undefined
  const dueKey = flow?.currentStepKey
  const isDone = shownKey !== undefined && shownKey !== dueKey && [known.dueKey, cutOff?.key].includes(shownKey)
  const isAwaited = Boolean(isKnown) && dueKey !== undefined && cutOff?.key === dueKey

  const follow = useEffectEvent(() => {
    if (!flow || status === RequestStatus.pending) return
    if (isAwaited) {
      const timer = setTimeout(reload, pause)
      return () => clearTimeout(timer)
    }
    if (isDone) return onDone(dueKey)
    keepStepMemory({ onboardingFlowId: flow.onboardingFlowId, dueKey, ...(cutOff && { sent: undefined }) })
  })
  useEffect(() => follow(), [flow, status, isDone])
  return isDone || isAwaited
}
