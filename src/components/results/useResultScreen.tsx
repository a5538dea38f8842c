import { type ReactNode, useState } from 'react'
import { PromiseRequestScreen, type PromiseRequestScreenProps } from '#/components/results/PromiseRequestScreen.tsx'

type Texts = Omit<PromiseRequestScreenProps, 'promise'>

/**
 * Lets a screen hand a request to the result screen: `start(request, texts)` puts that in the page's place, and a failure
 * returns to the page with the user's values still in it.
 */
export const useResultScreen = () => {
  const [running, setRunning] = useState<PromiseRequestScreenProps>()

  const start = (promise: Promise<unknown>, texts: Texts) =>
    setRunning({
      ...texts,
      promise,
      onError: () => {
        setRunning(undefined)
        texts.onError?.()
      },
    })

  /** The page stays alive behind the result. */
  const show = (page: ReactNode) => (
    <>
      <div hidden={Boolean(running)}>{page}</div>
      {running && <PromiseRequestScreen {...running} />}
    </>
  )

  return { start, show, isRunning: Boolean(running) }
}
