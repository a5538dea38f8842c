import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { LottieAnimation } from '#/components/icons/animation/LottieAnimation.tsx'
import { PageTitle } from '#/components/page/PageTitle.tsx'
import { PageLocators } from '#/components/pageLocators.ts'
import { ResultFrame } from '#/components/results/ResultFrame.tsx'
import { type RequestResultOptions, useRequestResult } from '#/components/results/useRequestResult.ts'
import { WayBack } from '#/components/results/WayBack.tsx'

interface StopwatchPageProps extends RequestResultOptions {
  className?: string
  /** Stays where there is no text for the result. */
  title: string
  /** A button that is there from the start, such as a way on for those who don't want to wait. */
  children?: ReactNode
}

const aSight = 2000

/** Fills the screen with a running stopwatch while something is sent, or just for the time of a message. */
export function StopwatchPage({ className = '', title, children, ...request }: StopwatchPageProps) {
  const { promise, successText = title, errorText = title } = request
  const result = useRequestResult({ successTimeout: aSight, ...request })
  return (
    <ResultFrame
      className={`feature feature-wait ${className}`}
      backdropUrl="/home/stopwatch.png"
      picture={<LottieAnimation document="stopwatch" height="100%" shouldAutoPlay isClickToPauseDisabled />}
    >
      <div aria-live="polite">
        <PageTitle variant="h2" id={PageLocators.successPageLocators.aUploadeMesssage} color="secondary">
          {{ pending: title, success: successText, error: errorText }[result]}
        </PageTitle>
      </div>
      <Box sx={{ flex: 1, display: 'grid', alignContent: 'center' }}>
        {children || (result === 'pending' && promise && <WayBack />)}
      </Box>
    </ResultFrame>
  )
}
