import type { LinkResult } from '#/features/sign-in/link-account/LinkAccountResultPanel.tsx'

/** What each step of linking an account gets from their screen. */
export interface StepProps {
  /** Shows the spinner while a step's request runs. */
  run: (work: () => Promise<unknown>) => void
  onResult: (result: LinkResult) => void
}
