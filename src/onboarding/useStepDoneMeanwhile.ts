import { useEffect, useEffectEvent, useState } from 'react'
import { useLocation } from 'react-router'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import type { OnboardingFlow } from '#/lib/records/onboarding.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { keepStepMemory, readStepMemory } from '#/onboarding/stepMemory.ts'
import { stepOnShow } from '#/onboarding/stepOnShow.ts'

/** How long the backend may be at work on a step whose answer has been cut off, in milliseconds. */
const longestWork = 60_000
const pause = 1500

/** Whether a reload has cut the answer off, or the user by leaving the onboarding, and it may still be made. */
const isStillMade = (sentAt: number, start: number) => sentAt < start && Date.now() - sentAt < longestWork

/**
 * Keeps the user from a step that has been done without their hearing of it: before a reload, without an answer, or on
 * another phone. Opened again it would be empty, and signing it would wipe what it holds. `onDone` leads to the one that is
 * due. Returned is whether the step on show is done, or may be. Whoever has gone back to a step was there when another one
 * was due.
 */
export const useStepDoneMeanwhile = (
  read: Read<OnboardingFlow>,
  isBeingSent: boolean,
  onDone: (dueKey?: string | null) => void,
) => {
  const { data: flow, status, reload } = read
  const location = useLocation()
  const [start] = useState(Date.now)
  const isAsked = status === RequestStatus.pending
  const dueKey = flow?.currentStepKey
  const isAtStep = stepOnShow(location, dueKey) !== undefined
  const isDueOnShow = isAtStep && stepOnShow(location, dueKey) === dueKey

  const known = readStepMemory()
  const isKnown = flow && flow.onboardingFlowId === known.onboardingFlowId
  const shownKey = isKnown ? stepOnShow(location, known.dueKey) : undefined
  const isDone = shownKey !== undefined && shownKey !== dueKey && shownKey === known.dueKey
  const sent = isKnown && known.sent?.key === dueKey ? known.sent : undefined
  const isAtWork = sent !== undefined && isStillMade(sent.at, start)

  const isHeldBack = useHeldBack(isDueOnShow, isAsked || isBeingSent || isAtWork)

  const follow = useEffectEvent(() => {
    if (!flow) return
    const { onboardingFlowId } = flow
    // Whoever comes from home has it before them from now on, also while news of it is on its way.
    if (isDueOnShow) keepStepMemory({ onboardingFlowId, dueKey })
    if (isAsked) return
    if (isDone) return onDone(dueKey)
    if (!sent) keepStepMemory({ sent: undefined })
    // Whoever reads on home that a step is done, and then turns forward to it, hasn't gone back to it on purpose.
    if (!isKnown || isAtStep || !dueKey) keepStepMemory({ onboardingFlowId, dueKey })
    if (!isAtWork) return
    const timer = setTimeout(reload, pause)
    return () => clearTimeout(timer)
  })
  useEffect(() => follow(), [flow, status, isDone, isDueOnShow])
  return isDone || isHeldBack
}

/** Nobody waits longer before a page that may open after all, in milliseconds. */
const patience = 10_000

/**
 * Whether the page of the due step has to wait, since it is opened while the step may turn out to be done, or while an
 * earlier answer that it goes by is being corrected. One that is there stays, with what has been typed into it.
 */
const useHeldBack = (isDueOnShow: boolean, isInDoubt: boolean) => {
  const [isOpen, setOpen] = useState(false)
  const isEarly = isDueOnShow && isInDoubt && !isOpen
  if (isOpen !== (isDueOnShow && !isEarly)) setOpen(!isOpen)

  const [isOver, setOver] = useState(false)
  useEffect(() => {
    if (!isEarly) return
    const timer = setTimeout(() => setOver(true), patience)
    return () => {
      clearTimeout(timer)
      setOver(false)
    }
  }, [isEarly])
  return isEarly && !isOver
}
