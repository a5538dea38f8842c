import type { ComponentType } from 'react'
import { NotReadyStep } from '#/onboarding/kit/NotReadyStep.tsx'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import type { OnboardingStepKey } from '#/onboarding/kit/stepKeys.ts'

/** The pages that belong to a step and have a route of their own below the onboarding's. */
export const pagesOfSteps = [
  'disclosure-california/consumer-disclosure',
  'disclosure-california/background-authorization',
  'mandatory-contact-notice',
  'dependents',
  'paperwork-employment/handbook',
  'paperwork-employment/contractor',
  'paperwork-employment/paperwork-acknowledge',
  'paperwork-employment/harassment',
  'paperwork-employment/safety',
  'paperwork-employment/benefits',
  'paperwork-employment/covid19-policy',
] as const

export type ScreenName = OnboardingStepKey | (typeof pagesOfSteps)[number]

export type StepScreen = ComponentType<OnboardingProps>

/** What a bundle of steps exports: it shows the screen of the step that it is asked for. */
export const screensByName = (screens: Partial<Record<ScreenName, StepScreen>>) =>
  function NamedScreen({ name, ...flow }: OnboardingProps & { name: ScreenName }) {
    const Screen = screens[name] ?? NotReadyStep
    return <Screen {...flow} />
  }
