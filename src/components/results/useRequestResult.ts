import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { useGoBack } from '#/components/hooks/useGoBack.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { wait } from '#/lib/wait.ts'
import { isLeft } from '#/store/pageHistory.ts'
import { store } from '#/store/store.ts'
import { showErrorToast, showSuccessToast } from '#/store/toasts.ts'

export interface RequestResultOptions {
  /** Shows after a success, and is told wherever its user is who didn't wait for that. */
  successText?: string
  /** The same after a failure. */
  errorText?: string
  /** Pass one promise once, not a new one with each drawing. Without one there is nothing to wait for. */
  promise?: Promise<unknown>
  /** The least time until a success shows; a failure doesn't wait for it. */
  minTimeout?: number
  /** The least time from the first drawing to either result. */
  errorTimeOut?: number
  /** The time from the result to its callback. */
  successTimeout?: number
  /** Runs as soon as the wait has ended. */
  onAwaited?: () => void
  onSuccess?: () => void
  onError?: () => void
  /** Where a success leads after its time, unless the user has gone elsewhere by then. Left out, the result stays. */
  next?: 'back' | { path: string; state?: unknown }
  /** Leaves when either result is there: to the back path, or one step back. */
  shouldGoBack?: boolean
  backPath?: string
}

/** A result that leads on by itself takes its page's place in the history: the phone's back key passes it over. */
const replace = { replace: true }

export type RequestResult = 'pending' | 'success' | 'error'

/** Waits for a request and tells its result, each no earlier than a person can follow. */
export const useRequestResult = (options: RequestResultOptions) => {
  const { promise, minTimeout = 0 } = options
  const [result, setResult] = useState<RequestResult>('pending')
  const started = useRef(0)
  const isShown = useIsShown()
  const location = useLocation()
  const [user] = useState(() => store.getState().auth.userId)
  const navigate = useNavigate()
  const goBack = useGoBack()

  useEffect(() => {
    started.current ||= Date.now()
  }, [])

  const finish = useEffectEvent(async (outcome: RequestResult) => {
    const { errorTimeOut = 2000, successTimeout = 3000, backPath, next } = options
    options.onAwaited?.()
    await wait(errorTimeOut - (Date.now() - started.current))
    setResult(outcome)
    // Whoever has returned to this visit finds the result there, and a failure is nothing to the next user.
    if (promise && !isShown.current && isLeft(location)) {
      if (outcome === 'success') showSuccessToast({ title: options.successText ?? '' })
      else if (store.getState().auth.userId === user) showErrorToast({ title: options.errorText ?? '' })
    }
    if (options.shouldGoBack && isShown.current) await (backPath ? navigate(backPath, replace) : goBack())
    await wait(successTimeout)
    if (outcome === 'error') return options.onError?.()
    options.onSuccess?.()
    if (!next || !isShown.current) return
    if (next === 'back') await goBack()
    else await navigate(next.path, { ...replace, state: next.state })
  })

  // The callbacks run once for a promise, and also when the screen has been left meanwhile.
  const awaited = useRef<unknown>(isShown)
  useEffect(() => {
    if (awaited.current === promise) return
    awaited.current = promise
    Promise.all([promise, wait(minTimeout)]).then(
      () => finish('success'),
      () => finish('error'),
    )
  }, [promise, minTimeout])

  return result
}
