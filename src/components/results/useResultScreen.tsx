import { type ComponentType, type ReactNode, useState } from 'react'
import { useFocusReturn } from '#/components/hooks/useFocusReturn.ts'
import { PromiseRequestScreen, type PromiseRequestScreenProps } from '#/components/results/PromiseRequestScreen.tsx'

export interface ResultOptions extends Omit<
  PromiseRequestScreenProps,
  'promise' | 'shouldGoBack' | 'backPath' | 'next'
> {
  /** What follows a success: this page again, one step back, or a path. Left out, the result stays. */
  next?: 'page' | PromiseRequestScreenProps['next']
}

/**
 * Lets a screen hand a request to the result screen: `start(request, texts)` puts that in the place of the page given to
 * `show`, and a failure returns to the page with the user's values still in it. Some have `StopwatchPage` for it.
 */
export const useResultScreen = (Result: ComponentType<PromiseRequestScreenProps> = PromiseRequestScreen) => {
  const [running, setRunning] = useState<{ run: number; result: PromiseRequestScreenProps }>()
  const keepFocus = useFocusReturn(Boolean(running))

  const start = (promise: Promise<unknown>, { next, onSuccess, onError, ...texts }: ResultOptions) => {
    /** A result can offer to send once more: then the page waits for that. */
    const returnToPage = () => setRunning((current) => (current?.result.promise === promise ? undefined : current))
    const result: PromiseRequestScreenProps = {
      ...texts,
      promise,
      next: next === 'page' ? undefined : next,
      onSuccess: () => {
        if (next === 'page') returnToPage()
        onSuccess?.()
      },
      onError: () => {
        returnToPage()
        onError?.()
      },
    }
    setRunning((former) => ({ run: (former?.run ?? 0) + 1, result }))
  }

  /** The page stays alive behind the result. A form closes its button, which loses the focus, before it sends. */
  const show = (page: ReactNode) => (
    <>
      <div hidden={Boolean(running)} onClickCapture={keepFocus}>
        {page}
      </div>
      {running && <Result key={running.run} {...running.result} />}
    </>
  )

  return { start, show, isRunning: Boolean(running) }
}
