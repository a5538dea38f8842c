import type { ReactNode } from 'react'
import type { Read } from '#/components/hooks/useOwnRead.ts'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { OnboardingHeader } from '#/onboarding/kit/OnboardingHeader.tsx'
import { OnboardingTemplate } from '#/onboarding/kit/OnboardingTemplate.tsx'

interface WaitingPageProps<Data> {
  from: Read<Data>
  /** What is said when the backend has answered that there is nothing. */
  empty?: ReactNode
  /** The message of a failure. */
  failure?: string
  onClose?: () => void
}

/** Stands in for a page until what it needs has come, with the way out, and after a failure with another try. */
export function WaitingPage<Data>({ from, empty, failure, onClose }: WaitingPageProps<Data>) {
  return (
    <OnboardingTemplate isPlain header={<OnboardingHeader look="plain" onClose={onClose} />}>
      {/* By then the page itself is on its way. */}
      <Loaded from={from} empty={empty} failure={failure} isPart>
        {() => <LoadingIndicator />}
      </Loaded>
    </OnboardingTemplate>
  )
}
